/*
 * Offers an optional update in a sheet with two buttons; closing the sheet counts as Later.
 */
import { useState } from 'react'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'

type Props = {
  /** Null hides the sheet. */
  version: string | null
  onUpdate: () => void
  onLater: () => void
}

export function UpdateSheet({ version, onUpdate, onLater }: Props) {
  // The title keeps its version while the sheet fades out.
  const [named, setNamed] = useState(version)
  // React repeats the render at once when state is set during it, so a new version never appears
  // under the old title. Without the comparison the render would loop.
  if (version !== null && version !== named) setNamed(version)

  return (
    <Sheet
      visible={version !== null}
      onClose={onLater}
      title={`Tarvelo ${named} is available`}
      description={t('push.appUpdate.body')}
    >
      <Button block icon="refresh" label="Update" onPress={onUpdate} />
      <Button block variant="ghost" label="Later" onPress={onLater} />
    </Sheet>
  )
}
