import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url))

export default defineConfig({
  resolve: { alias: { '@assets': folder('./assets'), '@': folder('./src') } },
  test: { include: ['{src,server,scripts,e2e}/**/*.test.{ts,tsx}'], environment: 'node' },
})
