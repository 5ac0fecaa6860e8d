// `node scripts/run.mjs --alone bench/photo/learning/marked-faces.ts RECOGNISER PHOTOS APART FACES`: cuts the faces out of the photos
// in a folder, upright and with what lies round them, and marks their parts. People in the folder APART are left out: photos of
// them tell how well the parts are found. Each face is a record: its marks as floats, in pixels, and its pixels.
import { createHash } from 'node:crypto'
import { closeSync, openSync, readdirSync, readFileSync, writeSync } from 'node:fs'
import path from 'node:path'
import { type Image, loadImage } from '@napi-rs/canvas'
import { cut, loadMarker, type MarkedHead, upright } from './face-marks'

/** Photos with heads that have more pixels than this along their longer side are looked at in four parts, too. */
const LARGE = 1000
/** Of both sides. */
const PART = 0.56
const SURE = 0.5
/** From the brows to the chin, in the photo's pixels. */
const SMALLEST = 36
/** Heads this alike belong to one person, and show the same photo. */
const SAME_PERSON = 0.5
const SAME_PHOTO = 0.12
/** Pixels along a face that is cut out, and how many times as far as from the brows to the chin that is. */
const SIDE = 224
const REACH = 3
/** Covers of records: pictures of their own, and not their package's. */
const COVERS = /\btracks\b/

const [folder, photos, apart, target] = process.argv.slice(2)
const marked = await loadMarker(path.resolve(folder))

const known: Float32Array[] = []
for (const file of pictures(apart)) {
  const image = await loadImage(file)
  for (const head of await marked(image)) known.push((await seenCloser(image, head)).description)
}
const out = openSync(target, 'w')
const seen: Float32Array[] = []
const files = new Set<string>()
const counts = { photos: 0, faces: 0, known: 0, again: 0 }
for (const file of pictures(photos)) {
  if (COVERS.test(file)) continue
  const hash = createHash('md5').update(readFileSync(file)).digest('hex')
  const image = files.has(hash) ? null : await loadImage(file).catch(() => null)
  files.add(hash)
  if (!image || Math.min(image.width, image.height) < 2 * SMALLEST) continue
  counts.photos++
  for (const seenFirst of await headsIn(image)) {
    if (seenFirst.score < SURE || upright(seenFirst.marks).size < SMALLEST) continue
    const head = await seenCloser(image, seenFirst)
    const face = upright(head.marks)
    if (isLike(head, known, SAME_PERSON)) counts.known++
    else if (isLike(head, seen, SAME_PHOTO)) counts.again++
    else {
      seen.push(head.description)
      counts.faces++
      write(
        head,
        cut(image, face, SIDE, SIDE / REACH)
          .getContext('2d')
          .getImageData(0, 0, SIDE, SIDE).data,
      )
    }
  }
  if (counts.photos % 100 === 0) console.log(JSON.stringify(counts))
}
closeSync(out)
console.log(JSON.stringify(counts))

async function headsIn(image: Image): Promise<MarkedHead[]> {
  const heads = await marked(image)
  if (heads.length === 0 || Math.max(image.width, image.height) < LARGE) return heads
  const [width, height] = [PART * image.width, PART * image.height]
  for (let i = 0; i < 4; i++) {
    const part = {
      left: (i % 2) * (image.width - width),
      top: (i >> 1) * (image.height - height),
      width,
      height,
    }
    for (const head of await marked(image, part)) {
      const { x, y, size } = upright(head.marks)
      const isNew = heads.every(({ marks }) => {
        const other = upright(marks)
        return Math.hypot(x - other.x, y - other.y) > size / 2
      })
      if (isNew) heads.push(head)
    }
  }
  return heads
}

/** A small head in a large photo isn't known again. */
async function seenCloser(image: Image, head: MarkedHead): Promise<MarkedHead> {
  const { x, y, size } = upright(head.marks)
  const side = REACH * size
  const near = await marked(image, { left: x - side / 2, top: y - side / 2, width: side, height: side })
  const isSame = ({ marks }: MarkedHead) => {
    const other = upright(marks)
    return Math.hypot(x - other.x, y - other.y) < size / 4
  }
  return near.find(isSame) ?? head
}

function write({ marks }: MarkedHead, pixels: Uint8ClampedArray): void {
  const { x, y, size, lean } = upright(marks)
  const [cos, sin, scale] = [Math.cos(lean), Math.sin(lean), SIDE / REACH / size]
  const places = marks.flatMap((mark) => {
    const [right, down] = [mark.x - x, mark.y - y]
    return [SIDE / 2 + scale * (right * cos + down * sin), SIDE / 2 + scale * (down * cos - right * sin)]
  })
  writeSync(out, Buffer.from(Float32Array.from(places).buffer))
  writeSync(out, pixels)
}

function isLike({ description }: MarkedHead, others: readonly Float32Array[], most: number): boolean {
  return others.some((other) => Math.hypot(...other.map((value, i) => value - description[i])) < most)
}

function pictures(of: string): string[] {
  return readdirSync(of, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(jpe?g|png|webp)$/i.test(file))
    .sort()
    .map((file) => path.join(of, file))
}
