export { HomeRedirect as default } from '@/ui/shell/HomeRedirect'
