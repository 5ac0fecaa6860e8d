// Measures in the real window: a page of the bench in place of the application's, on a bridge of its own.
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { build } from 'esbuild'
import type { Handlers, OperationTable } from '../src/bridge/operation'
import { serveBridge } from '../src/bridge/server'
import { createDesktop } from '../src/desktop/create-desktop'

interface WindowPage<T extends OperationTable, Figures> {
  /** The page's program, and those of its threads by the name under which it starts them. */
  readonly entry: string
  readonly workers?: Readonly<Record<string, string>>
  readonly width: number
  readonly height: number
  /** What the page asks for. It ends by telling its figures. */
  handlers(done: (figures: Figures) => void): Handlers<T>
}

/** Answers the figures that the page tells. */
export async function runInWindow<T extends OperationTable, Figures>(
  page: WindowPage<T, Figures>,
): Promise<Figures> {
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
  await inFolder(page.entry, path.join(pageFolder, 'page.js'))
  await inFolder('src/desktop/page/page.ts', path.join(folder, 'desktop-page.js'), { '.css': 'text' })
  for (const [name, entry] of Object.entries(page.workers ?? {})) {
    await inFolder(entry, path.join(pageFolder, name))
  }
  const hasStyles = existsSync(path.join(pageFolder, 'page.css'))
  writeFileSync(
    path.join(pageFolder, 'index.html'),
    `<!doctype html><html data-theme="light" data-ui-theme="linen"><head>
    ${hasStyles ? '<link rel="stylesheet" href="page.css">' : ''}
    <script src="page.js" defer></script></head><body><div id="root"></div></body></html>`,
  )

  const desktop = createDesktop({
    version: '',
    userDataFolder: path.join(folder, 'data'),
    pageFolder,
    resourcesFolder: 'resources',
    windowSize: { width: page.width, height: page.height },
  })
  const figures = await new Promise<Figures>((done, fail) => {
    const bridge = serveBridge<T>(page.handlers(done), (operation, error) => console.error(operation, error))
    const window = desktop.openWindow({
      title: 'Bench',
      minWidth: 100,
      minHeight: 100,
      onLink() {},
      onCloseRequest: async () => true,
      onClosed() {},
      onPage: bridge.connect,
      // Nothing is drawn under the splash.
      onPageReady: () => window.then(({ show }) => show()),
      onPageGone: (reason) => fail(new Error(`The page is gone: ${reason}`)),
      onUnresponsive() {},
    })
  })
  await desktop.close()
  rmSync(folder, { recursive: true, force: true, maxRetries: 5 })
  return figures
}
