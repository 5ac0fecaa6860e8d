// What the canvas tells the tool in hand. The canvas finds out what lies under the pointer and follows its drags; what
// comes of them is the tool's business. All places are in document units.
import type { Point } from '../../shared/geometry/point'
import type { Corner } from './corners/corner-radius'

export interface PointerKeys {
  readonly shift: boolean
  readonly alt: boolean
  /** Ctrl, or Cmd. */
  readonly ctrl: boolean
}

/** A press and release of the primary button at one place. */
export interface CanvasClick extends PointerKeys {
  readonly point: Point
  /** Document units in a pixel of the screen. */
  readonly pixel: number
  /** The second press of a double click. */
  readonly isDouble: boolean
  /** The object under the pointer. */
  readonly shapeId: string | null
  /** The node under the pointer, of the one selected object. */
  readonly node?: number | null
  /** The place on that object's outline under the pointer, and the node before it. */
  readonly edge?: { readonly afterIndex: number; readonly point: Point } | null
  /** The corners whose handle lies under the pointer while Corners is in hand. */
  readonly corners?: readonly Corner[]
}

/** A press that was dragged out to a frame; without `isDrag` it stayed in its place. */
export interface DraggedFrame {
  readonly from: Point
  readonly to: Point
  readonly shift: boolean
  readonly isDrag: boolean
}

/** An outline that is shown while it is dragged out. */
export interface GhostOutline {
  readonly points: readonly Point[]
  readonly isOpen?: boolean
}

/** What comes of the drags that only some tools have a use for. */
export interface ToolDrags<Result> {
  /** Every place that the pointer came through while it drew. */
  stroke(points: readonly Point[]): Result
  /** A shape in the size that the user drags out. */
  place(frame: DraggedFrame): Result
  /** The handle of these corners was dragged. */
  cornerRadius(corners: readonly Corner[], radiusMm: number): Result
  /** An end of one of the object's direction lines was dragged. */
  moveDirectionLine(line: number, end: 'a' | 'b', point: Point): Result
}

/** `canvasInput` (tools/index.ts) is the one there is. What the tool in hand has no use for does nothing. */
export interface CanvasInput extends ToolDrags<void> {
  click(click: CanvasClick): void
  doubleClick(click: CanvasClick): void
  /** What `place` would make of the frame as it is now. */
  ghost(frame: DraggedFrame): readonly GhostOutline[]
  moveShapes(ids: readonly string[], dx: number, dy: number): void
  /** What a frame drawn over an empty spot holds. */
  marquee(ids: readonly string[], keys: Pick<PointerKeys, 'shift'>): void
  moveNode(shapeId: string, node: number, point: Point): void
}
