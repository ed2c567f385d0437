/*
 * Saves the player's own profile through a backend procedure, then invalidates the profile and
 * ranking queries that may show the old values. The success toast comes before those reads, so it
 * tells of the save itself and not of the refresh.
 */
import { useMutation } from '@tanstack/react-query'
import { profileKeys } from '@/account/profile'
import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { whileOnline } from '@/core/whileOnline'
import { t } from '@/messages'
import { toast } from '@/ui/feedback/toast'
import { rankingKeys } from '../champs/rankingQueries'
import { type ProfileFields, profileSaveFailure } from './profileSchema'

async function saveProfile({ username, displayName, avatarColor }: ProfileFields) {
  await callProcedure('update_own_profile', {
    p_username: username,
    p_display_name: displayName,
    p_avatar_color: avatarColor,
  })
}

/** The save lasts until the profile has been read again, so that the editor never closes onto the old name. */
export const useUpdateProfile = () =>
  useMutation({
    mutationFn: saveProfile,
    onSuccess: () => {
      toast.success(t('profile.updated'))
      const reads = [profileKeys.all, rankingKeys.all].map(queryKey =>
        queryClient.invalidateQueries({ queryKey }),
      )
      // Returning the promise is what keeps the mutation pending. By default invalidateQueries
      // doesn't reject when a refetch fails, so a failed read is not taken for a failed save.
      return whileOnline(Promise.all(reads))
    },
    onError: error => toast.error(profileSaveFailure(error).message),
  })
