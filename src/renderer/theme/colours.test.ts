import { expect, it } from 'vitest'
import accents from './accents.css?raw'
import palettes from './palettes.css?raw'
import { ACCENTS, THEMES } from './themes'

/** The names of the colours that a style sheet sets for a selector. */
function coloursOf(sheet: string, selector: string): string[] {
  const rule = [...sheet.matchAll(/([^{}]+)\{([^}]*)\}/g)].find(([, selectors]) =>
    selectors.split(/,|\*\//).some((one) => one.trim() === selector),
  )
  return [...(rule?.[2] ?? '').matchAll(/(--[\w-]+): \S/g)].map(([, name]) => name)
}

it('has every colour of each theme, in the window and in its picture', () => {
  const all = coloursOf(palettes, ':root')
  expect(all).toContain('--color-surface')
  for (const { id } of THEMES) {
    expect([id, coloursOf(palettes, `[data-preview-theme="${id}"]`)]).toEqual([id, all])
    if (id !== 'linen') expect([id, coloursOf(palettes, `:root[data-ui-theme="${id}"]`)]).toEqual([id, all])
  }
})

it('has every colour of each accent, on light and on dark', () => {
  const all = coloursOf(accents, ':root')
  expect(all).toContain('--accent-raw')
  for (const { id } of ACCENTS)
    for (const base of ['', '[data-theme="dark"] '])
      expect([id, coloursOf(accents, `${base}[data-accent-preview="${id}"]`)]).toEqual([id, all])
})
