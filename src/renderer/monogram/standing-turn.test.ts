/*
 * Checks that the turn and the mirroring of a placed monogram can be read back from its shapes and
 * texts.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import { standingTurn } from './standing-turn'

/**
 * Right and then down, which is clockwise where y grows downwards. The reversed list below
 * therefore stands for a mirrored area.
 */
const clockwise = [
  { x: 0, y: 0 },
  { x: 10, y: 0 },
  { x: 10, y: 10 },
]
const part = (more: object) =>
  sampleShape({ groupId: 'mono', type: 'straightBlock', points: clockwise, ...more })

it('tells how all parts of a placed monogram were turned and mirrored', () => {
  const word = { id: 'mono-t1', rotateDeg: 90, mirrored: true }
  const letter = part({ textGroupId: 'mono-t1', type: 'satinColumn' })
  const turn = (shapes: ReturnType<typeof part>[], words: object[] = []) =>
    standingTurn('mono', { shapes, textObjects: words as never })

  // The shape of the other group is turned by 45 degrees, yet doesn't count.
  expect(turn([part({}), part({ groupId: 'other', rotationDeg: 45 })])).toEqual({
    degrees: 0,
    isMirrored: false,
  })
  expect(turn([part({ rotationDeg: 90 }), letter], [{ ...word, mirrored: false }])).toEqual({
    degrees: 90,
    isMirrored: false,
  })
  // With letters alone there is no area whose direction could tell, so the mirrored flag of the
  // text decides.
  expect(turn([letter], [word])).toEqual({ degrees: 90, isMirrored: true })
  expect(turn([part({ rotationDeg: 180, points: clockwise.toReversed() })])).toEqual({
    degrees: 180,
    isMirrored: true,
  })
  // A letter that was tilted by itself doesn't turn the rest.
  expect(turn([part({}), letter], [{ ...word, mirrored: false }]).degrees).toBe(0)
})
