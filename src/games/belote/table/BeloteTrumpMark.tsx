/*
 * Draws the trump suit in a dashed ring at the centre of its parent. While `standing` it is strong
 * and carries the call's label; otherwise it is faint and the suit is larger. `BeloteMat` sets
 * `standing` as long as there is no trick.
 */
import { StyleSheet, View } from 'react-native'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { feltAccents } from '@/table/scene/feltAccents'
import { BareText } from '@/ui/controls/BareText'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import type { BeloteContractView } from './tableView'

type Props = {
  contract: BeloteContractView
  /** The auction is still on: the call is told with its suit. */
  standing: boolean
  /**
   * The diameter of the ring, from which everything inside is scaled. At 150 the standing mark has
   * an icon of 48 and a label line of 45, together 93, which fits; alone, the icon grows to 84.
   */
  size: number
}

/** The trump, as if stitched into the mat. Screen readers have it from the contract's chip. */
export function BeloteTrumpMark({ contract: { label, suit }, size, standing }: Props) {
  // Ring and icon share this colour. The low value lets the mark recede behind the cards that are
  // drawn over it.
  const thread = withAlpha(feltAccents.goldText, standing ? 0.85 : 0.3)
  return (
    <View aria-hidden style={styles.host}>
      <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2, borderColor: thread }]}>
        <SuitIcon suit={suit} size={size * (standing ? 0.32 : 0.56)} color={thread} />
        {standing && (
          <BareText
            allowFontScaling={false}
            style={[styles.call, { fontSize: size * 0.24, lineHeight: size * 0.3 }]}
          >
            {label}
          </BareText>
        )}
      </View>
    </View>
  )
}

/**
 * The mark covers the whole mat but takes no presses. Without Android's extra font padding the
 * label keeps to its line height and the group stays centred.
 */
const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderStyle: 'dashed' },
  call: { fontFamily: fonts.heading, color: feltAccents.goldText, includeFontPadding: false },
})
