// How long saving and opening a large design takes, and how long of it the main process answers nobody.
import { mkdtempSync, rmSync, statSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { loadQndl, saveQndl } from '../src/main/design-file/design-file'
import { buildThumbnailSvg } from '../src/main/design-file/design-thumbnail'
import { beginCopy, packCopy, updateCopy } from '../src/main/design-file/pack-copy'
import { readiedDesign } from '../src/main/stitches/readied-design'
import { emptyDocument } from '../src/shared/document/design-document'
import { sampleShape } from '../src/shared/document/design-fixtures'
import { designUpdate } from '../src/shared/document/edits/design-update'
import { measure, milliseconds, report } from './measure'

const OBJECTS = 2000
const MOST_OBJECTS = 60_000
const PICTURE_BYTES = 10 * 1024 * 1024

const design = {
  ...emptyDocument(),
  sourceImage: `data:image/png;base64,${'iVBORw0K'.repeat(PICTURE_BYTES / 8)}`,
  shapes: Array.from({ length: OBJECTS }, (_, i) =>
    sampleShape({
      id: `shape-${i}`,
      type: 'curvedBlock',
      points: Array.from({ length: 40 }, (_, k) => ({
        x: (i % 50) * 20 + 14 * Math.cos((k * Math.PI) / 20),
        y: Math.floor(i / 50) * 20 + 14 * Math.sin((k * Math.PI) / 20),
      })),
    }),
  ),
}

const folder = mkdtempSync(path.join(os.tmpdir(), 'design-files-'))
const file = path.join(folder, 'large.qndl')

let last = performance.now()
let longest = 0
const watch = setInterval(() => {
  longest = Math.max(longest, performance.now() - last)
  last = performance.now()
}, 1)

async function reportPause(name: string, task: () => Promise<unknown>) {
  last = performance.now()
  longest = 0
  await task()
  report(`Longest pause ${name}`, milliseconds(longest))
}

await measure('Draw the thumbnail', () => buildThumbnailSvg(design), { runs: 10 })
await measure('Save', () => saveQndl(file, design), { runs: 10 })
await reportPause('while saving', () => saveQndl(file, design))
await measure('Open', () => loadQndl(file), { runs: 10 })
await reportPause('while opening', () => loadQndl(file))
report('Size of the file', `${(statSync(file).size / 1024 / 1024).toFixed(1)} MiB`)

const edited = { ...design, shapes: design.shapes.with(7, { ...design.shapes[7] }) }
const edit = designUpdate(design, edited)
beginCopy('copy', designUpdate(null, design))
await measure('Tell the thread for recovery copies of an edit', () => structuredClone(edit))
const packAgain = () => {
  updateCopy('copy', edit)
  return packCopy('copy')
}
await measure('Pack the copy there', packAgain, { runs: 10 })

const many = {
  ...emptyDocument(),
  shapes: Array.from({ length: MOST_OBJECTS }, (_, i) => {
    const [x, y] = [(i % 250) * 35, Math.floor(i / 250) * 35]
    return sampleShape({
      id: `shape-${i}`,
      points: [
        { x, y },
        { x: x + 30, y },
        { x, y: y + 30 },
      ],
    })
  }),
}
await reportPause(`while saving ${MOST_OBJECTS} objects`, () => saveQndl(file, many))
await reportPause(`while opening ${MOST_OBJECTS} objects`, async () =>
  readiedDesign((await loadQndl(file)).design),
)

clearInterval(watch)
rmSync(folder, { recursive: true })
