/*
 * Shows the scanning screen and swaps it for the order screen of a table once the scanner reports
 * a token.
 */
import { router } from 'expo-router'
import { Text } from '@/ui/controls/Text'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { TableScanner } from './TableScanner'

/** Replaces the scanner, so that Back does not lead to the camera again. */
const openTable = (token: string) => router.replace({ pathname: '/order/[token]', params: { token } })

/**
 * TableScanner stays locked after a valid token, so openTable runs once per mounting.
 */
export const ScanRoute = () => (
  <Screen bottomInset header={<AppHeader title="Scan the table QR" />}>
    <Text tone="subtle">
      Every table at a café on Tarvelo has its own QR code. Scan it to see the menu and order from your seat,
      signed in or not.
    </Text>
    <TableScanner onToken={openTable} />
  </Screen>
)
