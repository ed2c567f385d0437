import { Camera, CameraView } from 'expo-camera'
import { StyleSheet } from 'react-native'

export type CameraPermission = { granted: boolean; canAskAgain: boolean }

export const readCameraPermission = (): Promise<CameraPermission> => Camera.getCameraPermissionsAsync()
export const askForCamera = (): Promise<CameraPermission> => Camera.requestCameraPermissionsAsync()

export type QrCameraProps = {
  label: string
  torch: boolean
  /** Called with the text of every code in sight, again and again. Without it the camera only shows its picture. */
  onCode?: (text: string) => void
}

/** The picture of the back camera, filling its parent. */
export const QrCamera = ({ label, torch, onCode }: QrCameraProps) => (
  <CameraView
    accessibilityLabel={label}
    facing="back"
    enableTorch={torch}
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={onCode && (({ data }) => onCode(data))}
    style={StyleSheet.absoluteFill}
  />
)
