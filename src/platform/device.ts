import { modelName, osVersion, totalMemory } from 'expo-device'

/** The phone that the application runs on. What it doesn't tell is null. */
export const device = { modelName, osVersion, totalMemory }
