import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => vi.unstubAllGlobals())

const keysOn = async (platform: string) => {
  vi.resetModules()
  vi.stubGlobal('desktop', { platform })
  return { ...(await import('./keys')), ...(await import('../localisation')) }
}

it('writes keys in words, and with the symbols of a Mac on a Mac', async () => {
  const { shortcutLabel, t } = await keysOn('linux')
  const mac = await keysOn('darwin')
  const labels = (write: typeof shortcutLabel) =>
    ['CmdOrCtrl+Shift+S', 'Alt+Escape', 'Command+Q', 'F11', 'CmdOrCtrl+=', ''].map((keys) => write(keys))
  expect(labels(shortcutLabel)).toEqual(['Ctrl+Shift+S', 'Alt+Escape', 'Ctrl+Q', 'F11', 'Ctrl+=', ''])
  expect(labels(mac.shortcutLabel)).toEqual(['⌘⇧S', '⌥⎋', '⌘Q', 'F11', '⌘=', ''])
  const close = 'designTabs.closeShortcut'
  expect([t(close), mac.t(close)]).toEqual(['Close (Ctrl+W)', 'Close (⌘W)'])
})
