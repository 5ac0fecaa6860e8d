// What the canvas tells the tool in hand. The canvas finds out what lies under the pointer and follows its drags; what
// comes of them is the tool's business. All places are in document units.
import type { Point } from '../../shared/geometry/point'
import type { Corner } from '../editing/corner-radius'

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

/** The functions that `canvasInput` (tools/index.ts) offers. Those that a tool has no use for do nothing. */
export interface CanvasInput {
  click(click: CanvasClick): void
  doubleClick(click: CanvasClick): void
  /** The sketch tools: every place the pointer came through. */
  stroke(points: readonly Point[]): void
  /** The objects that were dragged. */
  moveShapes(ids: readonly string[], dx: number, dy: number): void
  /** What a frame drawn over an empty spot holds. */
  marquee(ids: readonly string[], keys: Pick<PointerKeys, 'shift'>): void
  moveNode(shapeId: string, node: number, point: Point): void
  /** The handle of these corners was dragged. */
  cornerRadius(corners: readonly Corner[], radiusMm: number): void
  /** An end of one of the object's direction lines was dragged. */
  moveDirectionLine(line: number, end: 'a' | 'b', point: Point): void
}
