export { ChampsScreen as default } from '@/home/champs/ChampsScreen'
