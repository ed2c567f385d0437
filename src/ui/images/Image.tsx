import { Image as ExpoImage, type ImageProps } from 'expo-image'

/** A picture without a label is decoration: its empty `alt` has a browser's screen reader pass over it. */
export function Image({ accessibilityLabel = '', ...rest }: ImageProps) {
  return <ExpoImage accessibilityLabel={accessibilityLabel} {...rest} />
}
