import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function LaunchRoute() {
  return <SoonScreen title="lobby.title" icon="cards" />
}
