import type { ConnectorRuns } from '../shared/connectors/connector-runs'
import type { DesignFigures } from '../shared/machine-files/figures'
import type { GeneratedStitches, SewingVerdict } from '../shared/stitches/object-stitches'
import type { StitchRun } from './machine-files'
import { notice, push, request } from './operation'

/** What the user works on is sewn first. */
export interface StitchWishes {
  /** The selected objects. */
  readonly selected: readonly string[]
  /** The window shows or counts the stitches of every object; else the others are sewn once the design rests. */
  readonly all: boolean
}

/** What has become of one object's stitches. */
export type StitchNews = { readonly shapeId: string } & (
  | DrawnStitches
  /** It can't be sewn, and why. */
  | { readonly error: string }
  /** It has changed: what the window holds is out of date, and new stitches will come. */
  | { readonly isAwaited: true }
  /** It was deleted, or is not finished any more. */
  | { readonly isGone: true }
)

export interface DrawnStitches extends GeneratedStitches {
  /** Tells for which outline they were sewn (see `stitchGeomKey`). */
  readonly geomKey: string
}

/** What is sewn of one object, with the ties and the travel that lead to it. */
export interface SewnRun extends StitchRun {
  readonly shapeId: string
}

/** Every needle point of a design as the machine sews it: x, y, x, y … in document units. */
export interface SewnThread {
  readonly stitches: Float64Array
  readonly runs: readonly SewnRun[]
  /** What is sewn until the machine halts. */
  readonly steps: readonly StitchRun[]
  /** Needle points that begin anew: the step to them is not sewn. */
  readonly cuts: readonly number[]
}

/** The id of a tab that was closed is refused. */
export const stitchOperations = {
  /** Has the design in front told whole, to a window that begins to listen. */
  readStitches: notice<() => void>(),
  wishForStitches: notice<(wishes: StitchWishes) => void>(),
  /**
   * The stitches of the design in front, as they come. Every revision of the design is followed by what it has changed,
   * if only by an empty list; a design that comes to the front is told whole.
   */
  onStitches: push<(tabId: string, revision: number, news: readonly StitchNews[]) => void>(),
  /** What the engine says of an object by itself, whatever lies over it; null when it can't be sewn. */
  sewingVerdict: request<(shapeId: string, tabId: string) => SewingVerdict | null>(),

  // These answer once every object is sewn; the last three null when no machine can sew the design.
  /** The lines of ties and travels to draw before and after the stitches of each object. */
  connectorRuns: request<(tabId: string) => Readonly<Record<string, ConnectorRuns>>>(),
  /** The objects that are sewn from their last needle point to their first, where that saves a trim or a travel. */
  sewnBackwards: request<(tabId: string) => readonly string[]>(),
  /** Of the whole design, or of some objects with what joins them. */
  designFigures: request<(tabId: string, shapeIds?: readonly string[]) => DesignFigures | null>(),
  /** Of the whole design, if its objects were sewn in that order. */
  orderFigures: request<(tabId: string, order: readonly string[]) => DesignFigures | null>(),
  sewnThread: request<(tabId: string) => SewnThread | null>(),
}
