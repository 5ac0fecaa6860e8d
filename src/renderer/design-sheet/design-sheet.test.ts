import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { StitchEntry } from '../stitches/stitch-entry'
import { keepPdfBranding, loadPdfBranding, parseBranding } from './branding'
import { type ColourRow, colourRows, designStats } from './design-stats'
import { buildDesignInfoPdf, type DesignSheet } from './sheet-pdf'

const pace = { spm: 500, variance: false, machineType: 'single' } as const
const sewn = (count: number) =>
  ({
    stitches: Float64Array.from({ length: count * 2 }, (_, i) => i * 10),
    borderStitches: new Float64Array(0),
  }) as unknown as StitchEntry

const object = (id: string, color: string, closed = true) => sampleShape({ id, color, closed })
const shapes = [
  object('a', '#ff0000'),
  object('b', '#FF0000'),
  object('c', '#0000ff'),
  object('d', '#ff0000'),
]
const figures = (entries: Record<string, StitchEntry | null>) => {
  const rows = colourRows([...shapes, object('open', '#00ff00', false)], ({ id }) => entries[id])
  return { rows: rows.map(({ stitches }) => stitches), stats: designStats(shapes, rows, null, pace) }
}

it('counts each colour as it comes up, and passes over an object that can’t be sewn', () => {
  const { rows, stats } = figures({ a: sewn(5), b: null, c: sewn(3), d: sewn(2) })
  expect(rows).toEqual([5, 3, 2])
  expect(stats).toMatchObject({ stitchCount: 10, colorCount: 2, colorChanges: 2, trims: null })
})

it('gives no total while stitches are missing', () => {
  const { rows, stats } = figures({ a: sewn(5), c: sewn(3), d: sewn(2) })
  expect(rows).toEqual([null, 3, 2])
  expect(stats).toMatchObject({ stitchCount: null, sewSeconds: null })
  expect(designStats([], [], null, pace)).toMatchObject({ stitchCount: null, widthMm: null, trims: null })
})

const row = (i: number): ColourRow => ({ color: '#123456', stitches: i, thread: undefined })
const sheet = (more: Partial<DesignSheet>): string => {
  const stats = designStats([], [], null, pace)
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
