/*
 * Paints simple faces and things like them on a canvas, turns the pixels into rows of linear light
 * and checks which count as known faces, which only as faint ones. Each case hands over a paint
 * function, which draws over a blue ground on a canvas of its own, so turns of the context never
 * reach another case. The cases cover skin colours, slanting rows, leaning heads, neighbours and
 * half-hidden faces.
 */
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { srgbChannelToLinear } from '../../../../src/shared/threads/colour'
import { photoRows } from '../light/photo-rows'
import { faceCells } from './faces'
import { faintFaces, knownFaces } from './known-faces'

const [WIDTH, HEIGHT] = [80, 100]

const spot = (context: SKRSContext2D, colour: string, x: number, y: number, across: number, down: number) => {
  context.fillStyle = colour
  context.beginPath()
  // An angle of 7 is more than a full turn, so the ellipse closes.
  context.ellipse(x, y, across, down, 0, 0, 7)
  context.fill()
}

function face(context: SKRSContext2D, skin: string, dark: string, x = 40) {
  spot(context, skin, x, 45, 19, 26)
  for (const side of [-1, 1]) {
    spot(context, dark, x + 8 * side, 37, 5, 1.5)
    spot(context, dark, x + 8 * side, 41, 4, 2)
  }
  spot(context, dark, x, 52, 3, 1)
  spot(context, dark, x, 59, 7, 2)
}

function painted(paint: (context: SKRSContext2D) => void, angleDeg = 0, width = WIDTH) {
  const canvas = createCanvas(width, HEIGHT)
  const context = canvas.getContext('2d')
  context.fillStyle = '#5f86a8'
  // The ground is filled before the case paints, so that no turn of the context moves it.
  context.fillRect(0, 0, width, HEIGHT)
  paint(context)
  const { data } = context.getImageData(0, 0, width, HEIGHT)
  // Every fourth value is alpha, which isn't a colour channel and becomes a plain 1.
  const light = Float32Array.from(data, (value, i) => (i % 4 === 3 ? 1 : srgbChannelToLinear(value)))
  const outline = [
    { x: 0, y: 0 },
    { x: width, y: 0 },
    { x: width, y: HEIGHT },
    { x: 0, y: HEIGHT },
  ]
  // A pixel is a millimetre, so at 0.5 mm it spans two cells each way.
  return photoRows({ width, height: HEIGHT, light }, outline, {
    widthMm: width,
    heightMm: HEIGHT,
    angleDeg,
    rowMm: 0.5,
    cellMm: 0.5,
    isFeathered: false,
  })
}

it.each<[string, number, boolean, (context: SKRSContext2D) => void]>([
  ['a light face', 0, true, (context) => face(context, '#e8b795', '#6a4030')],
  ['a dark face', 0, true, (context) => face(context, '#8a5a3c', '#2a1810')],
  ['a face in slanting rows', 35, true, (context) => face(context, '#e8b795', '#6a4030')],
  ['a face in blue light', 0, true, (context) => face(context, '#6f9fd0', '#20405e')],
  [
    'a leaning face',
    0,
    true,
    (context) => {
      // Moving there and back makes the turn go round the face's middle instead of the canvas
      // corner. 0.45 is about 26°, within the tilts of up to 30° that photos are looked at.
      context.translate(40, 45)
      context.rotate(0.45)
      context.translate(-40, -45)
      face(context, '#e8b795', '#6a4030')
    },
  ],
  [
    'a leaning face before a wall of its colour',
    0,
    true,
    (context) => {
      // Painted before the turn, and with a radius of 99 it covers even the farthest corner, about
      // 68 away. The lean of 0.75 is about 43°, beyond the largest tilt.
      spot(context, '#e8b795', 40, 45, 99, 99)
      context.translate(40, 45)
      context.rotate(0.75)
      context.translate(-40, -45)
      face(context, '#e8b795', '#6a4030')
    },
  ],
  ['a wall of the same colour', 0, false, (context) => spot(context, '#e8b795', 40, 45, 99, 99)],
  ['a green face', 0, false, (context) => face(context, '#7fbf6a', '#305028')],
])('%s, rows at %i°: found is %s', (_, angleDeg, isFound, paint) => {
  const rows = painted(paint, angleDeg)
  const found = knownFaces(rows)
  const cells = found.length > 0 ? faceCells(rows, found) : null
  // Rows may slant, so a place on the cloth is first turned into one along the rows, then into a
  // cell.
  const at = (x: number, y: number) => {
    const place = rows.inRows(x, y)
    return cells?.[Math.floor(place.y / rows.rowMm) * rows.columns + Math.floor(place.x / rows.cellMm)]
  }
  expect(cells !== null).toBe(isFound)
  // The face's middle counts in full, and a place near the lower left corner not at all.
  if (isFound) expect([at(40, 45), at(5, 95)]).toEqual([1, 0])
})

it.each([
  ['as warm', '#e8b795', '#8a5a3c', 2],
  ['grey, as a suit with a tie', '#e8b795', '#a0a2a8', 1],
  ['as grey, in a black-and-white photo', '#c2bfbd', '#a0a0a0', 2],
])('beside a sure face, of one that is %s', (_, sure, skin, count) => {
  const rows = painted(
    (context) => {
      face(context, sure, '#6a4030')
      face(context, skin, '#2a1810', 120)
    },
    0,
    2 * WIDTH,
  )
  // The second face stands at 120, clear of the first at 40. A count of 1 means that grey beside
  // warm skin is dropped, though grey beside a nearly grey face stays.
  expect(knownFaces(rows)).toHaveLength(count)
})

it.each<[string, boolean, (context: SKRSContext2D) => void]>([
  [
    'half a face beside a post',
    true,
    (context) => {
      face(context, '#e8b795', '#6a4030')
      // Painted last, it hides the face from its middle at 40 to beyond its right edge.
      spot(context, '#201818', 60, 45, 20, 40)
    },
  ],
  [
    'a fence of its colour',
    false,
    (context) => {
      // Bars 4 wide with gaps of 4 show much skin colour but no parts of a face.
      for (let x = 10; x < WIDTH; x += 8) spot(context, '#e8b795', x, 50, 2, 40)
    },
  ],
])('%s is no known face, and may be one: %s', (_, isLikely, paint) => {
  const rows = painted(paint)
  // Neither may be known; only the half face must turn up among the faint ones.
  expect([knownFaces(rows).length, faintFaces(rows).length > 0]).toEqual([0, isLikely])
})
