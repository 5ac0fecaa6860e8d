/*
 * Paints a portrait with a face, a cap of hair, a strand down one side, clothes and a ground, and
 * looks up which places count as person. Hair and skin spread from crown and cheeks against the
 * ground from the upper edges, so each case makes another pair of colours hard to tell apart.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { MIDDLE, PARTS } from '../test-face'
import { rowsOf } from '../test-rows'
import { personCells } from './person-cells'

const SIZE = 70
const skin = { L: 72, a: 14, b: 20 }
const blond = { L: 68, a: 6, b: 32 }
const black = { L: 14, a: 1, b: 1 }
const beige = { L: 82, a: 1, b: 8 }
const navy = { L: 24, a: 4, b: -18 }
const face = { ...MIDDLE, height: 48, parts: PARTS }

/** Long hair falls to the shoulders on one side of the face. */
const portrait = (hair: Lab, ground: Lab, clothes: Lab) =>
  rowsOf(SIZE, (x, y) => {
    if (Math.hypot((x - 30) / 18, (y - 27) / 24) < 1) return skin
    if (Math.hypot((x - 30) / 25, (y - 25) / 24) < 1 && y < 30) return hair
    // The strand begins within the cap of hair, as hair spreads only from neighbour to neighbour.
    // It ends below the top of the clothes, so that its ends have to be told from them.
    if (x > 47 && x < 55 && y >= 25 && y < 62) return hair
    return y > 56 ? clothes : ground
  })

// In the last case the upper edges are like skin, so the ground has to start from those far to the
// sides.
it.each([
  ['blond hair before a beige wall', blond, beige, navy],
  ['black hair before a dark one', black, navy, beige],
  ['black hair before one in the skin’s tone', black, { L: 74, a: 13, b: 19 }, navy],
])('tells skin and %s from what lies round them', (_, hair, ground, clothes) => {
  const person = personCells(portrait(hair, ground, clothes), [face])

  const at = (x: number, y: number) => person[y * SIZE + x] > 0.5
  expect({
    crown: at(30, 3),
    side: at(51, 30),
    ends: at(51, 58),
    cheek: at(20, 34),
    chin: at(30, 48),
  }).toEqual({ crown: true, side: true, ends: true, cheek: true, chin: true })
  expect({ wall: at(62, 12), shirt: at(20, 62) }).toEqual({ wall: false, shirt: false })
})

it('tells them by where the parts of a face seem to be when they can’t be told', () => {
  const photo = portrait(black, beige, navy)
  // `seeming` counts only where `parts` is null. The same points must then give exactly the same
  // cells.
  const person = personCells(photo, [{ ...face, parts: null, seeming: PARTS }])
  expect(person).toEqual(personCells(photo, [face]))
})
