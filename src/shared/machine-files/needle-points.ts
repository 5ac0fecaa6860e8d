import { lead, type MachineDesign } from './machine-design'

/** A longer way between two needle points, in document units, is a move of the machine and no stitch. */
export const JUMP_BREAK = 200

/** A metre from the centre: no hoop reaches that far. */
export const FARTHEST = 10_000

/** A growing list of needle points. */
export class NeedlePoints {
  count = 0
  x: Int32Array
  y: Int32Array
  leads: Uint8Array

  /** @param room for how many there is from the start */
  constructor(room = 4096) {
    this.x = new Int32Array(room)
    this.y = new Int32Array(room)
    this.leads = new Uint8Array(room)
  }

  add(x: number, y: number, how: number) {
    const last = this.count - 1
    if (this.count === this.x.length) this.grow()
    this.x[this.count] = x
    this.y[this.count] = y
    if (how <= lead.jump && last >= 0) {
      // Only the way tells a move from a stitch, and one to the same place is no way.
      const [dx, dy] = [x - this.x[last], y - this.y[last]]
      if (dx * dx + dy * dy > JUMP_BREAK ** 2) how = lead.jump
      else if (dx === 0 && dy === 0) how = lead.sewn
    }
    this.leads[this.count++] = how
  }

  /** Sews to a place in equal stitches, none longer than the limit. */
  sewInParts(x: number, y: number, longest: number) {
    const fromX = this.x[this.count - 1]
    const fromY = this.y[this.count - 1]
    const [dx, dy] = [x - fromX, y - fromY]
    if (dx * dx + dy * dy <= longest ** 2) return this.add(x, y, lead.sewn)
    const parts = Math.ceil(Math.hypot(dx, dy) / longest)
    for (let part = 1; part <= parts; part++) {
      const share = part / parts
      this.add(Math.round(fromX + dx * share), Math.round(fromY + dy * share), lead.sewn)
    }
  }

  recorded(): Pick<MachineDesign, 'count' | 'x' | 'y' | 'leads'> {
    const { count, x, y, leads } = this
    return { count, x, y, leads }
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

/** The design for a format that has no word for a cut: its needle moves on with the thread. */
export function cutsAsJumps(design: MachineDesign): MachineDesign {
  const points = new NeedlePoints()
  for (let i = 0; i < design.count; i++) {
    const how = design.leads[i]
    points.add(design.x[i], design.y[i], how === lead.trim ? lead.jump : how & ~lead.trim)
  }
  return { ...design, ...points.recorded() }
}

/** The design with every longer stitch in parts, for machines that can't move without sewing or cutting. */
export function withoutLongStitches(design: MachineDesign, longest: number): MachineDesign {
  const points = new NeedlePoints()
  for (let i = 0; i < design.count; i++) {
    if (i && design.leads[i] === lead.sewn) points.sewInParts(design.x[i], design.y[i], longest)
    else points.add(design.x[i], design.y[i], design.leads[i])
  }
  return { ...design, ...points.recorded() }
}
