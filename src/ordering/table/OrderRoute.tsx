/*
 * Turns the token in the route into a table's order screen, or explains why there is none.
 * OrderRoute reads the token, and GuestOrderScreen loads the menu and keeps the last one it got.
 * Until a menu is there, it shows a skeleton, a retry or the not-found message.
 */
import { router, useLocalSearchParams } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { OrderSkeleton } from '@/cafes/CafeSkeletons'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { useGuestMenu } from '../tableData'
import { readTableTokenParam } from '../tableToken'
import { GuestOrderTable } from './GuestOrderTable'

export function OrderRoute() {
  const token = readTableTokenParam(useLocalSearchParams<{ token?: string }>().token)
  // The key resets the cart, the intro and the presence check for another table.
  return <GuestOrderScreen key={token} qrToken={token} />
}

function GuestOrderScreen({ qrToken }: { qrToken: string | null }) {
  // Called with a null token too, since a hook cannot be skipped.
  const { data, isError, isPaused, refetch } = useGuestMenu(qrToken)
  // The last menu stays, and the cart with it, while it is read for whoever has signed in or out.
  const [guestMenu, setGuestMenu] = useState(data)
  // Undefined means no answer yet and leaves the old menu in place, whereas null, for no such
  // table, replaces it. Setting state while rendering makes React render again at once, and the
  // comparison ends that after one round.
  if (data !== undefined && data !== guestMenu) setGuestMenu(data)
  if (qrToken && guestMenu) return <GuestOrderTable qrToken={qrToken} guestMenu={guestMenu} />

  // Reached only without a menu, so a failed reread does not take away a table already shown. A
  // paused read counts as a failure, or an offline guest would face the skeleton with no way to
  // retry.
  return (
    <Screen bottomInset header={<AppHeader title={t('cafe.guestMenuTitle')} />}>
      {!qrToken || guestMenu === null ? (
        <TableNotFound />
      ) : isError || isPaused ? (
        <MenuUnavailable onRetry={() => void refetch()} />
      ) : (
        <OrderSkeleton />
      )}
    </Screen>
  )
}

export const TableNotFound = () => (
  <EmptyState
    icon="qr"
    title="This code does not open a table"
    description="The QR code may be old, or the café has closed this table. Ask the staff, or scan the code on your table again."
    action={
      <View style={styles.ways}>
        <Button icon="qr" label="Scan again" onPress={() => router.replace('/scan')} />
        <Button
          variant="outline"
          icon="home"
          label={t('nav.home')}
          onPress={() => router.dismissTo('/home')}
        />
      </View>
    }
  />
)

const MenuUnavailable = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyState
    icon="alert"
    title={t('cafe.errorTitle')}
    description="We could not load this café's menu. Check your connection and try again."
    action={<Button variant="outline" icon="refresh" label={t('common.retry')} onPress={onRetry} />}
  />
)

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
})
