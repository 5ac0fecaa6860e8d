// The thread keeps each design as it was packed last.
import { beginCopy, forgetCopy, packCopy, updateCopy } from '../design-file/pack-copy'

export const copyFunctions = {
  beginCopy,
  forgetCopy,
  packCopy,
  updateCopy,
}
