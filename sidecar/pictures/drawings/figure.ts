import { Path2D } from '@napi-rs/canvas'
import type { Transform } from '../../../src/shared/geometry/transform'
import type { Colour } from './paints'
import { plainStyle, type Style } from './styles'
import type { Viewport } from './transforms'

/** One path as a drawing paints it. */
export interface Figure {
  readonly path: Path2D
  /** From the path's own units to those of the drawing. */
  readonly transform: Transform
  readonly style: Style
  readonly fill: Colour | null
  readonly stroke: Colour | null
  /** Of the fill and the stroke together. */
  readonly opacity: number
  /** Only what lies inside all of them is seen. */
  readonly clips: readonly Clip[]
  /** It is drawn blurred: a light, or a shadow. */
  readonly isSoft?: true
  /** The outermost one. */
  readonly layer?: Layer
}

/** A clear group. Its figures hide one another as if it were opaque, and what lies below shows through all of them together. */
export interface Layer {
  readonly opacity: number
}

export interface Clip {
  readonly figures: readonly Figure[]
  /** Shows what lies under its light figures, and not what lies under dark ones. */
  readonly isMask?: true
  /** A mask whose figures show what lies under them in whatever colour they are. */
  readonly isByOpacity?: true
}

const BLACK: Colour = { hex: '#000000', opacity: 1 }

export const pathClip = (path: Path2D, transform: Transform, style = plainStyle): Clip => ({
  figures: [{ path, transform, style, fill: BLACK, stroke: null, opacity: 1, clips: [] }],
})

/** Cuts off what reaches beyond the edge of a viewport. */
export function edgeClip({ x, y, width, height }: Viewport, transform: Transform): Clip {
  const path = new Path2D()
  path.rect(x, y, width, height)
  return pathClip(path, transform)
}
