import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function MatchRoute() {
  return <SoonScreen title="lobby.privateTable" icon="users" />
}
