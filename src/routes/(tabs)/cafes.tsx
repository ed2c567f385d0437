export { CafesTab as default } from '@/cafes/directory/CafesTab'
