import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  testMatch: ['open.ts', 'steps.ts'],
  workers: 1,
  timeout: 240_000,
  reporter: 'dot',
})
