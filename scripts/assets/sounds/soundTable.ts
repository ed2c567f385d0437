/*
 * Builds a plain text table of the sounds in the given subfolders, one row per file. Each file is
 * decoded to samples at the common rate first, since length and loudness are both counted in
 * `RATE`.
 */
import { execFileSync } from 'node:child_process'
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { loudness, peak } from './loudness'
import { bend, RATE } from './wave'
import { readWav } from './wavFile'

/** Decodes a shipped file, so that the table tells what players hear. */
function listen(file: string) {
  // `lame` sends the decoded WAV to standard output; it is far larger than the MP3, hence a buffer
  // of 16 MiB, beyond which the call throws.
  const bytes = file.endsWith('.mp3')
    ? execFileSync('lame', ['--quiet', '--decode', file, '-'], { maxBuffer: 2 ** 24 })
    : readFileSync(file)
  const { sound, rate } = readWav(bytes)
  return rate === RATE ? sound : bend(sound, () => rate / RATE)
}

/** Length, loudness and peak of every sound that ships. */
export function soundTable(folder: string, kinds: string[]): string {
  const rows = kinds.flatMap(kind =>
    readdirSync(join(folder, kind)).map(name => {
      const file = join(folder, kind, name)
      const sound = listen(file)
      return [
        `${kind}/${name}`.padEnd(30),
        `${Math.round((sound.length / RATE) * 1000)} ms`.padStart(9),
        `${loudness(sound).toFixed(1)} LUFS`.padStart(12),
        `${peak(sound).toFixed(1)} dB`.padStart(10),
        `${(statSync(file).size / 1000).toFixed(1)} kB`.padStart(10),
      ].join('')
    }),
  )
  // The headings are padded by hand to the column widths above: 30, 9, 12, 10 and 10.
  return ['sound'.padEnd(30) + '   length    loudness      peak      size', ...rows].join('\n')
}
