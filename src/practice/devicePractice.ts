/*
 * The one practice storage that works on the device's own store.
 */
import { storage } from '@/platform/storage'
import { createPracticeStorage } from './practiceStorage'

export const practiceStorage = createPracticeStorage(storage)
