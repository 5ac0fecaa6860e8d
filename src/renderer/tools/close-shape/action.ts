// Close Shape is one command with one meaning: take the closing step that makes sense now. The texts are shown as they
// stand.
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'

export type CloseShapeAction =
  /** Of the object that is being drawn. */
  | { readonly kind: 'finish' | 'finishLine' | 'closeLine'; readonly shapeId: string }
  | { readonly kind: 'finishPunch' }
  | {
      readonly kind: 'complete' | 'closeLines' | 'select' | 'deleteStubs'
      /** In sewing order. */
      readonly shapeIds: readonly string[]
    }
  | { readonly kind: 'none'; readonly why: string }

interface Situation {
  readonly shapes: readonly Shape[]
  /** The object that is being drawn. */
  readonly drawnId: string | null
  readonly selection: readonly string[]
  /** Complete pairs of clicks, with a punch tool in hand. */
  readonly punchPairs?: number | null
}

/** A half-drawn object that has points enough to be sewn. */
const completable = ({ type, closed, points }: Shape): boolean =>
  !closed && type !== 'satinColumn' && points.length >= (isBlockType(type) ? 3 : 2)

/** A finished line whose ends can be joined. */
const closableLine = ({ type, closed, points, manualStitches }: Shape): boolean =>
  closed && type === 'runningPattern' && !manualStitches && points.length >= 3

export function closeShapeAction({ shapes, drawnId, selection, punchPairs }: Situation): CloseShapeAction {
  if (typeof punchPairs === 'number') {
    if (punchPairs >= 2) return { kind: 'finishPunch' }
    const missing = 2 - punchPairs
    return none(`Close Shape needs 2 pairs of clicks (${missing} more pair${missing === 1 ? '' : 's'})`)
  }
  const drawn = shapes.find(({ id, closed }) => id === drawnId && !closed)
  const ofDrawn = drawn && drawnAction(drawn)
  if (ofDrawn) return ofDrawn

  const ids = (list: readonly Shape[]) => list.map(({ id }) => id)
  const selected = shapes.filter(({ id }) => selection.includes(id))
  const toComplete = ids(selected.filter(completable))
  if (toComplete.length) return { kind: 'complete', shapeIds: toComplete }
  const lines = ids(selected.filter(closableLine))
  if (lines.length) return { kind: 'closeLines', shapeIds: lines }
  const anywhere = ids(shapes.filter(completable))
  if (anywhere.length) return { kind: anywhere.length === 1 ? 'complete' : 'select', shapeIds: anywhere }

  // what is still unfinished has too few points
  const stubs = ids((selected.length ? selected : shapes).filter(({ closed }) => !closed))
  if (selected.length ? stubs.length : stubs.length === 1) return { kind: 'deleteStubs', shapeIds: stubs }
  return none('Nothing to close. Draw a shape, or select a half-drawn object or an open line')
}

const none = (why: string): CloseShapeAction => ({ kind: 'none', why })

function drawnAction({ id: shapeId, type, points }: Shape): CloseShapeAction | null {
  const missing = 3 - points.length
  if (isBlockType(type))
    return missing > 0 ? none(`Close Shape needs 3 clicks (${missing} more)`) : { kind: 'finish', shapeId }
  if (type === 'runningPattern') {
    return missing > 0
      ? none(`Close Shape needs 3 clicks to close a line (${missing} more, Enter finishes it open)`)
      : { kind: 'closeLine', shapeId }
  }
  if (type !== 'feedPattern') return null
  return points.length < 2
    ? none('Close Shape needs 2 clicks on a feed line')
    : { kind: 'finishLine', shapeId }
}

const NEXT_STEP: Readonly<Record<Exclude<CloseShapeAction['kind'], 'none'>, (count: number) => string>> = {
  finish: () => 'close this shape back to its first point and finish it',
  finishLine: () => 'finish this feed line as drawn',
  finishPunch: () => 'finish the block: its pairs are where the stitches cross',
  closeLine: () => "join the line's ends: it becomes a closed shape, the line's stitch as its outline",
  complete: (count) =>
    count === 1
      ? 'complete the half-drawn object so it sews'
      : `complete the ${count} half-drawn objects so they sew`,
  closeLines: (count) =>
    count === 1
      ? 'close the selected line into a closed shape, its stitch as the outline'
      : `close the ${count} selected lines into closed shapes, each line's stitch as its outline`,
  select: (count) =>
    `${count} half-drawn objects in this design. Press to select them, again to complete them`,
  deleteStubs: (count) =>
    count === 1
      ? 'too few points to complete the half-drawn object. Press to delete it; Ctrl+Z brings it back'
      : `too few points to complete the ${count} half-drawn objects. Press to delete them; Ctrl+Z brings them back`,
}

/** What a press of the button will do, or why it will do nothing. */
export function closeShapeTip(action: CloseShapeAction): string {
  const step =
    action.kind === 'none'
      ? action.why
      : NEXT_STEP[action.kind]('shapeIds' in action ? action.shapeIds.length : 1)
  return `Close Shape (Shift+Enter): ${step}`
}
