import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function RulesRoute() {
  return <SoonScreen title="rules.title" icon="cards" />
}
