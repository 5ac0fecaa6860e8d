/*
 * Paints a portrait whose long hair borders face, wall and clothes, marks the face's cells as
 * skin, and samples single cells of what `hairCells` answers.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { hairCells } from './hair-cells'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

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
    // The face must come first, as the hair's ellipse covers much of it: at (30, 2) only the
    // hair's is still under 1.
    if (Math.hypot((x - 30) / 18, (y - 27) / 24) < 1) return skin
    if (Math.hypot((x - 30) / 25, (y - 25) / 24) < 1 && y < 30) return hair
    // It overlaps the cap above y = 30, so the hair is one piece, and it hangs past 56, where the
    // clothes begin.
    if (x > 47 && x < 55 && y >= 25 && y < 62) return hair
    return y > 56 ? clothes : ground
  })

it.each([
  ['blond hair before a beige wall', blond, beige, navy],
  ['black hair before a dark one', black, navy, beige],
])('finds long %s, and neither the face nor what lies round it', (_, hair, ground, clothes) => {
  const photo = portrait(hair, ground, clothes)
  // Indexes count from a cell's corner, so the centre (30, 27) becomes 29.5 and 26.5.
  const onFace = Float32Array.from(photo.inside, (_, cell) =>
    Math.hypot(((cell % SIZE) - 29.5) / 18, (Math.floor(cell / SIZE) - 26.5) / 24) < 1 ? 1 : 0,
  )

  const found = hairCells(photo, [face], onFace)

  const at = (x: number, y: number) => found[y * SIZE + x]
  expect({ crown: at(30, 2), side: at(51, 30), ends: at(51, 58) }).toEqual({ crown: 1, side: 1, ends: 1 })
  expect({ cheek: at(20, 34), chin: at(30, 48), wall: at(62, 12), shirt: at(20, 62) }).toEqual({
    cheek: 0,
    chin: 0,
    wall: 0,
    shirt: 0,
  })
})
