/*
 * Lets direction lines be added, picked, moved and removed on one object. The handlers return the
 * next state at once, while the change itself waits its turn in a command series and reads the
 * design anew. After a line is added, the state is set a second time to select it, unless the
 * draft has moved on by then.
 */
import type { DirectionLine, Shape } from '../../../shared/document/shape'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { segmentDistance } from '../../../shared/geometry/segment'
import { commandSeries, readDesign } from '../../document/command-series'
import { getDesign } from '../../document/open-designs'
import { getDraft, setToolState } from '../hand'
import type { ToolState } from '../tool-state'
import { choosingObject, objectChosen } from './choosing-object'

const LINE_REACH_PX = 6
/** Document units: a shorter line is a click that was made twice. */
const SHORTEST_LINE = 2

/**
 * What is left out counts as empty, so passing only shapeId clears the open line, the selection
 * and the note.
 */
interface Lines {
  readonly shapeId: string
  readonly lineStart?: Point | null
  readonly selectedLine?: number | null
  readonly note?: string
}

/** Lines are laid across an object, from A to B; its stitches run along them. */
export function placingLines(state: Lines): ToolState {
  const { shapeId, lineStart = null, selectedLine = null, note } = state
  return {
    draft: { kind: 'stitchDirection', shapeId, lineStart, selectedLine },
    note,
    click({ point, pixel, alt, shapeId: hit }) {
      if (alt) {
        const isOther = hit !== null && hit !== shapeId
        // A refusal brings back the present state with the reason, its open line included.
        return isOther ? objectChosen(hit, (refusal) => placingLines({ ...state, note: refusal })) : undefined
      }
      if (lineStart) {
        // Too short a line is not added; the start stays and waits for another click.
        if (pointDistance(lineStart, point) < SHORTEST_LINE) return
        changeLines(shapeId, (lines) => [...lines, { a: lineStart, b: point }], 'last')
        return placingLines({ shapeId })
      }
      // The reach is scaled by `pixel`: at 0.5, a line is hit within 3 units. Of several in reach,
      // the first in the list is taken.
      const line = linesOf(shapeId).findIndex(
        ({ a, b }) => segmentDistance(a, b, point) <= LINE_REACH_PX * pixel,
      )
      return line < 0
        ? placingLines({ shapeId, lineStart: point })
        : placingLines({ shapeId, selectedLine: line })
    },
    moveDirectionLine(line, end, point) {
      changeLines(shapeId, (lines) => lines.map((old, i) => (i === line ? { ...old, [end]: point } : old)))
      // The moved line ends up selected, and a line that was open is dropped.
      return placingLines({ shapeId, selectedLine: line })
    },
    remove() {
      if (selectedLine === null) return
      changeLines(shapeId, (lines) => lines.toSpliced(selectedLine, 1))
      return placingLines({ shapeId })
    },
    finish: () => 'select',
    // An open or selected line is let go first; a further cancel leaves the tool.
    cancel: () => (lineStart || selectedLine !== null ? placingLines({ shapeId }) : 'select'),
    takeBack: () => (lineStart ? placingLines({ shapeId }) : undefined),
    designChanged({ shapes }) {
      if (!shapes.some(({ id }) => id === shapeId)) return choosingObject()
    },
  }
}

type ObjectLines = readonly DirectionLine[]

const linesIn = (shapes: readonly Shape[], shapeId: string): ObjectLines =>
  shapes.find(({ id }) => id === shapeId)?.directionLines ?? []

/**
 * Reads the open design directly, since a click needs its answer at once; changeLines waits for
 * readDesign instead.
 */
const linesOf = (shapeId: string) => linesIn(getDesign().shapes, shapeId)

/** Changes the lines as they are once every earlier change is done. */
function changeLines(shapeId: string, change: (lines: ObjectLines) => ObjectLines, select?: 'last'): void {
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const lines = change(linesIn((await readDesign(tabId)).shapes, shapeId))
    // When the last line is removed, null is sent and not an empty list.
    const directionLines = lines.length ? lines : null
    await send({ type: 'SetDirectionLines', payload: { shapeId, directionLines } })
    // The draft may have changed during the wait. Selecting the new line would throw away a start
    // placed meanwhile for the next one, so that case is left alone.
    const draft = getDraft()
    if (!select || draft?.kind !== 'stitchDirection' || draft.shapeId !== shapeId || draft.lineStart) return
    setToolState(placingLines({ shapeId, selectedLine: lines.length - 1 }))
  })
}
