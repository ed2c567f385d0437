import { useWindowDimensions } from 'react-native'
import { tableShape } from './tableShape'

export const useTableShape = () => tableShape(useWindowDimensions())
