// Bands that look alike in an artwork are all sewn in satin, or all in rows.
import { holdsRows, inRows, isLike, type Part, partOf, THINNEST } from './planned-parts'
import type { PlannedRegion } from './region-objects'

/** A band is so many times as long as it is wide, and others of one drawing are as wide. */
const BAND = { length: 2.5, likeWidth: 1.2 }

/** The bands of one colour that are equally wide, such as the closed eyes and the mouth of a face: as most of them are sewn. */
export function bandsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const bands = regions
    .map(partOf)
    .filter(({ kind, area, width }) => kind && width >= THINNEST && area >= BAND.length * width ** 2)
  const countLike = (band: Part, kind: Part['kind']) =>
    bands.filter(
      (one) => one.kind === kind && one.color === band.color && isLike(one.width, band.width, BAND.likeWidth),
    ).length
  const isOddOne = (band: Part) =>
    band.kind === 'satin' && countLike(band, 'rows') >= countLike(band, 'satin') && holdsRows(band)
  const flat = new Set(bands.filter(isOddOne).map(({ region }) => region))
  return flat.size ? regions.map((region) => (flat.has(region) ? inRows(region) : region)) : regions
}
