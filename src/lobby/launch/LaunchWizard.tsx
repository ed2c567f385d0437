/*
 * Renders the form for a private table: a rail switches the step, the body shows the table's
 * fields or its house rules, and the footer moves on or launches. One form object from
 * `useLaunchWizard` holds the choices, the errors and the current place, and is shared by these
 * parts, so it outlives a change of step. An active room adds a notice and disables the launch
 * button, but leaves the fields usable.
 */
import { type ReactElement, useEffect, useRef } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { Notice } from '@/account/Notice'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Segmented } from '@/ui/controls/Segmented'
import { Text } from '@/ui/controls/Text'
import { FooterBar } from '@/ui/shell/FooterBar'
import { Screen } from '@/ui/shell/Screen'
import { useTheme } from '@/ui/theme/theme'
import { ActiveRoomNotice } from '../hall/ActiveRoomNotice'
import { HouseRulesEditor } from '../rules/HouseRulesEditor'
import type { LaunchStep } from './launchPlan'
import { LaunchTableStep } from './LaunchTableStep'
import { type LaunchWizardForm, type LaunchWizardOptions, useLaunchWizard } from './useLaunchWizard'

/**
 * This order numbers the rail: 'rules' has index 1 and reads as step 2 of 2. The body and the
 * footer test for the steps by name, so a further step needs a branch in both.
 */
const steps: LaunchStep[] = ['table', 'rules']

type Props = LaunchWizardOptions & { header: ReactElement }

/** Sets up a private table in two steps. It can be launched from either. */
export function LaunchWizard({ header, ...options }: Props) {
  const { game, activeRoom } = options
  const { reduceMotion } = useTheme()
  const column = useRef<ScrollViewInstance>(null)
  const form = useLaunchWizard(options)
  const { place } = form

  // The effect depends on the `place` object and not on its step, so a new object scrolls the
  // column again even if the step is unchanged. An edge of 'end' leads to the bottom, where the
  // footer's neighbours are; other places start at the top.
  useEffect(() => {
    const animated = !reduceMotion
    if (place.edge === 'end') column.current?.scrollToEnd({ animated })
    else column.current?.scrollTo({ y: 0, animated })
  }, [place, reduceMotion])

  return (
    <Screen
      header={header}
      footer={<LaunchFooter form={form} blocked={activeRoom !== null} />}
      scrollRef={column}
      gap={22}
    >
      <StepRail step={place.step} onChange={form.goTo} />
      {activeRoom && <ActiveRoomNotice room={activeRoom} />}
      {place.step === 'table' ? (
        <LaunchTableStep game={game} form={form} />
      ) : (
        <HouseRulesEditor
          game={game}
          rules={form.rules}
          targetPlayers={form.targetPlayers}
          hint={t('launch.houseRulesDescription')}
          onRulesChange={form.changeRules}
          error={form.errors.rules}
        />
      )}
    </Screen>
  )
}

type RailProps = { step: LaunchStep; onChange: (step: LaunchStep) => void }

const StepRail = ({ step, onChange }: RailProps) => (
  <View style={styles.rail}>
    <Segmented
      accessibilityLabel={t('wizard.progress')}
      options={steps.map((value, index) => ({ value, label: `${index + 1}. ${t(`launch.step.${value}`)}` }))}
      value={step}
      onChange={onChange}
    />
    <Text variant="caption" tone="subtle" align="center">
      {t('wizard.stepOf', { index: steps.indexOf(step) + 1, total: steps.length })}
    </Text>
  </View>
)

function LaunchFooter({ form, blocked }: { form: LaunchWizardForm; blocked: boolean }) {
  const last = form.place.step === 'rules'
  // On the last step this is the main action; on the first it is an outlined shortcut next to the
  // button that moves on. The key lets React keep the same button when it changes sides between
  // the two branches, instead of matching it by position.
  const start = (
    <Button
      key="start"
      icon="play"
      variant={last ? 'primary' : 'outline'}
      label={t(form.starting ? 'lobby.creating' : 'launch.startNow')}
      accessibilityHint={t('launch.startNowHint')}
      loading={form.starting}
      disabled={blocked}
      onPress={form.start}
      style={styles.button}
    />
  )
  // The notice holds the message for the whole form; errors of single fields stand in the steps.
  return (
    <FooterBar>
      {form.messageKey && <Notice notice={{ tone: 'danger', message: t(form.messageKey) }} />}
      <View style={styles.buttons}>
        {last ? (
          <>
            <Button
              icon="arrowLeft"
              variant="outline"
              label={t('wizard.back')}
              onPress={() => form.goTo('table')}
              style={styles.button}
            />
            {start}
          </>
        ) : (
          <>
            {start}
            <Button
              iconEnd="arrowRight"
              label={t('wizard.next')}
              onPress={() => form.goTo('rules')}
              style={styles.button}
            />
          </>
        )}
      </View>
    </FooterBar>
  )
}

const styles = StyleSheet.create({
  rail: { gap: 6 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, paddingHorizontal: 10 },
})
