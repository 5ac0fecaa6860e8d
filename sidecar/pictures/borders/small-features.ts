// Small features that lie on one another, as the white, the iris, the pupil and the light of an eye do. As areas beside each other they
// would be slivers, and the thread of each would eat into the next. So they are drawn whole, one on top of the other.
import { type Box, boxCentre } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import type { Point } from '../../../src/shared/geometry/point'
import { ringArea, ringCentroid, ringContains, ringSignedArea } from '../../../src/shared/geometry/ring'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import { hexToLab } from '../../../src/shared/threads/colour'
import { smoothLine } from '../../../src/shared/tracing/lines/smooth-line'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'
import { borderLength } from '../colours/pixels/label-counts'
import { BEYOND, PartGroups, partsHull } from './parts/part-groups'
import type { FoundParts } from './parts/parts'
import { type Thread, UNSEWN } from './parts/pixel-threads'
import { type BorderPiece, traceBorders } from './pieces/border-pieces'
import type { DrawnPiece } from './pieces/drawn-piece'
import type { EdgePlace } from './pieces/edge-place'

/** The longer side of the largest. Eyes may be larger: in parts beside each other the light would be a grey speck. */
const LARGEST_MM = 12
const LARGEST_EYE_MM = 24
/** So much of the border of all of them lies on one area. */
const ON_GROUND = 0.4
/** What shows so much of the colour beneath the next one is the hole of a ring. */
const LARGEST_LIGHT = 0.35
/** Smaller ones are made as large as this, unless they then cover so much of the one beneath. */
const SMALLEST_MM2 = 0.5
const MOST_COVERED = 0.12
const LARGEST_PATCH = 2
/** Of that size. What is left of a hair between two areas is less, and enlarged it would be a long spike. */
const LEAST_SEEN = 0.1
/** In a smaller one nothing would be left to see round a pupil. */
const MOST_FILLED = 0.5
/** Of the whole feature. */
const MOST_TORN = 0.1
/** Specks are smaller. */
const LEAST_DRAWN_MM2 = 0.15
/** Whoever asks for areas that are so much larger than usual gets no smaller ones. */
const LARGER = 1.1
const PAGE_LIGHTNESS = 90
/** The eyes of one face are of nearly one size, and at most so many times their breadth apart. */
const TWIN_SIZE = 1.4
const TWIN_DISTANCE = 4

interface Drawing {
  readonly placeOf: EdgePlace
  readonly drawRing: (line: readonly Point[]) => DrawnPiece
  /** The colour of a part, sewn or not. */
  readonly threadOf: (part: number) => Thread
  /** What dark ones of them frame lies beside them. */
  readonly outlines: ReadonlySet<number>
}

interface SmallFeature {
  /** The part that all of it lies on. */
  readonly root: number
  readonly hex: string
  /** Its own pixels, and those within its hull that it covers. */
  readonly own: ReadonlySet<number>
  readonly covered: ReadonlySet<number>
  /** The middles of what lies on it: it goes on beneath as far as there. */
  readonly middles: readonly Point[]
  /** 0 for the lowest. */
  readonly level: number
  readonly box: Box
  /** The area in pixels of what it lies on; endless for what has to be seen. */
  readonly beneath: number
  /** It is lighter than what it lies on. */
  readonly isLight: boolean
}

interface SmallFeatures {
  /** In sewing order. */
  readonly drawn: readonly TracedRegion[]
  /** For each part that is drawn so, or covered, the one that goes on beneath it. */
  readonly beneath: ReadonlyMap<number, number>
}

/** Parts of fewer pixels than `sewn` aren't wanted. */
export function smallFeatures(
  found: FoundParts,
  perMm: number,
  sewn: number,
  drawing: Drawing,
): SmallFeatures {
  const { threadOf, outlines } = drawing
  const least = SMALLEST_MM2 * perMm ** 2
  const smallest = sewn > LARGER * least ? sewn : LEAST_DRAWN_MM2 * perMm ** 2
  const isDarker = (part: number, other: number) =>
    hexToLab(threadOf(part).hex).L < hexToLab(threadOf(other).hex).L
  const features: SmallFeature[] = []
  const lit = new Set<number>()
  const beneath = new Map<number, number>()
  for (const mm of [LARGEST_MM, LARGEST_EYE_MM]) {
    const groups = new PartGroups(found, (part) => threadOf(part).hex, mm * perMm, smallest)
    const isWanted = (root: number) =>
      !groups.parents.has(root) &&
      groups.partsOn(root).length > 1 &&
      groups.area(root) >= Math.max(sewn, least) &&
      (mm === LARGEST_MM || (groups.isEye(root) && groups.length(root) > LARGEST_MM * perMm))
    for (const root of groups.bySize) {
      if (!isWanted(root)) continue
      const ground = groundOf(found, groups, root)
      const isFramed = ground !== null && outlines.has(ground) && isDarker(ground, root)
      if (isFramed && !groups.isEye(root)) continue
      const drawn = ground === null ? null : drawnParts(found, groups, root, ground, least)
      if (ground === null || !drawn || drawn.some((part) => threadOf(part).role === 'outline')) continue
      // a dot in the hole of a ring is no eye
      if (mm === LARGEST_EYE_MM && drawn.length < 3) continue
      if (groups.partsOn(root).some((part) => beneath.has(part))) continue
      if (groups.isEye(root))
        for (const part of tornParts(found, groups, root, [ground, ...drawn])) groups.lay(part, root)
      features.push(...inLevels(groups, root, drawn))
      if (hasLightBeside(groups, root)) lit.add(root)
      for (const part of groups.partsOn(root)) beneath.set(part, ground)
    }
  }
  const inOrder = features.sort((a, b) => a.level - b.level || (a.hex < b.hex ? -1 : a.hex > b.hex ? 1 : 0))
  const drawn = inOrder.flatMap((feature) =>
    drawnFeature(found, feature, drawing, least).map((region) => ({ feature, region })),
  )
  return { drawn: withLightsOfBoth(drawn, lit).map(({ region }) => region), beneath }
}

interface DrawnFeature {
  readonly feature: SmallFeature
  readonly region: TracedRegion
}

/** Two eyes look the same way only if both have a light, or neither. */
function withLightsOfBoth(
  drawn: readonly DrawnFeature[],
  besideLights: ReadonlySet<number>,
): readonly DrawnFeature[] {
  const lit = new Set([
    ...besideLights,
    ...drawn.flatMap(({ feature }) => (feature.isLight ? feature.root : [])),
  ])
  const roots = drawn.flatMap(({ feature }) => (feature.level === 0 ? feature : []))
  const isAlone = new Set(
    roots.flatMap((eye) => {
      const twins = roots.filter((other) => other !== eye && areTwins(eye, other))
      return twins.length > 0 && !twins.some(({ root }) => lit.has(root)) ? eye.root : []
    }),
  )
  return drawn.filter(({ feature }) => !feature.isLight || !isAlone.has(feature.root))
}

/** A light that lies on the iris as much as on the pupil is an area of its own. */
function hasLightBeside(groups: PartGroups, root: number): boolean {
  const lightness = (part: number) => hexToLab(groups.hexOf(part)).L
  return [...groups.outerEdges(root).keys()].some(
    (part) =>
      groups.has(part) &&
      lightness(part) > Math.max(PAGE_LIGHTNESS, lightness(root)) &&
      groups.area(part) < LARGEST_LIGHT * groups.area(root),
  )
}

function areTwins(one: SmallFeature, other: SmallFeature): boolean {
  const [p, q] = [one.box, other.box]
  const [widths, heights] = [
    [p.maxX - p.minX, q.maxX - q.minX],
    [p.maxY - p.minY, q.maxY - q.minY],
  ]
  const isOfSize = ([a, b]: readonly number[]) => Math.max(a, b) < TWIN_SIZE * Math.min(a, b)
  const apart = vectorBetween(boxCentre(p), boxCentre(q))
  return (
    one.hex === other.hex &&
    isOfSize(widths) &&
    isOfSize(heights) &&
    Math.abs(apart.y) < Math.min(...heights) / 2 &&
    Math.abs(apart.x) < TWIN_DISTANCE * Math.max(...widths)
  )
}

/** The area that goes on beneath a part; null where that is bare cloth, or nothing large. */
function groundOf({ threads }: FoundParts, groups: PartGroups, root: number): number | null {
  const edges = groups.outerEdges(root)
  // it fills the picture
  if (edges.size === 0) return null
  const [[ground, shared]] = [...edges].sort((a, b) => b[1] - a[1])
  const isGround =
    threads[ground] !== UNSEWN && !groups.has(ground) && shared >= ON_GROUND * borderLength(edges)
  return isGround ? ground : null
}

/** The parts on a root that are seen, and itself; null when they aren't plain shapes on one another. */
function drawnParts(
  { threads }: FoundParts,
  groups: PartGroups,
  root: number,
  ground: number,
  least: number,
): readonly number[] | null {
  const { parents, dirt, hexOf } = groups
  const parts = groups.partsOn(root)
  const blends = new Set(
    parts.flatMap((part) => [...groups.withBlends(part)].filter((each) => each !== part)),
  )
  // a thin iris looks like the blend of its pupil and the white
  const isDirt = (part: number) => groups.partsOn(part).every((each) => blends.has(each) || dirt.has(each))
  const seen = parts.filter((part) => part === root || !(blends.has(part) || isDirt(part)))
  /** What lies between the white and the iris, or between others, was not drawn there. */
  const isPatch = (part: number) => seen.filter((other) => groups.touches(part, other)).length > 1
  const isEye = groups.isEye(root)
  const isAsGround = (part: number) => isEye && threads[part] === threads[ground]
  const drawn = seen.filter(
    (part) =>
      part === root || !(isAsGround(part) && isPatch(part) && groups.area(part) < LARGEST_PATCH * least),
  )
  // Between so much thread no cloth is seen: the white of an eye is sewn, whatever becomes of the page.
  const isLeftOut = (part: number) => threads[part] === UNSEWN && hexToLab(hexOf(part)).L <= PAGE_LIGHTNESS
  const isHole = (part: number) => {
    const parent = parents.get(part)
    if (parent === undefined) return false
    const isAsBelow = threads[part] === threads[parents.get(parent) ?? ground]
    return isAsBelow && (parent === root || groups.area(part) > LARGEST_LIGHT * groups.area(parent))
  }
  if (drawn.length < 2 && threads[root] === UNSEWN) return null
  if (drawn.some((part) => isLeftOut(part) || isHole(part)) || !groups.isSolid(root)) return null
  const enclosed = [...groups.outerEdges(root).keys()].filter(
    (part) => groups.has(part) && groups.outerEdges(part).size === 1,
  )
  // a letter on a label was drawn
  if (enclosed.some((part) => groups.area(part) >= (isPatch(part) ? LARGEST_PATCH : 1) * least)) return null
  if (drawn.length > 1 && least > MOST_FILLED * groups.area(root)) return null
  for (const part of enclosed) groups.lay(part, root)
  return drawn
}

/** Crumbs of an iris, or of the ground, at the edge of an eye in a compressed picture. */
function tornParts(
  found: FoundParts,
  groups: PartGroups,
  root: number,
  drawn: readonly number[],
): readonly number[] {
  const threads = new Set(drawn.map((part) => found.threads[part]))
  const hull = partsHull(found, new Set(groups.partsOn(root)), groups.boxes[root])
  return [...groups.outerEdges(root).keys()].filter(
    (part) =>
      groups.has(part) &&
      threads.has(found.threads[part]) &&
      groups.area(part) < MOST_TORN * groups.area(root) &&
      ringContains(hull, boxCentre(groups.boxes[part])),
  )
}

function inLevels(groups: PartGroups, root: number, drawn: readonly number[]): SmallFeature[] {
  const { parents, boxes, hexOf } = groups
  const all = groups.partsOn(root)
  const levels = new Map<number, number>()
  const lightness = (part: number) => hexToLab(hexOf(part)).L
  // an eye without its pupil looks blind, and one without its light doesn't
  const isLighter = (part: number, parent: number) => lightness(part) > lightness(parent)
  const isSpare = (part: number, parent: number) => parent !== root || isLighter(part, parent)
  return drawn
    .toSorted((a, b) => groups.size(b) - groups.size(a))
    .map((part) => {
      const parent = parents.get(part)
      // a light between iris and pupil lies on both
      const below = [...levels].filter(
        ([larger]) => larger === parent || (parents.get(larger) === parent && groups.touches(part, larger)),
      )
      const level = Math.max(0, ...below.map(([, level]) => level + 1))
      const on = new Set(groups.partsOn(part))
      const isCut =
        all.some((other) => !levels.has(other) && !on.has(other) && groups.touches(other, part)) &&
        groups.isSolid(part)
      levels.set(part, level)
      return {
        root,
        hex: hexOf(part),
        own: groups.withBlends(part),
        covered: isCut ? new Set(all) : on,
        middles: drawn.filter((other) => parents.get(other) === part).map((other) => boxCentre(boxes[other])),
        level,
        box: boxes[part],
        beneath: parent !== undefined && isSpare(part, parent) ? groups.area(parent) : Infinity,
        isLight: parent !== undefined && isLighter(part, parent),
      }
    })
}

/** In several pieces where something else lies between them, as between the toes of a paw. */
function drawnFeature(
  found: FoundParts,
  { hex, own, covered, middles, box, beneath }: SmallFeature,
  drawing: Drawing,
  least: number,
): TracedRegion[] {
  // Beyond the edge of the picture, too: its border is then closed, and not cut where it meets that edge.
  const left = box.minX - BEYOND - 1
  const upper = box.minY - BEYOND - 1
  const width = box.maxX + BEYOND + 1 - left
  const height = box.maxY + BEYOND + 1 - upper
  const hull = convexHull([...partsHull(found, own, box), ...middles])
  const pixels = new Int32Array(width * height)
  for (let y = Math.max(0, upper); y < Math.min(found.height, upper + height); y++) {
    for (let x = Math.max(0, left); x < Math.min(found.width, left + width); x++) {
      const part = found.pixels[y * found.width + x]
      const isWithin = () => ringContains(hull, { x: x + 0.5, y: y + 0.5 })
      if (own.has(part) || (covered.has(part) && isWithin())) pixels[(y - upper) * width + x - left] = 1
    }
  }
  const { pieces } = traceBorders(
    { width, height, pixels, threads: Uint8Array.of(0, 1), joinsBefore: (thread) => thread === 1 },
    (x, y, way) => drawing.placeOf(x + left, y + upper, way),
  )
  const placesOf = ({ places, right }: BorderPiece) => (right === 1 ? places : places.toReversed())
  const longest = pieces.reduce((most, piece) => (piece.places.length > most.places.length ? piece : most))
  const smallest = Math.max(least, MOST_TORN * ringArea(longest.places))
  const isPiece = (piece: BorderPiece) =>
    piece === longest || (piece.from === null && ringSignedArea(placesOf(piece)) >= smallest)
  return pieces.filter(isPiece).flatMap((piece) => {
    const ring = largeEnough(smoothLine(placesOf(piece), true, 1), least, beneath)
    return ring ? [regionOf(ring, hex, drawing)] : []
  })
}

function regionOf(ring: readonly Point[], hex: string, { drawRing }: Drawing): TracedRegion {
  const { nodes, corners } = drawRing(ring)
  return {
    points: nodes,
    holes: [],
    role: 'fill',
    hex,
    corner_nodes: corners.flatMap((isCorner, i) => (isCorner ? i : [])),
    corners_explicit: true,
    hole_corner_nodes: [],
    area: ringArea(ring),
  }
}

/** As large as thread can show it; null where it would hide what lies beneath. */
function largeEnough(ring: readonly Point[], least: number, beneath: number): readonly Point[] | null {
  const area = ringArea(ring)
  if (area >= least) return ring
  if (least > MOST_COVERED * beneath || area < LEAST_SEEN * least) return null
  const middle = ringCentroid(ring)
  const by = Math.sqrt(least / area)
  return ring.map(({ x, y }) => ({ x: middle.x + (x - middle.x) * by, y: middle.y + (y - middle.y) * by }))
}
