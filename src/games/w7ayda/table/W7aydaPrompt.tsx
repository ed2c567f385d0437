/*
 * Shows the one urgent matter of the moment in a panel: a question with two answers, a catch with
 * one button, or a warning with nothing to press. The kind of the prompt picks the layout, and the
 * answers leave through onRespond and onCatch. A notice takes over the wording in each layout but
 * leaves the buttons and clocks in place, so the player can still act while it shows. The catch
 * and the warning build their clock from the prompt itself, while the question uses the one handed
 * in.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeInDown, FadeOut } from 'react-native-reanimated'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { feltAccents } from '@/table/scene/feltAccents'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaPromptView } from './promptView'

type Props = {
  prompt: W7aydaPromptView
  onCatch: () => void
  /**
   * True challenges the card, false declines to.
   */
  onRespond: (challenge: boolean) => void
  /** The player's own clock, for an answer that has a time. */
  timer?: ReactNode
  /** Stands in the place of the question. */
  notice: ReactNode
}

/** Asks for what can't wait: the answer to a Wild +4, or the catch of a player who missed the call. */
export function W7aydaPrompt({ prompt, onCatch, onRespond, timer, notice }: Props) {
  // The kind also narrows the type, so each case can read only the fields its prompt has. A new
  // kind needs its own case, as there is no default.
  switch (prompt.kind) {
    // The title is nested in the description's Text so that the two wrap as one paragraph. Both
    // buttons follow the same enabled flag, so neither answer can be sent while the other is
    // blocked.
    case 'draw_four':
      return (
        <Panel>
          {notice || (
            <Text variant="caption" tone="tableMuted" align="center">
              <Text variant="smallStrong" tone="table" style={styles.lead}>
                {prompt.title}
              </Text>
              {` · ${prompt.description}`}
            </Text>
          )}
          <View style={styles.row}>
            {timer}
            <Button
              icon="alert"
              haptics="medium"
              label={prompt.challengeLabel}
              disabled={!prompt.enabled}
              onPress={() => onRespond(true)}
              style={styles.answer}
            />
            <Button
              variant="felt"
              haptics="medium"
              label={prompt.declineLabel}
              disabled={!prompt.enabled}
              onPress={() => onRespond(false)}
              style={styles.answer}
            />
          </View>
        </Panel>
      )
    // The button has a key because the challenge button holds the same place in the row. Without
    // it, React would reuse that button, with any state it holds, when a question gives way to a
    // catch in the same panel.
    case 'catch':
      return (
        <Panel urgent>
          {notice || (
            <Text variant="smallStrong" tone="table" align="center" numberOfLines={2} style={styles.lead}>
              {prompt.title}
            </Text>
          )}
          <View style={styles.row}>
            <WindowTimer window={prompt} />
            <Button
              key="catch"
              variant="gold"
              icon="zap"
              haptics="heavy"
              label={prompt.actionLabel}
              disabled={!prompt.enabled}
              onPress={onCatch}
              style={styles.answer}
            />
          </View>
        </Panel>
      )
    // The notice replaces only the detail here; the title stays, so the player still sees what the
    // clock is about.
    case 'exposed':
      return (
        <Panel urgent>
          <View style={styles.row}>
            <WindowTimer window={prompt} />
            <View style={styles.texts}>
              <Text variant="label" tone="table">
                {prompt.title}
              </Text>
              {notice || (
                <Text variant="smallStrong" style={styles.detail}>
                  {prompt.detail}
                </Text>
              )}
            </View>
          </View>
        </Panel>
      )
  }
}

/**
 * Takes in whichever prompts carry a deadline. A new kind with expiresAt joins by itself, but must
 * bring durationSeconds as well for the clock to compile.
 */
type CallWindow = Extract<W7aydaPromptView, { expiresAt: string }>

/**
 * Keyed by the deadline: when one window follows another, a fresh clock is mounted instead of the
 * old one running on with new numbers.
 */
const WindowTimer = ({ window: { durationSeconds, expiresAt } }: { window: CallWindow }) => (
  <TurnTimer key={expiresAt} size={42} durationSeconds={durationSeconds} expiresAt={expiresAt} />
)

/** No higher than the hint and the buttons whose place it takes, so that it hides nobody at the table. */
function Panel({ urgent = false, children }: { urgent?: boolean; children: ReactNode }) {
  // With reduced motion both animations are undefined, so the panel comes and goes at once.
  const { reduceMotion, table } = useTheme()
  return (
    <Animated.View
      accessibilityLiveRegion="assertive"
      entering={reduceMotion ? undefined : FadeInDown.duration(200)}
      exiting={reduceMotion ? undefined : FadeOut.duration(150)}
      style={[
        styles.panel,
        urgent ? styles.urgent : { backgroundColor: table.panelStrong, borderColor: table.line },
      ]}
    >
      {children}
    </Animated.View>
  )
}

/**
 * The panel fills the width up to 420 and is centred beyond that. Urgent brings its own border and
 * background, since the theme's colours are applied only to the calm panel. The answers may grow
 * and shrink, so they share whatever the clock leaves of the row.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 420,
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 2,
    borderRadius: 18,
    boxShadow: '0px 14px 40px rgba(0, 0, 0, 0.45)',
  },
  urgent: { borderColor: withAlpha(feltAccents.gold, 0.9), backgroundColor: 'rgba(86, 25, 21, 0.94)' },
  lead: { lineHeight: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  answer: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 8 },
  texts: { flex: 1, minWidth: 0, marginLeft: 4 },
  detail: { color: feltAccents.goldText },
})
