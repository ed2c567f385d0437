/*
 * Checks a profile draft before it is saved and turns a failed save into words for the player.
 * validateProfile runs the schema and hands back the cleaned values rather than the raw ones, so
 * its result is what belongs in the save. sameDraft repeats the schema's trimming and lower-casing
 * by hand, so a change to one has to be made in the other too.
 */
import { z } from 'zod'
import { type FieldErrors, fieldErrors, USERNAME_MAX_LENGTH } from '@/account/accountForms'
import { backendCode, normalizeError } from '@/core/errors'
import { t } from '@/messages'
import type { AvatarColorToken } from '@/ui/theme/palettes'

export const DISPLAY_NAME_MAX_LENGTH = 40

export const avatarColorNames: Record<AvatarColorToken, string> = {
  'bg-red': 'Red',
  'bg-blue': 'Blue',
  'bg-gold': 'Gold',
  'bg-olive': 'Olive',
}

/**
 * Object.keys is typed as string[], so avatarColor is inferred as a plain string and only the
 * check at run time limits it to these names.
 */
const avatarColors = Object.keys(avatarColorNames)

/**
 * Trimming comes first, so outer spaces don't count toward the lengths: " a " is one character and
 * fails the minimum of 2. The username pattern accepts an empty string, which leaves that case to
 * the length rule alone. " Ali_7 " comes out as "ali_7".
 */
export const profileSchema = z.object({
  displayName: z
    .string()
    .trim()
    .min(2, 'profile.displayNameShort')
    .max(DISPLAY_NAME_MAX_LENGTH, `Display name must be ${DISPLAY_NAME_MAX_LENGTH} characters or less.`),
  username: z
    .string()
    .trim()
    .min(2, 'profile.usernameShort')
    .max(USERNAME_MAX_LENGTH, 'profile.usernameLong')
    .regex(/^\w*$/, 'profile.usernameFormat')
    .toLowerCase(),
  avatarColor: z.enum(avatarColors, 'Pick one of the four avatar colors.'),
})

export type ProfileFields = z.infer<typeof profileSchema>
export type ProfileErrors = FieldErrors<keyof ProfileFields>

type Verdict = { ok: true; value: ProfileFields } | { ok: false; errors: ProfileErrors }

/** The fields as they are to be saved, or for each wrong one the first rule that it breaks. */
export function validateProfile(fields: ProfileFields): Verdict {
  const result = profileSchema.safeParse(fields)
  if (result.success) return { ok: true, value: result.data }
  return { ok: false, errors: fieldErrors(result.error.issues, profileSchema.keyof().options) }
}

/** Whether two drafts would be saved as the same profile. */
export const sameDraft = (a: ProfileFields, b: ProfileFields) =>
  a.displayName.trim() === b.displayName.trim() &&
  a.username.trim().toLowerCase() === b.username.trim().toLowerCase() &&
  a.avatarColor === b.avatarColor

const UNIQUE_VIOLATION = '23505'

export function profileSaveFailure(error: unknown): { field?: 'username'; message: string } {
  // Only a duplicate names a field, which lets a caller put the message beside the username. Other
  // failures carry a message alone.
  if (backendCode(error) === UNIQUE_VIOLATION)
    return { field: 'username', message: t('profile.usernameTaken') }
  const { message } = normalizeError(error)
  return { message: t(message.includes('INVALID_PROFILE') ? 'profile.checkFields' : 'profile.updateFailed') }
}
