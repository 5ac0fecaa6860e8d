/**
 * What the tool in hand has gathered and not yet made an object of. Each tool has a type of its own for it, which stands in
 * its folder.
 */
export interface Draft {
  readonly kind: string
  /** The object that it is for. */
  readonly shapeId?: string | null
}

/** The draft, if it is one of that kind. */
export const draftOf = <Kind extends Draft>(draft: Draft | null, kind: Kind['kind']): Kind | null =>
  draft?.kind === kind ? (draft as Kind) : null
