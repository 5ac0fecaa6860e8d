// A design of 200,000 stitches on its way from the main process to the window, through the real browser.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { build } from 'esbuild'
import { serveBridge } from '../src/bridge/server'
import { createDesktop } from '../src/desktop/create-desktop'
import { type BridgeBench, COLOURS, STITCHES } from './bridge-page/operations'
import { milliseconds, report } from './measure'

const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bench-'))
const pageFolder = path.join(folder, 'page')
process.env.QUENDLE_HEADLESS = '1'

const inFolder = (entry: string, outfile: string) =>
  build({ entryPoints: [entry], outfile, bundle: true, format: 'iife', loader: { '.css': 'text' } })
await inFolder('bench/bridge-page/page.ts', path.join(pageFolder, 'page.js'))
await inFolder('src/desktop/page/page.ts', path.join(folder, 'desktop-page.js'))
writeFileSync(
  path.join(pageFolder, 'index.html'),
  '<!doctype html><html><head><script src="page.js" defer></script></head><body></body></html>',
)

/** One run of needle points for each colour, as the engine gives them. */
const runs = Array.from({ length: COLOURS }, (_, colour) => ({
  colour: `#${colour.toString(16).padStart(6, '0')}`,
  points: Float64Array.from({ length: (2 * STITCHES) / COLOURS }, (_, index) => index * 0.37),
}))

const desktop = createDesktop({
  version: '',
  userDataFolder: path.join(folder, 'data'),
  pageFolder,
  resourcesFolder: 'resources',
})

const measured = new Promise<Record<string, number[]>>((resolve) => {
  const bridge = serveBridge<BridgeBench>(
    {
      ping: () => null,
      asTypedArrays: () => runs,
      asRecords: () =>
        runs.map(({ colour, points }) => ({
          colour,
          points: Array.from({ length: points.length / 2 }, (_, at) => ({
            x: points[2 * at],
            y: points[2 * at + 1],
          })),
        })),
      done: resolve,
    },
    (operation, error) => console.error(operation, error),
  )
  desktop.openWindow({
    title: 'Bench',
    width: 1000,
    height: 700,
    minWidth: 100,
    minHeight: 100,
    onLink() {},
    onCloseRequest: async () => true,
    onClosed() {},
    onPage: bridge.connect,
    onPageReady() {},
    onPageGone() {},
    onUnresponsive() {},
  })
})

const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)]
const times = await measured
report('a request without content, there and back', milliseconds(median(times.ping)))
report('200,000 stitches as typed arrays', milliseconds(median(times.asTypedArrays)))
report('200,000 stitches as records, for comparison', milliseconds(median(times.asRecords)))

await desktop.close()
rmSync(folder, { recursive: true, force: true })
