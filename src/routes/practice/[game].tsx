export { PracticeErrorBoundary as ErrorBoundary } from '@/practice/PracticeErrorBoundary'
export { PracticeTableRoute as default } from '@/practice/PracticeTableRoute'
