/*
 * Draws a game's banner image over a gradient of its two colours, which fills the box until the
 * image has faded in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { t } from '@/messages'
import type { GameCatalogEntry, GameKey } from '@/model/games'
import { Image } from '@/ui/images/Image'

/**
 * Metro resolves require only for literal paths, so each banner is written out. The Record type
 * makes a new GameKey fail to compile until it has one.
 */
const banners: Record<GameKey, number> = {
  chkobba: require('@assets/banners/chkobba.webp'),
  rami: require('@assets/banners/rami.webp'),
  belote: require('@assets/banners/belote.webp'),
  w7ayda: require('@assets/banners/w7ayda.webp'),
}

type Props = { game: GameCatalogEntry; style?: StyleProp<ViewStyle> }

/** A game's banner, cut to the box it is given, over the game's own colours. */
export function GamePicture({ game, style }: Props) {
  const [start, end] = game.gradient2
  return (
    <View
      style={[styles.box, { backgroundImage: `linear-gradient(to bottom right, ${start}, ${end})` }, style]}
    >
      <Image
        source={banners[game.id]}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
        transition={150}
        cachePolicy="memory"
        accessibilityLabel={t(game.nameKey)}
      />
    </View>
  )
}

/**
 * Clips the image to the caller's rounded corners. The image is absolutely placed and gives the
 * box no height, so the caller's style must.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
