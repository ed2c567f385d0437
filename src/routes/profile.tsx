export { ProfileRoute as default } from '@/home/profile/ProfileRoute'
