/*
 * Plays short sound effects through players that all callers share. playSound checks the setting
 * and the app's state, then takes the key's player, which is made at its first use, and replays
 * it. Screens keep the players through useSoundHold; when the last hold ends they are freed, and a
 * later sound has to make its player anew.
 */
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useSettings } from '@/core/settings'
import { attempt, createSoundPlayers, replay } from './soundPlayers'

const SOUND_STATUS_MS = 60_000

export const soundSources = {
  'chkobba-chkobba': require('@assets/sounds/chkobba-chkobba.wav') as number,
  'chkobba-karta': require('@assets/sounds/chkobba-karta.wav') as number,
  'chkobba-dinari': require('@assets/sounds/chkobba-dinari.wav') as number,
  'chkobba-bermila': require('@assets/sounds/chkobba-bermila.wav') as number,
  'chkobba-el7aya': require('@assets/sounds/chkobba-el7aya.wav') as number,
  'w7ayda-play': require('@assets/sounds/w7ayda-play.wav') as number,
  'w7ayda-draw': require('@assets/sounds/w7ayda-draw.wav') as number,
  'w7ayda-round-won': require('@assets/sounds/w7ayda-round-won.wav') as number,
}

export type SoundKey = keyof typeof soundSources

const players = createSoundPlayers({
  createPlayer: source => createAudioPlayer(source, { updateInterval: SOUND_STATUS_MS }),
  prepareAudio: () =>
    setAudioModeAsync({
      playsInSilentMode: false,
      interruptionMode: 'mixWithOthers',
      shouldPlayInBackground: false,
    }),
})

export const soundPlayer = players.player
export const loadedPlayer = players.loaded
export const holdSounds = players.hold

/** Never while the player is in another application, or has put the phone away: a table goes on without them. */
export const soundsOn = () => useSettings.getState().sound && AppState.currentState !== 'background'

export function playSound(key: SoundKey) {
  // The player is also fetched inside attempt, so a failure to create it stays as silent as a
  // failure to play it.
  if (soundsOn()) attempt(() => replay(soundPlayer(soundSources[key])))
}

/** Keeps the sounds loaded while the calling screen shows. */
export function useSoundHold(enabled = true) {
  // The release is the effect's cleanup: it runs when the screen unmounts and also when `enabled`
  // turns false.
  useEffect(() => (enabled ? holdSounds() : undefined), [enabled])
}
