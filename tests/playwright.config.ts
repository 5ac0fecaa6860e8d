import { defineConfig } from '@playwright/test'

/** Every test starts a copy of its own, with its own user-data folder and port, so they may run side by side. */
export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  // Each test has a browser and several programs at work. With more tests at once, they hinder one another more than they gain.
  workers: '50%',
  // Nothing is slow here; but a machine may be busy, and only what hangs is to fail by the clock.
  timeout: 240_000,
  expect: { timeout: 45_000 },
  reporter: [['list']],
  globalSetup: './desktop/bundle-program.ts',
})
