export { TableErrorBoundary as ErrorBoundary } from '@/lobby/tableRoute/TableErrorBoundary'
export { OnlineTableRoute as default } from '@/lobby/tableRoute/OnlineTableRoute'
