// A closed fill of spokes from the middle of a region to its edge.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { sewCell } from '../rows/back-and-forth'
import { type Cell, type CellEnd, rowCells } from '../rows/cells'
import { joinCells, runAlong } from '../rows/joined-cells'
import { widenedEnds } from '../rows/row-ends'
import { tatamiBreaks } from '../rows/tatami-breaks'
import { sewEdgeRun } from './edge-run'
import { regionAround, regionCentre, SpokeRows } from './round-rows'
import { roundOutline } from './round-turns'

/** How far spokes lie apart where the region reaches furthest from its middle, in pitches; */
const WIDEST = 1.4
/** closed ones no further than this, in document units. */
const COVERED = 3.2
/** Pairs stop from where their spokes would lie this near to each other, as a share of that. */
const CROWDED = 0.54
/** A few pairs reach across the middle by this much, and cover it. */
const ACROSS = 4
const CROSSING = 3
/** The others end this far from it, if there is room. */
const HUB = 5
/** Few pairs get as far as the hub. */
const FREE = 3
/** Shorter pairs of spokes are left out. */
const SHORTEST_PAIR = 15
/** So are those that would begin nearer to the edge than this. */
const LEAST_BEYOND = 4

/** Parts further apart than this are parts by themselves. */
const GAP = 10
const CLEARLY = 2

/** The edge of smaller regions is closed without a run beneath it. */
const SMALL = 40

/** In tiny regions, without room for needle points inside, stitches lead from edge to edge right past the middle. */
const TINY = 26
const TINY_ROUNDNESS = 0.3
/** So far apart are their needle points along the edge. */
const TIPS_APART = 6
/** More of them would heap thread on the middle. */
const MOST_TIPS = 20

export function sewRadial(body: Body): void {
  const { region, settings, thread, ground, exit } = body
  const { pitch } = settings
  const centre = regionCentre(region)
  const { inside, reach, gap } = regionAround(region, centre)
  if (reach < TINY && inside > TINY_ROUNDNESS * reach && sewStar(body, centre)) return
  const apart = Math.max(pitch, Math.min(COVERED, WIDEST * pitch))
  const pairs = Math.max(6, Math.round((Math.PI * reach) / apart))
  const space = new SpokeRows(centre, gap, pairs, apart)
  const rows = space.cut(region)
  const { from, to } = rows

  // The two spokes of a pair meet at their inner ends. Towards the middle pair after pair stops.
  const hub = inside > 0 ? Math.min(HUB, Math.max(4, inside / 3)) : HUB
  const shortest = inside > 0 ? Math.min(SHORTEST_PAIR, Math.max(5, inside / 2)) : SHORTEST_PAIR
  const inner = Float64Array.from({ length: pairs }, (_, pair) => {
    const order = halvedOrder(pair - Math.ceil((Math.floor((pair * CROSSING) / pairs) * pairs) / CROSSING))
    if (order === 0 && inside > 2 * ACROSS) return -ACROSS
    return Math.max(hub, Math.min(reach - shortest, order * CROWDED * reach + FREE))
  })
  // Near the edge no pair gets shorter than it may be: it begins further in, or stays away.
  const begins = (span: number, pair: number): number =>
    Math.max(from[span], Math.min(inner[pair], to[span] - shortest))
  const reaches = (span: number, pair: number): boolean =>
    inner[pair] < to[span] - LEAST_BEYOND && to[span] - begins(span, pair) >= shortest - 1
  // Neighbours hang together as far as the region does, however far in they reach.
  const sewnFrom = from.slice()
  for (let row = 0; row < 2 * pairs; row++) {
    for (let span = rows.first[row]; span < rows.first[row + 1]; span++) {
      if (!reaches(span, row >> 1)) continue
      sewnFrom[span] = from[span] > 0 || inner[row >> 1] > 0 ? begins(span, row >> 1) : inner[row >> 1]
    }
  }
  const ends = widenedEnds({ ...rows, from: sewnFrom }, settings.pull)
  const style = {
    ends,
    breaks: tatamiBreaks(settings.fillStitch, settings.longest),
    foldedTurn: 8,
    edgeStitch: settings.fillStitch,
  }

  /** Marks the spokes of a cell that are long enough, in pairs; only at the ends of a cell one may stand alone. */
  const pickedIn = ({ row, spans }: Cell): Uint8Array => {
    const picked = new Uint8Array(2 * pairs)
    for (let i = -(row % 2); i < spans.length; i += 2) {
      const pair = [i, i + 1].filter((one) => one >= 0 && one < spans.length)
      if (pair.every((one) => reaches(spans[one], (row + i) >> 1)))
        for (const one of pair) picked[row + one] = 1
    }
    return picked
  }
  /** The spoke at which a cell begins. All pairs begin and end at the edge, a spoke alone at its inner end. */
  const firstSpoke = (picked: Uint8Array, start: CellEnd): { row: number; low: boolean } => {
    const row = start === 'first' ? picked.indexOf(1) : picked.lastIndexOf(1)
    return { row, low: picked[row ^ 1] === 0 }
  }
  // A spoke by itself is a crumb at the edge, unless the region has nothing else.
  const isPart = (cell: Cell): boolean => {
    const spokes = pickedIn(cell).reduce((sum, picked) => sum + picked)
    return spokes > 1 || (spokes > 0 && cell.links.length > 0)
  }
  const hasParts = rowCells(rows).some(isPart)
  if (reach > SMALL) sewEdgeRun(body, pitch)
  joinCells(
    thread,
    rows,
    {
      ground,
      wanted: (cell) => (hasParts ? isPart(cell) : pickedIn(cell).includes(1)),
      begin(cell, start) {
        const { row, low } = firstSpoke(pickedIn(cell), start)
        return { u: (low ? ends.from : ends.to)[cell.spans[row - cell.row]], v: rows.v[row] }
      },
      sew(cell, start) {
        const picked = pickedIn(cell)
        const end = sewCell(thread, rows, cell, start, firstSpoke(picked, start).low, { ...style, picked })
        if (!cell.links.some((link) => link.gap! > GAP)) return end
        // Towards another part of the region the thread goes back between its last spokes, where nobody sees it. The very
        // last ones may only touch the region's edge.
        const back = start === 'first' ? -1 : 1
        let index = end.v - cell.row
        while (from[cell.spans[index + back]] < from[cell.spans[index]] - CLEARLY) index += back
        const begin = { u: from[cell.spans[index]], v: cell.row + index }
        runAlong(thread, space, end, [begin.u, begin.v])
        return begin
      },
    },
    exit,
  )
}

/** A star in one line: each stitch ends nearly opposite to where it began. */
function sewStar({ region, settings, thread, ground, exit }: Body, centre: Point): boolean {
  const outline = roundOutline(region, centre, exit)
  if (!outline) return false
  const ring = [...outline, outline[0]]
  // With a multiple of four the stitches keep a little off the middle and still meet every tip.
  const tips = Math.min(MOST_TIPS, 4 * Math.max(2, Math.round(polylineLength(ring) / TIPS_APART / 4)))
  const places = polylineResampled(ring, tips + 1)
  for (let stitch = 0; stitch <= tips; stitch++) {
    const { x, y } = places[(stitch * (tips / 2 - 1)) % tips]
    const size = 1 + settings.pull / 2 / Math.hypot(x, y)
    const to = { x: centre.x + x * size, y: centre.y + y * size }
    if (stitch === 0) ground.runTo(thread, to.x, to.y)
    else thread.to(to.x, to.y)
  }
  if (exit) ground.runTo(thread, exit.x, exit.y)
  return true
}

/** Numbers 0, 1, 2 … spread over 0 to 1, each in the widest gap that the ones before it left. */
function halvedOrder(index: number): number {
  let share = 0
  for (let part = 0.5, rest = index; rest > 0; part /= 2, rest >>= 1) if (rest & 1) share += part
  return share
}
