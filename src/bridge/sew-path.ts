import type { CompactInsert } from '../shared/tracing/digitize-traced-image'
import { request } from './operation'

/** Tools that look for a better sewing path. */
export type SewPathTool = 'smartPath' | 'autoBranch' | 'optimizeColours'

/** How a design sews. */
export interface SewPathFigures {
  readonly colourChanges: number
  /** Cuts of the thread, those at a change of colour too. */
  readonly trims: number
  /** What the needle goes without sewing. */
  readonly jumpMm: number
  /** Hidden stitches from one object to the next. */
  readonly travelMm: number
  readonly stitches: number
}

/** What a tool has done: before and after are equal when it found nothing better. */
export interface SewPathReport {
  readonly tool: SewPathTool
  readonly before: SewPathFigures
  readonly after: SewPathFigures
  readonly isUnchanged: boolean
  /** Auto-Branch only: how many branches there are, and the objects in them. */
  readonly branches?: number
  readonly objects?: number
}

export type SewPathAnswer =
  | { readonly ok: true; readonly report: SewPathReport }
  | { readonly ok: false; readonly error: string; readonly isStopped?: true }

/** Objects that were just made of a picture. */
export interface FreshArtwork {
  /** All that were in the design before them. */
  readonly earlierIds: readonly string[]
  readonly compactInserts?: readonly CompactInsert[]
}

export const sewPathOperations = {
  /** Changes the design in one step that can be undone. Auto-Branch takes the selected objects, or all without any. */
  sewPath: request<(tool: SewPathTool, selection: readonly string[], tabId: string) => SewPathAnswer>(),
  /** Puts new artwork in order, and finds a better path where its thread would be cut too often. */
  finishArtwork: request<(artwork: FreshArtwork, tabId: string) => void>(),
  /** Ends the tool that works on a design; the design stays as it is. */
  stopSewPath: request<(tabId: string) => void>(),
}
