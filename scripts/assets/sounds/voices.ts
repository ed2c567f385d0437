/**
 * The ten characters speak Tunisian: their words are written sound by sound for the speech synthesiser, which
 * gives a plain reading; size, melody and the room make a person of it.
 */
import { execFileSync } from 'node:child_process'
import { bend, fade, highPass, lowPass, mix, RATE, room, type Wave } from './wave'
import { readWav } from './wavFile'

type Character = {
  /** Sounds in the synthesiser's letters: H and A are the two throat sounds, `'` opens the stressed syllable. */
  words: string
  /** One of the synthesiser's voice variants. */
  throat: string
  /** 0 to 99. */
  pitch: number
  /** Words in a minute. */
  pace: number
  /** Above 1 a small person, below 1 a large one. */
  size: number
  /** How far the voice rises (or falls) at a moment from 0 to 1 through the words. */
  melody: (through: number) => number
}

const arc = (height: number) => (through: number) => height * Math.sin(through * Math.PI)
const slide = (from: number, to: number) => (through: number) => from + (to - from) * through

export const characters: Record<string, Character> = {
  /** A toast among friends. */
  sahha: { words: "s['aHH,a", throat: 'm3', pitch: 70, pace: 135, size: 1.02, melody: arc(0.12) },
  /** A drummer who can't wait. */
  yala: { words: "j'all,a", throat: 'm1', pitch: 70, pace: 150, size: 1.08, melody: slide(-0.04, 0.14) },
  /** An aunt who saw the whole thing. */
  latif: { words: "j,a: lat['i:f", throat: 'f2', pitch: 66, pace: 130, size: 1.03, melody: arc(0.16) },
  /** Enough of you. */
  barra: { words: "b'aRRa A'a:d", throat: 'f5', pitch: 48, pace: 155, size: 1, melody: slide(0.08, -0.08) },
  /** What a game, with all five fingertips together. */
  malla: { words: "m'alla l'aAba", throat: 'm7', pitch: 60, pace: 140, size: 0.98, melody: arc(0.1) },
  /** Thanks from the heart. */
  aaychek: { words: "A'aiSik", throat: 'f3', pitch: 60, pace: 120, size: 1.05, melody: arc(0.08) },
  /** Has looked at the clock three times. */
  fissa: { words: "?'ajja f'i:saA", throat: 'm3', pitch: 74, pace: 200, size: 1.1, melody: slide(0, 0.1) },
  /** The strong man of the quarter. */
  nwarik: {
    words: "t'awwa nwaRR'i:k",
    throat: 'm2',
    pitch: 48,
    pace: 185,
    size: 0.9,
    melody: slide(0.04, -0.08),
  },
  /** All innocence. */
  samehni: { words: "sa:m'aHni", throat: 'f4', pitch: 72, pace: 125, size: 1.1, melody: slide(0.06, -0.04) },
  /** A hand raised across the terrace. */
  aslema: { words: "Aasl'e:ma", throat: 'm1', pitch: 66, pace: 130, size: 0.98, melody: arc(0.12) },
}

const heard = (value: number) => Math.abs(value) > 0.01

/** Cuts the silence before and after the words. */
function trim(sound: Wave): Wave {
  return sound.slice(Math.max(0, sound.findIndex(heard) - 60), sound.findLastIndex(heard) + 400)
}

/** A slight vibrato, since no living voice holds a tone. */
const sway = (through: number) => 0.008 * Math.sin(through * 2 * Math.PI * 5)

export function speak({ words, throat, pitch, pace, size, melody }: Character): Wave {
  const options = ['-v', `ar+${throat}`, '-p', `${pitch}`, '-s', `${pace}`, '-a', '90', '--stdout']
  const { sound, rate } = readWav(execFileSync('espeak-ng', [...options, `[[${words}]]!`]))
  const person = bend(trim(sound), through => (rate / RATE) * size * (1 + melody(through) + sway(through)))
  const warm = mix([{ sound: person }, { sound: lowPass(person, 420), gain: 0.35 }])
  return room(fade(lowPass(highPass(warm, 85), 7200), 0.008, 0.03), 0.16)
}
