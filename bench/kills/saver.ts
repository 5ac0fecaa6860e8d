// What is killed: it saves, copies and exports one design after another, and tells of each that is done.
import path from 'node:path'
import { isDeepStrictEqual } from 'node:util'
import { exportDesign } from '../../sidecar/machine-files/export/export-design'
import { saveQndl } from '../../src/main/design-file/design-file'
import { Autosaver } from '../../src/main/recovery/autosaver'
import { type DesignDocument, emptyDocument } from '../../src/shared/document/design-document'
import { sampleShape } from '../../src/shared/document/design-fixtures'

export type Done = 'saved' | 'copied' | 'exported'

const PICTURE_BYTES = 3_000_000

/** Its name tells which one it is, and its picture which name belongs to it. */
function numbered(number: number): DesignDocument {
  const picture = Buffer.alloc((number * 7919) % PICTURE_BYTES, number)
  return {
    ...emptyDocument(),
    name: `Rose ${number}`,
    shapes: Array.from({ length: 200 }, (_, i) => sampleShape({ id: `shape-${i}` })),
    sourceImage: `data:image/png;base64,${picture.toString('base64')}`,
  }
}

/** The number of a design that was written whole; null for a mixture of two. */
export function numberOf(design: DesignDocument): number | null {
  const number = Number(design.name.split(' ')[1])
  return isDeepStrictEqual(design, numbered(number)) ? number : null
}

export async function saveUntilKilled(folder: string, first: number, clockOffset: number) {
  const now = Date.now.bind(Date)
  Date.now = () => now() + clockOffset
  let number = first
  const tell = (done: Done, what: number) => process.stdout.write(`${done} ${what}\n`)
  const again = async (done: Done, write: (next: number) => Promise<unknown>) => {
    for (;;) {
      const next = number++
      await write(next)
      tell(done, next)
    }
  }

  let shown = numbered(number)
  const autosaver = new Autosaver({
    folder: path.join(folder, 'autosave'),
    key: 'tab-1',
    design: { isDirty: () => true, getState: () => shown, filePath: () => null, name: () => shown.name },
  })
  await Promise.all([
    again('saved', (next) => saveQndl(path.join(folder, 'rose.qndl'), numbered(next))),
    again('copied', async (next) => {
      shown = numbered(next)
      if (!(await autosaver.writeNow())) throw new Error('No copy was written.')
    }),
    again('exported', (next) => {
      const stitches = Array.from({ length: next + 2 }, (_, i) => ({ x: (i % 300) * 3, y: (i % 7) * 5 }))
      const block = { stitches, border_stitches: [], color: '#d02020', tie_in: [], tie_off: [] }
      const stitch_blocks = [{ ...block, lead_in: { kind: 'none' as const } }]
      return exportDesign({ stitch_blocks, file_path: path.join(folder, 'rose.pes') })
    }),
  ])
}
