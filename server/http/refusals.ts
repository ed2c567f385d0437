/** A refusal that has nothing to do with what was asked, in a body that the readers of all interfaces know. */
export const refusal = (status: number, code: string, message: string) =>
  Response.json({ ok: false, error: { code, message }, code, message, error_code: code }, { status })
