// A closed fill of spokes from the middle of a region to its edge.
import type { Body } from '../body'
import { sewCell } from '../rows/back-and-forth'
import type { Cell, CellEnd } from '../rows/cells'
import { joinCells } from '../rows/joined-cells'
import { widenedEnds } from '../rows/row-ends'
import { cutRows, regionInRows } from '../rows/rows'
import { tatamiBreaks } from '../rows/tatami-breaks'
import { sewEdgeRun } from './edge-run'
import { regionAround, regionCentre, SpokeRows } from './round-rows'

/** How far spokes lie apart where the region reaches furthest from its middle, in pitches. */
const WIDEST = 1.2
/** Pairs stop from where their spokes lie this near to each other, in pitches. */
const CROWDED = 0.75
/** The innermost spokes end this far from the middle, if there is room. */
const HUB = 5
/** Few pairs get as far as the hub. */
const FREE = 2
/** Shorter pairs of spokes are left out. */
const SHORTEST_PAIR = 15

/** The edge of smaller regions is closed without a run beneath it. */
const SMALL = 40

export function sewRadial(body: Body): void {
  const { region, settings, thread, ground, exit } = body
  const { pitch } = settings
  const centre = regionCentre(region)
  const { inside, reach, gap } = regionAround(region, centre)
  const pairs = 2 * Math.max(2, Math.round((Math.PI * reach) / (WIDEST * pitch) / 2))
  const space = new SpokeRows(centre, gap, 2 * pairs, pitch)
  const spokes = Float64Array.from({ length: 2 * pairs }, (_, row) => (row + 0.5 - pairs) * SpokeRows.step)
  const rows = cutRows(regionInRows(region, space), spokes)
  const { from, to } = rows

  // The two spokes of a pair meet at their inner ends. Towards the middle pair after pair stops.
  const hub = inside > 0 ? Math.min(HUB, Math.max(4, inside / 3)) : HUB
  const shortest = inside > 0 ? Math.min(SHORTEST_PAIR, Math.max(5, inside / 2)) : SHORTEST_PAIR
  const crowded = (CROWDED * reach) / WIDEST
  const inner = Float64Array.from({ length: pairs }, (_, pair) =>
    Math.max(hub, Math.min(reach - shortest, halvedOrder(pair) * crowded + FREE)),
  )
  const reaches = (span: number, pair: number) => to[span] - Math.max(from[span], inner[pair]) >= shortest - 1
  for (let row = 0; row < 2 * pairs; row++) {
    for (let span = rows.first[row]; span < rows.first[row + 1]; span++) {
      if (reaches(span, row >> 1)) from[span] = Math.max(from[span], inner[row >> 1])
    }
  }
  const ends = widenedEnds(rows, settings.pull)
  const style = {
    ends,
    breaks: tatamiBreaks(settings.fillStitch, settings.longest),
    foldedTurn: 10,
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
  if (reach > SMALL) sewEdgeRun(body, pitch)
  joinCells(
    thread,
    rows,
    {
      ground,
      wanted: (cell) => pickedIn(cell).includes(1),
      begin(cell, start) {
        const { row, low } = firstSpoke(pickedIn(cell), start)
        return { u: (low ? ends.from : ends.to)[cell.spans[row - cell.row]], v: rows.v[row] }
      },
      sew(cell, start) {
        const picked = pickedIn(cell)
        return sewCell(thread, rows, cell, start, firstSpoke(picked, start).low, { ...style, picked })
      },
    },
    exit,
  )
}

/** Numbers 0, 1, 2 … spread over 0 to 1, each in the widest gap that the ones before it left. */
function halvedOrder(index: number): number {
  let share = 0
  for (let part = 0.5, rest = index + 1; rest > 0; part /= 2, rest >>= 1) if (rest & 1) share += part
  return share
}
