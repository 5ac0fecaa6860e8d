import { afterEach, expect, it, vi } from 'vitest'
import { armTool } from '../../tool-kit/armed-tool'
import { getToolState, goOn } from '../../tool-kit/current-state'
import { takeSent } from '../../tool-kit/fake-bridge'
import { followTools } from '../follow-tools'
import { allSent, click, show } from '../tool-fixtures'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

const stop = followTools()
afterEach(stop)

it('rails of unequal clicks are no pairs, though as many points come of them', async () => {
  show()
  armTool('satinColumn')
  for (const x of [0, 20, 40, 60, 80]) click(x, 0)
  goOn(getToolState().finish?.())
  goOn(getToolState().curve?.(true))
  for (const x of [30, 42, 54]) click(x, 30)
  goOn(getToolState().finish?.())
  await allSent()
  const { railA, railB, railsPaired } = takeSent().payload as Record<string, unknown[]>
  expect([railA.length, railB.length, railsPaired]).toEqual([5, 5, false])
})
