// Lines are laid across an object, from A to B; its stitches run along them.

import { type Point, pointDistance } from '../../../shared/geometry/point'
import { segmentDistance } from '../../../shared/geometry/segment'
import { vectorSum } from '../../../shared/geometry/vector'
import { isParting } from '../../../shared/sewing/direction-lines'
import { getDesign } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { getDraft, setToolState } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import type { CanvasPointer } from '../../tool-kit/pointer'
import type { ToolState } from '../../tool-kit/tool-state'
import { getCanvas } from '../../view/canvas-handle'
import { shownObjects } from '../../view/shown-objects'
import { changeLines, linesIn } from './change-lines'
import { draggingEnd } from './dragging-end'
import { type LineEnd, lineEndAt } from './line-ends'
import { directionRefusal } from './refusal'

const LINE_REACH_PX = 6
/** Document units: a shorter line is a click that was made twice. */
const SHORTEST_LINE = 2

/**
 * The marks and hints read the tool's progress from here. While shapeId is null, the other two are
 * null as well.
 */
export interface DirectionDraft {
  readonly kind: 'stitchDirection'
  readonly shapeId: string | null
  /** Where the line starts whose end is still to come. */
  readonly lineStart: Point | null
  /**
   * Index in the object's full list of lines, partings counted.
   */
  readonly selectedLine: number | null
}

/** Takes up the tool for one object. */
export function directStitches(shapeId: string): void {
  // takingUpDirection starts from the selection, so the object has to be selected before the tool
  // is armed.
  setSelection([shapeId])
  armTool('stitchDirection')
  getCanvas()?.focus()
}

/** The one selected object is the chosen one, when it takes lines. */
export function takingUpDirection(): ToolState {
  const selection = getSelection()
  // The callback drops the reason, so a selected object that takes no lines leads to the choice of
  // an object without a note.
  return (selection.length === 1 && objectChosen(selection[0], () => choosingObject())) || choosingObject()
}

/** No object is chosen yet whose stitches are to be turned. */
function choosingObject(note: string | null = null): ToolState {
  const draft: DirectionDraft = {
    kind: 'stitchDirection',
    shapeId: null,
    lineStart: null,
    selectedLine: null,
  }
  return {
    draft,
    note,
    // A refused object leads back to this state, with the reason as its note.
    click: ({ shapeId }) => (shapeId === null ? undefined : objectChosen(shapeId, choosingObject)),
    finish: () => 'select',
    cancel: () => 'select',
  }
}

/**
 * Selects the object and goes on to its lines, or returns what `refused` makes of the reason. An
 * id that is no longer in the design gives undefined, and the selection stays.
 */
function objectChosen(shapeId: string, refused: (why: string) => ToolState): ToolState | undefined {
  const shape = getDesign().shapes.find(({ id }) => id === shapeId)
  const why = shape && directionRefusal(shape)
  if (!shape || why) return why ? refused(why) : undefined
  setSelection([shapeId])
  return layingLines({ shapeId })
}

/**
 * A field left out counts as empty, so layingLines({ shapeId }) drops the open line, the selected
 * line and the note at once.
 */
interface Lines {
  readonly shapeId: string
  readonly lineStart?: Point | null
  readonly selectedLine?: number | null
  readonly note?: string
}

/**
 * The handlers work on the values this state was made with and return the next state. Changes to
 * the design go through changeLines, which finishes later than the handler.
 */
function layingLines(state: Lines): ToolState {
  const { shapeId, lineStart = null, selectedLine = null, note } = state
  const draft: DirectionDraft = { kind: 'stitchDirection', shapeId, lineStart, selectedLine }
  return {
    draft,
    note,
    grip: (pointer) => (endUnder(shapeId, pointer) ? 'grab' : null),
    press(pointer) {
      const held = endUnder(shapeId, pointer)
      // Away from an end this is null, and no drag is made.
      return held && draggingEnd(pointer, held, moveEnd)
    },
    click({ point, aim, alt, isDouble, shapeId: hit }) {
      // The second click of a double click would otherwise count as a step of its own and could
      // start another line.
      if (isDouble) return
      if (alt) {
        const isOther = hit !== null && hit !== shapeId
        // When the other object refuses, the present state comes back with the reason, and an open
        // line is kept.
        return isOther ? objectChosen(hit, (refusal) => layingLines({ ...state, note: refusal })) : undefined
      }
      if (lineStart) {
        // From (0, 0) to (1, 1) is about 1.4, less than 2, so the line stays open and waits for
        // another click.
        if (pointDistance(lineStart, point) < SHORTEST_LINE) return
        addLine(shapeId, lineStart, point)
        // Nothing is selected yet; addLine does that once the line is saved and its index is
        // known.
        return layingLines({ shapeId })
      }
      // Partings can't be picked, but they are not filtered out beforehand, so the index found
      // still fits the full list that `remove` works on.
      const line = linesIn(getDesign().shapes, shapeId).findIndex(
        (line) => !isParting(line) && segmentDistance(line.a, line.b, point) <= LINE_REACH_PX * aim,
      )
      return line < 0
        ? layingLines({ shapeId, lineStart: point })
        : layingLines({ shapeId, selectedLine: line })
    },
    remove() {
      if (selectedLine === null) return
      changeLines(shapeId, (lines) => lines.toSpliced(selectedLine, 1))
      return layingLines({ shapeId })
    },
    finish: () => 'select',
    // The first cancel drops the open line or the selected one, the next leaves the tool.
    cancel: () => (lineStart || selectedLine !== null ? layingLines({ shapeId }) : 'select'),
    takeBack: () => (lineStart ? layingLines({ shapeId }) : undefined),
    // The start of an open line is not part of the design yet, so it has to be shifted here to
    // stay in its place on the object.
    designMoved: (by) =>
      lineStart ? layingLines({ ...state, lineStart: vectorSum(lineStart, by) }) : undefined,
    designChanged({ shapes }) {
      // Without its object the state has nothing to work on, so an object must be chosen anew.
      if (!shapes.some(({ id }) => id === shapeId)) return choosingObject()
    },
  }
}

const directionDraft = () => draftOf<DirectionDraft>(getDraft(), 'stitchDirection')

/** The new line is selected, unless the user is at the next one by then. */
function addLine(shapeId: string, a: Point, b: Point): void {
  changeLines(
    shapeId,
    (lines) => [...lines, { a, b }],
    (count) => {
      // Read only when the change is done. If a third line was added, count is 3 and the new line
      // has index 2.
      const draft = directionDraft()
      if (draft?.shapeId === shapeId && !draft.lineStart)
        setToolState(layingLines({ shapeId, selectedLine: count - 1 }))
    },
  )
}

/**
 * Searches the shown objects only. lineEndAt divides its reach by the scale, so passing 1 / aim
 * multiplies it: at an aim of 0.5, 8 becomes 4.
 */
function endUnder(shapeId: string, { point, aim }: CanvasPointer): LineEnd | null {
  const shape = shownObjects().find(({ id }) => id === shapeId)
  return shape ? lineEndAt(shape, point, 1 / aim) : null
}

/** Another tool may have been taken up while the end was dragged: then it stays where it was. */
function moveEnd({ line, end }: LineEnd, at: Point): void {
  const shapeId = directionDraft()?.shapeId
  if (!shapeId) return
  changeLines(shapeId, (lines) => lines.map((old, i) => (i === line ? { ...old, [end]: at } : old)))
  setToolState(layingLines({ shapeId, selectedLine: line }))
}
