// The compute thread keeps the objects of the design that it joined last: after an edit it is handed only what is new.
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { joinedPieces, type ListPiece } from '../list-pieces'
import { type SewnTogether, sewnTogether } from './sewn-together'
import type { StitchedObject } from './stitched-object'

interface KeptObjects {
  readonly number: number
  readonly objects: readonly StitchedObject[]
}

let kept: KeptObjects | null = null

export interface PieceNumbers {
  /** Of the list that the pieces were cut from; absent when all objects come. */
  readonly before?: number
  /** Under which the objects are kept for the next call; absent when they aren't. */
  readonly keepAs?: number
}

/** Null when the thread doesn't have the list before: it may have been started anew. */
export function sewnPieces(
  pieces: readonly ListPiece<StitchedObject>[],
  settings: ConnectorSettings,
  numbers: PieceNumbers = {},
): SewnTogether | null {
  const objects = keepPieces(pieces, numbers)
  return objects && sewnTogether(objects, settings)
}

/** The objects that the pieces make, which aren't joined yet. */
export function keepPieces(
  pieces: readonly ListPiece<StitchedObject>[],
  { before, keepAs }: PieceNumbers,
): readonly StitchedObject[] | null {
  if (before !== undefined && kept?.number !== before) return null
  const objects = joinedPieces(before === undefined ? [] : kept!.objects, pieces)
  if (keepAs !== undefined) kept = { number: keepAs, objects }
  return objects
}
