import { useEffect, useState } from 'react'
import { useOnForeground } from '@/core/foreground'
import { askForCamera, type CameraPermission, readCameraPermission } from '@/platform/QrCamera'

const refused: CameraPermission = { granted: false, canAskAgain: false }
const read = () => readCameraPermission().catch(() => refused)
const ask = () => askForCamera().catch(() => refused)

/** Requests the camera permission once, and reads it again on each return to the foreground. */
export function useCameraPermission() {
  const [permission, setPermission] = useState<CameraPermission | null>(null)

  useEffect(() => {
    let shown = true
    async function readAndAsk() {
      const first = await read()
      setPermission(first)
      if (shown && !first.granted && first.canAskAgain) setPermission(await ask())
    }
    void readAndAsk()
    return () => {
      shown = false
    }
  }, [])
  useOnForeground(() => void read().then(setPermission))

  return {
    permission,
    /** Tells whether the camera is allowed now. */
    async ask() {
      const answer = await ask()
      setPermission(answer)
      return answer.granted
    },
  }
}
