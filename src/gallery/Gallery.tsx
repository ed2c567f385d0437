/*
 * Shows one preview, chosen by the query of the address, or a list of links when the name has no
 * entry. Each entry holds a lazy import, so a preview's code is fetched when it is first drawn,
 * and Suspense shows the loading text until then. The choice is read from the address while
 * rendering and kept in no state, so the links change pages by changing the query.
 */
import { type ComponentType, lazy, type LazyExoticComponent, Suspense, useEffect } from 'react'
import { Text, View } from 'react-native'
import { Stage } from './Stage'

/** A page is opened by `?page=name`. Each loads alone, so a broken one spares the others. */
const pages: Record<string, LazyExoticComponent<ComponentType>> = {
  shell: lazy(() => import('./pages/shell')),
  forms: lazy(() => import('./pages/forms')),
  account: lazy(() => import('./pages/account')),
  pictures: lazy(() => import('./pages/pictures')),
  theme: lazy(() => import('./pages/theme')),
  controls: lazy(() => import('./pages/controls')),
  feedback: lazy(() => import('./pages/feedback')),
  scene: lazy(() => import('./pages/scene')),
  tables: lazy(() => import('./pages/tables')),
  express: lazy(() => import('./pages/express')),
  tableTops: lazy(() => import('./pages/tableTops')),
  courts: lazy(() => import('./pages/courts')),
  chkobba: lazy(() => import('@/dev/tables/chkobba/OnlineDevPreview')),
  belote: lazy(() => import('@/dev/tables/belote/BeloteOnlineDevPreview')),
  rami: lazy(() => import('@/dev/tables/rami/RamiOnlineDevPreview')),
  w7ayda: lazy(() => import('@/dev/tables/w7ayda/W7aydaOnlineDevPreview')),
  lobby: lazy(() => import('@/dev/lobby/LobbyDevPreview')),
  social: lazy(() => import('@/dev/social/SocialPreviewPage')),
  notices: lazy(() => import('./pages/notices')),
  home: lazy(() => import('@/dev/home/HomeDevPreview')),
  claim: lazy(() => import('@/dev/home/ClaimPreview')),
  reactions: lazy(() => import('./pages/reactions')),
  store: lazy(() => import('@/dev/store/StoreDevPreview')),
  cafes: lazy(() => import('@/dev/cafes/CafesPreview')),
}

export function Gallery() {
  const name = new URLSearchParams(window.location.search).get('page') ?? ''
  const Page = pages[name]
  // An unknown name looks up as undefined and ends here, at the list, which is drawn without the
  // Stage.
  if (!Page) return <Contents />
  return (
    <Stage>
      <Suspense fallback={<Text>Loading…</Text>}>
        <Page />
        <MarkLoaded name={name} />
      </Suspense>
    </Stage>
  )
}

/** Tells the gallery's journey that the page has loaded. */
function MarkLoaded({ name }: { name: string }) {
  // This component stands beside the page inside the same Suspense boundary. React holds back its
  // effect while the page's code is still loading, so the mark cannot appear too early. Moved
  // outside the boundary, it would be set during the loading text.
  useEffect(() => {
    // Becomes the `data-page` attribute of the html element: `?page=forms` ends as
    // `data-page="forms"`.
    document.documentElement.dataset.page = name
  }, [name])
  return null
}

function Contents() {
  return (
    <View style={{ padding: 24, gap: 12 }}>
      {Object.keys(pages).map(name => (
        <Text key={name} role="link" {...{ href: `?page=${name}` }}>
          {name}
        </Text>
      ))}
    </View>
  )
}
