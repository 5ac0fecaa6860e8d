// Small parts that lie on one another, or are only the blend at another's edge, found by what they touch.
import {
  type Box,
  boxCentre,
  boxContainsBox,
  boxExpanded,
  boxHeight,
  boxUnion,
  boxWidth,
} from '../../../../src/shared/geometry/box'
import { convexHull } from '../../../../src/shared/geometry/hull'
import type { Point } from '../../../../src/shared/geometry/point'
import { ringArea, ringContains } from '../../../../src/shared/geometry/ring'
import { hexToLab, type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { borderLength } from '../../colours/pixels/label-counts'
import { type Borders, bordersNow, isThin, LARGEST_SLIVER, partBorders, partBoxes } from './part-borders'
import type { FoundParts } from './parts'

/** What lies on another has so much of its border with that one. */
const ON_OTHER = 0.3
/** A line with so little of the area of a part carries it only as a ring does, with so much of its border. */
const LINE_AREA = 0.15
const ON_LINE = 0.7
/** Pixels by which it may reach beyond the other. */
export const BEYOND = 2
/** The blend of a colour with its neighbour looks no more different from that colour. */
const ALIKE = 30
/** What lies within one colour and looks no more different from it is the dirt of compression. */
const HARDLY_SEEN = 8
const SPECK_SHARE = 0.1
/** A blend lies between two of the colours that it touches most: the way over it is no longer than this. */
const MOST_SIDES = 3
const DETOUR = 1.3
/** Letters and other shapes with bays hold less of their hull. A small eye has ragged edges. */
const SOLID = 0.8
const SOLID_EYE = 0.7
const HALF_SEEN = 0.6
/** The white of an eye is this light, and what lies on it so much darker. */
const WHITE = 80
const DARKER = 40
/** What hides one end of a white has so much of its border with it. */
const BESIDE = 0.2
/** Of the longer side of a small part. Larger eyes don't lose an end of their white. */
const SMALL_EYE = 0.5
/** Of the height of the two halves of a white, what they have in common. */
const SIDE_BY_SIDE = 0.6

interface Group {
  /** The part, and all that lies on it. */
  readonly parts: number[]
  readonly edges: Borders
}

const longerSide = (box: Box) => Math.max(boxWidth(box), boxHeight(box))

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
    private readonly most: number,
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
    for (const part of this.bySize.toReversed()) if (!this.parents.has(part)) this.layOnWhite(part)
  }

  has = (part: number): boolean => this.groups.has(part)
  partsOn = (part: number): readonly number[] => this.groups.get(part)!.parts
  touches = (part: number, other: number): boolean => this.groups.get(part)!.edges.has(other)
  size = (part: number): number => boxWidth(this.boxes[part]) * boxHeight(this.boxes[part])
  area = (part: number): number => this.partsOn(part).reduce((sum, each) => sum + this.found.areas[each], 0)
  length = (part: number): number => longerSide(this.boxes[part])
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

  lay(part: number, on: number): void {
    this.parents.set(part, on)
    const [own, other] = [this.groups.get(part)!, this.groups.get(on)!]
    other.parts.push(...own.parts)
    for (const [next, count] of own.edges) other.edges.set(next, (other.edges.get(next) ?? 0) + count)
  }

  /** Whether a part is a plain shape without bays. Smaller ones that lie on its edge cut none. */
  isSolid(part: number): boolean {
    const own = new Set(this.partsOn(part))
    const hull = partsHull(this.found, own, this.boxes[part])
    const area = this.area(part)
    const least = SOLID * ringArea(hull)
    if (area >= least || area < HALF_SEEN * least) return area >= least
    const { minX, minY, maxX, maxY } = this.boxes[part]
    let seen = 0
    for (let y = minY; y < maxY; y++) {
      for (let x = minX; x < maxX; x++) {
        const at = this.found.pixels[y * this.found.width + x]
        const isOn = this.has(at) && this.size(at) < this.size(part)
        if (own.has(at) || (isOn && ringContains(hull, { x: x + 0.5, y: y + 0.5 }))) seen++
      }
    }
    return seen >= least
  }

  private giveBlends(): void {
    const { areas } = this.found
    for (const part of this.bySize) {
      const edges = this.outerEdges(part)
      const isDrawn = this.area(part) >= this.least && !this.isBlend(part, edges)
      if (isDrawn && !this.isHardlySeen(part, edges)) continue
      this.dirt.add(part)
      const [like] = [...edges.keys()]
        .filter((other) => this.has(other) && areas[other] > areas[part])
        .map((other) => ({ other, distance: labDistance(this.labOf(part), this.labOf(other)) }))
        .filter(({ distance }) => distance < ALIKE)
        .sort((a, b) => a.distance - b.distance)
      if (!like) continue
      const { other } = like
      this.lay(part, other)
      this.blends.set(other, new Set([...this.withBlends(other), ...this.withBlends(part)]))
      this.boxes[other] = boxUnion([this.boxes[other], this.boxes[part]])!
    }
  }

  /** Beneath the brim of a hat an iris cuts the white of its eye into two. */
  private joinWhites(iris: number): void {
    const middle = boxCentre(this.boxes[iris]).x
    const whites = [...this.outerEdges(iris).keys()].filter(
      (other) => this.has(other) && !this.dirt.has(other) && this.isWhiteOf(other, iris),
    )
    const besides = (side: number) =>
      whites
        .filter((white) => side * (boxCentre(this.boxes[white]).x - middle) > 0)
        .sort((a, b) => this.area(b) - this.area(a))
    const [[left], [right]] = [besides(-1), besides(1)]
    if (left === undefined || right === undefined || !this.areHalves(left, right)) return
    const [larger, smaller] = this.size(left) < this.size(right) ? [right, left] : [left, right]
    this.lay(smaller, larger)
    this.blends.set(larger, new Set([...this.withBlends(larger), ...this.withBlends(smaller)]))
    this.boxes[larger] = boxUnion([this.boxes[larger], this.boxes[smaller]])!
  }

  /** Whether two parts of one colour lie side by side. */
  private areHalves(one: number, other: number): boolean {
    const [p, q] = [this.boxes[one], this.boxes[other]]
    const shared = Math.min(p.maxY, q.maxY) - Math.max(p.minY, q.minY)
    return (
      this.hexOf(one) === this.hexOf(other) &&
      shared > SIDE_BY_SIDE * Math.max(p.maxY - p.minY, q.maxY - q.minY)
    )
  }

  private layOnOthers(): void {
    for (const part of this.bySize) {
      if (this.parents.has(part)) continue
      const edges = this.outerEdges(part)
      const border = borderLength(edges)
      const leastOn = (other: number) => (this.area(other) < LINE_AREA * this.area(part) ? ON_LINE : ON_OTHER)
      const [on] = [...edges]
        .filter(
          ([other, count]) =>
            this.has(other) &&
            count >= leastOn(other) * border &&
            boxContainsBox(boxExpanded(this.boxes[other], BEYOND), this.boxes[part]),
        )
        .sort((a, b) => b[1] - a[1])
      if (on && (this.dirt.has(part) || this.isSolid(part))) this.lay(part, on[0])
    }
  }

  /** In a small eye the iris hides one end of the white, or reaches beyond it. */
  private layOnWhite(part: number): void {
    const edges = this.outerEdges(part)
    const least = BESIDE * borderLength(edges)
    const white = [...edges.keys()].find(
      (other) =>
        this.has(other) &&
        edges.get(other)! >= least &&
        this.isWhiteOf(other, part) &&
        this.areSmallEye(part, other),
    )
    if (white === undefined) return
    this.lay(part, white)
    this.boxes[white] = boxUnion([this.boxes[white], this.boxes[part]])!
  }

  /** Whether something much darker lies on a white part. */
  isEye = (part: number): boolean =>
    this.partsOn(part).some((other) => !this.dirt.has(other) && this.isWhiteOf(part, other))

  private isWhiteOf(white: number, part: number): boolean {
    const { L } = this.labOf(white)
    return L >= WHITE && L - this.labOf(part).L >= DARKER
  }

  /** Whether two parts are one small shape without bays, on one ground. */
  private areSmallEye(part: number, white: number): boolean {
    const box = boxUnion([this.boxes[part], this.boxes[white]])!
    if (longerSide(box) > SMALL_EYE * this.most) return false
    const groundOf = (one: number) =>
      [...this.outerEdges(one)].filter(([other]) => !this.has(other)).sort((a, b) => b[1] - a[1])[0]?.[0]
    if (groundOf(part) !== groundOf(white)) return false
    const both = new Set([...this.partsOn(part), ...this.partsOn(white)])
    return this.area(part) + this.area(white) >= SOLID_EYE * ringArea(partsHull(this.found, both, box))
  }

  private isHardlySeen(part: number, edges: ReadonlyMap<number, number>): boolean {
    const [other] = [...edges.keys()]
    return (
      edges.size === 1 &&
      this.has(other) &&
      this.area(part) < SPECK_SHARE * this.area(other) &&
      labDistance(this.labOf(part), this.labOf(other)) < HARDLY_SEEN
    )
  }

  private isBlend(part: number, edges: ReadonlyMap<number, number>): boolean {
    const area = this.found.areas[part]
    if (area >= LARGEST_SLIVER || !isThin(area, borderLength(edges))) return false
    const own = this.labOf(part)
    const sides = [...edges]
      .sort((a, b) => b[1] - a[1])
      .slice(0, MOST_SIDES)
      .map(([side]) => this.labOf(side))
    return sides.some((one, i) =>
      sides
        .slice(i + 1)
        .some((other) => labDistance(one, own) + labDistance(own, other) < DETOUR * labDistance(one, other)),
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
