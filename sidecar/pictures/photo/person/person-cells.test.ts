import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { srgbChannelToLinear } from '../../../../src/shared/threads/colour'
import { photoRows } from '../photo-rows'
import { personCells } from './person-cells'

const [WIDTH, HEIGHT] = [100, 100]
/** The crop reaches past the photo from here on. */
const PHOTO_END = 80

function drawPerson(context: SKRSContext2D) {
  const spot = (colour: string, x: number, y: number, across: number, down: number) => {
    context.fillStyle = colour
    context.beginPath()
    context.ellipse(x, y, across, down, 0, 0, 7)
    context.fill()
  }
  const [hair, skin, shirt, lips] = ['#3a2317', '#e8b795', '#3f5f9a', '#b5483f']
  spot(hair, 40, 36, 17, 21)
  spot(shirt, 40, 100, 32, 28)
  spot(skin, 40, 64, 6, 12)
  spot(skin, 40, 42, 13, 18)
  for (const x of [34.5, 45.5]) {
    spot(hair, x, 36, 3.5, 0.8)
    spot(hair, x, 39.5, 2.4, 1.2)
  }
  spot(hair, 40, 47, 2, 0.7)
  spot(lips, 40, 52, 4.5, 1.3)
}

it.each([0, 35])('tells a person from what is behind, in rows at %i°', (angleDeg) => {
  const context = createCanvas(WIDTH, HEIGHT).getContext('2d')
  const pixels = () => context.getImageData(0, 0, WIDTH, HEIGHT).data
  drawPerson(context)
  const person = pixels().filter((_, i) => i % 4 === 3)
  context.globalCompositeOperation = 'destination-over'
  context.fillStyle = '#a9b8b0'
  context.fillRect(0, 0, PHOTO_END, HEIGHT)
  const light = Float32Array.from(pixels(), (value, i) =>
    i % 4 === 3 ? value / 255 : srgbChannelToLinear(value),
  )
  const outline = [
    { x: 0, y: 0 },
    { x: WIDTH, y: 0 },
    { x: WIDTH, y: HEIGHT },
    { x: 0, y: HEIGHT },
  ]
  const rows = photoRows({ width: WIDTH, height: HEIGHT, light }, outline, {
    widthMm: WIDTH,
    heightMm: HEIGHT,
    angleDeg,
    rowMm: 0.5,
    cellMm: 0.5,
    isFeathered: false,
  })

  const cells = personCells(rows)
  const wrong = person.reduce((sum, share, pixel) => {
    const place = rows.inRows((pixel % WIDTH) + 0.5, Math.floor(pixel / WIDTH) + 0.5)
    const cell = Math.floor(place.y / rows.rowMm) * rows.columns + Math.floor(place.x / rows.cellMm)
    return sum + Math.abs(cells[cell] - share / 255)
  }, 0)
  expect(wrong / person.length).toBeLessThan(0.01)
})
