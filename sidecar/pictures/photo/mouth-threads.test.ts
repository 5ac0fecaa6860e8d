/*
 * Checks which threads mouthThreads gives up for lips and teeth on a small drawn photo. The chosen
 * threads differ from case to case, while the free ones, the photo and the kept black stay the
 * same.
 */
import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { mouthThreads } from './mouth-threads'
import { rowsOf } from './test-rows'

const thread = (rgb: string) => sewnThread({ code: rgb, name: '', rgb })
const [white, skin, lip, shirt, black, hair] = [
  '#f4f4f0',
  '#dbb098',
  '#b8605c',
  '#6080b0',
  '#101010',
  '#1c1614',
].map(thread)
const FREE = [white, skin, lip, shirt, black, hair]

/** Skin, a shirt and hair, and on the skin teeth above a lip. Their edges are told less surely. */
const isNear = (x: number, y: number, from: number, to: number, edge: number) =>
  x > 2 + edge && x < 6 - edge && y > from + edge && y < to - edge
const isTeeth = (x: number, y: number, edge = 0) => isNear(x, y, 8, 12, edge)
const isLip = (x: number, y: number, edge = 0) => isNear(x, y, 12, 15, edge)
const photo = rowsOf(30, (x, y) => {
  if (isTeeth(x, y)) return { L: 90, a: 1, b: 5 }
  return isLip(x, y) ? lip.lab : [skin, shirt, black][Math.floor(x / 10)].lab
})
/**
 * Three values for each cell: lips, teeth and a 0. The edge of 1 leaves two cells told as lips, at
 * (3.5, 13.5) and (4.5, 13.5), and four as teeth.
 */
const told = photo.light.map((_, i) => {
  const [x, y] = [(Math.floor(i / 3) % 30) + 0.5, Math.floor(i / 90) + 0.5]
  return [isLip, isTeeth][i % 3]?.(x, y, 1) ? 1 : 0
})
const counts = new Float32Array(photo.inside.length).fill(1)
const own = (...threads: (typeof white)[]) =>
  mouthThreads(threads, FREE, photo, { ...photo, light: told }, counts, [black])

it('gives lips a thread in place of one that others can stand in for', () => {
  const found = own(white, skin, shirt, black, hair)

  // White already serves the teeth, whose undefined entry toEqual passes over. Black is kept, so
  // hair, which is close to it, can go.
  expect(found.own).toEqual({ lips: lip })
  expect([...found.missed]).toEqual([hair])
})

it.each([
  ['another one', 'greyish', [thread('#d7ccc8')], false],
  ['that of lips', 'lost', [], true],
])('gives teeth a thread in place of %s when they would be %s', (_, __, near, isLips) => {
  // With no thread near the teeth, the first try, which holds lip back for the lips, finds none to
  // replace; the second may take lip.
  const { own: found, missed } = own(...near, skin, lip, shirt, black)

  expect(found).toEqual({ teeth: white })
  expect(missed.has(lip)).toBe(isLips)
})

it('leaves the threads as they are when they sew both', () => {
  expect(own(white, skin, lip, shirt, black).missed.size).toBe(0)
})
