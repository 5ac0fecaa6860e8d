import { expect, it, vi } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { takeSent } from '../../tool-kit/fake-bridge'
import { show } from '../../tools/tool-fixtures'
import { switchApplique } from './applique-switch'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

it('gives back the border that it replaced, and no border that the user had switched off', async () => {
  const unsewn = { ...DEFAULT_BORDER, enabled: false }
  const appliqueAttributes = defaultAppliqueAttributes()
  for (const [border, expected] of [
    [DEFAULT_BORDER, 'CompositeEdit'],
    [unsewn, 'SetAppliqueAttributes'],
  ] as const) {
    const star = sampleShape({ borderAttributes: border })
    show([star])
    await switchApplique(star, true)
    show([{ ...star, borderAttributes: unsewn, appliqueAttributes }])
    takeSent()
    await switchApplique(star, false)
    expect(takeSent().types).toEqual([expected])
  }
})

it('cuts the eyes of an animal out of the fabric, too', async () => {
  const bear = sampleShape({ holes: [square(10, 20, 20)] })
  show([bear])
  await switchApplique(bear, true)
  expect(takeSent().payload).toMatchObject({ appliqueAttributes: { traceHoles: true } })
})
