import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function LobbyRoute() {
  return <SoonScreen title="lobby.title" icon="table" />
}
