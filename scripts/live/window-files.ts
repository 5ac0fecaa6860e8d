// What Vite serves to the window while the application runs live: the sources themselves, file by file.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { readFileSync, realpathSync } from 'node:fs'
import type { Server } from 'node:http'
import path from 'node:path'
import react from '@vitejs/plugin-react'
import { createServer, normalizePath, type Plugin } from 'vite'

const WINDOW = 'src/renderer'

/**
 * Styles, components and texts are replaced in the open window. Any other file may hold listeners or the state of
 * something, and only one copy of it may run: the window loads again. Open designs are the main process's, and stay.
 */
const replaceOrReload: Plugin = {
  name: 'replace or reload',
  hotUpdate({ file, modules }) {
    if (!modules.length || /\.(css|tsx)$/.test(file) || file.includes('/src/locales/')) return
    this.environment.hot.send({ type: 'full-reload' })
    return []
  },
}

/** Gives the window's lookup new English texts. Those of other languages are read when the window loads. */
const speakNewTexts: Plugin = {
  name: 'speak new texts',
  transform: {
    filter: { id: /\/localisation\/window-texts\.ts$/ },
    handler: (code) => `${code}
      const speak = (texts) => {
        lookup.addResourceBundle('en', 'translation', texts, true, true)
        lookup.changeLanguage(lookup.language)
      }
      import.meta.hot.accept('../../locales/en', ({ enAtStart }) => speak(enAtStart))
      import.meta.hot.accept('../../locales/en/later', ({ enLater }) => speak(enLater))`,
  },
}

/** Has a changed drawing drawn anew. The window loads again, and gets it with the library. */
const redrawShapes = (root: string): Plugin => ({
  name: 'redraw shapes',
  configureServer: ({ watcher }) => void watcher.add(path.join(root, 'src/shape-library')),
  async hotUpdate({ file }) {
    if (!file.includes('/src/shape-library/')) return
    await once(spawn(process.execPath, [path.join(root, 'scripts/shapes.mjs')], { stdio: 'inherit' }), 'exit')
  },
})

/** `lines` hears of the lines that a window opens to Vite. */
export function serveWindow(root: string, builtWindow: string, lines: Server) {
  // A build just before has left "production" there, in which nothing is replaced.
  process.env.NODE_ENV = 'development'
  return createServer({
    configFile: false,
    root: path.join(root, WINDOW),
    cacheDir: path.join(root, 'build/live/packages'),
    // The scripts of the window's threads are used as they were built.
    publicDir: builtWindow,
    appType: 'custom',
    plugins: [react(), redrawShapes(root), replaceOrReload, speakNewTexts],
    optimizeDeps: { entries: ['window.tsx'] },
    server: {
      middlewareMode: true,
      hmr: { server: lines, path: '/live' },
      cors: false,
      // Packages may be a link to those of another working copy.
      fs: { allow: [root, realpathSync(path.join(root, 'node_modules'))] },
    },
  })
}

/** The window's page, whose styles come with its scripts. */
export const windowPage = (root: string) =>
  readFileSync(path.join(root, WINDOW, 'index.html'), 'utf8')
    .replace(/<link rel="(stylesheet|preload)".*>/g, '')
    .replace('"window.js"', `"${path.posix.join('/@fs/', normalizePath(root), 'scripts/live/window.ts')}"`)
