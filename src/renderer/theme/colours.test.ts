/*
 * Reads the two style sheets as raw text and checks them against the lists of themes and accents.
 * Rules are found by their selector, and their custom properties become a record for comparing
 * contrast or names.
 */
import { expect, it } from 'vitest'
import { contrast, hexToRgb } from '../../shared/threads/colour'
import accents from './accents.css?raw'
import palettes from './palettes.css?raw'
import { ACCENTS, THEMES } from './themes'

/** The colours that a style sheet sets for a selector, by their names. */
function valuesOf(sheet: string, selector: string): Record<string, string> {
  // A comment before a rule is caught along with its selectors, so the text is split at the
  // comment's end as well as at commas. The first matching rule wins.
  const rule = [...sheet.matchAll(/([^{}]+)\{([^}]*)\}/g)].find(([, selectors]) =>
    selectors.split(/,|\*\//).some((one) => one.trim() === selector),
  )
  // A selector without a rule gives an empty record, which then fails the comparisons below.
  return Object.fromEntries(
    [...(rule?.[2] ?? '').matchAll(/(--[\w-]+): (\S[^;]*)/g)].map(([, ...one]) => one),
  )
}

const coloursOf = (sheet: string, selector: string) => Object.keys(valuesOf(sheet, selector))

it.each(THEMES.map(({ id }) => id))(
  'shows the edges of fields and boxes, and switches that are off, in %s',
  (id) => {
    const theme = valuesOf(palettes, `[data-preview-theme="${id}"]`)
    const grounds = ['surface', 'surface-2', 'surface-3', 'elevated', 'input']
    for (const edge of ['--color-input-border', '--color-border-strong'])
      for (const ground of grounds)
        expect(contrast(hexToRgb(theme[edge]), hexToRgb(theme[`--color-${ground}`]))).toBeGreaterThanOrEqual(
          3,
        )
  },
)

it('has every colour of each theme, in the window and in its picture', () => {
  const all = coloursOf(palettes, ':root')
  // Without this, a pattern that matched nothing would compare empty lists and pass.
  expect(all).toContain('--color-surface')
  for (const { id } of THEMES) {
    // The names must also come in the same order as under :root. The id stands in both lists so
    // that a failure names its theme.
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
