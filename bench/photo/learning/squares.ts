// `node scripts/run.mjs --alone bench/photo/learning/squares.ts HEADS.json SQUARES`: cuts squares out of the photos that `heads.ts`
// looked at, as photo stitch sees them when it looks for faces. The more the weights in use take something else for a face, the
// likelier it gets in. Each square is a record: 1 for a face, a byte left free, the photo's number, and its edges as bytes.
import { closeSync, openSync, readFileSync, writeSync } from 'node:fs'
import { createCanvas, type Image, loadImage } from '@napi-rs/canvas'
import { eachLikelySquare, MOST_EDGE, SHOWN_EDGES } from '../../../sidecar/pictures/photo/faces/face-edges'
import { faceLikeness } from '../../../sidecar/pictures/photo/faces/face-likeness'
import { PIXELS, smallPhoto } from '../../../sidecar/pictures/photo/faces/small-photo'
import { adjusted } from '../../../sidecar/pictures/photo/light/adjusted'
import { photoOutline } from '../../../sidecar/pictures/photo/light/outline'
import { photoRows } from '../../../sidecar/pictures/photo/light/photo-rows'
import { resampled } from '../../../sidecar/pictures/photo/light/resampled'
import { readPhotoRequest } from '../../../sidecar/pictures/photo/read-request'
import { seededChance } from '../../../src/shared/sew-path/seeded-chance'
import { photoRequest } from '../photo-request'
import type { HeadSquare, SeenPhoto } from './heads'

/** Heads that the recogniser is less sure of are neither faces nor anything else. */
const SURE = 0.5
/** Smaller ones, in pixels, are too blurred. */
const SMALLEST = 36
const MOST_HEADS = 8
/** So many parts of a photo are looked at for each head, for each in a group, and when there are none. */
const PARTS = { head: 6, group: 2, none: 5 }
/** From each part. */
const MOST_FACES = 16
const MOST_OTHERS = 60
const PART_PIXELS = 320
const LONGER_SIDE_MM = 100
const CELL_MM = 0.4
/** A square lies on a face when its middle, its size and its lean are off by no more than this, and beside it from the second on. */
const OFF = [0.13, 0.45]
const SCALED = [0.16, 0.6]
const MOST_DEGREES = 16

interface Part {
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

const [list, target] = process.argv.slice(2)
const photos: SeenPhoto[] = JSON.parse(readFileSync(list, 'utf8'))
const out = openSync(target, 'w')
const chance = seededChance(7)
const between = (low: number, high: number) => low + (high - low) * chance()

for (const [number, { file, heads }] of photos.entries()) {
  const image = await loadImage(file)
  const clear = heads.filter(({ size, score }) => score >= SURE && size * image.height > SMALLEST)
  for (const head of clear.slice(0, MOST_HEADS)) {
    for (let i = 0; i < (clear.length > 2 ? PARTS.group : PARTS.head); i++)
      look(image, number, heads, partWith(head, image), head.degrees + between(-11, 11))
  }
  for (let i = 0; heads.length === 0 && i < PARTS.none; i++) {
    const share = between(0.6, 1)
    const [width, height] = [share * image.width, share * image.height]
    const [left, top] = [between(0, image.width - width), between(0, image.height - height)]
    look(image, number, heads, { left, top, width, height }, between(-35, 35))
  }
}
closeSync(out)

/** A portrait, from near by or from farther off. */
function partWith({ x, y, size }: HeadSquare, image: Image): Part {
  const height = (size * image.height) / between(0.22, 0.9)
  const width = height * between(0.65, 1.5)
  const left = Math.max(0, x * image.height - width * between(0.3, 0.7))
  const top = Math.max(0, y * image.height - height * between(0.3, 0.65))
  return {
    left,
    top,
    width: Math.min(width, image.width - left),
    height: Math.min(height, image.height - top),
  }
}

function look(image: Image, number: number, heads: readonly HeadSquare[], part: Part, degrees: number): void {
  const scale = PART_PIXELS / Math.max(part.width, part.height)
  const width = Math.max(8, Math.round(part.width * scale))
  const height = Math.max(8, Math.round(part.height * scale))
  const mirror = chance() < 0.5 ? -1 : 1
  const mm = LONGER_SIDE_MM / Math.max(width, height)
  const widthMm = width * mm
  const small = smallPhoto(seenRows(image, part, scale, width, height, mirror), mirror * degrees)
  const truths = heads.map((head) => {
    const x = (head.x * image.height - part.left) * scale * mm
    return {
      x: mirror < 0 ? widthMm - x : x,
      y: (head.y * image.height - part.top) * scale * mm,
      size: head.size * image.height * scale * mm,
      isSure: head.score >= SURE && Math.abs(head.degrees - degrees) < MOST_DEGREES,
    }
  })
  const faces: [order: number, record: Buffer][] = []
  const others: [order: number, record: Buffer][] = []
  const largest = 1.15 * Math.min(small.width, small.height)
  eachLikelySquare(small, 0.14 * PIXELS, largest, (square, edges) => {
    const at = small.onCloth(square.x, square.y)
    const near = truths.map(({ x, y, size, isSure }) => {
      const off = Math.hypot(at.x - x, at.y - y) / size
      const scaled = Math.abs(Math.log((square.size * small.pixelMm) / size))
      if (isSure && off < OFF[0] && scaled < SCALED[0]) return 'on'
      return off < OFF[1] && scaled < SCALED[1] ? 'beside' : 'off'
    })
    const isFace = near.includes('on')
    if (!isFace && near.includes('beside')) return
    const record = Buffer.alloc(4 + SHOWN_EDGES)
    record[0] = isFace ? 1 : 0
    record.writeUInt16LE(number, 2)
    edges.forEach((edge, i) => {
      record[4 + i] = Math.round((edge / MOST_EDGE) * 255)
    })
    if (isFace) faces.push([chance(), record])
    else others.push([Math.max(-9, faceLikeness(edges)) - 3 * Math.log(chance() + 1e-9), record])
  })
  for (const [found, most] of [[faces, MOST_FACES] as const, [others, MOST_OTHERS] as const]) {
    for (const [, record] of found.sort(([a], [b]) => b - a).slice(0, most)) writeSync(out, record)
  }
}

/** Some are darker, softer or harder than the photo. */
function seenRows(image: Image, part: Part, scale: number, width: number, height: number, mirror: number) {
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.translate(mirror < 0 ? width : 0, 0)
  context.scale(mirror * scale, scale)
  context.drawImage(image, -part.left, -part.top)
  const { data: pixels } = context.getImageData(0, 0, width, height)
  const gamma = chance() < 0.4 ? between(0.6, 2.2) : 1
  const gain = chance() < 0.4 ? between(0.35, 1) : 1
  for (let i = 0; i < pixels.length; i++) {
    if (i % 4 < 3) pixels[i] = 255 * gain * (pixels[i] / 255) ** gamma
  }
  const mm = LONGER_SIDE_MM / Math.max(width, height)
  const [widthMm, heightMm] = [width * mm, height * mm]
  const request = readPhotoRequest(photoRequest('', widthMm, heightMm))
  const field = resampled(
    { width, height, pixels },
    { x: 0, y: 0, width, height },
    Math.ceil(widthMm / CELL_MM),
    Math.ceil(heightMm / CELL_MM),
  )
  return photoRows(adjusted(field, request.adjust, 0.5 / CELL_MM), photoOutline(request), {
    widthMm,
    heightMm,
    angleDeg: 0,
    rowMm: request.row_mm,
    cellMm: CELL_MM,
    isFeathered: false,
  })
}
