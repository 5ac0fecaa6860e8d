import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { followTools } from '../../tools/follow-tools'
import { show } from '../../tools/tool-fixtures'
import { getLiveEdit } from '../../view/live-edit'
import { followPointer } from './follow-pointer'
import { canvasMenu } from './right-click'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))
vi.hoisted(() => vi.stubGlobal('desktop', { platform: 'darwin' }))

it('takes a click with Ctrl for the right one on a Mac: it opens the menu, and moves nothing', () => {
  show([sampleShape({ id: 'leaf' })])
  const stop = followTools()
  armTool('select')
  setSelection(['leaf'])
  const canvas = Object.assign(new EventTarget(), {
    clientWidth: 1000,
    clientHeight: 1000,
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
  })
  const leave = followPointer(canvas as unknown as HTMLElement)
  const tell = (type: string, clientX: number, ctrlKey: boolean) =>
    canvas.dispatchEvent(
      Object.assign(new Event(type), { button: 0, buttons: 1, ctrlKey, clientX, clientY: 30, pointerId: 1 }),
    )
  const pull = (ctrlKey: boolean) => {
    tell('pointerdown', 50, ctrlKey)
    if (ctrlKey) tell('contextmenu', 50, ctrlKey)
    tell('pointermove', 90, ctrlKey)
    return { isMoved: getLiveEdit() !== null, hasMenu: canvasMenu.getState().request !== null }
  }
  expect(pull(true)).toEqual({ isMoved: false, hasMenu: true })
  expect(pull(false)).toMatchObject({ isMoved: true })
  leave()
  stop()
})
