// Areas of one colour that lie on one another or touch are one area to the eye. Sewn one by one they would pile up thread.
import { type Box, boxContainsBox, boxesMeet, boxUnion, pointsBox } from '../../../src/shared/geometry/box'
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import { regionsDifference, regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import { regionsMeet } from '../../../src/shared/geometry/regions/regions-meet'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { FigureRegion } from './figure-regions'

/** So many points are compared for a drawing: more are made to keep the engine busy. */
const MOST_COMPARED = 500_000

/** Areas that follow one another lie near to one another: so many are passed over at once where they lie elsewhere. */
const BLOCK = 64

/** Narrower lines, in working units, part no areas: thread is wider. */
const FINE_LINE = 2

const isFineLine = ({ paint: { width = Infinity } }: FigureRegion) => width < FINE_LINE

/** So many times as long as it is wide. */
const SLENDER = 8

const regionOf = ({ points, holes = [] }: FigureRegion): Region => ({
  points: [...points],
  holes: holes.map((hole) => [...hole]),
})

function isSlender(region: FigureRegion): boolean {
  const rings = regionRings(regionOf(region))
  const length = rings.reduce((sum, ring) => sum + ringLength(ring), 0) / 2
  return length ** 2 > SLENDER * regionArea(regionOf(region))
}

/** So much of an area may lie beside one of its colour below it: an edge that was drawn again never follows it exactly. */
const MOST_BESIDE = 0.1

/** Whether the area, which is a part of `both` now, was hardly to be seen on the one below. */
const wasUnseen = (top: FigureRegion, below: FigureRegion, both: FigureRegion): boolean =>
  regionArea(regionOf(both)) - regionArea(regionOf(below)) < MOST_BESIDE * regionArea(regionOf(top))

/** Of the line round an area only its outer half is seen on an area in the same colour. */
const SEEN_WIDTH = 0.7

const meanWidth = (regions: readonly Region[]): number => {
  const edge = regions.flatMap(regionRings).reduce((sum, ring) => sum + ringLength(ring), 0)
  return (2 * regions.reduce((sum, region) => sum + regionArea(region), 0)) / (edge || 1)
}

function isEdgeOf(line: FigureRegion, area: FigureRegion): boolean {
  const own = [regionOf(line)]
  return meanWidth(regionsDifference(own, [regionOf(area)])) < SEEN_WIDTH * meanWidth(own)
}

const holesOf = ({ holes = [] }: FigureRegion): number => holes.length

interface Placed {
  readonly region: FigureRegion
  readonly box: Box
}

/** Strokes stay as they were drawn: each is a column of its own. */
export function joinedAreas(regions: readonly FigureRegion[]): FigureRegion[] {
  let compared = 0
  const blocks: (Box | null)[] = []

  function blockEndingAt(last: number, placed: readonly Placed[]): Box | null {
    const block = (last + 1) / BLOCK - 1
    blocks[block] ??= boxUnion(placed.slice(last + 1 - BLOCK, last + 1).map(({ box }) => box))
    return blocks[block]
  }

  /** The topmost area up to this place whose box meets the box; -1 for none. */
  function meeting(box: Box, placed: readonly Placed[], last = placed.length - 1): number {
    let at = last
    while (at >= 0 && !boxesMeet(placed[at].box, box)) {
      const block = (at + 1) % BLOCK === 0 && blockEndingAt(at, placed)
      at -= block && !boxesMeet(block, box) ? BLOCK : 1
    }
    return at
  }

  /** The two as one, null when they lie apart. */
  function joined(below: FigureRegion, top: FigureRegion): Placed | null {
    const both = [below, top].map(regionOf)
    compared += both.reduce((sum, { points, holes }) => sum + points.length + holes.flat().length, 0)
    const [region, ...others] = regionsUnion(both)
    const box = region && pointsBox(region.points)
    return box && others.length === 0 ? { region: { ...region, paint: top.paint }, box } : null
  }

  function liesOn(top: FigureRegion, below: FigureRegion): boolean {
    compared += top.points.length + below.points.length
    return regionsMeet([regionOf(top)], [regionOf(below)])
  }

  /** With a line round it, an area in the colour of its ground is seen all the same. */
  const hasLines = regions.some(({ paint }) => paint.kind === 'outline')
  const mayBeUnseen = (top: Placed, below: Placed): boolean =>
    !hasLines && !isSlender(below.region) && boxContainsBox(below.box, top.box)

  /** Joins the area with one of its colour when nothing lies between them, else puts it on top. */
  function place(placed: Placed[], top: Placed) {
    const { fill } = top.region.paint
    let isNext = true
    let at = meeting(top.box, placed)
    for (; fill && at >= 0 && compared < MOST_COMPARED; at = meeting(top.box, placed, at - 1)) {
      const below = placed[at]
      if (isFineLine(below.region)) continue
      if (below.region.paint.fill !== fill) {
        if (liesOn(top.region, below.region)) break
        isNext = false
        continue
      }
      // A tail that was drawn after the face is a stroke of its own, and no part of the body.
      const isStroke = !isNext && [below, top].some(({ region }) => isSlender(region))
      if (isStroke && !mayBeUnseen(top, below)) continue
      const both = joined(below.region, top.region)
      if (!both || (isStroke && !wasUnseen(top.region, below.region, both.region))) continue
      putInPlace(placed, at, both)
      return
    }
    if (!joinsItsArea(placed, top)) placed.push(acrossRing(placed, top) ?? top)
  }

  /** What is larger now may touch another one. */
  function putInPlace(placed: Placed[], at: number, both: Placed) {
    const above = placed.splice(at).slice(1)
    blocks.length = Math.min(blocks.length, Math.floor(at / BLOCK))
    place(placed, both)
    placed.push(...above)
  }

  /** Where figures are drawn in lines, a black one has its own as all others do. */
  const strokes = regions.flatMap(({ paint: { stroke } }) => stroke ?? [])
  const isOnlyLine = (stroke: string): boolean => strokes.indexOf(stroke) === strokes.lastIndexOf(stroke)

  /** A line in the colour of the area round which it runs is a part of that. */
  function joinsItsArea(placed: Placed[], line: Placed): boolean {
    const { stroke, kind } = line.region.paint
    if (!stroke || kind === 'outline' || !isOnlyLine(stroke)) return false
    let at = meeting(line.box, placed)
    for (; at >= 0 && compared < MOST_COMPARED; at = meeting(line.box, placed, at - 1)) {
      const { region } = placed[at]
      if (isFineLine(region)) continue
      if (region.paint.fill === stroke) {
        const both = isEdgeOf(line.region, region) ? joined(line.region, region) : null
        if (both) putInPlace(placed, at, both)
        return !!both
      }
      if (liesOn(line.region, region)) return false
    }
    return false
  }

  /** A bar that was drawn last across a ring is one area with it: what lies between them lies within the ring. */
  function acrossRing(placed: Placed[], top: Placed): Placed | null {
    const { fill } = top.region.paint
    let at = meeting(top.box, placed)
    for (; fill && at >= 0 && compared < MOST_COMPARED; at = meeting(top.box, placed, at - 1)) {
      const below = placed[at]
      if (below.region.paint.fill !== fill || !below.region.holes?.length) continue
      const isCovered = placed
        .slice(at + 1)
        .some(({ region, box }) => boxesMeet(box, below.box) && liesOn(region, below.region))
      const both = isCovered ? null : joined(below.region, top.region)
      if (!both || holesOf(both.region) <= holesOf(below.region) + holesOf(top.region)) continue
      placed.splice(at, 1)
      blocks.length = Math.min(blocks.length, Math.floor(at / BLOCK))
      return both
    }
    return null
  }

  const all: Placed[] = []
  for (const region of regions) {
    const box = pointsBox(region.points)
    if (box) place(all, { region, box })
  }
  return all.map(({ region }) => region)
}
