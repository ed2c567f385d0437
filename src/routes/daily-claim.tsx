import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function DailyClaimRoute() {
  return <SoonScreen title="points.claimTitle" icon="gift" />
}
