import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  testMatch: ['look.ts', 'walk.ts', 'legible.ts'],
  workers: 1,
  timeout: 1_200_000,
  reporter: 'dot',
})
