import { isSelectionComing } from '../../document/coming-selection'
import { armTool } from '../../tool-kit/armed-tool'
import type { ToolState } from '../../tool-kit/tool-state'
import { selectByClick } from '../move-objects/select-objects'
import { deleteSelection } from '../select/selecting'
import {
  beginTyping,
  cancelTyping,
  finishTyping,
  getTypedText,
  isReadyForAnother,
  isTypingOn,
} from './typed-text'

/** The press takes the focus from the field, and with it finishes the word: that is all the click was for. */
let endsTyping = false

/** A click places the field for a word; one beside the word that is being typed finishes it. */
export const placingText: ToolState = {
  press() {
    endsTyping = isTypingOn()
    return null
  },
  click(click) {
    if (isReadyForAnother()) return beginTyping(click.point)
    void finishTyping()
    if (endsTyping || click.isDouble || click.shapeId === null) return
    // Its letters are still to come, but the user is done with it and goes on with another object.
    armTool('select')
    selectByClick(click.shapeId, click)
  },
  cancel() {
    if (!getTypedText()) return 'select'
    cancelTyping()
  },
  /** Right after a word it is for that, though the letters are still to come. */
  remove() {
    if (isReadyForAnother() || !isSelectionComing()) return
    deleteSelection()
    return placingText
  },
  putAway: () => void finishTyping(),
}
