/*
 * Runs the journeys of this folder in Node, with three minutes for a test and workers for three
 * quarters of the processors.
 */
import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['e2e/phone/*.journey.ts'],
    environment: 'node',
    maxWorkers: '75%',
    testTimeout: 180_000,
    // Every journey runs on each system.
    projects: (['android', 'ios'] as const).map(system => ({
      extends: true,
      test: { name: system, provide: { system } },
    })),
  },
})
