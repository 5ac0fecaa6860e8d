// Resolve on a design of 300 objects, a third of them with a fault, with the real engine. What was sewn or checked once is
// known the next time, so that every run has a design of its own.
import { stopSidecar } from '../src/main/engine'
import { checkDesign } from '../src/main/preflight/check-design'
import { askRepair } from '../src/main/repairs/ask-repair'
import { resolveFindings } from '../src/main/resolve/resolve'
import { readiedDesign } from '../src/main/stitches/readied-design'
import { type DesignDocument, emptyDocument } from '../src/shared/document/design-document'
import type { Shape } from '../src/shared/document/shape'
import type { PreflightResult } from '../src/shared/preflight/findings'
import { startEngine } from './beside-engine'
import { report, reportTimes } from './measure'
import { garden } from './order/designs'

const RUNS = 7
const WARM_UP = 2

startEngine()
const times: number[] = []
for (let run = -WARM_UP; run < RUNS; run++) {
  const design = await readiedDesign(damagedGarden(run))
  const before = await checkDesign(design)
  const began = performance.now()
  const { changedIds, outcomes } = await resolveFindings({
    design,
    before,
    codes: [...new Set(problems(before).map(({ code }) => code))],
    signal: new AbortController().signal,
    check: (tried) => checkDesign(tried),
    repair: askRepair,
    onProgress: () => {},
  })
  if (run >= 0) times.push(performance.now() - began)
  if (run < RUNS - 1) continue
  const mended = outcomes.map(({ code, before, after }) => `${code} ${before} → ${after}`)
  report(`${design.shapes.length} objects, ${changedIds.length} changed`, mended.join(', '))
}
reportTimes('Resolving all findings', times)
await stopSidecar()

function problems({ findings }: PreflightResult) {
  return findings.filter(({ severity }) => severity !== 'info')
}

function damagedGarden(run: number): DesignDocument {
  const moved = ({ points, ...shape }: Shape): Shape => ({
    ...shape,
    points: points.map(({ x, y }) => ({ x: x * (2 + run / 100), y: y * (2 + run / 100) })),
  })
  const shapes = garden(30).map((shape, i) => damaged(moved(shape), i))
  return { ...emptyDocument(), hoopSize: { width: 400, height: 300 }, shapes }
}

function damaged(shape: Shape, place: number): Shape {
  const { sewAttributes, points } = shape
  if (shape.type === 'satinColumn') return shape
  if (place % 9 === 0) return { ...shape, sewAttributes: { ...sewAttributes, density: 15 } }
  if (place % 9 === 3) {
    const [{ x, y }] = points
    const thin = points.map((point) => ({ x: x + (point.x - x) / 16, y: y + (point.y - y) / 2 }))
    return { ...shape, points: thin }
  }
  return shape
}
