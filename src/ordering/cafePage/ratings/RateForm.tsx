/*
 * Lets a guest pick one to five stars, write an optional review and submit both. The draft lives
 * in this component's state, and onSubmit receives it on press; saving and its outcome belong to
 * the caller, which reports progress through pending. A guest who may not rate sees a short notice
 * in place of the form.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { StarGlyph } from '@/cafes/StarGlyph'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import type { Rating } from './useRateCafe'

/**
 * Both the field's limit and the counter below it use this, so they can't disagree.
 */
const LONGEST_REVIEW = 300

type Props = {
  canRate: boolean
  /** 0 for none. Later values don't overwrite what the guest has chosen and typed. */
  initialStars: number
  initialBody: string
  pending: boolean
  onSubmit: (rating: Rating) => void
}

export function RateForm({ canRate, initialStars, initialBody, pending, onSubmit }: Props) {
  // useState takes the initial values on the first render only, so a refetch in the middle of
  // typing leaves the draft alone. To start over, the form must be mounted anew, as CafeRateForm
  // does through its key.
  const [stars, setStars] = useState(initialStars)
  const [body, setBody] = useState(initialBody)

  // This return stays below the state hooks, since React needs the same hooks to run on every
  // render, even if canRate changes.
  if (!canRate) {
    return (
      <Surface tone="soft" padding={14} radius={14}>
        <Text variant="small" tone="subtle">
          {t('cafes.rateNotCustomer')}
        </Text>
      </Surface>
    )
  }
  // Zero stars means nothing is chosen yet and keeps the button disabled. The text may stay empty.
  return (
    <View style={styles.form}>
      <View>
        <Text variant="smallStrong">{t('cafes.yourRating')}</Text>
        <StarChoice value={stars} onChange={setStars} />
      </View>
      <View style={styles.review}>
        <Field
          multiline
          label={t('cafes.reviewBody')}
          placeholder={t('cafes.reviewPlaceholder')}
          maxLength={LONGEST_REVIEW}
          value={body}
          onChangeText={setBody}
          style={styles.words}
        />
        <Text variant="caption" tone="subtle" align="right">
          {`${body.length}/${LONGEST_REVIEW}`}
        </Text>
      </View>
      <Text variant="caption" tone="subtle">
        {t('cafes.ratePublicNote')}
      </Text>
      <Button
        icon="star"
        haptics="medium"
        label={t(pending ? 'cafes.rateSaving' : 'cafes.rateSubmit')}
        loading={pending}
        disabled={stars === 0}
        style={styles.save}
        onPress={() => onSubmit({ stars, body })}
      />
    </View>
  )
}

/**
 * Stars fill up to the chosen one, but only that one is checked: a value of 3 colours stars 1 to 3
 * and checks the third. No press leads back to 0.
 */
function StarChoice({ value, onChange }: { value: number; onChange: (stars: number) => void }) {
  const { colors } = useTheme()
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t('cafes.yourRating')} style={styles.stars}>
      {[1, 2, 3, 4, 5].map(star => (
        <Pressable
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={t('cafes.starLabel', { star })}
          {...ariaState({ checked: star === value })}
          onPress={() => {
            haptic('selection')
            onChange(star)
          }}
          style={({ pressed }) => [styles.star, pressed && styles.pressed]}
        >
          <StarGlyph size={30} color={star <= value ? colors.olive : colors.line} />
        </Pressable>
      ))}
    </View>
  )
}

/**
 * A 30-wide glyph centred in a 44-wide target leaves 7 on each side, which the row's negative
 * margin makes up for. Changing either size means adjusting that margin.
 */
const styles = StyleSheet.create({
  form: { gap: 10 },
  // The first star, not its touch target, lines up with the label.
  stars: { flexDirection: 'row', marginLeft: -8 },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  review: { gap: 4 },
  words: { minHeight: 92, paddingVertical: 12, textAlignVertical: 'top' },
  save: { alignSelf: 'flex-start' },
})
