import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['e2e/*.journey.ts'],
    environment: 'node',
    // Each file drives a browser, which keeps more than one processor busy.
    maxWorkers: '60%',
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
  },
})
