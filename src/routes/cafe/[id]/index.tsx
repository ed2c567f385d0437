export { CafeRoute as default } from '@/ordering/cafePage/CafeRoute'
