/*
 * Drives lettering through the page's own calls and checks what then stands in the design: points,
 * record, colours and sewing order. A fake engine plans simple letters whose sizes can be worked
 * out by hand, so the tests exercise the real building, fitting and placing. Most of them add a
 * word, change it by commands or edits, and compare its letters with those from before. The
 * helpers read the active design afresh at each call, so a value from before a change has to be
 * stored first.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import type { TextObject } from '../../shared/document/text-object'
import { type Box, boxCentre, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { TextPlanRequest } from '../../shared/lettering/letter-requests'
import type { TextPlan } from '../../shared/lettering/text-plan'
import type { NewText } from '../../shared/lettering/text-request'
import { fakeEngine } from '../engine/engine-fixtures'
import { designTabs } from '../tabs/open-designs'
import { openTestWindow } from '../window-fixtures'
import { lettersBox } from './build-word'
import { zoe } from './lettering-fixtures'

vi.mock('../folders')
vi.mock('../compute')
// The rest of the engine module stays real; only the call to the sidecar is replaced, so that no
// process has to run. Vitest lifts these mocks above the imports, so they are in place before the
// tested modules load.
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))
vi.mock('../fonts/built-in-fonts', () => ({ builtInFonts: async () => [] }))
vi.mock('../fonts/installed-fonts', () => ({ installedFonts: async () => [] }))

/** Every letter is an upright bar with a foot to the right, so that a wrong turn or mirroring shows. */
function planned({ text, height_mm, width_pct = 100 }: TextPlanRequest): TextPlan {
  const em = height_mm
  const wide = (em * width_pct) / 100
  const glyphs = [...text].map((char, i) => {
    // At 10 mm and full width the letters begin at 0, 8 and 16 mm and are 5 mm wide at the foot,
    // which leaves gaps of 3 mm.
    const left = i * 0.8 * wide
    const foot: [number, number][] = [
      [left, -0.7 * em],
      [left + 0.2 * wide, -0.7 * em],
      [left + 0.5 * wide, 0],
      [left, 0],
    ]
    // A question mark stands for a character that the font lacks: it takes up room but has no
    // outline.
    if (char === '?') return { char, missing: true, advance_mm: 0.8 * wide, contours: [] }
    // A blank has no outline either, but it still counts as a glyph. Glyph indices therefore run
    // ahead of the letters' places after the first space.
    const isBlank = char === ' '
    return {
      char,
      advance_mm: 0.8 * wide,
      contours: isBlank ? [] : [{ tag: 'outer' as const, points: foot }],
    }
  })
  return { glyphs, total_width_mm: glyphs.length * 0.8 * wide }
}

let window: ReturnType<typeof openTestWindow>

beforeEach(() => {
  // Hooks of an inner describe run after this one, so a group can put its own plan in place of
  // this.
  fakeEngine({ getTextPlan: planned })
  window = openTestWindow()
})

const design = () => designTabs.active.bus.getState()
const lettersOf = (id: string) => design().shapes.filter(({ textGroupId }) => textGroupId === id)
const wordOf = (id: string) => design().textObjects.find((word) => word.id === id)!
const pointsOf = (id: string) => lettersOf(id).flatMap(({ points }) => points)

async function add(more: Partial<NewText> = {}): Promise<string> {
  // The null names no tab; the helpers here look for the result in the active design.
  const answer = await window.page.addText({ ...zoe, ...more }, null)
  if (!answer.ok) throw new Error(answer.error)
  return answer.textId
}

const dispatch = (command: Command) => window.page.dispatch(command, null)
/**
 * Without changes the letters are made from the record alone, so whatever a command failed to
 * write into it would show as a jump.
 */
const rebuild = (id: string) => window.page.editText(id, {}, null)

describe('what is done to the letters of a word holds when it is built anew', () => {
  const arc = { centerX: 50, centerY: 50, radiusMm: 25, startDeg: -60, endDeg: 60, side: 'outside' } as const
  const path = {
    points: [
      { x: 10, y: 40 },
      { x: 40, y: 20 },
      { x: 80, y: 40 },
    ],
    side: 'above',
    align: 'center',
  } as const
  const words: [string, Partial<NewText>][] = [
    ['straight', {}],
    [
      'turned and mirrored, in two lines',
      { text: 'Zoe\nOmer', alignment: 'right', rotateDeg: 35, mirrored: true },
    ],
    ['bent', { transform: { kind: 'wave', intensity: 80 } }],
    ['on an arc', { arc }],
    ['on an arc, mirrored', { arc: { ...arc, side: 'inside', startDeg: 200, endDeg: 150 }, mirrored: true }],
    ['on a line', { path }],
    ['vertical, with an arc that it remembers', { direction: 'vertical', arc }],
  ]
  // The commands add up: each acts on what the one before left. The pivots are fixed points of the
  // design and not the middle of the word, so its position has to follow as well.
  const turns = (shapeIds: string[]): Command[] => [
    { type: 'RotateShapes', payload: { shapeIds, degrees: 40, pivotX: 100, pivotY: 50 } },
    { type: 'FlipShapes', payload: { shapeIds, axis: 'horizontal', pivotX: 300, pivotY: 50 } },
    { type: 'FlipShapes', payload: { shapeIds, axis: 'vertical', pivotX: 0, pivotY: 310 } },
    { type: 'TranslateShapes', payload: { shapeIds, dx: 35, dy: -20 } },
  ]

  it.each(words)('%s: turned, mirrored and moved', async (_, more) => {
    const id = await add(more)
    // The ids can be read once for all the commands, because a letter's id is made of the word's
    // id and its place, and a rebuild of the same wording gives the same ones.
    for (const command of turns(lettersOf(id).map((letter) => letter.id))) {
      expect(await dispatch(command)).toEqual({ ok: true })
      // The points as the command left them are the measure; the rebuild must hit them to within
      // 0.0005 units.
      const stood = pointsOf(id)
      await rebuild(id)
      pointsOf(id).forEach((point, i) => {
        expect(point.x).toBeCloseTo(stood[i].x, 3)
        expect(point.y).toBeCloseTo(stood[i].y, 3)
      })
    }
  })

  it.each<[string, Partial<NewText>, number, number]>([
    ['larger', {}, 2, 2],
    ['wider', {}, 1.5, 1],
    ['higher, after a quarter turn', { rotateDeg: 90 }, 1, 1.6],
    ['on an arc', { arc }, 1.5, 1.5],
  ])('scaled: %s', async (_, more, scaleX, scaleY) => {
    // Scaling is about the origin, so the middle of the box should end at its old coordinates
    // times the factors. After the quarter turn a box 1.6 times as high needs wider letters, not
    // higher ones.
    const id = await add(more)
    const shapeIds = lettersOf(id).map((letter) => letter.id)
    const before = pointsBox(pointsOf(id))!
    await dispatch({ type: 'ScaleShapes', payload: { shapeIds, anchorX: 0, anchorY: 0, scaleX, scaleY } })
    await rebuild(id)
    const after = pointsBox(pointsOf(id))!
    // One decimal allows 5 percent: for a factor of 2 the width may have grown by 1.9 to 2.1.
    // Fitting itself stops once the size is within 1.5 percent, so an exact match can't be asked
    // for.
    expect(boxWidth(after) / boxWidth(before) / scaleX).toBeCloseTo(1, 1)
    expect(boxHeight(after) / boxHeight(before) / scaleY).toBeCloseTo(1, 1)
    expect(boxCentre(after).x).toBeCloseTo(boxCentre(before).x * scaleX, 0)
    expect(boxCentre(after).y).toBeCloseTo(boxCentre(before).y * scaleY, 0)
    // One step takes back the rebuild and one the scaling, which leaves the word exactly as it was
    // added.
    designTabs.active.bus.undo()
    designTabs.active.bus.undo()
    expect(pointsBox(pointsOf(id))).toEqual(before)
  })

  it.each<[string, Partial<NewText>]>([
    ['aslant', { rotateDeg: 30 }],
    ['on a line', { path }],
  ])('as wide as its box is typed, and then as it was: %s', async (_, more) => {
    const id = await add(more)
    const shapeIds = lettersOf(id).map((letter) => letter.id)
    const before = pointsBox(pointsOf(id))!
    const widen = async (width: number) => {
      // The factor comes from the present width, so that an error of one fit is not carried into
      // the next.
      const scaleX = width / boxWidth(pointsBox(pointsOf(id))!)
      const payload = { shapeIds, anchorX: before.minX, anchorY: before.minY, scaleX, scaleY: 1 }
      await dispatch({ type: 'ScaleShapes', payload })
      expect(boxWidth(pointsBox(pointsOf(id))!) / width).toBeCloseTo(1, 2)
    }
    await widen(boxWidth(before) * 1.5)
    // This takes a factor of about two thirds. Height and record must come back too, not just the
    // width, or letters would drift with every change of size.
    await widen(boxWidth(before))
    expect(boxHeight(pointsBox(pointsOf(id))!) / boxHeight(before)).toBeCloseTo(1, 2)
    expect(wordOf(id).heightMm).toBeCloseTo(10, 1)
  })
})

describe('a word that was made tiny has its proportions back when it is large', () => {
  /** Strokes of at least a millimetre, which push their letters apart. */
  function forThread(request: TextPlanRequest): TextPlan {
    const plan = planned(request)
    // At 10 mm and above nothing is added. At 2 mm it is 0.8 mm, which brings a stroke of 0.2 mm
    // in the formula's terms of a tenth of the height to a full millimetre.
    const thicker = Math.max(0, 1 - 0.1 * request.height_mm)
    // Every letter moves right by the thickening of those before it, and its two right-hand points
    // by once more. At 2 mm the third letter's left side moves by 1.6 mm and its right side by 2.4
    // mm.
    const glyphs = plan.glyphs.map((glyph, i) => ({
      ...glyph,
      advance_mm: glyph.advance_mm + thicker,
      contours: glyph.contours.map(({ tag, points }) => ({
        tag,
        points: points.map(([x, y], at): [number, number] => [
          x + (i + (at === 1 || at === 2 ? 1 : 0)) * thicker,
          y,
        ]),
      })),
    }))
    return { glyphs, total_width_mm: plan.total_width_mm + glyphs.length * thicker }
  }
  const boxOf = (id: string) => lettersBox(lettersOf(id))!

  async function scale(id: string, factor: number, from: 'corner' | 'middle', others: string[] = []) {
    const box = boxOf(id)
    // The anchor is the point that stays in place: scaling from the corner holds the left and
    // upper edges, scaling from the middle holds the centre.
    const { x, y } = from === 'middle' ? boxCentre(box) : { x: box.minX, y: box.minY }
    const shapeIds = [...lettersOf(id).map((letter) => letter.id), ...others]
    const payload = { shapeIds, anchorX: x, anchorY: y, scaleX: factor, scaleY: factor }
    expect(await dispatch({ type: 'ScaleShapes', payload })).toMatchObject({ ok: true })
  }

  // Runs after the outer hook and so replaces the plain plan for this group.
  beforeEach(() => fakeEngine({ getTextPlan: forThread }))

  it.each<[string, Partial<NewText>]>([
    ['straight', {}],
    ['condensed and turned', { widthPct: 80, rotateDeg: 30 }],
    ['bent', { transform: { kind: 'wave', intensity: 80 } }],
  ])('%s', async (_, more) => {
    const id = await add({ heightMm: 20, ...more })
    const [before, word] = [boxOf(id), wordOf(id)]
    const expectBack = () => {
      const after = boxOf(id)
      for (const side of ['minX', 'minY', 'maxX', 'maxY'] as const) {
        // Half a document unit is 0.05 mm, so place and size are both held tightly after several
        // scalings.
        expect(Math.abs(after[side] - before[side])).toBeLessThan(0.5)
      }
      expect(wordOf(id).heightMm).toBeCloseTo(20, 2)
      expect(wordOf(id).widthPct ?? 100).toBeCloseTo(word.widthPct ?? 100, 2)
    }
    // by percentages
    for (const factor of [0.5, 0.1, 4, 5]) await scale(id, factor, 'middle')
    // The factors 0.5, 0.1, 4 and 5 multiply to 1, by way of about 1 mm, where the strokes are far
    // too heavy for the proportions. Errors kept from there would show here.
    expectBack()
    // by its corner, to the width that it had
    await scale(id, 0.05, 'corner')
    await scale(id, 3, 'corner')
    // The last factor is measured and not reckoned as 1 / 0.15, since fitted letters need not be
    // exactly as wide as the factors say.
    await scale(id, boxWidth(before) / boxWidth(boxOf(id)), 'corner')
    expectBack()
  })

  it('and its letters are hardly lower than in proportion, however heavy their strokes are', async () => {
    const id = await add({ heightMm: 20, text: 'Alexanderson' })
    await scale(id, 1 / 8, 'corner')
    // An eighth of 20 mm is 2.5 mm. Fitting may lower letters to 0.9 of that, 2.25 mm, and the
    // limit of 2.225 mm leaves a little room below.
    expect(wordOf(id).heightMm).toBeGreaterThan((20 / 8) * 0.89)
  })

  it('also together with other objects, and when its height is typed', async () => {
    const id = await add({ heightMm: 20 })
    const points = [
      { x: 0, y: 0 },
      { x: 900, y: 0 },
      { x: 900, y: 900 },
    ]
    const frame = { id: 'frame', type: 'straightBlock', color: '#00aa00', points, closed: true } as const
    await dispatch({ type: 'CreateShapeWithPoints', payload: frame })
    const before = boxOf(id)
    await scale(id, 0.05, 'corner', ['frame'])
    // 0.05 times 20 is 1, so word and frame should both be back at their old size.
    await scale(id, 20, 'corner', ['frame'])
    expect(boxWidth(boxOf(id))).toBeCloseTo(boxWidth(before), 1)
    expect(boxHeight(boxOf(id))).toBeCloseTo(boxHeight(before), 1)
    await scale(id, 0.1, 'middle')
    // At 2 mm the thickened letters would be too wide for the box, so the fit has made them
    // narrower.
    expect(wordOf(id).widthPct).toBeLessThan(90)
    // A typed height ends the scaling: the width is taken from the size before it, and the full
    // width of 100 is stored as undefined.
    await window.page.editText(id, { heightMm: 20 }, null)
    expect(wordOf(id).heightMm).toBe(20)
    expect(wordOf(id).widthPct).toBeUndefined()
  })

  it('and has those of its font when it was typed tiny', async () => {
    const tiny = await add({ heightMm: 1 })
    // The same word typed at 40 times the size, spacing included: 1 mm becomes 40 mm. Its strokes
    // are not thickened, so it shows the font's own proportions.
    const large = await add({ heightMm: 40, letterSpacingMm: 40 })
    await scale(tiny, 40, 'corner')
    const proportion = (id: string) => boxWidth(boxOf(id)) / boxHeight(boxOf(id))
    expect(proportion(tiny) / proportion(large)).toBeCloseTo(1, 1)
  })
})

it('builds on the newest record: what happens to a word meanwhile is kept', async () => {
  const id = await add()
  const shapeIds = lettersOf(id).map((letter) => letter.id)
  // None of these is awaited before the next begins. The edits wait for one another in the queue,
  // while the move can fall into the middle of a build, which is then done again on the moved
  // record.
  const edits = [
    window.page.editText(id, { text: 'Zoey' }, null),
    window.page.editText(id, { heightMm: 20 }, null),
    dispatch({ type: 'TranslateShapes', payload: { shapeIds, dx: 100, dy: 0 } }),
    window.page.editText(id, { text: 'Zo' }, null),
  ]
  expect((await Promise.all(edits)).every(({ ok }) => ok)).toBe(true)
  // The last wording wins, but the height from the second edit and the move from 200 to 300 must
  // both survive.
  expect(wordOf(id)).toMatchObject({ text: 'Zo', heightMm: 20, position: { x: 300, y: 300 } })
  expect(lettersOf(id)).toHaveLength(2)

  const late = window.page.editText(id, { text: 'Gone' }, null)
  // The word vanishes while its edit is under way. The edit looks for the record again before it
  // writes, finds none and answers with a failure instead of bringing the word back.
  designTabs.active.bus.loadDocument({ ...design(), shapes: [], textObjects: [] })
  expect(await late).toEqual({ ok: false, error: 'This lettering is no longer in the design.' })
})

it('lets a turned word begin where it did, whatever its letters are', async () => {
  const id = await add({ rotateDeg: 30 })
  const [first] = lettersOf(id)
  // The wordings differ in length and number of lines, so the middle about which the word turns
  // moves each time. Only the first letter is compared, as it marks the beginning.
  await window.page.editText(id, { text: 'Zoe, Omer\nand Al' }, null)
  await window.page.editText(id, { text: 'Zoe' }, null)
  await window.page.editText(id, { text: 'Zoe, Omer' }, null)
  lettersOf(id)[0].points.forEach((point, i) => {
    expect(point.x).toBeCloseTo(first.points[i].x, 6)
    expect(point.y).toBeCloseTo(first.points[i].y, 6)
  })
})

it.each([
  ['left', 0, ({ minX }: Box) => minX],
  ['center', 0, (box: Box) => boxCentre(box).x],
  ['center', 30, (box: Box) => boxCentre(box).x],
  ['right', 0, ({ maxX }: Box) => maxX],
] as const)(
  'grows from the place that its alignment keeps: %s, turned by %i°',
  async (alignment, rotateDeg, anchor) => {
    const id = await add({ text: 'OOO', alignment, rotateDeg })
    const place = () => anchor(lettersBox(lettersOf(id))!)
    const before = place()
    // The blank at the end is part of the test: it has no outline, and if it counted as width,
    // centred and right-aligned letters would be pushed aside by its room.
    await window.page.editText(id, { text: 'OOOOOOOO ' }, null)
    expect(place()).toBeCloseTo(before, 6)
  },
)

it('keeps the top of an arch where it is, over what it was drawn for', async () => {
  const id = await add({ text: 'OOO', transform: { kind: 'archUp', intensity: 50 } })
  const middle = () => boxCentre(lettersBox(lettersOf(id))!).x
  const before = middle()
  // Going from three letters to eight makes the arch much wider, yet its middle may move by less
  // than 5 units, which is 0.5 mm.
  await window.page.editText(id, { text: 'OOOOOOOO' }, null)
  // Letters need not stand in the middle of their own room.
  expect(Math.abs(middle() - before)).toBeLessThan(5)
})

it('goes to the design that it was meant for, also when another comes to the front', async () => {
  const first = designTabs.active
  const id = await add()
  const edit = window.page.editText(id, { text: 'Omer' }, first.id)
  // The new tab comes to the front before the edit is awaited, so an edit that looked up the
  // active design late would miss its word.
  await window.page.newTab()
  expect(await edit).toMatchObject({ ok: true })
  expect(first.bus.getState().textObjects[0].text).toBe('Omer')
  // The active design is now the new tab, which must have got nothing.
  expect(design().textObjects).toEqual([])
  await expect(window.page.addText(zoe, 'closed')).rejects.toThrow('That design has been closed.')
})

it('leaves single letters their colours', async () => {
  const id = await add({ text: 'Zoe & Al' })
  // The fifth letter is the A: blanks give no shapes, so Z, o, e and & come before it, though its
  // glyph index is 6.
  const red = lettersOf(id)[4].id
  await dispatch({ type: 'SetShapeColor', payload: { shapeIds: [red], color: '#ff0000' } })
  const coloured = () => {
    const characters = [...wordOf(id).text]
    return lettersOf(id).flatMap(({ color, glyphIndex }) =>
      color === '#ff0000' ? characters[glyphIndex!] : [],
    )
  }
  expect(coloured()).toEqual(['A'])
  // Zoe is the common beginning and the last five characters the common end. The A lies in that
  // end, so its colour moves from index 6 to 7 along with the added y.
  await window.page.editText(id, { text: 'Zoey & Al', heightMm: 12 }, null)
  expect(coloured()).toEqual(['A'])
  // Now the A itself is replaced. It is in neither the common beginning nor the common end, so its
  // colour goes with it.
  await window.page.editText(id, { text: 'Zoey & Bo' }, null)
  expect(coloured()).toEqual([])
})

it('sews a word that was put in order for a cap from its middle, whatever becomes of it', async () => {
  const id = await add({ text: 'COACH' })
  // Reads the letters in the order of the shapes, which is the order of sewing, and not in that of
  // the wording.
  const order = () => {
    const characters = [...wordOf(id).text]
    return lettersOf(id)
      .map(({ glyphIndex }) => characters[glyphIndex!])
      .join('')
  }
  // Taken before the order is changed, while the shapes still follow the wording: the first C and
  // the A.
  const [first, , middle] = lettersOf(id).map((letter) => letter.id)
  await dispatch({ type: 'SetShapeName', payload: { shapeId: first, name: 'Front' } })
  await dispatch({ type: 'SetShapeColor', payload: { shapeIds: [middle], color: '#ff0000' } })
  await window.page.optimizeSewingOrder({ strategy: 'centreOut' }, null)
  expect(order()).toBe('AOCHC')
  const middleOfCap = () => boxCentre(lettersBox(lettersOf(id))!).x
  const before = middleOfCap()
  // Who types slowly has a single letter for a while.
  for (const text of ['T', 'TRAINER']) await window.page.editText(id, { text }, null)
  expect(order()).toBe('INERART')
  expect(Math.abs(middleOfCap() - before)).toBeLessThan(5)
  // Letters without a name drop out of the list, so this also shows that the name was not copied
  // to others. It has outlasted the wording of a single letter.
  expect(lettersOf(id).flatMap(({ name }) => name ?? [])).toEqual(['Front'])
  const shapeIds = lettersOf(id).map((letter) => letter.id)
  await dispatch({ type: 'ScaleShapes', payload: { shapeIds, anchorX: 0, anchorY: 0, scaleX: 2, scaleY: 2 } })
  expect(order()).toBe('INERART')
  // Ordering without a strategy ends the order from the middle, so the next wording is sewn as it
  // is read.
  await window.page.optimizeSewingOrder(null, null)
  await window.page.editText(id, { text: 'LIONS' }, null)
  expect(order()).toBe('LIONS')
})

it.each([
  ['a single letter', 'M', true, false],
  ['a word that an older version put in order', 'COACH', undefined, false],
  ['a word beside a logo, which begins with its first letter', 'COACH', true, true],
])('keeps the middle of a cap when a name is typed over %s', async (_, text, fromMiddle, isInTurn) => {
  const id = await add({ text })
  const middle = () => boxCentre(lettersBox(lettersOf(id))!).x
  const before = middle()
  await window.page.optimizeSewingOrder({ strategy: 'centreOut' }, null)
  expect(wordOf(id).fromMiddle).toBe(true)
  const letters = lettersOf(id)
  // Sorting by glyph index puts the shapes back in reading order, although the word was ordered
  // from its middle.
  const shapes = isInTurn ? letters.toSorted((a, b) => a.glyphIndex! - b.glyphIndex!) : letters
  // Loads a state that the ordering just done would not leave: the row decides about the mark in
  // the record and the order of the letters.
  designTabs.active.bus.loadDocument({ ...design(), shapes, textObjects: [{ ...wordOf(id), fromMiddle }] })
  await window.page.editText(id, { text: 'MADELEINE' }, null)
  expect(middle()).toBeCloseTo(before)
})

it('keeps the letters of a font that is missing, and says so before it would stretch them', async () => {
  const id = await add()
  const { bus } = designTabs.active
  const missing: Partial<TextObject> = { fontFamily: 'Gone', fontStyle: 'Bold', fontPath: '/fonts/gone.ttf' }
  bus.loadDocument({ ...design(), textObjects: [{ ...wordOf(id), ...missing }] })
  const stood = design()
  const shapeIds = lettersOf(id).map((letter) => letter.id)
  const scale = { shapeIds, anchorX: 0, anchorY: 0, scaleX: 2, scaleY: 2 }
  // Both need new letters from the font, so both must fail and leave the design untouched. The
  // unchanged design is checked after the two.
  for (const answer of [await rebuild(id), await dispatch({ type: 'ScaleShapes', payload: scale })]) {
    expect(answer).toMatchObject({ ok: false, error: expect.stringContaining('Gone Bold is not installed') })
  }
  expect(design()).toEqual(stood)
  // A turn can be applied to the letters that are there, so it works without the font.
  await dispatch({ type: 'RotateShapes', payload: { shapeIds, degrees: 90, pivotX: 0, pivotY: 0 } })
  expect(wordOf(id).rotateDeg).toBe(90)
})

it('says which characters a face lacks, and which words became small', async () => {
  expect(await window.page.addText({ ...zoe, text: 'Z?' }, null)).toMatchObject({
    ok: true,
    missingChars: ['?'],
  })
  // With no letter left to sew the answer is a failure, while a single good letter is enough for
  // success above.
  expect(await window.page.addText({ ...zoe, text: '?' }, null)).toEqual({
    ok: false,
    error: 'QDL-Block has no ?, so there is nothing to sew. Pick a font that has it.',
    missingChars: ['?'],
  })
  const id = await add({ text: 'Omer' })
  const scaled = (factor: number) => {
    const shapeIds = lettersOf(id).map((letter) => letter.id)
    const scale = { shapeIds, anchorX: 0, anchorY: 0, scaleX: factor, scaleY: factor }
    return dispatch({ type: 'ScaleShapes', payload: scale })
  }
  // Written as 6 mm, it is not under that.
  expect(await scaled(0.597)).toEqual({ ok: true })
  // This takes the height from 5.97 to 5 mm. The old height is written as 6, rounded like the
  // limit, and the note names only words that have newly become too low.
  expect(await scaled(5 / 5.97)).toEqual({
    ok: true,
    note: expect.stringMatching(/^Resized under 6 mm: “Omer” 5 \(was 6\)\. /),
  })
})

it('sets lettering along a line, from left to right, as one step', async () => {
  // Drawn from right to left, the line must be turned round for the text to read properly. Its
  // points are also divided by 10, from document units to millimetres: 900 becomes 90.
  const points = [
    { x: 900, y: 300 },
    { x: 500, y: 200 },
    { x: 100, y: 300 },
  ]
  const line = { id: 'line', type: 'runningPattern', color: '#00aa00', points, closed: true } as const
  await dispatch({ type: 'CreateShapeWithPoints', payload: line })
  const font = { family: zoe.fontFamily, path: zoe.fontPath, faceIndex: 0 }
  const answer = await window.page.putTextOnLine({ shapeId: 'line', heightMm: 10, font }, null)
  expect(answer).toMatchObject({ ok: true, pathOverrunMm: 0 })
  expect(design().textObjects[0]).toMatchObject({
    text: 'Lettering',
    color: '#00aa00',
    path: {
      points: [
        { x: 10, y: 30 },
        { x: 50, y: 20 },
        { x: 90, y: 30 },
      ],
    },
  })
  // The drawn line is gone and only letters remain, so lettering takes its place and its colour.
  expect(design().shapes.every(({ textGroupId }) => textGroupId)).toBe(true)
  // A single undo has to remove the letters and bring the line back together.
  designTabs.active.bus.undo()
  expect(design().shapes.map(({ id }) => id)).toEqual(['line'])
  expect(await window.page.putTextOnLine({ shapeId: 'gone', heightMm: 10, font }, null)).toMatchObject({
    ok: false,
  })
  const answering = window.page.putTextOnLine({ shapeId: 'line', heightMm: 10, font }, null)
  // The line moves down by 100 units while the lettering is being built. The path must start at 40
  // mm and not 30, so the newest line counts and not the one first read.
  await dispatch({ type: 'TranslateShapes', payload: { shapeIds: ['line'], dx: 0, dy: 100 } })
  await answering
  expect(design().textObjects[0].path!.points[0]).toEqual({ x: 10, y: 40 })
})
