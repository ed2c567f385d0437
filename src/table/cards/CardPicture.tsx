/*
 * Shows a card's picture and switches to `fallback` once loading fails. The failure is kept in
 * state for as long as the component stays mounted. Without a fallback, a failed picture leaves
 * nothing in its place.
 */
import { type ImageContentFit } from 'expo-image'
import { type ReactNode, useState } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import type { PictureSource } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'

type Props = {
  source: PictureSource
  fit: ImageContentFit
  /** Drawn when the picture can't be loaded. */
  fallback?: ReactNode
  style: StyleProp<ImageStyle>
}

export function CardPicture({ source, fit, fallback, style }: Props) {
  const [failed, setFailed] = useState(false)
  if (failed) return fallback
  return (
    <Image
      source={source}
      contentFit={fit}
      cachePolicy="memory"
      onError={() => setFailed(true)}
      style={style}
    />
  )
}
