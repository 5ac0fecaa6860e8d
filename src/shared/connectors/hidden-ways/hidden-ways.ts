// Tells which travels between objects stay hidden, whatever order the objects are sewn in. Only what lies near a travel
// matters to it, so that a search through many orders asks for the same ways again and again.
import type { ConnectorSettings } from '../../document/settings/connector-settings'
import { type Box, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Point, pointDistance } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import { type TravelWay, travelWay } from '../travel'
import { AnyOrderGrid, type LaidObject } from './any-order-grid'
import { stampBox } from './cover-stamp'
import { COVER_CELL_UNITS, DesignRaster } from './design-raster'
import { GridCover } from './grid-cover'

/** Cells beside a way that are looked at, to tell whether it is hidden well. */
const MARGIN_CELLS = 5

/** All objects together may cover so many cells, one upon the other; for more no way is looked for. */
const MOST_CELLS = 50_000_000

/** From the end of one object to the start of another. */
export interface Gap {
  readonly from: Point
  readonly to: Point
  readonly color: string
  /** How much cloth may show, where that isn't the usual. */
  readonly bareUnits?: number
  /** What was found by looking. */
  readonly looks: Look[]
}

/**
 * What is still to come hides a travel, and what was sewn does so less: the more was sewn, the fewer ways there are. In
 * which order it was sewn counts for little, since what covers something keeps its turn after it.
 */
interface Look {
  /** The length of the way; null when there was none. */
  readonly units: number | null
  /**
   * For as long as these objects are still to come the way is there, or once they are sewn there is none. The one that spoke
   * against it last comes first: most likely it does so again.
   */
  readonly because: number[]
}

export class HiddenWays {
  readonly #boxes: BoxGrid
  readonly #grid: AnyOrderGrid | null
  readonly #cover: GridCover | null
  #isNewOrder = true

  /** @param draw lays the objects of a box on its raster */
  constructor(
    box: Box | null,
    draw: (raster: DesignRaster) => readonly LaidObject[],
    private readonly settings: ConnectorSettings,
  ) {
    const raster = box && DesignRaster.over(box, MARGIN_CELLS)
    const objects = raster ? draw(raster) : []
    const cells = objects.reduce((sum, { stamp }) => sum + stamp.cells.length, 0)
    this.#boxes = BoxGrid.of(objects.map(({ stamp }) => stampBox(stamp, raster!)))
    this.#grid = raster && cells <= MOST_CELLS ? new AnyOrderGrid(raster, objects) : null
    this.#cover = this.#grid && new GridCover(this.#grid)
  }

  /** Whether the stitches of two objects lie on one another, or right beside. */
  touch(a: number, b: number): boolean {
    return this.#grid?.touch(a, b) ?? false
  }

  gap(from: Point, to: Point, color: string, bareUnits?: number): Gap {
    const isCut = !this.#grid || !this.settings.travelRuns || pointDistance(from, to) > this.#longest
    return { from, to, color, bareUnits, looks: isCut ? [{ units: null, because: [] }] : [] }
  }

  get #longest(): number {
    return this.settings.travelThresholdMm * UNITS_PER_MM
  }

  /** To be told when the places of the objects have changed. */
  noteNewOrder(): void {
    this.#isNewOrder = true
  }

  /** How many cells were searched for ways so far: what takes the time. */
  get cellCount(): number {
    return this.#cover?.cellCount ?? 0
  }

  /**
   * The length of the hidden way over a gap; null when the thread has to be cut.
   * @param places of the objects in the sewing order
   * @param after the place after which the gap comes
   */
  units(gap: Gap, places: ArrayLike<number>, after: number): number | null {
    const known = this.known(gap, places, after)
    if (known !== undefined) return known
    const way = this.#look(gap, places, after)
    const { from, to } = gap
    const around = this.#boxes.meeting(way ? boxAlong(from, way) : boxOfWays(from, to, this.#longest))
    const because = around.filter((object) => places[object] <= after === (way === null))
    const units = way?.units ?? null
    gap.looks.push({ units, because })
    return units
  }

  /** The same where earlier looks tell it; undefined when somebody would have to look. */
  known({ looks }: Gap, places: ArrayLike<number>, after: number): number | null | undefined {
    for (const { units, because } of looks) {
      const isSewn = units === null
      let k = 0
      while (k < because.length && places[because[k]] <= after === isSewn) k++
      if (k === because.length) return units
      ;[because[0], because[k]] = [because[k], because[0]]
    }
    return undefined
  }

  #look({ from, to, color, bareUnits }: Gap, places: ArrayLike<number>, after: number): TravelWay | null {
    if (this.#isNewOrder) {
      this.#grid!.places = places
      this.#cover!.forget()
      this.#isNewOrder = false
    }
    return travelWay(from, to, after, color, this.settings, this.#cover!, bareUnits)
  }
}

/** The box of what hides a way. */
const boxAlong = (from: Point, { corners }: TravelWay): Box =>
  boxExpanded(pointsBox([from, ...corners])!, MARGIN_CELLS * COVER_CELL_UNITS)

/** The box of the ellipse that holds every way of at most this length between two places. */
function boxOfWays(from: Point, to: Point, longest: number): Box {
  const half = longest / 2
  const reach = (away: number) =>
    Math.sqrt(Math.max(0, half * half - pointDistance(from, to) ** 2 / 4 + away * away)) +
    MARGIN_CELLS * COVER_CELL_UNITS
  const x = (from.x + to.x) / 2
  const y = (from.y + to.y) / 2
  const reachX = reach((to.x - from.x) / 2)
  const reachY = reach((to.y - from.y) / 2)
  return { minX: x - reachX, minY: y - reachY, maxX: x + reachX, maxY: y + reachY }
}
