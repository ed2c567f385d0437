import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function ChampsScreen() {
  return <SoonScreen tab="champs" title="champs.title" icon="trophy" />
}
