import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { BareText } from '@/ui/controls/BareText'
import { fonts } from '@/ui/theme/fonts'

const LINE = 44

/** The game's name, printed faintly on the cloth at the viewer's end. `top` is the middle of its line. */
export const ClothPrint = ({ top }: { top: number }) => (
  <View aria-hidden style={[styles.row, { top: top - LINE / 2 }]}>
    <BareText allowFontScaling={false} selectable={false} style={styles.name}>
      {t('game.w7ayda')}
    </BareText>
  </View>
)

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  name: {
    fontFamily: fonts.heading,
    fontSize: 30,
    lineHeight: LINE,
    letterSpacing: 1.5,
    color: 'rgba(181, 173, 243, 0.16)',
  },
})
