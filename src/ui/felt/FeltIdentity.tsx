/*
 * Sets a picture beside an eyebrow and a title. For a signed-in player the picture is a button
 * that leads to the profile; the guest's disc reacts to no press. Picture and texts have separate
 * wrappers, FeltShrink and FeltFade, and the title's style depends on the phone's width before its
 * own length.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Avatar } from '@/ui/controls/Avatar'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { useTheme } from '@/ui/theme/theme'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { FELT_GLASS, FELT_GLASS_LINE, feltStyles } from './feltColors'
import { FeltFade, FeltShrink } from './foldingViews'

/** With more letters than this, a title is set smaller so that it fits beside the tools. */
const LONG_TITLE = 20

/**
 * The name and both avatar fields are read only for the portrait, so they have no effect for a
 * guest; the two lines of text show either way.
 */
type Props = {
  signedIn: boolean
  name: string
  avatarColor?: string | null
  avatarUrl?: string | null
  eyebrow: string
  title: string
}

/** Who sits at the table: the player's portrait, or the house's logo for a guest, beside two lines of text. */
export function FeltIdentity({ signedIn, name, avatarColor, avatarUrl, eyebrow, title }: Props) {
  const narrow = useNarrowPhone()
  // A narrow phone sets any title as a label on up to two lines. Elsewhere it gets one line: 20
  // characters still make a heading, 21 a subheading, and what doesn't fit is cut off.
  return (
    <View style={styles.row}>
      <FeltShrink>
        {signedIn ? (
          <TimelyPressable
            accessibilityRole="button"
            accessibilityLabel={t('nav.profile')}
            hitSlop={6}
            onPress={() => router.navigate('/profile')}
            style={({ pressed }) => [styles.portrait, pressed && styles.pressed]}
          >
            <Avatar own name={name} color={avatarColor} uri={avatarUrl} />
          </TimelyPressable>
        ) : (
          <LogoDisc />
        )}
      </FeltShrink>
      <FeltFade style={styles.texts}>
        <Text variant="small" numberOfLines={1} style={feltStyles.soft}>
          {eyebrow}
        </Text>
        <Text
          variant={narrow ? 'label' : title.length > LONG_TITLE ? 'subheading' : 'heading'}
          tone="cream"
          numberOfLines={narrow ? 2 : 1}
          accessibilityRole="header"
        >
          {title}
        </Text>
      </FeltFade>
    </View>
  )
}

/**
 * The tint replaces the logo's own colours with cream, so just its shape and transparency count.
 */
function LogoDisc() {
  const { colors } = useTheme()
  return (
    <View style={styles.disc}>
      <Image
        source={brandLogo}
        style={styles.logo}
        contentFit="contain"
        tintColor={colors.cream}
        cachePolicy="memory"
        accessibilityLabel="Tarvelo"
      />
    </View>
  )
}

/**
 * In a browser a flex item doesn't shrink below its content by itself; `minWidth: 0` on both the
 * row and the texts lets a long title be cut instead of pushing its neighbours aside.
 */
const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { padding: 1, borderWidth: 2, borderRadius: 26, borderColor: 'rgba(251, 243, 228, 0.35)' },
  pressed: { opacity: 0.8 },
  texts: { flex: 1, minWidth: 0 },
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  logo: { width: 30, height: 30 },
})
