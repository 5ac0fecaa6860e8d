/*
 * Starts the zoom module afresh with a chosen stored text, then checks the factor it reads and
 * what a change does to the page, the storage and the main process.
 */
import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => vi.unstubAllGlobals())

/** A window that starts with a stored zoom; `told` is what the main process hears. */
async function startWith(stored: string | null) {
  vi.resetModules()
  const told: unknown[] = []
  const written: string[] = []
  // Custom properties land on the same object as plain ones such as zoom, so one comparison covers
  // both.
  const style = { setProperty: (name: string, value: string) => Object.assign(style, { [name]: value }) }
  vi.stubGlobal('document', { documentElement: { style } })
  vi.stubGlobal('localStorage', {
    getItem: () => stored,
    setItem: (_: string, text: string) => written.push(text),
  })
  vi.stubGlobal('window', {
    desktop: { channel: { send: (text: string) => told.push(JSON.parse(text).values), onMessage() {} } },
  })
  return { ...(await import('./ui-zoom')), style: style as Record<string, unknown>, told, written }
}

// A blank text needs its own case: Number(' ') is 0, which would be clamped to 0.8 instead of
// giving 1.
it.each([
  [null, 1],
  [' ', 1],
  ['abc', 1],
  ['1.3', 1.3],
  ['0.1', 0.8],
  ['9', 1.75],
])('starts from a stored %s at %s', async (stored, zoom) => {
  expect((await startWith(stored)).getUiZoom()).toBe(zoom)
})

it('zooms the page at once, within the steps, and tells of real changes only', async () => {
  const { setUiZoom, style, told, written } = await startWith('1')
  // 2 is clamped to 1.75, so the next call finds the zoom unchanged and returns before it writes
  // or sends anything.
  setUiZoom(2)
  setUiZoom(1.75)
  expect(style).toMatchObject({ zoom: '1.75', '--ui-zoom': '1.75', '--ui-zoom-inv': String(1 / 1.75) })
  expect(told).toEqual([[1.75]])
  expect(written).toEqual(['1.75'])
})
