// The main process: owns every open design, the files, the menu and the stitch engine.
import { fileURLToPath } from 'node:url'
import { version } from '../../package.json'
import { answerWindow } from './bridge'
import { bridgeHandlers } from './bridge-handlers'
import { desktop, startDesktop } from './desktop'
import { folders, resourcesFolder } from './folders'
import { log } from './log/log'
import { endApplication } from './shut-down'
import { secondStart, startUp } from './start-up'

startDesktop({
  version,
  userDataFolder: folders.userData,
  pageFolder: fileURLToPath(new URL('./window', import.meta.url)),
  resourcesFolder,
  log: (level, message) => log[level](message),
})

if (await desktop.acquireSingleInstance(secondStart)) {
  log.keepIn(folders.userData)
  // The work of every open design hangs on this process: what nobody expected is noted, and it goes on.
  process.on('uncaughtException', (error) => log.error('[app] Unexpected failure:', error))
  // The terminal that it was started from may be closed: what is told there then goes to the log alone.
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {})
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, endApplication)
  answerWindow(bridgeHandlers)
  try {
    await startUp()
  } catch (error) {
    log.error('[app] The application could not start:', error)
    process.exitCode = 1
    await endApplication()
  }
} else {
  console.log(
    'Quendle Studio is running already. Its window comes to the front; without a display, look where you started it ' +
      'first: a new address stands there.',
  )
  await desktop.close()
  process.exit(0)
}
