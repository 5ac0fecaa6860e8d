import { defineConfig } from 'vitest/config'

/** Programs hold what is open, shown and chosen, and tests put stand-ins in the place of their modules. */
const PROGRAMS = ['src/{main,renderer,desktop,node}/**/*.test.{ts,tsx}', '{bench,scripts}/**/*.test.ts']

export default defineConfig({
  test: {
    // Nothing is slow here; but a machine may be busy, and only what hangs is to fail by the clock.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    setupFiles: ['scripts/patient-waits.mjs'],
    // Sheets are empty unless they are asked for as text.
    css: { include: /\.css\?raw$/ },
    silent: 'passed-only',
    projects: [
      { extends: true, test: { name: 'apart', include: PROGRAMS } },
      {
        extends: true,
        test: {
          name: 'together',
          include: ['{src,sidecar}/**/*.test.ts'],
          exclude: PROGRAMS,
          // Functions remember nothing, and importing them anew for each file takes longer than most tests.
          isolate: false,
        },
      },
    ],
  },
})
