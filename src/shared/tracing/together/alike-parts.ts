// Satin stands out from rows, and shines. Strokes, outlines and letters are sewn in it. Where an artwork shows a flat area or the shade
// on one, it would make a ridge or a gleam that nobody drew: those are sewn in rows, as all that has their colour.
import { boxDiagonal, boxExpanded } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { UNITS_PER_MM } from '../../geometry/units'
import { regionHoldsBandMm } from '../../sewing/satin-fit'
import { hexToLab, seenDistance } from '../../threads/colour'
import { isBent } from '../regions/bent'
import { isOutline } from '../regions/plates'
import type { PlannedRegion } from '../regions/region-objects'
import { bandsInRows } from './bands-in-rows'
import { holdsRows, inRows, isLike, type Part, partOf, THINNEST } from './planned-parts'
import { type Border, seenBorders } from './seen-borders'

// Lengths are document units.
/** A stroke is so many times as long as it is wide, nowhere so many times as wide, and no wider. Letters may be. */
const STROKE = { length: 6, uneven: 1.7, unevenRound: 2.4, widest: 46 }
/** A spot of shade, such as a crater, is no longer, in its widths. */
const SPOT_LENGTH = 7
/** A thin one that is bent may be shorter, and so may an I beside letters that have several strokes. */
const SHORT_STROKE = 3.5
/** Narrower strokes in the colour of a flat area are satin all the same: outlines need their clean edges. */
const FINE_STROKE = 35
/** Strokes of one drawing are about as wide as each other. */
const LIKE_WIDTH = 1.3
/** A shade lies with so much of its edge beside areas from whose colour its own differs by no more. */
const SHADE = { beside: 0.3, distance: 17 }
/** A light is no wider, and at least so many times as long. */
const LIGHT = { widest: 12, length: 25 }
/** So much of a letter's edge lies beside what it is written on. Others of its word are near, in its sizes, and about as large. */
const LETTER = { surrounded: 0.96, near: 0.6, likeSize: 1.8 }

const NO_BORDER: Border = new Map()

/** `regions` in the order in which they lie on one another. */
export function partsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.map(partOf)
  const satins = parts.filter(({ kind }) => kind === 'satin')
  if (!satins.length || !parts.some(({ kind }) => kind === 'rows')) return regions
  const borders = seenBorders(parts)
  const letters = lettersAmong(parts, borders)
  const isArea = (part: Part) =>
    part.width >= THINNEST && !isStroke(part, letters.has(part), letters.get(part))
  const flat = new Set(
    parts.filter((part) => part.kind === 'rows' || (part.kind === 'satin' && isArea(part))),
  )
  const shades = satins.filter((part) => isShade(part, borders.get(part) ?? NO_BORDER))
  for (const shade of shades) if (!letters.has(shade)) flat.add(shade)
  // What looks like letters are folds where other shades have their colour.
  const flatColours = new Set([...flat].map(({ color }) => color))
  for (const shade of shades) if (flatColours.has(shade.color)) flat.add(shade)

  const rows = new Map<Part, PlannedRegion>()
  for (const part of satins) {
    const isFlat = flat.has(part)
    if (!isFlat && (letters.has(part) || (part.width < FINE_STROKE && isStroke(part, false)))) continue
    const sewn = holdsRows(part) ? inRows(part.region) : isFlat ? bandsInRows(part.region) : null
    if (sewn) rows.set(part, sewn)
    // It shines, and so does what looks like it.
    else flat.delete(part)
  }
  // The broad rim of a moon tells nothing of its craters.
  const isRim = (part: Part) =>
    part.width >= THINNEST && runsRound(part) && isShaded(part, borders.get(part) ?? NO_BORDER)
  const withoutRims = parts.filter((part) => !isRim(part))
  const shadesInRows = new Set(shades.filter((part) => rows.has(part)).map(({ color }) => color))
  return parts.map((part) => {
    const isSpot = isShort(part) && shades.includes(part)
    if (isSpot && !rows.has(part) && shadesInRows.has(part.color)) return straightStitched(part.region)
    return (isAmongFlat(part, isSpot ? withoutRims : parts, flat) && rows.get(part)) || part.region
  })
}

const isShort = ({ area, width }: Part): boolean => area < SPOT_LENGTH * width ** 2

/** Too small for rows, a shade looks most like those that lie in rows when its stitches don't turn. */
const straightStitched = ({ whole }: PlannedRegion): PlannedRegion => ({ objects: [whole], whole })

/** The arms of a star are none. */
function isStroke(part: Part, isLetter: boolean, isInWord = false): boolean {
  const { region, area, width } = part
  const { outline, holes } = region.whole.sewn
  const mayBeShort = isInWord || (width < THINNEST && isBent(outline))
  const shortest = mayBeShort ? SHORT_STROKE : STROKE.length
  if (area < shortest * width ** 2) return false
  const uneven = runsRound(part) ? STROKE.unevenRound : STROKE.uneven
  const broad = (uneven * width) / UNITS_PER_MM
  return isLetter || (width <= STROKE.widest && !regionHoldsBandMm(outline, holes, broad))
}

/** Whether it holds more than it covers. */
const runsRound = ({ region }: Part): boolean =>
  isOutline(region.whole.sewn.outline, region.whole.sewn.holes ?? [])

/** Whether the larger part of what has its colour, and is no narrower, is flat. */
function isAmongFlat(part: Part, parts: readonly Part[], flat: ReadonlySet<Part>): boolean {
  const alike = parts.filter(
    (other) => other.kind && other.color === part.color && other.width * LIKE_WIDTH >= part.width,
  )
  return alike.reduce((sum, other) => sum + (flat.has(other) ? other.area : -other.area), 0) > 0
}

/** An outline, which runs round what it holds, is none. Nor is a thin light along a pole: in one or two rows it would be ragged. */
function isShade(part: Part, border: Border): boolean {
  const { area, width } = part
  if (width < LIGHT.widest && area > LIGHT.length * width ** 2) return false
  return !runsRound(part) && isShaded(part, border)
}

/** Whether much of it lies beside nearly its own colour. */
function isShaded({ color }: Part, border: Border): boolean {
  const own = hexToLab(color)
  const isNearly = (other: Part | null) =>
    other && other.color !== color && seenDistance(own, hexToLab(other.color)) <= SHADE.distance
  const shaded = [...border].reduce((sum, [other, length]) => (isNearly(other) ? sum + length : sum), 0)
  return shaded > 0 && shaded >= SHADE.beside * lengthOf(border)
}

const lengthOf = (border: Border): number => [...border.values()].reduce((sum, length) => sum + length, 0)

/**
 * Each lies on one area, or on the cloth, beside others like it, and is told by them whether it stands in a word: some have several
 * strokes. A broad stripe beside flat ones is none.
 */
function lettersAmong(
  parts: readonly Part[],
  borders: ReadonlyMap<Part, Border>,
): ReadonlyMap<Part, boolean> {
  const grid = BoxGrid.of(parts.map(({ box }) => box))
  const sizeOf = ({ box }: Part) => (box ? boxDiagonal(box) : 0)
  const isSurrounded = (border: Border = NO_BORDER) =>
    Math.max(...border.values()) >= LETTER.surrounded * lengthOf(border)
  const letters = new Map<Part, boolean>()
  for (const part of parts) {
    if (part.kind !== 'satin' || !part.box || !isSurrounded(borders.get(part))) continue
    const others = grid
      .meeting(boxExpanded(part.box, LETTER.near * sizeOf(part)))
      .map((other) => parts[other])
      .filter(
        (other) =>
          other !== part &&
          (other.kind !== 'rows' || part.width <= STROKE.widest) &&
          other.color === part.color &&
          isLike(sizeOf(other), sizeOf(part), LETTER.likeSize),
      )
    if (others.length)
      letters.set(
        part,
        others.some(({ region }) => region.objects.length > 1),
      )
  }
  return letters
}
