// How an object that several hoopings sew is divided: into pieces that are stitched anew where their stitches look the
// same wherever they begin, and otherwise between its stitches.
import type { Shape } from '../../../src/shared/document/shape'
import type { Pair } from '../../../src/shared/geometry/point'
import type { SplitOutcome, SplitPiece, SplitSegment } from '../../../src/shared/multi-hoop/split'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import type { ObjectToDivide, ThreadToDivide } from '../split-objects'
import type { BlockCutter } from './block-cutter'
import { blockPieces } from './block-pieces'
import { hoopedColumnPieces } from './column-pieces'
import type { HoopingGround } from './ground'
import { joinedSegments, runsInOrder, stitchRuns } from './stitch-runs'

/** A hooping sews on between two of its segments when they are no further apart than this, in document units. */
const NEAR = 45

export class ObjectCutter {
  constructor(
    private readonly ground: HoopingGround,
    private readonly blocks: BlockCutter,
    private readonly overlap: number,
  ) {}

  /** Cuts the object to which the ground is turned. */
  cut({ id, shape, body, border }: ObjectToDivide): SplitOutcome {
    const pieces = shape && this.pieces(shape)
    if (pieces?.length) {
      return { id, fate: 'cut', pieces, border: runsInOrder(this.runs(border, true)) }
    }
    const runs = this.runs(body, false)
    for (const [hooping, segments] of this.runs(border, body.needles.length > 0)) {
      runs.set(hooping, [...(runs.get(hooping) ?? []), ...segments])
    }
    const [only, ...others] = runs.keys()
    return others.length
      ? { id, fate: 'stitches', runs: runsInOrder(runs) }
      : { id, fate: 'whole', cell: only }
  }

  private pieces(shape: Shape): SplitPiece[] | null {
    if (isPuffShape(shape) || shape.sewAttributes.sewType === 'notSewn') return null
    if (shape.type === 'satinColumn') return hoopedColumnPieces(shape, this.overlap, this.ground)
    try {
      return blockPieces(shape, this.ground.territories, this.blocks)
    } catch {
      // an outline that crosses itself too often to be cut still has its stitches
      return null
    }
  }

  private runs(divided: ThreadToDivide, onBody: boolean): Map<number, SplitSegment[]> {
    const { needles, breaks } = divided
    const count = needles.length / 2
    const isBroken = new Set([0, ...breaks.map(({ index }) => index)])
    const ends = new Float64Array(count * 4)
    for (let needle = 0; needle < count; needle++) {
      const from = isBroken.has(needle) ? needle : needle - 1
      ends.set(
        [needles[from * 2], needles[from * 2 + 1], needles[needle * 2], needles[needle * 2 + 1]],
        needle * 4,
      )
    }
    const hoopings = this.ground.share({
      ends,
      isCut: (needle) => isBroken.has(needle),
      isLayered: true,
      onBody,
    })
    // the first needle point of a thread goes with the stitch that follows
    for (const needle of isBroken) {
      if (needle + 1 < count && !isBroken.has(needle + 1)) hoopings[needle] = hoopings[needle + 1]
    }
    const runs = stitchRuns(divided, (needle) => hoopings[needle])
    const isHidden = (from: Pair, to: Pair) => this.isHidden(from, to)
    return new Map([...runs].map(([hooping, segments]) => [hooping, joinedSegments(segments, isHidden)]))
  }

  /** Whether a stitch between two places would lie on the object's own thread. */
  private isHidden([ax, ay]: Pair, [bx, by]: Pair): boolean {
    const length = Math.hypot(bx - ax, by - ay)
    if (length > NEAR) return false
    const samples = Math.ceil(length / 3)
    for (let i = 1; i < samples; i++) {
      const share = i / samples
      if (!this.ground.isCovered(ax + (bx - ax) * share, ay + (by - ay) * share)) return false
    }
    return true
  }
}
