import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function OrderRoute() {
  return <SoonScreen title="cafe.guestMenuTitle" icon="coffee" />
}
