/*
 * Mounts three prompts side by side and opens at most one of them. A button stores its key as the
 * scene, each prompt compares that scene with its own key, and every handler given to a prompt
 * clears it again.
 */
import { useScene } from '@/dev/useScene'
import { NotificationsQuestion } from '@/services/push/NotificationsQuestion'
import { RequiredUpdateScreen } from '@/services/updates/RequiredUpdateScreen'
import { UpdateSheet } from '@/services/updates/UpdateSheet'
import { Button } from '@/ui/controls/Button'
import { Sample, Samples } from '../Samples'

/**
 * The keys are both scene names and the values compared below, so a renamed key needs its
 * comparison renamed too, or its button opens nothing.
 */
const variants = { permission: 'Permission sheet', update: 'Optional update', required: 'Required update' }

/** The prompts for notifications and updates: `?page=notices&variant=update`. */
export default function NoticesPage() {
  const [variant, show] = useScene('variant', Object.keys(variants))
  // Clearing the scene turns both `visible` flags false and the sheet's `version` back to null,
  // which closes it.
  const close = () => show(null)
  return (
    <Samples title="Notices">
      <Sample name="Prompts">
        {Object.entries(variants).map(([name, label]) => (
          <Button key={name} variant="outline" label={label} onPress={() => show(name)} />
        ))}
      </Sample>
      <NotificationsQuestion visible={variant === 'permission'} onAllow={close} onNotNow={close} />
      <UpdateSheet version={variant === 'update' ? '1.4.0' : null} onUpdate={close} onLater={close} />
      <RequiredUpdateScreen visible={variant === 'required'} onUpdate={close} />
    </Samples>
  )
}
