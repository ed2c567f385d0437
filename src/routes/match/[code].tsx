export { MatchRoute as default } from '@/lobby/waiting/MatchRoute'
