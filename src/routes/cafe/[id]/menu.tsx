import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function CafeMenuRoute() {
  return <SoonScreen title="cafe.menu" icon="coffee" />
}
