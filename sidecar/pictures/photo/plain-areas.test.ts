/*
 * Takes a small made-up photo through plainAreas and sewnAreas, to check that slow shading stays
 * one area while a slight change of hue starts another.
 */
import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { plainAreas, sewnAreas } from './plain-areas'
import { rowsOf } from './test-rows'

it('sews a softly lit wall in one thread, and a shirt of nearly its colour in another', () => {
  const isShirt = (y: number) => y > 40
  const photo = rowsOf(60, (x, y) => ({ L: isShirt(y) ? 78 : 70 + x / 3, a: 0, b: isShirt(y) ? -10 : 0 }))
  const plain = plainAreas(photo, new Float32Array(photo.inside.length))
  const threads = ['#c9c9c9', '#b6bac6', '#8d8d8d'].map((rgb) => sewnThread({ code: rgb, name: '', rgb }))
  // Areas come from the largest to the smallest, so the wall's thread is first; no area takes the
  // darkest grey.
  expect(sewnAreas(plain, threads).map(({ thread }) => thread.code)).toEqual(['#c9c9c9', '#b6bac6'])
})
