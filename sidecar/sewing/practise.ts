// The engine method "practise". A program that has hardly run is ten times slower: while nobody waits, an engine sews
// objects as designs have them, so that the next large design is sewn soon.
import { generateStitches } from './generate-stitches'
import { randomBlock, randomColumn } from './sheet/random-objects'
import { sampleBorder, sampleLine } from './sheet/sample-shapes'

const KINDS = [
  (seed: number) => sampleBorder(randomBlock(seed, 'fill'), 'satin'),
  randomColumn,
  (seed: number) => randomBlock(seed, 'satin'),
  (seed: number) => sampleLine(randomBlock(seed, 'fill'), 'running'),
]

/** Sews one object, another one in each round, in a moment: a request may come meanwhile. */
export function practise({ round }: { round: number }): null {
  const occluders = [1, 2].map((next) => {
    const { points } = randomBlock(round + next, 'fill')
    return { points: points.map(({ x, y }) => ({ x: x + 60 * next, y: y + 20 })) }
  })
  const shape = { ...KINDS[round % KINDS.length](round), occluders }
  // Requests and answers are read and written as well.
  JSON.stringify(generateStitches(JSON.parse(JSON.stringify({ shape, flat: true }))))
  return null
}
