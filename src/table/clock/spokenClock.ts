import { t } from '@/messages'
import type { TurnClock } from './turnClock'

/** For screen readers: the seconds can always be read, but only the last ones are announced. */
export const spokenClock = ({ remainingSeconds, urgent }: TurnClock) =>
  ({
    accessible: true,
    role: 'timer',
    accessibilityLabel: t('table.timerLabel', { seconds: remainingSeconds }),
    accessibilityLiveRegion: urgent ? 'polite' : 'none',
  }) as const
