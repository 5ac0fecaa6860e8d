// What scanners, cameras and compression do to a picture.
import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'
import type { Artwork } from './artworks'

export interface Spoiled {
  /** Pixels. */
  readonly blur?: number
  /** Levels by which pixels are off by chance, and by which threads rise and fall. */
  readonly grain?: number
  readonly weave?: number
  /** The share of light that is lost towards one corner. */
  readonly light?: number
  /** The quality of the file. */
  readonly jpeg?: number
}

/** The artwork at its own size or larger, clean. */
export function drawArtwork({ width, height, page, draw }: Artwork, scale = 1, plain = false): Canvas {
  const canvas = createCanvas(width * scale, height * scale)
  const context = canvas.getContext('2d')
  context.scale(scale, scale)
  context.fillStyle = page
  context.fillRect(0, 0, width, height)
  draw(context, plain)
  return canvas
}

/** Letters are drawn to whole pixels: those of a small picture would be of another height. */
const FINER = 4

function reducedArtwork(artwork: Artwork, scale: number): Canvas {
  if (scale !== 1) return drawArtwork(artwork, scale)
  const fine = drawArtwork(artwork, FINER)
  const canvas = createCanvas(artwork.width, artwork.height)
  const context = canvas.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(fine, 0, 0, canvas.width, canvas.height)
  return canvas
}

/** The picture's file, as the customer has it. */
export async function artworkFile(
  artwork: Artwork,
  scale = 1,
): Promise<{ type: 'png' | 'jpg'; bytes: Buffer }> {
  const { blur = 0, grain = 0, weave = 0, light = 0, jpeg } = artwork.spoiled ?? {}
  const clean = reducedArtwork(artwork, scale)
  const canvas = createCanvas(clean.width, clean.height)
  const context = canvas.getContext('2d')
  context.drawImage(clean, 0, 0)
  context.filter = blur > 0 ? `blur(${blur * scale}px)` : 'none'
  context.drawImage(clean, 0, 0)
  if (grain > 0 || weave > 0 || light > 0) {
    const image = context.getImageData(0, 0, canvas.width, canvas.height)
    const random = seededChance(7)
    for (let at = 0; at < image.data.length; at += 4) {
      const x = (at / 4) % canvas.width
      const y = Math.floor(at / 4 / canvas.width)
      const lit = 1 - (light * (x + y)) / (canvas.width + canvas.height)
      const thread = weave * Math.sin(x * 1.9 + y * 0.4) * Math.sin(y * 1.3)
      const off = thread + grain * (random() + random() + random() - 1.5)
      for (let channel = 0; channel < 3; channel++) {
        image.data[at + channel] = image.data[at + channel] * lit + off + grain * (random() - 0.5)
      }
    }
    context.putImageData(image, 0, 0)
  }
  return jpeg
    ? { type: 'jpg', bytes: await canvas.encode('jpeg', jpeg) }
    : { type: 'png', bytes: await canvas.encode('png') }
}
