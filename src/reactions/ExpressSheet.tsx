/*
 * Joins the faces and the gifts in one sheet with a tab switch, closes it when either has been
 * sent, and shows a failed gift in the footer.
 */
import { useState } from 'react'
import { t } from '@/messages'
import { Segmented } from '@/ui/controls/Segmented'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { ExpressFaces } from './ExpressFaces'
import { ExpressGifts } from './ExpressGifts'

type Props = { visible: boolean; onClose: () => void }

/** Reactions on one tab, gifts on the other. It opens again on the tab that was left. */
export function ExpressSheet({ visible, onClose }: Props) {
  // This state lives outside the sheet's content, so it lasts while this component stays mounted,
  // even when the sheet is hidden.
  const [tab, setTab] = useState<'faces' | 'gifts'>('faces')
  const [giftFailure, setGiftFailure] = useState<string | null>(null)
  const footer = giftFailure !== null && (
    <Text variant="small" tone="danger" align="center" accessibilityRole="alert">
      {giftFailure}
    </Text>
  )
  // Just the chosen tab is mounted. Leaving the gifts therefore clears their failure and the
  // footer, and coming back to the faces fetches the collection again.
  return (
    <Sheet visible={visible} onClose={onClose} title={t('reactions.open')} footer={footer}>
      <Segmented
        accessibilityLabel={t('reactions.open')}
        value={tab}
        onChange={setTab}
        options={[
          { value: 'faces', label: t('reactions.tabFaces'), icon: 'smile' },
          { value: 'gifts', label: t('reactions.tabGifts'), icon: 'gift' },
        ]}
      />
      {tab === 'faces' ? (
        <ExpressFaces onSent={onClose} />
      ) : (
        <ExpressGifts onSent={onClose} onFailureMessage={setGiftFailure} />
      )}
    </Sheet>
  )
}
