// From the moment a design of 3,000 objects is open until all its stitches are known and counted, in the real application.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { saveQndl } from '../src/main/design-file/design-file'
import { runInApplication } from './in-application'
import { crowdedDesign, overlappingDesign, separateDesign } from './large-design/designs'
import { reportTimes } from './measure'

const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bench-'))
const designs = {
  '1,000,000 stitches, objects beside each other': separateDesign(),
  '1,000,000 stitches, neighbours overlap': crowdedDesign(),
  '450,000 stitches, every object under others': overlappingDesign(),
}
for (const [i, [name, design]] of Object.entries(designs).entries()) {
  const file = path.join(folder, `design-${i + 1}.qndl`)
  const times = `${file}.times`
  await saveQndl(file, design)
  runInApplication('large-design', 'open.ts', { LARGE_DESIGN: file, TIMES_FILE: times })
  reportTimes(name, readFileSync(times, 'utf8').trim().split('\n').map(Number))
}
rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
