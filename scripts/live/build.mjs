// Bundles the main process for `npm run live`: the same as ever, but that the window gets its scripts and styles from
// Vite. Nothing of this is in the application's own bundles.
import path from 'node:path'
import { nodeBundle } from '../build.mjs'
import { root } from '../setup.mjs'

const PROGRAM = 'build/live.js'
const PAGE_SERVER = path.join(root, 'scripts/live/page-server.ts')

const livePages = {
  name: 'live pages',
  setup(bundle) {
    bundle.onResolve({ filter: /\/page-server$/ }, ({ importer }) =>
      importer === PAGE_SERVER ? null : { path: PAGE_SERVER },
    )
  },
}

/** Answers the program to start. */
export async function buildLive() {
  const esbuild = await import('esbuild')
  const settings = nodeBundle('src/main/main.ts', PROGRAM)
  const external = [...settings.external, 'vite', '@vitejs/plugin-react']
  await esbuild.build({ ...settings, external, plugins: [livePages] })
  return PROGRAM
}
