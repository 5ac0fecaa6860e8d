import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { getDesign } from '../../document/open-designs'
import { allSent, show } from '../../tools/tool-fixtures'
import { applyToAll } from './change-several'

vi.mock('../../bridge', () => ({
  appBridge: {
    // The design comes back a moment later, with the record as it was sent.
    async dispatch({ payload }: { payload: { updates: { shapeId: string; sewAttributes: object }[] } }) {
      await new Promise((resolve) => setTimeout(resolve))
      const [{ shapeId, sewAttributes }] = payload.updates
      show([
        sampleShape({ id: shapeId, sewAttributes: { ...sampleShape().sewAttributes, ...sewAttributes } }),
      ])
      return { ok: true }
    },
  },
}))

it('keeps a number that was typed when a button is pressed right after it', async () => {
  const shown = [sampleShape({ id: 'leaf' })]
  show(shown)
  void applyToAll(shown, { density: 7 })
  void applyToAll(shown, { underSew: false })
  await allSent()
  expect(getDesign().shapes[0].sewAttributes).toMatchObject({ density: 7, underSew: false })
})
