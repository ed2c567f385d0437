export { CafeMenuRoute as default } from '@/ordering/cafePage/CafeMenuRoute'
