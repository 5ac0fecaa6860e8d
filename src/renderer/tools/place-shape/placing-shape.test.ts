import { expect, it, vi } from 'vitest'
import type { LibraryShapeDef } from '../../../shape-library/model'
import { editorNotice } from '../../notices/notices'
import { drawnIcon } from '../../shape-icons/icons-in-turn'
import { armTool, getTool } from '../../tool-kit/armed-tool'
import { placeShape } from './placing-shape'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

it('tells that a shape can’t be drawn, logs it once, and leaves the tool in the hand', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  const faulty: LibraryShapeDef = {
    id: 'faulty',
    label: 'Broken Star',
    get parts(): never {
      throw new Error('The drawing is empty')
    },
  }
  armTool('select')
  expect(drawnIcon(faulty)).toBe('')
  placeShape(faulty)
  expect(getTool()).toBe('select')
  expect(editorNotice.getState().notice).toMatchObject({
    kind: 'refused',
    text: expect.stringContaining('Broken Star'),
  })
  expect(log).toHaveBeenCalledOnce()
})
