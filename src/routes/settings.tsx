import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function SettingsRoute() {
  return <SoonScreen title="settings.title" icon="settings" />
}
