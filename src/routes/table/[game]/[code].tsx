import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function OnlineTableRoute() {
  return <SoonScreen title="lobby.title" icon="table" />
}
