import type { Call } from './call'
import { closeRoomsOfSilentHosts } from './rooms'

/** What the server does every second without being asked. Each is done whole or not at all. */
export const chores: ((call: Call) => void)[] = [closeRoomsOfSilentHosts]
