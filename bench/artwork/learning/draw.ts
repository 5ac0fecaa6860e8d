// Draws the icons that the network learns from:
//   node scripts/run.mjs --alone bench/artwork/learning/draw.ts COLLECTIONS DRAWINGS [SHARE]
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { browserPictures } from '../browser-pictures'
import { collected } from '../collections'

/** Pixels of the longer side: more than the largest picture that is made of it has at twice its size. */
const SIDE = 1250

/** How many of each collection. Faces and figures are what people sew most. */
const COLLECTIONS = {
  noto: 2600,
  twemoji: 2600,
  fxemoji: 1000,
  logos: 500,
  'streamline-flex-color': 400,
  'streamline-ultimate-color': 400,
  devicon: 300,
  'flat-color-icons': 300,
  'skill-icons': 300,
  'streamline-sharp-color': 300,
  'vscode-icons': 300,
  marketeq: 250,
  'streamline-freehand-color': 250,
  'token-branded': 250,
  'circle-flags': 200,
  'fluent-color': 200,
  'streamline-stickies-color': 200,
  'streamline-cyber-color': 150,
  flagpack: 120,
  unjs: 63,
  catppuccin: 60,
  'cryptocurrency-color': 60,
}

const [collections, drawings, share = '1'] = process.argv.slice(2)
mkdirSync(drawings, { recursive: true })
const browser = await browserPictures()
for (const [name, count] of Object.entries(COLLECTIONS)) {
  const wanted = Math.ceil((count * Number(share)) / 2)
  const folders = [path.join(collections, name)]
  for (const item of [...collected(folders, 'tuned', wanted), ...collected(folders, 'judged', wanted)]) {
    const png = await browser.drawn(item.bytes(), SIDE)
    writeFileSync(path.join(drawings, `${item.name.replaceAll('/', '-')}.png`), png)
  }
  console.log(name)
}
browser.close()
