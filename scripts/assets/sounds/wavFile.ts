/*
 * Turns a wave into the bytes of a WAV file and back. Writing puts the samples behind a fixed
 * 44-byte header; reading looks for the `data` mark, so it also takes longer headers.
 */
import { RATE, type Wave } from './wave'

/** One channel, 16 bits. */
export function writeWav(sound: Wave): Buffer {
  const file = Buffer.alloc(44 + sound.length * 2)
  file.write('RIFF', 0)
  file.writeUInt32LE(36 + sound.length * 2, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(RATE, 24)
  file.writeUInt32LE(RATE * 2, 28)
  file.writeUInt16LE(2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36)
  file.writeUInt32LE(sound.length * 2, 40)
  // Values must stay within about -1 to 1: beyond that, writeInt16LE throws and does not clip.
  sound.forEach((value, index) => file.writeInt16LE(Math.round(value * 32767), 44 + index * 2))
  return file
}

/** Reads one channel of 16 bits, whatever stands between the header and the sound. */
export function readWav(file: Buffer): { sound: Wave; rate: number } {
  const start = file.indexOf('data') + 8
  const sound = new Float64Array(Math.floor((file.length - start) / 2))
  return {
    sound: sound.map((_, index) => file.readInt16LE(start + index * 2) / 32768),
    rate: file.readUInt32LE(24),
  }
}
