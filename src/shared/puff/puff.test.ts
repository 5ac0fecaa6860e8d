import { describe, expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { encodeSatinColumn } from '../document/satin-column'
import { defaultPuffAttributes, type PuffAttributes } from '../document/settings/puff-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { carriedPuff } from './carried'
import { puffChecks } from './checks'
import { puffEligibility } from './eligibility'
import { puffInstructions } from './instructions'
import { flatAfterPuff, foamStopIndex, puffLast, sewPuffLastOrder } from './order'

const satin = { ...defaultSewAttributes('straightBlock'), sewType: 'satin' as const }
const flat = (more: Partial<Shape> = {}) => sampleShape({ id: 'flat', ...more })
const puff = (more: Partial<Shape> = {}, settings: Partial<PuffAttributes> = {}) =>
  sampleShape({
    id: 'puff',
    sewAttributes: satin,
    puffAttributes: { ...defaultPuffAttributes(), ...settings },
    ...more,
  })
const unsewn = { ...satin, sewType: 'notSewn' as const }
const border = {
  enabled: true,
  sewType: 'satin' as const,
  density: 1.6,
  pullCompensation: 0,
}

it.each<[string, Partial<Shape>]>([
  ['open', { closed: false, manualStitches: true }],
  ['imported', { manualStitches: true }],
  ['ok', { type: 'satinColumn', sewAttributes: defaultSewAttributes('satinColumn') }],
  ['ok', { sewAttributes: satin }],
  ['notSatin', { type: 'curvedBlock' }],
  ['notSatin', { type: 'runningPattern', sewAttributes: satin }],
])('tells that an object is "%s" for puff', (eligibility, fields) =>
  expect(puffEligibility(sampleShape(fields))).toBe(eligibility),
)

describe('the order of foam and flat', () => {
  it.each<[string, Shape[], number]>([
    ['after the flat parts', [flat(), puff()], 1],
    ['not when the design is all puff', [puff(), puff()], -1],
    ['not when the first puff object says so', [flat(), puff({}, { foamStop: false }), puff()], -1],
    ['not after objects that sew nothing', [flat({ sewAttributes: unsewn }), puff()], -1],
  ])('stops for the foam %s', (_, shapes, index) => expect(foamStopIndex(shapes)).toBe(index))

  it('moves the puff behind everything flat', () => {
    const mixed = [flat({ id: 'a' }), puff({ id: 'b' }), flat({ id: 'c' })]
    expect(sewPuffLastOrder(mixed)).toEqual(['a', 'c', 'b'])
    const sorted = [flat(), puff()]
    expect(puffLast(sorted)).toBe(sorted)
  })

  it('finds what would sew through the foam, a border round an unsewn body included', () => {
    const shapes = [
      puff(),
      flat({ id: 'nothing', sewAttributes: unsewn }),
      flat({ id: 'border', sewAttributes: unsewn, borderAttributes: border }),
      flat({ id: 'open', closed: false }),
    ]
    expect(flatAfterPuff(shapes).map(({ id }) => id)).toEqual(['border'])
  })
})

describe('the foam instructions', () => {
  /** Steps of a hundred stitches; the machine waits for the foam before one of them. */
  const sewn = (puffFrom: number | undefined, foamStep?: number) => ({
    steps: [0, 100, 200].map((from, i) => ({
      ...{ color: '#000000', from, stitches: 100, firstBlock: i, blocks: 1 },
      ...(i + 1 === foamStep && { tasks: ['layFoam' as const] }),
    })),
    puffFrom,
  })

  it.each([
    [sewn(100, 2), 'The machine stops before colour step 2.'],
    [sewn(200), 'stop the machine yourself before colour step 3.'],
    [sewn(230), 'stop the machine yourself in colour step 3, when its flat part is sewn.'],
    [sewn(0), 'lay the foam over the area'],
  ])('name the colour step that the machine shows (%#)', (figures, text) => {
    expect(puffInstructions([puff()], figures)?.steps[0]).toContain(text)
  })

  it('sum up the foam', () => {
    const foams = [puff({}, { foamColor: '#AAbbcc' }), puff({}, { foamMm: 4, foamColor: '#aabbcc' })]
    expect(puffInstructions(foams, sewn(0))?.intro).toBe(
      '2 objects are sewn over 3 mm / 4 mm puff foam (#AABBCC).',
    )
    expect(puffInstructions([flat()], sewn(undefined))).toBeNull()
  })
})

it('carries puff onto the letters of a word that was rebuilt', () => {
  const letter = (glyphIndex: number, settings?: Partial<PuffAttributes>) =>
    puff({ glyphIndex, ...(settings ? {} : { puffAttributes: undefined }) }, settings)
  const fresh = [0, 1, 2].map((glyphIndex) => ({ ...letter(glyphIndex) }))
  const foams = (old: Shape[]) => carriedPuff(old, fresh).map((attributes) => attributes?.foamMm)
  expect(foams([letter(0, { foamMm: 5 }), letter(1, { foamMm: 4 })])).toEqual([5, 5, 5])
  expect(foams([letter(0), letter(2, { foamMm: 4 })])).toEqual([undefined, undefined, 4])
  expect(foams([letter(0)])).toEqual([undefined, undefined, undefined])
})

describe('the checks of a puff object', () => {
  const codes = (shape: Shape) => puffChecks(shape).map(({ code }) => code)
  const column = (width: number) => {
    const rail = (y: number) => [0, 50, 100].map((x) => ({ x, y }))
    return puff({ type: 'satinColumn', ...encodeSatinColumn(rail(0), rail(width)) })
  }
  const triangle = (height: number) => [
    { x: 0, y: 0 },
    { x: 60, y: 0 },
    { x: 30, y: height },
  ]

  it.each<[string, Shape, string[]]>([
    ['a narrow column', column(20), ['narrow']],
    ['a column of the least width', column(25), []],
    ['a wide column', column(101), ['wide']],
    [
      'a long stitch',
      puff({ points: square(120), sewAttributes: { ...satin, direction: 0 } }),
      ['wide', 'noCaps'],
    ],
    ['a region without a set direction', puff({ points: square(120) }), ['noCaps']],
    ['a sharp point', puff({ points: triangle(112) }), ['sharpPoint', 'noCaps']],
    [
      'a small counter',
      puff({ holes: [square(20, 5, 5).map(({ x, y }) => ({ x, y: y * 3 }))] }),
      ['smallCounter', 'noCaps'],
    ],
    ['a fill', flat(), ['notSatin']],
  ])('find %s', (_, shape, expected) => expect(codes(shape)).toEqual(expected))

  it('say how narrow', () =>
    expect(puffChecks(column(20))[0].message).toBe(
      'Narrowest part 2.0 mm: under 2.5 mm the foam tears out from under the satin',
    ))
})
