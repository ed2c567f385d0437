export { FriendsTab as default } from '@/social/FriendsTab'
