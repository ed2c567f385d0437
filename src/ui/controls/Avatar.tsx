/*
 * Draws a round portrait: initials on a coloured disc, a picture over them if there is one, a
 * golden glow and ring during the player's turn, and a badge for a bot or for presence. Everything
 * is scaled from one diameter, which comes from a named size or a plain number.
 */
import { PixelRatio, StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg'
import { Image } from '@/ui/images/Image'
import { useSvgId } from '@/ui/images/useSvgId'
import { fonts } from '@/ui/theme/fonts'
import { avatarColor, presenceOnline } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { avatarPictureUri, type AvatarSize, avatarSizes, initials } from './avatarPicture'
import { BareText } from './BareText'
import { Icon } from './Icon'

const TURN_GOLD = '#e4b45e'

type Props = {
  name: string
  color?: string | null
  uri?: string | null
  /** The signed-in player's own portrait: its picture is kept on disk. */
  own?: boolean
  /** A portrait that comes with the app. */
  source?: number
  size?: AvatarSize | number
  /** Left out, no presence dot is drawn. */
  online?: boolean
  bot?: boolean
  /** It is this player's turn. */
  active?: boolean
}

export function Avatar({ name, color, uri, own = false, source, size = 'md', online, bot, active }: Props) {
  const { colors } = useTheme()
  const diameter = typeof size === 'number' ? size : avatarSizes[size]
  // A `uri` wins over a bundled `source`; a null or empty one falls back to it. The picture is
  // asked for in physical pixels, rounded up: a diameter of 36 at a pixel ratio of 2.625 is 94.5,
  // so 95.
  const picture = uri ? avatarPictureUri(uri, Math.ceil(diameter * PixelRatio.get())) : source

  // The glow and the badge are siblings of the disc, since the disc clips its contents and both
  // reach beyond its edge. The initials are drawn even under a picture, so there is something to
  // see while it loads.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={name}
      style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
    >
      {active && <TurnGlow diameter={diameter} />}
      <View
        style={[
          styles.disc,
          { borderRadius: diameter / 2, backgroundColor: avatarColor(color) },
          active && styles.turnRing,
        ]}
      >
        <BareText
          allowFontScaling={false}
          style={[
            styles.initials,
            { color: colors.cream, fontSize: diameter * 0.38, lineHeight: diameter * 0.46 },
          ]}
        >
          {initials(name)}
        </BareText>
        {picture !== undefined && (
          <Image
            source={picture}
            style={StyleSheet.absoluteFill}
            contentFit="cover"
            transition={150}
            cachePolicy={own && uri ? 'memory-disk' : 'memory'}
            accessibilityIgnoresInvertColors
          />
        )}
      </View>
      <AvatarBadge diameter={diameter} bot={bot} online={online} />
    </View>
  )
}

function AvatarBadge({ diameter, bot, online }: { diameter: number; bot?: boolean; online?: boolean }) {
  const { colors } = useTheme()
  // An `online` of false still draws a dot, in the muted line colour; only an absent one draws
  // none.
  if (!bot && online === undefined) return null
  // For a diameter of 64 the dot is 18, and a bot's badge 22 to make room for its icon. Small
  // portraits never go below 10 and 14.
  const dot = Math.max(10, Math.round(diameter * 0.28))
  const size = bot ? dot + 4 : dot
  // Being a bot comes first, so its presence is not shown.
  const fill = bot ? colors.secondary : online ? presenceOnline : colors.line
  return (
    <View
      style={[
        styles.badge,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: fill,
          borderColor: colors.background,
        },
      ]}
    >
      {bot && <Icon name="bot" size={dot * 0.72} color={colors.secondaryForeground} strokeWidth={2.4} />}
    </View>
  )
}

/** Solid under the portrait, then fading out around it. */
function TurnGlow({ diameter }: { diameter: number }) {
  const gradient = useSvgId('glow')
  // The glow reaches about a third of the diameter beyond the portrait, and at least 8. For a
  // diameter of 36 the margin is 12 and the radius 30.
  const margin = Math.max(8, Math.round(diameter * 0.32))
  const radius = diameter / 2 + margin
  // Where the fading starts, as a share of the glow's radius: 90% of the portrait's own radius.
  // With a diameter of 36 that is 16.2 / 30 = 0.54, just inside the portrait's edge, so no gap
  // shows between the two.
  const solid = (0.9 * diameter) / 2 / radius
  return (
    <View pointerEvents="none" style={[styles.glow, { inset: -margin }]}>
      <Svg width={radius * 2} height={radius * 2}>
        <Defs>
          <RadialGradient id={gradient}>
            <Stop offset={solid} stopColor={TURN_GOLD} stopOpacity={0.7} />
            <Stop offset={1} stopColor={TURN_GOLD} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={radius} cy={radius} r={radius} fill={`url(#${gradient})`} />
      </Svg>
    </View>
  )
}

/**
 * The turn ring is a border of the disc, so it takes its 3 from the inside and the portrait keeps
 * its size. The badge's border has the colour of the background and sets it apart from the
 * portrait.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  turnRing: { borderWidth: 3, borderColor: TURN_GOLD },
  initials: { fontFamily: fonts.heading, textAlign: 'center' },
  badge: {
    position: 'absolute',
    right: -1,
    bottom: -1,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glow: { position: 'absolute' },
})
