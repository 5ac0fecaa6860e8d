// Objects that nothing can be seen of: sewn, they would only make the cloth stiff.
import type { Shape } from '../document/shape'
import { boxContains, boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { cellsWithin } from '../geometry/cells-within'
import { type Point, pointDistance, pointMiddle } from '../geometry/point'
import { type Region, regionIsSliver } from '../geometry/regions/region'
import { regionsDifference, ringRegions } from '../geometry/regions/region-operations'
import { ringClockwise, ringContains } from '../geometry/ring'
import { vectorBetween, vectorRight, vectorSum, vectorUnit } from '../geometry/vector'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { once, remembered } from '../remembered'
import { isSeenThroughHoles } from './occluder-record'
import { shapeBox } from './shape-box'
import { areaOf, bandArea, coveredArea } from './thread-areas'

/** Where an edge lies on an edge, the geometry leaves a hair of this share. */
const HAIR = 0.01

/** Whether later objects lie over all of one, its border included. */
export function isHidden(shape: Shape, covering: readonly Shape[]): boolean {
  if (!covering.length) return false
  const last = lastAnswer(shape)
  const isSame =
    last.covering.length === covering.length &&
    covering.every((cover, i) => cover === last.covering[i] || last.covering.includes(cover))
  if (!isSame) Object.assign(last, { covering, isHidden: liesUnder(shape, covering) })
  return last.isHidden
}

const lastAnswer = remembered((_: Shape) => ({ covering: [] as readonly Shape[], isHidden: false }))

function liesUnder(shape: Shape, covering: readonly Shape[]): boolean {
  if (showsSomewhere(shape, covering)) return false
  if (showsClearly(shape, covering)) return false
  let seen = coveredArea(shape)
  const least = HAIR * areaOf(seen)
  for (const cover of covering) {
    seen = regionsDifference(seen, coverArea(cover)).filter((part) => !regionIsSliver(part))
    if (areaOf(seen) <= least) return true
  }
  return false
}

/** Samples along each side of an object's box. */
const SAMPLES = 24
const FEWEST_SAMPLES = 100
/** So much more than a hair that samples can't be wrong about it. */
const CLEAR_SHARE = 0.06

/** Whether many samples of the body lie under no cover: quickly found, where the exact areas take long. */
function showsClearly(shape: Shape, covering: readonly Shape[]): boolean {
  if (shape.sewAttributes.sewType === 'notSewn' || shape.knockdown) return false
  if (covering.some(({ borderAttributes }) => borderAttributes?.enabled)) return false
  const box = pointsBox(sewnOutline(shape))
  if (!box) return false
  const [width, height] = [boxWidth(box) / SAMPLES, boxHeight(box) / SAMPLES]
  if (!width || !height) return false
  const grid = { x: box.minX, y: box.minY, width, height, columns: SAMPLES, rows: SAMPLES }
  const seen = new Uint8Array(SAMPLES * SAMPLES)
  const mark = (rings: readonly (readonly Point[])[], value: number) =>
    cellsWithin(rings, grid, (column, row) => {
      seen[row * SAMPLES + column] = value
    })
  const count = () => seen.reduce((sum, one) => sum + one, 0)
  mark([sewnOutline(shape)], 1)
  for (const hole of sewnHoles(shape)) mark([hole], 0)
  const own = count()
  if (own < FEWEST_SAMPLES) return false
  for (const cover of covering) mark([sewnOutline(cover)], 0)
  return count() >= CLEAR_SHARE * own
}

/** Whether one of a few places lies under no cover. The curves of covers are only drawn when their boxes can't tell. */
function showsSomewhere(shape: Shape, covering: readonly Shape[]): boolean {
  const boxes = covering.map(shapeBox)
  const isNear = (i: number, place: Point) => boxes[i] !== null && boxContains(boxes[i], place)
  if (places(shape).some((place) => !boxes.some((_, i) => isNear(i, place)))) return true
  const outlines = covering.map((cover) => once(() => sewnOutline(cover)))
  return places(shape).some(
    (place) => !outlines.some((outline, i) => isNear(i, place) && ringContains(outline(), place)),
  )
}

const MOST_PLACES = 12

/** A few places just inside the outline: of most objects one of them shows. */
const places = remembered((shape: Shape): Point[] => {
  const outline = ringClockwise(sewnOutline(shape))
  const step = Math.ceil(outline.length / MOST_PLACES)
  return outline.flatMap((from, i) => {
    const to = outline[(i + 1) % outline.length]
    if (i % step || pointDistance(from, to) < 1) return []
    const inwards = vectorRight(vectorUnit(vectorBetween(from, to)))
    return vectorSum(pointMiddle(from, to), inwards)
  })
})

const coverArea = remembered((cover: Shape): Region[] => [
  ...ringRegions(sewnOutline(cover), isSeenThroughHoles(cover) ? sewnHoles(cover) : []),
  ...bandArea(cover),
])
