import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { TextAnswer } from '../../../bridge/lettering'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { TextObject } from '../../../shared/document/text-object'
import { openDesigns } from '../../document/open-designs'
import { appBridge, takeSent } from '../../tool-kit/fake-bridge'
import { arcFromLetters } from './arc-from-letters'
import { editWord, type WordEdits } from './word-edits'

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
afterEach(() => vi.useRealTimers())

it('rebuilds once at a time, and sends together what was changed meanwhile', async () => {
  edits.change({ heightMm: 12 })
  edits.change({ widthPct: 90 })
  edits.change({ heightMm: 14 })
  expect(changesSent()).toEqual([{ heightMm: 12 }])
  await answer(built)
  expect(changesSent()).toEqual([{ heightMm: 12 }, { widthPct: 90, heightMm: 14 }])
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
