/*
 * Puts the real home components around a row of radio chips. The chosen key looks up a ready-made
 * `top` in `HOME_PREVIEW_STATES`; the frame takes it whole, while the games need just its
 * `signedIn`.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { HomeFrame } from '@/home/HomeFrame'
import { HomeGames } from '@/home/HomeGames'
import { QuickActions } from '@/home/QuickActions'
import { Chip } from '@/ui/controls/Chip'
import { useScene } from '../useScene'
import { HOME_PREVIEW_STATES, homePreviewKeys } from './homeStates'

/** The home tab in each state of its felt, chosen by `state` in the address. */
export default function HomeDevPreview() {
  // The default applies when the hook gives undefined, so the lookup below has a key to work with.
  const [state = 'unclaimed', setState] = useScene('state', homePreviewKeys)
  const { top } = HOME_PREVIEW_STATES[state]
  return (
    <HomeFrame top={top}>
      <ScrollView
        horizontal
        accessibilityRole="radiogroup"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {homePreviewKeys.map(key => (
          <Chip
            key={key}
            role="radio"
            label={HOME_PREVIEW_STATES[key].label}
            selected={key === state}
            onPress={() => setState(key)}
          />
        ))}
      </ScrollView>
      <QuickActions />
      <HomeGames signedIn={top.signedIn} />
    </HomeFrame>
  )
}

const styles = StyleSheet.create({ chips: { gap: 8 } })
