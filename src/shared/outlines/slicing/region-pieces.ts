import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import type { Nested } from '../../geometry/regions/nesting'
import type { TracedRing } from '../../geometry/regions/overlay'
import { regionIsSliver, ringIsSliver } from '../../geometry/regions/region'
import { ringCentroid } from '../../geometry/ring'
import { type DrawnLine, ringRedrawer } from '../areas/drawn-lines'
import { plainRings, regionsOverlaid, shapeRegions } from '../areas/shape-regions'
import { type CutThrough, cutsThrough } from './cut'
import type { CutPiece } from './cut-piece'

/** The pieces of a block; none when the cut parts nothing. What stays of a curved outline is the same curve. */
export function regionPieces(shape: Shape, cut: readonly Point[]): CutPiece[] {
  const block = shapeRegions(shape)
  const dividers = block.regions.flatMap(({ points }) =>
    cutsThrough(cut, points).map((through) => dividingRing(through, cut, points)),
  )
  if (dividers.length === 0) return []

  // every way through the block changes the side, however often the cut crosses itself
  const { lines, trace } = regionsOverlaid([block, plainRings(dividers)])
  const onSide = (side: 0 | 1) => trace((windings, at) => windings[at] > 0 && (windings[at + 1] & 1) === side)
  return piecesRedrawn(shape, lines, [...onSide(0), ...onSide(1)])
}

/** Regions cut out of a block, as pieces of it: `lines` are all that its edges were drawn along, and those of the cut. */
export function piecesRedrawn(
  shape: Pick<Shape, 'type'>,
  lines: readonly DrawnLine[],
  regions: readonly Nested<TracedRing>[],
): CutPiece[] {
  const redraw = ringRedrawer(lines)
  return regions.flatMap(({ holes, ...region }): CutPiece[] => {
    const kept = holes.filter(({ points }) => !ringIsSliver(points))
    if (regionIsSliver({ points: region.points, holes: kept.map(({ points }) => points) })) return []
    const outline = redraw(region)
    const rings = kept.map(redraw)
    const curved = shape.type === 'curvedBlock'
    return [
      {
        sewn: region.points,
        middle: ringCentroid(region.points),
        geometry: {
          points: outline.points,
          ...(rings.length > 0 && { holes: rings.map(({ points }) => points) }),
          ...(curved && { cornersExplicit: true, cornerNodes: outline.cornerNodes }),
          ...(curved && rings.length > 0 && { holeCornerNodes: rings.map(({ cornerNodes }) => cornerNodes) }),
        },
      },
    ]
  })
}

/** The way through a region and back along its outline: it runs round all that lies on one side of the way. */
function dividingRing(
  { enters, leaves }: CutThrough,
  cut: readonly Point[],
  outline: readonly Point[],
): Point[] {
  const way = cut.slice(Math.floor(enters.alongLine) + 1, Math.ceil(leaves.alongLine))
  const count = outline.length
  const from = Math.floor(leaves.alongPath)
  const steps = (Math.floor(enters.alongPath) - from + count) % count
  const wholeRound = steps === 0 && leaves.alongPath > enters.alongPath
  const back = Array.from({ length: wholeRound ? count : steps }, (_, i) => outline[(from + 1 + i) % count])
  return [enters.point, ...way, leaves.point, ...back]
}
