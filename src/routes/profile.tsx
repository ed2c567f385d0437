import { SoonScreen } from '@/ui/shell/SoonScreen'

export default function ProfileRoute() {
  return <SoonScreen title="profile.title" icon="user" />
}
