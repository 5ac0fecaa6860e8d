import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { SewType } from '../../shared/document/settings/sew-types'
import type { Shape } from '../../shared/document/shape'
import { shownObjects } from '../view/shown-objects'
import { getKindFilter, setKindFilter } from './kind-filter'
import { openDesigns } from './open-designs'

vi.mock('../bridge', () => ({ appBridge: {} }))

const sewn = (id: string, sewType: SewType): Shape =>
  sampleShape({ id, sewAttributes: { ...sampleShape().sewAttributes, sewType } })
const show = (...shapes: Shape[]) =>
  openDesigns.setState({ tabs: [], tabId: 'a', design: { ...emptyDocument(), shapes } })

it.each<[string, Shape[], string | null]>([
  ['stays while one is left', [sewn('a', 'satin'), sewn('b', 'fill')], 'body:fill'],
  ['ends when none is sewn that way any more', [sewn('a', 'satin'), sewn('b', 'satin')], null],
  ['ends when an object comes that it would hide', [sewn('a', 'fill'), sewn('new', 'satin')], null],
])('a filter %s', (_name, after, filter) => {
  show(sewn('a', 'fill'), sewn('b', 'fill'), sewn('c', 'satin'))
  setKindFilter('body:fill')
  expect(shownObjects().map(({ id }) => id)).toEqual(['a', 'b'])
  show(...after)
  expect(getKindFilter()).toBe(filter)
})
