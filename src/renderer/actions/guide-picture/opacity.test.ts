import { expect, it, vi } from 'vitest'
import { dispatch } from '../../document/edits'
import { sendNewest } from './opacity'

vi.mock('../../bridge', () => ({ appBridge: {} }))
vi.mock('../../document/edits')

it('sends the last value after the one that is on its way, whatever becomes of that', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {})
  vi.mocked(dispatch).mockRejectedValueOnce(new Error('refused'))
  const command = { type: 'SetGuideImage', payload: { guideImage: {} } } as const
  for (const tabId of ['30', '40', '50', '60']) sendNewest({ command, tabId })
  await vi.waitFor(() =>
    expect(vi.mocked(dispatch).mock.calls.map(([, tabId]) => tabId)).toEqual(['30', '60']),
  )
})
