export const teams = ['nous', 'houma'] as const

/** Partners sit across from each other: seats 0 and 2 against seats 1 and 3. */
export type Team = (typeof teams)[number]

export const teamForSeat = (seatIndex: number): Team =>
  seatIndex === 0 || seatIndex === 2 ? 'nous' : 'houma'

export const otherTeam = (team: Team): Team => (team === 'nous' ? 'houma' : 'nous')

/** Turns the names around for the players of "houma", so that everybody's own side reads "nous". */
export const teamAsSeenBy = (team: Team, viewerTeam?: Team | null): Team =>
  viewerTeam === 'houma' ? otherTeam(team) : team

/** Every player's own side is "A7na", whichever team it is. */
export const teamLabel = (team: Team, viewerTeam?: Team | null): string =>
  teamAsSeenBy(team, viewerTeam) === 'nous' ? 'A7na' : 'Houma'
