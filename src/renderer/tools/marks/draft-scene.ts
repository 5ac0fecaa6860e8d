import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import type { Draft } from '..'
import type { CornerDrag } from '../corners/dragging-corner'
import type { CanvasPointer } from '../drag'

export type DraftOf<Kind extends Draft['kind']> = Extract<Draft, { kind: Kind }>

/** What lies round a draft and decides how it is drawn. */
export interface DraftScene {
  /** Where the next click would be; null while the pointer is elsewhere, or drags something. */
  readonly cursor: Point | null
  readonly pointer: CanvasPointer | null
  readonly shapes: readonly Shape[]
  readonly selected: readonly Shape[]
  readonly corner: CornerDrag | null
  readonly accent: string
}
