// Small features that lie on one another, as the white, the iris, the pupil and the light of an eye do. As areas beside each other they
// would be slivers, and the thread of each would eat into the next. So they are drawn whole, one on top of the other.
import { type Box, boxCentre } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import type { Point } from '../../../src/shared/geometry/point'
import { ringArea, ringCentroid, ringContains, ringSignedArea } from '../../../src/shared/geometry/ring'
import { hexToLab } from '../../../src/shared/threads/colour'
import { smoothLine } from '../../../src/shared/tracing/lines/smooth-line'
import { REGION_FLOOR_MM2_DEFAULT } from '../../../src/shared/tracing/traced/trace-fields'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'
import { BEYOND, PartGroups, partsHull, WHITE } from './parts/part-groups'
import type { FoundParts } from './parts/parts'
import { type Thread, UNSEWN } from './parts/pixel-threads'
import { type BorderPiece, traceBorders } from './pieces/border-pieces'
import type { DrawnPiece } from './pieces/drawn-piece'
import type { EdgePlace } from './pieces/edge-place'

// Measured on 150 faces and 330 other pictures at 40, 80 and 100 mm.
/** The longer side of the largest. Eyes may be larger: in parts beside each other the light would be a grey speck. */
const LARGEST_MM = 12
const LARGEST_EYE_MM = 24
/** What shows so much of the colour beneath the next one is the hole of a ring. */
const LARGEST_LIGHT = 0.35
/** Of all that lies on the white of an eye. */
const IRIS = 0.6
/** What the picture shows of less is a speck. */
const LEAST_DRAWN_MM2 = 0.15
/** Of the largest piece of a feature that others cut. Smaller ones are crumbs. */
const LEAST_PIECE = 0.1

interface Drawing {
  readonly placeOf: EdgePlace
  readonly drawRing: (line: readonly Point[]) => DrawnPiece
  /** The colour of a part, sewn or not. */
  readonly threadOf: (part: number) => Thread
  /** What dark ones of them frame lies beside them. */
  readonly outlines: ReadonlySet<number>
}

interface SmallFeature {
  readonly hex: string
  /** Its own pixels, and those within its hull that it covers. */
  readonly own: ReadonlySet<number>
  readonly covered: ReadonlySet<number>
  /** The middles of what lies on it: it goes on beneath as far as there. */
  readonly middles: readonly Point[]
  /** 0 for the lowest. */
  readonly level: number
  readonly box: Box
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
  // smaller ones are made as large as this: less is a knot of thread
  const least = REGION_FLOOR_MM2_DEFAULT * perMm ** 2
  // whoever asks for larger areas than usual gets no smaller ones
  const smallest = LEAST_DRAWN_MM2 * perMm ** 2 + Math.max(0, sewn - least)
  const isDarker = (part: number, other: number) =>
    hexToLab(threadOf(part).hex).L < hexToLab(threadOf(other).hex).L
  const features: SmallFeature[] = []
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
      // a dot in the hole of a ring is no eye, nor is a belly with buttons
      if (mm === LARGEST_EYE_MM && (drawn.length < 3 || !hasIris(groups, root, drawn))) continue
      if (groups.partsOn(root).some((part) => beneath.has(part))) continue
      features.push(...inLevels(groups, root, drawn))
      for (const part of groups.partsOn(root)) beneath.set(part, ground)
    }
  }
  const inOrder = features.sort((a, b) => a.level - b.level || (a.hex < b.hex ? -1 : a.hex > b.hex ? 1 : 0))
  return { drawn: inOrder.flatMap((feature) => drawnFeature(found, feature, drawing, least)), beneath }
}

/** Whether one thing is most of what lies on a part. */
function hasIris(groups: PartGroups, root: number, drawn: readonly number[]): boolean {
  const areas = drawn.filter((part) => groups.parents.get(part) === root).map(groups.area)
  return Math.max(...areas) > IRIS * areas.reduce((sum, area) => sum + area, 0)
}

/** The area that goes on beneath a part; null where that is bare cloth, or nothing large. */
function groundOf({ threads }: FoundParts, groups: PartGroups, root: number): number | null {
  const [most] = [...groups.outerEdges(root)].sort((a, b) => b[1] - a[1])
  // what fills the picture has nothing round it
  return most && threads[most[0]] !== UNSEWN && !groups.has(most[0]) ? most[0] : null
}

/** The parts on a root that are seen, and itself; null when they aren't plain shapes on one another. */
function drawnParts(
  { threads }: FoundParts,
  groups: PartGroups,
  root: number,
  ground: number,
  least: number,
): readonly number[] | null {
  const { parents, dirt } = groups
  const parts = groups.partsOn(root)
  const blends = new Set(
    parts.flatMap((part) => [...groups.withBlends(part)].filter((each) => each !== part)),
  )
  // a thin iris looks like the blend of its pupil and the white
  const isDirt = (part: number) => groups.partsOn(part).every((each) => blends.has(each) || dirt.has(each))
  const drawn = parts.filter((part) => part === root || !(blends.has(part) || isDirt(part)))
  const isHole = (part: number) => {
    const parent = parents.get(part)
    if (parent === undefined) return false
    const isAsBelow = threads[part] === threads[parents.get(parent) ?? ground]
    return isAsBelow && (parent === root || groups.area(part) > LARGEST_LIGHT * groups.area(parent))
  }
  if (drawn.length < 2 && threads[root] === UNSEWN) return null
  // Between so much thread no cloth is seen: the white of an eye is sewn, whatever becomes of the page. A clear window isn't.
  const isWindow = (part: number) => threads[part] === UNSEWN && hexToLab(groups.hexOf(part)).L < WHITE
  if (drawn.some((part) => isWindow(part) || isHole(part)) || !groups.isSolid(root)) return null
  const enclosed = [...groups.outerEdges(root).keys()].filter(
    (part) => groups.has(part) && groups.outerEdges(part).size === 1,
  )
  // a letter on a label was drawn
  return enclosed.some((part) => groups.area(part) >= least) ? null : drawn
}

function inLevels(groups: PartGroups, root: number, drawn: readonly number[]): SmallFeature[] {
  const { parents, boxes, hexOf } = groups
  const all = groups.partsOn(root)
  const levels = new Map<number, number>()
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
        hex: hexOf(part),
        own: groups.withBlends(part),
        covered: isCut ? new Set(all) : on,
        middles: drawn.filter((other) => parents.get(other) === part).map((other) => boxCentre(boxes[other])),
        level,
        box: boxes[part],
      }
    })
}

/** In several pieces where something else lies between them, as between the toes of a paw. */
function drawnFeature(
  found: FoundParts,
  { hex, own, covered, middles, box }: SmallFeature,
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
  const smallest = Math.max(least, LEAST_PIECE * ringArea(longest.places))
  const isPiece = (piece: BorderPiece) =>
    piece === longest || (piece.from === null && ringSignedArea(placesOf(piece)) >= smallest)
  return pieces
    .filter(isPiece)
    .map((piece) => regionOf(largeEnough(smoothLine(placesOf(piece), true, 1), least), hex, drawing))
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

/** As large as thread can show it. */
function largeEnough(ring: readonly Point[], least: number): readonly Point[] {
  const area = ringArea(ring)
  if (area >= least) return ring
  const middle = ringCentroid(ring)
  const by = Math.sqrt(least / area)
  return ring.map(({ x, y }) => ({ x: middle.x + (x - middle.x) * by, y: middle.y + (y - middle.y) * by }))
}
