import type { Point } from '../../../shared/geometry/point'
import { getDraft, useDraft } from '../../tool-kit/current-state'
import { type Draft, draftOf } from '../../tool-kit/draft'
import type { ToolState } from '../../tool-kit/tool-state'
import { SnapSwitch } from '../edge-snap/SnapSwitch'
import {
  canBeFinished,
  type DrawnObject,
  drawnOnAs,
  drawnWhereItIs,
  dropDrawn,
  finishDrawn,
  followsEdges,
  isFinishedBy,
  type OutlineKind,
  withClick,
  withoutLastClick,
} from './drawn-object'

/** The object is in the design already, not closed, with these nodes. */
export interface OutlineDraft {
  readonly kind: 'outline'
  readonly shapeId: string
  readonly nodes: readonly Point[]
  /** The next node may be kept on the edges of the picture below. */
  readonly followsEdges: boolean
}

const drawnIn = (draft: Draft | null) => draftOf<OutlineDraft>(draft, 'outline')?.shapeId ?? null

/** The object that is being drawn. Its tool draws it up to the pointer: nobody else needs to. */
export const getDrawnId = (): string | null => drawnIn(getDraft())
export const useDrawnId = (): string | null => drawnIn(useDraft())

/** Every click adds a node, until the object is finished or dropped; `startNext` follows then. */
export function drawing(drawn: DrawnObject, startNext: (kind: OutlineKind) => ToolState): ToolState {
  const { object, kind, nodes, clicks } = drawn
  const goOn = (next: DrawnObject) => drawing(next, startNext)
  const drop = () => {
    dropDrawn(drawn)
    return startNext(kind)
  }
  const finish = () => (finishDrawn(drawn) ? startNext(kind) : undefined)
  const draft: OutlineDraft = {
    kind: 'outline',
    shapeId: object.id,
    nodes,
    followsEdges: followsEdges(kind),
  }
  return {
    draft,
    Options: followsEdges(kind) ? SnapSwitch : undefined,
    canFinish: canBeFinished(drawn),
    click(click) {
      if (isFinishedBy(click, drawn)) return finish()
      return click.isDouble ? undefined : goOn(withClick(drawn, click))
    },
    finish,
    closeLine() {
      object.send({ type: 'CloseOpenLine', payload: { shapeId: object.id } })
      return startNext(kind)
    },
    takeBack: () => (clicks.length > 1 ? goOn(withoutLastClick(drawn)) : drop()),
    cancel: drop,
    goOnAsTwin: (isCurved) => goOn(drawnOnAs(drawn, isCurved)),
    /** What was begun stays in the design to be completed; a single node would only be a ghost there. */
    putAway() {
      if (nodes.length < 2) dropDrawn(drawn)
    },
    designChanged({ shapes }) {
      if (object.isGone(shapes)) return startNext(kind)
      const shape = shapes.find(({ id }) => id === object.id)
      const now = shape ? drawnWhereItIs(drawn, shape.points) : drawn
      if (now !== drawn) return goOn(now)
    },
  }
}
