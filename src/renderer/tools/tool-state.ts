import type { DesignDocument } from '../../shared/document/design-document'
import type { CanvasClick, DraggedFrame, GhostOutline, ToolDrags } from './canvas-input'
import type { Draft } from './draft'
import type { ToolId } from './tool-table'

/** The state that follows, or a tool to take up instead. Nothing: all stays as it is. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler that changes nothing needs no return
export type Next = ToolState | ToolId | void

/**
 * What the user is doing with the tool in hand. A state never changes: it answers what the user does with the state
 * that follows, and has only the handlers that it needs.
 */
export interface ToolState extends Partial<ToolDrags<Next>> {
  readonly draft?: Draft
  /** Why the last click did nothing, or what came of the last work. */
  readonly note?: string | null
  click?(click: CanvasClick): Next
  doubleClick?(click: CanvasClick): Next
  ghost?(frame: DraggedFrame): readonly GhostOutline[]
  /** Enter. */
  finish?(): Next
  /** Joins the ends of the line that is being drawn. */
  closeLine?(): Next
  /** Escape. */
  cancel?(): Next
  /** Backspace and undo: drops the last click. Nothing when there is none. */
  takeBack?(): Next
  /** Delete, and Backspace where no click can be dropped. */
  remove?(): Next
  /** Z and X, for a tool that lays straight and curved nodes side by side. */
  curve?(on: boolean): Next
  /** The state with which another tool goes on with what was begun. */
  handOver?(tool: ToolId): ToolState | null
  /** Another tool was taken up that doesn't go on. */
  putAway?(): void
  /** After every change of the design, the tool's own ones too. */
  designChanged?(design: DesignDocument): Next
}
