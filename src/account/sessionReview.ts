import { callProcedure } from '@/core/procedures'

export const REVIEW_MAX_LENGTH = 1000
const MIN_LENGTH = 20

/** Counted as a reader does: without the blanks around the text, and an emoji is one character. */
export function isReviewLongEnough(text: string) {
  const { length } = [...text.trim()]
  return length >= MIN_LENGTH && length <= REVIEW_MAX_LENGTH
}

/** True when the backend has accepted the request. */
export async function requestSessionReview(text: string): Promise<boolean> {
  const answer = await callProcedure('request_session_review', {
    p_app_scope: 'game',
    p_message: text.trim(),
  }).catch(() => false)
  return answer === true
}
