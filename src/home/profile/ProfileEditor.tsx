/*
 * Joins the profile form to the save mutation. It hands the form the three editable fields, sends
 * what the form submits, and calls onDone once the save succeeds. A failed save leaves the form
 * open and comes back as an error under the field it names.
 */
import type { PlayerProfile } from '@/account/playerProfile'
import { useSingleFlight } from '@/account/singleFlight'
import { ProfileForm } from './ProfileForm'
import { profileSaveFailure } from './profileSchema'
import { useUpdateProfile } from './useUpdateProfile'

export function ProfileEditor({ profile, onDone }: { profile: PlayerProfile; onDone: () => void }) {
  const { displayName, username, avatarColor } = profile
  const save = useUpdateProfile()
  // The empty rejection handler in onSubmit keeps a failed mutateAsync from becoming an unhandled
  // rejection; the error itself is read from save.error.
  const run = useSingleFlight()
  const failure = save.error && profileSaveFailure(save.error)
  return (
    <ProfileForm
      initial={{ displayName, username, avatarColor }}
      saving={save.isPending}
      serverErrors={failure?.field ? { [failure.field]: failure.message } : {}}
      onSubmit={fields => void run(() => save.mutateAsync(fields).then(onDone, () => {}))}
      onCancel={onDone}
    />
  )
}
