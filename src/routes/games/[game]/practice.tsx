export { PracticeSetupRoute as default } from '@/practice/setup/PracticeSetupRoute'
