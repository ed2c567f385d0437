export { LaunchRoute as default } from '@/lobby/launch/LaunchRoute'
