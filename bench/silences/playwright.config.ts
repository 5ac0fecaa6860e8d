import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  testMatch: 'work.ts',
  workers: 1,
  timeout: 600_000,
  reporter: 'line',
})
