export { LobbyRoute as default } from '@/lobby/hall/LobbyRoute'
