import { renderToStaticMarkup } from 'react-dom/server'
import { expect, it, vi } from 'vitest'

vi.mock('../bridge', () => ({ appBridge: { onBatchProgress: () => () => {} } }))
const { loadLaterTexts } = await import('../localisation')
const { BatchFiles } = await import('./BatchFiles')
const { batch } = await import('./batch-run')

it('says how many files a cancelled run has left out', async () => {
  await loadLaterTexts()
  const told = (succeeded: number, failed: number) =>
    renderToStaticMarkup(
      <BatchFiles {...batch.getState()} summary={{ succeeded, failed, total: 5, logPath: '' }} />,
    )
  expect(told(1, 1)).toContain('1 of 5 files succeeded · 1 failed · Cancelled, 3 not started')
  expect(told(4, 1)).not.toContain('Cancelled')
})
