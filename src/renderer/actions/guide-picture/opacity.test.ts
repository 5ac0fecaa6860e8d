import { expect, it, vi } from 'vitest'
import { newestOnly } from './opacity'

vi.mock('../../bridge', () => ({ appBridge: {} }))

it('sends the last value after the one that is on its way, whatever becomes of that', async () => {
  const sent: string[] = []
  const send = newestOnly(async ({ tabId }) => {
    sent.push(tabId)
    await new Promise((resolve) => setTimeout(resolve))
    if (sent.length === 1) throw new Error('refused')
  })
  vi.spyOn(console, 'error').mockImplementationOnce(() => {})
  const command = { type: 'SetGuideImage', payload: { guideImage: {} } } as const
  await Promise.all(['30', '40', '50', '60'].map((tabId) => send({ command, tabId })))
  expect(sent).toEqual(['30', '60'])
})
