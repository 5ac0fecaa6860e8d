// Satin stands out from rows, and shines. Where an artwork shows one flat area, its shade, or two parts that match, thread would
// make a ridge of the narrower one. Such parts are sewn in rows, too. Strokes, rims and thin bars keep their satin.
import { type Box, boxExpanded, boxHeight, boxUnion, boxWidth, pointsBox } from '../geometry/box'
import { type CellGrid, cellsWithin } from '../geometry/cells-within'
import { type Point, pointMiddle } from '../geometry/point'
import { polylineResampled } from '../geometry/polyline'
import { ringArea, ringLength } from '../geometry/ring'
import { vectorBetween, vectorRight, vectorScaled, vectorSum, vectorUnit } from '../geometry/vector'
import { hexToLab, type Lab, seenDistance } from '../threads/colour'
import { bandWidth } from './band-width'
import type { PlannedObject, PlannedRegion } from './region-objects'
import { sewingOf } from './sewn-parts'
import { areaSewing } from './suggested-sewing'

// Lengths are document units.
/** A narrower part is a stroke, whatever it lies beside. */
const THINNEST = 25
/**
 * A short spot that is hardly darker than the area round it, as the bags under two eyes are, may be thinner: a ridge would look like
 * a wrinkle. What is longer, in its widths, is a line.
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
/** A band is so many times as long as it is wide, and others of one drawing are as wide. */
const BAND = { length: 2.5, likeWidth: 1.2 }
/** A part goes on behind what lies on it and is no wider, as a shirt does beside its braces. */
const BEHIND = 90
/** So much of its edge lies beside it. */
const LEAST_BEHIND = 0.25
/** Strokes of a drawing are about as wide as each other. */
const LIKE_WIDTH = 1.3
/** A stub has so many times less area than the stroke that it is compared with. */
const STUB = 3

interface Part {
  readonly region: PlannedRegion
  readonly kind: 'satin' | 'rows' | null
  readonly color: string
  readonly box: Box | null
  readonly area: number
  readonly width: number
}

/** `regions` in the order in which they lie on one another. */
export function partsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.map(partOf)
  const mayBeFlat = ({ kind, width }: Part) => kind === 'satin' && width >= FAINT.thinnest
  if (!parts.some(mayBeFlat) || !parts.some(({ kind }) => kind === 'rows')) return regions
  const seen = topmost(parts)
  const borders = seenBorders(seen)
  const edges = parts.map((part, at) =>
    mayBeFlat(part)
      ? { places: edgePlaces(outlineOf(part), at, seen.at), border: borders.get(at) ?? HIDDEN }
      : null,
  )
  // What lies beside a part that has got rows may get them, too.
  for (let flat: readonly number[] | null = null; !flat || flat.length; ) {
    flat = partsForRows(parts, edges)
    for (const at of flat) parts[at] = { ...parts[at], region: inRows(parts[at].region), kind: 'rows' }
  }
  return parts.map(({ region }) => region)
}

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

function holdsRows({ region }: Part): boolean {
  const { outline, holes } = region.whole.sewn
  return areaSewing(outline, holes).sewType === 'fill'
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

function partOf(region: PlannedRegion): Part {
  const { outline, holes = [] } = region.whole.sewn
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))
  const border = [outline, ...holes].reduce((sum, ring) => sum + ringLength(ring), 0)
  return {
    region,
    kind: kindOf(region),
    color: region.whole.entry.color,
    box: pointsBox(outline),
    area,
    width: bandWidth(area, border),
  }
}

/** Null for lines, for what the user has chosen a way to sew, and for what is sewn in both ways. */
function kindOf({ objects }: PlannedRegion): Part['kind'] {
  if (objects.some(({ sewn }) => sewn.role === 'outline' || sewn.isFine || sewn.sewType)) return null
  const [kind, ...others] = new Set(objects.map(({ sewn }) => sewingOf(sewn).sewType))
  if (others.length) return null
  return kind === 'satin' ? 'satin' : kind === 'fill' ? 'rows' : null
}

function inRows({ whole }: PlannedRegion): PlannedRegion {
  const flat: PlannedObject = { ...whole, sewn: { ...whole.sewn, isNoSatin: true } }
  return { objects: [flat], whole: flat }
}

const isLike = (a: number, b: number, times: number): boolean => a <= b * times && b <= a * times

type SeenAt = (place: Point) => number | undefined
type Reason = 'joined' | 'shade' | 'partly' | 'match' | 'faint'

function reasonForRows(part: Part, { places, border }: Edge, parts: readonly Part[]): Reason | null {
  const along = places.map(({ other, ...where }) => ({
    ...where,
    area: other !== undefined && parts[other].kind === 'rows' ? parts[other] : null,
  }))
  const own = hexToLab(part.color)
  const faint = along.filter(
    ({ area }) =>
      area && area.color !== part.color && seenDistance(own, hexToLab(area.color)) <= FAINT.distance,
  )
  const isSpot = part.area <= FAINT.longest * part.width ** 2
  if (isSpot && faint.length > FAINT.surrounded * along.length) return 'faint'
  const shadowed = along.filter(({ area }) => area && isShadow(own, hexToLab(area.color)))
  if (part.area <= NOSE.longest * part.width ** 2 && shadowed.length > NOSE.surrounded * along.length)
    return 'faint'
  const isLikeFlatOnes = parts.some((other) => isRowsOf(part, other))
  const isFold = isLikeFlatOnes && part.area >= FOLD * part.width ** 2
  const shaded = shadedShare(border, parts, own, isLikeFlatOnes ? SHADE_LIKE_OTHERS : SHADE_DISTANCE)
  if (isFold && shaded >= SHADE.least) return 'shade'
  if (part.width < THINNEST) return null
  const joined = along.filter(({ area }) => area?.color === part.color)
  const isJoined = joined.length >= LEAST_JOINED * along.length && joined.length > 0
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

const outlineOf = ({ region }: Part): readonly Point[] => region.whole.sewn.outline

function diagonal(places: readonly Point[]): number {
  const box = pointsBox(places)
  return box ? Math.hypot(boxWidth(box), boxHeight(box)) : 0
}

const isRowsOf = (part: Part, { kind, color }: Part): boolean => kind === 'rows' && color === part.color

/** Also when one is turned or mirrored. */
function match(part: Part, other: Part): boolean {
  if (!isRowsOf(part, other)) return false
  return isLike(part.area, other.area, MATCHING.area) && isLike(part.width, other.width, MATCHING.width)
}

/** How far apart the places along an outline are, and how far from it is looked. */
const ALONG = 6
const BESIDE = 6

interface Edge {
  readonly places: readonly EdgePlace[]
  readonly border: Border
}

interface EdgePlace {
  readonly place: Point
  /** What lies beside the part there; none is the cloth. */
  readonly other?: number
  /** What is seen on the far side of the other one, where that is narrow. */
  readonly behind?: number
}

/** What is seen along an outline. Places where it runs between two others tell nothing. */
function edgePlaces(outline: readonly Point[], own: number, seenAt: SeenAt): EdgePlace[] {
  const places = polylineResampled(
    [...outline, outline[0]],
    Math.max(4, Math.ceil(ringLength(outline) / ALONG)) + 1,
  )
  return places.slice(1).flatMap((to, i) => {
    const middle = pointMiddle(places[i], to)
    const across = vectorScaled(vectorRight(vectorUnit(vectorBetween(places[i], to))), BESIDE)
    const sides = [across, vectorScaled(across, -1)].map((way) => seenAt(vectorSum(middle, way)))
    const others = sides.filter((side) => side !== own)
    if (!others.length || others[0] !== others[others.length - 1]) return []
    const [other] = others
    const way = sides[0] === own ? -1 : 1
    const isBeneath = others.length > 1
    const behind =
      other === undefined || isBeneath ? undefined : seenBehind(middle, across, way, other, seenAt)
    return [{ place: middle, other, behind }]
  })
}

function seenBehind(
  from: Point,
  across: Point,
  way: number,
  other: number,
  seenAt: SeenAt,
): number | undefined {
  for (let far = 2; far * BESIDE <= BEHIND; far++) {
    const seen = seenAt(vectorSum(from, vectorScaled(across, way * far)))
    if (seen !== other) return seen
  }
  return undefined
}

/** The drawing is looked at in cells of this size. */
const CELL = 4

/** The number of the part that lies on top in each cell, or none for the cloth. */
interface Topmost {
  readonly at: SeenAt
  readonly cells: Int32Array
  readonly columns: number
}

const CLOTH = -1

function topmost(parts: readonly Part[]): Topmost {
  const parted = boxUnion(parts.map((part) => part.box))
  // All round it, cloth is seen.
  const box = parted && boxExpanded(parted, CELL)
  if (!box) return { at: () => undefined, cells: new Int32Array(0), columns: 1 }
  const grid: CellGrid = {
    x: box.minX,
    y: box.minY,
    width: CELL,
    height: CELL,
    columns: Math.ceil(boxWidth(box) / CELL) + 1,
    rows: Math.ceil(boxHeight(box) / CELL) + 1,
  }
  const cells = new Int32Array(grid.columns * grid.rows).fill(CLOTH)
  for (const [at, { region }] of parts.entries()) {
    const { role, outline, holes = [] } = region.whole.sewn
    if (role === 'outline') continue
    cellsWithin([outline, ...holes], grid, (column, row) => {
      cells[row * grid.columns + column] = at
    })
  }
  const at: SeenAt = ({ x, y }) => {
    const [column, row] = [Math.floor((x - box.minX) / CELL), Math.floor((y - box.minY) / CELL)]
    if (column < 0 || row < 0 || column >= grid.columns || row >= grid.rows) return undefined
    const found = cells[row * grid.columns + column]
    return found === CLOTH ? undefined : found
  }
  return { at, cells, columns: grid.columns }
}

/** Beside how many cells of each other part, or of the cloth, a part is seen. */
type Border = ReadonlyMap<number, number>

const HIDDEN: Border = new Map()

function seenBorders({ cells, columns }: Topmost): ReadonlyMap<number, Border> {
  const borders = new Map<number, Map<number, number>>()
  const count = (part: number, other: number) => {
    const border = borders.get(part) ?? new Map<number, number>()
    borders.set(part, border.set(other, (border.get(other) ?? 0) + 1))
  }
  const look = (one: number, other: number) => {
    if (one === other) return
    count(one, other)
    count(other, one)
  }
  cells.forEach((part, cell) => {
    look(part, (cell + 1) % columns ? cells[cell + 1] : CLOTH)
    look(part, cells[cell + columns] ?? CLOTH)
  })
  return borders
}
