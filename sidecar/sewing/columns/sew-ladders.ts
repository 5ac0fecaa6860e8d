// Satin along ladders, one after another.
import type { Jagged } from '../body-settings'
import { FOLDED_SATIN_TURN, type RowStyle, sewCell } from '../rows/back-and-forth'
import type { Cell } from '../rows/cells'
import { innerEdgeReach } from '../rows/inner-edge'
import { type Ladder, ladderRows } from '../rows/ladder'
import { jaggedReach, widenedEnds } from '../rows/row-ends'
import { SATIN_EDGE_STITCH } from '../run-stitches'
import type { Thread } from '../thread'

export interface SatinSettings {
  /** From one crossing to the next. */
  pitch: number
  pull: number
  shortStitches: boolean
  /** Side 1 is rail A. */
  jagged: Jagged | null
}

/** A place on one of the ladders. */
export interface LadderPlace {
  ladder: number
  v: number
}

/** Sews satin from one place to another, forward or back. */
export function sewLadders(
  thread: Thread,
  ladders: readonly Ladder[],
  from: LadderPlace,
  to: LadderPlace,
  settings: SatinSettings,
): void {
  const forward = from.ladder < to.ladder || (from.ladder === to.ladder && from.v <= to.v)
  for (let i = from.ladder; forward ? i <= to.ladder : i >= to.ladder; i += forward ? 1 : -1) {
    const rows = ladderRows(ladders[i], settings.pitch)
    const ends = widenedEnds(rows, settings.pull)
    const [low, high] = forward ? [from, to] : [to, from]
    const count = rows.v.length
    const rowAt = (v: number) => Math.round((v / (ladders[i].length || 1)) * (count - 1))
    const begin = i === low.ladder ? rowAt(low.v) : 0
    const end = i === high.ladder ? rowAt(high.v) : count - 1
    if (end < begin) continue
    const cell: Cell = {
      row: begin,
      spans: Int32Array.from({ length: end - begin + 1 }, (_, k) => begin + k),
      links: [],
    }
    const style = {
      ends,
      foldedTurn: FOLDED_SATIN_TURN,
      edgeStitch: SATIN_EDGE_STITCH,
      reach: reachSum(
        innerEdgeReach({ ...rows, ...ends }, settings.shortStitches),
        jaggedReach(settings.jagged, i),
      ),
    }
    const fromA = nearerToA(thread, ladders[i], rows.v[forward ? begin : end])
    thread.staggers = true
    sewCell(thread, rows, cell, forward ? 'first' : 'last', fromA, style)
    thread.staggers = false
  }
}

function nearerToA({ x, y, count }: Thread, ladder: Ladder, v: number): boolean {
  const { a, b } = ladder.rungAt(v)
  return count === 0 || Math.hypot(a.x - x, a.y - y) <= Math.hypot(b.x - x, b.y - y)
}

type Reach = RowStyle['reach']

const reachSum = (one: Reach, other: Reach): Reach =>
  one && other ? (turn, low, row) => one(turn, low, row) + other(turn, low, row) : (one ?? other)
