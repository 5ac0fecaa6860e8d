// Small parts that lie on one another, or are only the blend at another's edge, found by what they touch.
import {
  type Box,
  boxContainsBox,
  boxExpanded,
  boxHeight,
  boxUnion,
  boxWidth,
} from '../../../../src/shared/geometry/box'
import { convexHull } from '../../../../src/shared/geometry/hull'
import type { Point } from '../../../../src/shared/geometry/point'
import { ringArea } from '../../../../src/shared/geometry/ring'
import { hexToLab, type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { borderLength } from '../../colours/pixels/label-counts'
import { type Borders, bordersNow, partBorders, partBoxes } from './part-borders'
import type { FoundParts } from './parts'

/** What lies on another may reach beyond it by so many pixels of a soft edge. */
export const BEYOND = 2
/** The blend of a colour with its neighbour looks no more different from that colour. */
const ALIKE = 30
/** Of their hull. Letters and other shapes with bays hold less of it. */
const SOLID = 0.8
/** The white of an eye is this light, and what lies on it so much darker. */
export const WHITE = 80
const DARKER = 40
/** What lies on another has most of its border with it. An iris has less with its white: lids cover it, or it hides one end of that. */
const ON_WHITE = 0.2

interface Group {
  /** The part, and all that lies on it. */
  readonly parts: number[]
  readonly edges: Borders
}

export class PartGroups {
  /** The small parts, the smallest first. */
  readonly bySize: readonly number[]
  /** What each part lies on. */
  readonly parents = new Map<number, number>()
  /** Parts that nobody drew, or that are too small to be seen. */
  readonly dirt = new Set<number>()
  readonly boxes: Box[]
  private readonly groups: ReadonlyMap<number, Group>
  private readonly blends = new Map<number, ReadonlySet<number>>()
  private readonly labs = new Map<number, Lab>()

  /** `most` and `least` are the longer side of a small part, and the area of one that is drawn, in pixels. */
  constructor(
    private readonly found: FoundParts,
    readonly hexOf: (part: number) => string,
    most: number,
    private readonly least: number,
  ) {
    this.boxes = partBoxes(found)
    const isSmall = (part: number) => found.areas[part] < Infinity && this.length(part) <= most
    this.groups = new Map(
      partBorders(found).flatMap((edges, part) =>
        edges.size && isSmall(part) ? [[part, { parts: [part], edges }] as const] : [],
      ),
    )
    this.bySize = [...this.groups.keys()].sort((a, b) => this.size(a) - this.size(b) || a - b)
    this.giveBlends()
    for (const part of this.bySize) if (!this.parents.has(part)) this.joinWhites(part)
    this.layOnOthers()
  }

  has = (part: number): boolean => this.groups.has(part)
  partsOn = (part: number): readonly number[] => this.groups.get(part)!.parts
  touches = (part: number, other: number): boolean => this.groups.get(part)!.edges.has(other)
  size = (part: number): number => boxWidth(this.boxes[part]) * boxHeight(this.boxes[part])
  area = (part: number): number => this.partsOn(part).reduce((sum, each) => sum + this.found.areas[each], 0)
  length = (part: number): number => Math.max(boxWidth(this.boxes[part]), boxHeight(this.boxes[part]))
  /** The part with the blends at its edge. */
  withBlends = (part: number): ReadonlySet<number> => this.blends.get(part) ?? new Set([part])

  /** How much border a part and all that lies on it have with each other one. */
  outerEdges(part: number): Borders {
    const topOf = (other: number): number => {
      const on = this.parents.get(other)
      return on === undefined ? other : topOf(on)
    }
    return bordersNow(this.groups.get(part)!.edges, part, topOf)
  }

  private lay(part: number, on: number): void {
    this.parents.set(part, on)
    const [own, other] = [this.groups.get(part)!, this.groups.get(on)!]
    other.parts.push(...own.parts)
    this.boxes[on] = boxUnion([this.boxes[on], this.boxes[part]])!
    for (const [next, count] of own.edges) other.edges.set(next, (other.edges.get(next) ?? 0) + count)
  }

  /** Whether a part is a plain shape without bays. */
  isSolid = (part: number): boolean =>
    this.area(part) >= SOLID * ringArea(partsHull(this.found, new Set(this.partsOn(part)), this.boxes[part]))

  private giveBlends(): void {
    const { areas } = this.found
    for (const part of this.bySize) {
      if (this.area(part) >= this.least) continue
      this.dirt.add(part)
      const [like] = [...this.outerEdges(part).keys()]
        .filter((other) => this.has(other) && areas[other] > areas[part])
        .map((other) => ({ other, distance: labDistance(this.labOf(part), this.labOf(other)) }))
        .filter(({ distance }) => distance < ALIKE)
        .sort((a, b) => a.distance - b.distance)
      if (like) this.join(part, like.other)
    }
  }

  private join(part: number, into: number): void {
    this.lay(part, into)
    this.blends.set(into, new Set([...this.withBlends(into), ...this.withBlends(part)]))
  }

  /** Beneath the brim of a hat an iris cuts the white of its eye into two. */
  private joinWhites(iris: number): void {
    const [white, ...others] = [...this.outerEdges(iris).keys()]
      .filter((other) => this.has(other) && !this.dirt.has(other) && this.isWhiteOf(other, iris))
      .sort((a, b) => this.area(b) - this.area(a))
    for (const half of others) if (this.hexOf(half) === this.hexOf(white)) this.join(half, white)
  }

  private layOnOthers(): void {
    for (const part of this.bySize) {
      if (this.parents.has(part)) continue
      const edges = this.outerEdges(part)
      const border = borderLength(edges)
      const on = [...edges.keys()].find(
        (other) =>
          this.has(other) &&
          edges.get(other)! > (this.isWhiteOf(other, part) ? ON_WHITE : 0.5) * border &&
          (boxContainsBox(boxExpanded(this.boxes[other], BEYOND), this.boxes[part]) ||
            this.areEye(other, part)),
      )
      if (on !== undefined && (this.dirt.has(part) || this.isSolid(part))) this.lay(part, on)
    }
  }

  /** Whether something much darker lies on a white part. */
  isEye = (part: number): boolean =>
    this.partsOn(part).some((other) => !this.dirt.has(other) && this.isWhiteOf(part, other))

  private isWhiteOf(white: number, part: number): boolean {
    const { L } = this.labOf(white)
    return L >= WHITE && L - this.labOf(part).L >= DARKER
  }

  /** An iris may hide one end of its white, and reach beyond it: together they are one plain shape on one ground. */
  private areEye(white: number, iris: number): boolean {
    if (!this.isWhiteOf(white, iris) || this.area(iris) > this.area(white)) return false
    const groundOf = (one: number) =>
      [...this.outerEdges(one)].filter(([other]) => !this.has(other)).sort((a, b) => b[1] - a[1])[0]?.[0]
    const box = boxUnion([this.boxes[iris], this.boxes[white]])!
    const both = new Set([...this.partsOn(iris), ...this.partsOn(white)])
    return (
      groundOf(iris) === groundOf(white) &&
      this.area(iris) + this.area(white) >= SOLID * ringArea(partsHull(this.found, both, box))
    )
  }

  private labOf(part: number): Lab {
    const lab = this.labs.get(part) ?? hexToLab(this.hexOf(part))
    this.labs.set(part, lab)
    return lab
  }
}

/** The hull round the pixels of some parts that lie in a box. */
export function partsHull(
  { width, height, pixels }: FoundParts,
  parts: ReadonlySet<number>,
  { minX, minY, maxX, maxY }: Box,
): Point[] {
  const corners: Point[] = []
  for (let y = Math.max(0, minY - BEYOND); y < Math.min(height, maxY + BEYOND); y++) {
    let [first, last] = [-1, -1]
    for (let x = Math.max(0, minX - BEYOND); x < Math.min(width, maxX + BEYOND); x++) {
      if (!parts.has(pixels[y * width + x])) continue
      if (first < 0) first = x
      last = x + 1
    }
    if (first < 0) continue
    for (const x of [first, last]) corners.push({ x, y }, { x, y: y + 1 })
  }
  return convexHull(corners)
}
