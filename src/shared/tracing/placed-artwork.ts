// Traced regions on the design: in their threads and their order, grown where they need it, and with the words among them.
import { type Box, boxUnion, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { artworkThreads } from './colours/artwork-threads'
import type { DigitizeInput } from './digitize-traced-image'
import {
  areaCurves,
  heldWithin,
  type PlacedRegion,
  placedRegion,
  trappedWhereNeeded,
} from './regions/placed-region'
import { threadByThread } from './together/thread-by-thread'
import { trapShares } from './together/trapped-edges'
import { imagePixelTransform } from './traced/placement'
import type { TracedRegion } from './traced/traced-picture'
import { letterWithin, wordsAmong } from './words'

interface PlacedArtwork {
  /** In sewing order; a line has no region. */
  readonly areas: readonly { readonly traced: TracedRegion; readonly region: PlacedRegion | null }[]
  /** The box round all areas; null without any. */
  readonly artwork: Box | null
  readonly threads: ReadonlyMap<string, string>
  readonly letters: ReadonlySet<PlacedRegion>
  readonly place: (pixel: Point) => Point
}

export function placedArtwork({ shapes, threadChart, placement }: DigitizeInput): PlacedArtwork {
  const place = imagePixelTransform(placement)
  const threads = artworkThreads(shapes, threadChart)
  const sewable = threadByThread(shapes, threads).filter(
    ({ points, role }) => points.length >= (role === 'outline' ? 2 : 3),
  )
  const placed = sewable.map((traced) => (traced.role === 'outline' ? null : placedRegion(traced, place)))
  const artwork = boxUnion(placed.map((region) => region && pointsBox(areaCurves(region.traced).outline)))
  const trapped = trappedWhereNeeded(placed, trapShares(placed)).map((region) =>
    region && artwork ? heldWithin(region, artwork) : region,
  )
  const areas = sewable.map((traced, i) => ({ traced, region: trapped[i] }))
  const pieces = trapped.flatMap((region) => {
    if (!region) return []
    const { outline, holes } = areaCurves(region.traced)
    return { region, ...letterWithin([outline, ...holes]) }
  })
  const words = wordsAmong(pieces, (one, other) => one.region.color === other.region.color)
  const letters = new Set(words.flatMap(({ letters }) => letters.map(({ region }) => region)))
  return { areas, artwork, threads, letters, place }
}
