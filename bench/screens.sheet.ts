// `npm run sheet screens [NAME …]`: photographs every screen, or the named ones of `screens/scenes.ts`, in themes, windows, sizes and
// languages, to build/sheets/screens.
import { runInApplication } from './in-application'

process.exitCode = runInApplication('screens', 'look.ts', { SCREENS: process.argv.slice(2).join() }, true)
