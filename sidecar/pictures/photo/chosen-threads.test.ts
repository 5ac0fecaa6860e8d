import { expect, it } from 'vitest'
import type { PhotoStitchRequest } from '../../../src/shared/photo-stitch/photo-stitch'
import { chosenThreads } from './chosen-threads'
import { rowsOf } from './test-rows'

const threads = ['#d7d7d7', '#c6c6c6', '#969696'].map((rgb) => ({ code: rgb, name: rgb, rgb }))
const isWall = (x: number) => x < 15
const photo = rowsOf(20, (x) => ({ L: isWall(x) ? 86 : 62, a: 0, b: 0 }))
const plain = Float32Array.from(photo.inside, (_, cell) => (isWall(cell % photo.columns) ? 1 : 0))

it.each([
  ['takes the tone of the plain wall that it sews', [], '#d7d7d7'],
  ['stays when the user keeps it', ['#c6c6c6'], '#c6c6c6'],
])('a thread between a wall and hair %s', (_, locked, code) => {
  const request = { chart: { id: '', threads }, thread_count: 1, locked, excluded: [] as string[] }
  const portrait = {
    faces: new Float32Array(plain.length),
    plain,
    areas: { ofCell: new Int32Array(), areas: [], neighbours: [] },
  }
  const chosen = chosenThreads(request as unknown as PhotoStitchRequest, photo, portrait)
  expect(chosen.map((thread) => thread.code)).toEqual([code])
})
