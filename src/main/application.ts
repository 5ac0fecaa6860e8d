// What the main process does, all of it: loaded while the window's browser starts.
import { answerWindow } from './bridge'
import { bridgeHandlers } from './bridge-handlers'
import { log } from './log/log'
import { endApplication } from './shut-down'
import { startUp } from './start-up'

export { endApplication } from './shut-down'
export { secondStart } from './start-up'

export async function startApplication() {
  answerWindow(bridgeHandlers)
  try {
    await startUp()
  } catch (error) {
    log.error('[app] The application could not start:', error)
    process.exitCode = 1
    await endApplication()
  }
}
