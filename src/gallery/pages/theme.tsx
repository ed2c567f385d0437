/*
 * Prints the design tokens of the current theme: felts, colours, text styles and icons. Felts,
 * colours and icons are listed from the theme's own objects, so new ones appear by themselves,
 * while text variants and tones come from the two lists here. `Colour` draws the patches for both
 * the palette and the suits.
 */
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { iconGlyphs } from '@/ui/controls/iconGlyphs'
import { Text, type TextTone, type TextVariant } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { avatarColors, type FeltKey, feltNames, felts } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { Sample, Samples } from '../Samples'

/**
 * Written out by hand because `TextVariant` is a type and leaves nothing to list at run time. The
 * compiler rejects a wrong name but does not notice a missing one, so a new variant has to be
 * added here.
 */
const variants: TextVariant[] = [
  'display',
  'title',
  'heading',
  'subheading',
  'label',
  'body',
  'bodyMedium',
  'bodyStrong',
  'small',
  'smallStrong',
  'caption',
  'eyebrow',
  'number',
]

/**
 * Kept by hand for the same reason as the variants. The `table` and `tableMuted` tones are not in
 * the list; they are shown on the felt at the top.
 */
const tones: TextTone[] = [
  'default',
  'subtle',
  'muted',
  'red',
  'gold',
  'goldForeground',
  'olive',
  'blue',
  'danger',
  'success',
]

export default function ThemePage() {
  // `suits` is merged with `avatarColors` below. In such a merge the later object wins, so a name
  // present in both would appear once, with the avatar's colour.
  const { colors, suits } = useTheme()
  // The first felt is given no `feltKey`, and its text calls it the player's choice; the small
  // ones below each name their key. The casts on `Object.keys` are needed because it returns plain
  // strings.
  return (
    <Samples title="An evening in a café">
      <Sample name="Felts">
        <Felt radius={22} style={styles.felt}>
          <Text variant="title" tone="table">
            Your table
          </Text>
          <Text tone="tableMuted">The felt that the player chose</Text>
          <View style={styles.row}>
            <Badge tone="table" icon="coins" label="1,250 points" />
            <Badge tone="ranked" icon="trophy" label="Ranked" />
          </View>
          <Button variant="felt" size="sm" icon="play" label="Take a seat" />
        </Felt>
        <View style={styles.row}>
          {(Object.keys(felts) as FeltKey[]).map(key => (
            <View key={key} style={styles.swatch}>
              <Felt feltKey={key} radius={10} style={{ height: 64 }} />
              <Text variant="caption" align="center">
                {feltNames[key]}
              </Text>
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="Palette" row>
        {Object.entries(colors).map(([role, color]) => (
          <Colour key={role} name={role} color={color} />
        ))}
      </Sample>
      <Sample name="Suits and avatars" row>
        {Object.entries({ ...suits, ...avatarColors }).map(([name, color]) => (
          <Colour key={name} name={name} color={color} />
        ))}
      </Sample>
      <Sample name="Text">
        {variants.map(variant => (
          <Text key={variant} variant={variant}>
            {variant}: Chkobba at Café El Medina, 1,234
          </Text>
        ))}
      </Sample>
      <Sample name="Tones" row>
        {tones.map(tone => (
          <Text key={tone} variant="bodyStrong" tone={tone}>
            {tone}
          </Text>
        ))}
      </Sample>
      <Sample name="Icons" row>
        {(Object.keys(iconGlyphs) as IconName[]).map(name => (
          <View key={name} style={styles.icon}>
            <Icon name={name} size={26} />
            <Text variant="caption" tone="muted" numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </Sample>
    </Samples>
  )
}

/**
 * One patch with its name beneath. The name is held to a single line in a column 62 wide, so a
 * long one is cut and the rows stay level.
 */
function Colour({ name, color }: { name: string; color: string }) {
  // The border takes the theme's line colour, so a patch with the same colour as the page still
  // has a visible edge.
  const { colors } = useTheme()
  return (
    <View style={styles.colour}>
      <View style={[styles.patch, { backgroundColor: color, borderColor: colors.line }]} />
      <Text variant="caption" tone="muted" numberOfLines={1}>
        {name}
      </Text>
    </View>
  )
}

/**
 * `swatch` shares the row's width equally through `flex`, while `colour` and `icon` have a fixed
 * width of 62 and leave their number per line to the row around them.
 */
const styles = StyleSheet.create({
  felt: { padding: 20, gap: 10, alignItems: 'flex-start' },
  row: { flexDirection: 'row', gap: 10 },
  swatch: { flex: 1, gap: 4 },
  colour: { width: 62, gap: 4 },
  patch: { height: 34, borderRadius: 8, borderWidth: 1 },
  icon: { width: 62, gap: 4, alignItems: 'center' },
})
