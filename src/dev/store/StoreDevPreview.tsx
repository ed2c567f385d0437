/*
 * Shows the art gallery and, below it, the Characters shelf in one chosen fixture state. The
 * `variant` in the address picks the state through useScene, and pressing a chip sets another. The
 * state's shopper and outcome then feed the cards, the status line and the alert. Unlocking and
 * retrying do nothing here; only the reaction voices are wired to the real player.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { playReactionVoice } from '@/reactions/characterVoices'
import { reactionCards, unlockStatus } from '@/store/characters/reactionCards'
import { type ReactionShelfModel, shelfRows } from '@/store/characters/shelfRows'
import { useStoreColumn } from '@/store/shelf/useStoreColumn'
import { Chip } from '@/ui/controls/Chip'
import { Text } from '@/ui/controls/Text'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { useScene } from '../useScene'
import { ArtGallery } from './ArtGallery'
import { FIRST_STATE, SHELF_STATES } from './shelfStates'

/**
 * Stands in for unlocking and retrying, and for playing a voice when the state has its sound off.
 */
const ignore = () => {}

/** `?page=store&variant=short`; `&size=360` draws the counter's things large. */
export default function StoreDevPreview() {
  const { inset } = useStoreColumn()
  const [variant, setVariant] = useScene(
    'variant',
    SHELF_STATES.map(({ id }) => id),
  )
  // An id that no state has falls back to the owner's state. The chips compare with current.id and
  // not with variant, so one of them is marked even then.
  const current = SHELF_STATES.find(({ id }) => id === variant) ?? FIRST_STATE
  // The two go separate ways: the shopper decides the cards and the sound, while the outcome
  // decides the status. Only a refused outcome, as in the 'lost' state, also raises the alert.
  const { shopper, outcome } = current

  return (
    <Screen
      padding={inset}
      header={
        <AppHeader back={false} title="Store preview" subtitle="Development only, drawn from fixtures" />
      }
    >
      <ArtGallery />
      <Text variant="title" accessibilityRole="header">
        The Characters tab
      </Text>
      <ScrollView horizontal role="radiogroup" contentContainerStyle={styles.chips}>
        {SHELF_STATES.map(({ id, label }) => (
          <Chip
            key={id}
            role="radio"
            label={label}
            selected={id === current.id}
            onPress={() => setVariant(id)}
          />
        ))}
      </ScrollView>
      <ReactionShelfView
        cards={reactionCards(shopper)}
        failed={shopper.unavailable}
        sound={shopper.sound}
        status={unlockStatus(outcome)}
        alert={outcome.kind === 'refused'}
        onPlay={shopper.sound ? playReactionVoice : ignore}
        onPress={ignore}
        onRetry={ignore}
      />
    </Screen>
  )
}

/** The shelf's rows without their list, which can't scroll inside this page. */
function ReactionShelfView(shelf: ReactionShelfModel) {
  // The hook is called once for each render, as an argument, before any row is mapped. A row's gap
  // becomes a margin below it, because no list is there to space the rows.
  return (
    <View>
      {shelfRows(shelf, useWindowDimensions().width).map(({ key, gap, content }) => (
        <View key={key} style={{ marginBottom: gap }}>
          {content}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ chips: { gap: 8 } })
