/*
 * Speaks a character's words, brings them to the common loudness and has `lame` encode them as an
 * MP3.
 */
import { execFileSync, spawnSync } from 'node:child_process'
import { finish } from './loudness'
import { characters, speak } from './voices'
import { writeWav } from './wavFile'

const tools = ['espeak-ng', 'lame']

/** What the voices need and this machine lacks. */
export const missingTools = () => tools.filter(tool => spawnSync(tool, ['--version']).error)

export function renderVoice(key: string, file: string) {
  // The lone `-` makes `lame` read the WAV from standard input.
  const options = ['--quiet', '-m', 'm', '-b', '64', '--resample', '32', '-', file]
  execFileSync('lame', options, { input: writeWav(finish(speak(characters[key]))) })
}
