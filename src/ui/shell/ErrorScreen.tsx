/*
 * Replaces a screen that failed with a title, advice, buttons and a short technical detail, and
 * reports the error. The caller supplies the advice, but an error recognised as a failed load of
 * code overrides it with a retry that reloads the application. Detail and report come from the
 * error itself in both cases.
 */
import { useEffect } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, useColorScheme, View } from 'react-native'
import { reportCaughtError } from '@/core/crashReporter'
import { t } from '@/messages'
import { isFailedLoad, reloadApplication } from '@/platform/codeLoading'
import { type Palette, palettes } from '@/ui/theme/palettes'

const DETAIL_LENGTH = 160

/**
 * Labels also serve as React keys, so the actions of one screen need different labels.
 */
export type ErrorAction = { label: string; onPress: () => void; primary?: boolean }

type Advice = { title: string; message: string; actions: ErrorAction[] }

type Props = Advice & { error: unknown; source: string }

/** For code that could not be fetched. The screen and its saved game are fine, so the boundary's advice would mislead. */
const afterFailedLoad: Advice = {
  title: 'This screen could not be loaded',
  message: 'Nothing is lost. Check your network and try again.',
  actions: [{ label: t('common.retry'), onPress: reloadApplication, primary: true }],
}

/**
 * Shown where a screen failed to render. The root boundary stands outside every provider, so this screen
 * reads nothing but the system's colour scheme and draws with the platform's own elements.
 */
export function ErrorScreen({ error, source, ...advice }: Props) {
  const { title, message, actions } = isFailedLoad(error) ? afterFailedLoad : advice
  // An unknown colour scheme falls back to the light palette.
  const colors = palettes[useColorScheme() === 'dark' ? 'dark' : 'light']
  const detail = errorDetail(error)

  // Reporting waits until the screen is committed, and runs again only when the error or its
  // source changes, so an ordinary render such as a colour scheme switch sends no second report.
  useEffect(() => {
    reportCaughtError(error, source)
  }, [error, source])

  return (
    <ScrollView
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={[styles.content, { backgroundColor: colors.background }]}
    >
      <View style={styles.body}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.foreground }]}>
          {title}
        </Text>
        <Text style={[styles.message, { color: colors.subtle }]}>{message}</Text>
        <View style={styles.actions}>
          {actions.map(action => (
            <ActionButton key={action.label} action={action} colors={colors} />
          ))}
        </View>
        {detail ? (
          <Text selectable style={[styles.detail, { color: colors.mutedForeground }]}>
            {detail}
          </Text>
        ) : null}
      </View>
    </ScrollView>
  )
}

/**
 * A primary action is filled and the others are outlined. The button takes its colours as a prop
 * from the screen, which has already chosen the palette, so it needs no theme provider either.
 */
function ActionButton({ action, colors }: { action: ErrorAction; colors: Palette }) {
  const { label, onPress, primary } = action
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        primary ? { backgroundColor: colors.primaryButton } : [styles.outlined, { borderColor: colors.line }],
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.label, { color: primary ? colors.primaryForeground : colors.foreground }]}>
        {label}
      </Text>
    </Pressable>
  )
}

/** The start of the technical message, so that a player can copy it for us. */
function errorDetail(error: unknown) {
  // Anything can be thrown, including null or a plain string, so the message is read defensively.
  const message = (error as { message?: unknown } | null | undefined)?.message
  // A message of 200 characters is cut to its first 160. Without a text message the result is
  // empty, and the screen leaves the detail out.
  return typeof message === 'string' ? message.slice(0, DETAIL_LENGTH) : ''
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 64,
  },
  body: { width: '100%', maxWidth: 420, gap: 14 },
  title: { fontSize: 24, lineHeight: 30, fontWeight: '700' },
  message: { fontSize: 16, lineHeight: 23 },
  actions: { gap: 10, marginTop: 10 },
  button: {
    minHeight: 50,
    borderRadius: 14,
    paddingHorizontal: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlined: { borderWidth: StyleSheet.hairlineWidth * 2 },
  pressed: { transform: [{ scale: 0.98 }] },
  label: { fontSize: 16, fontWeight: '600' },
  detail: { fontSize: 12, lineHeight: 17, marginTop: 18 },
})
