// The engine method "practise". A program that has hardly run is ten times slower: while nobody waits, an engine sews
// objects as designs have them, so that the next large design is sewn soon.
import type { Shape } from '../../src/shared/document/shape'
import { generateStitchesInBulk } from './generate-stitches'
import { seededNoise } from './seeded-noise'
import { randomBlock, randomColumn } from './sheet/random-objects'
import { sampleBorder, sampleLine } from './sheet/sample-shapes'

const KINDS: readonly ((seed: number) => Shape)[] = [
  (seed) => sampleBorder(randomBlock(seed, 'fill'), 'satin'),
  (seed) => randomBlock(seed, 'fill'),
  randomColumn,
  (seed) => randomBlock(seed, 'satin'),
  (seed) => sampleLine(randomBlock(seed, 'fill'), seed % 2 ? 'running' : 'triple'),
]

/** With fewer, whoever hands out the rounds would be busy with that alone. */
const OBJECTS = 4

/** Sews a few objects, others in each round, in a moment: a request may come meanwhile. */
export function practise({ round }: { round: number }): null {
  for (let place = 0; place < OBJECTS; place++) sewSample(round * OBJECTS + place)
  return null
}

function sewSample(round: number): void {
  const noise = seededNoise(round)
  const occluders = [1, 2, 3].slice(round % 4 === 0 ? 3 : round % 3).map((next) => {
    const { points } = KINDS[(round + next) % 4](round + next)
    const [dx, dy] = [300 * noise(next) - 150, 300 * noise(next + 5) - 150]
    return { points: points.map(({ x, y }) => ({ x: x + dx, y: y + dy })) }
  })
  const shape = { ...KINDS[round % KINDS.length](round), occluders }
  // Requests and answers are read and written as well.
  JSON.stringify(generateStitchesInBulk(JSON.parse(JSON.stringify({ requests: [{ shape, packed: true }] }))))
}
