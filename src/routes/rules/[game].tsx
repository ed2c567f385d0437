export { RulesRoute as default } from '@/lobby/guide/RulesRoute'
