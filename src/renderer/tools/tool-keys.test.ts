import { expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { setSelection } from '../document/selection'
import { setToolState } from '../tool-kit/current-state'
import { takeSent } from '../tool-kit/fake-bridge'
import { selectNode } from './edit-nodes/selected-node'
import { selecting } from './select/selecting'
import { allSent, show } from './tool-fixtures'
import { followToolKeys } from './tool-keys'

const keys = vi.hoisted(() => ({ press: (_: object) => {} }))
vi.mock('../bridge', () => import('../tool-kit/fake-bridge'))
vi.mock('../ui', async (original) => ({
  ...(await original<object>()),
  onEditorKey(listener: typeof keys.press) {
    keys.press = listener
    return () => {}
  },
}))

it('takes away a node and no more, however long the key is held', async () => {
  show([sampleShape({ id: 'a', points: square() })])
  followToolKeys()
  setToolState(selecting)
  setSelection(['a'])
  selectNode('a', 1)
  const hold = (repeat: boolean) => keys.press({ code: 'Delete', key: 'Delete', repeat, preventDefault() {} })
  for (const repeat of [false, true, true]) hold(repeat)
  await allSent()
  expect(takeSent().types).toEqual(['DeletePoint'])
  hold(false)
  await allSent()
  expect(takeSent().types).toEqual(['DeleteShape'])
})

it('takes the keys of the keypad for the others of their name', async () => {
  const finish = vi.fn(() => selecting)
  show([sampleShape({ id: 'a', points: square() })])
  followToolKeys()
  setToolState({ ...selecting, finish })
  keys.press({ code: 'NumpadEnter', key: 'Enter', preventDefault() {} })
  expect(finish).toHaveBeenCalledOnce()
  setSelection(['a'])
  keys.press({ code: 'NumpadDecimal', key: 'Delete', preventDefault() {} })
  await allSent()
  expect(takeSent().types).toEqual(['DeleteShape'])
})
