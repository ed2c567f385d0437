import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function StoreRoute() {
  return <SoonScreen tab="store" title="store.title" icon="bag" />
}
