import type { TextIslandProps } from './TextIsland'

// An element in place of invisible characters, which would be copied with the text.
export const TextIsland = ({ children }: TextIslandProps) => <bdi>{children}</bdi>

// A browser cuts an unbroken line at its right edge, where an Arabic name begins. A clamped one is broken first.
export const cutInReadingOrder = {
  display: '-webkit-box',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: 1,
  whiteSpace: 'pre-wrap',
}
