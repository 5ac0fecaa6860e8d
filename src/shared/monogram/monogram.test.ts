/*
 * Takes a monogram from stored settings to the room its letters get, calling each step directly.
 * Raw values go through cleaning, hoops through the choice of a size, and default settings with a
 * few choices laid over them through resolving. The frame cases then measure outlines in
 * millimetres, with y growing downward. No case leaves state behind, so their order does not
 * matter.
 */
import { describe, expect, it } from 'vitest'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { ringContains, ringIsClockwise } from '../geometry/ring'
import { FRAME_SHAPE_IDS, FRAME_SHAPES, frameOutline } from './frames/frame-shapes'
import { boxInRing, letterBox } from './frames/letter-box'
import { resolveMonogram } from './resolved-monogram'
import { cleanMonogramSettings, defaultMonogramSettings } from './settings'
import { coverWidthMm, largestSize, monogramSizeBox } from './sizes'
import { LAYOUT_LETTERS } from './template'
import { MONOGRAM_TEMPLATES } from './templates'

const font = { family: 'Serif', path: '/fonts/serif.ttf', faceIndex: 2 }

describe('settings from outside', () => {
  it.each([
    null,
    7,
    'ring',
    [],
    {},
    { templateId: 'gone', size: 'huge', widthMm: Number.NaN, colors: 'red' },
  ])('are those of the default template when they are %j', (raw) =>
    expect(cleanMonogramSettings(raw)).toEqual(defaultMonogramSettings('ring')),
  )

  it('keep what is valid, and drop the rest piece by piece', () => {
    // The cleaned font loses `style`, and `nameFont` becomes null for want of a path. An empty
    // text is still a text, so it does not bring back the sample. The width of 500 stays, since
    // only `monogramSizeBox` limits it. '#123' fails because a colour needs six digits, and
    // `cloth` is no part of a monogram.
    const cleaned = cleanMonogramSettings({
      templateId: 'banner',
      initials: '',
      name: 'Zoë',
      letterFont: { ...font, style: 'Bold' },
      nameFont: { family: 'Serif' },
      frameShape: 'toString',
      frameStyle: 'applique',
      size: 'custom',
      widthMm: 500,
      colors: { letters: '#AbCdEf', frame: 'red', name: '#123', cloth: '#ffffff' },
    })
    expect(cleaned).toEqual({
      templateId: 'banner',
      initials: '',
      name: 'Zoë',
      letterFont: font,
      nameFont: null,
      frameShape: null,
      frameStyle: 'applique',
      size: 'custom',
      widthMm: 500,
      colors: { letters: '#AbCdEf' },
    })
  })
})

// A preset needs 8 mm more than its box both ways: 5x7 asks for 122 × 173, so 180 × 130 falls back
// to 4x4. The typed width is the smaller side less 6, held to at least 40: a hoop of 40 gives 34,
// hence 40.
it.each([
  [100, 100, '4x4', 94],
  [130, 180, '5x7', 124],
  [180, 130, '4x4', 124],
  [200, 200, '5x7', 194],
  [360, 200, '5x7', 194],
  [160, 260, '6x10', 154],
  [130, 60, 'custom', 54],
  [40, 40, 'custom', 40],
])('a hoop of %i × %i mm takes a monogram of size %s', (width, height, size, widthMm) =>
  expect(largestSize({ width, height })).toEqual({ size, widthMm }),
)

describe('a template with the choices of the user', () => {
  const resolved = (templateId: string, choices: object) =>
    resolveMonogram({ ...defaultMonogramSettings(templateId), ...choices })

  // Signs are filtered out before the count is cut, so the point and the dash use up no place. E
  // with a separate accent is joined into one character first.
  it.each([
    ['ring', 'A.b-Ç𝒜D', ['A', 'b', 'Ç']],
    ['initial', 'AB', ['A']],
    ['initial', 'E\u0301', ['É']],
    ['namePlate', 'AB', []],
  ])('%s sews of "%s" the letters %j', (id, initials, sewn) =>
    expect(resolved(id, { initials }).initials).toEqual(sewn),
  )

  it('keeps the proportions of its own frame only', () => {
    expect(resolved('scallop', { frameShape: 'scallop' }).frame?.params?.lobes).toBe(16)
    // `toEqual` ignores undefined keys but no others, so this fails if the plaque's own params or
    // aspect come along to the oval.
    expect(resolved('plaque', { frameShape: 'oval' }).frame).toEqual({ shape: 'oval', style: 'satin' })
    const withoutFrame = resolved('ring', { frameShape: 'none' })
    expect([withoutFrame.frame, withoutFrame.letters.scale]).toEqual([null, 0.92])
    const fabric = resolved('dottedRing', { frameStyle: 'applique' }).frame
    expect(fabric).toMatchObject({ style: 'applique', beads: false, innerRing: false })
  })

  it('has as many sample letters as it sews, and a sample name where it sews one', () => {
    expect(new Set(MONOGRAM_TEMPLATES.map(({ id }) => id)).size).toBe(MONOGRAM_TEMPLATES.length)
    for (const { id, letters, name, sample } of MONOGRAM_TEMPLATES) {
      expect([id, sample.initials.length]).toEqual([id, LAYOUT_LETTERS[letters.layout]])
      expect([id, !!sample.name]).toEqual([id, !!name])
    }
  })

  // 0 counts as no width and becomes 100, while 20 is raised to the minimum of 40. The height is
  // 1.6 times the limited width.
  it.each([
    [500, { w: 300, h: 480 }],
    [0, { w: 100, h: 160 }],
    [20, { w: 40, h: 64 }],
  ])('a width of %d mm fills %j', (width, box) => expect(monogramSizeBox('custom', width)).toEqual(box))

  // 114 gives 3.2 + 25 / 51, about 3.69, trimmed to 3.7. The sides 40 and 300 run into the limits
  // of 2.5 and 4.5.
  it('covers larger frames with wider satin', () =>
    expect([40, 89, 114, 140, 300].map(coverWidthMm)).toEqual([2.5, 3.2, 3.7, 4.2, 4.5]))
})

describe('frames', () => {
  it.each(FRAME_SHAPE_IDS)('%s fills its box, runs clockwise and has its letters inside', (shape) => {
    const h = 100 / FRAME_SHAPES[shape].aspect
    const { ring, letterCentre } = frameOutline(shape, 100, h)
    const box = pointsBox(ring)!
    expect(boxWidth(box)).toBeCloseTo(100, 1)
    if (shape !== 'banner') expect(boxHeight(box)).toBeCloseTo(h, 6)
    expect(box.minX + box.maxX).toBeCloseTo(0, 6)
    // Opposite edges that add up to zero put the box's middle on the origin.
    expect(box.minY + box.maxY).toBeCloseTo(0, 6)
    expect(ringIsClockwise(ring)).toBe(true)
    expect(ringContains(ring, letterCentre)).toBe(true)
  })

  it.each([
    ['shield', -0.12],
    ['bubble', -0.1],
    ['heart', -0.0878],
    ['star', 0.0528],
  ] as const)('the letters of a %s stand off its middle', (shape, share) =>
    expect(frameOutline(shape, 100, 100).letterCentre.y).toBeCloseTo(100 * share, 1),
  )

  it('lets letters move only for more room than they can use', () => {
    // The corners come out as (-50, 50), (-50, -50), (50, -50), (50, 50), which is clockwise with
    // y downward.
    const square = [-50, 50].flatMap((x) => [x, -x].map((y) => ({ x, y: -y })))
    expect(boxInRing(square, { x: 0, y: 0 }, 2, 10).w).toBeCloseTo(80, 1)
    // The centre is 5 from the lower edge, less than the margin of 10, so no height is left.
    expect(boxInRing(square, { x: 0, y: 45 }, 2, 10).h).toBe(0)

    const outline = frameOutline('shield', 84, 100)
    const room = { outline, aspect: 1.5, margin: 5, slide: 12 }
    const wide = letterBox({ ...room, highest: 100 })
    expect(wide.centre.y).toBeLessThan(outline.letterCentre.y)
    expect(letterBox({ ...room, highest: 20 })).toMatchObject({ h: 20, centre: outline.letterCentre })
  })
})
