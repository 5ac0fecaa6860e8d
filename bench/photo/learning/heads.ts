// `node scripts/run.mjs --alone bench/photo/learning/heads.ts RECOGNISER PHOTOS APART HEADS.json`: where the photos in a folder
// show heads, for `squares.ts`. People in the folder APART are left out: photos of them tell how well faces are found.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { type Head, loadRecogniser } from './recogniser'

/** A square from the middle of the forehead to the chin: its middle and size as shares of the photo's height, and its lean. */
export interface HeadSquare {
  readonly x: number
  readonly y: number
  readonly size: number
  readonly degrees: number
  readonly score: number
}
export interface SeenPhoto {
  readonly file: string
  readonly heads: readonly HeadSquare[]
}

const LONGER_SIDE = 320
const SMALLEST_SIDE = 100
/** Heads this alike may belong to one person. */
const SAME_PERSON = 0.5

const [folder, photos, apart, target] = process.argv.slice(2)
const recogniser = await loadRecogniser(path.resolve(folder))
/** Squares that the recogniser misses, by the ends of their names. Photos with null would mislead. */
const byHand: Readonly<Record<string, readonly number[] | null>> = JSON.parse(
  readFileSync('bench/photo/learning/by-hand.json', 'utf8'),
)

const known: Float32Array[] = []
for (const file of pictures(apart))
  known.push(...(await heads(file)).found.map(({ description }) => description))
const isKnown = ({ description }: Head) =>
  known.some((other) => Math.hypot(...other.map((value, i) => value - description[i])) < SAME_PERSON)

const seen: SeenPhoto[] = []
const bytes = new Set<string>()
for (const file of pictures(photos)) {
  const own = readFileSync(file).toString('base64')
  const given = Object.entries(byHand).find(([name]) => file.endsWith(name))?.[1]
  if (bytes.has(own) || given === null) continue
  bytes.add(own)
  const { found, height } = await heads(file)
  if (height === 0 || found.some(isKnown)) continue
  if (given) {
    const [x, y, size, degrees] = given
    seen.push({ file, heads: [{ x, y, size, degrees, score: 1 }] })
  } else seen.push({ file, heads: found.map((head) => square(head, height)) })
}
writeFileSync(target, JSON.stringify(seen))
console.log(
  `${seen.length} photos, ${seen.filter((photo) => photo.heads.length > 0).length} of them with heads`,
)

function pictures(of: string): string[] {
  return readdirSync(of, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(jpe?g|png)$/i.test(file))
    .sort()
    .map((file) => path.join(of, file))
}

async function heads(file: string): Promise<{ found: Head[]; height: number }> {
  const image = await loadImage(file).catch(() => null)
  if (!image || Math.min(image.width, image.height) < SMALLEST_SIDE) return { found: [], height: 0 }
  const scale = LONGER_SIDE / Math.max(image.width, image.height)
  const canvas = createCanvas(Math.round(image.width * scale), Math.round(image.height * scale))
  canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height)
  const picture = recogniser.tensor(canvas)
  const found = await recogniser.heads(picture)
  picture.dispose()
  return { found, height: canvas.height }
}

function square({ marks, score }: Head, height: number): HeadSquare {
  const middle = (from: number, to: number) => {
    const part = marks.slice(from, to)
    return {
      x: part.reduce((sum, { x }) => sum + x, 0) / part.length,
      y: part.reduce((sum, { y }) => sum + y, 0) / part.length,
    }
  }
  const [one, other] = [middle(36, 42), middle(42, 48)]
  const lean = Math.atan2(other.y - one.y, other.x - one.x)
  const [cos, sin] = [Math.cos(lean), Math.sin(lean)]
  const across = marks.map(({ x, y }) => x * cos + y * sin)
  const down = marks.map(({ x, y }) => y * cos - x * sin)
  const chin = Math.max(...down)
  const size = 1.12 * (chin - Math.min(...down))
  const [u, v] = [(Math.min(...across) + Math.max(...across)) / 2, chin - 0.58 * size]
  return {
    x: (u * cos - v * sin) / height,
    y: (u * sin + v * cos) / height,
    size: size / height,
    degrees: (lean * 180) / Math.PI,
    score,
  }
}
