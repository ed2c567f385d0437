/*
 * Fills the top of a café's card with the best picture at hand: the first photo with the logo in
 * its corner, else the logo alone on felt, else the initial of the name, else a coffee icon. Photo
 * and felt share one cover style, so the cards line up whichever is used. The cloth depends on the
 * id alone, so a café keeps its colour even when it is renamed.
 */
import { StyleSheet, View } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { Icon } from '@/ui/controls/Icon'
import { Felt } from '@/ui/felt/Felt'
import { Image } from '@/ui/images/Image'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { CafeLogo } from '../CafeLogo'
import { cafeInitial, coverFelt } from '../coverFelt'
import type { PartnerCafe } from '../partnerCafe'

/** The top of a café's card: its first photo, or its logo on felt. */
export function CafeCover({ cafe }: { cafe: PartnerCafe }) {
  const { colors } = useTheme()
  const { id, name, logoUrl, photoUrls } = cafe
  // A missing list and an empty one both give undefined here, and so lead to the placeholder.
  const photo = photoUrls?.[0]
  if (!photo) return <CafeCoverPlaceholder id={id} name={name} logoUrl={logoUrl} />
  return (
    <View>
      <Image
        source={photo}
        style={[styles.cover, { backgroundColor: colors.background2 }]}
        contentFit="cover"
        cachePolicy="disk"
        transition={200}
        accessibilityIgnoresInvertColors
      />
      {logoUrl && (
        <View style={[styles.logo, { borderColor: colors.card }]}>
          <CafeLogo uri={logoUrl} size={48} />
        </View>
      )}
    </View>
  )
}

type PlaceholderProps = { id: string; name: string; logoUrl: string | null }

/**
 * Needs just these three values, not a whole café. What lies on the felt is hidden from screen
 * readers, as a lone letter would tell them little.
 */
export function CafeCoverPlaceholder({ id, name, logoUrl }: PlaceholderProps) {
  return (
    <Felt feltKey={coverFelt(id)} style={[styles.cover, styles.centred]}>
      <View aria-hidden>
        {logoUrl ? <FramedLogo uri={logoUrl} /> : <Initial letter={cafeInitial(name)} />}
      </View>
    </Felt>
  )
}

/**
 * The card colour shows through a transparent logo, and until the picture has loaded.
 */
function FramedLogo({ uri }: { uri: string }) {
  const { colors } = useTheme()
  return (
    <View
      style={[styles.framed, { borderColor: withAlpha(colors.cream, 0.4), backgroundColor: colors.card }]}
    >
      <Image source={uri} style={styles.fill} contentFit="cover" cachePolicy="disk" transition={150} />
    </View>
  )
}

/**
 * The letter is null when the name holds no letter or digit, as with "* *". It ignores the phone's
 * text size because the ring around it can't grow.
 */
function Initial({ letter }: { letter: string | null }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.ring, { borderColor: withAlpha(colors.gold, 0.7) }]}>
      {letter ? (
        <BareText allowFontScaling={false} style={[styles.letter, { color: colors.cream }]}>
          {letter}
        </BareText>
      ) : (
        <Icon name="coffee" size={34} color={colors.gold} />
      )}
    </View>
  )
}

/**
 * Shared by the framed logo and the ring, so both take the same room. The ring's radius of 40 is
 * half of 80, which makes it a circle.
 */
const EMBLEM = { width: 80, height: 80, borderWidth: 2 } as const

/**
 * At a width of 320 the cover is 180 high; from about 427 on, maxHeight holds it at 240.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 16 / 9, maxHeight: 240 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  logo: { position: 'absolute', left: 10, bottom: 10, borderWidth: 2, borderRadius: 16, overflow: 'hidden' },
  framed: { ...EMBLEM, borderRadius: 18, overflow: 'hidden', boxShadow: '0px 12px 28px rgba(0, 0, 0, 0.35)' },
  fill: { width: '100%', height: '100%' },
  ring: {
    ...EMBLEM,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    boxShadow: '0px 12px 28px rgba(0, 0, 0, 0.3)',
  },
  letter: { fontFamily: fonts.heading, fontSize: 36, lineHeight: 44 },
})
