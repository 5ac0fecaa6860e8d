// Where an area needs a trap. Its edge lies on that of a neighbour, or on an area that goes on beneath it: a trap there would only
// make it broader, and what is seen between two such areas thinner.
import { boxExpanded, boxUnion, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { ringArea, ringContains, ringIsClockwise, ringLength } from '../../geometry/ring'
import {
  vectorBetween,
  vectorDot,
  vectorLength,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../geometry/vector'
import { DrawnGround } from '../drawings/drawn-ground'
import { areaCurves, type PlacedRegion } from '../regions/placed-region'
import type { TrapShares } from '../traced/trapping'

// Lengths are document units.
/** A quarter of a thread. */
const CELL = 1
/** So far from an edge is looked what lies on its sides. */
const BESIDE = 3
/** An area ends so much before the edge of what covers it there, in traps: else its ends would look out. */
const TUCKED_IN = -1
/** Thread closes in on cloth that is seen through a narrower gap, as in a letter that is cut out: an area stays smaller there. */
const NARROW_GAP = 30
/** Rows end beyond the edge, and thread is broad: such a gap between fingers would close. The area ends so much before it, in traps. */
const FINE_GAP = 15
const HELD_OPEN = -2.4
/** So deep has to be what gives way to a gap. */
const GIVES_WAY = 12
/** A thinner one would hold no thread any more. */
const THIN = 15
/** So little may be seen of a neighbour, as of the rim of a shield, that thread beside it would bury it. */
const THIN_NEIGHBOUR = 15
/** A stroke that is no wider would lose much of it to an area that is sewn after it. */
const STROKE = 60
/** So far areas go on beneath one, in traps: what shares that much with them is sewn later. */
const BENEATH_STROKE = 6
/** Beside a shorter stretch they share too little for that: sewn later, they would come out over the stroke. */
const SHORT_STRETCH = 30
/** So far they go on beneath another area, which keeps its size. */
const BENEATH = 2
/** Of such an edge hardly more than its ends may be seen. */
const HIDDEN_EDGE = 0.9
/** Of an edge so much may be another's, as where two curves follow one another less closely. */
const LEAST_SHARE = 0.15
/** Smaller things, in square document units, are broadened all round: the light in an eye holds its thread only then. */
const SMALL = 80

type Ring = readonly Point[]

/** What an edge is to do. Nobody sees how far it goes on beneath a neighbour that is sewn over it. */
type Way = 'grow' | 'grow beneath' | 'reach beneath' | 'stay' | 'leave a gap' | 'hold a gap open' | 'tuck in'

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
  /** What lies beyond an edge, as far as that. */
  const groundBeyond = (within: Point, beyond: Point, farthest: number): number[] => {
    const way = vectorScaled(vectorBetween(within, beyond), 1 / 2)
    const looks = Math.ceil(farthest / BESIDE)
    return Array.from({ length: looks }, (_, far) => ground.at(vectorSum(beyond, vectorScaled(way, far))))
  }
  const endsAcross = (within: Point, beyond: Point, widest: number) =>
    groundBeyond(within, beyond, widest).some((other) => other)
  const isDeep = (within: Point, beyond: Point, number: number) =>
    continues(
      vectorSum(within, vectorScaled(vectorBetween(beyond, within), GIVES_WAY / (2 * BESIDE))),
      number,
    )
  const endsBeyond = (within: Point, beyond: Point, farthest: number) =>
    new Set(groundBeyond(within, beyond, farthest)).size > 1
  return regions.map((region, i) => {
    const sides = edges[i]
    if (!region || !sides || ringArea(region.traced.points) < SMALL) return null
    const { points, holes } = region.traced
    const isBroad = 2 * ringArea(points) > THIN * ringLength(points)
    const wayAt = ({ within, beyond, below }: (typeof sides)[number][number]): Way => {
      const [over, beside] = [ground.at(within), ground.at(beyond)]
      if (!beside && isBroad && endsAcross(within, beyond, NARROW_GAP))
        return endsAcross(within, beyond, FINE_GAP) && isDeep(within, beyond, i + 1)
          ? 'hold a gap open'
          : 'leave a gap'
      if (beside > i + 1) {
        const isThin = endsBeyond(within, beyond, THIN_NEIGHBOUR)
        if (continues(within, beside) || (isThin && !isBroad)) return 'stay'
        return isBroad && !isThin && endsBeyond(within, beyond, STROKE) ? 'reach beneath' : 'grow beneath'
      }
      if (over > i + 1) return 'tuck in'
      // Nothing is to be hidden on bare cloth, and what lies below goes on beneath all but a thin one.
      const isOver = below > 0 && !continues(within, below)
      return isOver && endsBeyond(beyond, within, THIN_NEIGHBOUR) ? 'grow' : 'stay'
    }
    return [points, ...holes].map((nodes, ring) =>
      edgeShares(
        nodes,
        sides[ring].map((side) => [side.node, wayAt(side)]),
        ring > 0,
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

/** A straight edge may be drawn with several nodes. Between them it turns less than this, as a cosine. */
const STRAIGHT_ON = 0.995
/** For the edge behind each node. A straight line keeps straight: all of it goes the same way. */
function edgeShares(
  nodes: Ring,
  found: readonly (readonly [node: number, way: Way])[],
  isHole: boolean,
): number[] {
  const count = nodes.length
  const ways = nodes.map((node, i) => vectorUnit(vectorBetween(node, nodes[(i + 1) % count])))
  const goesOn = ways.map((way, i) => vectorDot(way, ways[(i + count - 1) % count]) > STRAIGHT_ON)
  const first = Math.max(0, goesOn.indexOf(false))
  const edges: Way[][] = []
  const edgeOf = new Map<number, Way[]>()
  for (let step = 0; step < count; step++) {
    const node = (first + step) % count
    if (!step || !goesOn[node]) edges.push([])
    edgeOf.set(node, edges.at(-1)!)
  }
  for (const [node, way] of found) edgeOf.get(node)!.push(way)
  // Beneath what fills most of a hole an edge may not reach: it would close the opening that is left beside that.
  const reaches = edges.map((ways) =>
    isHole && ways.some(isGap) ? Math.min(0, edgeShare(ways)) : edgeShare(ways),
  )
  const shares = new Map(edges.map((own, i) => [own, isShortReach(edges, reaches, i) ? BENEATH : reaches[i]]))
  return nodes.map((_, node) => shares.get(edgeOf.get(node)!)!)
}

/** Whether an edge reaches beneath a stroke, but that lies beside the area only there. */
function isShortReach(edges: readonly Way[][], shares: readonly number[], edge: number): boolean {
  if (shares[edge] !== BENEATH_STROKE) return false
  let places = edges[edge].length
  for (const step of [1, edges.length - 1])
    for (let at = (edge + step) % edges.length; at !== edge; at = (at + step) % edges.length) {
      if (shares[at] !== BENEATH_STROKE || places * ALONG >= SHORT_STRETCH) break
      places += edges[at].length
    }
  return places * ALONG < SHORT_STRETCH
}

const isBeneath = (way: Way): boolean => way === 'grow beneath' || way === 'reach beneath'
const isGap = (way: Way): boolean => way === 'leave a gap' || way === 'hold a gap open'
const isInward = (way: Way): boolean => isGap(way) || way === 'tuck in'

function edgeShare(found: readonly Way[]): number {
  if (!found.length) return 0
  const reaching = found.filter((way) => way === 'reach beneath').length
  const isHidden = found.filter(isBeneath).length >= HIDDEN_EDGE * found.length
  if (isHidden) return 2 * reaching > found.length ? BENEATH_STROKE : BENEATH
  if (2 * found.filter((way) => way === 'hold a gap open').length > found.length) return HELD_OPEN
  if (2 * found.filter(isInward).length > found.length) return TUCKED_IN
  // What lies over a part of it doesn't grow itself.
  const growing = found.filter((way) => way === 'grow' || isBeneath(way)).length
  return growing > LEAST_SHARE * found.length ? 1 : 0
}
