// What the machine will sew, as the checks look at it.
import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { lead } from '../machine-files/machine-design'
import type { ObjectStitches } from '../stitches/object-stitches'

export interface CheckedStitches {
  /** The objects that sew, in sewing order. */
  readonly objects: readonly { readonly shape: Shape; readonly stitches: ObjectStitches }[]
  /** Objects that can't be sewn, and why. */
  readonly failed: readonly { readonly shapeId: string; readonly message: string }[]
  /** Every needle point with ties and travels, one block for each object; null when no machine can sew the design. */
  readonly laid: LaidDesign | null
  readonly trims: number
  /** Those of them that no order of the objects would save. */
  readonly bareTrims: number
}

export const needlePoint = ({ x, y }: LaidDesign, index: number): Point => ({ x: x[index], y: y[index] })

/**
 * Tells every stitch by the needle point that it leads to and the number of its object. A way that the machine goes
 * without sewing is none.
 */
export function eachStitch(
  { count, x, y, leads, starts }: LaidDesign,
  tell: (to: number, block: number, lengthMm: number) => void,
): void {
  let block = 0
  for (let i = 1; i < count; i++) {
    while (starts[block + 1] <= i) block++
    if (leads[i] !== lead.sewn) continue
    const dx = x[i] - x[i - 1]
    const dy = y[i] - y[i - 1]
    tell(i, block, Math.sqrt(dx * dx + dy * dy) / UNITS_PER_MM)
  }
}

/** How often something was found, in which objects, and where it is worst. */
export class Finds {
  count = 0
  worst = -1
  /** How bad it is there. */
  most = 0
  readonly #blocks = new Map<number, number>()

  /** @param weight how bad the place is */
  add(needle: number, block: number, count: number, weight: number): void {
    this.count += count
    this.#blocks.set(block, (this.#blocks.get(block) ?? 0) + count)
    if (weight <= this.most) return
    this.most = weight
    this.worst = needle
  }

  /** The objects, those with most finds first. */
  get blocks(): number[] {
    return [...this.#blocks].sort((a, b) => b[1] - a[1]).map(([block]) => block)
  }
}
