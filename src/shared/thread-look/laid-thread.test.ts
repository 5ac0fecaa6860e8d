import { expect, it } from 'vitest'
import { THREAD_WIDTH_BODY } from '../threads/thread-width'
import { LIES, layThread, STITCH } from './laid-thread'
import type { Laid } from './thread-run'

type Points = [x: number, y: number][]

const rows = (places: number[], first: number, count: number): Points =>
  Array.from({ length: count }, (_, row) => {
    const points = places.map((x): Points[0] => [x, (first + row) * 2.4])
    return row % 2 ? points.reverse() : points
  }).flat()

/** For each stitch from one needle point on, whether it lies free on the cloth. */
function freeFrom(points: Points, first: number, laid?: Laid): boolean[] {
  const needles = Float64Array.from(points.flat())
  const [stitches] = layThread([{ needles, first: 0, width: THREAD_WIDTH_BODY, foamMm: 0, laid }])
  const needlesLaid = Array.from(stitches.filter((_, i) => i % STITCH.fields === STITCH.needle))
  return needlesLaid.flatMap((needle, i) =>
    needle > first ? [stitches[i * STITCH.fields + STITCH.lies] !== LIES.inFill] : [],
  )
}

/** Two parts with a seam between them, and the way back to where it begins. */
const fill: Points = [...rows([0, 35, 70, 105], 0, 20), ...rows([0, 35, 70, 105], 21, 20), [-5, 75], [-5, 50]]

it.each<[string, Points, boolean]>([
  [
    'in the seam of a fill',
    [
      [10, 49.2],
      [40, 49.2],
      [70, 49.2],
      [100, 49.2],
    ],
    false,
  ],
  [
    'across a fill',
    [
      [10, 10],
      [30, 30],
      [50, 50],
      [70, 70],
    ],
    true,
  ],
])('knows a travel %s', (_name, travel, isFree) => {
  expect(new Set(freeFrom([...fill, ...travel], fill.length))).toEqual(new Set([isFree]))
})

it.each([20, 8])('lays rows of a fill that are %i long as flat as its long ones', (length) => {
  const narrow = Array.from({ length: 20 }, (_, i): Points[0] => [i % 2 ? length : 0, i * 2.4])
  expect(([undefined, 'rows'] as const).map((laid) => freeFrom(narrow, 0, laid)[4])).toEqual([true, false])
})

it('lays a row flat that a short slanting step leads into', () => {
  const zigzag = Array.from({ length: 20 }, (_, i): Points[0] => [i % 2 ? 38 : 0, i * 2.4])
  zigzag.splice(10, 0, [32, 9 * 2.4 + 2.2])
  expect(new Set(freeFrom(zigzag, 0, 'rows'))).toEqual(new Set([false]))
})

it('lays a satin in one way, where it is narrow and where its stitches are split', () => {
  const widening = Array.from({ length: 40 }, (_, i): Points => {
    const places = [0, 35, 70, 105].slice(0, 1 + Math.ceil((i + 1) / 13)).map((x): Points[0] => [x, i * 1.7])
    return i % 2 ? places.reverse() : places
  }).flat()
  expect(new Set(freeFrom(widening, 0, 'satin'))).toEqual(new Set([true]))
})

it('a line of three threads is broader than a single one, and stands out of what it lies on', () => {
  const lastOf = (places: number[]) => {
    const needles = Float64Array.from(places.flatMap((x) => [x, 0]))
    const [stitches] = layThread([{ needles, first: 0, width: THREAD_WIDTH_BODY, foamMm: 0, laid: 'line' }])
    return stitches.subarray(-STITCH.fields)
  }
  const [single, threefold] = [lastOf([0, 10, 20]), lastOf([0, 10, 0, 10, 20, 10, 20])]
  expect(threefold[STITCH.radius]).toBeGreaterThan(1.4 * single[STITCH.radius])
  expect(threefold[STITCH.height]).toBeGreaterThan(single[STITCH.height])
})
