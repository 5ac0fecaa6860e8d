import type { ToolState } from '../../tool-kit/tool-state'
import { beginTyping, cancelTyping, finishTyping, getTypedText, isReadyForAnother } from './typed-text'

/** A click places the field for a word; one beside the word that is being typed finishes it. */
export const placingText: ToolState = {
  click({ point }) {
    if (isReadyForAnother()) beginTyping(point)
    else void finishTyping()
  },
  cancel() {
    if (!getTypedText()) return 'select'
    cancelTyping()
  },
  putAway: () => void finishTyping(),
}
