// A drawing may have a speck far from all the rest that can't be sewn: its size and its middle are those of the thread.
import { type Box, boxesMeet, boxUnion, pointsBox } from '../../shared/geometry/box'
import { type DrawnArtwork, drawingBox } from '../../shared/tracing/drawings/drawn-regions'
import type { DrawnRegion } from '../../shared/tracing/traced/traced-drawing'
import { plan } from '../compute'
import { mainT } from '../localisation'

/** No design has more objects, and nobody would wait for them. */
const MOST_OBJECTS = 5000

/** `scaleOf` tells how many document units each unit of a drawing with such a box becomes. Null when nothing is drawn. */
export async function sizedDrawing(
  regions: readonly DrawnRegion[],
  scaleOf: (drawn: Box) => number,
): Promise<DrawnArtwork | null> {
  const drawn = drawingBox(regions)
  if (!drawn) return null
  const scale = scaleOf(drawn)
  const artwork = await plan('drawnArtwork', regions, drawn, scale)
  if (artwork.shapes.length > MOST_OBJECTS) throw new Error(mainT('problems.drawingTooDetailed'))

  const near = besideThread(regions, artwork, drawn, scale)
  const rest = near.length < regions.length && drawingBox(near)
  if (!rest) return artwork
  const again = await plan('drawnArtwork', near, rest, scaleOf(rest))
  const strays = regions.length - near.length
  const leftOut = (what: 'skipped' | 'unreadable' | 'tooFine') =>
    Math.min(artwork[what], again[what] + strays)
  return {
    ...again,
    skipped: leftOut('skipped'),
    unreadable: leftOut('unreadable'),
    tooFine: leftOut('tooFine'),
  }
}

function besideThread(
  regions: readonly DrawnRegion[],
  { shapes }: DrawnArtwork,
  drawn: Box,
  scale: number,
): readonly DrawnRegion[] {
  const sewn = boxUnion(shapes.map(({ points }) => pointsBox(points)))
  if (!sewn) return regions
  return regions.filter(({ points }) => {
    const box = pointsBox(
      points.map(([x, y]) => ({ x: (x - drawn.minX) * scale, y: (y - drawn.minY) * scale })),
    )
    return box && boxesMeet(box, sewn)
  })
}
