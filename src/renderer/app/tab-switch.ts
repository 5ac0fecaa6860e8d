import { closeFrameQuestion } from '../actions/frame/choose-frame'
import { openPanel } from '../actions/panel/open-panel'
import { closeCanvasMenu } from '../canvas/pointer/right-click'
import { highlightObjects } from '../canvas/selection/highlight'
import { forgetRefusal } from '../document/edits'
import { onTabSwitch } from '../document/open-designs'
import { armPlayer } from '../player/shown-sequence'
import { answerLetteringUngroup } from '../tools/group/group-selection'

/** What is about the design in front, and ends when another one comes there. */
const ENDS: readonly (() => void)[] = [
  closeFrameQuestion,
  closeCanvasMenu,
  forgetRefusal,
  () => openPanel(null),
  () => highlightObjects([]),
  () => armPlayer(false),
  () => answerLetteringUngroup(false),
]

export const followTabSwitch = (): (() => void) =>
  onTabSwitch(() => {
    for (const end of ENDS) end()
  })
