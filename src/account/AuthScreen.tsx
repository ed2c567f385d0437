/*
 * Lays the evening lamps and then the given content into a `Screen`, so that the lamps are painted
 * behind.
 */
import type { ReactElement, ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/ui/shell/Screen'
import { EveningLights } from './EveningLights'

type Props = { header?: ReactElement; children: ReactNode }

/** The frame of every screen around signing in. */
export function AuthScreen({ header, children }: Props) {
  const { top } = useSafeAreaInsets()
  // Without a header the lamps start below the top inset; with one they start at 0.
  return (
    <Screen header={header} gap={18} bottomInset>
      <EveningLights top={header ? 0 : top} />
      {children}
    </Screen>
  )
}
