// The design file as it is written: a zip archive with the design as a JSON manifest, its pictures and a thumbnail.
import { setImmediate as nextTurn } from 'node:timers/promises'
import { type Zippable, zipSync } from 'fflate'
import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { withHaltsTold } from '../../shared/document/halts'
import { isOfPhoto } from '../../shared/document/placed-records'
import { log } from '../log'
import { buildThumbnailSvg, outlineThumbnailAhead } from './design-thumbnail'
import { photoType, pictureBytes, sourceImageType } from './embedded-picture'
import { QNDL_FORMAT_VERSION } from './format-version'

export const MANIFEST = 'manifest.json'
const QNDL_THUMB_FILE = 'thumbnail.svg'

interface DesignFileManifest {
  formatVersion: number
  savedAt: string
  /** Older versions left it to the machine's part to find where fabric is laid. */
  hasHalts: true
  /** Without its pictures, which are entries of their own. */
  document: CopiedDesign
  sourceImageFile?: string
  thumbnailFile?: string
  /** The entries of the photo stitches' pictures, by group. */
  photoStitchFiles?: Record<string, string>
}

/** The machine file that lay over a design. Only recovery copies have it. */
export interface CopiedFile {
  readonly viewedFile?: { readonly filePath: string; readonly openedOver: readonly string[] }
  /** A data URL, kept as pictures are: after a crash another file may be in its place, or none. */
  readonly viewedContent?: string
}

export type CopiedDesign = DesignDocument & CopiedFile

/** Puts a picture into another archive and answers the name of its entry there. */
export type KeepPicture = (dataUrl: string, type: string) => string

/** Large designs take a while: between the parts, the user's other work goes on. */
export async function packDesign(design: CopiedDesign, keepElsewhere?: KeepPicture): Promise<Uint8Array> {
  const entries: Zippable = {}
  const { sourceImage, shapes, laterRecords = [], photoStitches, monograms, viewedContent } = design
  const keep = (stem: string, dataUrl: string, type: string): string => {
    if (keepElsewhere) return keepElsewhere(dataUrl, type)
    entries[`${stem}.${type}`] = pictureBytes(dataUrl)
    return `${stem}.${type}`
  }
  const sourceImageFile = sourceImage && keep('source', sourceImage, sourceImageType(sourceImage))

  // A photo stitch or monogram whose objects are all gone can't be opened again.
  const groups = new Set<unknown>([...shapes, ...laterRecords.map(({ record }) => record)].map(groupOf))
  const photos = photoStitches?.filter(
    (photo) => groups.has(photo.groupId) || shapes.some((shape) => isOfPhoto(shape, photo)),
  )
  const photoStitchFiles: Record<string, string> = {}
  photos?.forEach(({ groupId, image }, i) => {
    photoStitchFiles[groupId] = keep(`photo-stitch-${i + 1}`, image, photoType(image))
  })

  await nextTurn()
  const thumbnail = await drawnThumbnail(design)
  if (thumbnail) entries[QNDL_THUMB_FILE] = [new TextEncoder().encode(thumbnail), { level: 4 }]

  await nextTurn()
  const manifest: DesignFileManifest = {
    formatVersion: QNDL_FORMAT_VERSION,
    savedAt: new Date().toISOString(),
    hasHalts: true,
    document: {
      isTemplate: false,
      ...design,
      shapes: withHaltsTold(shapes),
      sourceImage: null,
      viewedContent: viewedContent && keep('viewed-file', viewedContent, photoType(viewedContent)),
      ...(photos && { photoStitches: photos.map((photo) => ({ ...photo, image: '' })) }),
      ...(monograms && { monograms: monograms.filter(({ groupId }) => groups.has(groupId)) }),
    },
    ...(sourceImageFile && { sourceImageFile }),
    ...(thumbnail && { thumbnailFile: QNDL_THUMB_FILE }),
    ...(photos?.length && { photoStitchFiles }),
  }
  entries[MANIFEST] = await manifestText(manifest)
  await nextTurn()
  return zipSync(entries, { level: 0 })
}

const SHAPES = '\n    "shapes": ['
const BETWEEN = '\n      '

/** The objects are nearly all of it: they are written in turns with all that the process has to do besides. */
async function manifestText(manifest: DesignFileManifest): Promise<Uint8Array> {
  const { document } = manifest
  const others = JSON.stringify({ ...manifest, document: { ...document, shapes: [] } }, null, 2)
  const place = others.indexOf(SHAPES) + SHAPES.length
  const texts = await mappedInTurns(document.shapes, (shape) =>
    Buffer.from(BETWEEN + JSON.stringify(shape, null, 2).replaceAll('\n', BETWEEN)),
  )
  const comma = Buffer.from(',')
  return Buffer.concat([
    Buffer.from(others.slice(0, place)),
    ...texts.flatMap((text, i) => (i ? [comma, text] : text)),
    Buffer.from((texts.length ? '\n    ' : '') + others.slice(place)),
  ])
}

const groupOf = ({ groupId }: { readonly groupId?: unknown }) => groupId

/** A design is saved without its thumbnail rather than not at all. */
async function drawnThumbnail(design: DesignDocument): Promise<string | null> {
  try {
    await outlineThumbnailAhead(design)
    return buildThumbnailSvg(design)
  } catch (error) {
    log.warn('[file] The thumbnail could not be drawn:', error)
    return null
  }
}
