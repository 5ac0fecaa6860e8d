// Bands that look alike in an artwork are all sewn in satin, or all in rows.

import type { PlannedRegion } from '../regions/region-objects'
import { holdsRows, inRows, isLike, type Part, partOf, THINNEST } from './planned-parts'

/** A band is so many times as long as it is wide, and others of one drawing are as wide. */
const BAND = { length: 2.5, likeWidth: 1.2 }

/** The rays of a sun are as large as each other, whichever way they point. */
const TWIN = 1.1
/** When so many of them lie in rows, all do that can. */
const FLAT_TWINS = 2

/**
 * The bands of one colour that are equally wide, such as the closed eyes and the mouth of a face, are sewn as most of them are; what
 * has twins in rows is sewn as they are.
 */
export function bandsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.map(partOf).filter(({ kind }) => kind)
  const bands = parts.filter(isBand)
  const flatParts = parts.filter((part) => part.kind === 'rows' && isSolid(part))
  const countLike = (band: Part, kind: Part['kind']) =>
    bands.filter(
      (one) => one.kind === kind && one.color === band.color && isLike(one.width, band.width, BAND.likeWidth),
    ).length
  const isMostlyFlat = (part: Part) => isBand(part) && countLike(part, 'rows') >= countLike(part, 'satin')
  const hasFlatTwins = (part: Part) =>
    isSolid(part) && flatParts.filter((one) => areTwins(one, part)).length >= FLAT_TWINS
  const isOddOne = (part: Part) =>
    part.kind === 'satin' && (isMostlyFlat(part) || hasFlatTwins(part)) && holdsRows(part)
  const flat = new Set(parts.filter(isOddOne).map(({ region }) => region))
  return flat.size ? regions.map((region) => (flat.has(region) ? inRows(region) : region)) : regions
}

const isBand = ({ area, width }: Part): boolean => width >= THINNEST && area >= BAND.length * width ** 2

/** The line round one face may be sewn in satin beside that round another one. */
const isSolid = ({ region }: Part): boolean => !region.whole.sewn.holes?.length

const areTwins = (one: Part, other: Part): boolean =>
  one.color === other.color && isLike(one.area, other.area, TWIN) && isLike(one.width, other.width, TWIN)
