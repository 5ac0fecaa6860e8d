import { isSelectionComing } from '../../document/coming-selection'
import { armTool } from '../../tool-kit/armed-tool'
import type { ToolState } from '../../tool-kit/tool-state'
import { selectByClick } from '../move-objects/select-objects'
import { deleteSelection } from '../select/selecting'
import { beginTyping, cancelTyping, finishTyping, getTypedText, isReadyForAnother } from './typed-text'

/** A click places the field for a word; one beside the word that is being typed finishes it. */
export const placingText: ToolState = {
  click(click) {
    if (isReadyForAnother()) return beginTyping(click.point)
    const isFinished = getTypedText()?.isFinishing
    void finishTyping()
    if (!isFinished || click.isDouble || click.shapeId === null) return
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
