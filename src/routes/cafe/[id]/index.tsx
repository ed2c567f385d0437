import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function CafeRoute() {
  return <SoonScreen title="cafes.title" icon="coffee" />
}
