import type { Point } from '../../shared/geometry/point'
import type { CanvasClick } from './canvas-input'
import type { Draft } from './draft'
import type { ToolId } from './tool-table'

/** The state that follows, or a tool to take up instead. Nothing: all stays as it is. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler that changes nothing needs no return
export type Next = ToolState | ToolId | void

/**
 * What the user is doing with the tool in hand. A state never changes: it answers what the user does with the state
 * that follows, and has only the handlers that it needs.
 */
export interface ToolState {
  readonly draft?: Draft
  /** Why the last click did nothing, or what came of the last work. */
  readonly note?: string | null
  click?(click: CanvasClick): Next
  doubleClick?(click: CanvasClick): Next
  stroke?(points: readonly Point[]): Next
  /** Enter. */
  finish?(): Next
  /** Escape. */
  cancel?(): Next
  /** Backspace and undo: drops the last click. Nothing when there is none. */
  takeBack?(): Next
  /** Delete. */
  remove?(): Next
  /** Z and X, for a tool that lays straight and curved nodes side by side. */
  curve?(on: boolean): Next
  /** The state with which another tool goes on with what was begun. */
  handOver?(tool: ToolId): ToolState | null
}
