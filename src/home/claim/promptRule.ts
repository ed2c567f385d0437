/** How long the player looks at the home tab before the sheet comes up. */
export const HOME_DWELL_MS = 1500

export type PromptFacts = {
  signedIn: boolean
  role: string | null
  /** The server's day; empty until the points are known. */
  today: string
  claimedToday: boolean
  /** The points were fetched since the start. Those of the restored cache may miss a claim made elsewhere. */
  readThisRun: boolean
  promptedDay: string | null
  /** The segments of the route in front, joined by slashes. */
  route: string
}

/** Only ever on the home tab: never over a table, an order or a sign-in. */
export const shouldOpenDailyClaim = (facts: PromptFacts) =>
  facts.signedIn &&
  facts.role === 'player' &&
  facts.today !== '' &&
  facts.readThisRun &&
  !facts.claimedToday &&
  facts.promptedDay !== facts.today &&
  facts.route === '(tabs)/home'
