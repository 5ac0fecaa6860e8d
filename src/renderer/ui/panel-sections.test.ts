import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => vi.unstubAllGlobals())

async function startWith(stored: Record<string, string>) {
  vi.resetModules()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, text: string) => Object.assign(stored, { [key]: text }),
  })
  return import('./panel-sections')
}

const KEY = 'korvex.toolPanelSections'

it('forgets the left panel once, and nothing else', async () => {
  const stored = { [KEY]: '{"transform":false,"autofix-panel":true}' }
  const first = await startWith(stored)
  expect(first.readPanelSectionState()).toEqual({ 'autofix-panel': true })
  first.writePanelSectionState('transform', false)
  const next = await startWith(stored)
  expect(next.readPanelSectionState()).toEqual({ 'autofix-panel': true, transform: false })
})

it.each(['not JSON', '7', 'null', '[true]'])('starts afresh from a stored %s', async (text) => {
  const stored: Record<string, string> = { [KEY]: text }
  const { readPanelSectionState, writePanelSectionState } = await startWith(stored)
  expect(readPanelSectionState()).toEqual({})
  writePanelSectionState('ties', true)
  expect(JSON.parse(stored[KEY])).toEqual({ ties: true })
})
