/*
 * Tests the shared players with fakes in place of real audio: how long a player is kept, what
 * happens when freeing one fails, and when a repeated effect is rewound.
 */
import { expect, test, vi } from 'vitest'
import { createSoundPlayers, replay } from './soundPlayers'

const fakePlayer = () => ({
  currentTime: 0,
  volume: 1,
  play: vi.fn(),
  pause: vi.fn(),
  seekTo: vi.fn(async () => {}),
  remove: vi.fn(),
  release: vi.fn(),
})

const setUp = () => {
  // The rejection shows that sounds get their players even if the audio mode can't be set.
  const prepareAudio = vi.fn(() => Promise.reject(new Error('no audio')))
  const createPlayer = vi.fn(fakePlayer)
  return { prepareAudio, createPlayer, players: createSoundPlayers({ createPlayer, prepareAudio }) }
}

test('a sound keeps its player and its volume until the last screen leaves', () => {
  const { players, createPlayer, prepareAudio } = setUp()
  const [leaveTable, leaveStore] = [players.hold(), players.hold()]
  const quieter = vi.fn()
  const voice = players.player(1, quieter)
  expect(players.player(1, quieter)).toBe(voice)
  expect(quieter).toHaveBeenCalledOnce()

  leaveTable()
  // If this second call counted, no holder would be left and the player would be freed while the
  // other screen still needs it.
  leaveTable()
  expect(players.loaded(1)).toBe(voice)
  leaveStore()
  expect(players.loaded(1)).toBeUndefined()
  expect(voice.remove).toHaveBeenCalledOnce()

  players.player(1)
  expect(createPlayer).toHaveBeenCalledTimes(2)
  // Freeing the players does not reset the preparation, so the second player is made without
  // asking again.
  expect(prepareAudio).toHaveBeenCalledOnce()
})

test('a player that fails to go does not keep the others', () => {
  const { players } = setUp()
  const leave = players.hold()
  const [stuck, other] = [players.player(1), players.player(2)]
  // Removing and releasing are attempted separately, so this error skips neither the release of
  // the same player nor the player after it.
  vi.mocked(stuck.remove).mockImplementation(() => {
    throw new Error('gone already')
  })
  leave()
  expect(stuck.release).toHaveBeenCalledOnce()
  expect(other.release).toHaveBeenCalledOnce()
})

test('a repeated effect starts over', () => {
  const player = fakePlayer()
  replay(player)
  expect(player.seekTo).not.toHaveBeenCalled()
  player.currentTime = 0.4
  replay(player)
  expect(player.seekTo).toHaveBeenCalledWith(0)
  expect(player.play).toHaveBeenCalledTimes(2)
})
