// What is seen of thread where none should be: own stitches beside their object; and of the threads that hold and join objects,
// ties that hang out of them, travels over cloth and over finished thread.
// `npm run check loose-thread -- --where` tells the worst designs.
import { parseArgs } from 'node:util'
import { builtInFaces } from '../sidecar/lettering/faces/built-in-faces'
import type { ExportStitchBlock } from '../src/shared/machine-files/stitch-block'
import type { StitchedObject } from '../src/shared/stitches/stitched-object'
import { libraryShapes, type SewnDesign, starters } from './hidden-thread/designs'
import { type LooseThread, looseThread } from './hidden-thread/loose-thread'
import { strayThread } from './hidden-thread/stray-thread'
import { lettering, RESOURCES, sewnWord } from './joins/sewn-word'
import { WORDS } from './joins/words'
import { report } from './measure'
import { blocksOf } from './order/sewn'

const { values: options } = parseArgs({
  options: {
    shapes: { type: 'string', default: '300' },
    set: { type: 'string', default: '0' },
    where: { type: 'boolean', default: false },
  },
})
const WORST = 8
const LOOKS = [
  { stitch: 'fill', border: true },
  { stitch: 'fill', border: false },
  { stitch: 'satin', border: false },
  { stitch: 'run', border: false },
] as const

const SEEN = {
  stray: 'own stitches beside their object',
  tiesOutside: 'ties outside their object',
  travelsOnCloth: 'travels on bare cloth',
  travelsOnThread: 'travels on finished thread',
} as const
const COUNTS = {
  cuts: 'cuts',
  ties: 'stitches of ties',
  travels: 'stitches of travels',
  short: 'joining stitches below 0.5 mm',
  worn: 'holes with four needle points',
} as const

interface Design {
  readonly name: string
  readonly blocks: readonly ExportStitchBlock[]
  readonly objects: readonly StitchedObject[]
}

interface Figures extends LooseThread {
  readonly stray: number
}

function tell(title: string, designs: readonly Design[]): void {
  console.log(`\n  ${designs.length} ${title}`)
  const measured = designs.map(({ name, blocks, objects }) => {
    const stray = strayThread(objects).reduce((sum, { mm }) => sum + mm, 0)
    return { name, thread: { ...looseThread(blocks), stray } }
  })
  const total = (key: keyof Figures) => measured.reduce((sum, { thread }) => sum + thread[key], 0)
  for (const [key, name] of Object.entries(SEEN) as [keyof typeof SEEN, string][]) {
    report(name, `${total(key).toFixed(0)} mm`)
    if (!options.where) continue
    const worst = measured.toSorted((a, b) => b.thread[key] - a.thread[key]).slice(0, WORST)
    for (const { name, thread } of worst) report(`    ${name}`, `${thread[key].toFixed(1)} mm`)
  }
  for (const [key, name] of Object.entries(COUNTS) as [keyof typeof COUNTS, string][])
    report(name, `${total(key)}`)
}

const joined = (designs: readonly SewnDesign[]): Design[] =>
  designs.map(({ name, objects }) => ({ name, objects, blocks: blocksOf(objects) }))

tell('starters', joined(await starters()))
tell('shapes of the library', joined(await libraryShapes(Number(options.shapes), Number(options.set), LOOKS)))
const faces = Object.keys(builtInFaces(RESOURCES))
const words: Design[] = []
for (const [i, text] of WORDS.entries()) {
  const { objects, blocks } = await sewnWord(lettering(text, faces[i % faces.length], 12))
  words.push({ name: text, objects, blocks })
}
tell('words, each in another face', words)
process.exit(0)
