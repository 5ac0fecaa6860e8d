import { expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import type { TextPlan } from '../../shared/lettering/text-plan'
import { editsIn } from '../editing/edits-in-hand'
import { fakeEngine } from '../engine/engine-fixtures'
import { designTabs } from '../tabs/open-designs'
import { openTestWindow } from '../window-fixtures'
import { zoe } from './lettering-fixtures'

vi.mock('../folders')
vi.mock('../compute')
vi.mock('../engine', async (original) => ({ ...(await original<object>()), callSidecar: vi.fn() }))
vi.mock('../fonts/built-in-fonts', () => ({ builtInFonts: async () => [] }))
vi.mock('../fonts/installed-fonts', () => ({ installedFonts: async () => [] }))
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

it('lettering that waits for the engine holds up nothing else, and undo takes it back', async () => {
  const { page } = openTestWindow()
  fakeEngine({ getTextPlan: () => plan })
  const design = () => designTabs.active.bus.getState()
  const dispatch = (command: Command) => page.dispatch(command, null)
  const added = await page.addText(zoe, null)
  const id = added.ok ? added.textId : ''
  const [letter] = design().shapes

  let goOn = () => {}
  const busy = new Promise<void>((resolve) => {
    goOn = resolve
  })
  fakeEngine({ getTextPlan: () => busy.then(() => plan) })
  const edit = page.editText(id, { text: 'Anna' }, null)
  void page.editText(id, { heightMm: 12 }, null)
  await dispatch({ type: 'SetShapeColor', payload: { shapeIds: [letter.id], color: '#ff0000' } })
  expect(design().shapes[0].color).toBe('#ff0000')
  const scale = { shapeIds: [letter.id], anchorX: 0, anchorY: 0, scaleX: 2, scaleY: 2 }
  expect(await dispatch({ type: 'ScaleShapes', payload: scale })).toMatchObject({
    ok: false,
    error: expect.stringContaining('busy'),
  })
  const refused = { tabId: designTabs.active.id, textId: null, wording: 'Γ', reason: 'Block has no Γ.' }
  const stop = page.onEditsWanted((requestId) => page.editsHandedIn(requestId, [refused]))
  expect(await editsIn(designTabs.active)).toMatchObject([
    { wording: 'Γ' },
    { wording: 'Anna', text: 'Zoe' },
    { wording: null, text: 'Zoe' },
  ])
  stop()

  await page.undo(null)
  expect(design().shapes[0].color).toBe('#0000ff')
  await page.undo(null)
  await page.undo(null)
  expect(await edit).toMatchObject({ ok: true })
  expect(await editsIn(designTabs.active)).toEqual([])
  goOn()
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(design().textObjects).toMatchObject([{ text: 'Zoe' }])
})

it('a wording that is refused once the window has waited long enough is still told', async () => {
  const { page } = openTestWindow()
  fakeEngine({ getTextPlan: () => plan })
  const added = await page.addText(zoe, null)
  const textId = added.ok ? added.textId : ''
  let refuse = () => {}
  const refusal = new Promise<never>((_, reject) => {
    refuse = () => reject(new Error('There is no such letter.'))
  })
  const getTextPlan = vi.fn(() => refusal)
  fakeEngine({ getTextPlan })
  void page.editText(textId, { text: 'Γ' }, null)
  const stop = page.onEditsWanted((requestId) => {
    page.editsHandedIn(requestId, [])
    refuse()
  })
  await vi.waitFor(() => expect(getTextPlan).toHaveBeenCalled())
  expect(await editsIn(designTabs.active)).toMatchObject([
    { wording: 'Γ', text: 'Zoe', reason: expect.stringContaining('no such letter') },
  ])
  stop()
})

it('undo takes back the word that was typed last, be it on a line, though one before it came meanwhile', async () => {
  const { page } = openTestWindow()
  fakeEngine({ getTextPlan: ({ text }) => (text === 'Ida' ? new Promise<never>(() => {}) : plan) })
  const words = () => designTabs.active.bus.getState().textObjects.map(({ text }) => text)
  const first = page.addText(zoe, null)
  const second = page.addText({ ...zoe, text: 'Ida' }, null)
  await first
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
  await page.undo(null)
  expect(await onLine).toMatchObject({ ok: true })
  expect(designTabs.active.bus.getState().shapes.map(({ id }) => id)).toEqual(['line'])
})
