/*
 * Runs the client's social functions as several signed-in players against one running server and
 * checks what each of them then sees. Actions go through the same calls the application makes,
 * while `standIn.db` is used directly to reset state and to look at balances. The server and the
 * sign-ins are shared by all tests, so the reset before each test is what keeps them apart. The
 * tests also count on Amira and Youssef being friends from the start.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { joinRoomByCode, startRoomByCode } from '@/model/rooms/roomOperations'
import type { SocialAction } from '@/social/socialActions'
import { socialLists } from '@/social/socialLists'
import { fetchSocialSnapshot, runSocialMutation, searchExactUsername } from '@/social/socialRequests'
import { fetchSpectateRequests } from '@/social/watchRequestReads'
import { on } from '../fixtures/clientFixture'
import { openPhone, openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'

// Vitest hoists this above the imports, so the request functions imported above get the fixture's
// client instead of the real one.
vi.mock('@/core/backendClient', () => import('../fixtures/clientFixture'))

/**
 * The read functions take a signal; this one is never aborted.
 */
const { signal } = new AbortController()

/**
 * Top-level await makes the server ready before the sign-ins below, which need its origin.
 */
const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const mehdi = await signedInPhone(standIn.origin, 'mehdi')

const act = (phone: Phone, action: SocialAction) => on(phone, () => runSocialMutation(action))
const read = (phone: Phone) => on(phone, () => fetchSocialSnapshot(signal))
const requestsOf = (phone: Phone) => on(phone, () => fetchSpectateRequests(signal))
const listsOf = async (phone: Phone) => socialLists(await read(phone))

/**
 * Opens a private chkobba table for two with a stake of 200; `choices` is spread last and so
 * overrides any of these. The phone's player becomes the host.
 */
async function openTable(phone: Phone, choices: object = {}) {
  const { data, error } = await phone.rpc('launch_room', {
    p_input: {
      game: 'chkobba',
      mode: 'friends',
      name: 'Kahwet El Houma',
      rules: defaultLaunchRules('chkobba', 2),
      stake: 200,
      targetPlayers: 2,
      visibility: 'private',
      ...choices,
    },
    p_request_id: crypto.randomUUID(),
  })
  if (error) throw error
  // The launch result is used just for its code; the room's id comes from the host's snapshot,
  // which must therefore show the new room as active.
  return { code: data[0].code as string, roomId: (await read(phone)).activeRoom!.id }
}

/** Nobody is in a room, and Amira and Mehdi are not friends. */
beforeEach(() => {
  // Rooms left by an earlier test would make a player count as seated and change which refusal
  // comes first.
  for (const table of ['rooms', 'room_players', 'room_invitations']) standIn.db.run(`delete from ${table}`)
  // This removes all of Mehdi's friendships, whichever side asked. The one between Amira and
  // Youssef stays, and the invitation tests need it.
  standIn.db.run('delete from friendships where $mehdi in (requester_id, addressee_id)', {
    mehdi: mehdi.userId,
  })
  // Everyone starts from 1000, which is where the 800 after a stake of 200 comes from.
  standIn.db.run('update game_points set balance = 1000')
})

test('a player is found by the exact name, asked, and becomes a friend', async () => {
  // A prefix finds nobody, while spaces around the name and capitals do not matter.
  expect(await on(amira, () => searchExactUsername('mehd'))).toBeNull()
  const found = (await on(amira, () => searchExactUsername(' Mehdi ')))!
  expect(found).toMatchObject({ id: mehdi.userId, displayName: 'Mehdi Ayari' })

  await act(amira, { kind: 'request-friend', profileId: found.id })
  expect((await listsOf(amira)).sent).toMatchObject([{ friend: found }])
  const [request] = (await listsOf(mehdi)).incoming
  const answer = { kind: 'respond-friend', friendshipId: request.id, accept: true } as const
  // Amira asked, so she may not answer. Her refused attempt must leave the request pending, or
  // Mehdi's answer on the next step would fail.
  await expect(act(amira, answer)).rejects.toMatchObject({ code: 'INVALID_INPUT' })
  await act(mehdi, answer)
  expect((await listsOf(mehdi)).friends).toMatchObject([{ friend: { username: 'amira' }, room: null }])

  await act(amira, { kind: 'remove-friend', friendshipId: request.id })
  // Removal by one side shows on the other as well, with no row left behind.
  expect((await read(mehdi)).friendships).toEqual([])
})

test('two who ask each other are friends; nobody befriends themselves', async () => {
  await act(amira, { kind: 'request-friend', profileId: mehdi.userId })
  // The second request meets the first one and accepts it, so there is one friendship rather than
  // two pending rows.
  await act(mehdi, { kind: 'request-friend', profileId: amira.userId })
  expect((await listsOf(mehdi)).friends).toHaveLength(1)
  await expect(act(mehdi, { kind: 'request-friend', profileId: mehdi.userId })).rejects.toThrow()
})

test('a friend is called to the table, sits down and pays the stake', async () => {
  const { roomId } = await openTable(amira)
  const invite = { kind: 'send-invitation', inviteeId: youssef.userId, roomId } as const
  await act(amira, invite)
  // Sent twice on purpose: the array match below also checks the length, so a second row would
  // fail it.
  await act(amira, invite)

  const { invitations, friends } = await listsOf(youssef)
  expect(invitations).toMatchObject([
    {
      actionable: true,
      affordable: true,
      inviter: { username: 'amira' },
      room: { id: roomId, name: 'Kahwet El Houma', stakePoints: 200, targetPlayers: 2 },
    },
  ])
  expect(friends.find(({ friend }) => friend.id === amira.userId)?.room).toMatchObject({ status: 'waiting' })

  // Accepting fills the second of two seats and uses up the invitation. It also takes the stake:
  // 1000 - 200 = 800.
  await act(youssef, { kind: 'respond-invitation', invitationId: invitations[0].id, accept: true })
  expect(await read(youssef)).toMatchObject({
    activeRoom: { id: roomId, seatedPlayers: 2, targetPlayers: 2 },
    invitations: [],
  })
  expect(
    standIn.db.get('select balance from game_points where user_id = $userId', { userId: youssef.userId }),
  ).toEqual({
    balance: 800,
  })
})

test('an invitation to a table that has started can only be declined', async () => {
  const { code, roomId } = await openTable(amira)
  await act(amira, { kind: 'send-invitation', inviteeId: youssef.userId, roomId })
  // Mehdi joins by code and takes the last seat, so the game can start without Youssef. Amira
  // still sits at the table, which keeps the invitation in Youssef's list though it is no longer
  // actionable.
  await on(mehdi, () => joinRoomByCode(code))
  await on(amira, () => startRoomByCode(code))

  const [{ id: invitationId, actionable }] = (await listsOf(youssef)).invitations
  expect(actionable).toBe(false)
  const answer = { kind: 'respond-invitation', invitationId } as const
  // The failed acceptance must not use up the invitation, as the next step still declines it.
  await expect(act(youssef, { ...answer, accept: true })).rejects.toMatchObject({ code: 'ROOM_NOT_WAITING' })
  await act(youssef, { ...answer, accept: false })
  expect((await listsOf(youssef)).invitations).toEqual([])
})

test('whom the host can not call to the table, and why', async () => {
  const { roomId } = await openTable(amira)
  const invite = (phone: Phone, inviteeId: string) =>
    act(phone, { kind: 'send-invitation', inviteeId, roomId })
  await expect(invite(amira, mehdi.userId)).rejects.toMatchObject({ code: 'NOT_FRIENDS' })
  // Youssef and Amira are friends, so this gets past the friendship check and fails because he has
  // no seat.
  await expect(invite(youssef, amira.userId)).rejects.toMatchObject({ code: 'NOT_ROOM_MEMBER' })
  // 150 is below the stake of 200. The friendship, seat and room checks pass, so the balance is
  // what refuses him.
  standIn.db.run('update game_points set balance = 150 where user_id = $userId', { userId: youssef.userId })
  await expect(invite(amira, youssef.userId)).rejects.toMatchObject({
    code: 'INVITEE_INSUFFICIENT_GAME_POINTS',
  })
})

test('a friend asks to watch the game; the answer shows in both lists', async () => {
  const { code, roomId } = await openTable(amira)
  await on(mehdi, () => joinRoomByCode(code))
  await on(amira, () => startRoomByCode(code))
  // Watching needs a running chkobba game, a friend who plays in it and no seat of one's own;
  // Youssef meets all three.
  await act(youssef, { kind: 'request-spectate', targetUserId: amira.userId, roomId })

  const [{ id }] = await requestsOf(amira)
  expect(await requestsOf(youssef)).toMatchObject([{ id, status: 'pending', direction: 'outgoing' }])
  await amira.rpc('respond_spectate', { p_request_id: id, p_approve: true })
  // Approval keeps the request's id and changes its status, and the watcher can read the room's
  // code from it.
  expect(await requestsOf(youssef)).toMatchObject([{ id, status: 'approved', roomCode: code }])
})

test('a guest has no friends to read', async () => {
  // This phone is opened without signing in, so the read is refused rather than answered with
  // empty lists.
  await expect(on(openPhone(standIn.origin), () => fetchSocialSnapshot(signal))).rejects.toMatchObject({
    code: 'UNAUTHORIZED',
  })
})
