// How an object that several hoopings sew is divided: into pieces that are stitched anew where their stitches look the
// same wherever they begin, and otherwise between its stitches.
import type { Shape } from '../../../src/shared/document/shape'
import type { Pair, SplitOutcome, SplitPiece, SplitSegment } from '../../../src/shared/multi-hoop/split'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import type { Parts } from '../layering/parts'
import type { SewnObject } from '../split-objects'
import { type Joins, territoryAt } from '../territories'
import type { BlockCutter, Territories } from './block-cutter'
import { blockPieces } from './block-pieces'
import { columnPieces, type ShareRungs } from './column-pieces'
import type { Ground } from './ground'
import { sharedWay } from './shared-way'
import { type DividedStitches, runsInOrder, stitchRuns } from './stitch-runs'

/** A hooping sews on between two of its segments when they are no further apart than this, in document units. */
const NEAR = 45

/** What is known of the object that is being cut. */
interface Cut {
  /** The hoopings that share it. */
  hoopings: readonly number[]
  /** The territories that each of them sews. */
  territories: Territories
  /** The hooping whose ground a place is. */
  homeOf(x: number, y: number): number
}

export class ObjectCutter {
  constructor(
    private readonly joins: Joins,
    private readonly ownHooping: Int32Array,
    private readonly ground: Ground,
    private readonly blocks: BlockCutter,
    private readonly overlap: number,
  ) {}

  cut(index: number, object: SewnObject, { parts, ofObject }: Parts, sewnBy: Int32Array): SplitOutcome {
    this.ground.turnTo(index)
    const territories = new Map<number, number[]>()
    const homes = Int32Array.from(this.ownHooping)
    for (const part of ofObject[index]) {
      const { territory } = parts[part]
      const hooping = sewnBy[part]
      homes[territory] = hooping
      territories.set(hooping, [...(territories.get(hooping) ?? []), territory])
    }
    const hoopings = [...territories.keys()]
    const cut: Cut = { hoopings, territories, homeOf: (x, y) => homes[territoryAt(this.joins, x, y)] }

    const { id, shape, body, border } = object
    const pieces = shape && this.pieces(shape, cut)
    if (pieces && pieces.length > 1) {
      return { id, fate: 'cut', pieces, border: runsInOrder(this.runs(border, cut, true)) }
    }
    const runs = this.runs(body, cut, false)
    for (const [hooping, segments] of this.runs(border, cut, body.needles.length > 0)) {
      runs.set(hooping, [...(runs.get(hooping) ?? []), ...segments])
    }
    return { id, fate: 'stitches', runs: runsInOrder(runs) }
  }

  private pieces(shape: Shape, { hoopings, territories, homeOf }: Cut): SplitPiece[] | null {
    if (isPuffShape(shape) || shape.sewAttributes.sewType === 'notSewn') return null
    if (shape.type !== 'satinColumn') return blockPieces(shape, territories, this.blocks)
    const share: ShareRungs = (rungs) => {
      const way = sharedWay(rungs.length, hoopings.length, (i, hooping) => {
        const { a, b } = rungs[i]
        const home = homeOf((a.x + b.x) / 2, (a.y + b.y) / 2)
        return this.ground.cost(hoopings[hooping], home, a.x, a.y, b.x, b.y, false)
      })
      return Array.from(way, (hooping) => hoopings[hooping])
    }
    return columnPieces(shape, this.overlap, share)
  }

  private runs(
    divided: DividedStitches,
    { hoopings, homeOf }: Cut,
    onBody: boolean,
  ): Map<number, SplitSegment[]> {
    const { needles, breaks } = divided
    const isBroken = new Set([0, ...breaks.map(({ index }) => index)])
    const way = sharedWay(
      needles.length / 2,
      hoopings.length,
      (needle, hooping) => {
        const to = needle * 2
        const from = isBroken.has(needle) ? to : to - 2
        const home = homeOf((needles[from] + needles[to]) / 2, (needles[from + 1] + needles[to + 1]) / 2)
        return this.ground.cost(
          hoopings[hooping],
          home,
          needles[from],
          needles[from + 1],
          needles[to],
          needles[to + 1],
          onBody,
        )
      },
      (needle) => isBroken.has(needle),
    )
    // the first needle point of a thread goes with the stitch that follows
    for (const needle of isBroken)
      if (needle + 1 < way.length && !isBroken.has(needle + 1)) way[needle] = way[needle + 1]
    return stitchRuns(
      divided,
      (needle) => hoopings[way[needle]],
      (from, to) => this.isHidden(from, to),
    )
  }

  private isHidden([ax, ay]: Pair, [bx, by]: Pair): boolean {
    const length = Math.hypot(bx - ax, by - ay)
    if (length > NEAR) return false
    const samples = Math.ceil(length / 3)
    for (let i = 1; i < samples; i++) {
      if (!this.ground.isCovered(ax + ((bx - ax) * i) / samples, ay + ((by - ay) * i) / samples)) return false
    }
    return true
  }
}
