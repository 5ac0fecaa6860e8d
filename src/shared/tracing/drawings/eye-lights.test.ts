/*
 * Round rings serve as pupil, light and hair, and the stitches that eyeLights makes of them are
 * counted. Order matters: the light looks for its pupil among the pieces before it and for cover
 * among those after it.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import { type DrawnPiece, eyeLights } from './eye-lights'

const circle = (radius: number, x = 50): Point[] =>
  Array.from({ length: 24 }, (_, i) => {
    const angle = (i / 24) * 2 * Math.PI
    return { x: x + radius * Math.cos(angle), y: 50 + radius * Math.sin(angle) }
  })
/**
 * With `traced` null even the pupil counts as a dot, but nothing lies beneath it, so it adds no
 * stitch.
 */
const piece = (hex: string, ring: readonly Point[]): DrawnPiece => ({ hex, rings: [ring], traced: null })

const light = piece('#ffffff', circle(2.5))
const pupil = piece('#000000', circle(8))

it.each<[string, readonly DrawnPiece[], number]>([
  ['is one short stitch on a small dark pupil', [pupil, light], 1],
  ['is none on what is hardly darker', [piece('#dddddd', circle(8)), light], 0],
  ['is none on a large dark area, as a star in the sky', [piece('#000000', circle(45)), light], 0],
  ['is none where hair lies over it', [pupil, light, piece('#553311', circle(10))], 0],
  [
    'is none among many dots',
    [pupil, ...Array.from({ length: 30 }, (_, i) => piece('#ffffff', circle(2.5, 40 + i)))],
    0,
  ],
])('the light in an eye %s', (_, pieces, count) => {
  expect(eyeLights(pieces)).toHaveLength(count)
})
