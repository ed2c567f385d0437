import { ActivityIndicator, StyleSheet } from 'react-native'
import { openAppSettings } from '@/platform/appSettings'
import type { CameraPermission } from '@/platform/QrCamera'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { EmptyState } from '@/ui/shell/EmptyState'
import { useTheme } from '@/ui/theme/theme'

type Props = {
  /** Null until the permission is known. */
  permission: CameraPermission | null
  /** Tells whether the camera is allowed now. */
  onAsk: () => Promise<boolean>
}

/** Shown in place of the viewfinder without the camera permission. */
export function CameraPermissionCard({ permission, onAsk }: Props) {
  const { colors } = useTheme()

  /** Android counts a question that was closed with "Back" as refused for good, but would ask again. */
  async function allowOrOpenSettings() {
    if (!(await onAsk())) openAppSettings()
  }

  return (
    <Surface padding={8} style={styles.card}>
      {!permission ? (
        <ActivityIndicator color={colors.gold} />
      ) : permission.canAskAgain ? (
        <EmptyState
          icon="camera"
          title="Allow the camera"
          description="Tarvelo uses the camera to scan the QR code on your café table so you can order from your seat."
          action={<Button icon="camera" label="Allow camera" onPress={onAsk} />}
        />
      ) : (
        <EmptyState
          icon="camera"
          title="Camera access is off"
          description="Turn the camera on for Tarvelo in your settings to scan the QR code on your table."
          action={
            <Button variant="outline" icon="settings" label="Open settings" onPress={allowOrOpenSettings} />
          }
        />
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({ card: { minHeight: 280, justifyContent: 'center' } })
