export const teams = ['nous', 'houma'] as const

/** Partners sit across from each other: seats 0 and 2 against seats 1 and 3. */
export type Team = (typeof teams)[number]

export const teamForSeat = (seatIndex: number): Team =>
  seatIndex === 0 || seatIndex === 2 ? 'nous' : 'houma'

export const otherTeam = (team: Team): Team => (team === 'nous' ? 'houma' : 'nous')

/** Every player's own side is "A7na", whichever team it is. */
export const teamLabel = (team: Team, viewerTeam: Team): string => (team === viewerTeam ? 'A7na' : 'Houma')
