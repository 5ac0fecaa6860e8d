import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { buildPaste } from '../document/edits/paste'
import type { Shape } from '../document/shape'
import { outgrownOutlines } from './outgrown'

const letter = (x: number, size = 100) =>
  sampleShape({ id: `letter-${x}`, textGroupId: 'word', points: square(size, x) })
const inGroup = (groupId: string, shapes: Shape[]) => shapes.map((shape) => ({ ...shape, groupId }))
const ring = (id: string, x: number, size: number, more: Partial<Shape> = {}) =>
  sampleShape({ id, points: square(size, x, (100 - size) / 2), ...more })

it.each<[string, Shape[], string[]]>([
  ['fits', [letter(0), letter(120), ring('smart-cutline-echo-1-0-0', -30, 280)], []],
  [
    'is too small for a longer word, and the one round it is not',
    [
      letter(0),
      letter(300),
      ring('smart-cutline-echo-1-0-0', -30, 280),
      ring('smart-cutline-echo-1-1-0', -60, 500),
    ],
    ['smart-cutline-echo-1-0-0'],
  ],
  [
    'has a contour for each letter',
    [
      letter(0),
      letter(300),
      ring('smart-cutline-echo-1-0-0', -30, 160),
      ring('smart-cutline-echo-1-0-1', 270, 160),
    ],
    [],
  ],
  ['a tip reaches over', [letter(65), ring('baste-1', -50, 200)], []],
  ['was left behind', [letter(130), ring('baste-1', -50, 200)], ['baste-1']],
  [
    'lies beside other objects',
    [letter(0), sampleShape({ points: square(90, 400) }), ring('baste-1', -50, 200)],
    [],
  ],
  ['is a mesh', [letter(0), letter(120), ring('autofix-1', -20, 140, { knockdown: true })], ['autofix-1']],
  [
    'is a border, and the word that it was made for is longer now',
    inGroup('smartgrp-1', [letter(0), letter(300), ring('smart-border-1-0', -30, 160)]),
    ['smart-border-1-0'],
  ],
  [
    'is a border, and another word was laid across it',
    [
      ...inGroup('smartgrp-1', [sampleShape({ points: square(100) }), ring('smart-border-1-0', -30, 160)]),
      letter(80),
    ],
    [],
  ],
  ['is a drawn area', [letter(0), letter(120), ring('shape-1', -20, 140)], []],
])('an outline that %s', (_, shapes, expected) => {
  expect(outgrownOutlines(shapes).map(({ id }) => id)).toEqual(expected)
})

it('an outline is told of in a copy, too', () => {
  const design = inGroup('smartgrp-1', [
    letter(0),
    ring('smart-cutline-echo-1-0-0', -30, 160),
    ring('smart-border-1-0', -30, 160),
  ])
  const { shapes } = buildPaste({ shapes: design, textObjects: [] }, 5, 1000, 0)
  const longer = { ...shapes[0], id: 'longer', points: square(100, 1300) }
  const words = [...design, ...shapes, longer].map((shape) =>
    shape === longer || shape === shapes[0] ? { ...shape, textGroupId: 'copy' } : shape,
  )
  expect(outgrownOutlines(words)).toEqual(shapes.slice(1))
})
