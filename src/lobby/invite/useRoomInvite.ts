import { setStringAsync } from 'expo-clipboard'
import { Share } from 'react-native'
import { env } from '@/core/env'
import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import { toast } from '@/ui/feedback/toast'
import { inviteShareContent, roomInviteUrl } from './roomInvite'

async function copy(text: string, done: string) {
  const copied = await setStringAsync(text).catch(() => false)
  if (copied) toast.success(done)
  else toast.error('Could not copy. Try again.')
}

/** A table's invite link, and the actions that share or copy it. */
export function useRoomInvite({ code, name }: Pick<RoomSummary, 'code' | 'name'>) {
  const url = roomInviteUrl(env.siteUrl, code)
  const copyLink = () => copy(url, t('match.inviteCopied'))
  const share = async () => {
    try {
      await Share.share(inviteShareContent({ code, roomName: name, url }))
    } catch (error) {
      // In the browser, closing the share sheet is an error too.
      if (!(error instanceof Error && error.name === 'AbortError')) await copyLink()
    }
  }
  return {
    url,
    share: () => void share(),
    copyLink: () => void copyLink(),
    copyCode: () => void copy(code, 'Room code copied'),
  }
}
