/*
 * Fills the head row with a greeting, two tool buttons and an element for the folded state. That
 * element depends on the viewer: a guest gets the sign-in pill, and a signed-in viewer gets the
 * points pill if points are shown.
 */
import { router, useIsFocused } from 'expo-router'
import { t } from '@/messages'
import { FeltGlassButton } from '@/ui/felt/FeltGlassButton'
import { FeltIdentity } from '@/ui/felt/FeltIdentity'
import { FeltHeadRow } from '@/ui/felt/foldingViews'
import { HeadPill, HeadPoints, HeadSignIn } from '@/ui/felt/HeadPill'
import { balanceLabel, timeOfDayGreeting } from './homeTexts'
import type { HomeTop } from './homeTop'
import { useClock } from './useClock'

export function HomeHead({
  signedIn,
  name,
  avatarColor,
  avatarUrl,
  showPoints,
  points,
  onClaim,
  now,
}: HomeTop) {
  // The hour is in the device's local time zone, and the clock's flag follows the focus of the
  // screen.
  const hour = new Date(useClock(useIsFocused(), now)).getHours()
  // This is false when points are hidden, and React renders nothing for false. Points that are
  // still missing reach the pill as a null balance.
  const pointsPill = showPoints && (
    <HeadPill accessibilityLabel={balanceLabel(points)} onPress={onClaim}>
      <HeadPoints balance={points?.balance ?? null} />
    </HeadPill>
  )
  return (
    <FeltHeadRow
      start={
        <FeltIdentity
          signedIn={signedIn}
          name={name}
          avatarColor={avatarColor}
          avatarUrl={avatarUrl}
          eyebrow={timeOfDayGreeting(hour)}
          title={signedIn ? t('home.greeting', { name }) : t('home.greetingGuest')}
        />
      }
      tools={
        <>
          <FeltGlassButton
            icon="qr"
            label="Scan a café table QR code"
            onPress={() => router.navigate('/scan')}
          />
          <FeltGlassButton
            icon="settings"
            label={t('nav.settings')}
            onPress={() => router.navigate('/settings')}
          />
        </>
      }
      folded={signedIn ? pointsPill : <HeadSignIn />}
    />
  )
}
