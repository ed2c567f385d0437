/*
 * Draws a titled panel with a description and one flat box per worked example. The example's text
 * is its React key, so the examples must differ from each other.
 */
import { StyleSheet } from 'react-native'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

type Props = { title: string; description: string; examples: string[] }

/** One way to keep the score, worked through. */
export function ScoringPanel({ title, description, examples }: Props) {
  const { colors } = useTheme()
  return (
    <Surface tone="soft" radius={radii.xl} padding={12} style={[styles.panel, { borderColor: colors.line }]}>
      <Text variant="subheading">{title}</Text>
      <Text variant="small" tone="subtle">
        {description}
      </Text>
      {examples.map(example => (
        <Surface key={example} elevated={false} radius={10} padding={9}>
          <Text variant="smallStrong">{example}</Text>
        </Surface>
      ))}
    </Surface>
  )
}

/**
 * The negative margin makes the panel 8 wider on each side than the text around it.
 */
const styles = StyleSheet.create({ panel: { gap: 6, marginHorizontal: -8 } })
