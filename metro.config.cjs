const { getDefaultConfig } = require('expo/metro-config')
const { stopAtSettingsFault } = require('./scripts/settingsRules.cjs')

const config = getDefaultConfig(__dirname)

// The gallery's journey runs on a build of its own, in which the gallery takes the router's place.
const isGallery = process.env.BUILD_GALLERY !== undefined
const replaced = new Map(isGallery ? [['expo-router/entry', './gallery/entry']] : [])

function isLeftOut(name, importer) {
  // The schema library lists its messages in fifty languages. It loads English by itself, and no player sees even those.
  if (name.startsWith('../locales/index.')) return /[\\/]zod[\\/]/.test(importer)
  // The benchmark's bare page has routes of its own, and the gallery has none.
  return name === './firstRoutes' && (process.env.ROUTES_FOLDER !== undefined || isGallery)
}

config.resolver.resolveRequest = (context, name, platform) =>
  isLeftOut(name, context.originModulePath)
    ? { type: 'empty' }
    : context.resolveRequest(context, replaced.get(name) ?? name, platform)

// Asked before each bundle, whoever wants it: an export, a native build or the development server.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = (entries, options, ...rest) => {
  const mode = options.dev ? 'development' : 'production'
  stopAtSettingsFault(process.env, { mode, platform: options.platform })
  return getTransformOptions(entries, options, ...rest)
}

// The component gallery is a page of the development server: no route, nothing in the built application.
const galleryBundle =
  '/src/gallery/entry.bundle?platform=web&dev=true&hot=true&lazy=true&transform.engine=hermes' +
  '&transform.routerRoot=.%2Fsrc%2Froutes&transform.reactCompiler=true&unstable_transformProfile=hermes-stable'

const galleryPage = `<!doctype html>
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1" />
<title>Tarvelo components</title>
<style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>
<script src="${galleryBundle}" defer></script>`

const { enhanceMiddleware } = config.server
config.server.enhanceMiddleware = (middleware, server) => {
  const next = enhanceMiddleware ? enhanceMiddleware(middleware, server) : middleware
  return (request, response, done) => {
    if (request.url?.split('?')[0] !== '/gallery') return next(request, response, done)
    response.setHeader('Content-Type', 'text/html; charset=utf-8')
    response.end(galleryPage)
  }
}

module.exports = config
