/*
 * Puts a row of scene chips above the previewed scene, under a shared header. Frame keeps the
 * default scrolling of Screen, while ListFrame turns it off for children that bring their own
 * list. Both pass scene and onScene on to SceneChips, where a press reports the chosen name to
 * whoever holds the state.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Chip } from '@/ui/controls/Chip'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'

/**
 * The chips follow this order. Scene is derived from the list, so a new name also needs a case in
 * Stage.
 */
export const SCENES = [
  'explorer',
  'detail',
  'newcafe',
  'intro',
  'menu',
  'plainmenu',
  'long',
  'fullmenu',
  'summary',
  'unconfirmed',
  'orders',
  'banner',
] as const

export type Scene = (typeof SCENES)[number]
export type SceneProps = { scene: Scene; onScene: (scene: Scene) => void }

type Props = SceneProps & { children: ReactNode }

const header = <AppHeader title="Cafés preview" subtitle="Fixture data, nothing is sent" />

/**
 * The strip reaches 16 beyond the content on both sides and pads its chips by 16, so the first
 * chip lines up with the children.
 */
export const Frame = ({ children, ...scenes }: Props) => (
  <Screen bottomInset header={header} contentStyle={styles.flushTop}>
    <View style={styles.edgeToEdge}>
      <SceneChips {...scenes} />
    </View>
    {children}
  </Screen>
)

/** For a scene that scrolls by itself. */
export const ListFrame = ({ children, ...scenes }: Props) => (
  <Screen
    scroll={false}
    padding={0}
    gap={0}
    header={header}
    contentStyle={[styles.flushTop, styles.flushBottom]}
  >
    <SceneChips {...scenes} />
    {children}
  </Screen>
)

/**
 * A horizontal ScrollView grows by default; strip sets flexGrow to 0 so that it takes no height
 * from the list below.
 */
const SceneChips = ({ scene, onScene }: SceneProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {SCENES.map(id => (
      <Chip key={id} label={id} selected={id === scene} onPress={() => onScene(id)} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  flushTop: { paddingTop: 0 },
  flushBottom: { paddingBottom: 0 },
  edgeToEdge: { marginHorizontal: -16 },
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
})
