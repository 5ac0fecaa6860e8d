// Logos as people have them: with a grey line from the web, as a sharp screen enlarged them, without their colours, and cut out of their page.
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas'

export const LOGOS = 'bench/since/logos'

/** Where their smaller line begins. On the web it is often grey. */
const GREY_BELOW = {
  'autohaus-kern': 0.6,
  'blumen-rosa': 0.73,
  'emma-and-jonas': 0.6,
  'hotel-alpenblick': 0.6,
  'the-copper-kettle': 0.83,
  'zahnarzt-dr-oz': 0.6,
}

async function withoutPage(name: string, width: number, margin: number): Promise<Canvas> {
  const image = await loadImage(readFileSync(path.join(LOGOS, `${name}.svg`)))
  const height = (width * image.height) / image.width
  const canvas = createCanvas(width + 2 * margin, Math.round(height + 2 * margin))
  canvas.getContext('2d').drawImage(image, margin, margin, width, height)
  return canvas
}

function onPage(canvas: Canvas): Canvas {
  const context = canvas.getContext('2d')
  context.globalCompositeOperation = 'destination-over'
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  return canvas
}

/** With a margin, so that the line is thin. */
async function withGreyLine(name: string, greyBelow: number): Promise<Canvas> {
  const margin = 90
  const canvas = await withoutPage(name, 540, margin)
  const context = canvas.getContext('2d')
  context.globalCompositeOperation = 'source-atop'
  context.fillStyle = '#999999'
  context.fillRect(0, margin + greyBelow * (canvas.height - 2 * margin), canvas.width, canvas.height)
  return onPage(canvas)
}

async function enlarged(name: string): Promise<Canvas> {
  const site = onPage(await withoutPage(name, 333, 20))
  const canvas = createCanvas(2 * site.width, 2 * site.height)
  canvas.getContext('2d').drawImage(site, 0, 0, canvas.width, canvas.height)
  return canvas
}

async function inGrey(name: string): Promise<Canvas> {
  const canvas = onPage(await withoutPage(name, 360, 20))
  const context = canvas.getContext('2d')
  context.globalCompositeOperation = 'saturation'
  context.fillStyle = '#808080'
  context.fillRect(0, 0, canvas.width, canvas.height)
  return canvas
}

/** A wand leaves a thin rim of the page. */
async function cutOut(name: string): Promise<Canvas> {
  const logo = await withoutPage(name, 800, 20)
  const canvas = createCanvas(logo.width, logo.height)
  const context = canvas.getContext('2d')
  for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8)
    context.drawImage(logo, 2 * Math.cos(angle), 2 * Math.sin(angle))
  context.globalCompositeOperation = 'source-atop'
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.globalCompositeOperation = 'source-over'
  context.drawImage(logo, 0, 0)
  return canvas
}

const ENLARGED = ['autohaus-kern', 'blumen-rosa', 'hotel-alpenblick', 'white-praxis']
const CUT_OUT = ['autohaus-kern', 'sv-eiche', 'waldkinder', 'white-cafe-lumiere']
const pngOf = async (kind: string, name: string, logo: Promise<Canvas>) => ({
  ...{ kind, name, type: 'png' },
  bytes: await (await logo).encode('png'),
})

export const foundLogos = await Promise.all([
  ...Object.entries(GREY_BELOW).map(async ([name, greyBelow]) => ({
    ...{ kind: 'logo from the web,', name, type: 'jpg' },
    bytes: await (await withGreyLine(name, greyBelow)).encode('jpeg', 80),
  })),
  ...ENLARGED.map((name) => pngOf('logo that a screen enlarged,', name, enlarged(name))),
  ...['blumen-rosa', 'white-stadtlauf'].map((name) => pngOf('logo in grey,', name, inGrey(name))),
  ...CUT_OUT.map((name) => pngOf('logo cut out of its page,', name, cutOut(name))),
])
