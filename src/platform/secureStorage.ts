import * as SecureStore from 'expo-secure-store'
import type { KeyValueStore } from './keyValueStore'

/** The device's keystore, for short secrets such as keys. */
export const secureStorage: KeyValueStore = {
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: key => SecureStore.deleteItemAsync(key),
}
