import { beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape, sampleText } from '../../../shared/document/design-fixtures'
import { buildDesignRows } from '../../../shared/document/edits/design-rows'
import { setKindFilter } from '../../document/kind-filter'
import { getDesign, openDesigns } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { armTool, getTool } from '../../tool-kit/armed-tool'
import { chooseItem, chooseRange } from './choose-item'
import { dropPlace } from './drop-place'
import { dropRows } from './drop-rows'
import { HEAD_HEIGHT, itemAt, listHeight, listItems, ROW_HEIGHT } from './list-items'
import { usualName } from './row-words'

vi.mock('../../bridge', () => ({
  appBridge: {
    async dispatch({ payload: { order } }: { payload: { order: readonly string[] } }) {
      await new Promise((resolve) => setTimeout(resolve))
      const shapes = order.map((id) => getDesign().shapes.find((shape) => shape.id === id)!)
      openDesigns.setState({ design: { ...getDesign(), shapes } })
      return { ok: true }
    },
  },
}))

/** Objects of a group g, a word w in two parts, and one of each sewn as satin. */
const DESIGN = 'a b/g c/g* w1 w2 d* w3'
const shapes = DESIGN.split(' ').map((code) => {
  const [id, groupId] = code.replace('*', '').split('/')
  const sewType = code.endsWith('*') ? ('satin' as const) : ('fill' as const)
  return sampleShape({
    id,
    sewAttributes: { ...sampleShape().sewAttributes, sewType },
    ...(groupId && { groupId }),
    ...(id.length > 1 && { textGroupId: id[0] }),
  })
})
const sewn = shapes.map(({ id }) => id)
const rows = buildDesignRows(shapes, [])
const items = listItems(rows, null)
const keys = items.map(({ key }) => key)
const find = (key: string, list = items) => list.find((item) => item.key === key)!

beforeEach(() => {
  openDesigns.setState({ tabs: [], tabId: 'a', design: { ...emptyDocument(), shapes } })
  setKindFilter(null)
  setSelection([])
})

it('lists rows under the headings of their groups, and finds them by their place', () => {
  expect(keys).toEqual(['a', 'head:g', 'b', 'c', 'w#1', 'd', 'w#2'])
  expect(listHeight(items)).toBe(6 * ROW_HEIGHT + HEAD_HEIGHT)
  expect([-5, ROW_HEIGHT - 1, ROW_HEIGHT, 9999].map((y) => keys[itemAt(items, y)])).toEqual([
    'a',
    'a',
    'head:g',
    'w#2',
  ])
  const satins = listItems(rows, 'body:satin')
  expect(satins.map((item) => [item.key, item.kind === 'row' && item.number])).toEqual([
    ['head:g', false],
    ['c', 3],
    ['d', 5],
  ])
})

it('calls a shadow by what its word says', () => {
  const letters = ['shadowtext-8-shadowtext-7-w', 'shadowtext-7-w', 'w'].map((textGroupId) =>
    sampleShape({ id: textGroupId, textGroupId }),
  )
  const names = buildDesignRows(letters, [sampleText({ id: 'w', text: 'Ida' })]).map(usualName)
  expect(names).toEqual(['Shadow of “Ida”', 'Shadow of “Ida”', 'Ida'])
})

it.each([
  ['a', '', 'a'],
  // A row means its own objects, the heading the whole group, and any part of a word the word.
  ['c', 'a', 'c'],
  ['c', 'a +', 'a c'],
  ['c', 'a c +', 'a'],
  ['head:g', '', 'b c'],
  ['head:g', 'a b c +', 'a'],
  ['w#2', '', 'w1 w2 w3'],
])('a click on %s with "%s" selected selects "%s"', (key, selected, expected) => {
  armTool('measure')
  setSelection(selected.split(' ').filter((id) => id && id !== '+'))
  chooseItem(find(key), selected.includes('+'))
  expect(getSelection().join(' ')).toBe(expected)
  expect(getTool()).toBe('select')
})

it('a filter leaves only what is shown to be selected', () => {
  setKindFilter('body:satin')
  chooseItem(find('head:g', listItems(rows, 'body:satin')), false)
  expect(getSelection()).toEqual(['c'])
})

it.each([
  ['a', 'b', 'a b'],
  ['w#1', 'b', 'b c w1 w2'],
  ['a', 'head:g', 'a b c'],
])('a range from %s to %s selects %s', (from, to, expected) => {
  chooseRange(items, keys.indexOf(from), keys.indexOf(to))
  expect([...getSelection()].sort().join(' ')).toBe(expected)
})

it.each([
  ['d', 'a', 'above', 'd a b c w1 w2 w3'],
  ['a', 'w#1', 'below', 'b c w1 w2 a d w3'],
  // On a heading, before everything under it.
  ['d', 'head:g', 'below', 'a d b c w1 w2 w3'],
  ['w3 a', 'c', 'below', 'b c a w3 w1 w2 d'],
  ['a', 'head:g', 'above', null],
  ['a', 'a', 'below', null],
])('%s dropped on %s, %s its middle', (dragged, key, side, order) => {
  const item = find(key)
  const y = item.top + item.height * (side === 'below' ? 0.8 : 0.2)
  const place = dropPlace(items, sewn, new Set(dragged.split(' ')), y)
  expect(place?.order.join(' ') ?? null).toBe(order)
})

it('a row that is dragged while the one before is still on its way leaves that where it was dropped', async () => {
  const drop = (id: string, key: string) => {
    const dragged = new Set([id])
    return dropRows(dragged, dropPlace(items, sewn, dragged, find(key).top + 1)!)
  }
  await Promise.all([drop('d', 'a'), drop('w3', 'b')])
  expect(
    getDesign()
      .shapes.map(({ id }) => id)
      .join(' '),
  ).toBe('d a w3 b c w1 w2')
})
