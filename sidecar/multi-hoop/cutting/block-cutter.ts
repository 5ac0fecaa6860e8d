// Cuts the outline of a block along the joins. What is left of a curve is the same curve.
import type { Shape } from '../../../src/shared/document/shape'
import {
  type Box,
  boxExpanded,
  boxesMeet,
  boxRing,
  boxUnion,
  pointsBox,
} from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { ringsOverlaid } from '../../../src/shared/geometry/regions/overlay'
import type { Region } from '../../../src/shared/geometry/regions/region'
import {
  plainRegions,
  regionsIntersection,
  regionsRings,
} from '../../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { SplitPiece } from '../../../src/shared/multi-hoop/split'
import { plainRings, regionsOverlaid, shapeRegions } from '../../../src/shared/outlines/areas/shape-regions'
import { piecesRedrawn } from '../../../src/shared/outlines/slicing/region-pieces'
import { type HoopingBorders, ringsBefore } from '../territories'
import type { Territories } from './ground'

/**
 * Cuts the outline of a block into one or more pieces for each hooping that has ground there. The
 * constructor divides the surroundings of the design once into territories, which pieces then
 * looks up by number for each shape. A piece is the block on the hooping's own ground, along with
 * a strip that runs on into ground of later hoopings or of none. The grown ground behind that
 * strip is kept between calls, since many blocks ask for the same.
 */
export class BlockCutter {
  private readonly territories: { regions: Region[]; box: Box | null }[]
  private readonly grown = new Map<string, Region[]>()

  /** @param design the box round everything that is cut */
  constructor(
    borders: HoopingBorders,
    design: Box,
    private readonly usable: readonly Box[],
    private readonly overlap: number,
  ) {
    const around = boxExpanded(design, 1000)
    const before = ringsBefore(borders, around)
    const islands = borders.islands.map(({ box }) => boxRing(box))
    const columns = before.x.length + 1
    // Cells are numbered row by row and the islands come after them; the ground given to pieces
    // must count alike. With two joins in x and one in y there are 6 cells, territory 4 is column
    // 1 of row 1, and the first island is 6.
    const cells = columns * (before.y.length + 1)
    // The order of the layers fixes where each winding is found below: the surroundings at 0, then
    // islands, joins in x, joins in y.
    const layers = [...islands, ...before.x, ...before.y].map((ring) => [ring])
    const trace = ringsOverlaid([[boxRing(around)], ...layers])
    this.territories = Array.from({ length: cells + islands.length }, (_, territory) => {
      const column = territory % columns
      const row = Math.floor(territory / columns)
      const regions = plainRegions(
        trace((windings, at) => {
          if (windings[at] === 0) return false
          const island = islands.findIndex((_, i) => windings[at + 1 + i] !== 0)
          // An island is taken out of the cells under it. Where there is none, index -1 compares
          // an island's number with cells - 1, which it never equals.
          if (island >= 0 || territory >= cells) return territory === cells + island
          const joins = at + 1 + islands.length
          // A place in a column lies outside the rings of the joins before it and inside the
          // others: column 1 of three is outside ring 0 and inside ring 1. The comparison with <
          // binds first.
          for (let i = 0; i < before.x.length; i++)
            if ((windings[joins + i] === 0) !== i < column) return false
          for (let i = 0; i < before.y.length; i++)
            if ((windings[joins + before.x.length + i] === 0) !== i < row) return false
          return true
        }),
      )
      return { regions, box: boxUnion(regions.map(({ points }) => pointsBox(points))) }
    })
  }

  pieces(shape: Shape, ground: Territories): SplitPiece[] {
    const block = shapeRegions(shape)
    const widened = (shape.sewAttributes.pullCompensation ?? 0) * UNITS_PER_MM
    const blockBox = boxUnion(block.regions.map(({ points }) => pointsBox(points)))
    const isNear = (territory: number) => {
      const { box } = this.territories[territory]
      return box !== null && blockBox !== null && boxesMeet(box, blockBox)
    }
    const near = [...ground]
      .map(([hooping, territories]) => ({ hooping, own: territories.filter(isNear) }))
      .sort((a, b) => a.hooping - b.hooping)
    // where the block has no thread worth a piece, an edge of it may still reach over from next door
    const shared = near.flatMap(({ own }) => own)
    const free = [...this.territories.keys()].filter(
      (territory) => isNear(territory) && !shared.includes(territory),
    )
    return near.flatMap(({ hooping, own }, i) => {
      // Only hoopings with a higher number count, so at each join just one side runs on: of 0, 1
      // and 2, the first may reach under both others, the last only into free ground.
      const beyond = [...near.slice(i + 1).flatMap((other) => other.own), ...free]
      const { lines, trace } = regionsOverlaid([
        block,
        plainRings(this.rings(own)),
        plainRings(beyond.length ? regionsRings(this.reach(hooping, own, widened)) : []),
        plainRings(this.rings(beyond)),
      ])
      const parts = trace((windings, at) => windings[at] > 0 && windings[at + 1] > 0)
      const boxes = parts.map(({ points }) => pointsBox(points)!)
      // The windings follow the list above: block, own ground, reach, ground beyond. Reach counts
      // only where it lies beyond, so a piece never enters the ground of an earlier hooping.
      const grown = trace(
        (windings, at) =>
          windings[at] > 0 && (windings[at + 1] > 0 || (windings[at + 2] > 0 && windings[at + 3] > 0)),
      )
      // what only lies near the join belongs to the hooping behind it alone
      const regions = grown.filter(({ points }) => boxes.some((box) => boxesMeet(box, pointsBox(points)!)))
      return piecesRedrawn(shape, lines, regions).map(({ geometry }) => ({ cell: hooping, geometry }))
    })
  }

  private rings(territories: readonly number[]): readonly (readonly Point[])[] {
    return territories.flatMap((territory) => regionsRings(this.territories[territory].regions))
  }

  /** How far a hooping may sew past its own ground. */
  private reach(hooping: number, territories: readonly number[], widened: number): Region[] {
    // The overlap is missing from the key because it is the same for the whole life of the cutter.
    const key = `${hooping}:${widened}:${territories.join()}`
    let reach = this.grown.get(key)
    if (!reach) {
      const own = territories.flatMap((territory) => this.territories[territory].regions)
      // Pull compensation widens what is sewn past the outline, so the usable box shrinks by as
      // much on each side: from 0 to 1000 with 5 units leaves 5 to 995.
      const usable = [{ points: boxRing(boxExpanded(this.usable[hooping], -widened)), holes: [] }]
      reach = regionsIntersection(regionsGrown(own, this.overlap, 'pointed'), usable)
      this.grown.set(key, reach)
    }
    return reach
  }
}
