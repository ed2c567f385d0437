/*
 * Switches between an index of preview screens and a single screen, with the `variant` in the
 * address deciding which. A button in the index passes its id to `open`, useScene changes the
 * variant, and the next render finds the screen with that id and draws it in an AuthProvider.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { AuthProvider } from '@/core/auth'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { useScene } from '../useScene'

/**
 * The content is an element made in advance, but its component mounts only once the screen is
 * opened.
 */
export type PreviewScreen = { id: string; label: string; content: ReactElement }

type Props = { title: string; note: string; groups: { title?: string; screens: PreviewScreen[] }[] }

/** Shows the screen that `variant` in the address names, or else the list of them all. */
export function OnlinePreview(props: Props) {
  // The groups share one `variant`, so an id has to be unique over all of them: find takes the
  // first match, and a later duplicate could never be opened.
  const screens = props.groups.flatMap(group => group.screens)
  const [variant, open] = useScene(
    'variant',
    screens.map(({ id }) => id),
  )
  // A missing or unknown id leads to the index. The provider's key is the screen's id, so going
  // from one screen to another mounts everything anew and carries no state over.
  const screen = screens.find(({ id }) => id === variant)
  if (!screen) return <PreviewIndex {...props} onOpen={open} />
  // The real frame asks who is signed in.
  return <AuthProvider key={screen.id}>{screen.content}</AuthProvider>
}

/**
 * A group without a title takes the page's title as its key, so no more than one group may go
 * without.
 */
function PreviewIndex({ title, note, groups, onOpen }: Props & { onOpen: (id: string) => void }) {
  return (
    <Screen header={<AppHeader title={title} subtitle="Development only, drawn from fixtures" />}>
      <Text variant="small" tone="subtle">
        {note}
      </Text>
      {groups.map(group => (
        <View key={group.title ?? title} style={styles.group}>
          {group.title && (
            <Text variant="eyebrow" tone="subtle">
              {group.title}
            </Text>
          )}
          {group.screens.map(({ id, label }) => (
            <Button
              key={id}
              block
              variant="outline"
              label={label}
              iconEnd="arrowRight"
              onPress={() => onOpen(id)}
            />
          ))}
        </View>
      ))}
    </Screen>
  )
}

const styles = StyleSheet.create({ group: { gap: 8 } })
