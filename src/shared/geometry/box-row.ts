// Boxes that follow one another on the plane, as those of the edges of an outline do.
import type { BoxGrid } from './box-grid'

/** So many neighbours are looked at as one box first. */
const GROUP = 8

/**
 * Finds which of a few hundred boxes meet a place, in the order of the boxes. It needs no preparation to speak of: a
 * `BoxGrid` takes longer to be made than so few boxes take to be compared.
 */
export class BoxRow implements Pick<BoxGrid, 'listLater' | 'listMeeting'> {
  private count = 0
  private bounds: Float64Array = new Float64Array(0)
  private groups = 0
  private groupBounds = new Float64Array(0)
  /** The later groups that meet one of them, and which one that is. */
  private near = new Int32Array(0)
  private nearCount = 0
  private nearOf = -1

  /** Takes other boxes: minX, minY, maxX, maxY of each in turn, all of them finite. */
  take(bounds: Float64Array, count: number): this {
    this.bounds = bounds
    this.count = count
    this.groups = Math.ceil(count / GROUP)
    this.nearOf = -1
    if (this.groups > this.near.length) {
      this.near = new Int32Array(this.groups * 2)
      this.groupBounds = new Float64Array(this.groups * 8)
    }
    const { groupBounds } = this
    for (let group = 0, at = 0; group < this.groups; group++) {
      const end = Math.min(count, (group + 1) * GROUP) * 4
      let minX = bounds[at]
      let minY = bounds[at + 1]
      let maxX = bounds[at + 2]
      let maxY = bounds[at + 3]
      for (at += 4; at < end; at += 4) {
        if (bounds[at] < minX) minX = bounds[at]
        if (bounds[at + 1] < minY) minY = bounds[at + 1]
        if (bounds[at + 2] > maxX) maxX = bounds[at + 2]
        if (bounds[at + 3] > maxY) maxY = bounds[at + 3]
      }
      groupBounds[group * 4] = minX
      groupBounds[group * 4 + 1] = minY
      groupBounds[group * 4 + 2] = maxX
      groupBounds[group * 4 + 3] = maxY
    }
    return this
  }

  /** Lists the boxes that meet this one, and answers how many do. The list has room for all. */
  listMeeting(minX: number, minY: number, maxX: number, maxY: number, list: Int32Array): number {
    const { groupBounds, groups } = this
    let found = 0
    for (let group = 0, at = 0; group < groups; group++, at += 4) {
      if (
        groupBounds[at] <= maxX &&
        groupBounds[at + 2] >= minX &&
        groupBounds[at + 1] <= maxY &&
        groupBounds[at + 3] >= minY
      )
        found = this.listOf(group, 0, minX, minY, maxX, maxY, list, found)
    }
    return found
  }

  /** Lists the boxes after this one of its own that meet it, and answers how many do. */
  listLater(box: number, list: Int32Array): number {
    const group = Math.floor(box / GROUP)
    if (group !== this.nearOf) this.findNear(group)
    const { bounds, near, nearCount } = this
    const at = box * 4
    let found = 0
    for (let i = 0; i < nearCount; i++) {
      found = this.listOf(
        near[i],
        box + 1,
        bounds[at],
        bounds[at + 1],
        bounds[at + 2],
        bounds[at + 3],
        list,
        found,
      )
    }
    return found
  }

  private findNear(group: number): void {
    const { groupBounds, groups, near } = this
    const own = group * 4
    const minX = groupBounds[own]
    const minY = groupBounds[own + 1]
    const maxX = groupBounds[own + 2]
    const maxY = groupBounds[own + 3]
    let count = 0
    for (let other = group, at = own; other < groups; other++, at += 4) {
      if (
        groupBounds[at] <= maxX &&
        groupBounds[at + 2] >= minX &&
        groupBounds[at + 1] <= maxY &&
        groupBounds[at + 3] >= minY
      )
        near[count++] = other
    }
    this.nearCount = count
    this.nearOf = group
  }

  private listOf(
    group: number,
    first: number,
    minX: number,
    minY: number,
    maxX: number,
    maxY: number,
    list: Int32Array,
    found: number,
  ): number {
    const { bounds } = this
    const end = Math.min(this.count, (group + 1) * GROUP)
    for (let box = Math.max(first, group * GROUP), at = box * 4; box < end; box++, at += 4) {
      if (bounds[at] <= maxX && bounds[at + 2] >= minX && bounds[at + 1] <= maxY && bounds[at + 3] >= minY)
        list[found++] = box
    }
    return found
  }
}
