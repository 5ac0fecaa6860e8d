import path from 'node:path'
import { unlessStopped } from '../../shared/unless-stopped'
import { pushToWindow } from '../bridge'

/** Most files are open by then, and nobody has begun to wonder. */
const TOLD_AFTER_MS = 300

/** What the window can stop. */
let told: AbortController | undefined

/**
 * Opens a file. What takes long tells so; what there is to say of it is said afterwards. Work that may take very long has a
 * controller, with which the user can stop it: this then rejects.
 */
export async function toldOpening<T>(
  filePath: string,
  open: () => Promise<T>,
  stop?: AbortController,
): Promise<T> {
  const telling = setTimeout(() => {
    told = stop
    pushToWindow('onOpening', path.basename(filePath), !!stop)
  }, TOLD_AFTER_MS)
  try {
    return await (stop ? unlessStopped(stop.signal, open()) : open())
  } finally {
    clearTimeout(telling)
    pushToWindow('onOpening', null, false)
  }
}

export const stopOpening = () => told?.abort()
