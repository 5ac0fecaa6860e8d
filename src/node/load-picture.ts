import type { Canvas, Image } from '@napi-rs/canvas'
import { isPng, isWebp, pngParts } from './whole-picture'

/** A picture as it is shown: cameras may store it lying on its side. Null when its pixels can't be read. */
export async function loadPicture(file: Buffer): Promise<Image | Canvas | null> {
  const { createCanvas, loadImage } = await import('@napi-rs/canvas')
  const image = await loadImage(file).catch(() => null)
  if (!image?.width || !image.height) return null
  // other kinds come turned already
  const turn = isPng(file) && TURNS[notedTurn(file)]
  if (!turn) return image
  const [a, b, c, d] = turn
  const canvas = a ? createCanvas(image.width, image.height) : createCanvas(image.height, image.width)
  const context = canvas.getContext('2d')
  context.setTransform(a, b, c, d, a + c < 0 ? canvas.width : 0, b + d < 0 ? canvas.height : 0)
  context.drawImage(image, 0, 0)
  return canvas
}

/** Where the x and the y of a stored picture lead when it is shown, by the number that its file notes. */
const TURNS: Readonly<Record<number, readonly [a: number, b: number, c: number, d: number]>> = {
  2: [-1, 0, 0, 1],
  3: [-1, 0, 0, -1],
  4: [1, 0, 0, -1],
  5: [0, 1, 1, 0],
  6: [0, 1, -1, 0],
  7: [0, -1, -1, 0],
  8: [0, -1, 1, 0],
}

const TURN = 0x0112
const ENTRY_BYTES = 12

/** The turn that a camera's notes in a PNG or WebP file tell of; 1 for none. */
export function notedTurn(file: Buffer): number {
  const notes = isPng(file) ? pngNotes(file) : webpNotes(file)
  if (!notes) return 1
  const isLittle = notes[0] === 0x49
  const number = (at: number, bytes: number) =>
    at + bytes > notes.length ? 0 : isLittle ? notes.readUIntLE(at, bytes) : notes.readUIntBE(at, bytes)
  const list = number(4, 4)
  for (let i = 0; i < number(list, 2); i++) {
    const entry = list + 2 + i * ENTRY_BYTES
    if (number(entry, 2) === TURN) return number(entry + 8, 2)
  }
  return 1
}

function pngNotes(png: Buffer): Buffer | undefined {
  for (const { name, from, to } of pngParts(png)) if (name === 'eXIf') return png.subarray(from, to)
}

function webpNotes(file: Buffer): Buffer | undefined {
  if (!isWebp(file)) return
  for (let at = 12; at + 8 <= file.length; ) {
    const length = file.readUInt32LE(at + 4)
    if (file.toString('latin1', at, at + 4) === 'EXIF') return file.subarray(at + 8, at + 8 + length)
    at += 8 + length + (length % 2)
  }
}
