/*
 * Shows what the interface says back: toasts, sheets, placeholders, a shared pulse and a count
 * that grows. One sheet serves four buttons; each stores a description of the sheet it wants, and
 * clearing that description closes it. The pulse and the count are small components of their own,
 * so their changes do not draw the whole page again.
 */
import { useState } from 'react'
import { View } from 'react-native'
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated'
import { Button } from '@/ui/controls/Button'
import { Chip } from '@/ui/controls/Chip'
import { Field } from '@/ui/controls/Field'
import { Sheet, type SheetTone } from '@/ui/controls/Sheet'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { createAmbientPulse, useAmbientPulse } from '@/ui/feedback/ambientPulse'
import { Skeleton, SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'
import { toast } from '@/ui/feedback/toast'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { Sample, Samples } from '../Samples'

/**
 * `rows` is the number of filler lines: 1 for an ordinary sheet, 24 for one that is meant to
 * outgrow the screen.
 */
type Shown = { tone: SheetTone; dismissable: boolean; rows: number }

export default function FeedbackPage() {
  // Null means closed. The sheet stays mounted then, so its props are read with `?.`, and the row
  // count falls back to 0.
  const [sheet, setSheet] = useState<Shown | null>(null)
  // Both "Stay" and "Leave" end here. They are the way out of the "Must answer" sheet, which is
  // opened with `dismissable: false`.
  const close = () => setSheet(null)
  return (
    <Samples title="Feedback">
      <Sample name="Toasts" row>
        <Button
          size="sm"
          variant="soft"
          label="Info"
          onPress={() => toast.info('The table opens at nine.')}
        />
        <Button size="sm" variant="soft" label="Success" onPress={() => toast.success('Code copied')} />
        <Button
          size="sm"
          variant="soft"
          label="Error"
          onPress={() =>
            toast.error(
              'You are offline. Connect to the internet to play online, or practice against the bots.',
            )
          }
        />
      </Sample>
      <Sample name="Sheets" row>
        <Button label="Sheet" onPress={() => setSheet({ tone: 'card', dismissable: true, rows: 1 })} />
        <Button label="Long" onPress={() => setSheet({ tone: 'card', dismissable: true, rows: 24 })} />
        <Button
          label="Over a table"
          onPress={() => setSheet({ tone: 'table', dismissable: true, rows: 1 })}
        />
        <Button label="Must answer" onPress={() => setSheet({ tone: 'card', dismissable: false, rows: 1 })} />
      </Sample>
      <Sample name="Placeholders">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
          <Skeleton width={44} height={44} radius={22} />
          <Skeleton width="60%" />
        </View>
        <Surface>
          <SkeletonGroup style={{ gap: 10 }}>
            <SkeletonBlock height={120} radius={14} />
            <SkeletonBlock width="70%" />
            <SkeletonBlock width="40%" height={12} />
          </SkeletonGroup>
        </Surface>
      </Sample>
      <Sample name="A shared pulse" row>
        <Glow />
        <Glow />
      </Sample>
      <Sample name="A list that grows in idle moments">
        <GrowingList />
      </Sample>
      <Sheet
        visible={sheet !== null}
        onClose={close}
        title="Leave the table?"
        description="A bot plays your cards until you come back."
        tone={sheet?.tone}
        dismissable={sheet?.dismissable}
      >
        <Field placeholder="A word to the others" />
        {Array.from({ length: sheet?.rows ?? 0 }, (_, row) => (
          <Text key={row} tone={sheet?.tone === 'table' ? 'table' : 'default'}>
            Row {row + 1}: the round counts for nobody.
          </Text>
        ))}
        <Button block variant="soft" label="Copy the code" onPress={() => toast.success('Code copied')} />
        <Button block label="Stay" onPress={close} />
        <Button block variant="danger" label="Leave" onPress={close} />
      </Sheet>
    </Samples>
  )
}

/**
 * Created once for the module and handed to both chips, which is what makes the pulse shared.
 * Created inside Glow, each chip would get its own, and a new one at every render.
 */
const pulse = createAmbientPulse({ duration: 800, easing: Easing.inOut(Easing.quad) })

function Glow() {
  const [lit, setLit] = useState(false)
  // Each chip passes its own `lit`, so one can be lit while the other is not, though both use the
  // same pulse.
  const breath = useAmbientPulse(pulse, lit)
  // Maps the pulse to the upper half of the opacity, so the chip stays readable: 0 gives 0.5, 0.5
  // gives 0.75 and 1 gives full opacity.
  const glow = useAnimatedStyle(() => ({ opacity: 0.5 + breath.value / 2 }))
  return (
    <Animated.View style={glow}>
      <Chip icon="idea" label={lit ? 'Lit' : 'Unlit'} selected={lit} onPress={() => setLit(!lit)} />
    </Animated.View>
  )
}

function GrowingList() {
  // The 30 is repeated in the text below; change both together.
  const count = useProgressiveCount(30, 12)
  return <Text tone="subtle">{count} of 30 rows drawn</Text>
}
