export { StoreRoute as default } from '@/store/StoreRoute'
