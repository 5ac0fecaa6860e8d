// A block cut along the joins, each piece running on a little under the pieces that are sewn after it.
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { radians } from '../../../src/shared/geometry/angle'
import { type Box, boxExpanded, boxRing } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { ringsOverlaid } from '../../../src/shared/geometry/regions/overlay'
import type { Region } from '../../../src/shared/geometry/regions/region'
import {
  plainRegions,
  regionsIntersection,
  regionsRings,
} from '../../../src/shared/geometry/regions/region-operations'
import type { PieceGeometry, SplitPiece } from '../../../src/shared/multi-hoop/split'
import { plainRings, regionsOverlaid, shapeRegions } from '../../../src/shared/outlines/areas/shape-regions'
import { piecesRedrawn } from '../../../src/shared/outlines/slicing/region-pieces'
import { bodySettings } from '../../sewing/body-settings'
import { fillDirection } from '../../sewing/rows/fill'
import { satinDirection } from '../../sewing/rows/satin-region'
import { type Joins, ringsBefore } from '../territories'

/** What each hooping sews of an object. */
export type Territories = ReadonlyMap<number, readonly number[]>

/** The pieces of a block; null when its stitches don't lie at one angle, or its edges are not as they were drawn. */
export function blockPieces(
  shape: Shape,
  territories: Territories,
  cutter: BlockCutter,
): SplitPiece[] | null {
  // The angle is settled before any cutting, so an unsuitable block costs no geometry work. On
  // null, ObjectCutter divides the object between its existing stitches instead.
  const direction = steadyDirection(shape)
  if (direction === null) return null
  return cutter.pieces(shape, territories).map(({ cell, geometry }) => ({
    cell,
    geometry: { ...geometry, directionLines: [directionLine(geometry, direction)] },
  }))
}

/**
 * Any one of gradation, feathering, jagged sides, an angle guide or a second direction line gives
 * null. A single direction line is allowed, and sew types other than satin and fill give null too.
 */
function steadyDirection(shape: Shape): number | null {
  const { sewType, gradation, featheredEdge, jaggedSides } = shape.sewAttributes
  if (!isBlockType(shape.type) || gradation || featheredEdge || jaggedSides) return null
  if (shape.angleGuides?.length || (shape.directionLines?.length ?? 0) > 1) return null
  const settings = bodySettings(shape)
  if (sewType === 'satin') return satinDirection({ shape, settings })
  return sewType === 'fill' ? fillDirection({ shape, settings }) : null
}

/** The angle of a piece stays that of the whole, and with a direction line its corners stay as they were cut. */
function directionLine({ points: [{ x, y }] }: PieceGeometry, direction: number) {
  // The line starts at the piece's first point, so a piece needs at least one. A direction of 90
  // degrees from (10, 20) ends at (10, 120).
  const angle = radians(direction)
  return { a: { x, y }, b: { x: x + 100 * Math.cos(angle), y: y + 100 * Math.sin(angle) } }
}

/**
 * The territories are cut once, in the constructor, and serve every shape after that. The numbers
 * in a Territories map are indices into this list, so both must come from the same joins.
 */
export class BlockCutter {
  private readonly territories: Region[][]
  private readonly grown = new Map<string, Region[]>()

  /** @param design the box round everything that is cut */
  constructor(
    joins: Joins,
    design: Box,
    private readonly usable: readonly Box[],
    private readonly overlap: number,
  ) {
    // The margin carries the outermost territories well past the design, so that no block ends on
    // the outer edge of the ground.
    const around = boxExpanded(design, 1000)
    const before = ringsBefore(joins, around)
    const columns = joins.x.length + 1
    const rows = joins.y.length + 1
    // Each ring is a layer of its own because the test below reads one winding per join: first the
    // box, then the x joins, then the y joins.
    const layers = [...before.x, ...before.y].map((ring) => [ring])
    const trace = ringsOverlaid([[boxRing(around)], ...layers])
    // Territories are numbered row by row: with two x joins there are three columns, and territory
    // 4 is column 1 of row 1.
    this.territories = Array.from({ length: rows * columns }, (_, territory) => {
      const column = territory % columns
      const row = Math.floor(territory / columns)
      return plainRegions(
        trace((windings, at) => {
          if (windings[at] === 0) return false
          // A column lies outside the rings of the joins with a lower index than its own and
          // inside the rest. Column 1 of three needs winding 0 for ring 0 and another winding for
          // ring 1.
          for (let i = 0; i < joins.x.length; i++)
            if ((windings[at + 1 + i] === 0) !== i < column) return false
          for (let i = 0; i < joins.y.length; i++)
            if ((windings[at + 1 + joins.x.length + i] === 0) !== i < row) return false
          return true
        }),
      )
    })
  }

  pieces(shape: Shape, ground: Territories): SplitPiece[] {
    const block = shapeRegions(shape)
    return [...ground.keys()]
      .sort((a, b) => a - b)
      .flatMap((hooping) => {
        const own = ground.get(hooping)!
        const later = [...ground].flatMap(([other, territories]) => (other > hooping ? territories : []))
        // The test below relies on this order of layers. The last hooping has nothing to run
        // under, so its reach stays empty and is not computed.
        const { lines, trace } = regionsOverlaid([
          block,
          plainRings(this.rings(own)),
          plainRings(later.length ? regionsRings(this.reach(hooping, own)) : []),
          plainRings(this.rings(later)),
        ])
        // The reach counts only where it meets later ground. Hooping 0 therefore runs on under
        // hooping 1, while hooping 1 stops at the join.
        const regions = trace(
          (windings, at) =>
            windings[at] > 0 && (windings[at + 1] > 0 || (windings[at + 2] > 0 && windings[at + 3] > 0)),
        )
        return piecesRedrawn(shape, lines, regions).map(({ geometry }) => ({ cell: hooping, geometry }))
      })
  }

  private rings(territories: readonly number[]): readonly (readonly Point[])[] {
    return territories.flatMap((territory) => regionsRings(this.territories[territory]))
  }

  /** How far a hooping may sew past its own ground. */
  private reach(hooping: number, territories: readonly number[]): Region[] {
    // The territories belong in the key because a hooping may sew different ones of each object.
    // The overlap and the usable boxes are fixed for the cutter.
    const key = `${hooping}:${territories.join()}`
    let reach = this.grown.get(key)
    if (!reach) {
      const own = territories.flatMap((territory) => this.territories[territory])
      const usable = [{ points: boxRing(this.usable[hooping]), holes: [] }]
      // Only the overlap is held to the usable box: close to its edge the piece runs on less far.
      reach = regionsIntersection(regionsGrown(own, this.overlap, 'pointed'), usable)
      this.grown.set(key, reach)
    }
    return reach
  }
}
