/** What the provider's page sends the player back with. */
export type AuthRedirect =
  | { kind: 'code'; code: string }
  | { kind: 'error'; error: string; description: string | null }
  | { kind: 'empty' }

const MAX_CODE_LENGTH = 512

/** Reads the address to which the provider's page has led back. The query counts before the fragment. */
export function parseAuthRedirect(url: string | null | undefined): AuthRedirect {
  const [address, ...fragment] = (url ?? '').split('#')
  const [, ...query] = address.split('?')
  return readRedirect([...new URLSearchParams(query.join('?')), ...new URLSearchParams(fragment.join('#'))])
}

/** Reads the same from the parameters of the route that the address opened. */
export const authRedirectFromParams = (params: Record<string, string | string[] | undefined>) =>
  readRedirect(Object.entries(params).map(([name, value]) => [name, [value].flat()[0] ?? '']))

function readRedirect(pairs: [name: string, value: string][]): AuthRedirect {
  const first = (wanted: string) =>
    pairs.find(([name, value]) => name === wanted && value.trim())?.[1].trim() ?? null

  const error = first('error') ?? first('error_code')
  if (error) return { kind: 'error', error, description: first('error_description') }
  const code = first('code')
  return code && code.length <= MAX_CODE_LENGTH ? { kind: 'code', code } : { kind: 'empty' }
}

/** The player said no on the provider's page. That is an answer, not a failure. */
export const isDeclined = (redirect: AuthRedirect) =>
  redirect.kind === 'error' && redirect.error === 'access_denied'
