// `npm run check screens [NAME …]`: tells which texts are too pale, which controls too small, and what can't be reached with the keys
// alone, on every screen or the named ones of `screens/scenes.ts`.
import { runInApplication } from './in-application'

process.exitCode = runInApplication(
  'screens',
  'walk|legible',
  { SCREENS: process.argv.slice(2).join() },
  true,
)
