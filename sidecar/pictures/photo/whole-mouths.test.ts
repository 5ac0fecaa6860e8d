/*
 * Checks that wholeMouths sews lips and teeth in one thread each, or leaves them alone. An open
 * mouth is painted once and sewn with maps of differing certainty; closed mouths are painted anew
 * for each tone of lips and choice of threads.
 */
import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { LIPS, MIDDLE, PARTS } from './test-face'
import { colourAt, rowsOf } from './test-rows'
import { wholeMouths } from './whole-mouths'

const SKIN = { L: 75, a: 17, b: 18 }
const LIP = { L: 55, a: 35, b: 20 }
/** White, skin, red and black. */
const THREADS = ['#f4f4f4', '#dbb098', '#b8605c', '#101010'].map((rgb) =>
  sewnThread({ code: rgb, name: '', rgb }),
)

const isNear = (x: number, y: number, wide: number, high: number) =>
  Math.hypot((x - LIPS.x) / wide, (y - LIPS.y) / high) < 1
/**
 * Teeth lie within the ellipse of the lips, so both the photo and the map must ask for them first.
 */
const isTeeth = (x: number, y: number) => isNear(x, y, 4, 1.2)
const shines = (x: number, y: number) => Math.floor(x) === 30 && Math.floor(y) === 42
const photo = rowsOf(60, (x, y) => {
  if (isTeeth(x, y)) return { L: x < 30 ? 70 : 85, a: 5, b: 9 }
  if (shines(x, y)) return SKIN
  return isNear(x, y, 7, 3) ? LIP : SKIN
})
const [white, , red] = THREADS

function sewn(told: number) {
  const light = new Float32Array(photo.light.length)
  for (let cell = 0; cell < photo.inside.length; cell++) {
    const [x, y] = [(cell % 60) + 0.5, Math.floor(cell / 60) + 0.5]
    // Green holds the share of teeth and red that of lips. The shining cell gets neither, so it
    // can turn red only by being filled from the lips around it.
    if (isTeeth(x, y)) light[cell * 3 + 1] = told
    else if (isNear(x, y, 7, 3) && !shines(x, y)) light[cell * 3] = told
  }
  const skin = photo.inside.map((_, cell) => (Math.floor(cell / 60) < 35 ? 1 : 0))
  const face = { ...MIDDLE, height: 48, parts: PARTS }
  return wholeMouths(photo, photo, { ...photo, light }, [face], THREADS, Float32Array.from(skin)).photo
}

it.each([
  ['lips', 25, 42, red],
  ['a shining place on them', 30, 42, red],
  ['teeth in the shade', 28, 40, white],
])('sews %s with the thread of the whole', (_, x, y, thread) => {
  const { L, a } = colourAt(sewn(1), x, y)
  expect(L).toBeCloseTo(thread.lab.L, 0)
  expect(a).toBeCloseTo(thread.lab.a, 0)
})

// At a share of 0.2 no cell counts as lips or teeth, so not one value of the light may change.
it('leaves mouths as they are that nobody can tell', () => {
  expect(sewn(0.2).light).toEqual(photo.light)
})

const thread = (rgb: string) => sewnThread({ code: rgb, name: '', rgb })

// White is over 3 steps lighter than the skin thread, too light for lips. That leaves `near`,
// black, or falling back to the skin thread.
it.each([
  ['pale lips with the thread of skin rather than a dull one', { L: 56, a: 14, b: 16 }, '#8c6f5f', '#dbb098'],
  ['lips that no thread comes near with that of skin', { L: 56, a: 28, b: 16 }, '#405070', '#dbb098'],
  ['dark red lips with a much lighter red', { L: 40, a: 42, b: 28 }, '#c8605c', '#c8605c'],
])('sews %s', (_, tone, near, taken) => {
  const isLip = (x: number, y: number) => isNear(x, y, 7, 3)
  const closed = rowsOf(60, (x, y) => (isLip(x, y) ? tone : SKIN))
  const light = closed.light.map((_, i) => {
    const cell = Math.floor(i / 3)
    return i % 3 === 0 && isLip((cell % 60) + 0.5, Math.floor(cell / 60) + 0.5) ? 1 : 0
  })
  // Rows 0 to 34 count as skin, and their lighter half tells which thread is the usual one.
  const skin = Float32Array.from(closed.inside, (_, cell) => (cell < 35 * 60 ? 1 : 0))
  const threads = ['#f4f4f4', '#dbb098', near, '#101010'].map(thread)
  const face = { ...MIDDLE, height: 48, parts: PARTS }
  const { photo: whole } = wholeMouths(closed, closed, { ...closed, light }, [face], threads, skin)
  expect(colourAt(whole, 30, 42).L).toBeCloseTo(thread(taken).lab.L, 0)
})
