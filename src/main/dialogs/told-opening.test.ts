import { expect, it, vi } from 'vitest'
import { openTestWindow } from '../window-fixtures'
import { toldOpening } from './told-opening'

it('shows what can be stopped again when a later file is open', async () => {
  vi.useFakeTimers()
  const { page } = openTestWindow()
  const shown: unknown[] = []
  page.onOpening((...opening) => shown.push(opening))
  const stop = new AbortController()
  const drawing = toldOpening('/large.svg', () => new Promise<never>(() => {}), stop)
  const later = toldOpening('/later.dst', () => new Promise<void>((resolve) => setTimeout(resolve, 500)))
  const quick = toldOpening('/quick.dst', async () => {})
  await vi.advanceTimersByTimeAsync(600)
  await Promise.all([later, quick])
  void page.stopOpening()
  await expect(drawing).rejects.toThrow('aborted')
  expect(shown).toEqual([
    ['large.svg', true],
    ['later.dst', false],
    ['large.svg', true],
    [null, false],
  ])
  vi.useRealTimers()
})
