/** A general error response, in a body that the clients of auth, data and the web API can all read. */
export const refusal = (status: number, code: string, message: string) =>
  Response.json({ ok: false, error: { code, message }, code, message, error_code: code }, { status })
