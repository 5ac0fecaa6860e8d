// A closed fill of spokes from the middle of a region to its edge.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { sewCell } from '../rows/back-and-forth'
import type { Cell } from '../rows/cells'
import { sewFill } from '../rows/fill'
import { joinCells, runInRowSpace } from '../rows/joined-cells'
import type { RowPlace } from '../rows/row-space'
import type { RowEnds } from '../rows/rows'
import { tatamiBreaks } from '../rows/tatami-breaks'
import { sewEdgeRun } from './edge-run'
import { roomyPitch, withRoomyRows } from './roomy-pitch'
import { regionAround, regionCentre, SpokeRows } from './round-rows'
import { roundOutline } from './round-turns'

/** Pairs stop from where they would lie this near to each other, in pitches of their spokes. */
const CROWDED = 0.75
/** Small regions have less room for needle points. */
const CROWDED_SMALL = 0.83
/** A few pairs reach across the middle by this much at most, and cover it. */
const ACROSS = 4
const CROSSING = 3
/** The others end this far from it, if there is room. */
const HUB = 5
/** Pairs stop so much sooner than where they would crowd. */
const FREE = 3
/** No pair of spokes is shorter than this where the region is longer. */
const SHORTEST_PAIR = 15
/** Pairs that would begin nearer to the edge than this are left out. */
const LEAST_BEYOND = 4

/** Parts further apart than this are parts by themselves. */
const GAP = 10

/** The edge of smaller regions is closed without a run beneath it. */
const SMALL = 55
/** A little larger ones without a circle of this radius round their middle have no room for spokes: rows keep their shape. */
const FEW_SPOKES = 75
const LEAST_ROOM = 12

/** In tiny regions, without room for needle points inside, stitches lead from edge to edge right past the middle. */
const TINY = 31
const TINY_ROUNDNESS = 0.3
/** So far apart are their needle points along the edge. */
const TIPS_APART = 6
/** More of them would heap thread on the middle. */
const MOST_TIPS = 20

export function sewRadial(body: Body): void {
  const { region, settings, thread, ground, exit } = body
  const pitch = roomyPitch(region, settings.pitch)
  const centre = regionCentre(region)
  const { inside, reach, gap } = regionAround(region, centre)
  if (reach < TINY && inside > TINY_ROUNDNESS * reach && sewStar(body, centre)) return
  if (reach < FEW_SPOKES && inside < LEAST_ROOM) {
    sewFill(withRoomyRows(body))
    return
  }
  const pairs = Math.max(6, Math.round((Math.PI * reach) / pitch))
  // At the far edge all spokes lie equally far apart. In a region narrower than the pitch that is less than a pitch.
  const space = new SpokeRows(centre, gap, pairs, (Math.PI * reach) / pairs)
  const { pairs: rows, spokes } = space.cut(region)

  // The two spokes of a pair meet at their inner ends. Towards the middle pair after pair stops.
  const hub = inside > 0 ? Math.min(HUB, Math.max(4, inside / 3)) : HUB
  const shortest = inside > 0 ? Math.min(SHORTEST_PAIR, Math.max(5, inside / 2)) : SHORTEST_PAIR
  const crowded = reach < SMALL ? CROWDED_SMALL : CROWDED
  const inner = Float64Array.from({ length: pairs }, (_, pair) => {
    const order = halvedOrder(pair - Math.ceil((Math.floor((pair * CROSSING) / pairs) * pairs) / CROSSING))
    if (order === 0 && inside > 0) return -Math.min(ACROSS, inside / 2)
    return Math.max(hub, Math.min(reach - shortest, order * crowded * reach + FREE))
  })
  const half = settings.pull / 2
  const ends: RowEnds = { from: spokes.from.slice(), to: spokes.to.map((end) => end + half) }
  const isSewn = new Uint8Array(rows.from.length)
  for (let pair = 0; pair < pairs; pair++) {
    for (let span = rows.first[pair]; span < rows.first[pair + 1]; span++) {
      const { from, to } = { from: rows.from[span], to: rows.to[span] }
      isSewn[span] = inner[pair] < to - Math.min(LEAST_BEYOND, (to - from) / 2) ? 1 : 0
      if (!isSewn[span]) continue
      for (const spoke of [2 * span, 2 * span + 1]) {
        // Near the edge no pair gets shorter than it may be: it begins further in.
        const begin = Math.min(inner[pair], spokes.to[spoke] - shortest)
        const fromMiddle = from === 0 && inner[pair] < 0
        ends.from[spoke] = fromMiddle
          ? inner[pair]
          : Math.max(spokes.from[spoke] - (from > 0 ? half : 0), begin)
      }
    }
  }
  const style = {
    ends,
    breaks: tatamiBreaks(settings.fillStitch, settings.longest),
    foldedTurn: 8,
    turnLength(from: RowPlace, to: RowPlace) {
      space.place(from.u, from.v)
      const { x, y } = space
      space.place(to.u, to.v)
      return Math.hypot(space.x - x, space.y - y)
    },
    edgeStitch: settings.fillStitch,
  }

  const isPart = (cell: Cell): boolean => cell.spans.some((span) => isSewn[span] === 1)
  /** The spokes of a cell of pairs. */
  const spokesIn = ({ row, spans }: Cell): Cell => ({
    row: 2 * row,
    spans: Int32Array.from({ length: 2 * spans.length }, (_, i) => 2 * spans[i >> 1] + (i & 1)),
    links: [],
  })
  const pickedIn = ({ row, spans }: Cell): Uint8Array => {
    const picked = new Uint8Array(2 * pairs)
    spans.forEach((span, i) => {
      picked.fill(isSewn[span], 2 * (row + i), 2 * (row + i + 1))
    })
    return picked
  }
  if (reach > SMALL) sewEdgeRun(body, pitch)
  joinCells(
    thread,
    rows,
    {
      ground,
      wanted: isPart,
      begin(cell, start) {
        const picked = pickedIn(cell)
        const row = start === 'first' ? picked.indexOf(1) : picked.lastIndexOf(1)
        const pair = row >> 1
        return { u: ends.to[2 * cell.spans[pair - cell.row] + (row & 1)], v: row }
      },
      sew(cell, start) {
        const picked = pickedIn(cell)
        const lines = { space, v: Float64Array.from({ length: 2 * pairs }, (_, row) => row) }
        const end = sewCell(thread, lines, spokesIn(cell), start, false, { ...style, picked })
        if (!cell.links.some((link) => link.gap! > GAP)) return end
        // Towards another part of the region the thread goes back between its last spokes, where nobody sees it.
        const pair = end.v >> 1
        const begin = { u: rows.from[cell.spans[pair - cell.row]], v: rows.v[pair] }
        runInRowSpace(thread, space, end, [begin.u, begin.v])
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
