// Where needle points pile up, which cuts the cloth and breaks needles: shapes of the library in three sizes, as they are
// placed, and with one, two and three direction lines across each of their parts. `node scripts/run.mjs --alone bench/needle-points.bench.ts --every 1` looks at all of them.
import { parseArgs } from 'node:util'
import { loadShapes } from '../src/shape-library/library'
import { isBlockType } from '../src/shared/document/shape-types'
import { UNITS_PER_MM } from '../src/shared/geometry/units'
import { layBlocks } from '../src/shared/machine-files/lay-blocks'
import { CLUSTER_RADIUS_MM } from '../src/shared/preflight/limits'
import { NeedleCells } from '../src/shared/preflight/needle-cells'
import { wornHole } from '../src/shared/preflight/needle-holes'
import { laidLines } from './areas/laid-lines'
import { report } from './measure'
import { blocksOf, sewn } from './order/sewn'
import { placedDesign } from './shapes/placed-design'

const { values: options } = parseArgs({ options: { every: { type: 'string', default: '40' } } })
const SIZES_MM = [30, 60, 90]
const LINES = [0, 1, 2, 3]
const FULL_HOLE = 7
const FULL_CIRCLE = 14
const WORST = 8

const found: { name: string; lines: number; hole: number; circle: number }[] = []
const library = await loadShapes()
for (const shape of library.filter((_, i) => i % Number(options.every) === 0)) {
  for (const size of SIZES_MM) {
    const { shapes } = placedDesign(shape, size, { stitch: 'fill', border: true })
    for (const lines of LINES) {
      const lined = shapes.map((part) => (lines && isBlockType(part.type) ? laidLines(part, lines) : part))
      const laid = layBlocks(blocksOf(sewn(lined)), { x: 0, y: 0 })
      const cells = new NeedleCells(laid.x, laid.y, laid.count, CLUSTER_RADIUS_MM * UNITS_PER_MM)
      let circle = 0
      for (let i = 0; i < laid.count; i++)
        if (cells.crowd(i) > circle) circle = Math.max(circle, cells.near(i).length)
      const name = `${shape.id} at ${size} mm`
      found.push({ name, lines, hole: wornHole(laid, 2)?.count ?? 1, circle })
    }
  }
}

report('designs', `${found.length / LINES.length}`)
for (const lines of LINES) {
  const designs = found.filter((design) => design.lines === lines)
  if (lines) report(`with direction lines`, `${lines}`)
  for (const [measure, full, name] of [
    ['hole', FULL_HOLE, 'one hole'],
    ['circle', FULL_CIRCLE, 'a circle 1 mm wide'],
  ] as const) {
    const worst = designs.toSorted((a, b) => b[measure] - a[measure])
    const count = worst.filter((design) => design[measure] >= full).length
    report(`with ${full} needle points or more in ${name}`, `${count}`)
    for (const design of worst.slice(0, WORST)) report(`    ${design.name}`, `${design[measure]}`)
  }
}
process.exit(0)
