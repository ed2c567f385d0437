export { RootErrorBoundary as ErrorBoundary } from '@/root/RootErrorBoundary'
export { RootLayout as default } from '@/root/RootLayout'
