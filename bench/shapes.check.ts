// `npm run check shapes [EVERY [SECTION ...]]`: places every n-th shape of the library as users do, sews it, and counts
// what the checks warn about: after a click, at 60 mm and at the shape's smallest clean size, with a border and without.
import type { LibraryShapeDef } from '../src/shape-library/model'
import type { StitchedObject } from '../src/shared/stitches/stitched-object'
import { checkedDesign, sewnHere } from './checked-designs/check'
import { namedSections } from './shapes/named-sections'
import { placedDesign, type Size } from './shapes/placed-design'

const SIZES: readonly [name: string, of: (shape: LibraryShapeDef) => Size][] = [
  ['after a click', () => 'click'],
  ['at 60 mm', () => 60],
  ['at 80 mm', () => 80],
  ['at the smallest clean size', ({ minSizeMm }) => minSizeMm ?? 'click'],
]

const [every = '1', ...sections] = process.argv.slice(2)
const shapes = (await namedSections(sections)).flatMap((section) => section.shapes)
const looked = shapes.filter((_, i) => i % Number(every) === 0)
console.log(`${looked.length} shapes`)
for (const border of [false, true]) {
  for (const [name, sizeOf] of SIZES) {
    const warned = new Map<string, string[]>()
    let faulty = 0
    let bordered = 0
    for (const shape of looked) {
      const design = placedDesign(shape, sizeOf(shape), { stitch: 'fill', border })
      if (design.shapes.some(({ borderAttributes }) => borderAttributes?.enabled)) bordered++
      const { findings } = checkedDesign(design)
      const codes = new Set<string>(
        findings.flatMap(({ code, severity }) => (severity === 'info' ? [] : code)),
      )
      const isTurned = ({ stitches }: StitchedObject) =>
        (stitches.verdict.directionLines ?? 'turning') === 'turning'
      if (!sewnHere(design).objects.every(isTurned)) codes.add('direction lines that turn nothing')
      if (codes.size > 0) faulty++
      for (const code of codes) warned.set(code, [...(warned.get(code) ?? []), shape.id])
    }
    const share = (count: number) => `${((100 * count) / looked.length).toFixed(1)} %`
    console.log(`\n${name}${border ? `, bordered ${share(bordered)}` : ''}: warnings about ${share(faulty)}`)
    for (const [code, ids] of [...warned].sort((a, b) => b[1].length - a[1].length))
      console.log(`  ${share(ids.length).padStart(7)} ${code}: ${ids.slice(0, 8).join(', ')}`)
  }
}
