// The name of the design and its figures, at the head of the first page.
import { decimalText } from '../../shared/localisation'
import { fittedText, type PdfFont } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, GREY, HEADER_H, MARGIN } from '../../shared/pdf/sheet-look'
import { printedDuration } from '../../shared/sewing/sewing-time'
import { formatNumber } from '../localisation'
import type { BrandedPages } from './branded-pages'
import type { DesignStats } from './design-stats'

/**
 * Four facts share a row, and each row takes FACT_H of the page's height.
 */
const COLUMNS = 4
const COLUMN_W = CONTENT_W / COLUMNS
const FACT_H = 40
const UNKNOWN = '—'

/**
 * Zero is a known count and prints as a number. The dash stands for null.
 */
const countText = (count: number | null) => (count === null ? UNKNOWN : formatNumber(count))

interface Facts {
  readonly designName: string
  readonly hoopLabel: string
  readonly stats: DesignStats
}

/**
 * Needs a page already begun, and leaves `pages.y` below the last row for whatever is drawn next.
 */
export function drawFacts(pages: BrandedPages, { designName, hoopLabel, stats }: Facts): void {
  const { widthMm, heightMm, sewSeconds } = stats
  // One missing side turns the whole size into a dash, never half a measure.
  const hasSize = widthMm !== null && heightMm !== null
  // There are seven facts, or eight when there are stops: zero stops leave the last one out.
  const facts = [
    ['DESIGN SIZE', hasSize ? `${decimalText(widthMm, 1)} × ${decimalText(heightMm, 1)} mm` : UNKNOWN],
    ['STITCH COUNT', countText(stats.stitchCount)],
    ['EST. SEW TIME', sewSeconds === null ? UNKNOWN : printedDuration(sewSeconds)],
    ['HOOP', hoopLabel],
    ['COLOURS', String(stats.colorCount)],
    ['COLOUR CHANGES', String(stats.colorChanges)],
    ['TRIMS', countText(stats.trims)],
    ...(stats.stops ? [['STOPS AMONG THE CHANGES', String(stats.stops)]] : []),
  ]
  const { page } = pages
  const strong = (
    words: string,
    x: number,
    y: number,
    width: number,
    sizes: { size: number; least: number },
  ) => {
    const font: PdfFont = 'bold'
    const { text, size } = fittedText(words, sizes, width, font)
    page.text(text, x, y, { font, size, color: DARK })
  }
  strong(designName, MARGIN, HEADER_H + 34, CONTENT_W, { size: 19, least: 11 })
  facts.forEach(([label, value], i) => {
    const x = MARGIN + (i % COLUMNS) * COLUMN_W
    // The fact at index 5 stands in column 1 of row 1, so its label is at HEADER_H + 56 + 40.
    const y = HEADER_H + 56 + Math.floor(i / COLUMNS) * FACT_H
    page.text(label, x, y, { size: 7, color: GREY })
    // The 8 taken off the width keeps a long value clear of the next column.
    strong(value, x, y + 14, COLUMN_W - 8, { size: 11, least: 7 })
  })
  // Seven and eight facts both fill two rows, so this comes to HEADER_H + 148.
  pages.y = HEADER_H + 56 + Math.ceil(facts.length / COLUMNS) * FACT_H + 12
}
