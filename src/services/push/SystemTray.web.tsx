/*
 * Plays the part of a phone's notification system in a browser. Messages on the token's topic go
 * to `receiveInTray`, and the shared `browserTray` store says which banner is drawn and whether
 * the settings sheet is open. Pressing a banner moves its message to `tapped`, while changes in
 * the sheet are written through `keepInTray`.
 */
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import { useRealtimeTopic } from '@/core/realtime'
import {
  browserTray,
  keepInTray,
  leaveSettings,
  receiveInTray,
  type TrayMessage,
  type TrayPermission,
} from '@/platform/browserTray'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { type Segment, Segmented } from '@/ui/controls/Segmented'
import { Sheet } from '@/ui/controls/Sheet'
import { SwitchRow } from '@/ui/controls/SwitchRow'
import { Text } from '@/ui/controls/Text'
import { NotificationCard } from './NotificationCard'
import { refreshNotificationPermission } from './notificationPrefs'
import { NOTIFICATION_CHANNELS } from './pushKinds'

const BANNER_MS = 8000

const permissions: Segment<TrayPermission>[] = [
  { value: 'granted', label: 'Allowed' },
  { value: 'undetermined', label: 'Ask' },
  { value: 'denied', label: 'Blocked' },
]

/** Draws what a phone's system would. The stand-in is the push service: it delivers on the token's own topic. */
export function SystemTray() {
  const { token, banner } = useStore(browserTray)
  // Without a token the topic stays falsy; a plain template would turn null into the topic
  // `push:null`.
  useRealtimeTopic(token && `push:${token}`, { onEvent: message => receiveInTray(message as TrayMessage) })
  // The key ties a banner to its message: a new id mounts a new one, whose time starts from zero
  // instead of ending with its predecessor's.
  return (
    <>
      {banner && <Banner key={banner.id} message={banner} />}
      <PhoneSettings />
    </>
  )
}

function Banner({ message }: { message: TrayMessage }) {
  // An interval and not a timeout: if the page is hidden after 8 seconds, the banner stays and is
  // looked at again after 16, 24 and so on, until a tick finds the page in view.
  useEffect(() => {
    // One that arrives in another tab of the browser waits to be seen.
    const timer = setInterval(() => document.hidden || browserTray.setState({ banner: null }), BANNER_MS)
    return () => clearInterval(timer)
  }, [])

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => browserTray.setState({ banner: null, tapped: message })}
      style={styles.banner}
    >
      <NotificationCard title={message.title} body={message.body} />
    </Pressable>
  )
}

/**
 * The permission may have been changed in the sheet, and the preferences hold only what they were
 * last told, so it is read again on leaving.
 */
function comeBack() {
  leaveSettings()
  void refreshNotificationPermission()
}

function PhoneSettings() {
  // The store lists the muted channels, so a switch shows the opposite. With `['points']` muted,
  // turning 'social' off gives `['points', 'social']`, and turning 'points' on filters it out
  // again. Without the permission the switches are disabled, but the list is kept.
  const { settingsOpen, permission, muted } = useStore(browserTray)
  return (
    <Sheet
      visible={settingsOpen}
      onClose={comeBack}
      title="Phone settings"
      description="In a browser, this stands in for Tarvelo's page in your phone's settings."
    >
      <SectionHeading label="Camera and location" />
      <Text variant="small" tone="subtle">
        The browser keeps these itself: allow them with the sign beside the page's address.
      </Text>
      <SectionHeading label="Notifications" />
      <Segmented
        accessibilityLabel="Permission"
        options={permissions}
        value={permission}
        onChange={next => keepInTray({ permission: next })}
      />
      <View>
        {NOTIFICATION_CHANNELS.map(({ id, name, description }) => (
          <SwitchRow
            key={id}
            label={name}
            description={description}
            disabled={permission !== 'granted'}
            value={!muted.includes(id)}
            onValueChange={on =>
              keepInTray({ muted: on ? muted.filter(other => other !== id) : [...muted, id] })
            }
          />
        ))}
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 8, left: 10, right: 10, zIndex: 1001 },
})
