// Where the main process starts. The browser that draws the window takes longer than all the rest, so it is on its way
// before the application is loaded.
import { fileURLToPath } from 'node:url'
import { version } from '../../package.json'
import { desktop, startDesktop } from './desktop'
import { folders, resourcesFolder } from './folders'
import { givenFiles } from './given-files'
import { log } from './log'
import { leaveSudo, makeSettingsFolder } from './settings-folder'

leaveSudo(folders.home)
try {
  makeSettingsFolder(folders.userData)
} catch (error) {
  console.error(
    `Quendle Studio keeps its settings in "${folders.userData}", and you may not make or use this folder ` +
      `(${(error as NodeJS.ErrnoException).code}). Name another one in the environment variable QUENDLE_USER_DATA.`,
  )
  process.exit(1)
}

// Whoever reads a picture would wait until the canvas has listed all fonts of this computer. It finds them by their names
// without that.
process.env.DISABLE_SYSTEM_FONTS_LOAD = '1'

startDesktop({
  version,
  userDataFolder: folders.userData,
  pageFolder: fileURLToPath(new URL('./window', import.meta.url)),
  resourcesFolder,
  windowSize: { width: 1280, height: 800 },
  log: (level, message) => log[level](message),
})

let application: typeof import('./application') | null = null
const files = givenFiles()
const secondStart = (more: readonly string[]) => {
  if (application) return application.secondStart(more)
  files.push(...more)
  return true
}

if (await desktop.acquireSingleInstance(secondStart, files)) {
  desktop.startWindow()
  log.keepIn(folders.userData)
  // The work of every open design hangs on this process: what nobody expected is noted, and it goes on.
  process.on('uncaughtException', (error) => log.error('[app] Unexpected failure:', error))
  // The terminal that it was started from may be closed: what is told there then goes to the log alone.
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {})
  application = await import('./application')
  await application.startApplication(files)
} else {
  console.log(
    'Quendle Studio is running already. Its window comes to the front; without a display, look where you started it ' +
      'first: a new address stands there.',
  )
  await desktop.close()
  process.exit(0)
}
