/*
 * Edits the display name, username and avatar colour in a local draft, with an avatar above that
 * follows the typing. Submitting validates the draft, and only a draft that passes reaches
 * onSubmit. Validation errors are kept in state and server errors come in as a prop; errorOf
 * merges the two for each field.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { USERNAME_MAX_LENGTH } from '@/account/accountForms'
import { t } from '@/messages'
import { Avatar } from '@/ui/controls/Avatar'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { rowStyles } from '@/ui/controls/ListRow'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { AvatarColorPicker } from './AvatarColorPicker'
import {
  DISPLAY_NAME_MAX_LENGTH,
  type ProfileErrors,
  type ProfileFields,
  sameDraft,
  validateProfile,
} from './profileSchema'

type Props = {
  /**
   * Only the first value seeds the draft. Later ones still count for the comparison that disables
   * the save button and for the avatar's name when the field is blank.
   */
  initial: ProfileFields
  saving: boolean
  /** The backend's errors for the fields that were sent last. */
  serverErrors: ProfileErrors
  onSubmit: (fields: ProfileFields) => void
  onCancel: () => void
}

export function ProfileForm({ initial, saving, serverErrors, onSubmit, onCancel }: Props) {
  const [draft, setDraft] = useState(initial)
  const [errors, setErrors] = useState<ProfileErrors>({})
  // The draft as it was typed at the last valid submit, or null before there was one.
  const [sent, setSent] = useState<ProfileFields | null>(null)
  const usernameInput = useRef<ComponentRef<typeof TextInput>>(null)

  // A local error comes first. A server error shows only while the draft still matches what was
  // sent: when "blue_ace7" is refused as taken, typing "blue_ace8" hides the message and going
  // back to "blue_ace7" brings it up again.
  const errorOf = (field: keyof ProfileFields) =>
    errors[field] ?? (sent && sameDraft(draft, sent) ? serverErrors[field] : undefined)

  // Called with a field name, it returns the change handler for that control. Only the edited
  // field loses its error; the others keep theirs until the next submit.
  const change = (field: keyof ProfileFields) => (value: string) => {
    setDraft({ ...draft, [field]: value })
    setErrors({ ...errors, [field]: undefined })
  }

  function submit() {
    // The keyboard's done key on the username leads here as well as the button, so this check
    // cannot be left to the button's loading state.
    if (saving) return
    const verdict = validateProfile(draft)
    // The whole set is replaced, so messages from an earlier attempt that no longer hold go away.
    setErrors(verdict.ok ? {} : verdict.errors)
    if (!verdict.ok) return haptic('warning')
    // What is remembered is the typed draft, but what is sent is the tidied value: " Blue_Ace7"
    // goes out as "blue_ace7" while the field keeps the text as typed. errorOf compares drafts, so
    // it needs the typed one.
    setSent(draft)
    onSubmit(verdict.value)
  }

  return (
    <Surface style={styles.form}>
      <View style={styles.row}>
        <Avatar name={draft.displayName.trim() || initial.displayName} color={draft.avatarColor} />
        <View style={rowStyles.texts}>
          <Text variant="heading" accessibilityRole="header">
            {t('profile.edit')}
          </Text>
          <Text variant="small" tone="subtle">
            {t('profile.editDescription')}
          </Text>
        </View>
      </View>
      <Field
        label={t('profile.displayName')}
        value={draft.displayName}
        error={errorOf('displayName')}
        maxLength={DISPLAY_NAME_MAX_LENGTH}
        autoCapitalize="words"
        autoComplete="off"
        returnKeyType="next"
        onChangeText={change('displayName')}
        onSubmitEditing={() => usernameInput.current?.focus()}
      />
      <Field
        ref={usernameInput}
        label={t('profile.username')}
        value={draft.username}
        error={errorOf('username')}
        maxLength={USERNAME_MAX_LENGTH}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="done"
        onChangeText={change('username')}
        onSubmitEditing={submit}
        trailing={
          <Text
            variant="small"
            tone="subtle"
          >{`${draft.username.trim().length}/${USERNAME_MAX_LENGTH}`}</Text>
        }
      />
      <AvatarColorPicker
        value={draft.avatarColor}
        error={errorOf('avatarColor')}
        onChange={change('avatarColor')}
      />
      <View style={styles.row}>
        <Button
          variant="ghost"
          label={t('common.cancel')}
          disabled={saving}
          onPress={onCancel}
          style={styles.action}
        />
        <Button
          icon="check"
          label={t(saving ? 'profile.saving' : 'profile.save')}
          loading={saving}
          disabled={sameDraft(draft, initial)}
          onPress={submit}
          style={styles.action}
        />
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  action: { flex: 1, paddingHorizontal: 6 },
})
