// How true the picture of thread is: what it shows though it lies covered on the cloth, and what it hides though it lies on top;
// and what the sewing leaves in sight. `node scripts/run.mjs bench/hidden-thread.bench.ts --set 7` takes other shapes of the
// library, `--where` tells the worst places, and names of shapes measure just these.
import { parseArgs } from 'node:util'
import { libraryShapes, namedShapes, type SewnDesign, starters } from './hidden-thread/designs'
import { type Figures, figuresOf, type Piece } from './hidden-thread/figures'
import { seenThread } from './hidden-thread/needles'
import { report } from './measure'

const { values: options, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { set: { type: 'string', default: '0' }, where: { type: 'boolean', default: false } },
})
const SHAPES = 60
const WORST = 8

const FIGURES: Readonly<Record<keyof Figures, string>> = {
  shining: 'covered thread in sight',
  missing: 'thread on top out of sight',
  travels: 'travels on top of a fill',
}

const total = (pieces: readonly Piece[]) => pieces.reduce((sum, { mm }) => sum + mm, 0)
const longestOf = (pieces: readonly Piece[]) =>
  pieces.reduce((longest, piece) => (piece.mm > longest.mm ? piece : longest), { mm: 0, x: 0, y: 0 })

function tell(title: string, designs: readonly SewnDesign[]): void {
  console.log(`\n  ${designs.length} ${title}`)
  const measured = designs.map(({ name, objects }) => ({ name, figures: figuresOf(seenThread(objects)) }))
  for (const [key, name] of Object.entries(FIGURES)) {
    const found = measured.map(({ name, figures }) => ({ name, pieces: figures[key as keyof Figures] }))
    const all = found.flatMap(({ pieces }) => pieces)
    report(name, `${total(all).toFixed(0)} mm, the longest ${longestOf(all).mm.toFixed(1)} mm`)
    if (!options.where) continue
    const worst = found.toSorted((a, b) => total(b.pieces) - total(a.pieces)).slice(0, WORST)
    for (const { name, pieces } of worst) {
      if (!pieces.length) continue
      const { x, y } = longestOf(pieces)
      report(`    ${name}`, `${total(pieces).toFixed(1)} mm, the longest at ${x.toFixed(0)},${y.toFixed(0)}`)
    }
  }
}

if (names.length) tell('named', await namedShapes(names))
else {
  tell('starters', await starters())
  tell('shapes of the library', await libraryShapes(SHAPES, Number(options.set)))
}
process.exit(0)
