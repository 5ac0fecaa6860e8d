import type { ToolState } from '../tool-state'
import { beginTyping, cancelTyping, finishTyping, getTypedText } from './typed-text'

/** A click places the field for a word; one beside the word that is being typed finishes it. */
export const placingText: ToolState = {
  click({ point }) {
    if (getTypedText()) void finishTyping()
    else beginTyping(point)
  },
  cancel() {
    if (!getTypedText()) return 'select'
    cancelTyping()
  },
  putAway: () => void finishTyping(),
}
