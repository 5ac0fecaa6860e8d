// Where an area needs a trap. Its edge lies on that of a neighbour, or on an area that goes on beneath it: a trap there would only
// make it broader, and what is seen between two such areas thinner.
import { boxExpanded, boxUnion, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { ringArea, ringContains, ringIsClockwise, ringLength } from '../geometry/ring'
import { vectorBetween, vectorLength, vectorScaled, vectorSum, vectorUnit } from '../geometry/vector'
import { DrawnGround } from './drawn-ground'
import { areaCurves, type PlacedRegion } from './placed-region'
import type { TrapShares } from './trapping'

// Lengths are document units.
const CELL = 1
/** So far from an edge is looked what lies on its sides. */
const BESIDE = 3
/** An area ends so much before the edge of what covers it there, in traps: else its ends would look out. */
const TUCKED_IN = -1
/** Thread closes in on cloth that is seen through a narrower gap, as between two fingers: there an area stays smaller. */
const NARROW_GAP = 20
/** A thinner one would hold no thread any more. */
const THIN = 30
/** Of an edge so much may be another's, as where two curves follow one another less closely. */
const LEAST_SHARE = 0.15
/** Smaller things, in square document units, are broadened all round: the light in an eye holds its thread only then. */
const SMALL = 80

type Ring = readonly Point[]

/** Null where nothing is placed. */
export function trapShares(regions: readonly (PlacedRegion | null)[]): (TrapShares | null)[] {
  const box = boxUnion(regions.map((region) => region && pointsBox(region.traced.points)))
  if (!box) return regions.map(() => null)
  const areas = regions.map((region) => {
    if (!region) return null
    const { outline, holes } = areaCurves(region.traced)
    return [outline, ...holes]
  })
  const ground = new DrawnGround(boxExpanded(box, NARROW_GAP + 2 * BESIDE), CELL)
  const edges = areas.map((area, i) => {
    if (!area) return null
    const { points, holes } = regions[i]!.traced
    const sides = area.map((ring, at) =>
      sidesOf([points, ...holes][at], ring, at > 0).map((side) => ({
        ...side,
        below: ground.at(side.beyond),
      })),
    )
    ground.paint(area, i + 1)
    return sides
  })
  const continues = (place: Point, number: number) => {
    const [outline, ...holes] = areas[number - 1]!
    return ringContains(outline, place) && !holes.some((hole) => ringContains(hole, place))
  }
  const isNarrowGap = (within: Point, beyond: Point) => {
    const way = vectorScaled(vectorBetween(within, beyond), 1 / 2)
    const looks = Math.ceil(NARROW_GAP / BESIDE)
    return Array.from({ length: looks }, (_, far) => vectorSum(beyond, vectorScaled(way, far))).some(
      (place) => ground.at(place),
    )
  }
  return regions.map((region, i) => {
    const sides = edges[i]
    if (!region || !sides || ringArea(region.traced.points) < SMALL) return null
    const { points, holes } = region.traced
    const isBroad = 2 * ringArea(points) > THIN * ringLength(points)
    const shareAt = ({ within, beyond, below }: (typeof sides)[number][number]): number => {
      const [over, beside] = [ground.at(within), ground.at(beyond)]
      if (!beside && isBroad && isNarrowGap(within, beyond)) return TUCKED_IN
      if (beside > i + 1) return continues(within, beside) ? 0 : 1
      if (over > i + 1) return TUCKED_IN
      return below > 0 && continues(within, below) ? 0 : 1
    }
    return [points, ...holes].map((nodes, ring) =>
      edgeShares(
        nodes,
        sides[ring].map((side) => [side.node, shareAt(side)]),
      ),
    )
  })
}

interface Side {
  /** The node behind which it lies. */
  readonly node: number
  readonly within: Point
  readonly beyond: Point
}

/** How far apart the places are that are looked at. */
const ALONG = 6

/** Places along a ring, as a curve, with what lies a little inside and outside of the area there. */
function sidesOf(nodes: Ring, curve: Ring, isHole: boolean): Side[] {
  const inward = ringIsClockwise(curve) === isHole ? -BESIDE : BESIDE
  let node = 0
  return curve.flatMap((place, i) => {
    const own = nodes.findIndex(({ x, y }, at) => at >= node && x === place.x && y === place.y)
    if (own >= 0) node = own
    const way = vectorBetween(place, curve[(i + 1) % curve.length])
    const ahead = vectorUnit(way)
    const aside = { x: -ahead.y * inward, y: ahead.x * inward }
    const steps = Math.ceil(vectorLength(way) / ALONG)
    return Array.from({ length: steps }, (_, step) => {
      const edge = vectorSum(place, vectorScaled(way, (step + 0.5) / steps))
      return { node, within: vectorSum(edge, aside), beyond: vectorSum(edge, vectorScaled(aside, -1)) }
    })
  })
}

/** For the edge behind each node. */
function edgeShares(nodes: Ring, found: readonly (readonly [node: number, share: number])[]): number[] {
  const shares = nodes.map((): number[] => [])
  for (const [node, share] of found) shares[node].push(share)
  return shares.map((own) => {
    if (2 * own.filter((share) => share < 0).length > own.length) return TUCKED_IN
    return own.filter((share) => share === 1).length > LEAST_SHARE * own.length || !own.length ? 1 : 0
  })
}
