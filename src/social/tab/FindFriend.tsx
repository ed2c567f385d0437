/*
 * Draws the form that looks a player up by username and, below it, the outcome of the search. The
 * text, the result and the relation come in as props, while edits, searches and adds go out
 * through callbacks, so nothing is stored here. The props that concern only a found player are
 * gathered with a rest pattern and handed to FoundPlayer, which picks a badge or an add button
 * from the relation.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { canSearchUsername, type FriendRelation, USERNAME_MAX_LENGTH } from '../playerSearch'
import type { SocialProfile } from '../socialSnapshot'
import { PersonLine } from './PersonLine'

type Props = {
  value: string
  onChangeText: (text: string) => void
  onSearch: () => void
  searching: boolean
  /** Null when nobody has the name; absent until a search has ended. */
  result?: SocialProfile | null
  relation: FriendRelation
  /**
   * Puts the spinner on the add button, while disabled only blocks it. They are separate because
   * the action that runs may be a different one.
   */
  adding: boolean
  disabled: boolean
  onAdd: (player: SocialProfile) => void
}

/**
 * A null result shows the not-found line and undefined shows nothing, which is why the test for
 * null has to be strict.
 */
export function FindFriend({ value, onChangeText, onSearch, searching, result, ...found }: Props) {
  const narrow = useNarrowPhone()
  const canSearch = canSearchUsername(value) && !searching
  // The keyboard's search key calls this too and is not held back by the button's disabled state,
  // so the condition is tested again here.
  const search = () => {
    if (canSearch) onSearch()
  }
  return (
    <Surface style={styles.card}>
      <View style={styles.titles}>
        <Text variant="heading" accessibilityRole="header">
          {t('friends.findTitle')}
        </Text>
        <Text variant="small" tone="subtle">
          {t('friends.findDescription')}
        </Text>
      </View>
      <View style={styles.form}>
        <View style={styles.field}>
          <Field
            icon={narrow ? undefined : 'search'}
            value={value}
            onChangeText={onChangeText}
            placeholder={t('friends.username')}
            accessibilityLabel={t('friends.username')}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            maxLength={USERNAME_MAX_LENGTH}
            returnKeyType="search"
            onSubmitEditing={search}
          />
        </View>
        <Button label={t('friends.search')} loading={searching} disabled={!canSearch} onPress={search} />
      </View>
      {result === null && (
        <Text variant="small" tone="subtle" accessibilityLiveRegion="polite">
          {t('friends.notFound')}
        </Text>
      )}
      {result && <FoundPlayer player={result} {...found} />}
    </Surface>
  )
}

type FoundProps = Pick<Props, 'relation' | 'adding' | 'disabled' | 'onAdd'> & { player: SocialProfile }

function FoundPlayer({ player, relation, adding, disabled, onAdd }: FoundProps) {
  const { colors } = useTheme()
  // All three elements are built on each render and the relation picks one, so a friend or a
  // pending request gets a badge in place of the add button.
  const trailing = {
    friend: <Badge label={t('friends.alreadyFriend')} tone="olive" icon="checkCircle" style={styles.badge} />,
    pending: <Badge label={t('friends.pending')} icon="clock" style={styles.badge} />,
    none: (
      <Button
        label={t('friends.add')}
        accessibilityLabel={`${t('friends.add')}: ${player.displayName}`}
        icon="userAdd"
        size="sm"
        loading={adding}
        disabled={disabled}
        onPress={() => onAdd(player)}
      />
    ),
  }
  return (
    <View style={[styles.found, { backgroundColor: colors.background2 }]}>
      <PersonLine profile={player} subtitle={`@${player.username}`} trailing={trailing[relation]} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  titles: { gap: 2 },
  form: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1, minWidth: 0 },
  found: { padding: 12, borderRadius: 14 },
  badge: { alignSelf: 'center' },
})
