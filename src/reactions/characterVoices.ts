/*
 * Gives each premium character a voice clip and plays it through a voice controller, which is
 * handed the clock and the ways to start and stop a clip. Starting reports success as a boolean,
 * and a failing player ends in false instead of an error.
 */
import { loadedPlayer, soundPlayer, soundsOn } from '@/ui/feedback/sound'
import { attempt, replay } from '@/ui/feedback/soundPlayers'
import type { PremiumReactionKey } from './catalogue'
import { createVoiceController } from './voiceController'

const VOICE_VOLUME = 0.9

/**
 * The Record type demands a clip for each premium key, so a new character does not compile without
 * one.
 */
const clips: Record<PremiumReactionKey, number> = {
  sahha: require('@assets/voices/sahha.mp3'),
  yala: require('@assets/voices/yala.mp3'),
  latif: require('@assets/voices/latif.mp3'),
  barra: require('@assets/voices/barra.mp3'),
  malla: require('@assets/voices/malla.mp3'),
  aaychek: require('@assets/voices/aaychek.mp3'),
  fissa: require('@assets/voices/fissa.mp3'),
  nwarik: require('@assets/voices/nwarik.mp3'),
  samehni: require('@assets/voices/samehni.mp3'),
  aslema: require('@assets/voices/aslema.mp3'),
}

const voices = createVoiceController<PremiumReactionKey>({
  now: Date.now,
  start: key => {
    // Checked first, so that no player is asked for while sounds are off.
    if (!soundsOn()) return false
    try {
      const player = soundPlayer(clips[key], made => {
        made.volume = VOICE_VOLUME
      })
      replay(player)
      return true
    } catch {
      return false
    }
  },
  // Looks up a loaded player only; without one there is nothing to pause.
  stop: key => attempt(() => loadedPlayer(clips[key])?.pause()),
})

/** Plays a character's sound. */
export const playReactionVoice = (key: PremiumReactionKey) => void voices.play(key)
