export { DailyClaimRoute as default } from '@/home/claim/DailyClaimRoute'
