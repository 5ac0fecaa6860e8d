import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { shapeMoved } from '../../shared/document/edits/moved'
import { openDesigns } from '../document/open-designs'
import { moving } from '../tools/move-objects/moving'
import { pointerAt } from '../tools/tool-fixtures'
import { getLiveEdit } from './live-edit'

const answers: (() => void)[] = []
vi.mock('../bridge', () => ({
  appBridge: { dispatch: () => new Promise((resolve) => answers.push(() => resolve({ ok: true }))) },
}))

const shape = sampleShape()
const show = (...shapes: (typeof shape)[]) =>
  openDesigns.setState({ tabs: [], tabId: 'a', design: { ...emptyDocument(), shapes } })
const pointer = (x: number, y: number) => pointerAt(x, y, { alt: true })
const settled = () => new Promise((resolve) => setTimeout(resolve))

it('shows a moved object where it was dropped until the design has it there, and never moves it twice', async () => {
  show(shape)
  const drag = moving(pointer(50, 50), shape.id)
  drag.move(pointer(80, 60))
  drag.end(pointer(80, 60), true)
  await settled()
  const edit = getLiveEdit()!
  expect(edit.shapes.has(shape)).toBe(true)
  expect(edit.change(shape).points[0]).toEqual({ x: 30, y: 10 })

  // The design changes before the command is answered.
  const moved = shapeMoved(shape, 30, 10)
  show(moved)
  expect(edit.shapes.has(moved)).toBe(false)
  answers.pop()!()
  await settled()
  expect(getLiveEdit()).toBeNull()
})

it('tells the design nothing of a press that was no drag', async () => {
  show(shape)
  moving(pointer(50, 50), shape.id).end(null, false)
  await settled()
  expect(answers).toEqual([])
})
