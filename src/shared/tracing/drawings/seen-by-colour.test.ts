/*
 * Lays square tiles across one another in rows of alternating colour, and checks that each row
 * comes out as one part, that the colours hardly overlap and that a small drawing stays as it is.
 */
import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import { regionArea } from '../../geometry/regions/region'
import { regionsIntersection, ringRegions } from '../../geometry/regions/region-operations'
import { seenByColour } from './seen-by-colour'

const tile = (i: number, hex: string) => {
  const [x, y] = [40 * (i % 12), 40 * Math.floor(i / 12)]
  return { hex, isLine: false, rings: [boxRing({ minX: x, minY: y, maxX: x + 60, maxY: y + 60 })] }
}
const regionOf = ({ rings: [outline, ...holes] }: ReturnType<typeof tile>) => ringRegions(outline, holes)

it('sews what is seen of each colour, in one piece, where hundreds of parts lie across one another', () => {
  const tiles = Array.from({ length: 144 }, (_, i) => tile(i, ['#205080', '#c03020'][Math.floor(i / 12) % 2]))
  const { parts } = seenByColour(tiles)
  // Rows of one colour begin 80 apart and are 60 high: the gap of 20 keeps all 12 rows separate.
  expect(parts).toHaveLength(12)
  const [one, other] = ['#205080', '#c03020'].map((hex) =>
    parts.filter((part) => part.hex === hex).flatMap(regionOf),
  )
  expect(regionsIntersection(one, other).reduce((sum, region) => sum + regionArea(region), 0)).toBeLessThan(
    10,
  )
  // Below 100 parts the very same array comes back.
  const few = tiles.slice(0, 30)
  expect(seenByColour(few).parts).toBe(few)
})
