import { readFileSync } from 'node:fs'
import { defineConfig } from 'vitest/config'

/** Learnt networks become part of the program, as in the application's bundles. */
const learntNetworks = {
  name: 'learnt networks',
  load: (file: string) =>
    file.endsWith('.tflite')
      ? `export default Buffer.from('${readFileSync(file, 'base64')}', 'base64')`
      : undefined,
}

export default defineConfig({
  plugins: [learntNetworks],
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sidecar/**/*.test.ts', 'bench/**/*.test.ts', 'scripts/**/*.test.ts'],
    // Nothing is slow here; but a machine may be busy, and only what hangs is to fail by the clock.
    testTimeout: 180_000,
    setupFiles: ['scripts/patient-waits.mjs'],
    // Sheets are empty unless they are asked for as text.
    css: { include: /\.css\?raw$/ },
    silent: 'passed-only',
  },
})
