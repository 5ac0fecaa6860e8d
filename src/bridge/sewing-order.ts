import type { CompactInsert } from '../shared/tracing/digitize-traced-image'
import { request } from './operation'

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

export interface OrderWishes {
  readonly strategy?: 'centreOut'
  readonly compactInserts?: readonly CompactInsert[]
}

export type OrderAnswer = {
  readonly ok: boolean
  readonly error?: string
  readonly centreOut?: CentreOutReport
}

export const sewingOrderOperations = {
  /** Without a tab id the design in front is meant; one that names a closed design is refused. */
  optimizeSewingOrder: request<(wishes?: OrderWishes | null, tabId?: string | null) => OrderAnswer>(),
}
