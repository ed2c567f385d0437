/** A timeout, another refresh of the same session under way, a rate limit. */
const BUSY_STATUSES = [408, 409, 429]

/**
 * Tells "the backend answered" from "something on the way did", since the client takes any answer for the backend's:
 * a gateway's error page would read as a refusal, and the sign-in page of a hotel network would sign players out.
 */
export const readableAnswers =
  (send: typeof fetch): typeof fetch =>
  async (input, init) => {
    let answer: Response
    try {
      answer = await send(input, init)
    } catch (error) {
      const ownWords =
        error instanceof Error && (error.name === 'AbortError' || error.name === 'TimeoutError')
      throw ownWords ? error : noAnswer()
    }
    const type = answer.headers.get('content-type')
    if (type && !type.includes('json')) throw noAnswer()
    // A busy server must not sign the player out: the client is to retry the token refresh.
    if (BUSY_STATUSES.includes(answer.status) && String(input).includes('grant_type=refresh_token')) {
      throw noAnswer()
    }
    return answer.ok || !String(input).includes('/rest/v1/') ? answer : readableRefusal(answer)
  }

/** The backend refuses with a JSON object. The client would take a 404 with an empty body or a list for a success. */
async function readableRefusal(answer: Response) {
  const body = await answer.text().catch(() => '')
  if (!body.trimStart().startsWith('{')) throw noAnswer()
  return new Response(body, { status: answer.status, headers: { 'content-type': 'application/json' } })
}

/** The client copies the stack into the error's details, where its words would be read as the backend's own. */
const noAnswer = () => Object.assign(new Error('Network request failed.'), { stack: '' })
