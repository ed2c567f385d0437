import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function CafesTab() {
  return <SoonScreen tab="cafes" title="cafes.title" icon="coffee" />
}
