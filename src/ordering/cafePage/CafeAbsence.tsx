/*
 * Chooses what stands in for a café by the reason it is absent: a skeleton, a failure with a
 * retry, or a way to the list of cafés. The caller words the failure; the other texts are the same
 * for all callers.
 */
import { router } from 'expo-router'
import { CafeDetailSkeleton } from '@/cafes/CafeSkeletons'
import { CafesUnavailable } from '@/cafes/CafesUnavailable'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { EmptyState } from '@/ui/shell/EmptyState'

type Props = { reason: 'loading' | 'unlisted' | 'failed'; failure: string; onRetry: () => void }

/** Shown in place of a café that is loading, failed to load or is not listed. */
export function CafeAbsence({ reason, failure, onRetry }: Props) {
  if (reason === 'loading') return <CafeDetailSkeleton />
  if (reason === 'failed') return <CafesUnavailable description={failure} onRetry={onRetry} />
  // Replacing the route keeps the page of the unlisted café out of the way back.
  return (
    <EmptyState
      icon="coffee"
      title="This café is not listed"
      description="It may not be on Tarvelo yet, or not any more. Browse the cafés that are."
      action={
        <Button
          variant="outline"
          icon="coffee"
          label={t('cafes.title')}
          onPress={() => router.replace('/cafes')}
        />
      }
    />
  )
}
