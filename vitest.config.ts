import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sidecar/**/*.test.ts', 'bench/**/*.test.ts'],
    testTimeout: 30_000,
    silent: 'passed-only',
  },
})
