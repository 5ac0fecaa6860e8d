// How much longer an edit and a change of tabs take in a design of 3,000 objects than in one of 50, in the real application.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { saveQndl } from '../src/main/design-file/design-file'
import { runInApplication } from './in-application'
import { crowdedDesign } from './large-design/designs'
import type { StepTimes } from './large-design/step-times'
import { milliseconds, report } from './measure'

const MANY = 3000
const FEW = 50
const FIGURES = { painted: 'painted', windowWork: 'work of the window', mainWork: 'work of the main process' }

const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bench-'))
const design = crowdedDesign()

async function timesOf(objects: number): Promise<readonly StepTimes[]> {
  const file = path.join(folder, `${objects}.qndl`)
  const times = `${file}.times`
  await saveQndl(file, { ...design, shapes: design.shapes.slice(0, objects) })
  runInApplication('large-design', 'steps.ts', { LARGE_DESIGN: file, TIMES_FILE: times })
  return readFileSync(times, 'utf8')
    .trim()
    .split('\n')
    .map((line) => JSON.parse(line))
}

const median = (times: readonly number[]) => times.toSorted((a, b) => a - b)[times.length >> 1]

const [many, few] = [await timesOf(MANY), await timesOf(FEW)]
for (const step of new Set(many.map((one) => one.step))) {
  if (step === 'warm-up') continue
  for (const [figure, name] of Object.entries(FIGURES) as [keyof typeof FIGURES, string][]) {
    const [large, small] = [many, few].map((all) =>
      median(all.flatMap((one) => (one.step === step ? one[figure] : []))),
    )
    const ratio = (large / small).toFixed(1)
    report(
      `${step}: ${name}`,
      `${milliseconds(large)}, with ${FEW} objects ${milliseconds(small)}: ${ratio} times`,
    )
  }
}
rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
