/*
 * Looks up a username on demand: as a mutation, it runs only when it is called.
 */
import { useMutation } from '@tanstack/react-query'
import { t } from '@/messages'
import { toast } from '@/ui/feedback/toast'
import { searchExactUsername } from './socialRequests'

export const useFriendSearch = () =>
  useMutation({
    mutationFn: searchExactUsername,
    // One message serves for every kind of failure.
    onError: () => toast.error(t('friends.actionError')),
  })
