import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { TextAnswer } from '../../../bridge/lettering'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { TextArc, TextObject } from '../../../shared/document/text-object'
import { textLayout } from '../../../shared/lettering/text-layout'
import type { PlanRing } from '../../../shared/lettering/text-plan'
import { inTurn } from '../../document/edits-in-turn'
import { getDesign, openDesigns } from '../../document/open-designs'
import { refusedWordings } from '../../document/refused-edits'
import { appBridge, takeSent } from '../../tool-kit/fake-bridge'
import { arcFromLetters } from './arc-from-letters'
import { changeWord, editWord, type WordEdits } from './word-edits'

vi.mock('../../bridge', async () => {
  const fake = await import('../../tool-kit/fake-bridge')
  return { ...fake, appBridge: Object.assign(fake.appBridge, { editText: vi.fn(), getState: vi.fn() }) }
})
const { editText } = appBridge as unknown as { editText: ReturnType<typeof vi.fn> }

const word: TextObject = {
  id: 'word',
  text: 'Zoe',
  fontFamily: 'QDL-Block',
  fontPath: 'quendle://QDL-Block#Plain',
  faceIndex: 0,
  heightMm: 10,
  letterSpacingMm: 0,
  sewStyle: 'satinColumns',
  color: '#0000ff',
  position: { x: 0, y: 0 },
}
const built: TextAnswer = { ok: true, textId: 'word', belowMinHeight: false, missingChars: [] }

/** Answers the rebuild that is under way. */
let answer: (answer: TextAnswer) => Promise<void>
let edits: WordEdits
const changesSent = () => editText.mock.calls.map(([, changes]) => changes)

beforeEach(() => {
  vi.useFakeTimers()
  takeSent()
  editText.mockReset().mockImplementation(
    () =>
      new Promise<TextAnswer>((resolve) => {
        answer = async (answer) => {
          resolve(answer)
          await vi.advanceTimersByTimeAsync(0)
        }
      }),
  )
  const letters = ['a', 'b'].map((id) => sampleShape({ id, textGroupId: 'word' }))
  const design = { ...emptyDocument(), shapes: letters, textObjects: [word] }
  openDesigns.setState({ tabs: [], tabId: 'tab', design })
  edits = editWord('tab', () => word)
})
afterEach(async () => {
  // Whatever is still to be sent would keep the next test's edits waiting.
  for (let sent = 0; sent < editText.mock.calls.length; sent++) await answer(built)
  vi.useRealTimers()
})

it('rebuilds once at a time, and sends together what was changed meanwhile', async () => {
  edits.change({ heightMm: 12 })
  edits.change({ widthPct: 90 })
  edits.change({ heightMm: 14 })
  expect(changesSent()).toEqual([{ heightMm: 12 }])
  await answer(built)
  expect(changesSent()).toEqual([{ heightMm: 12 }, { widthPct: 90, heightMm: 14 }])
})

it('keeps what was changed before an undo apart from what was changed after it', async () => {
  edits.change({ heightMm: 12 })
  edits.change({ heightMm: 14, widthPct: 90 })
  const undo = vi.fn(async () => {})
  void inTurn(undo)
  edits.change({ heightMm: 16 })
  await answer(built)
  expect(changesSent()[1]).toEqual({ heightMm: 14, widthPct: 90 })
  expect(undo).not.toHaveBeenCalled()
  await answer(built)
  expect(undo).toHaveBeenCalled()
  expect(changesSent()[2]).toEqual({ heightMm: 16 })
})

it('puts back a height that is changed again before the window has drawn the word in the other', async () => {
  changeWord(word, { heightMm: 12 })
  changeWord(word, { heightMm: 10 })
  openDesigns.setState({ design: { ...getDesign(), textObjects: [{ ...word, heightMm: 12 }] } })
  await answer(built)
  expect(changesSent()).toEqual([{ heightMm: 12 }, { heightMm: 10 }])
})

it('sends no word that is still being typed', async () => {
  edits.change({ heightMm: 12 })
  edits.settle({ text: 'Zoe & ' }, 700)
  await answer(built)
  edits.settle({ text: 'Zoe & Al' }, 700)
  await vi.advanceTimersByTimeAsync(699)
  expect(changesSent()).toHaveLength(1)
  await vi.advanceTimersByTimeAsync(1)
  expect(changesSent()[1]).toEqual({ text: 'Zoe & Al' })
})

it('sends what was typed when the panel closes, but never an empty wording', async () => {
  edits.settle({ text: ' ' }, 700)
  edits.flush()
  expect(changesSent()).toEqual([])
  edits.settle({ text: 'Al' }, 700)
  edits.close()
  expect(changesSent()).toEqual([{ text: 'Al' }])
})

it('colours the letters without a rebuild, and does nothing for what is as it was', async () => {
  edits.change({ color: '#ff0000' })
  edits.change({ color: '#0000ff', transform: { kind: 'none', intensity: 80 }, widthPct: 100 })
  await vi.advanceTimersByTimeAsync(10)
  expect(takeSent().taken.map(({ command }) => command)).toEqual([
    { type: 'SetShapeColor', payload: { shapeIds: ['a', 'b'], color: '#ff0000' } },
  ])
  expect(changesSent()).toEqual([])
})

it('keeps what was refused in sight until it is put back, and tries it again with the next change', async () => {
  edits.change({ text: 'Al' })
  await answer({ ok: false, error: 'No such font.' })
  expect(edits.store.getState()).toMatchObject({ changes: { text: 'Al' }, error: 'No such font.' })
  edits.change({ heightMm: 12 })
  expect(changesSent()[1]).toEqual({ text: 'Al', heightMm: 12 })
  await answer({ ok: false, error: 'No such font.' })
  edits.putBack()
  expect(edits.store.getState()).toMatchObject({ changes: {}, error: null })
})

it('keeps a name that was refused while nobody sees the panel, and tells of it until it is put back', async () => {
  openDesigns.setState({ tabs: [{ id: 'tab', title: '', filePath: null, exportStem: '', dirty: false }] })
  edits.change({ text: 'Γιώργος' })
  await answer({ ok: false, error: 'No such letters.' })
  edits.close()
  edits = editWord('tab', () => word)
  expect(edits.store.getState()).toMatchObject({ changes: { text: 'Γιώργος' }, error: 'No such letters.' })
  expect(refusedWordings()).toEqual([
    { tabId: 'tab', textId: 'word', wording: 'Γιώργος', reason: 'No such letters.' },
  ])
  edits.putBack()
  expect(refusedWordings()).toEqual([])

  edits.change({ text: 'Γιώργος' })
  await answer({ ok: false, error: 'No such letters.' })
  edits.change({ fontPath: 'greek.ttf' })
  await answer(built)
  expect(refusedWordings()).toEqual([])
})

it.each(['open', 'close'] as const)(
  'tries a refused name again in the font that the ribbon gives it, after the panel: %s',
  async (panel) => {
    openDesigns.setState({ tabs: [{ id: 'tab', title: '', filePath: null, exportStem: '', dirty: false }] })
    edits.open()
    edits.change({ text: 'Γιώργος' })
    await answer({ ok: false, error: 'No such letters.' })
    edits[panel]()
    changeWord(word, { fontPath: 'greek.ttf' })
    expect(changesSent().at(-1)).toEqual({ text: 'Γιώργος', fontPath: 'greek.ttf' })
    await answer(built)
    expect(refusedWordings()).toEqual([])
    edits.close()
  },
)

it.each([
  ['above', 500, 200, 600, { radiusMm: 30, startDeg: -57.3, endDeg: 57.3, side: 'outside' }],
  ['below', 500, 800, 600, { radiusMm: 30, startDeg: 237.3, endDeg: 122.7, side: 'inside' }],
  ['beside', 800, 500, 200, { radiusMm: 30, startDeg: 70.9, endDeg: 109.1, side: 'outside' }],
  ['in', 500, 500.2, 1000, { radiusMm: 31.8, startDeg: -90, endDeg: 90, side: 'outside' }],
])('finds the arc on which a word lies: %s the centre of the hoop', (_, x, y, width, arc) => {
  const box = { minX: x - width / 2, maxX: x + width / 2, minY: y - 50, maxY: y + 50 }
  expect(arcFromLetters(box, { minX: 0, minY: 0, maxX: 1000, maxY: 1000 })).toEqual({
    centerX: 50,
    centerY: 50,
    ...arc,
  })
})

it.each([
  ['beside the centre', 470, 490, 700],
  ['below the centre', 550, 580, 600],
  ['so near below it that its heads would meet inside the circle', 300, 612, 340],
  ['at the upper edge', 530, 120, 400],
  ['in a corner', 200, 80, 240],
])('bends a word that stands %s to an upright arch inside the hoop', (_, x, y, width) => {
  const box = { minX: x - width / 2, maxX: x + width / 2, minY: y - 60, maxY: y + 60 }
  const arc = arcFromLetters(box, { minX: 0, minY: 0, maxX: 1000, maxY: 1000 })
  expect(arc.side).toBe('outside')
  expect(Math.abs(arc.startDeg + arc.endDeg) / 2).toBeLessThan(15)
  expect(arc.centerY - arc.radiusMm - 12).toBeGreaterThan(-0.2)
  const middle = arc.centerX + arc.radiusMm * Math.sin(((arc.startDeg + arc.endDeg) / 360) * Math.PI)
  expect(Math.abs(middle - x / 10)).toBeLessThan(3)
})

/** Letters of 6 by 10 mm, a millimetre apart, as they are laid on the arc. */
function overrunOn(arc: TextArc, text: string): number {
  const glyphs = [...text].map((char, i) => {
    const [left, right] = [i * 7, i * 7 + 6]
    const points: PlanRing = [
      [left, -10],
      [right, -10],
      [right, 0],
      [left, 0],
    ]
    return { char, advance_mm: 7, contours: [{ tag: 'outer' as const, points }] }
  })
  const plan = { glyphs, total_width_mm: 7 * text.length }
  return textLayout({ ...word, sewStyle: 'satinBorder', text, arc }, [plan]).arcOverrunDeg!
}

it('bends a word to a span that holds it, wherever it stands, in one step of the history', async () => {
  let overruns = 0
  for (const text of ['Zoe', 'Alexa', 'Alexander'])
    for (const x of [350, 500, 640])
      for (const y of [60, 250, 500, 750, 940]) {
        editText.mockClear()
        const half = 35 * text.length - 5
        const box = { minX: x - half, maxX: x + half, minY: y - 50, maxY: y + 50 }
        const found = arcFromLetters(box, { minX: 0, minY: 0, maxX: 1000, maxY: 1000 })
        const edits = editWord('tab', () => ({ ...word, text }))
        edits.bend(found)
        const overrun = overrunOn(found, text)
        await answer({ ...built, arcOverrunDeg: overrun })
        const { arc } = changesSent().at(-1)
        if (overrun > 0) {
          overruns++
          await answer({ ...built, arcOverrunDeg: overrunOn(arc, text) })
        }
        expect(edits.store.getState()).toMatchObject({ changes: {}, arcOverrunDeg: 0 })
        expect(arc).toEqual({ ...found, startDeg: arc.startDeg, endDeg: arc.endDeg })
        expect(new Set(editText.mock.calls.map(([, , , undoGroup]) => undoGroup)).size).toBe(1)
      }
  expect(overruns).toBeGreaterThan(5)

  // A span that the user types stays.
  editText.mockClear()
  edits.change({ arc: { centerX: 50, centerY: 50, radiusMm: 40, startDeg: -5, endDeg: 5, side: 'outside' } })
  await answer({ ...built, arcOverrunDeg: 12 })
  expect(changesSent()).toHaveLength(1)
  expect(edits.store.getState().arcOverrunDeg).toBe(12)
})
