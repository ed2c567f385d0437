// The order matters: what the router loads needs the polyfills from its first line on.
import '@/platform/polyfills'
import 'expo-router/entry'
import './firstRoutes'
