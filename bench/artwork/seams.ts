// `npm run check:seams -- [--after=120] [--only=NAME,NUMBER] tuned|judged COUNT FOLDER …`: where in the thread of drawings an area meets
// another one of its colour, as it does in no plain area of the artwork. Strokes that meet strokes are meant to be seen.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { readArtwork } from '../../src/main/batch/artwork'
import { digitizeArtwork } from '../../src/main/batch/digitize-artwork'
import { stopSidecar } from '../../src/main/engine'
import { despiteCrashes } from '../../src/main/engine/despite-crashes'
import type { DesignDocument } from '../../src/shared/document/design-document'
import { boxUnion, pointsBox } from '../../src/shared/geometry/box'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../src/shared/outlines/shape-outline'
import { DrawnGround } from '../../src/shared/tracing/drawings/drawn-ground'
import { startEngine } from '../beside-engine'
import { collected, type Half } from './collections'

const FINISHED_MM = 100
/** The design is looked at in places of this size, in document units. */
const PLACE = 2
/** Nobody sees a shorter one. */
const SHORTEST_MM = 2

const { values, positionals } = parseArgs({
  options: { after: { type: 'string', default: '0' }, only: { type: 'string', default: '' } },
  allowPositionals: true,
})
const [half, count, ...folders] = positionals
const names = values.only.split(',')
const after = Number(values.after)
const folder = path.resolve('build/sheets/seams')
mkdirSync(folder, { recursive: true })
startEngine()
const sums = { drawings: 0, withSeams: 0, mm: 0, objects: 0 }
for (const [i, item] of collected(folders, half as Half, after + Number(count)).entries()) {
  if (i < after || item.type !== 'svg') continue
  if (!names.some((name) => item.name.includes(name) || name === `${i + 1}`)) continue
  const file = path.join(folder, 'drawing.svg')
  writeFileSync(file, item.bytes())
  try {
    const design = await despiteCrashes(async () =>
      digitizeArtwork(await readArtwork(file, FINISHED_MM), FINISHED_MM),
    )
    const seams = seamsIn(design).filter(({ mm }) => mm >= SHORTEST_MM)
    const mm = seams.reduce((sum, seam) => sum + seam.mm, 0)
    sums.drawings++
    sums.objects += design.shapes.length
    sums.mm += mm
    if (seams.length) sums.withSeams++
    const longest = seams.sort((a, b) => b.mm - a.mm).slice(0, 3)
    console.log(
      `${i + 1} ${item.name}: ${mm.toFixed(0)} mm ${longest.map((seam) => `${seam.colour} ${seam.mm.toFixed(0)}`).join(', ')}`,
    )
  } catch (error) {
    console.log(`${i + 1} ${item.name}: FAILED ${(error as Error).message}`)
  }
}
console.log(
  `${sums.withSeams} of ${sums.drawings} drawings have seams, ${sums.mm.toFixed(0)} mm, with ${sums.objects} objects`,
)
stopSidecar()

interface Seam {
  readonly colour: string
  readonly mm: number
}

function seamsIn({ shapes }: DesignDocument): Seam[] {
  const ground = new DrawnGround(boxUnion(shapes.map(({ points }) => pointsBox(points)))!, PLACE)
  for (const [at, shape] of shapes.entries())
    if (shape.type !== 'runningPattern') ground.paint([sewnOutline(shape), ...sewnHoles(shape)], at + 1)
  const seams = new Map<string, Seam>()
  ground.borders((one, other) => {
    const pair = [shapes[one - 1], shapes[other - 1]]
    if (!pair[0] || pair[0].color !== pair[1]?.color || pair.every(({ type }) => type === 'satinColumn'))
      return
    const key = [one, other].sort((a, b) => a - b).join()
    const mm = (seams.get(key)?.mm ?? 0) + PLACE / UNITS_PER_MM
    seams.set(key, { colour: pair[0].color, mm })
  })
  return [...seams.values()]
}
