import { expect, it } from 'vitest'
import { evenGrounds, plainPlaces } from '../grounds/plain-places'
import { rowsOf } from '../test-rows'
import { chosenThread } from './chosen-threads'
import { rowThreads } from './row-threads'

it('sews the soft shades of a portrait’s ground without lone rows', () => {
  const threads = ['#e5e5e5', '#aeadad'].map((rgb) => chosenThread({ code: rgb, name: '', rgb }))
  const photo = rowsOf(60, (x) => ({ L: 84 + x / 20, a: 0, b: 0 }))
  const nowhere = new Float32Array(photo.inside.length)
  const darkCells = (plain: Float32Array | null) =>
    rowThreads(photo, threads, {
      calm: 1,
      focus: nowhere,
      people: plain && { person: nowhere, features: nowhere, plain },
      blendMm: 0.8,
      shortestRun: 4,
    }).filter((thread) => thread === 1).length
  expect(darkCells(null)).toBeGreaterThan(0)
  expect(darkCells(plainPlaces(photo))).toBe(0)
})

it('knows a plain ground up to the border of an oval', () => {
  const photo = rowsOf(30, () => ({ L: 80, a: 0, b: 0 }))
  const [inside, light] = [photo.inside.slice(), photo.light.slice()]
  for (let cell = 29; cell < inside.length; cell += 30) {
    inside[cell] = 0
    light.fill(0, cell * 3, cell * 3 + 3)
  }
  expect(plainPlaces({ ...photo, inside, light })[15 * 30 + 28]).toBe(1)
})

it('sews a portrait’s rough wall in one thread, though its colour is a little off', () => {
  const threads = ['#a5bcd2', '#7b9097'].map((rgb) => chosenThread({ code: rgb, name: '', rgb }))
  const photo = rowsOf(60, (x, y) => ({ L: 70 + 5 * Math.sin(7 * x + 3 * y * y), a: -6, b: -9 }))
  const plain = plainPlaces(photo)
  const person = new Float32Array(photo.inside.length)
  const people = { person, features: person, plain }
  const settings = { calm: 1, focus: person, people, blendMm: 0.8, shortestRun: 4 }
  expect(new Set(rowThreads(evenGrounds(photo, plain, person, person), threads, settings)).size).toBe(1)
})
