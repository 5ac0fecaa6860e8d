import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { Desktop, WindowOptions } from '../../desktop/desktop'
import { startDesktop } from '../desktop'
import { offerRecovery } from '../files/recovery-offer'
import { openOutside } from './links'
import { createWindow, mainWindow } from './main-window'

vi.mock('../files/recovery-offer', () => ({ offerRecovery: vi.fn(async () => {}) }))

let options: WindowOptions
const shown = vi.fn(async () => {})
const reloadPage = vi.fn(async () => {})
const openLink = vi.fn(async () => {})

beforeEach(async () => {
  vi.useFakeTimers()
  for (const mock of [shown, reloadPage, openLink, vi.mocked(offerRecovery)]) mock.mockClear()
  const openWindow = async (asked: WindowOptions) => {
    options = asked
    return { show: shown, reloadPage }
  }
  startDesktop({} as never, () => ({ openWindow, openLink }) as unknown as Desktop)
  await createWindow({ mayClose: async () => true, onClosed: () => {} })
})
afterEach(() => {
  options.onClosed()
  vi.useRealTimers()
})

it('shows the window once, when its page is ready or after ten seconds', async () => {
  await vi.advanceTimersByTimeAsync(9_999)
  expect(shown).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  options.onPageReady()
  options.onPageReady()
  await vi.advanceTimersByTimeAsync(20_000)
  expect(shown).toHaveBeenCalledTimes(1)
  expect(offerRecovery).toHaveBeenCalledTimes(1)
  options.onClosed()
  expect(mainWindow).toBeNull()
})

it('reloads a page that died, three times within a minute', () => {
  options.onPageGone('clean-exit', 0)
  expect(reloadPage).not.toHaveBeenCalled()
  for (const [seconds, reloads] of [
    [0, 1],
    [20, 2],
    [20, 3],
    [19, 3],
    [1, 4],
  ]) {
    vi.advanceTimersByTime(seconds * 1000)
    options.onPageGone('crashed', 5)
    expect(reloadPage).toHaveBeenCalledTimes(reloads)
  }
})

it('opens only web pages and mail addresses outside', () => {
  for (const address of ['HTTPS://quendle.example/', 'mailto:help@quendle.example']) openOutside(address)
  for (const address of ['http://quendle.example/', 'file:///etc/passwd', 'javascript:alert(1)'])
    openOutside(address)
  expect(openLink.mock.calls).toEqual([['HTTPS://quendle.example/'], ['mailto:help@quendle.example']])
})
