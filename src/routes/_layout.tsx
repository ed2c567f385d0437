export { RootErrorBoundary as ErrorBoundary } from '@/ui/shell/RootErrorBoundary'
export { RootLayout as default } from '@/ui/shell/RootLayout'
