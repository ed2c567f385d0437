/** What a rules step answers: the match after it, or why it was refused. A refusal is no exception. */
export type StepResult<Match> = { ok: true; match: Match } | Refusal
export type Refusal = { ok: false; message: string }

export const accepted = <Match>(match: Match) => ({ ok: true, match }) as const

/** The sentence is part of the protocol: screens find their own text by it. */
export const refused = (message: string): Refusal => ({ ok: false, message })
