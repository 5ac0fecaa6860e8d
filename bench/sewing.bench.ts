// How fast objects are sewn.
import { generateStitches } from '../sidecar/sewing/generate-stitches'
import { BORDER_SEW_TYPES } from '../src/shared/document/settings/sew-types'
import type { Shape } from '../src/shared/document/shape'
import { measure } from './measure'
import { randomBlock, randomColumn } from './sewing/random-objects'
import { sampleApplique, sampleBlock, sampleBorder } from './sewing/sample-shapes'
import { sampleOutlines } from './sewing/samples'

const square = (side: number) => [
  { x: 0, y: 0 },
  { x: side, y: 0 },
  { x: side, y: side },
  { x: 0, y: side },
]
const stitchCount = (shape: Shape) => generateStitches({ shape }).stitches.length
const named = (name: string, shape: Shape) => `${name}, ${stitchCount(shape)} stitches`

const large = sampleBlock({ points: square(1000) }, 'fill')
await measure(named('tatami of 100 × 100 mm', large), () => generateStitches({ shape: large }))
for (const side of [200, 400, 800, 1600]) {
  const shape = sampleBlock({ points: square(side) }, 'fill')
  await measure(named(`tatami of ${side / 10} mm`, shape), () => generateStitches({ shape }))
}
const letter = sampleBorder(sampleOutlines.letterB, 'satin')
await measure(named('a letter with holes and a satin border', letter), () =>
  generateStitches({ shape: letter }),
)
const bordered = BORDER_SEW_TYPES.map((type) => sampleBorder(sampleOutlines.letterB, type))
await measure(`the letter with each of the ${bordered.length} borders`, () =>
  bordered.map((shape) => generateStitches({ shape })),
)
const applique = sampleApplique(sampleOutlines.letterB)
await measure(named('the letter as an appliqué', applique), () => generateStitches({ shape: applique }))

const design = Array.from({ length: 300 }, (_, i) =>
  i % 4 === 3 ? randomColumn(i) : randomBlock(i, i % 4 === 2 ? 'satin' : 'fill'),
)
const stitches = design.reduce((sum, shape) => sum + stitchCount(shape), 0)
await measure(
  `a design of 300 objects, ${stitches} stitches`,
  () => design.map((shape) => generateStitches({ shape })),
  {
    runs: 10,
  },
)
