/*
 * Gathers the rules of the four games by key, so callers need only a room's game_key.
 */
import type { GameKey } from '@/model/games'
import { belote } from './belote'
import { chkobba } from './chkobba'
import type { OnlineGame } from './onlineGame'
import { rami } from './rami'
import { w7ayda } from './w7ayda'

export const onlineGames: Record<GameKey, OnlineGame> = { belote, chkobba, rami, w7ayda }
