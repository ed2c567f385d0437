import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function ScanRoute() {
  return <SoonScreen title="cafe.guestMenuTitle" icon="qr" />
}
