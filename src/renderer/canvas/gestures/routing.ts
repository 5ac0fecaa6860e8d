// What a press starts. The first row that applies decides: whoever adds a gesture adds it at its place in this order.
import type { ToolId } from '../../tools'

export type GestureKind =
  | 'pan'
  | 'place'
  | 'measure'
  | 'sketch'
  | 'corner'
  | 'directionLine'
  | 'rotate'
  | 'resize'
  | 'node'
  | 'move'
  | 'marquee'

/** Looked for only when it decides. */
export interface UnderPointer {
  /** The topmost object. */
  readonly object: string | null
  /** One of the selected objects, within the box of the selection. */
  readonly isOnSelection: boolean
  readonly rotateHandle: boolean
  readonly resizeHandle: boolean
  /** A node of the one selected object. */
  readonly node: number | null
  /** The handle of a corner, and the end of a direction line, while their tools are in hand. */
  readonly cornerHandle: boolean
  readonly directionEnd: boolean
}

export interface Press {
  readonly button: 'primary' | 'middle' | 'secondary'
  readonly isSpaceHeld: boolean
  readonly alt: boolean
  readonly tool: ToolId | null
  /** The next hole is dragged out in a ready shape. */
  readonly isHolePreset: boolean
  readonly under: UnderPointer
}

/** Null when the press starts nothing: the click that may follow is what counts. */
export function gestureOf({
  button,
  isSpaceHeld,
  alt,
  tool,
  isHolePreset,
  under,
}: Press): GestureKind | null {
  if (button === 'middle' || (button === 'primary' && isSpaceHeld)) return 'pan'
  if (button !== 'primary' || !tool) return null
  const isSelect = tool === 'select'
  const choosesObjects = isSelect || tool === 'reshape'
  if (alt && !choosesObjects && under.object !== null) return null

  if (tool === 'presetShape' || (tool === 'hole' && isHolePreset)) return 'place'
  if (tool === 'measure') return 'measure'
  if (tool === 'freehandShape' || tool === 'freehandLine') return 'sketch'
  if (tool === 'corners') return under.cornerHandle ? 'corner' : null
  if (tool === 'stitchDirection') return under.directionEnd ? 'directionLine' : null
  if (!choosesObjects) return null

  if (isSelect && under.rotateHandle) return 'rotate'
  // A press on the body of a small selection moves it, even where a handle would be in reach.
  if (isSelect && under.resizeHandle && !under.isOnSelection) return 'resize'
  if (under.node !== null) return 'node'
  if (under.object !== null) return 'move'
  return isSelect ? 'marquee' : null
}

/** These go on while the pointer is elsewhere, until the button is let go; the others end where it left the canvas. */
const GOES_ON_OUTSIDE: ReadonlySet<GestureKind> = new Set(['measure', 'sketch', 'corner'])

export const endsOutside = (kind: GestureKind): boolean => !GOES_ON_OUTSIDE.has(kind)
