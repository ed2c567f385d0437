/*
 * Shows signed-out viewers a prompt that returns them to this café, and signed-in ones a form
 * filled with their earlier rating and tied to the save mutation.
 */
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { useAuth } from '@/core/auth'
import { goToSignIn } from '@/core/returnPath'
import { RateForm } from './RateForm'
import { RateSignInPrompt } from './RateSignInPrompt'
import { useRateCafe } from './useRateCafe'

/** The viewer's own rating of a café. */
export function CafeRateForm({ cafe: { id, canRate, myRating } }: { cafe: PartnerCafeDetail }) {
  const { user } = useAuth()
  const { mutate, isPending } = useRateCafe(id)
  if (!user) return <RateSignInPrompt onSignIn={() => goToSignIn(`/cafe/${id}`)} />
  // The form reads its initial values only on mount, so the key gives another user a fresh form.
  return (
    <RateForm
      key={user.id}
      canRate={canRate}
      initialStars={myRating?.stars ?? 0}
      initialBody={myRating?.body ?? ''}
      pending={isPending}
      onSubmit={mutate}
    />
  )
}
