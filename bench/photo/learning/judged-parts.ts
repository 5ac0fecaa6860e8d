// `node scripts/run.mjs --alone bench/photo/learning/judged-parts.ts RECOGNISER PHOTOS [DRAWN]`: how far the parts of faces that
// photo stitch finds lie from where the teacher marks them, as shares of the distance between the eyes. With DRAWN, a folder, each
// face is drawn with its parts.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { createCanvas, type Image, loadImage } from '@napi-rs/canvas'
import type { FaceParts } from '../../../sidecar/pictures/photo/faces/face-parts'
import { knownFaces } from '../../../sidecar/pictures/photo/faces/known-faces'
import type { Point } from '../../../src/shared/geometry/point'
import { sewnRows } from '../sewn-rows'
import { cut, loadMarker, middle, upright } from './face-marks'

const DRAWN_SIDE = 480
/** By the order of the marks. */
const PARTS = {
  jaw: [0, 17],
  brows: [17, 27],
  nose: [27, 36],
  eyes: [36, 48],
  lips: [48, 60],
  mouth: [60, 68],
}

const [folder, photos, drawn] = process.argv.slice(2)
const marked = await loadMarker(path.resolve(folder))
if (drawn) mkdirSync(drawn, { recursive: true })

const offs: { name: string; parts: Record<string, number> }[] = []
const without: string[] = []
let [tookMs, looked] = [0, 0]
for (const name of readdirSync(photos).sort()) {
  if (!/\.(jpe?g|png)$/i.test(name)) continue
  const file = path.join(photos, name)
  const image = await loadImage(file)
  const { rows, pixel: pixelMm } = await sewnRows(file)
  const heads = (await marked(image)).map(({ marks }) =>
    marks.map(({ x, y }) => ({ x: x * pixelMm, y: y * pixelMm })),
  )
  const begin = performance.now()
  const faces = knownFaces(rows)
  tookMs += performance.now() - begin
  looked++
  for (const face of faces) {
    const truth = heads.find((marks) => {
      const { x, y, size } = upright(marks)
      return Math.hypot(x - face.x, y - face.y) < size / 2 && Math.abs(Math.log(face.height / size)) < 0.7
    })
    const places = face.parts && inOrder(face.parts)
    const label = truth ? name : `${name} (not a face)`
    if (!places) without.push(label)
    else if (!truth) offs.push({ name: label, parts: {} })
    else offs.push({ name, parts: distances(places, truth) })
    if (drawn) draw(image, label, places ?? [], truth ?? [], pixelMm, face)
  }
}

for (const part of Object.keys(PARTS)) {
  const values = offs.flatMap(({ parts }) => parts[part] ?? []).sort((a, b) => a - b)
  const at = (share: number) => `${(100 * values[Math.floor(share * values.length)]).toFixed(1)}%`
  console.log(`${part}: median ${at(0.5)}, 9 of 10 below ${at(0.9)}`)
}
const worst = offs.toSorted(
  (a, b) => (b.parts.eyes ?? 9) + (b.parts.lips ?? 9) - (a.parts.eyes ?? 9) - (a.parts.lips ?? 9),
)
for (const { name, parts } of worst.slice(0, 8)) {
  console.log(`${name}: eyes ${parts.eyes?.toFixed(3)}, lips ${parts.lips?.toFixed(3)}`)
}
console.log(
  `${offs.length} faces with parts, without: ${without.join(', ') || 'none'}, ${(tookMs / looked).toFixed(0)} ms a photo`,
)

function inOrder({ jaw, brows, nose, eyes, lips, mouth }: FaceParts): Point[] {
  return [...jaw, ...brows.flat(), ...nose, ...eyes.flat(), ...lips, ...mouth]
}

function distances(places: readonly Point[], truth: readonly Point[]): Record<string, number> {
  const [one, other] = [middle(truth.slice(36, 42)), middle(truth.slice(42, 48))]
  const eyes = Math.hypot(one.x - other.x, one.y - other.y)
  const off = places.map(({ x, y }, i) => Math.hypot(x - truth[i].x, y - truth[i].y) / eyes)
  return Object.fromEntries(
    Object.entries(PARTS).map(([part, [from, to]]) => [
      part,
      off.slice(from, to).reduce((sum, one) => sum + one, 0) / (to - from),
    ]),
  )
}

function draw(
  image: Image,
  name: string,
  places: readonly Point[],
  truth: readonly Point[],
  pixelMm: number,
  face: Point & { readonly height: number },
): void {
  const [x, y, size] = [face.x / pixelMm, face.y / pixelMm, face.height / pixelMm]
  const pixels = DRAWN_SIDE / 1.6
  const canvas = createCanvas(DRAWN_SIDE, DRAWN_SIDE)
  const context = canvas.getContext('2d')
  context.drawImage(cut(image, { x, y, size, lean: 0 }, DRAWN_SIDE, pixels), 0, 0)
  for (const [marks, colour, radius] of [
    [truth, '#ffee00', 1],
    [places, '#00ff44', 2],
  ] as const) {
    context.fillStyle = colour
    for (const mark of marks) {
      const [u, v] = [mark.x / pixelMm - x, mark.y / pixelMm - y].map(
        (off) => DRAWN_SIDE / 2 + (off * pixels) / size,
      )
      context.beginPath()
      context.arc(u, v, radius, 0, 7)
      context.fill()
    }
  }
  writeFileSync(
    path.join(drawn, `${path.parse(name).name}-${Math.round(x)}.png`),
    canvas.toBuffer('image/png'),
  )
}
