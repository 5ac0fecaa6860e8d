import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { inTurn } from '../document/command-series'
import { openDesigns } from '../document/open-designs'
import { whileRebuilding } from '../document/rebuild-word'
import { draggedObjects } from './dragged-objects'
import { takeSent } from './fake-bridge'

vi.mock('../bridge', () => import('./fake-bridge'))

it('a name that was typed just before it is dragged goes along with all its letters', async () => {
  const letters = (...ids: string[]) => ids.map((id) => sampleShape({ id, textGroupId: 'name' }))
  const show = (shapes: ReturnType<typeof letters>) =>
    openDesigns.setState({ tabs: [], tabId: 'tab', design: { ...emptyDocument(), shapes } })
  show(letters('g0', 'g1'))
  let answer = () => {}
  void whileRebuilding(
    new Promise<void>((resolve) => {
      answer = resolve
    }),
  )
  const dragged = draggedObjects(['g0', 'g1'])
  dragged.send((shapeIds) => ({
    type: 'TranslateShapes',
    payload: { shapeIds: [...shapeIds], dx: 5, dy: 0 },
  }))
  await new Promise((resolve) => setTimeout(resolve))
  show(letters('g0', 'g1', 'g2'))
  expect(dragged.shown().size).toBe(3)
  answer()
  await inTurn(async () => {})
  expect(takeSent().taken.map(({ command }) => command.payload)).toEqual([
    { shapeIds: ['g0', 'g1', 'g2'], dx: 5, dy: 0 },
  ])
})
