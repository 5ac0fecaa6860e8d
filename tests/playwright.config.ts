import { defineConfig } from '@playwright/test'
import { PATIENCE_MS } from './attached-page'

/** Every test starts a copy of its own, with its own user-data folder and port, so they may run side by side. */
export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  // Each test has a browser and several programs at work. With more tests at once, they hinder one another more than they gain.
  workers: '50%',
  timeout: 4 * PATIENCE_MS,
  expect: { timeout: PATIENCE_MS, toPass: { timeout: PATIENCE_MS } },
  reporter: [['list']],
  globalSetup: './desktop/bundle-program.ts',
})
