// What a family of stitches gets to sew.
import type { CornerSettings } from '../../src/shared/document/settings/corner-settings'
import type { Point } from '../../src/shared/geometry/point'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import type { BodySettings, LineSettings } from './body-settings'
import type { FlatRegion } from './flat-region'
import type { Ground } from './ground'
import type { LineColumn } from './rows/direction-lines'
import type { SewnObject } from './sewn-object'
import type { Thread } from './thread'

/** The body of a block. */
export interface Body {
  shape: SewnRecord
  settings: BodySettings
  /** The area to sew: smoothed, its corners shaped, without holes and covered parts unless the type sews over them. */
  region: FlatRegion
  /** Sewing goes on where this thread is; without a stitch yet, the family chooses where it begins. */
  thread: Thread
  /** The column of direction lines that turns the rows; only fills and satins have one. */
  turned?: LineColumn
  /** For runs from one part of a pattern to another. */
  ground: Ground
  /** What turns out while it is sewn. */
  found: Pick<SewnObject, 'patternLeftOut'>
  /** Where sewing has to end; absent leaves the choice to the family. */
  exit?: Point
}

/** Sews the cover of a block. The under-sew is laid already. */
export type RegionFamily = (body: Body) => void

/**
 * A line to sew along: the path of a line object, or a contour of a block, which then lies to the right of it on screen.
 */
export interface Line {
  /** A closed line doesn't repeat its first point. It is sewn from there, round, and back to it. */
  points: readonly Point[]
  closed: boolean
  /** The vertices at which a band has to turn; the first and the last point are none. */
  corners: readonly LineCorner[]
  settings: LineSettings
  thread: Thread
  /** Absent where nobody asks. */
  found?: Body['found']
}

export interface LineCorner {
  index: number
  /** In degrees; the interior angle is 180 less this. */
  turn: number
  settings: CornerSettings
}

export type LineFamily = (line: Line) => void
