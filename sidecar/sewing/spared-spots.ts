// Where bands, spokes or runs of an object meet, as in thin spikes or between small holes, each leaves room for its own needle
// points, but not for those of the others: together they would cut the cloth. Some of their stitches are left out there, and
// some end earlier, where it is emptier.
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { CLUSTER_RADIUS_MM } from '../../src/shared/preflight/limits'
import { fullestSpot } from './fullest-hole'
import { MovingNeedles } from './moving-needles'
import type { SewnBorder } from './sewn-object'
import { SHORTEST_STITCH, staggerOf } from './thread'

/** So many needle points in a circle 1 mm wide cut the cloth. */
export const CUT = 15
/** Where a stitch ends instead there are no more than so many; where there is no such place, a few more. */
const ROOMY = [10, 13]
/** A stitch is left out where both its ends lie among so many. */
const THICK = 12
/** A stitch ends earlier in steps of this length, in document units, and keeps this share of its own. */
const STEP = 3
const LEAST_SHARE = 0.3
const RADIUS = CLUSTER_RADIUS_MM * UNITS_PER_MM

/** The needle points of a thread as a chain, some of which move or go. */
class CrowdedNeedles extends MovingNeedles {
  /** How many lie in the circle round each. */
  readonly around: Uint16Array
  readonly before: Int32Array
  readonly after: Int32Array

  constructor(needles: Float64Array) {
    super(needles, RADIUS)
    const count = needles.length / 2
    this.around = Uint16Array.from({ length: count }, (_, i) => this.nearTo(i).length)
    this.before = Int32Array.from({ length: count }, (_, i) => i - 1)
    this.after = Int32Array.from({ length: count }, (_, i) => i + 1)
  }

  override take(i: number): void {
    for (const other of this.nearTo(i)) this.around[other]--
    super.take(i)
  }

  override move(i: number, x: number, y: number): void {
    super.move(i, x, y)
    const near = this.nearTo(i)
    for (const other of near) this.around[other]++
    this.around[i] = near.length
  }

  leaveOut(i: number): void {
    this.take(i)
    this.around[i] = 0
    this.after[this.before[i]] = this.after[i]
    this.before[this.after[i]] = this.before[i]
  }
}

/** @param held so many needle points at the beginning and the end of each run stay where they are */
export function spareSpots(band: SewnBorder, longest: number, held = 1): SewnBorder {
  if (!fullestSpot(band.needles, CUT)) return band
  const needles = band.needles.slice()
  const crowded = new CrowdedNeedles(needles)
  const { around, before, after } = crowded
  const last = around.length - 1
  const stay = new Set([0, last])
  for (const start of band.breaks) for (let i = -held; i < held; i++) stay.add(start + i)

  const endsEarlier = (i: number, roomy: number): boolean => {
    if (stay.has(i)) return false
    const [x, y] = [needles[2 * i], needles[2 * i + 1]]
    const ends = [before[i], after[i]]
    const lengths = ends.map((end) => crowded.distance(end, x, y))
    for (let earlier = STEP; earlier < (1 - LEAST_SHARE) * Math.max(...lengths); earlier += STEP) {
      for (const side of [0, 1]) {
        const share = earlier / lengths[side]
        if (share >= 1 - LEAST_SHARE) continue
        const toX = machineGrid(x + (needles[2 * ends[side]] - x) * share)
        const toY = machineGrid(y + (needles[2 * ends[side] + 1] - y) * share)
        const fits = ends.every((end, k) => {
          const length = crowded.distance(end, toX, toY)
          return length >= SHORTEST_STITCH && length <= Math.max(longest, lengths[k])
        })
        if (!fits) continue
        const near = crowded.near(toX, toY).filter((other) => other !== i)
        if (near.length >= roomy || near.some((other) => around[other] > roomy)) continue
        crowded.move(i, toX, toY)
        return true
      }
    }
    return false
  }
  /** The thread goes on from the needle point before a stitch to the one behind it. */
  const isLeftOut = (i: number): boolean => {
    const next = after[i]
    if (stay.has(i) || stay.has(next) || around[i] < THICK || around[next] < THICK) return false
    const [from, to] = [before[i], after[next]]
    const length = crowded.distance(from, needles[2 * to], needles[2 * to + 1])
    if (length < SHORTEST_STITCH || length > longest) return false
    crowded.leaveOut(i)
    crowded.leaveOut(next)
    return true
  }
  const spare = (relieve: (i: number) => boolean) => {
    for (let i = 0; i <= last; i++) {
      if (around[i] < CUT) continue
      // Those side by side would leave a gap.
      for (const one of crowded.nearTo(i).sort((a, b) => staggerOf(a) - staggerOf(b))) {
        if (around[i] < CUT) break
        if (around[one]) relieve(one)
      }
    }
  }
  spare(isLeftOut)
  for (const roomy of ROOMY) spare((i) => endsEarlier(i, roomy))

  const kept: number[] = []
  const placeOf = new Map<number, number>()
  for (let i = 0; i <= last; i = after[i]) {
    placeOf.set(i, kept.length / 2)
    kept.push(needles[2 * i], needles[2 * i + 1])
  }
  placeOf.set(last + 1, kept.length / 2)
  return { needles: Float64Array.from(kept), breaks: band.breaks.map((start) => placeOf.get(start)!) }
}
