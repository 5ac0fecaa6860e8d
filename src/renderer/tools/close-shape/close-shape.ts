/*
 * Gathers the state of the editor, has `closeShapeAction` choose one closing step from it, and
 * carries that step out. The choice is made inside the queued callback, not at the press, so it
 * sees what earlier edits in the queue have done. Steps for the object in the making go to the
 * tool's own state; the others change the selection or send commands for the listed shapes.
 */
import { commandSeries } from '../../document/command-series'
import { inTurn } from '../../document/edits-in-turn'
import { getDesign } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { getToolState, goOn } from '../../tool-kit/current-state'
import { fitDrawnSatin } from '../../tool-kit/finished-region'
import { getDrawnId } from '../outline/drawing'
import { getPlacedPairs } from '../punch/placing-pairs'
import { type CloseShapeAction, closeShapeAction } from './action'

export function currentCloseShape(): CloseShapeAction {
  const drawnId = getDrawnId()
  // `canFinish` is passed only while nothing is drawn, because `closeShapeAction` lets any defined
  // value decide before it looks at the drawn object.
  return closeShapeAction({
    shapes: getDesign().shapes,
    drawnId,
    selection: getSelection(),
    punchPairs: getPlacedPairs(),
    canFinish: drawnId === null ? getToolState().canFinish : undefined,
  })
}

/** Takes the closing step that makes sense once every click has reached the design. */
export const closeShape = (): Promise<unknown> => inTurn(async () => takeStep(currentCloseShape()))

/**
 * A step of kind 'none' matches no case, so the press changes nothing.
 */
function takeStep(action: CloseShapeAction): void {
  switch (action.kind) {
    case 'finish':
    case 'finishLine':
    case 'finishPunch':
    case 'finishClicks':
      goOn(getToolState().finish?.())
      break
    case 'closeLine':
      goOn(getToolState().closeLine?.())
      break
    case 'select':
      // Nothing is completed yet. The listed shapes become the selection, so with no drawing under
      // way the next press finds them there and completes them together.
      armTool('select')
      setSelection(action.shapeIds)
      break
    case 'complete':
    case 'closeLines':
    case 'deleteStubs':
      changeAll(action.kind, action.shapeIds)
  }
}

/**
 * The keys are also the kinds that `changeAll` accepts, so a new kind needs its command here
 * before it type-checks.
 */
const COMMANDS = { complete: 'CloseShape', closeLines: 'CloseOpenLine', deleteStubs: 'DeleteShape' } as const

/** One press is one step for the user. */
function changeAll(kind: keyof typeof COMMANDS, shapeIds: readonly string[]): void {
  // The time in the name keeps the series of one press apart from that of a later one.
  const { tabId, send, step } = commandSeries(`close-shape:${Date.now()}`)
  for (const shapeId of shapeIds) {
    send({ type: COMMANDS[kind], payload: { shapeId } })
    if (kind === 'complete') step((dispatch) => fitDrawnSatin(tabId, shapeId, dispatch))
  }
}
