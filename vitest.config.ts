import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sidecar/**/*.test.ts', 'bench/**/*.test.ts', 'scripts/**/*.test.ts'],
    // Nothing is slow here; but a machine may be busy, and only what hangs is to fail by the clock.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    setupFiles: ['scripts/patient-waits.mjs'],
    // Sheets are empty unless they are asked for as text.
    css: { include: /\.css\?raw$/ },
    silent: 'passed-only',
  },
})
