/*
 * Sends the social feature's calls to the server through callProcedure and turns the answers into
 * app types or errors. Reads pass through a parser before they leave here. A mutation starts as a
 * SocialAction, becomes a procedure name and arguments in socialCall, and hands back the raw
 * answer. No state is kept between calls.
 */
import { AppError } from '@/core/errors'
import { callProcedure } from '@/core/procedures'
import { parseSearchResult, typedUsername } from './playerSearch'
import type { SocialAction } from './socialActions'
import { parseSocialSnapshot, type SocialProfile, type SocialSnapshot } from './socialSnapshot'

/** The player's friends, requests, invitations and own table, all of one moment. */
export async function fetchSocialSnapshot(signal: AbortSignal): Promise<SocialSnapshot> {
  const data = await callProcedure('social_snapshot', {}, { signal, failure: 'Could not load friends.' })
  // Checked before parsing, because the schema would reject null with a validation error instead
  // of asking the player to sign in.
  if (!data) throw new AppError('UNAUTHORIZED', 'Sign in to view friends.')
  return parseSocialSnapshot(data)
}

export async function searchExactUsername(typed: string): Promise<SocialProfile | null> {
  const data = await callProcedure(
    'search_profile_exact',
    { p_username: typedUsername(typed) },
    { failure: 'Could not search for that player.' },
  )
  return parseSearchResult(data, typed)
}

export async function runSocialMutation(action: SocialAction): Promise<unknown> {
  const [procedure, args] = socialCall(action)
  const data = await callProcedure(procedure, args, { failure: 'Could not complete that action.' })
  // For these two kinds an answer of exactly false becomes an error, so callers cannot take it for
  // success. With the other kinds false is returned like any other value.
  const refusable = action.kind === 'respond-friend' || action.kind === 'remove-friend'
  if (refusable && data === false) {
    throw new AppError('INVALID_INPUT', 'That request is no longer actionable.')
  }
  return data
}

/**
 * Under strict null checks the return type makes the compiler reject a new action kind that has no
 * case here.
 */
function socialCall(action: SocialAction): [procedure: string, args: object] {
  switch (action.kind) {
    case 'request-friend':
      return ['request_friend', { p_addressee_id: action.profileId }]
    case 'respond-friend':
      return ['respond_friend', { p_friendship_id: action.friendshipId, p_accept: action.accept }]
    case 'remove-friend':
      return ['remove_friend', { p_friendship_id: action.friendshipId }]
    case 'send-invitation':
      return ['send_room_invitation', { p_invitee_id: action.inviteeId, p_room_id: action.roomId }]
    case 'respond-invitation':
      return ['respond_room_invitation', { p_invitation_id: action.invitationId, p_accept: action.accept }]
    case 'request-spectate':
      return ['request_spectate', { p_target_user_id: action.targetUserId, p_room_id: action.roomId }]
  }
}
