import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated'
import { ActionDock } from '@/table/ActionDock'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { feltAccents } from '@/table/scene/feltAccents'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaPromptView } from '../view/promptView'

type Props = {
  prompt: W7aydaPromptView
  onCatch: () => void
  onRespond: (challenge: boolean) => void
  /** The player's own clock, for an answer that has a time. */
  timer?: ReactNode
}

/** Asks for what can't wait: the answer to a Wild +4, or the catch of a player who missed the call. */
export function W7aydaPrompt({ prompt, onCatch, onRespond, timer }: Props) {
  switch (prompt.kind) {
    case 'draw_four':
      return (
        <ActionDock title={prompt.title} description={prompt.description}>
          {timer}
          <Button
            icon="alert"
            haptics="medium"
            label={prompt.challengeLabel}
            disabled={!prompt.enabled}
            onPress={() => onRespond(true)}
          />
          <Button
            variant="felt"
            haptics="medium"
            label={prompt.declineLabel}
            disabled={!prompt.enabled}
            onPress={() => onRespond(false)}
          />
        </ActionDock>
      )
    case 'catch':
      return (
        <WindowPanel window={prompt}>
          <Button
            block
            size="lg"
            variant="gold"
            icon="zap"
            haptics="heavy"
            label={prompt.actionLabel}
            disabled={!prompt.enabled}
            onPress={onCatch}
          />
        </WindowPanel>
      )
    case 'exposed':
      return <WindowPanel window={prompt} />
  }
}

type WindowProps = { window: Extract<W7aydaPromptView, { expiresAt: string }>; children?: ReactNode }

function WindowPanel({ window, children }: WindowProps) {
  const { reduceMotion } = useTheme()
  const { detail, durationSeconds, expiresAt, title } = window
  return (
    <Animated.View
      accessibilityLiveRegion="assertive"
      entering={reduceMotion ? undefined : FadeInDown.duration(200)}
      exiting={reduceMotion ? undefined : FadeOut.duration(150)}
      style={styles.panel}
    >
      <View style={styles.row}>
        <TurnTimer key={expiresAt} size={42} durationSeconds={durationSeconds} expiresAt={expiresAt} />
        <View style={styles.texts}>
          <Text variant="label" tone="table">
            {title}
          </Text>
          <Text variant="smallStrong" style={styles.detail}>
            {detail}
          </Text>
        </View>
      </View>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: 10,
    padding: 10,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: withAlpha(feltAccents.gold, 0.9),
    backgroundColor: 'rgba(86, 25, 21, 0.94)',
    boxShadow: '0px 14px 40px rgba(0, 0, 0, 0.45)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0 },
  detail: { color: feltAccents.goldText },
})
