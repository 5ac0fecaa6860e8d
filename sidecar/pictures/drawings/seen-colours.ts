// What a drawing looks like in each small place when all its lights, shadows and gradients are painted. An area that isn't of one
// colour is sewn in what is seen of it on the whole.
import { type Box, boxesMeet, boxUnion, pointsBox } from '../../../src/shared/geometry/box'
import { type CellGrid, cellsWithin } from '../../../src/shared/geometry/cells-within'
import type { Point } from '../../../src/shared/geometry/point'
import { type Region, regionArea, regionRings } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
} from '../../../src/shared/geometry/regions/region-operations'
import { ringArea } from '../../../src/shared/geometry/ring'
import { hexToLab, type Lab, rgbToHex, rgbToLab, seenDistance } from '../../../src/shared/threads/colour'
import type { Layer } from './figure'
import type { FigureRegion } from './figure-regions'
import { WORKING_SIZE } from './working-units'

/** Places along a side of the drawing: one for each millimetre of a usual design. */
const SIDE = 100
const CELL = WORKING_SIZE / SIDE
const GRID: CellGrid = { x: 0, y: 0, width: CELL, height: CELL, columns: SIDE, rows: SIDE }
const NOBODY = -1

/** The red, green and blue of a paint at a place, and its opacity from 0 to 1. */
export type PaintAt = (place: Point) => readonly [channels: readonly number[], opacity: number]

const placeOf = (cell: number): Point => ({
  x: ((cell % SIDE) + 0.5) * CELL,
  y: (Math.floor(cell / SIDE) + 0.5) * CELL,
})

/** What a paint has changed at one place. */
export interface Change {
  readonly place: Point
  /** How many places it stands for. */
  readonly places: number
  readonly opacity: number
  readonly before: Lab
  readonly after: Lab
  /** The number of the area that is seen there; negative where there is none. */
  readonly below: number
}

/** So many places tell enough of a figure. */
const MOST_CHANGES = 250

/** The light on a glass may be so thin that it runs between the places: there it counts where it covers so much round one. */
const FINELY = 4
const FINE_GRID: CellGrid = {
  ...GRID,
  ...{ width: CELL / FINELY, height: CELL / FINELY, columns: SIDE * FINELY, rows: SIDE * FINELY },
}
const COVERED = 0.4
/** Smaller specks, in places, have none. */
const SPECK = 4

function cellsOf(areas: readonly Region[]): number[] {
  const rings = areas.flatMap(regionRings)
  const cells: number[] = []
  cellsWithin(rings, GRID, (column, row) => cells.push(row * SIDE + column))
  const size = areas.reduce((sum, area) => sum + regionArea(area), 0)
  if (cells.length || size < SPECK * CELL ** 2) return cells
  const parts = new Map<number, number>()
  cellsWithin(rings, FINE_GRID, (column, row) => {
    const cell = Math.floor(row / FINELY) * SIDE + Math.floor(column / FINELY)
    parts.set(cell, (parts.get(cell) ?? 0) + 1)
  })
  return [...parts].flatMap(([cell, count]) => (count >= COVERED * FINELY ** 2 ? cell : []))
}

const farthest = (from: Lab, one: Lab, other: Lab): Lab =>
  seenDistance(from, other) > seenDistance(from, one) ? other : one

interface LeftOfArea {
  /** Other areas cover it. */
  readonly isHidden: boolean
  /** Where most of it doesn't show the colour that it was painted in. */
  readonly hex?: string
  readonly layer?: Layer
}

/** What a light changes by less is seen as it was painted. A glow that leaves so much of a face so is no colour of that face. */
const LIT = 5
const UNLIT = 0.4

/** Of an area with fewer places a thin edge may be seen between them. */
const LARGE = 16

interface OwnedArea {
  readonly area: Region
  readonly box: Box | null
  /** How many it had when it was painted. */
  readonly places: number
  /** The areas that are sewn in one colour with it. */
  readonly together: readonly Region[]
  /** The colour of a plain one, which is no shade. */
  readonly painted: Lab | null
  /** What was seen of any other. */
  readonly shown: string | undefined
  /** The number of the area on which it lies. */
  readonly ground: number
  readonly layer?: Layer
}

export class SeenColours {
  private readonly channels = new Float32Array(3 * SIDE * SIDE).fill(255)
  private readonly owners = new Int32Array(SIDE * SIDE).fill(NOBODY)
  private readonly isShaded = new Uint8Array(SIDE * SIDE)
  private readonly owned: OwnedArea[] = []
  /** The one that is being painted, and what was seen before it. */
  private layer: Layer | undefined
  private readonly belowLayer = new Float32Array(SIDE * SIDE * 3)

  /** Answers what has changed, at some of the places. */
  paint(areas: readonly Region[], paintAt: PaintAt, layer?: Layer): Change[] {
    const cells = cellsOf(areas)
    const every = Math.ceil(cells.length / MOST_CHANGES)
    const changes: Change[] = []
    if (layer && layer !== this.layer) this.belowLayer.set(this.channels)
    this.layer = layer
    const veil = layer?.opacity ?? 1
    cells.forEach((cell, i) => {
      const place = placeOf(cell)
      const [channels, opacity] = paintAt(place)
      const before = i % every === 0 ? this.labOf(cell) : null
      for (let k = 0; k < 3; k++) {
        const at = cell * 3 + k
        const ground = layer ? this.belowLayer[at] : this.channels[at]
        const shown = ground + (channels[k] - ground) * veil
        this.channels[at] += (shown - this.channels[at]) * (opacity / veil)
      }
      if (opacity > 0) this.isShaded[cell] = 1
      if (before) {
        const after = this.labOf(cell)
        const below = layer ? farthest(after, before, this.labOf(cell, this.belowLayer)) : before
        changes.push({
          ...{ place, places: every, opacity, before: below },
          ...{ after, below: this.owners[cell] },
        })
      }
    })
    return changes
  }

  /** Gives the places to an area that is sewn, in one colour with all of `together`; the answer is its number. */
  own(area: Region, isPlain: boolean, together: readonly Region[] = [area]): number {
    const cells = cellsOf([area])
    const middle = cells[cells.length >> 1]
    const painted = isPlain && cells.length ? this.labOf(middle) : null
    const shown = isPlain || !cells.length ? undefined : this.hexOf(middle)
    const ground = this.owners[middle] ?? NOBODY
    const { layer } = this
    for (const cell of cells) {
      this.owners[cell] = this.owned.length
      this.isShaded[cell] = isPlain ? 0 : 1
    }
    const box = pointsBox(area.points)
    return this.owned.push({ area, box, places: cells.length, together, painted, shown, ground, layer }) - 1
  }

  /** An area by its number. */
  ownedAt(number: number): OwnedArea | undefined {
    return this.owned[number]
  }

  /** What is seen of an area within others, or of the bare cloth when it has no number. */
  seenWithin(number: number, within: readonly Region[]): Region[] {
    const own = number < 0 ? within : regionsIntersection(within, [this.owned[number].area])
    const box = boxUnion(own.map(({ points }) => pointsBox(points)))
    const over: Region[] = []
    for (let i = number + 1; box && i < this.owned.length; i++) {
      const { area, box: other } = this.owned[i]
      if (other && boxesMeet(other, box)) over.push(area)
    }
    return regionsDifference(own, over)
  }

  /** What is left to see of each area, by their numbers. */
  left(): LeftOfArea[] {
    const cellsOfOwner = this.owned.map((): number[] => [])
    this.owners.forEach((owner, cell) => {
      if (owner !== NOBODY) cellsOfOwner[owner].push(cell)
    })
    const cellsTogether = new Map<readonly Region[], number[]>()
    for (const [owner, { together }] of this.owned.entries()) {
      const cells = cellsTogether.get(together)
      if (cells) cells.push(...cellsOfOwner[owner])
      else cellsTogether.set(together, [...cellsOfOwner[owner]])
    }
    /** Areas in a glow, with the details on them: a mouth would be lighter than its face. */
    const unlit = new Set<number>()
    return this.owned.map(({ places, together, painted, shown, ground, layer }, owner) => {
      if (cellsOfOwner[owner].length === 0) return { isHidden: places >= LARGE, hex: shown, layer }
      const cells = cellsTogether.get(together)!
      const shaded = cells.reduce((sum, cell) => sum + this.isShaded[cell], 0)
      if (2 * shaded <= cells.length) return { isHidden: false }
      // unlike a mean, it is no mixture of a surface and its dark edge
      const middle = (channel: number) =>
        Math.round(
          cells.map((cell) => this.channels[cell * 3 + channel]).sort((a, b) => a - b)[cells.length >> 1],
        )
      const seen = { r: middle(0), g: middle(1), b: middle(2) }
      if (painted && (unlit.has(ground) || this.isInGlow(cells, painted, rgbToLab(seen)))) {
        unlit.add(owner)
        return { isHidden: false }
      }
      return { isHidden: false, hex: rgbToHex(seen), layer }
    })
  }

  private isInGlow(cells: readonly number[], painted: Lab, seen: Lab): boolean {
    const isLit = (lab: Lab) => seenDistance(lab, painted) > LIT
    return isLit(seen) && cells.filter((cell) => !isLit(this.labOf(cell))).length >= UNLIT * cells.length
  }

  private labOf(cell: number, channels = this.channels): Lab {
    return rgbToLab({ r: channels[cell * 3], g: channels[cell * 3 + 1], b: channels[cell * 3 + 2] })
  }

  private hexOf(cell: number): string {
    const [r, g, b] = this.channels.slice(cell * 3, cell * 3 + 3).map(Math.round)
    return rgbToHex({ r, g, b })
  }
}

/** Shades that look more alike are one. */
const ONE_SHADE = 3.5

/**
 * Areas in the colours in which they are seen. Nearly equal ones become one, that of the largest area; those of a clear group keep
 * the tones that they were drawn in.
 */
export function asSeen(regions: readonly FigureRegion[], look: SeenColours): FigureRegion[] {
  const left = look.left()
  const seen = regions
    .map((region) => ({ region, ...(region.look === undefined ? { isHidden: false } : left[region.look]) }))
    .filter(({ isHidden }) => !isHidden)
  const shades: { hex: string; lab: Lab }[] = []
  const shadeOf = new Map<string, string>()
  const sizeOf = ({ region }: (typeof seen)[number]) => ringArea(region.points)
  for (const { hex, layer } of seen.toSorted((a, b) => sizeOf(b) - sizeOf(a))) {
    if (!hex || layer || shadeOf.has(hex)) continue
    const lab = hexToLab(hex)
    const like = shades.find((shade) => seenDistance(shade.lab, lab) < ONE_SHADE)
    if (!like) shades.push({ hex, lab })
    shadeOf.set(hex, like?.hex ?? hex)
  }
  return seen.map(({ region, hex }) => {
    const shade = hex && (shadeOf.get(hex) ?? hex)
    return shade ? { ...region, paint: region.paint.fill ? { fill: shade } : { stroke: shade } } : region
  })
}
