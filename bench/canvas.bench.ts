// How smoothly the canvas moves a design of 300 objects and 150,000 stitches, through the real browser.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { build } from 'esbuild'
import { serveBridge } from '../src/bridge/server'
import { createDesktop } from '../src/desktop/create-desktop'
import type { CanvasBench, FrameTimes } from './canvas-page/operations'
import { milliseconds, report } from './measure'

const folder = mkdtempSync(path.join(os.tmpdir(), 'quendle-bench-'))
const pageFolder = path.join(folder, 'page')
process.env.QUENDLE_HEADLESS = '1'

const inFolder = (entry: string, outfile: string, loader: Record<string, 'text'> = {}) =>
  build({
    entryPoints: [entry],
    outfile,
    bundle: true,
    minify: true,
    format: 'iife',
    jsx: 'automatic',
    define: { 'process.env.NODE_ENV': '"production"' },
    loader: { '.woff2': 'file', '.svg': 'text', ...loader },
  })
await inFolder('bench/canvas-page/page.tsx', path.join(pageFolder, 'page.js'))
await inFolder('src/renderer/theme/theme.css', path.join(pageFolder, 'theme.css'))
await inFolder('src/renderer/canvas/thread/painting-worker.ts', path.join(pageFolder, 'thread-worker.js'))
await inFolder('src/desktop/page/page.ts', path.join(folder, 'desktop-page.js'), { '.css': 'text' })
writeFileSync(
  path.join(pageFolder, 'index.html'),
  `<!doctype html><html data-theme="light" data-ui-theme="linen"><head>
  <link rel="stylesheet" href="theme.css"><link rel="stylesheet" href="page.css"><script src="page.js" defer></script></head><body><div id="root"></div></body></html>`,
)

const desktop = createDesktop({
  version: '',
  userDataFolder: path.join(folder, 'data'),
  pageFolder,
  resourcesFolder: 'resources',
})

const measured = new Promise<FrameTimes>((resolve) => {
  const bridge = serveBridge<CanvasBench>({ done: resolve }, () => {})
  desktop.openWindow({
    title: 'Bench',
    width: 1920,
    height: 1080,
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

for (const [work, times] of Object.entries(await measured)) {
  times.sort((a, b) => a - b)
  const at = (share: number) => milliseconds(times[Math.floor(times.length * share)])
  report(`a frame, ${work}`, `${at(0.5)} median, ${at(0.95)} at the 95th percentile`)
}

await desktop.close()
rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
