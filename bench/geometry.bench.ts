// Curves, region operations and offsets on outlines of the size that traced pictures have.
import { smoothCurvedOutline } from '../src/shared/geometry/curved-outline'
import type { Point } from '../src/shared/geometry/point'
import { regionsGrown } from '../src/shared/geometry/regions/offset'
import { regionsDifference } from '../src/shared/geometry/regions/region-operations'
import { booleanShapes } from '../src/shared/outlines/areas/boolean-shapes'
import { occlusionHoles } from '../src/shared/outlines/areas/occlusion'
import { measure } from './measure'

/** A disc of 100 mm with a wavy edge. */
const wavyRing = (nodes: number, x = 0): Point[] =>
  Array.from({ length: nodes }, (_, i) => {
    const angle = (2 * Math.PI * i) / nodes
    const radius = 500 * (1 + 0.03 * Math.sin(angle * 37))
    return { x: x + radius * Math.cos(angle), y: radius * Math.sin(angle) }
  })

for (const nodes of [200, 2000, 20_000]) {
  const ring = wavyRing(nodes)
  const other = wavyRing(nodes, 300)
  const region = [{ points: ring, holes: [] }]
  const runs = nodes > 2000 ? 12 : 40
  const label = `${nodes.toLocaleString('en')} nodes`
  await measure(`${label}: smooth curve`, () => smoothCurvedOutline(ring, true), { runs })
  await measure(`${label}: difference`, () => regionsDifference(region, [{ points: other, holes: [] }]), {
    runs,
  })
  await measure(`${label}: grown by 3 mm`, () => regionsGrown(region, 30), { runs })
  await measure(`${label}: shrunk by 0.5 mm`, () => regionsGrown(region, -5), { runs })
}

const block = { type: 'curvedBlock', points: wavyRing(400) }
await measure('curved blocks of 400 nodes: subtract', () =>
  booleanShapes('subtract', [block, { type: 'curvedBlock', points: wavyRing(400, 300) }]),
)
const occluders = Array.from({ length: 30 }, (_, i) => ({ points: wavyRing(60, (i - 15) * 60) }))
await measure('a block of 400 nodes under 30 others: holes', () => occlusionHoles({ ...block, occluders }))
