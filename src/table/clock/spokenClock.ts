import { t } from '@/messages'
import type { TurnClock } from './turnClock'

/** The seconds are there to be asked for; only the last ones are read out as they fall. */
export const spokenClock = ({ remainingSeconds, urgent }: TurnClock) =>
  ({
    accessible: true,
    role: 'timer',
    accessibilityLabel: t('table.timerLabel', { seconds: remainingSeconds }),
    accessibilityLiveRegion: urgent ? 'polite' : 'none',
  }) as const
