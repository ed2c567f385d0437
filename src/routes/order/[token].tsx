export { OrderRoute as default } from '@/ordering/table/OrderRoute'
