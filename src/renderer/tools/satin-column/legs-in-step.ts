// Corners of both rails must face each other, or thread heaps up between them. Clicks don't always pair so: one leg has
// another click, or a tip is flat.
import { turnAngle } from '../../../shared/geometry/angle'
import { CURVE_CORNER_DEG } from '../../../shared/geometry/curve-corners'
import { type Point, pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { polylineAt, polylineLength, polylineStations } from '../../../shared/geometry/polyline'
import { vectorBetween, vectorDot, vectorUnit } from '../../../shared/geometry/vector'
import { clickedPath, type ToolClick } from '../../tool-kit/clicked-path'

type Rail = readonly ToolClick[]

/** Two corners of a rail that lie no farther apart are a flat tip, as block letters have it. In document units. */
const FLAT_TIP = 45
/** Legs lie side by side where the cosine between them is more than this. */
const ALIKE = 0.9
/** Points of a rail lie no nearer together than this, in document units. */
const LEAST_STEP = 1

/** The rails in step from corner to corner; null where they are by their clicks, or where corners can't be paired. */
export function railsByCorners(a: Rail, b: Rail): { railA: Point[]; railB: Point[] } | null {
  const asClicked = legPairs(a, b)
  const isFacing = a.length === b.length && a.every((_, i) => !cornerTurn(a, i) === !cornerTurn(b, i))
  if (asClicked && isFacing) return null
  const pairs = asClicked ?? legPairs(withoutFlatTips(a), withoutFlatTips(b))
  return pairs && inStep(pairs)
}

/** The lines from corner to corner, if they lie side by side. */
function legPairs(a: Rail, b: Rail): Point[][][] | null {
  const [legsA, legsB] = [a, b].map(legsOf)
  if (legsA.length < 2 || legsA.length !== legsB.length) return null
  const pairs = legsA.map((leg, k) => [leg, legsB[k]])
  const wayOf = (leg: readonly Point[]) => vectorUnit(vectorBetween(leg[0], leg[leg.length - 1]))
  return pairs.every(([legA, legB]) => vectorDot(wayOf(legA), wayOf(legB)) > ALIKE) ? pairs : null
}

function legsOf(rail: Rail): Point[][] {
  const corners = rail.flatMap((_, i) => (cornerTurn(rail, i) ? i : []))
  return [...corners, rail.length - 1].map((to, k) => clickedPath(rail.slice(corners[k - 1] ?? 0, to + 1)))
}

/** By how many degrees a rail turns at a corner; 0 where it has none. */
function cornerTurn(rail: Rail, i: number): number {
  if (i <= 0 || i >= rail.length - 1 || rail[i].curved) return 0
  const turn = turnAngle(rail[i - 1].p, rail[i].p, rail[i + 1].p)
  return Math.abs(turn) >= CURVE_CORNER_DEG ? turn : 0
}

/** A flat tip has two corners, but across from them, in the crotch, there is one. */
function withoutFlatTips(rail: Rail): Rail {
  const areNear = (i: number) =>
    cornerTurn(rail, i) * cornerTurn(rail, i + 1) > 0 && pointDistance(rail[i].p, rail[i + 1].p) <= FLAT_TIP
  const isTip = (i: number) => areNear(i) && !areNear(i - 1) && !areNear(i + 1)
  return rail.flatMap((click, i) => {
    if (isTip(i - 1)) return []
    return isTip(i) ? { p: pointMiddle(click.p, rail[i + 1].p), curved: false } : click
  })
}

/** Every point of a leg gets one opposite, as far along the other. */
function inStep(pairs: readonly Point[][][]) {
  const [railA, railB] = pairs[0].map((leg) => [leg[0]])
  for (const [legA, legB] of pairs) {
    const [lengthA, lengthB] = [legA, legB].map(polylineLength)
    const sharesA = polylineStations(legA).map((at) => at / lengthA)
    const shares = [...sharesA, ...polylineStations(legB).map((at) => at / lengthB)].sort((a, b) => a - b)
    const least = LEAST_STEP / Math.max(lengthA, lengthB)
    const between = shares.filter((at, i) => at - shares[i - 1] > least && 1 - at > least)
    for (const share of [...between, 1]) {
      railA.push(polylineAt(legA, share * lengthA))
      railB.push(polylineAt(legB, share * lengthB))
    }
  }
  return { railA, railB }
}
