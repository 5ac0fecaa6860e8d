/*
 * Logos, signs and letters are drawn with the canvas's own shadows, blurs and gradients, then
 * given to withoutSoftShadow. Where a shadow or glow should go, the result is compared with the
 * same drawing made without it. Where nothing should change, the very same object must come back,
 * since the function copies a picture only when it clears something.
 */
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import type { Picture } from '../../picture-file'
import { withoutSoftShadow } from './soft-shadow'

const SIDE = 400

/**
 * Without a page colour the canvas stays clear, unless the drawing covers it.
 */
function pictureOf(page: string | null, draw: (context: SKRSContext2D) => void): Picture {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  if (page) {
    context.fillStyle = page
    context.fillRect(0, 0, SIDE, SIDE)
  }
  draw(context)
  const size = { width: SIDE, height: SIDE }
  const pixels = new Uint8ClampedArray(context.getImageData(0, 0, SIDE, SIDE).data)
  const view = { left: 0, top: 0, ...size }
  return { key: '', ...size, view, raster: { ...size, pixels }, isJpeg: false, compression: null }
}

interface Effect {
  readonly ink: string
  readonly blur: number
  readonly off: number
}

function drawLogo(context: SKRSContext2D, { ink, blur, off }: Effect) {
  context.shadowColor = ink
  context.shadowBlur = blur
  context.shadowOffsetX = off
  context.shadowOffsetY = off
  context.fillStyle = '#205090'
  context.fillRect(100, 100, 200, 200)
  // The context keeps its shadow settings, so without this whatever is drawn after the logo would
  // cast a shadow too.
  context.shadowColor = 'transparent'
}

const logo = (page: string | null, effect: Effect, filter = 'none'): Picture =>
  pictureOf(page, (context) => {
    context.filter = filter
    drawLogo(context, effect)
  })

const SHADOW = { ink: '#00000090', blur: 24, off: 10 }
const GLOW = { ink: '#ffd040', blur: 40, off: 0 }

it.each([
  ['a shadow on white', '#ffffff', SHADOW],
  ['a shadow on a clear ground', null, SHADOW],
  ['a glow on white', '#ffffff', GLOW],
  ['a glow on black', '#101010', GLOW],
])('shows the page in place of %s', (_, page, effect) => {
  const { pixels } = withoutSoftShadow(logo(page, effect)).raster
  const bare = logo(page, { ...effect, ink: 'transparent' }).raster.pixels
  // Pixels within 5 levels of the page count as page already and aren't repainted, so a trace that
  // faint may remain.
  expect(pixels.every((level, at) => Math.abs(level - bare[at]) <= 5)).toBe(true)
})

it.each([
  ['a flat shape of the same grey', { ink: '#00000090', blur: 0, off: 20 }, 'none'],
  ['a blurred logo', { ink: 'transparent', blur: 0, off: 0 }, 'blur(4px)'],
])('keeps %s', (_, effect, filter) => {
  const drawn = logo('#ffffff', effect, filter)
  expect(withoutSoftShadow(drawn) === drawn).toBe(true)
})

it.each([
  [
    'the white tubes of a neon sign with the colour that shines round them',
    '#101018',
    (context: SKRSContext2D) => {
      context.shadowColor = '#ff20c0'
      context.shadowBlur = 30
      context.strokeStyle = '#ffffff'
      // At 14 pixels wide, the tube is still white three pixels in from its edge, where the glow's
      // neighbour is tested.
      context.lineWidth = 14
      context.strokeRect(100, 100, 200, 200)
    },
  ],
  [
    'a soft patch of colour behind a name',
    '#ffffff',
    (context: SKRSContext2D) => {
      // The patch reaches 180 pixels out, so much of it is further from the letters than a shadow
      // may be: 0.09 of 400, or 36 pixels.
      const patch = context.createRadialGradient(200, 200, 10, 200, 200, 180)
      patch.addColorStop(0, '#60b0f0')
      patch.addColorStop(1, '#60b0f000')
      context.fillStyle = patch
      context.fillRect(0, 0, SIDE, SIDE)
      context.fillStyle = '#203040'
      for (let left = 50; left < 350; left += 40) context.fillRect(left, 170, 20, 60)
    },
  ],
])('keeps %s', (_, page, draw) => {
  const drawn = pictureOf(page, draw)
  expect(withoutSoftShadow(drawn) === drawn).toBe(true)
})

it('keeps small letters in a grey that the shadow has, too', () => {
  // The upper row lies on the logo, the lower one on the page below it. Each letter has 100
  // pixels, few enough for a pocket of shadow, so only its single shade keeps it.
  const places = [120, 150, 180, 210].flatMap((left) => [
    [left, 230],
    [left, 360],
  ])
  const written = pictureOf('#ffffff', (context) => {
    drawLogo(context, SHADOW)
    context.fillStyle = '#b0b0b0'
    for (const [left, top] of places) context.fillRect(left, top, 5, 20)
  })
  const { pixels } = withoutSoftShadow(written).raster
  expect(places.map(([left, top]) => pixels[((top + 9) * SIDE + left + 2) * 4])).toEqual(
    places.map(() => 0xb0),
  )
  // Five pixels below the logo the shadow must be gone, or the letters would be kept merely
  // because nothing was cleared.
  expect(pixels[(305 * SIDE + 200) * 4]).toBe(255)
})

it('keeps the pale tip of a cane, though its soft edge rises slowly in places', () => {
  // Drawn three times too large and then reduced, the slanted cane gets edges blended over several
  // pixels.
  const large = createCanvas(3 * SIDE, 3 * SIDE).getContext('2d')
  large.fillStyle = '#ffffff'
  large.fillRect(0, 0, 3 * SIDE, 3 * SIDE)
  large.translate(600, 600)
  large.rotate(0.35)
  large.fillStyle = '#ff3060'
  large.fillRect(-300, -24, 300, 48)
  // This grey is 44 levels from white: dark enough for a shadow, at 32, yet within the 60 of RIM.
  large.fillStyle = '#d3d3d3'
  large.fillRect(0, -24, 180, 48)
  const cane = pictureOf(null, (context) => {
    context.imageSmoothingQuality = 'high'
    context.drawImage(large.canvas, 0, 0, SIDE, SIDE)
  })
  expect(withoutSoftShadow(cane) === cane).toBe(true)
})
