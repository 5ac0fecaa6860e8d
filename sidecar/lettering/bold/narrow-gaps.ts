// Whether gaps between the strokes of a letter are wide enough for what is sewn along their edges.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineStations } from '../../../src/shared/geometry/polyline'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsRings } from '../../../src/shared/geometry/regions/region-operations'

/** Edges are looked at so many times over the width of a gap. */
const LOOKS = 6
/** Two edges face each other when both look so straight at the other. */
const FACING = 0.75
/**
 * In the corner where two strokes part it is narrow whatever is done: there the way round by the edges is short. A gap
 * counts where it is this many times longer than the way across.
 */
const WAY_ROUND = 5

/** A place on an edge, with the direction out of the letter. */
interface EdgePlace {
  x: number
  y: number
  outX: number
  outY: number
  ring: number
  along: number
}

/** Whether strokes have grown together: the arms of a G, or an i and its dot. */
export const hasLostGaps = (letter: readonly Region[], bold: readonly Region[]): boolean =>
  bold.length !== letter.length || holesOf(bold) !== holesOf(letter)

export function hasNarrowGaps(letter: readonly Region[], width: number): boolean {
  if (!(width > 0)) return false
  // a counter that closes when the letter grows by half the width has no room for two edges
  if (holesOf(regionsGrown(letter, width / 2)) < holesOf(letter)) return true
  const rings = regionsRings(letter)
  const lengths = rings.map((ring) => polylineStations([...ring, ring[0]]).at(-1)!)
  const places = rings.flatMap((ring, i) => edgePlaces(ring, i, width / LOOKS))
  return places.some((a, i) =>
    places.slice(i + 1).some((b) => {
      const [dx, dy] = [b.x - a.x, b.y - a.y]
      if (Math.abs(dx) >= width || Math.abs(dy) >= width) return false
      const distance = Math.hypot(dx, dy)
      if (distance >= width) return false
      if (dx * a.outX + dy * a.outY < FACING * distance || dx * b.outX + dy * b.outY > -FACING * distance)
        return false
      const round = Math.abs(a.along - b.along)
      return a.ring !== b.ring || Math.min(round, lengths[a.ring] - round) > WAY_ROUND * distance
    }),
  )
}

const holesOf = (letter: readonly Region[]) => letter.reduce((count, { holes }) => count + holes.length, 0)

function edgePlaces(ring: readonly Point[], index: number, step: number): EdgePlace[] {
  const closed = [...ring, ring[0]]
  const along = polylineStations(closed)
  return ring.flatMap((from, i) => {
    const to = closed[i + 1]
    const length = along[i + 1] - along[i]
    const count = Math.max(1, Math.ceil(length / step))
    return Array.from({ length: length > 0 ? count : 0 }, (_, k): EdgePlace => {
      const share = (k + 0.5) / count
      return {
        x: from.x + (to.x - from.x) * share,
        y: from.y + (to.y - from.y) * share,
        outX: (to.y - from.y) / length,
        outY: (from.x - to.x) / length,
        ring: index,
        along: along[i] + share * length,
      }
    })
  })
}
