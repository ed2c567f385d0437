// The camera library's own browser version fetches its decoder from a foreign host. This one brings it along.
import decodeQr from 'jsqr'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { CameraPermission, QrCameraProps } from './QrCamera'

const LOOK_EVERY_MS = 250
/** In pixels: enough for a code at arm's length, and quick to search. */
const SEARCHED_SIDE = 480

/** Whether the scanner's camera could be opened. Some browsers go on answering "prompt" after that. */
let opened = false

async function openCamera() {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
    opened = true
    return stream
  } catch (error) {
    opened = false
    throw error
  }
}

const closeCamera = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop())

export async function readCameraPermission(): Promise<CameraPermission> {
  // Some browsers can't query the camera permission.
  const status = await navigator.permissions.query({ name: 'camera' }).catch(() => null)
  const canAskAgain = status?.state !== 'denied'
  return { granted: status?.state === 'granted' || (opened && canAskAgain), canAskAgain }
}

/** A browser asks when a page first opens the camera. */
export async function askForCamera(): Promise<CameraPermission> {
  try {
    closeCamera(await openCamera())
    return { granted: true, canAskAgain: true }
  } catch {
    return { ...(await readCameraPermission()), granted: false }
  }
}

export function QrCamera({ label, torch, onCode }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const stream = useCameraStream()
  const scanning = stream !== null && onCode !== undefined
  const report = useEffectEvent((text: string) => onCode?.(text))

  useEffect(() => {
    video.current!.srcObject = stream
  }, [stream])

  useEffect(() => {
    const light = { torch } as MediaTrackConstraintSet
    // Most cameras that a browser sees have no torch.
    stream
      ?.getVideoTracks()[0]
      .applyConstraints({ advanced: [light] })
      .catch(() => {})
  }, [stream, torch])

  useEffect(() => {
    if (!scanning) return
    const canvas = new OffscreenCanvas(SEARCHED_SIDE, SEARCHED_SIDE).getContext('2d', {
      willReadFrequently: true,
    })!
    const timer = setInterval(() => {
      const text = video.current && readCode(video.current, canvas)
      if (text) report(text)
    }, LOOK_EVERY_MS)
    return () => clearInterval(timer)
  }, [scanning])

  return <video ref={video} aria-label={label} autoPlay muted playsInline style={filling} />
}

function useCameraStream() {
  const [stream, setStream] = useState<MediaStream | null>(null)
  useEffect(() => {
    // A camera that another program holds leaves the picture black.
    const opening = openCamera().catch(() => null)
    void opening.then(setStream)
    return () => {
      opened = false
      void opening.then(running => running && closeCamera(running))
    }
  }, [])
  return stream
}

/** Searches the square in the middle of the picture, which is the part that shows. */
function readCode(video: HTMLVideoElement, canvas: OffscreenCanvasRenderingContext2D) {
  const { videoWidth: width, videoHeight: height } = video
  const side = Math.min(width, height)
  if (side === 0) return null
  canvas.drawImage(
    video,
    (width - side) / 2,
    (height - side) / 2,
    side,
    side,
    0,
    0,
    SEARCHED_SIDE,
    SEARCHED_SIDE,
  )
  const { data } = canvas.getImageData(0, 0, SEARCHED_SIDE, SEARCHED_SIDE)
  return decodeQr(data, SEARCHED_SIDE, SEARCHED_SIDE, { inversionAttempts: 'dontInvert' })?.data
}

const filling = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const
