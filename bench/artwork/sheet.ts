// `npm run sheet:artwork`: pictures as customers send them, the colours found in them, and what is traced.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { segmentImage } from '../../sidecar/pictures/colours/segment-image'
import { artworks } from './artworks'
import { artworkFile } from './spoiled'

const CELL = 460
const folder = path.resolve('build/sheets/artwork')
mkdirSync(folder, { recursive: true })

const wanted = process.argv.slice(2)
const shown = artworks.filter(({ name }) => wanted.length === 0 || wanted.includes(name))
const sheet = createCanvas(3 * CELL, shown.length * CELL)
const context = sheet.getContext('2d')
context.fillStyle = '#d8dce2'
context.fillRect(0, 0, sheet.width, sheet.height)
for (const [row, artwork] of shown.entries()) {
  const { type, bytes } = await artworkFile(artwork)
  const file = path.join(folder, `${artwork.name}.${type}`)
  writeFileSync(file, bytes)
  const found = await segmentImage({ image_path: file, max_colors: artwork.colours })
  console.log(
    artwork.name,
    artwork.colours,
    found.merged_blends,
    found.colors
      .map(({ hex, percentage, edge_share }) => `${hex} ${percentage.toFixed(1)} ${edge_share?.toFixed(2)}`)
      .join(', '),
  )
  const scale = (CELL - 20) / Math.max(artwork.width, artwork.height)
  const place = (column: number) =>
    [column * CELL + 10, row * CELL + 10, artwork.width * scale, artwork.height * scale] as const
  context.drawImage(await loadImage(bytes), ...place(0))
  context.drawImage(await loadImage(found.preview), ...place(1))
}
const file = path.join(folder, 'sheet.png')
writeFileSync(file, sheet.toBuffer('image/png'))
console.log(file)
