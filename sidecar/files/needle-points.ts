import { lead, type MachineDesign } from './machine-design'

/** A longer way between two needle points, in tenths of a millimetre, is a move and no stitch. */
export const LONGEST_STITCH = 200

/** A growing list of needle points. */
export class NeedlePoints {
  count = 0
  x = new Int32Array(4096)
  y = new Int32Array(4096)
  leads = new Uint8Array(4096)

  add(x: number, y: number, how: number) {
    const last = this.count - 1
    if (this.count === this.x.length) this.grow()
    this.x[this.count] = x
    this.y[this.count] = y
    const far = how === lead.sewn && Math.hypot(x - this.x[last], y - this.y[last]) > LONGEST_STITCH
    this.leads[this.count++] = far ? lead.jump : how
  }

  /** Sews to a place in equal stitches, none longer than the limit. */
  sewInParts(x: number, y: number, longest: number) {
    const fromX = this.x[this.count - 1]
    const fromY = this.y[this.count - 1]
    const parts = Math.ceil(Math.hypot(x - fromX, y - fromY) / longest) || 1
    for (let part = 1; part <= parts; part++) {
      const share = part / parts
      this.add(Math.round(fromX + (x - fromX) * share), Math.round(fromY + (y - fromY) * share), lead.sewn)
    }
  }

  private grow() {
    const size = this.x.length * 2
    const { x, y, leads } = this
    this.x = new Int32Array(size)
    this.y = new Int32Array(size)
    this.leads = new Uint8Array(size)
    this.x.set(x)
    this.y.set(y)
    this.leads.set(leads)
  }
}

/** The design with every longer stitch in parts, for machines that can't move without sewing or cutting. */
export function withoutLongStitches(design: MachineDesign, longest: number): MachineDesign {
  const points = new NeedlePoints()
  for (let i = 0; i < design.count; i++) {
    if (i && design.leads[i] === lead.sewn) points.sewInParts(design.x[i], design.y[i], longest)
    else points.add(design.x[i], design.y[i], design.leads[i])
  }
  const { count, x, y, leads } = points
  return { ...design, count, x, y, leads }
}
