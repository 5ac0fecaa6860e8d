import path from 'node:path'
import { unlessStopped } from '../../shared/unless-stopped'
import { pushToWindow } from '../bridge'

/** Most files are open by then, and nobody has begun to wonder. */
const TOLD_AFTER_MS = 300

interface Opening {
  readonly file: string
  readonly stop?: AbortController
  readonly isOrdering?: boolean
}

/** What takes long. The window shows the newest. */
const told = new Set<Opening>()
const newest = () => [...told].at(-1)

function tell(): void {
  const { file = null, stop, isOrdering } = newest() ?? {}
  if (isOrdering) pushToWindow('onOpening', file, !!stop, true)
  else pushToWindow('onOpening', file, !!stop)
}

/**
 * Opens a file. What takes long tells so; what there is to say of it is said afterwards. Work that may take very long has a
 * controller, with which the user can stop it: this then rejects.
 */
export async function toldOpening<T>(
  filePath: string,
  open: () => Promise<T>,
  stop?: AbortController,
  isOrdering = false,
): Promise<T> {
  const opening = { file: path.basename(filePath), stop, isOrdering }
  const telling = setTimeout(() => {
    told.add(opening)
    tell()
  }, TOLD_AFTER_MS)
  try {
    return await (stop ? unlessStopped(stop.signal, open()) : open())
  } finally {
    clearTimeout(telling)
    if (told.delete(opening)) tell()
  }
}

export const stopOpening = () => newest()?.stop?.abort()
