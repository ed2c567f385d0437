/*
 * Builds the tab bar of the friends tab from the shared list of pages, a table of looks and the
 * counts of what waits for an answer. The selected page belongs to the parent, which gets each
 * change through onChange.
 */
import { type MessageKey, t } from '@/messages'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { IconTabs } from '@/ui/controls/IconTabs'
import { useTheme } from '@/ui/theme/theme'
import { type SocialTab, type SocialTabCounts, socialTabs } from './pages'

type Props = { value: SocialTab; counts: SocialTabCounts; onChange: (tab: SocialTab) => void }

export function SocialTabs({ value, counts, onChange }: Props) {
  return (
    <IconTabs
      accessibilityLabel={t('friends.title')}
      value={value}
      onChange={onChange}
      tabs={socialTabs.map(key => {
        // A page without a spoken count gets no count label.
        const { label, icon, spokenCount } = looks[key]
        // The counts have no entry for friends, and this check also narrows the key so that the
        // lookup type-checks.
        const count = key === 'friends' ? 0 : counts[key]
        return {
          key,
          label: t(label),
          icon: tabIcon(icon),
          count,
          countLabel: spokenCount && t(spokenCount, { count }),
        }
      })}
    />
  )
}

/**
 * Returns a function because the bar decides which tab is selected. The icon is a component of its
 * own so that it can read the theme with a hook.
 */
const tabIcon = (name: IconName) => (selected: boolean) => <TabIcon name={name} selected={selected} />

function TabIcon({ name, selected }: { name: IconName; selected: boolean }) {
  const { colors } = useTheme()
  return <Icon name={name} size={18} color={selected ? colors.red : colors.subtle} />
}

/**
 * The Record type makes a new page fail to compile until it has a look here.
 */
const looks: Record<SocialTab, { label: MessageKey; icon: IconName; spokenCount?: MessageKey }> = {
  friends: { label: 'friends.tabFriends', icon: 'user' },
  requests: { label: 'friends.tabRequests', icon: 'mail', spokenCount: 'nav.friendRequestsLabel' },
  invitations: { label: 'friends.tabInvitations', icon: 'send', spokenCount: 'nav.roomInvitesLabel' },
  spectating: { label: 'friends.tabSpectating', icon: 'eye', spokenCount: 'friends.spectateRequestsLabel' },
}
