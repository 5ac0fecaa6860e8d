// What a family of stitches gets to sew the body of an object.

import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import type { BodySettings } from './body-settings'
import type { Region } from './region'
import type { Thread } from './thread'

export interface Body {
  shape: Shape
  settings: BodySettings
  /** The area to sew: smoothed, its corners shaped, without holes and covered parts unless the type sews over them. */
  region: Region
  /** Sewing goes on where this thread is; without a stitch yet, the family chooses where it begins. */
  thread: Thread
  /** Where sewing has to end; absent leaves the choice to the family. */
  exit?: Point
}

/** Sews the cover of a region. The under-sew is laid already. */
export type RegionFamily = (body: Body) => void
