import { setImmediate } from 'node:timers/promises'
import { hasSidecarCrashed } from '.'
import { followEngineRestarts, restartSidecar } from './handlers'

let restarts = 0
followEngineRestarts(() => restarts++)

let lastRetry: Promise<unknown> = Promise.resolve()

/**
 * For one of many works that nobody watches: when the engine ends meanwhile, it is started anew and the work done again. The
 * second tries follow one another: should one of them be the cause, it doesn't take the others with it.
 */
export async function despiteCrashes<T>(work: () => Promise<T>): Promise<T> {
  const before = restarts
  const first = work()
  await first.catch(() => {})
  if (restarts === before && !hasSidecarCrashed()) return first
  const second = lastRetry.then(async () => {
    // Whoever else lost an answer hears of that before the new engine can be asked again.
    await setImmediate()
    if (hasSidecarCrashed()) restartSidecar()
    return work()
  })
  lastRetry = second.catch(() => {})
  return second
}
