export { TableErrorBoundary as ErrorBoundary } from '@/online/route/TableErrorBoundary'
export { OnlineTableRoute as default } from '@/online/route/OnlineTableRoute'
