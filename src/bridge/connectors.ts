import type { ConnectorSummary } from '../shared/connectors/connector-plan'
import type { ConnectorRuns, HeldStitches } from '../shared/connectors/from-stitches'
import type { SewAttributes } from '../shared/document/sew-attributes'
import type { Box } from '../shared/geometry/box'
import { request } from './operation'

/** What the window holds of a design, by object. */
export type DesignStitches = Readonly<Record<string, HeldStitches>>

/** An object that a digitizer has made a small satin, and how it would be sewn otherwise. */
export interface CompactInsert {
  readonly shapeId: string
  readonly without: SewAttributes
}

/** How a design was rearranged to sew from its centre outward. */
export interface CentreOutReport {
  /** Places in the sewing order that another object has taken. */
  readonly moved: number
  /** Finished objects. */
  readonly objects: number
  readonly colourRuns: number
  readonly colourChangesBefore: number
  readonly colourChangesAfter: number
}

export type OrderAnswer = {
  readonly ok: boolean
  readonly error?: string
  readonly centreOut?: CentreOutReport
}

/** Without a tab id each means the design in front; one that names a closed design is refused. */
export const connectorOperations = {
  /** Null while an object has no entry among the stitches, like the runs. */
  connectorSummary: request<(stitches: DesignStitches, tabId?: string | null) => ConnectorSummary | null>(),
  /** The lines of ties and travels to draw before and after the stitches of each object. */
  connectorRuns:
    request<
      (stitches: DesignStitches, tabId?: string | null) => Readonly<Record<string, ConnectorRuns>> | null
    >(),
  /** The box of everything that is sewn; null when nothing is. */
  sewnExtents: request<(stitches: DesignStitches, tabId?: string | null) => Box | null>(),
  optimizeSewingOrder:
    request<
      (
        wishes?: { strategy?: 'centreOut'; compactInserts?: readonly CompactInsert[] } | null,
        tabId?: string | null,
      ) => OrderAnswer
    >(),
}
