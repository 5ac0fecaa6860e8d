// What changed between two states of a design. The main process sends this instead of the design, so that an edit costs
// what it changed, pictures travel once, and the window keeps its record of every object that stayed as it was.
import { joinedPieces, type ListPiece, listPieces, newItems } from '../../list-pieces'
import type { DesignDocument } from '../design-document'
import type { Shape } from '../shape'

export interface DesignUpdate {
  /** The objects in sewing order; absent when the list is the same. */
  readonly shapes?: readonly ListPiece<Shape>[]
  /** The other fields that changed; null stands for one that is gone. */
  readonly fields: { readonly [K in Exclude<keyof DesignDocument, 'shapes'>]?: DesignDocument[K] | null }
}

export function designUpdate(before: DesignDocument | null, after: DesignDocument): DesignUpdate {
  const fields: Record<string, unknown> = {}
  const old: Partial<DesignDocument> = before ?? {}
  for (const key of new Set([...Object.keys(old), ...Object.keys(after)]) as Set<keyof DesignDocument>) {
    if (key !== 'shapes' && old[key] !== after[key]) fields[key] = after[key] ?? null
  }
  if (before?.shapes === after.shapes) return { fields }
  return { shapes: listPieces(before?.shapes ?? [], after.shapes), fields }
}

export function updatedDesign(before: DesignDocument | null, update: DesignUpdate): DesignDocument {
  const after: Record<string, unknown> = { ...before, ...update.fields }
  // Only the picture is null when there is none; every other field is then absent.
  for (const key in after) if (after[key] === null && key !== 'sourceImage') delete after[key]
  if (update.shapes) after.shapes = joinedPieces(before?.shapes ?? [], update.shapes)
  return after as unknown as DesignDocument
}

/** The objects that are new or changed. */
export const arrivedShapes = ({ shapes = [] }: DesignUpdate): readonly Shape[] => newItems(shapes)
