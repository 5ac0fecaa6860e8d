// How fast machine files are written and read.
import { mkdtempSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { exportDesign } from '../sidecar/machine-files/export/export-design'
import { rawStitchObjects } from '../sidecar/machine-files/read-stitch-file-for-edit'
import { rebuiltObjects } from '../sidecar/machine-files/rebuild/rebuilt-objects'
import { asWritten, type StitchFormat } from '../sidecar/machine-files/stitch-format'
import { STITCH_FORMATS } from '../sidecar/machine-files/stitch-formats'
import { stitchPicture } from '../sidecar/machine-files/stitch-picture'
import { EXPORT_FORMATS } from '../src/shared/machine-files/formats'
import { lead, type MachineDesign } from '../src/shared/machine-files/machine-design'
import { measure } from './measure'

/** Patches of fill in rows of 35 mm, each cut off from the last, in colours of ten patches. */
function patches(count: number, stitches: number): MachineDesign {
  const x: number[] = []
  const y: number[] = []
  const leads: number[] = []
  for (let patch = 0; patch < count; patch++) {
    for (let i = 0; i < stitches / count; i++) {
      const row = Math.floor(i / 10)
      const along = (i % 10) * 35 + (row % 3) * 10
      x.push((patch % 5) * 360 - 900 + (row % 2 ? 350 - along : along))
      y.push(Math.floor(patch / 5) * 360 - 900 + Math.round(row * 2.2))
      leads.push(i || !patch ? lead.sewn : patch % 10 ? lead.trim : lead.trim | lead.threadChange)
    }
  }
  const colors = ['#d02020', '#2020d0', '#20a020', '#e0a020', '#802080']
  return {
    count: x.length,
    x: Int32Array.from(x),
    y: Int32Array.from(y),
    leads: Uint8Array.from(leads),
    threads: colors.slice(0, Math.ceil(count / 10)).map((color) => ({ color })),
  }
}

const fileOf = (format: StitchFormat, design: MachineDesign) =>
  format.write!(asWritten(format, design), 'Bench')

console.log('  100,000 stitches')
const large = patches(25, 100_000)
for (const { id } of EXPORT_FORMATS) {
  // PCS files can't count so many.
  if (id === 'pcs') continue
  const format = STITCH_FORMATS[id]
  const file = fileOf(format, large)
  await measure(`write ${id}`, () => fileOf(format, large), { runs: 10, warmUp: 3 })
  await measure(`read ${id}`, () => format.read(file), { runs: 10, warmUp: 3 })
}
await measure('objects of raw stitches', () => rawStitchObjects(large), { runs: 5, warmUp: 1 })
await measure('rebuilt objects', () => rebuiltObjects(large), { runs: 5, warmUp: 1 })
await measure('thumbnail of 256 pixels', () => stitchPicture(large, 256), { runs: 5, warmUp: 1 })

/** What the main process hands over to have a design exported: a line of text. */
const blocks = Array.from({ length: 50 }, (_, patch) => ({
  color: large.threads[patch % large.threads.length].color,
  stitches: Array.from({ length: 3000 }, (_, i) => ({ x: large.x[i] + patch * 7.5, y: large.y[i] + patch })),
  border_stitches: [],
  tie_in: [],
  tie_off: [],
  lead_in: patch ? { kind: 'trim', color_change: true } : { kind: 'none' },
}))
const folder = mkdtempSync(path.join(os.tmpdir(), 'export-bench-'))
const file_paths = ['pes', 'dst', 'exp', 'jef', 'vp3', 'xxx'].map((id) => path.join(folder, `bench.${id}`))
const handedOver = JSON.stringify({ stitch_blocks: blocks, file_paths })
await measure('export 150,000 stitches in 6 formats', () => exportDesign(JSON.parse(handedOver)), { runs: 5 })
rmSync(folder, { recursive: true })
