// The engine method "practise". A program that has hardly run is ten times slower: while nobody waits, an engine sews
// objects as designs have them, so that the next large design is sewn soon.
import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import { occluderRecord } from '../../src/shared/overlap/occluder-record'
import { requestsApart, requestsTogether } from '../../src/shared/stitches/requests-together'
import { sewnRecord } from '../../src/shared/stitches/sewn-record'
import type { StitchRequest } from '../../src/shared/stitches/stitch-answer'
import { generateStitchesInBulk } from './generate-stitches'
import { seededNoise } from './seeded-noise'
import { randomBlock, randomColumn } from './sheet/random-objects'
import { sampleBorder, sampleLine } from './sheet/sample-shapes'

const KINDS: readonly ((seed: number) => Shape)[] = [
  (seed) => sampleBorder(randomBlock(seed, 'fill'), 'satin'),
  (seed) => randomBlock(seed, 'fill'),
  randomColumn,
  (seed) => ({ ...randomBlock(seed, 'fill'), type: 'curvedBlock' }),
  (seed) => randomBlock(seed, 'satin'),
  (seed) => sampleLine(randomBlock(seed, 'fill'), seed % 2 ? 'running' : 'triple'),
]

/** With fewer, whoever hands out the rounds would be busy with that alone. */
const OBJECTS = 4

/**
 * Sews a few objects, others in each round, in a moment: a request may come meanwhile. They come the way of real requests:
 * compiled code holds for records of the very form that it has met, and is made anew for others.
 */
export function practise({ round }: { round: number }): null {
  const requests = Array.from({ length: OBJECTS }, (_, i) => sampleRequest(round * OBJECTS + i))
  const read = JSON.parse(JSON.stringify(requestsTogether(requests)))
  JSON.stringify(generateStitchesInBulk({ requests: requestsApart(read) }))
  return null
}

function sampleRequest(seed: number): StitchRequest {
  const noise = seededNoise(seed)
  const covers = [1, 2, 3].slice(seed % 4 === 0 ? 3 : seed % 3).map((next) => {
    const cover = KINDS[(seed + next) % 5](seed + next)
    const [dx, dy] = [300 * noise(next) - 150, 300 * noise(next + 5) - 150]
    const move = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x + dx, y: y + dy }))
    return occluderRecord({ ...cover, points: move(cover.points), holes: cover.holes?.map(move) })
  })
  const shape = sewnRecord(KINDS[seed % KINDS.length](seed))
  return { shape: covers.length ? { ...shape, occluders: covers } : shape, packed: true }
}
