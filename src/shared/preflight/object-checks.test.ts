import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { shapeMoved } from '../document/edits/moved'
import { defaultPuffAttributes } from '../document/settings/puff-attributes'
import { defaultSewAttributes, type SewAttributes } from '../document/settings/sew-attributes'
import { checkObject } from './object-checks'

/** A block as it is drawn, pair by pair: the first and the last of its lines are its ends. */
function drawnBlock(widthMm: number, heightMm: number, sewType: SewAttributes['sewType']) {
  const top = [0, 5, 10].map((x) => ({ x: x * widthMm, y: 0 }))
  const low = top.map(({ x }) => ({ x, y: heightMm * 10 }))
  return sampleShape({
    points: [...top, ...low.toReversed()],
    directionLines: top.map((a, i) => ({ a, b: low[i] })),
    sewAttributes: {
      ...defaultSewAttributes(sewType === 'satin' ? 'satinColumn' : 'straightBlock'),
      sewType,
    },
  })
}

it.each([
  { widthMm: 23, heightMm: 7, sewType: 'fill', found: [] },
  { widthMm: 23, heightMm: 3.5, sewType: 'fill', found: [] },
  { widthMm: 23, heightMm: 3, sewType: 'fill', found: ['fill-rows-too-short'] },
  { widthMm: 23, heightMm: 2, sewType: 'satin', found: [] },
] as const)('finds the same in a block of $heightMm mm sewn $sewType wherever it lies', (block) => {
  const { widthMm, heightMm, sewType, found } = block
  let shape = drawnBlock(widthMm, heightMm, sewType)
  for (let step = 0; step < 50; step++) {
    expect(checkObject(shape).map(({ code }) => code)).toEqual(found)
    shape = shapeMoved(shape, 0.1, 1 / 3)
  }
})

it('finds no fault in settings that foam makes up for', () => {
  const { sewAttributes, ...bar } = drawnBlock(20, 0.5, 'satin')
  const thin = { ...bar, directionLines: [], sewAttributes: { ...sewAttributes, density: 1 } }
  expect(checkObject(thin).map(({ code }) => code)).toEqual(['fill-cannot-cover', 'satin-too-narrow'])
  const puffAttributes = { ...defaultPuffAttributes(), enabled: true, capEnds: true }
  expect(checkObject({ ...thin, puffAttributes })).toEqual([])
})
