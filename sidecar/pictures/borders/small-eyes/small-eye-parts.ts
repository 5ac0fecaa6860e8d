// The parts of a picture as the search for small eyes looks at them, and which of them may be the white of an eye.
import { boxHeight, boxWidth } from '../../../../src/shared/geometry/box'
import type { Point } from '../../../../src/shared/geometry/point'
import { hexToLab, type Lab } from '../../../../src/shared/threads/colour'
import { type PixelBox, partBoxes } from '../parts/part-groups'
import type { FoundParts } from '../parts/parts'

/** The longer side of a white. In a larger eye more can be seen than a dot. */
export const LARGEST_WHITE_MM = 5
export const SMALLEST_WHITE_MM2 = 0.15
const WHITE_LIGHTNESS = 82

export interface PartPixel {
  readonly part: number
  readonly middle: Point
}

export class EyeParts {
  readonly boxes: readonly PixelBox[]
  readonly whites: ReadonlySet<number>
  /** What belongs to an eye that was found. */
  readonly taken = new Set<number>()
  readonly #labs = new Map<number, Lab>()

  constructor(
    readonly found: FoundParts,
    readonly perMm: number,
    readonly hexOf: (part: number) => string,
  ) {
    this.boxes = partBoxes(found)
    const isSmall = (part: number) =>
      found.areas[part] >= SMALLEST_WHITE_MM2 * perMm ** 2 &&
      longerSide(this.boxes[part]) <= LARGEST_WHITE_MM * perMm
    const parts = [...this.boxes.keys()].slice(1)
    this.whites = new Set(parts.filter((part) => isSmall(part) && this.labOf(part).L >= WHITE_LIGHTNESS))
  }

  labOf(part: number): Lab {
    const lab = this.#labs.get(part) ?? hexToLab(this.hexOf(part))
    this.#labs.set(part, lab)
    return lab
  }

  isFreeWhite(part: number): boolean {
    return this.whites.has(part) && !this.taken.has(part)
  }

  pixelsIn({ minX, maxX, minY, maxY }: PixelBox): PartPixel[] {
    const { width, pixels } = this.found
    const seen: PartPixel[] = []
    for (let y = minY; y < maxY; y++)
      for (let x = minX; x < maxX; x++)
        seen.push({ part: pixels[y * width + x], middle: { x: x + 0.5, y: y + 0.5 } })
    return seen
  }
}

export const longerSide = (box: PixelBox): number => Math.max(boxWidth(box), boxHeight(box))
