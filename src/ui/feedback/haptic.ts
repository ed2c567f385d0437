/*
 * Gives a named vibration if both the user's setting and the platform allow it.
 */
import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics'
import { useSettings } from '@/core/settings'
import { mayVibrate } from '@/platform/vibration'

const kinds = {
  selection: selectionAsync,
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
}

export type HapticKind = keyof typeof kinds

export function haptic(kind: HapticKind = 'light') {
  // The setting is read at each call and not through a hook, so this works in event handlers
  // outside rendering, and a changed setting counts from the next call on.
  if (!useSettings.getState().haptics || !mayVibrate()) return
  // Not every device has haptics.
  kinds[kind]().catch(() => {})
}
