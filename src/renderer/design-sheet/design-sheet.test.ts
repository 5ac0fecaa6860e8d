import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { ColourFigures } from '../../shared/machine-files/figures'
import { keepPdfBranding, loadPdfBranding, parseBranding } from './branding'
import { designStats } from './design-stats'
import { buildDesignInfoPdf, type DesignSheet } from './sheet-pdf'

const pace = { spm: 500, variance: false, machineType: 'single' } as const

it('prints what is sewn, and no figures of nothing', () => {
  const figures = { stitches: 10, colours: [], colourCount: 2, colourChanges: 1, trims: 3, extents: null }
  expect(designStats([sampleShape()], figures, pace)).toMatchObject({
    widthMm: 10,
    stitchCount: 10,
    sewSeconds: 1.2 + 60 + 18,
    trims: 3,
  })
  expect(designStats([], null, pace)).toMatchObject({ stitchCount: null, widthMm: null, trims: null })
  expect(designStats([], { ...figures, stitches: 0 }, pace)).toMatchObject({
    stitchCount: null,
    sewSeconds: null,
  })
})

const row = (i: number): ColourFigures => ({ color: '#123456', stitches: i, thread: undefined })
const sheet = (more: Partial<DesignSheet>): string => {
  const stats = designStats([], null, pace)
  const branding = { businessName: '', website: '', copyright: '' }
  const plain = {
    designName: 'Rose',
    hoopLabel: '',
    dateText: '',
    previews: [],
    colours: [],
    stats,
    branding,
  }
  const file = buildDesignInfoPdf({ ...plain, logoJpeg: null, notes: null, puff: null, ...more })
  return [...file].map((byte) => String.fromCharCode(byte)).join('')
}

it('goes on over as many pages as the colours and notes need, and counts them all', () => {
  expect(sheet({ notes: ' \n' })).toContain('(Page 2 of 2)')
  const long = sheet({
    colours: Array.from({ length: 60 }, (_, i) => row(i)),
    notes: 'Tear-away.\n'.repeat(90),
  })
  expect(long).toContain('(Page 5 of 5)')
  expect(long.match(/\(THREAD CHART\)/g)).toHaveLength(2)
  expect(long).toContain('(Design Notes \\(continued\\))')
  expect(long).toContain('(1,770)')
})

it('keeps the branding without a logo that is too large to store', () => {
  let stored: string | null = null
  vi.stubGlobal('localStorage', {
    getItem: () => stored,
    setItem(_: string, text: string) {
      if (text.length > 200) throw new Error('The quota has been exceeded.')
      stored = text
    },
  })
  const branding = { ...parseBranding('{"businessName":"Nadel","website":7}'), logoDataUrl: 'x'.repeat(500) }
  keepPdfBranding(branding)
  expect(loadPdfBranding()).toEqual({ businessName: 'Nadel', website: '', copyright: '', logoDataUrl: null })
  vi.unstubAllGlobals()
})
