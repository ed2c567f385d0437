/*
 * Shows one café or ordering scene at a time from fixtures and lets the scenes lead into one
 * another. The scene name and the menu section are held by CafesPreview and passed down to Stage,
 * which picks the components. Taps come back up through onScene, so opening a café, dismissing the
 * intro or choosing a menu section changes the scene. Submitting a rating or signing in gets
 * previewOnly instead.
 */
import { useState } from 'react'
import { CafesExplorer } from '@/cafes/directory/CafesExplorer'
import { ScanTableCard } from '@/cafes/directory/ScanTableCard'
import { CafeDetailView } from '@/ordering/cafePage/CafeDetailView'
import { RateForm } from '@/ordering/cafePage/ratings/RateForm'
import { RateSignInPrompt } from '@/ordering/cafePage/ratings/RateSignInPrompt'
import { MenuList } from '@/ordering/menu/MenuList'
import { IntroScreen } from '@/ordering/table/IntroScreen'
import { previewOnly } from '../previewOnly'
import { usePreviewParam } from '../usePreviewParam'
import { useScene } from '../useScene'
import { bigMenuFixture } from './bigMenuFixture'
import { fixtureCafe, fixtureCafes, fixtureNewCafe } from './cafeFixtures'
import { MenuScene, SummaryScene } from './cartScenes'
import { fixtureMenu, fixturePlainMenu } from './menuFixtures'
import { BannerScene, OrdersScene } from './orderScenes'
import { Frame, ListFrame, type SceneProps, SCENES } from './SceneFrames'

/**
 * The keys are scene names, so Stage can look up a menu by the scene it is showing.
 */
const menus = { menu: fixtureMenu, plainmenu: fixturePlainMenu, long: bigMenuFixture() }

/** The cafés and ordering at their tables, without a server. `scene` and `section` say what to show. */
export default function CafesPreview() {
  const [scene = 'explorer', onScene] = useScene('scene', SCENES)
  const [firstSection] = usePreviewParam('section')
  // A missing or unreadable parameter parses to NaN and becomes 0, while "3" gives index 3. Only
  // the first render uses it.
  const [section, setSection] = useState(Number.parseInt(firstSection ?? '', 10) || 0)
  const openMenu = (index: number) => {
    setSection(index)
    onScene('fullmenu')
  }
  // The key remounts Stage when the scene changes. Without it, going from menu to long would keep
  // the same MenuScene and its state.
  return <Stage key={scene} scene={scene} onScene={onScene} section={section} onOpenMenu={openMenu} />
}

type StageProps = SceneProps & { section: number; onOpenMenu: (section: number) => void }

function Stage({ section, onOpenMenu, ...scenes }: StageProps) {
  const { scene, onScene } = scenes
  // Switching on the separate scene constant narrows its type, which is what lets menus[scene]
  // compile below.
  switch (scene) {
    case 'explorer':
      return (
        <Frame {...scenes}>
          <ScanTableCard />
          <CafesExplorer
            cafes={fixtureCafes}
            canHoldPoints
            onOpenCafe={id => onScene(id === fixtureNewCafe.id ? 'newcafe' : 'detail')}
          />
        </Frame>
      )
    // Each café in the explorer except the new one leads here, so fixtureCafe is shown whichever
    // of them was tapped.
    case 'detail':
      return (
        <Frame {...scenes}>
          <CafeDetailView cafe={fixtureCafe} rateSlot={ownRating} onOpenMenu={onOpenMenu} />
        </Frame>
      )
    case 'newcafe':
      return (
        <Frame {...scenes}>
          <CafeDetailView
            cafe={fixtureNewCafe}
            rateSlot={<RateSignInPrompt onSignIn={previewOnly} />}
            onOpenMenu={onOpenMenu}
          />
        </Frame>
      )
    case 'intro':
      return (
        <IntroScreen
          cafe={fixtureMenu.cafe}
          tableLabel={fixtureMenu.table.label}
          autoDismissMs={null}
          onDismiss={() => onScene('menu')}
        />
      )
    case 'menu':
    case 'plainmenu':
    case 'long':
      return <MenuScene {...scenes} menu={menus[scene]} />
    // Opens at the section last chosen on a detail page, or else at the one from the preview
    // parameter.
    case 'fullmenu':
      return (
        <ListFrame {...scenes}>
          <MenuList mode="browse" bottomInset items={fixtureCafe.menu} initialSectionIndex={section} />
        </ListFrame>
      )
    case 'summary':
    case 'unconfirmed':
      return <SummaryScene {...scenes} />
    case 'orders':
      return <OrdersScene {...scenes} />
    case 'banner':
      return <BannerScene {...scenes} />
  }
}

/**
 * The stars are written out here while the text comes from the fixture, so a change to the stars
 * in myRating needs one here too.
 */
const ownRating = (
  <RateForm
    canRate
    initialStars={5}
    initialBody={fixtureCafe.myRating?.body ?? ''}
    pending={false}
    onSubmit={previewOnly}
  />
)
