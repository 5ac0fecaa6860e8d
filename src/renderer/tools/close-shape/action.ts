// Close Shape is one command with one meaning: take the closing step that makes sense now.
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { t } from '../../localisation'

export type CloseShapeAction =
  /** Of the object that is being drawn. */
  | { readonly kind: 'finish' | 'finishLine' | 'closeLine'; readonly shapeId: string }
  | { readonly kind: 'finishPunch' | 'finishClicks' }
  | {
      readonly kind: 'complete' | 'closeLines' | 'select' | 'deleteStubs'
      /** In sewing order. */
      readonly shapeIds: readonly string[]
    }
  | {
      readonly kind: 'none'
      readonly why:
        | 'nothing'
        | 'needsPairs'
        | 'needsClicks'
        | 'needsLineClicks'
        | 'needsFeedClicks'
        | 'needsMoreClicks'
      /** How many clicks or pairs of clicks are still to come. */
      readonly missing?: number
    }

interface Situation {
  readonly shapes: readonly Shape[]
  /** The object that is being drawn. */
  readonly drawnId: string | null
  readonly selection: readonly string[]
  /** Complete pairs of clicks, with a punch tool in hand. */
  readonly punchPairs?: number | null
  /** Whether the clicks that another tool has gathered make something; absent while there are none. */
  readonly canFinish?: boolean
}

/** A half-drawn object that has points enough to be sewn. */
const completable = ({ type, closed, points }: Shape): boolean =>
  !closed && type !== 'satinColumn' && points.length >= (isBlockType(type) ? 3 : 2)

/** A finished line whose ends can be joined. */
const closableLine = ({ type, closed, points, manualStitches }: Shape): boolean =>
  closed && type === 'runningPattern' && !manualStitches && points.length >= 3

export function closeShapeAction(situation: Situation): CloseShapeAction {
  const { shapes, drawnId, selection, punchPairs, canFinish } = situation
  if (typeof punchPairs === 'number') {
    if (punchPairs >= 2) return { kind: 'finishPunch' }
    return { kind: 'none', why: 'needsPairs', missing: 2 - punchPairs }
  }
  if (canFinish !== undefined)
    return canFinish ? { kind: 'finishClicks' } : { kind: 'none', why: 'needsMoreClicks' }
  const drawn = shapes.find(({ id, closed }) => id === drawnId && !closed)
  const ofDrawn = drawn && drawnAction(drawn)
  if (ofDrawn) return ofDrawn

  const ids = (list: readonly Shape[]) => list.map(({ id }) => id)
  const selected = shapesNamed(shapes, selection)
  const toComplete = ids(selected.filter(completable))
  if (toComplete.length) return { kind: 'complete', shapeIds: toComplete }
  const lines = ids(selected.filter(closableLine))
  if (lines.length) return { kind: 'closeLines', shapeIds: lines }
  const anywhere = ids(shapes.filter(completable))
  if (anywhere.length) return { kind: anywhere.length === 1 ? 'complete' : 'select', shapeIds: anywhere }

  // what is still unfinished has too few points
  const stubs = ids((selected.length ? selected : shapes).filter(({ closed }) => !closed))
  if (selected.length ? stubs.length : stubs.length === 1) return { kind: 'deleteStubs', shapeIds: stubs }
  return { kind: 'none', why: 'nothing' }
}

function drawnAction({ id: shapeId, type, points }: Shape): CloseShapeAction | null {
  const missing = 3 - points.length
  if (isBlockType(type))
    return missing > 0 ? { kind: 'none', why: 'needsClicks', missing } : { kind: 'finish', shapeId }
  if (type === 'runningPattern') {
    return missing > 0 ? { kind: 'none', why: 'needsLineClicks', missing } : { kind: 'closeLine', shapeId }
  }
  if (type !== 'feedPattern') return null
  return points.length < 2 ? { kind: 'none', why: 'needsFeedClicks' } : { kind: 'finishLine', shapeId }
}

/** What a press of the button will do, or why it will do nothing. */
export function closeShapeTip(action: CloseShapeAction): string {
  if (action.kind === 'none') return t(`app.closeShape.${action.why}`, { count: action.missing })
  return t(`app.closeShape.${action.kind}`, {
    count: 'shapeIds' in action ? action.shapeIds.length : undefined,
  })
}
