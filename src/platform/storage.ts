import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStore } from './keyValueStore'

/** The plain device store: nothing secret goes here. */
export const storage: KeyValueStore = AsyncStorage
