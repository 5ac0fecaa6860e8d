// What the thread for recovery copies does. It keeps each design as it was told last, so that it has to be told only what
// changed, and packs the pictures anew only when there is another one.
import { createHash } from 'node:crypto'
import { zipSync } from 'fflate'
import type { DesignDocument } from '../../shared/document/design-document'
import { type DesignUpdate, updatedDesign } from '../../shared/document/edits/design-update'
import { pictureBytes } from './embedded-picture'
import { packDesign } from './pack-design'

export interface PackedCopy {
  readonly design: Uint8Array
  /** The archive of its pictures; null when the one that was packed before has them all. */
  readonly pictures: Uint8Array | null
}

/** The entries of pictures, by their data URLs. */
type Entries = ReadonlyMap<string, string>

interface Copy {
  readonly design: DesignDocument
  /** Of the pictures that the design had when it was packed last. */
  readonly packed: Entries
  /** Of all that lie in the archive. */
  readonly archived: Entries
}

const copies = new Map<string, Copy>()

/** Always the same for a picture: whoever died between writing the pictures and the design has left a copy that finds them. */
const entryName = (dataUrl: string, type: string) =>
  `picture-${createHash('sha256').update(dataUrl).digest('hex').slice(0, 24)}.${type}`

/** Begins anew with a design of which nothing is on disk. */
export function beginCopy(key: string, update: DesignUpdate): void {
  copies.set(key, { design: updatedDesign(null, update), packed: new Map(), archived: new Map() })
}

export function updateCopy(key: string, update: DesignUpdate): void {
  const copy = knownCopy(key)
  copies.set(key, { ...copy, design: updatedDesign(copy.design, update) })
}

export async function packCopy(key: string): Promise<PackedCopy> {
  const { design, packed, archived } = knownCopy(key)
  const shown = new Map<string, string>()
  const file = await packDesign(design, (dataUrl, type) => {
    const entry = shown.get(dataUrl) ?? archived.get(dataUrl) ?? entryName(dataUrl, type)
    shown.set(dataUrl, entry)
    return entry
  })
  const hasAll = [...shown.keys()].every((dataUrl) => archived.has(dataUrl))
  // Until the new design is on disk, the one before has to find its pictures, too.
  const pictures = hasAll ? archived : new Map([...packed, ...shown])
  copies.set(key, { design, packed: shown, archived: pictures })
  return { design: file, pictures: hasAll ? null : picturesArchive(pictures) }
}

export function forgetCopy(key: string): void {
  copies.delete(key)
}

function knownCopy(key: string): Copy {
  const copy = copies.get(key)
  if (!copy) throw new Error('Nobody has told of this design.')
  return copy
}

const picturesArchive = (pictures: Entries): Uint8Array =>
  zipSync(Object.fromEntries([...pictures].map(([dataUrl, entry]) => [entry, pictureBytes(dataUrl)])), {
    level: 0,
  })
