/*
 * Tests the figures, the finished PDF and the stored brand. The tests of the PDF build a whole
 * sheet from an empty one with a few fields replaced, then search its bytes as a string for
 * printed texts. The page count in the foot thus tells how the parts were laid out.
 */
import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { SewingStep } from '../../shared/machine-files/sewing-steps'
import { measureText } from '../../shared/pdf/pdf-text'
import { RIGHT } from '../../shared/pdf/sheet-look'
import { keepPdfBranding, loadPdfBranding, parseBranding } from './branding'
import { designStats } from './design-stats'
import { buildDesignInfoPdf, type DesignSheet } from './sheet-pdf'

const pace = { spm: 500, variance: false, machineType: 'single' } as const

it('prints what is sewn, and no figures of nothing', () => {
  const figures = {
    ...{ stitches: 10, steps: [], colourCount: 2, colourChanges: 1, stops: 0 },
    ...{ trims: 3, extents: null },
  }
  // 120 × 110 units make 12 × 11 mm.
  const extents = { minX: -60, minY: -55, maxX: 60, maxY: 55 }
  // Ten stitches at 500 a minute take 1.2 seconds; the rest is for the colour change and the three
  // trims.
  expect(designStats([sampleShape()], { ...figures, extents }, pace)).toMatchObject({
    widthMm: 12,
    heightMm: 11,
    stitchCount: 10,
    sewSeconds: 1.2 + 60 + 18,
    trims: 3,
  })
  expect(designStats([], null, pace)).toMatchObject({ stitchCount: null, widthMm: null, trims: null })
  // Figures that are there but count no stitches must give null, not a printed 0.
  expect(designStats([], { ...figures, stitches: 0 }, pace)).toMatchObject({
    stitchCount: null,
    sewSeconds: null,
  })
})

/**
 * Row `i` has `i` stitches, which makes the total easy to foretell.
 */
const row = (i: number): SewingStep => ({
  ...{ color: '#123456', stitches: i },
  ...{ from: 0, firstBlock: 0, blocks: 1 },
})
const branding = { businessName: '', website: '', copyright: '' }
const sheet = (more: Partial<DesignSheet>): string => {
  const stats = designStats([], null, pace)
  const plain = {
    designName: 'Rose',
    hoopLabel: '',
    dateText: '',
    previews: [],
    steps: [],
    stats,
    branding,
  }
  // `more` is spread last, so that it wins over the plain values.
  const file = buildDesignInfoPdf({ ...plain, logoJpeg: null, notes: null, puff: null, ...more })
  // One character for each byte: decoding as UTF-8 would spoil accented letters, which take a
  // single byte in the file.
  return [...file].map((byte) => String.fromCharCode(byte)).join('')
}

/** The head of a JPEG file of 2000 × 1212 pixels. */
const jpeg = () => Uint8Array.of(0xff, 0xd8, 0xff, 0xc0, 0, 17, 8, 4, 188, 7, 208, 3, 0, 0, 0)
const previews = (count: number) => Array.from({ length: count }, () => ({ caption: 'Look', jpeg: jpeg() }))

// The numbers are the colours, the pictures and the pages expected.
it.each([
  ['nothing but figures', 0, 0, 1],
  ['a few threads, on the page of the figures', 6, 3, 2],
  ['some more beside a smaller picture', 11, 3, 2],
  ['sixty threads', 60, 1, 3],
])('leaves no page half empty: %s', (_, colours, pictures, pages) => {
  const file = sheet({
    steps: Array.from({ length: colours }, (_, i) => row(i)),
    previews: previews(pictures),
    notes: ' \n',
  })
  // Both numbers are the same, so this finds the foot of the last page and fails if there is one
  // page more or less.
  expect(file).toContain(`(Page ${pages} of ${pages})`)
})

it('keeps long names within their place, and spells them as the faces can', () => {
  const businessName = 'Ćosić '.repeat(30)
  const file = sheet({ designName: `Zlatá ${'kůň '.repeat(40)}`, branding: { ...branding, businessName } })
  // Takes face, size, left edge and words out of the text commands; \x85 is the byte of the
  // ellipsis and is turned back before measuring.
  const texts = [...file.matchAll(/BT \/F([12]) ([\d.]+) Tf [\d. ]+ rg ([\d.]+) [\d.]+ Td \((.*)\) Tj ET/g)]
  for (const [, face, size, x, text] of texts) {
    const font = face === '2' ? 'bold' : 'regular'
    expect(Number(x) + measureText(text.replaceAll('\x85', '…'), Number(size), font)).toBeLessThan(
      RIGHT + 0.01,
    )
  }
  // The á has a place in the face's encoding and stays, while ů and ň lose their marks.
  expect(file).toContain('(Zlatá kun kun')
  expect(file).toContain('(Cosic Cosic')
})

it.each([
  ['Nadel & Faden', 'www.stickerei-mustermann.de · kontakt@stickerei-mustermann.de · 0761 1234567'],
  ['Stickerei Mustermann & Co., Donaueschingen an der jungen Donau', 'nadel.example'],
])('prints the whole foot where there is room: %s, %s', (copyright, website) => {
  const file = sheet({ branding: { ...branding, copyright, website } })
  // The brackets enclose the whole string, so a shortened text would not match.
  for (const text of [copyright, website]) expect(file).toContain(`(${text})`)
})

it('goes on over as many pages as the colours and notes need, and counts them all', () => {
  const long = sheet({
    steps: Array.from({ length: 60 }, (_, i) => row(i)),
    notes: 'Tear-away.\n'.repeat(90),
  })
  expect(long).toContain('(Page 5 of 5)')
  // The column heads are drawn again on each page of the table, so three of them mean three pages.
  // The table's title is written in other letters and doesn't count.
  expect(long.match(/\(THREAD CHART\)/g)).toHaveLength(3)
  expect(long).toContain('(Design Notes \\(continued\\))')
  // 0 + 1 + … + 59 = 1770.
  expect(long).toContain('(1,770)')
})

it('keeps the branding without a logo that is too large to store', () => {
  let stored: string | null = null
  vi.stubGlobal('localStorage', {
    getItem: () => stored,
    setItem(_: string, text: string) {
      // The 500 characters of the logo go over this limit, so only the second attempt, without it,
      // is stored.
      if (text.length > 200) throw new Error('The quota has been exceeded.')
      stored = text
    },
  })
  // The website is a number here and has to come back as an empty text.
  const branding = { ...parseBranding('{"businessName":"Nadel","website":7}'), logoDataUrl: 'x'.repeat(500) }
  keepPdfBranding(branding)
  expect(loadPdfBranding()).toEqual({ businessName: 'Nadel', website: '', copyright: '', logoDataUrl: null })
  vi.unstubAllGlobals()
})
