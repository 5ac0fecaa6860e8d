import path from 'node:path'
import { pushToWindow } from '../bridge'

/** Most files are open by then, and nobody has begun to wonder. */
const TOLD_AFTER_MS = 300

/** Opens a file. What takes long tells so; what there is to say of it is said afterwards. */
export async function toldOpening<T>(filePath: string, open: () => Promise<T>): Promise<T> {
  const telling = setTimeout(() => pushToWindow('onOpening', path.basename(filePath)), TOLD_AFTER_MS)
  try {
    return await open()
  } finally {
    clearTimeout(telling)
    pushToWindow('onOpening', null)
  }
}
