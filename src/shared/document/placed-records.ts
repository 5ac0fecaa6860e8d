// What lets a placed photo stitch or monogram be opened again in its screen.
import * as z from 'zod'
import type { Immutable } from './immutable'
import { msg } from './message'
import { PointSchema } from './point-schemas'

const GroupIdSchema = z.string().min(1, msg('groupIdEmpty'))

/** The screen's own settings, stored unchanged. */
const ScreenSettingsSchema = z.record(z.string(), z.unknown())

/** A needle point of an object, with its place in the photo as it was placed: from its middle, in document units. */
const PhotoMarkSchema = PointSchema.extend({ index: z.int().min(0) })

export type PhotoMark = Immutable<z.infer<typeof PhotoMarkSchema>>

export const PhotoStitchRecordSchema = z.object({
  /** The group of the objects that the photo stitch made. */
  groupId: GroupIdSchema,
  image: z.string().startsWith('data:image/', msg('photoDataUrl')),
  imageName: z.string(),
  settings: ScreenSettingsSchema,
  chartId: z.string().min(1, msg('chartIdEmpty')),
  fabric: z.string().min(1, msg('fabricEmpty')),
  /** Codes of the threads that the user swapped out of the photo's palette. */
  excluded: z.array(z.string()),
  /** The photo's centre relative to the centre of its objects' box. */
  offset: PointSchema.optional(),
  /** The same for each object alone, by its id: the user may delete some of them. */
  offsets: z.record(z.string(), PointSchema).optional(),
  /** By the objects' ids, too: these tell how the photo was resized, turned and mirrored. */
  marks: z.record(z.string(), z.array(PhotoMarkSchema)).optional(),
})

export type PhotoStitchRecord = Immutable<z.infer<typeof PhotoStitchRecordSchema>>

/** Objects of a photo stitch keep their ids when its group is dissolved. */
export const isOfPhoto = (
  { id, groupId }: { readonly id: string; readonly groupId?: string },
  photo: PhotoStitchRecord,
): boolean => groupId === photo.groupId || photo.offsets?.[id] !== undefined

export const MonogramRecordSchema = z.object({ groupId: GroupIdSchema, settings: ScreenSettingsSchema })

export type MonogramRecord = Immutable<z.infer<typeof MonogramRecordSchema>>

/** What was placed in a design, and can be opened again. */
export interface PlacedRecords {
  readonly photoStitches?: readonly PhotoStitchRecord[]
  readonly monograms?: readonly MonogramRecord[]
}

type Ids = ReadonlyMap<string | undefined, string>

/** The records of what is copied whole, for the copies. Part of a monogram is none. */
export function recordsCopied(
  { photoStitches = [], monograms = [] }: PlacedRecords,
  shapes: readonly { readonly id: string; readonly groupId?: string }[],
  copies: Ids,
  groups: Ids,
): Required<PlacedRecords> {
  const parted = new Set(shapes.flatMap(({ id, groupId }) => (copies.has(id) ? [] : groupId)))
  const copied = <T extends { readonly groupId: string }>(records: readonly T[]): T[] =>
    records.flatMap((record) => {
      const groupId = groups.get(record.groupId)
      return groupId === undefined || parted.has(record.groupId) ? [] : { ...record, groupId }
    })
  const byCopy = <T>(byObject?: Readonly<Record<string, T>>) =>
    byObject &&
    Object.fromEntries(
      Object.entries(byObject).flatMap(([id, value]) => (copies.has(id) ? [[copies.get(id), value]] : [])),
    )
  return {
    monograms: copied(monograms),
    photoStitches: copied(photoStitches).map((photo) => ({
      ...photo,
      offsets: byCopy(photo.offsets),
      marks: byCopy(photo.marks),
    })),
  }
}
