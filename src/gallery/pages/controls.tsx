/*
 * Shows buttons, surfaces, badges and chips in their variants, sizes and states. The lists at the
 * top drive the samples: each entry is drawn once per list and, except for the sizes, labelled
 * with its own name. Only the player chips hold state; the rest is fixed, and most of it has no
 * handler.
 */
import { useState } from 'react'
import { Badge, type BadgeTone } from '@/ui/controls/Badge'
import { Button, type ButtonSize, type ButtonVariant } from '@/ui/controls/Button'
import { Chip } from '@/ui/controls/Chip'
import { Surface, type SurfaceTone } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { Sample, Samples } from '../Samples'

/**
 * Typed by the component's own union, so a name that the button no longer knows fails to compile.
 * A new one is not noticed and must be added by hand. The "felt" variant is left out here because
 * it is drawn on a piece of cloth further down.
 */
const variants: ButtonVariant[] = ['primary', 'secondary', 'gold', 'soft', 'outline', 'ghost', 'danger']
/**
 * Drawn twice: once with a label and a trailing icon, once with an icon alone. The icon buttons
 * carry an accessibility label, since they have no text to be read out.
 */
const sizes: ButtonSize[] = ['sm', 'md', 'lg']
const surfaces: SurfaceTone[] = ['card', 'soft', 'muted', 'gold', 'outline']
/**
 * The "table" tone is missing for the same reason as the "felt" button: it has its own place on
 * the cloth.
 */
const badges: BadgeTone[] = ['default', 'outline', 'red', 'gold', 'olive', 'blue', 'ranked', 'success']
/**
 * Longer than a usual label, to show what a block button, a badge and a chip do when the text does
 * not fit.
 */
const longName = 'Mohamed Amine Ben Abdelkader Trabelsi of Café des Nattes'

export default function ControlsPage() {
  // One number for three chips makes them a radio group: a press on 3 selects that chip and clears
  // the 2 it started with.
  const [players, setPlayers] = useState(2)
  return (
    <Samples title="Controls">
      <Sample name="Buttons" row>
        {variants.map(variant => (
          <Button key={variant} variant={variant} label={variant} icon="cards" />
        ))}
      </Sample>
      <Sample name="Sizes, round, with a trailing icon" row>
        {sizes.map(size => (
          <Button key={size} size={size} label={`Play ${size}`} iconEnd="arrowRight" />
        ))}
        {sizes.map(size => (
          <Button key={size} size={size} variant="secondary" icon="share" accessibilityLabel="Share" />
        ))}
      </Sample>
      <Sample name="Busy, refused, long">
        <Button block loading label="Joining the table" iconEnd="arrowRight" />
        <Button block disabled variant="secondary" label="Not enough points" />
        <Button block variant="gold" icon="userAdd" label={`Invite ${longName}`} />
      </Sample>
      <Sample name="Over a table">
        <Felt radius={18} style={{ padding: 16, gap: 12, flexDirection: 'row', flexWrap: 'wrap' }}>
          <Button variant="felt" label="Leave" icon="logout" />
          <Button variant="felt" icon="chat" accessibilityLabel="React" />
          <Badge tone="table" label="Round 3 of 5" />
        </Felt>
      </Sample>
      <Sample name="Surfaces">
        {surfaces.map(tone => (
          <Surface key={tone} tone={tone}>
            <Text variant="subheading">{tone}</Text>
            <Text tone="subtle">Four players, two teams, one glass of tea each.</Text>
          </Surface>
        ))}
      </Sample>
      <Sample name="Badges" row>
        {badges.map(tone => (
          <Badge key={tone} tone={tone} label={tone} icon="star" />
        ))}
        <Badge tone="gold" label={longName} icon="crown" />
      </Sample>
      <Sample name="Chips" row>
        {[2, 3, 4].map(count => (
          <Chip
            key={count}
            role="radio"
            icon="users"
            label={`${count} players`}
            selected={players === count}
            onPress={() => setPlayers(count)}
          />
        ))}
        <Chip label="Closed tonight" disabled />
        <Chip label={longName} icon="mapPin" />
      </Sample>
    </Samples>
  )
}
