import 'react-native-get-random-values'
import 'react-native-url-polyfill/auto'
import './missingGlobals'
import { digest } from 'expo-crypto'

// The backend's client hashes the PKCE verifier with this. Without it, it would send the verifier itself.
if (!crypto.subtle) Object.defineProperty(crypto, 'subtle', { configurable: true, value: { digest } })
