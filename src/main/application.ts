// What the main process does, all of it: loaded while the window's browser starts.
import { answerWindow } from './bridge'
import { bridgeHandlers } from './bridge-handlers'
import { log } from './log'
import { endApplication, isEnding } from './shut-down'
import { startUp } from './start-up'

export { secondStart } from './start-up'

export async function startApplication(files: readonly string[]) {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, endApplication)
  answerWindow(bridgeHandlers)
  try {
    await startUp(files)
  } catch (error) {
    // Whoever ends the application while it starts takes the window from it.
    if (isEnding()) return
    log.error('[app] The application could not start:', error)
    process.exitCode = 1
    await endApplication()
  }
}
