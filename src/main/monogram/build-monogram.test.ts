/*
 * Runs the monogram builder from settings to finished shapes, with letters that are plain bars, so
 * that sizes can be worked out by hand and no font is read. The helper `build` cleans the settings
 * and lays the result round one fixed centre; tests then pick shapes by name or by the word they
 * belong to. Coordinates of shapes are in document units, ten to a millimetre, while widthMm,
 * heightMm and arcs are in millimetres. The last block adds simple thread round the outlines,
 * because a typed width is measured on the thread.
 */
import { describe, expect, it } from 'vitest'
import { isAppliqueShape, type Shape } from '../../shared/document/shape'
import {
  type Box,
  boxCentre,
  boxContainsBox,
  boxHeight,
  boxUnion,
  boxWidth,
  pointsBox,
} from '../../shared/geometry/box'
import { segmentDistance } from '../../shared/geometry/segment'
import { cleanMonogramSettings } from '../../shared/monogram/settings'
import { MONOGRAM_TEMPLATES } from '../../shared/monogram/templates'
import { buildMonogram } from './build-monogram'
import type { LetterSource } from './builder'
import { composedLetters } from './composed-letters'
import { monogramGrowth } from './growth'
import { sewnSize, sizedMonogram } from './sized-monogram'

/**
 * Every letter is a bar, 0.7 em high and half an em wide; a "q" has a tail of 0.2 em. Under 6 mm they stand further apart.
 * No face has a "ß".
 */
const bars: LetterSource = {
  // Fails only when no letter is left: "Aß" would give the A alone, without an error.
  async word(id, settings) {
    const chars = [...settings.text].filter((char) => char !== 'ß')
    if (!chars.length) return { ok: false, error: 'No ß.', missingChars: ['ß'] }
    const em = settings.heightMm * 10
    // The gap does not shrink with the letters. An em of 100 units gives steps of 60 and gaps of
    // 10; an em of 40 gives steps of 24 + 6 = 30 and, with letters 20 wide, gaps of 10 again. So
    // half the height is not half the width.
    const step = 0.6 * em + 0.3 * Math.max(0, 60 - em)
    const shapes = chars.map((char, i) => {
      // The baseline is at 0 and y grows downwards: with an em of 100 the top is at -70, and the
      // tail of a "q" ends at 20.
      const [left, top, foot] = [step * i, -0.7 * em, char === 'q' ? 0.2 * em : 0]
      return {
        id: `${id}-g${i}`,
        type: 'runningPattern' as const,
        points: [
          { x: left, y: top },
          { x: left + 0.5 * em, y: top },
          { x: left + 0.5 * em, y: foot },
        ],
        color: settings.color,
        sewAttributes: {} as Shape['sewAttributes'],
        borderAttributes: null,
        needlePoints: true,
        stitchLeadKind: 'trim' as const,
        lockOnStitch: true,
      }
    })
    return { ok: true, word: { ...settings, id }, shapes, carets: [], belowMinHeight: em < 40 }
  },
  // The asked height is that of the em, not of the ink: 80 mm give a bar of 40 by 56 mm.
  async boldLetter({ char, height_mm: heightMm, stroke_mm: strokeMm, band }) {
    const [w, h] = [0.5 * heightMm, 0.7 * heightMm]
    const bar = (top: number, foot: number) => [
      [0, top] as const,
      [w, top] as const,
      [w, foot] as const,
      [0, foot] as const,
    ]
    // Has to lie inside the bar to be nested as a hole. With an em of 80 and a stroke of 16 its
    // corners are (4, 7), (4, 14) and (8, 14), in a bar of 40 by 56.
    const counter = [
      [strokeMm / 4, h / 8] as const,
      [strokeMm / 4, h / 4] as const,
      [strokeMm / 2, h / 4] as const,
    ]
    // No stroke_mm is given back, so the builder takes the first drawing and does not ask for a
    // second one. With a band the pieces count instead of the contours, and they have no counter.
    return {
      missing: char === 'ß',
      bbox: [0, 0, w, h],
      contours: [bar(0, h), counter],
      ...(band && { pieces: [[bar(0, band.y0)], [bar(band.y1, h)]] }),
      crowded: false,
    }
  },
}

const centre = { x: 500, y: 700 }
/**
 * The choices come last, so a test can also replace the size.
 */
const build = (templateId: string, choices: object = {}) =>
  buildMonogram(
    cleanMonogramSettings({ templateId, size: '4x4', ...choices }),
    { groupId: 'mono', centre },
    bars,
  )

/**
 * Needs at least one shape: the union of no boxes is null, which the `!` hides.
 */
const boxOf = (shapes: readonly Shape[]): Box => boxUnion(shapes.map(({ points }) => pointsBox(points)))!
const named = (shapes: readonly Shape[], name: RegExp) =>
  shapes.filter((shape) => name.test(shape.name ?? ''))
/**
 * Letters carry the id of their word; frames, bars and leaves have none.
 */
const wordsOf = (shapes: readonly Shape[]) => shapes.filter(({ textGroupId }) => textGroupId)

describe.each(MONOGRAM_TEMPLATES.map(({ id }) => id))('%s', (id) => {
  it('is one group of finished objects round the place asked for, within its room', async () => {
    const { shapes, textObjects, record, widthMm, heightMm, notes } = await build(id)
    // The default settings of a template must fit without any remark to the user.
    expect(notes).toEqual([])
    expect(shapes.every(({ closed, groupId }) => closed && groupId === 'mono')).toBe(true)
    expect(new Set(shapes.map((shape) => shape.id)).size).toBe(shapes.length)
    expect(new Set(wordsOf(shapes).map(({ textGroupId }) => textGroupId))).toEqual(
      new Set(textObjects.map((word) => word.id)),
    )
    expect(record).toMatchObject({ groupId: 'mono', settings: { templateId: id } })
    const box = boxOf(shapes)
    expect(boxCentre(box).x).toBeCloseTo(centre.x, 6)
    expect(boxCentre(box).y).toBeCloseTo(centre.y, 6)
    // With 0 digits closeTo accepts a difference of less than half a millimetre.
    expect([boxWidth(box) / 10, boxHeight(box) / 10]).toEqual([
      expect.closeTo(widthMm, 0),
      expect.closeTo(heightMm, 0),
    ])
    expect(Math.max(widthMm, heightMm)).toBeLessThan(96)
  })
})

describe('letters', () => {
  it('stay clear of their frame, whatever its shape', async () => {
    for (const frameShape of ['circle', 'oval', 'scallop', 'diamond', 'shield', 'heart', 'star', 'bubble']) {
      const { shapes } = await build('ring', { frameShape, initials: 'AqM' })
      const [{ points: ring }] = named(shapes, /frame/)
      // Measures from each letter corner to each side of the frame. For i = 0, `ring.at(-1)` is
      // the last point, so the side that closes the outline counts too.
      const gaps = wordsOf(shapes).flatMap(({ points }) =>
        points.map((point) => Math.min(...ring.map((at, i) => segmentDistance(ring.at(i - 1)!, at, point)))),
      )
      // 30 units are 3 mm. The shape's name is compared along with the result so that a failure
      // tells which frame it was.
      expect([frameShape, Math.min(...gaps) > 30]).toEqual([frameShape, true])
      // A distance is the same inside and outside, so the boxes must show that the letters are
      // within.
      expect(boxContainsBox(boxOf(named(shapes, /frame/)), boxOf(wordsOf(shapes)))).toBe(true)
    }
  })

  it('sews the main one of three last, and keeps what a face of running stitches says', async () => {
    const { shapes, textObjects } = await build('classic', { initials: 'ABC' })
    expect(textObjects.map(({ text }) => text)).toEqual(['A', 'C', 'B'])
    // These values come from the letter source and must survive the making of the finished shape.
    expect(shapes[0]).toMatchObject({ needlePoints: true, stitchLeadKind: 'trim', lockOnStitch: true })
  })

  it('tells of the letters that a face lacks in the order in which they were typed', async () => {
    const word: LetterSource['word'] = async (_, { text }) => {
      // The first letter answers after the second, so notes made as the answers arrive would be in
      // the wrong order.
      if (text === 'Ж') await new Promise((resolve) => setTimeout(resolve, 5))
      return { ok: false, error: '', missingChars: [text] }
    }
    const settings = cleanMonogramSettings({ templateId: 'classic', initials: 'ЖД' })
    const { notes } = await buildMonogram(settings, { groupId: 'mono', centre }, { ...bars, word })
    expect(notes).toEqual(['QDL-Formal has no "Ж".', 'QDL-Formal has no "Д".'])
  })

  it('has a tail hang below the others', async () => {
    const { shapes } = await build('classic', { initials: 'AqC' })
    // The main letter is sewn last, so the "q" typed in the middle is the third word.
    const [a, c, q] = wordsOf(shapes).map(({ points }) => pointsBox(points)!)
    expect(boxCentre(a).y).toBeCloseTo(boxCentre(c).y, 6)
    expect(boxCentre(q).y).toBeGreaterThan(boxCentre(a).y + 10)
  })

  // In 'trio' the middles are level: the main letter's baseline is at 5 and the small one's foot
  // at 3, so with the gap of 1 it fits above the tail and moves in by 2: 6 + 1 + 12 + 1 - 2 + 6 =
  // 24. In 'trioEven' both stand on 0, nothing fits, and the width stays 26.
  it('lets a tail run under a smaller letter, but into none on the same baseline', () => {
    const small = { w: 6, h: 6, ascent: 6, descent: 0, tail: 0 }
    const main = { w: 12, h: 13, ascent: 10, descent: 3, tail: 2 }
    const width = (layout: 'trio' | 'trioEven') => composedLetters(layout, [small, main, small], 1).w
    expect([width('trio'), width('trioEven')]).toEqual([24, 26])
  })

  it('leaves out what the face does not have, and says so', async () => {
    const note = 'QDL-Formal has no "ß".'
    const ring = await build('ring', { initials: 'AßC' })
    expect([ring.notes, ring.textObjects.map(({ text }) => text)]).toEqual([[note], ['A', 'C']])
    const unknown = await build('appLetter', { initials: 'ß', name: 'Anna' })
    expect(unknown).toMatchObject({ shapes: [], notes: ['QDL-Sport has no "ß".'] })
    // Nothing was typed, so there is nothing to tell either.
    expect(await build('initial', { initials: '' })).toMatchObject({ shapes: [], notes: [] })
    // The astronaut is several code points joined to one sign: it must be named whole, and only
    // once when typed twice. The full stop, the space and the hyphen are passed over silently.
    const signs = ['👩‍🚀 is not sewn: ', '👩‍🚀 ♥ are not sewn: '].map(
      (text) => `${text}initials are letters and digits.`,
    )
    expect(await build('ring', { initials: 'A. 👩‍🚀-C' })).toMatchObject({ notes: [signs[0]] })
    expect(await build('initial', { initials: '👩‍🚀👩‍🚀♥' })).toMatchObject({ shapes: [], notes: [signs[1]] })
    expect(named((await build('ring', { initials: '' })).shapes, /frame/)).toHaveLength(1)
  })
})

describe('the rest', () => {
  it('sews from the ground up', async () => {
    // The set keeps the order of first appearance, so many leaves count as one step. Letters have
    // no name and show the id of their word.
    const order = async (id: string) => [
      ...new Set((await build(id)).shapes.map(({ name, textGroupId }) => name ?? textGroupId)),
    ]
    expect(await order('laurel')).toEqual(['mono-t1', 'Laurel stem', 'Laurel leaf'])
    expect(await order('banner')).toEqual(['Letter J', 'Monogram banner', 'mono-n1'])
    expect(await order('splitLetter')).toEqual(['Letter L', 'Monogram bar', 'mono-n1'])
  })

  it('leaves the counters of appliqué letters out of the fabric', async () => {
    // For a shape that is no appliqué the expression is false, and the match fails.
    const [letter] = (await build('appLetter')).shapes
    expect(isAppliqueShape(letter) && letter.appliqueAttributes).toMatchObject({
      traceHoles: true,
      trimStop: true,
    })
    expect(letter.holes).toHaveLength(1)
  })

  it('arches the name clear over a frame that is wider than high', async () => {
    const { shapes, textObjects } = (await build('archedName', {
      frameShape: 'plaque',
      name: 'Bartholomew',
    }))!
    const arc = textObjects.at(-1)!.arc!
    const [{ points }] = named(shapes, /frame/)
    // The furthest that the frame reaches from the arc's centre, below the name only: the angle is
    // taken from straight up, hence `-y`, and points beyond the arc's end are left out.
    const reach = points
      .map(({ x, y }) => ({ x: x / 10 - arc.centerX, y: y / 10 - arc.centerY }))
      .filter(({ x, y }) => Math.abs((Math.atan2(x, -y) * 180) / Math.PI) <= arc.endDeg)
      .map(({ x, y }) => Math.hypot(x, y))
    expect(arc.radiusMm - Math.max(...reach)).toBeGreaterThan(3.5)
  })

  it('makes a long name smaller and says so', async () => {
    const { notes, widthMm } = await build('nameAcross', { name: 'Bartholomew the Great' })
    expect(notes).toEqual(['The name was made smaller to fit.'])
    expect(widthMm).toBeLessThan(89)
  })

  // A name of blanks counts as none.
  it('sews the bars of a split letter only with a name', async () =>
    expect(named((await build('splitLetter', { name: ' ' })).shapes, /bar/)).toEqual([]))

  it('keeps a very long name inside its plate', async () => {
    const { shapes, notes } = await build('namePlate', { name: 'Maximiliana Bartholomew-Smith' })
    // Both sides together: more than 100 units is over 10 mm, so 5 mm each when the name is
    // centred.
    const room = boxWidth(boxOf(named(shapes, /plate/))) - boxWidth(boxOf(wordsOf(shapes)))
    expect(room).toBeGreaterThan(100)
    expect(notes).toHaveLength(2)
  })

  it('says that a name fits in no size', async () => {
    const { notes } = await build('banner', { name: 'Maximiliana Bartholomew-Smithson the Third' })
    expect(notes[0]).toMatch(/^The name is too long for its place/)
  })
})

describe('a typed width', () => {
  /** Thread that reaches a millimetre over every outline. */
  const sew = async (shapes: readonly Shape[]) =>
    shapes.map(({ points }) => {
      const { minX, minY, maxX, maxY } = pointsBox(points)!
      // Two corners as x, y pairs. The thread is 2 mm wider than the outlines, so a typed 40 mm
      // needs outlines of 38 mm.
      const stitches = new Float64Array([minX - 10, minY - 10, maxX + 10, maxY + 10])
      return { stitches, underlayCount: 0, borderStitches: new Float64Array() }
    })

  it.each([
    ['classic', 'ABC', 40],
    ['ring', 'ABC', 40],
    ['initial', 'A', 120],
  ])('is that of the thread of a %s monogram', async (templateId, initials, widthMm) => {
    const settings = cleanMonogramSettings({ templateId, initials, size: 'custom', widthMm })
    const built = await sizedMonogram(settings, { groupId: 'mono', centre }, bars, sew)
    expect(Math.abs(sewnSize(await sew(built.shapes))!.widthMm - widthMm)).toBeLessThan(0.5)
    // The record keeps the width that was typed, not the smaller one that the outlines needed.
    expect(built.record.settings.widthMm).toBe(widthMm)
  })

  it('is not that of a monogram that was scaled in the design: the next one is as large', async () => {
    const settings = cleanMonogramSettings({
      templateId: 'ring',
      initials: 'ABC',
      size: 'custom',
      widthMm: 40,
    })
    const build = async (initials: string, growth?: number) =>
      (await sizedMonogram({ ...settings, initials }, { groupId: 'mono', centre }, bars, sew, growth)).shapes
    const made = await build('ABC')
    // Scaled by 0.6 and given a quarter turn, which swaps width and height: the growth must not
    // depend on how the monogram is turned.
    const standing = made.map((shape) => ({
      ...shape,
      points: shape.points.map(({ x, y }) => ({ x: -0.6 * y, y: 0.6 * x })),
    }))
    const growth = monogramGrowth(made, standing)
    expect(growth).toBeCloseTo(0.6)
    const width = (shapes: readonly Shape[]) => boxWidth(boxOf(shapes))
    // Other initials, but bars of the same size, so the widths can be compared.
    expect(width(await build('ABD', growth))).toBeCloseTo(0.6 * width(made))
    expect(monogramGrowth(made, made)).toBe(1)
    // When an object is gone the two sets cannot be matched, and the growth counts as 1.
    expect(monogramGrowth(made, standing.slice(1))).toBe(1)
  })
})
