export { ScanRoute as default } from '@/ordering/scan/ScanRoute'
