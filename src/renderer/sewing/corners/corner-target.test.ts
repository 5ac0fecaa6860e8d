/*
 * Checks that two corner changes made back to back add up. The mocked bridge shows a shape with
 * the corners it was sent, and the second change has to start from that shape.
 */
import { expect, it, vi } from 'vitest'
import type { Command, CommandPayload } from '../../../shared/document/commands'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { CornerSettings } from '../../../shared/document/settings/corner-settings'
import { getDesign } from '../../document/open-designs'
import { allSent, show } from '../../tools/tool-fixtures'
import { changeCorners, cornerTarget } from './corner-target'

vi.mock('../../bridge', () => ({
  appBridge: {
    async dispatch({ payload }: Command) {
      const { corners } = payload as CommandPayload<'SetCorners'>
      // Answers a timer later, so the second change is asked for while the first is still on its
      // way.
      await new Promise((resolve) => setTimeout(resolve))
      show([sampleShape({ id: 'leaf', corners: corners as CornerSettings })])
      return { ok: true }
    },
  },
}))

it('keeps the shape of the corners that was chosen right before their radius', async () => {
  const corners = { shape: 'sharp', radiusMm: 1 } as const
  const shown = [sampleShape({ id: 'leaf', corners })]
  show(shown)
  // Both changes share this target, whose `current` stays sharp; building on it would send sharp
  // with radius 3.
  const target = cornerTarget(shown, [])
  void changeCorners(target, { shape: 'round' }, 'Corners')
  void changeCorners(target, { radiusMm: 3 }, 'Corners')
  await allSent()
  expect(getDesign().shapes[0].corners).toMatchObject({ shape: 'round', radiusMm: 3 })
})
