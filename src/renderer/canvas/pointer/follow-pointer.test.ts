/*
 * Sends made-up pointer events through followPointer to the real tools, and checks what becomes of
 * the selection, the live edit and the menu.
 */
import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { getSelection, setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { followTools } from '../../tools/follow-tools'
import { show } from '../../tools/tool-fixtures'
import { getLiveEdit } from '../../view/live-edit'
import { followPointer } from './follow-pointer'
import { canvasMenu } from './right-click'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))
// Hoisted above the imports, so that modules which read the platform as they load already find a
// Mac.
vi.hoisted(() => vi.stubGlobal('desktop', { platform: 'darwin' }))

function canvasWithPointer() {
  const stops = [followTools()]
  const canvas = Object.assign(new EventTarget(), {
    clientWidth: 1000,
    clientHeight: 1000,
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
  })
  stops.push(followPointer(canvas as unknown as HTMLElement))
  // Events made by a script are not trusted, so followPointer never asks this bare target to
  // capture the pointer.
  const tell = (type: string, clientX: number, ctrlKey = false) =>
    canvas.dispatchEvent(
      Object.assign(new Event(type), { button: 0, buttons: 1, ctrlKey, clientX, clientY: 30, pointerId: 1 }),
    )
  return {
    tell,
    leave() {
      for (const stop of stops) stop()
    },
  }
}

it('leaves a word selected that was ready before the button was let go', () => {
  show([sampleShape({ id: 'letter' })])
  const { tell, leave } = canvasWithPointer()
  armTool('textPlace')
  tell('pointerdown', 900)
  // Stands for a word finished between press and click: the tool is no longer the one pressed
  // with, so the click is dropped.
  armTool('select')
  setSelection(['letter'])
  tell('click', 900)
  expect(getSelection()).toEqual(['letter'])
  leave()
})

it('takes a click with Ctrl for the right one on a Mac: it opens the menu, and moves nothing', () => {
  show([sampleShape({ id: 'leaf' })])
  const { tell, leave } = canvasWithPointer()
  armTool('select')
  setSelection(['leaf'])
  const pull = (ctrlKey: boolean) => {
    tell('pointerdown', 50, ctrlKey)
    if (ctrlKey) tell('contextmenu', 50, ctrlKey)
    tell('pointermove', 90, ctrlKey)
    return { isMoved: getLiveEdit() !== null, hasMenu: canvasMenu.getState().request !== null }
  }
  expect(pull(true)).toEqual({ isMoved: false, hasMenu: true })
  // The same 40 pixels without Ctrl are a drag. The menu is not checked, as the request of the
  // first pull is still there.
  expect(pull(false)).toMatchObject({ isMoved: true })
  leave()
})
