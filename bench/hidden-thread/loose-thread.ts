// The threads that hold and join the objects of a design, as far as they are seen in the end.
import { boxExpanded, boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { segmentDistance } from '../../src/shared/geometry/segment'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { ExportStitchBlock } from '../../src/shared/machine-files/stitch-block'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'
import { BARE, sewnCloth } from './sewn-cloth'

/** A thread this far beside the body of its object hangs out of it. */
const OUTSIDE = 3
const RADIUS = THREAD_COVER / 2
const MARGIN = 20
const NOWHERE: Point = { x: Number.POSITIVE_INFINITY, y: 0 }

type Kind = 'own' | 'tie' | 'travel'

interface LaidStitch {
  readonly from: Point
  readonly to: Point
  readonly kind: Kind
  readonly block: number
}

/** Every stitch in sewing order. */
function laidStitches(blocks: readonly ExportStitchBlock[]): LaidStitch[] {
  const laid: LaidStitch[] = []
  let last: Point | null = null
  blocks.forEach((block, i) => {
    const sew = (points: readonly Point[], kind: Kind) => {
      for (const to of points) {
        if (last && pointDistance(last, to) > 0) laid.push({ from: last, to, kind, block: i })
        last = to
      }
    }
    const cut = (ties: { tie_off: Point[]; tie_in: Point[] }) => {
      sew(ties.tie_off, 'tie')
      last = null
      sew(ties.tie_in, 'tie')
    }
    const { lead_in, inner, border_stitches } = block
    if (lead_in.kind === 'travel') sew(lead_in.stitches, 'travel')
    else last = null
    // A bean begins where the travel ends.
    const bean =
      lead_in.kind === 'travel' &&
      pointDistance(block.tie_in[0] ?? NOWHERE, block.stitches[0] ?? NOWHERE) === 0
    sew(block.tie_in.slice(0, bean ? 1 : 0), 'travel')
    sew(block.tie_in.slice(bean ? 1 : 0), 'tie')
    const [first, ...others] = block.stitches
    // The stitch back to the start belongs to what leads there.
    if (first) sew([first], block.tie_in.length ? 'tie' : 'travel')
    sew(others, 'own')
    if (inner?.kind === 'trim') cut(inner)
    else if (inner) sew([...inner.stitches, border_stitches[0]], 'travel')
    let from = 0
    for (const { index, ...ties } of block.border_cuts ?? []) {
      sew(border_stitches.slice(from, index), 'own')
      cut(ties)
      from = index
    }
    sew(border_stitches.slice(from), 'own')
    sew(block.tie_off, 'tie')
  })
  const own = new Set(laid.flatMap((stitch) => (stitch.kind === 'own' ? [lineOf(stitch)] : [])))
  return laid.map((stitch) => (own.has(lineOf(stitch)) ? { ...stitch, kind: 'own' } : stitch))
}

/** The same to and fro: what is sewn along an object's own stitch isn't seen beside it. */
const lineOf = ({ from, to }: LaidStitch): string =>
  [from, to]
    .map(({ x, y }) => `${machineGrid(x)} ${machineGrid(y)}`)
    .sort()
    .join()

const flat = (stitches: readonly LaidStitch[]) =>
  Float64Array.from(stitches.flatMap(({ from, to }) => [from.x, from.y, to.x, to.y]))

/** Lengths of thread in millimetres, and how often. */
export interface LooseThread {
  readonly tiesOutside: number
  readonly travelsOnCloth: number
  readonly travelsOnThread: number
  readonly cuts: number
  readonly ties: number
  readonly travels: number
  /** Stitches of ties and travels below half a millimetre. */
  readonly short: number
  /** Holes that four or more needle points fall into, one of them of a tie or travel. */
  readonly worn: number
}

const NEEDLES_WORN = 4
const SHORT = 4.5

export function looseThread(blocks: readonly ExportStitchBlock[]): LooseThread {
  const laid = laidStitches(blocks)
  const box = boxExpanded(pointsBox(laid.flatMap(({ from, to }) => [from, to]))!, MARGIN)
  const [width, height] = [Math.ceil(boxWidth(box)), Math.ceil(boxHeight(box))]
  const view = { left: box.minX, top: box.minY, scale: 1, width, height }
  const onTop = sewnCloth(flat(laid), view, RADIUS)
  const own = laid.filter(({ kind }) => kind === 'own')
  const isSewn = sewnCloth(flat(own), view, RADIUS)
  const isNear = sewnCloth(flat(own), view, RADIUS + OUTSIDE)
  const bodies = blocks.map((_, i) => own.filter(({ block }) => block === i))
  const pixels = { tiesOutside: 0, travelsOnCloth: 0, travelsOnThread: 0 }
  onTop.forEach((stitch, place) => {
    if (stitch === BARE || laid[stitch].kind === 'own') return
    if (laid[stitch].kind === 'travel') {
      if (isSewn[place] !== BARE) pixels.travelsOnThread++
      else if (isNear[place] === BARE) pixels.travelsOnCloth++
      return
    }
    const at = { x: box.minX + (place % width) + 0.5, y: box.minY + Math.floor(place / width) + 0.5 }
    const body = bodies[laid[stitch].block]
    if (!body.some(({ from, to }) => segmentDistance(from, to, at) <= RADIUS + OUTSIDE)) pixels.tiesOutside++
  })
  const mm = (count: number) => count / THREAD_COVER / UNITS_PER_MM
  const joins = laid.filter(({ kind }) => kind !== 'own')
  const holeOf = ({ to }: LaidStitch) => `${machineGrid(to.x)} ${machineGrid(to.y)}`
  const needles = new Map<string, number>()
  for (const stitch of laid) needles.set(holeOf(stitch), (needles.get(holeOf(stitch)) ?? 0) + 1)
  return {
    tiesOutside: mm(pixels.tiesOutside),
    travelsOnCloth: mm(pixels.travelsOnCloth),
    travelsOnThread: mm(pixels.travelsOnThread),
    cuts: blocks.filter(({ lead_in }) => lead_in.kind === 'trim').length,
    ties: joins.filter(({ kind }) => kind === 'tie').length,
    travels: joins.filter(({ kind }) => kind === 'travel').length,
    short: joins.filter(({ from, to }) => pointDistance(from, to) < SHORT).length,
    worn: [...new Set(joins.map(holeOf))].filter((hole) => needles.get(hole)! >= NEEDLES_WORN).length,
  }
}
