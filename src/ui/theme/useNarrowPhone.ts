import { useWindowDimensions } from 'react-native'

/** The screens are measured for this width and more. */
const USUAL_PHONE_WIDTH = 360

/** On such a phone, ornament and padding give way so that no label is cut. */
export const useNarrowPhone = () => useWindowDimensions().width < USUAL_PHONE_WIDTH
