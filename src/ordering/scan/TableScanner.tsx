import { useIsFocused } from 'expo-router'
import { useEffect, useRef, useState } from 'react'
import { QrCamera } from '@/platform/QrCamera'
import { haptic } from '@/ui/feedback/haptic'
import { parseTableToken } from '../tableToken'
import { CameraPermissionCard } from './CameraPermissionCard'
import { useCameraPermission } from './useCameraPermission'
import { Viewfinder } from './Viewfinder'

const SCAN_REARM_MS = 2_000

/** Scans QR codes, and reports the first table token that it finds. */
export function TableScanner({ onToken }: { onToken: (token: string) => void }) {
  const inFront = useIsFocused()
  const { permission, ask } = useCameraPermission()
  const [torch, setTorch] = useState(false)
  const [paused, setPaused] = useState(false)
  const [wrongCode, setWrongCode] = useState(false)
  // The camera reports a few more scans before it pauses.
  const locked = useRef(false)
  const rearm = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rearm.current), [])

  function read(text: string) {
    if (locked.current) return
    locked.current = true
    setPaused(true)
    const token = parseTableToken(text)
    haptic(token ? 'success' : 'warning')
    if (token) return onToken(token)
    setWrongCode(true)
    rearm.current = setTimeout(() => {
      locked.current = false
      setPaused(false)
    }, SCAN_REARM_MS)
  }

  if (!permission?.granted) return <CameraPermissionCard permission={permission} onAsk={ask} />
  return (
    <Viewfinder torch={torch} onTorch={setTorch} wrongCode={wrongCode}>
      {/* Beneath another screen it would go on reading codes, and a table would replace what lies in front. */}
      {inFront && <QrCamera label="Camera viewfinder" torch={torch} onCode={paused ? undefined : read} />}
    </Viewfinder>
  )
}
