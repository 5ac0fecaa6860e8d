/*
 * Plays a window against the main process with a fake engine, whose slow answers leave edits
 * unfinished while the next request comes in. One test checks that undo waits for such an edit and
 * then takes back that very one. The other checks that writing a file stops to ask when the window
 * doesn't hand in its edits.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { TextPlan } from '../../shared/lettering/text-plan'
import { fakeEngine } from '../engine/engine-fixtures'
import { zoe } from '../lettering/lettering-fixtures'
import { readyToWrite } from '../machine-files/ready-to-write'
import { designTabs } from '../tabs/open-designs'
import { openTestWindow } from '../window-fixtures'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))
vi.mock('../fonts/built-in-fonts', () => ({ builtInFonts: async () => [] }))
vi.mock('../fonts/installed-fonts', () => ({ installedFonts: async () => [] }))
// Waits of the code under test run a hundred times faster: one of 1000 ms takes 10. The setTimeout
// inside is the global one, so the mock doesn't call itself.
vi.mock('node:timers/promises', async (original) => ({
  ...(await original<object>()),
  setTimeout: (ms: number, value: unknown) =>
    new Promise((resolve) => setTimeout(() => resolve(value), ms / 100)),
}))

const plan: TextPlan = {
  glyphs: [
    {
      char: 'Z',
      advance_mm: 8,
      contours: [
        {
          tag: 'outer',
          points: [
            [0, -7],
            [5, -7],
            [5, 0],
            [0, 0],
          ],
        },
      ],
    },
  ],
  total_width_mm: 8,
}

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

it('undo takes back the word that was typed last, be it on a line, though one before it came meanwhile', async () => {
  const { page } = window
  // The letters of "Ida" take 50 ms and all others come at once, so the word typed first is ready
  // long before the second.
  const late = () => new Promise<TextPlan>((resolve) => setTimeout(() => resolve(plan), 50))
  fakeEngine({ getTextPlan: ({ text }) => (text === 'Ida' ? late() : plan) })
  const words = () => designTabs.active.bus.getState().textObjects.map(({ text }) => text)
  const first = page.addText(zoe, null)
  const second = page.addText({ ...zoe, text: 'Ida' }, null)
  await first
  // Asked for while "Ida" still has no letters. Taking back what the design holds at this moment
  // would remove "Zoe" instead.
  await page.undo(null)
  await second
  expect(words()).toEqual(['Zoe'])
  await page.undo(null)
  expect(words()).toEqual([])

  const points = [100, 900].map((x) => ({ x, y: 300 }))
  const line = { id: 'line', type: 'runningPattern', color: '#00aa00', points, closed: true } as const
  await page.dispatch({ type: 'CreateShapeWithPoints', payload: line }, null)
  const font = { family: zoe.fontFamily, path: zoe.fontPath, faceIndex: 0 }
  const onLine = page.putTextOnLine({ shapeId: 'line', heightMm: 10, font, text: 'Ida' }, null)
  // The engine is still slow for "Ida", so this undo, too, comes before the word is on the line.
  // The request itself succeeds, and afterwards only the line is left.
  await page.undo(null)
  expect(await onLine).toMatchObject({ ok: true })
  expect(designTabs.active.bus.getState().shapes.map(({ id }) => id)).toEqual(['line'])
})

it('asks before a file is written without an edit that is still being made', async () => {
  const { page, press, shown } = window
  // The window listens but never answers, so the wait for its edits ends only by running out of
  // time.
  const stop = page.onEditsWanted(() => {})
  press.mockReturnValueOnce(1)
  expect(await readyToWrite(designTabs.active)).toBe(false)
  expect(shown).toMatchObject([{ message: 'The last change is not in this design yet.' }])
  stop()
})
