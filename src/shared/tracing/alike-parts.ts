// Satin stands out from rows, and shines. Where an artwork shows one flat area, its shade, or two parts that match, thread would
// make a ridge of the narrower one. Such parts are sewn in rows, too. Strokes, rims and thin bars keep their satin.
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { hexToLab, type Lab, seenDistance } from '../threads/colour'
import { type EdgePlace, edgePlaces } from './edge-places'
import { holdsRows, inRows, isLike, outlineOf, type Part, partOf, THINNEST } from './planned-parts'
import type { PlannedRegion } from './region-objects'
import { type Border, CLOTH, seenBorders, topmost } from './topmost-parts'

/**
 * A short spot that is hardly darker than the area round it, as the bags under two eyes are, may be thinner than others, in document
 * units: a ridge would look like a wrinkle. What is longer, in its widths, is a line.
 */
const FAINT = { thinnest: 14, longest: 4.5, distance: 6, surrounded: 0.85 }
/** A compact spot in a darker shade of what lies round it is a nose: shining, it would be a button. */
const NOSE = { longest: 1.5, distance: 16, surrounded: 0.85 }
/** An area in its own colour lies beside so much of its edge. */
const LEAST_JOINED = 0.04
/** It does so at places that are so far apart, as a share of the whole part: at both ends or along a side. A tail has one end there. */
const JOINED_ALONG = 0.5
/**
 * So much of what is seen of a shade's edge lies beside what it shades, as that of a neck does below the chin. A long fold reaches its
 * edge with one end only. What is surrounded by it is a mark on it, such as a letter.
 */
const SHADE = { least: 0.3, most: 0.96 }
/** What lies beside it with less of its edge is sewn as others of its colour are. */
const PARTLY = 0.1
/** A shade looks no more different. A page and its grey frame do. */
const SHADE_DISTANCE = 13
/** That of a part in whose own colour there are rows: both are shades, as on the two halves of a heart or between fingers. */
const SHADE_LIKE_OTHERS = 26
/** So many times as long as it is wide, such a part is a fold, as between fingers: it is flat, too, where it is thin or surrounded. */
const FOLD = 6
/** Parts match when neither is so many times as large as the other one. */
const MATCHING = { width: 1.25, area: 1.2 }
/** A part goes on behind what lies on it, as a shirt does behind its braces: those are beside so much of its edge. */
const LEAST_BEHIND = 0.25
/** Strokes of a drawing are about as wide as each other. */
const LIKE_WIDTH = 1.3
/** A stub has so many times less area than the stroke that it is compared with. */
const STUB = 3

/** `regions` in the order in which they lie on one another. */
export function partsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.map(partOf)
  const mayBeFlat = ({ kind, width }: Part) => kind === 'satin' && width >= FAINT.thinnest
  if (!parts.some(mayBeFlat) || !parts.some(({ kind }) => kind === 'rows')) return regions
  const seen = topmost(parts)
  const borders = seenBorders(seen)
  const edges = parts.map((part, at) =>
    mayBeFlat(part)
      ? { places: edgePlaces(outlineOf(part), at, seen.at), border: borders.get(at) ?? new Map() }
      : null,
  )
  // What lies beside a part that has got rows may get them, too.
  for (let flat: readonly number[] | null = null; !flat || flat.length; ) {
    flat = partsForRows(parts, edges)
    for (const at of flat) parts[at] = { ...parts[at], region: inRows(parts[at].region), kind: 'rows' }
  }
  return parts.map(({ region }) => region)
}

interface Edge {
  readonly places: readonly EdgePlace[]
  readonly border: Border
}

/** `edges` are there for parts that may get rows. */
function partsForRows(parts: readonly Part[], edges: readonly (Edge | null)[]): number[] {
  const reasons = parts.map((part, at) => {
    const edge = part.kind === 'satin' && edges[at]
    const reason = edge ? reasonForRows(part, edge, parts) : null
    return reason && holdsRows(part) ? reason : null
  })
  return parts.flatMap((part, at) => {
    const reason = reasons[at]
    if (!reason) return []
    const isSure = reason !== 'shade' && reason !== 'partly'
    return isSure || isMostlyShade(part, parts, reasons) ? at : []
  })
}

/** Strokes in one colour that are equally wide look alike: the larger part of them tells how all are sewn. A stub doesn't count. */
function isMostlyShade(part: Part, parts: readonly Part[], reasons: readonly (Reason | null)[]): boolean {
  let more = 0
  parts.forEach(({ kind, color, width, area }, at) => {
    const isLikeIt = kind === 'satin' && color === part.color && isLike(width, part.width, LIKE_WIDTH)
    if (!isLikeIt || area * STUB <= part.area) return
    if (reasons[at] === 'shade') more += area
    if (!reasons[at] || reasons[at] === 'partly') more -= area
  })
  return more > 0
}

type Reason = 'joined' | 'shade' | 'partly' | 'match' | 'faint'

function reasonForRows(part: Part, { places, border }: Edge, parts: readonly Part[]): Reason | null {
  const own = hexToLab(part.color)
  /** Where flat areas lie beside it that pass. */
  const besideFlat = (isWanted: (area: Part) => boolean) =>
    places.filter(
      ({ other }) => other !== undefined && parts[other].kind === 'rows' && isWanted(parts[other]),
    )
  const isSpotIn = ({ longest, surrounded }: typeof NOSE, isGround: (area: Part) => boolean) =>
    part.area <= longest * part.width ** 2 && besideFlat(isGround).length > surrounded * places.length
  const isFaintOn = ({ color }: Part) =>
    color !== part.color && seenDistance(own, hexToLab(color)) <= FAINT.distance
  if (isSpotIn(FAINT, isFaintOn) || isSpotIn(NOSE, ({ color }) => isShadow(own, hexToLab(color))))
    return 'faint'
  const isLikeFlatOnes = parts.some((other) => isRowsOf(part, other))
  const isFold = isLikeFlatOnes && part.area >= FOLD * part.width ** 2
  const shaded = shadedShare(border, parts, own, isLikeFlatOnes ? SHADE_LIKE_OTHERS : SHADE_DISTANCE)
  if (isFold && shaded >= SHADE.least) return 'shade'
  if (part.width < THINNEST) return null
  const joined = besideFlat(({ color }) => color === part.color)
  const isJoined = joined.length >= LEAST_JOINED * places.length && joined.length > 0
  if (isJoined && diagonal(joined.map(({ place }) => place)) >= JOINED_ALONG * diagonal(outlineOf(part)))
    return 'joined'
  const behind = places.filter(({ behind }) => behind !== undefined && isRowsOf(part, parts[behind]))
  if (behind.length >= LEAST_BEHIND * places.length && behind.length > 0) return 'joined'
  if (parts.some((other) => match(part, other))) return 'match'
  if (shaded < PARTLY || shaded > SHADE.most) return null
  return shaded >= SHADE.least ? 'shade' : 'partly'
}

/** How much of what is seen of a part's edge lies beside flat areas of nearly its colour. */
function shadedShare(border: Border, parts: readonly Part[], own: Lab, farthest: number): number {
  let shaded = 0
  let all = 0
  for (const [other, length] of border) {
    all += length
    const area = other === CLOTH ? null : parts[other]
    if (area?.kind === 'rows' && seenDistance(own, hexToLab(area.color)) <= farthest) shaded += length
  }
  return all && shaded / all
}

const isShadow = (own: Lab, ground: Lab): boolean =>
  own.L < ground.L && seenDistance(own, ground) <= NOSE.distance

const isRowsOf = (part: Part, { kind, color }: Part): boolean => kind === 'rows' && color === part.color

function diagonal(places: readonly Point[]): number {
  const box = pointsBox(places)
  return box ? Math.hypot(boxWidth(box), boxHeight(box)) : 0
}

/** Also when one is turned or mirrored. */
function match(part: Part, other: Part): boolean {
  if (!isRowsOf(part, other)) return false
  return isLike(part.area, other.area, MATCHING.area) && isLike(part.width, other.width, MATCHING.width)
}
