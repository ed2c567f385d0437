import { router, type Href } from 'expo-router'
import { firstParam, type RouteParam } from './routeParam'

const signInPages = ['/sign-in', '/sign-up', '/verify', '/forgot-password', '/reset-password']

/** A return path leads to a screen of the application, and not back into signing in. */
export function isSafeReturnPath(value: unknown): value is string {
  if (typeof value !== 'string' || !value.startsWith('/')) return false
  // Browsers read a backslash as a slash and skip tabs and line breaks: "/\site" is another site's address.
  if (value.startsWith('//') || value.includes('://') || /[\\\p{Cc}]/u.test(value)) return false
  const [page] = value.split(/[?#]/)
  return !signInPages.includes(page) && !page.startsWith('/auth/')
}

/** Keeps one path until it is taken. Whatever is no safe path empties the slot. */
export function createReturnSlot() {
  let kept: string | null = null
  return {
    remember: (value: unknown) => {
      kept = isSafeReturnPath(value) ? value : null
    },
    take: () => {
      const path = kept
      kept = null
      return path
    },
  }
}

export function buildReturnPath(path: string, params: Record<string, RouteParam> = {}) {
  const pairs = Object.entries(params)
    .map(([name, value]) => [name, firstParam(value)])
    .filter(([, value]) => value)
    .map(pair => pair.map(part => encodeURIComponent(part!)).join('='))
  return pairs.length > 0 ? `${path}?${pairs.join('&')}` : path
}

const slot = createReturnSlot()

export const rememberReturnTo = slot.remember
export const takeReturnTo = slot.take

/** Opens the sign-in screen. A guest who signs in there comes back to the given path. */
export function goToSignIn(returnTo?: string | null, { replace = false } = {}) {
  rememberReturnTo(returnTo)
  if (replace) router.replace('/sign-in')
  else router.navigate('/sign-in')
}

export const toHref = (path: string) => path as Href
