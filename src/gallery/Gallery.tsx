import { type ComponentType, lazy, type LazyExoticComponent, Suspense } from 'react'
import { Text, View } from 'react-native'

/** A page is opened by `?page=name`. Each loads alone, so a broken one spares the others. */
const pages: Record<string, LazyExoticComponent<ComponentType>> = {
  hello: lazy(() => import('./pages/hello')),
}

export function Gallery() {
  const Page = pages[new URLSearchParams(window.location.search).get('page') ?? '']
  if (!Page) return <Contents />
  return (
    <Suspense fallback={<Text>Loading…</Text>}>
      <Page />
    </Suspense>
  )
}

function Contents() {
  return (
    <View style={{ padding: 24, gap: 12 }}>
      {Object.keys(pages).map(name => (
        <Text key={name} {...{ href: `?page=${name}` }}>
          {name}
        </Text>
      ))}
    </View>
  )
}
