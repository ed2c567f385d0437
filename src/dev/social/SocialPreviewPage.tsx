/*
 * Lets the address or the tabs choose a page of the social preview, and adds a header chip for the
 * states.
 */
import { socialTabs } from '@/social/tab/pages'
import { Chip } from '@/ui/controls/Chip'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { useScene } from '../useScene'
import { SocialPreview } from './SocialPreview'

/** `?page=social&variant=invitations`: a page of the friends tab, or `states`. */
export default function SocialPreviewPage() {
  const [variant = 'friends', setVariant] = useScene('variant', [...socialTabs, 'states'])
  const states = variant === 'states'
  // The chip is a toggle: pressed while selected, it sends null, which names no page, instead of
  // going to a particular tab.
  const toggle = (
    <Chip label="States" selected={states} onPress={() => setVariant(states ? null : 'states')} />
  )
  return (
    <Screen header={<AppHeader back={false} title="Social preview" right={toggle} />}>
      <SocialPreview view={variant} onTabChange={setVariant} />
    </Screen>
  )
}
