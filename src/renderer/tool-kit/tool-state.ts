import type { ComponentType, ReactNode } from 'react'
import type { DesignDocument } from '../../shared/document/design-document'
import type { Vector } from '../../shared/geometry/vector'
import type { Draft } from './draft'
import type { Drag } from './drag'
import type { CanvasClick, CanvasPointer } from './pointer'
import type { ToolId } from './tool-id'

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
  /** What is being placed, in place of the tool's own name and icon. */
  readonly title?: { name(): string; readonly picture: ReactNode }
  /** Its settings in the dock, beside the hints. */
  readonly Options?: ComponentType
  /** What is gathered makes something as it is: the dock offers to finish it. Absent while nothing is gathered. */
  readonly canFinish?: boolean
  /** The pointer's shape over something that can be taken there, as a handle. */
  grip?(pointer: CanvasPointer): string | null
  /** What a press begins; null leaves it to the click that may follow. */
  press?(pointer: CanvasPointer): Drag | null
  click?(click: CanvasClick): Next
  doubleClick?(click: CanvasClick): Next
  /** The node that a right click is meant for: the menu is about it then. */
  nodeAt?(pointer: CanvasPointer): number | null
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
  /** X and Z, for a tool that lays curved and straight nodes side by side. */
  curve?(on: boolean): Next
  /** The curved or the straight twin of its tool was taken up, and goes on with what was begun. */
  goOnAsTwin?(isCurved: boolean): ToolState
  /** What a right click goes over to, for a tool without a twin. */
  readonly swap?: { words(): { name: string; hint: string }; apply(): Next }
  /** Another tool was taken up that doesn't go on. */
  putAway?(): void
  /** Everything in the design moved at once: what is gathered goes along. */
  designMoved?(by: Vector): Next
  /** After every change of the design, the tool's own ones too. */
  designChanged?(design: DesignDocument): Next
}
