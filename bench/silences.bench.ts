// How long at a time the main process answers nobody while a user works with very large files, in the real application.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { saveQndl } from '../src/main/design-file/design-file'
import { runInApplication } from './in-application'
import { hugeDesign } from './large-design/designs'
import { milliseconds, report } from './measure'

const SQUARES = 20_000
const ACROSS = 142

const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bench-'))
const design = path.join(folder, 'large.qndl')
const drawing = path.join(folder, 'large.svg')
const silences = path.join(folder, 'silences')

await saveQndl(design, hugeDesign())
const squares = Array.from(
  { length: SQUARES },
  (_, i) =>
    `<rect x="${(i % ACROSS) * 10}" y="${Math.floor(i / ACROSS) * 10}" width="9.5" height="9.5" fill="#${i % 2 ? 'c92a45' : '1f3f8f'}"/>`,
)
writeFileSync(
  drawing,
  `<svg xmlns="http://www.w3.org/2000/svg" width="1420" height="1420">${squares.join('')}</svg>`,
)
writeFileSync(silences, '')

runInApplication('silences', 'work.ts', {
  LARGE_DESIGN: design,
  LARGE_DRAWING: drawing,
  SILENCES_FILE: silences,
})

let name = 'start'
const found = new Map<string, [silence: number, worked: number][]>()
for (const line of readFileSync(silences, 'utf8').trim().split('\n')) {
  const [, silence, worked] = /^\d+ (\d+) (\d+)$/.exec(line) ?? []
  if (silence) found.set(name, [...(found.get(name) ?? []), [Number(silence), Number(worked)]])
  else name = line.replace(/^\d+ /, '')
}
for (const [step, times] of found) {
  const [longest, second] = times.map(([, worked]) => worked).sort((a, b) => b - a)
  const silence = Math.max(...times.map(([silence]) => silence))
  report(
    step,
    `longest work at a stretch ${milliseconds(longest)}, then ${milliseconds(second ?? 0)}; silence ${milliseconds(silence)}`,
  )
}
rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
