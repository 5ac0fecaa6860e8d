// What `resources/faces/manifest.json` says of the faces that ship, and the path by which designs name each of them.
import type { FontKind } from './font-kinds'

/** One family; the manifest also says what each was made from. */
export interface FaceEntry {
  /** Its folder. */
  readonly key: string
  readonly status: string
  readonly qdlName: string
  readonly category?: FontKind
  /** The variants of a family drawn for thread; an outline face has none. */
  readonly drawn?: readonly string[]
}

export interface FaceManifest {
  readonly faces: readonly FaceEntry[]
}

export interface ShippedFace {
  readonly path: string
  readonly family: string
  readonly style: string
  readonly category?: FontKind
  /** Beside the manifest. */
  readonly file: string
}

export const shippedFaces = ({ faces }: FaceManifest): ShippedFace[] =>
  faces
    .filter(({ status }) => status === 'kept')
    .flatMap(({ key, qdlName: family, drawn, category }): ShippedFace[] => {
      const kind = category && { category }
      if (!drawn)
        return [{ path: `qdlo:${key}`, family, style: 'Plain', file: `${key}/letters.woff2`, ...kind }]
      return drawn.map((style) => ({
        path: `quendle://${family}#${style}`,
        family,
        style,
        file: `${key}/${style}.txt`,
        ...kind,
      }))
    })
