/*
 * Works out the store's column from the window's width, anew whenever that changes.
 */
import { useWindowDimensions } from 'react-native'
import { storeColumn } from './layout'

export const useStoreColumn = () => storeColumn(useWindowDimensions().width)
