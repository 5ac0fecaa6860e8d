// Pictures and drawings that nobody made for this project: SVG and PNG files in folders, and collections of icons as
// `npm pack @iconify-json/NAME` brings them.
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { type Canvas, createCanvas, type Image, loadImage } from '@napi-rs/canvas'

export interface Collected {
  readonly name: string
  readonly type: 'svg' | 'png'
  readonly bytes: () => Buffer
}

/** Of each collection one half is there to be tuned to, the other to judge by. */
export type Half = 'tuned' | 'judged'

/** The same ones every time, as many of each collection. */
export function collected(folders: readonly string[], half: Half, count: number): Collected[] {
  const lists = folders.map((folder) =>
    itemsOf(folder)
      .map((item) => ({ item, chance: chanceOf(item.name) }))
      .filter(({ chance }) => chance < 0.5 === (half === 'tuned'))
      .sort((a, b) => a.chance - b.chance)
      .map(({ item }) => item),
  )
  const found: Collected[] = []
  for (let place = 0; found.length < count && lists.some((list) => place < list.length); place++)
    found.push(...lists.flatMap((list) => list[place] ?? []))
  return found.slice(0, count)
}

/** From 0 up to 1, always the same for a text. */
const chanceOf = (text: string): number => createHash('sha1').update(text).digest().readUInt32BE() / 2 ** 32

function itemsOf(folder: string): Collected[] {
  const icons = path.join(folder, 'icons.json')
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  if (files.includes('icons.json')) return iconsOf(JSON.parse(readFileSync(icons, 'utf8')))
  return files
    .filter((file) => /\.(svg|png)$/i.test(file))
    .map((file) => ({
      name: path.join(path.basename(folder), file),
      type: /svg$/i.test(file) ? 'svg' : 'png',
      bytes: () => readFileSync(path.join(folder, file)),
    }))
}

interface IconSize {
  readonly left?: number
  readonly top?: number
  readonly width?: number
  readonly height?: number
}

interface IconSet extends IconSize {
  readonly prefix: string
  readonly icons: Readonly<Record<string, IconSize & { readonly body: string }>>
}

function iconsOf({ prefix, icons, ...usual }: IconSet): Collected[] {
  return Object.entries(icons).map(([name, icon]) => {
    const { left = 0, top = 0, width = 16, height = 16, body } = { ...usual, ...icon }
    const view = `viewBox="${left} ${top} ${width} ${height}" width="${width}" height="${height}"`
    const links = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"'
    return {
      name: `${prefix}/${name}`,
      type: 'svg',
      bytes: () => Buffer.from(`<svg ${links} ${view}>${body}</svg>`),
    }
  })
}

export interface ArtworkFile {
  readonly type: 'svg' | 'png' | 'jpg'
  readonly bytes: Buffer
}

const SIZES = [300, 500, 800, 1200]
/** The quality of a JPEG; 0 is a PNG. */
const QUALITIES = [0, 0, 30, 60, 85]

/** Pixels of a drawing's longer side. */
export const DRAWN_SIDE = 1200

export const onWhite = (image: Image, scale: number): Canvas => onPage(image, scale, '#ffffff')

function onPage(image: Image, scale: number, colour: string): Canvas {
  const canvas = createCanvas(Math.round(image.width * scale), Math.round(image.height * scale))
  const context = canvas.getContext('2d')
  context.fillStyle = colour
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas
}

/** What is drawn in white alone is shown on a dark page. */
const DARK_PAGE = '#303030'

const isBlank = (canvas: Canvas): boolean =>
  canvas
    .getContext('2d')
    .getImageData(0, 0, canvas.width, canvas.height)
    .data.every((level) => level === 255)

/**
 * The file that a customer would have who knows the item from the web: of any size, and often compressed. `png` shows the item,
 * drawings at their usual size.
 */
export async function asPicture({ name, type }: Collected, png: Buffer): Promise<ArtworkFile> {
  const image = await loadImage(png)
  const of = <Value>(list: readonly Value[], what: string) =>
    list[Math.floor(chanceOf(`${what} ${name}`) * list.length)]
  const scale = type === 'svg' ? of(SIZES, 'size') / DRAWN_SIDE : 1
  const quality = of(QUALITIES, 'quality')
  const white = onWhite(image, scale)
  const canvas = isBlank(white) ? onPage(image, scale, DARK_PAGE) : white
  return quality
    ? { type: 'jpg', bytes: await canvas.encode('jpeg', quality) }
    : { type: 'png', bytes: await canvas.encode('png') }
}
