// The design file, ".qndl": a zip archive with the design as a JSON manifest, its pictures and a thumbnail. Stitches are
// not in it: they are made from the objects.
import { setImmediate as nextTurn } from 'node:timers/promises'
import { type Zippable, zipSync } from 'fflate'
import type { DesignDocument } from '../../shared/document/design-document'
import { isRecord } from '../../shared/document/is-record'
import { buildThumbnailSvg } from '../../shared/thumbnail/design-thumbnail'
import { mainT } from '../localisation'
import { log } from '../log/log'
import { type DesignArchive, openArchive } from './design-archive'
import { photoType, pictureBytes, pictureDataUrl, sourceImageType } from './embedded-picture'
import { QNDL_FORMAT_VERSION } from './format-version'
import { type DesignDamage, designFromStored } from './stored-design'
import { writeWholeFile } from './write-file'

const MANIFEST = 'manifest.json'
const QNDL_THUMB_FILE = 'thumbnail.svg'

interface DesignFileManifest {
  formatVersion: number
  savedAt: string
  /** Without its pictures, which are entries of their own. */
  document: DesignDocument
  sourceImageFile?: string
  thumbnailFile?: string
  /** The entries of the photo stitches' pictures, by group. */
  photoStitchFiles?: Record<string, string>
}

/** Writes the design to a file, in place of the one that is there. */
export async function saveQndl(filePath: string, design: DesignDocument): Promise<void> {
  await writeWholeFile(filePath, await designArchive(design))
}

/** Large designs take a while: between the parts, the user's other work goes on. */
async function designArchive(design: DesignDocument): Promise<Uint8Array> {
  const entries: Zippable = {}
  const { sourceImage, shapes, laterRecords = [], photoStitches, monograms } = design

  let sourceImageFile: string | undefined
  if (sourceImage) {
    sourceImageFile = `source.${sourceImageType(sourceImage)}`
    entries[sourceImageFile] = pictureBytes(sourceImage)
  }

  // A photo stitch or monogram whose objects are all gone can't be opened again.
  const groups = new Set<unknown>([...shapes, ...laterRecords.map(({ record }) => record)].map(groupOf))
  const photos = photoStitches?.filter(({ groupId }) => groups.has(groupId))
  const photoStitchFiles: Record<string, string> = {}
  photos?.forEach(({ groupId, image }, i) => {
    const name = `photo-stitch-${i + 1}.${photoType(image)}`
    photoStitchFiles[groupId] = name
    entries[name] = pictureBytes(image)
  })

  await nextTurn()
  const thumbnail = drawnThumbnail(design)
  if (thumbnail) entries[QNDL_THUMB_FILE] = [new TextEncoder().encode(thumbnail), { level: 9 }]

  await nextTurn()
  const manifest: DesignFileManifest = {
    formatVersion: QNDL_FORMAT_VERSION,
    savedAt: new Date().toISOString(),
    document: {
      ...design,
      sourceImage: null,
      ...(photos && { photoStitches: photos.map((photo) => ({ ...photo, image: '' })) }),
      ...(monograms && { monograms: monograms.filter(({ groupId }) => groups.has(groupId)) }),
    },
    ...(sourceImageFile && { sourceImageFile }),
    ...(thumbnail && { thumbnailFile: QNDL_THUMB_FILE }),
    ...(photos?.length && { photoStitchFiles }),
  }
  entries[MANIFEST] = new TextEncoder().encode(JSON.stringify(manifest, null, 2))
  await nextTurn()
  return zipSync(entries, { level: 0 })
}

const groupOf = ({ groupId }: { readonly groupId?: unknown }) => groupId

/** A design is saved without its thumbnail rather than not at all. */
function drawnThumbnail(design: DesignDocument): string | null {
  try {
    return buildThumbnailSvg(design)
  } catch (error) {
    log.warn('[file] The thumbnail could not be drawn:', error)
    return null
  }
}

export interface LoadedDesign {
  design: DesignDocument
  /** What could not be read; null when everything was. */
  damage: DesignDamage | null
  /** The file is of a newer version than this one. */
  isNewer: boolean
}

/** Reads a design file. Its errors are worded for the user. */
export async function loadQndl(filePath: string): Promise<LoadedDesign> {
  const archive = await openArchive(filePath)
  const { formatVersion, document, sourceImageFile, photoStitchFiles } = readManifest(archive)
  const files = isRecord(photoStitchFiles) ? photoStitchFiles : {}
  const picture = (name: unknown): string | null => {
    const bytes = typeof name === 'string' ? archive.bytes(name) : null
    return bytes && pictureDataUrl(name as string, bytes)
  }

  const { photoStitches, threadChart } = document
  const loaded = designFromStored(
    {
      ...document,
      sourceImage: picture(sourceImageFile),
      ...(Array.isArray(photoStitches) && {
        photoStitches: photoStitches.flatMap((photo) => {
          const image = isRecord(photo) && picture(files[photo.groupId as string])
          return image ? [{ ...photo, image }] : []
        }),
      }),
      // Colours that were left free are matched again.
      ...(isRecord(threadChart) && { threadChart: { ...threadChart, autoMatch: true } }),
    },
    formatVersion,
  )
  if (!loaded) throw new Error(mainT('files.damaged'))
  return { ...loaded, isNewer: formatVersion > QNDL_FORMAT_VERSION }
}

/** Whether a newer version wrote the file; false when there is none, or no design file. */
export async function isNewerDesignFile(filePath: string): Promise<boolean> {
  try {
    const manifest = (await openArchive(filePath)).text(MANIFEST) ?? ''
    return Number(/"formatVersion":\s*(\d+)/.exec(manifest)?.[1]) > QNDL_FORMAT_VERSION
  } catch {
    return false
  }
}

function readManifest(archive: DesignArchive) {
  const text = archive.text(MANIFEST)
  if (text === null) throw new Error(mainT('files.manifestMissing'))
  let manifest: unknown
  try {
    manifest = JSON.parse(text)
  } catch {
    throw new Error(mainT('files.manifestNotJson'))
  }
  const { formatVersion, document, ...files } = isRecord(manifest) ? manifest : {}
  if (typeof formatVersion !== 'number' || !isRecord(document) || !Array.isArray(document.shapes)) {
    if (Number(formatVersion) > QNDL_FORMAT_VERSION) throw new Error(mainT('files.newerVersion'))
    throw new Error(mainT('files.manifestMissingFields'))
  }
  return { formatVersion, document, ...files } as {
    formatVersion: number
    document: Record<string, unknown>
  } & Record<string, unknown>
}

export const thumbnailDataUrl = (svg: string): string =>
  `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`

/** The picture that a design file carries, as a data URL; null when there is none, or no readable file. */
export async function readQndlThumbnail(filePath: string): Promise<string | null> {
  try {
    const archive = await openArchive(filePath)
    const { thumbnailFile } = JSON.parse(archive.text(MANIFEST) ?? '{}')
    const svg = typeof thumbnailFile === 'string' ? archive.text(thumbnailFile) : null
    return svg && thumbnailDataUrl(svg)
  } catch {
    return null
  }
}
