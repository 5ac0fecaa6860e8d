// The printed sheet that describes a design for a customer or a workshop: its figures, pictures, threads and notes, under
// the user's own brand. Its own words are English whatever the user's language.

import { writtenNumber } from '../../shared/localisation'
import type { ColourFigures } from '../../shared/machine-files/figures'
import { parseJpeg } from '../../shared/pdf/jpeg'
import { A4_WIDTH, PdfBuilder } from '../../shared/pdf/pdf-builder'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { truncateToWidth, wrapTextLines } from '../../shared/pdf/pdf-text'
import {
  ACCENT,
  CONTENT_W,
  DARK,
  FOOT,
  FOOTER_Y,
  GREY,
  HEADER_H,
  MARGIN,
  RIGHT,
  RULE,
  TOP,
} from '../../shared/pdf/sheet-look'
import type { PuffInstructions } from '../../shared/puff/instructions'
import { printedDuration } from '../../shared/sewing/sewing-time'
import { threadChartLabel } from '../../shared/threads/charts'
import type { DesignStats } from './design-stats'

export interface SheetPicture {
  readonly caption: string
  readonly jpeg: Uint8Array
}

export interface DesignSheet {
  readonly designName: string
  readonly hoopLabel: string
  readonly stats: DesignStats
  readonly colours: readonly ColourFigures[]
  readonly previews: readonly SheetPicture[]
  readonly branding: { readonly businessName: string; readonly website: string; readonly copyright: string }
  readonly logoJpeg: Uint8Array | null
  readonly dateText: string
  readonly notes: string | null
  readonly puff: PuffInstructions | null
}

const HEADING = { font: 'bold', size: 14, color: DARK } as const
const NOTES_SIZE = 10
const NOTES_LINE = 14
const ROW_H = 20
const UNKNOWN = '—'

const countText = (count: number | null) => (count === null ? UNKNOWN : writtenNumber(count))

export function buildDesignInfoPdf(sheet: DesignSheet): Uint8Array {
  const { designName, branding, previews, colours, puff, notes } = sheet
  const document = new PdfBuilder({
    title: `${designName}: Design Specification`,
    author: branding.businessName || 'Quendle Studio',
  })
  const pages: PdfPage[] = []
  const newPage = () => {
    const page = document.addPage()
    pages.push(page)
    drawHeader(page, sheet)
    return page
  }

  const [first, ...others] = previews
  const firstPage = newPage()
  const factsEnd = drawFacts(firstPage, sheet)
  if (first) drawPreview(firstPage, first, factsEnd, FOOTER_Y - 34 - factsEnd)
  if (others.length) drawPreviews(newPage(), others)

  let place = drawColours(newPage, colours)
  if (puff) place = drawPuff(newPage, place, puff)
  if (notes?.trim()) drawNotes(newPage, place, notes.trimEnd())

  for (const [i, page] of pages.entries()) drawFooter(page, branding, `Page ${i + 1} of ${pages.length}`)
  return document.build()
}

/** How far down a page the content has come. */
interface Place {
  readonly page: PdfPage
  readonly y: number
}

function drawHeader(page: PdfPage, { logoJpeg, branding, dateText }: DesignSheet) {
  let left = MARGIN
  if (logoJpeg) {
    const { width, height } = parseJpeg(logoJpeg)
    const scale = Math.min(34 / height, 120 / width)
    page.image(logoJpeg, MARGIN, 24 + (34 - height * scale) / 2, width * scale, height * scale)
    left += width * scale + 12
  }
  const businessName = branding.businessName.trim()
  if (businessName) page.text(businessName, left, 44, { font: 'bold', size: 13, color: DARK })
  page.text('DESIGN SPECIFICATION', RIGHT, 40, { size: 8, color: GREY, align: 'right' })
  page.text(dateText, RIGHT, 52, { size: 8, color: GREY, align: 'right' })
  page.rect(MARGIN, HEADER_H - 12, CONTENT_W, 2.4, { fill: ACCENT })
}

function drawFooter(
  page: PdfPage,
  { businessName, website, copyright }: DesignSheet['branding'],
  number: string,
) {
  const owner = businessName.trim()
  const rights = copyright.trim() || (owner && `© ${new Date().getFullYear()} ${owner}`)
  const print = { size: 7.5, color: GREY }
  page.line(MARGIN, FOOTER_Y - 12, RIGHT, FOOTER_Y - 12, RULE, 0.75)
  if (rights) page.text(rights, MARGIN, FOOTER_Y, print)
  if (website.trim()) page.text(website.trim(), A4_WIDTH / 2, FOOTER_Y, { ...print, align: 'center' })
  page.text(number, RIGHT, FOOTER_Y, { ...print, align: 'right' })
}

/** The name and the figures; answers where the first picture begins. */
function drawFacts(page: PdfPage, { designName, hoopLabel, stats }: DesignSheet): number {
  const { widthMm, heightMm, sewSeconds } = stats
  const hasSize = widthMm !== null && heightMm !== null
  const facts = [
    ['DESIGN SIZE', hasSize ? `${widthMm.toFixed(1)} × ${heightMm.toFixed(1)} mm` : UNKNOWN],
    ['STITCH COUNT', countText(stats.stitchCount)],
    ['EST. SEW TIME', sewSeconds === null ? UNKNOWN : printedDuration(sewSeconds)],
    ['HOOP', hoopLabel],
    ['COLOURS', String(stats.colorCount)],
    ['COLOUR CHANGES', String(stats.colorChanges)],
    ['TRIMS', countText(stats.trims)],
  ]
  page.text(designName, MARGIN, HEADER_H + 34, { font: 'bold', size: 19, color: DARK })
  facts.forEach(([label, value], i) => {
    const x = MARGIN + (i % 4) * (CONTENT_W / 4)
    const y = HEADER_H + 56 + Math.floor(i / 4) * 40
    page.text(label, x, y, { size: 7, color: GREY })
    page.text(value, x, y + 14, { font: 'bold', size: 11, color: DARK })
  })
  return HEADER_H + 56 + 98
}

/** A picture in a box as wide as the page, with its caption above. */
function drawPreview(page: PdfPage, { caption, jpeg }: SheetPicture, top: number, height: number) {
  page.text(caption, MARGIN, top - 6, { font: 'bold', size: 9, color: DARK })
  page.rect(MARGIN, top, CONTENT_W, height, { fill: '#f9fafb', stroke: RULE, lineWidth: 0.75 })
  const picture = parseJpeg(jpeg)
  const scale = Math.min((CONTENT_W - 8) / picture.width, (height - 8) / picture.height)
  const [w, h] = [picture.width * scale, picture.height * scale]
  page.image(jpeg, MARGIN + (CONTENT_W - w) / 2, top + (height - h) / 2, w, h)
}

function drawPreviews(page: PdfPage, previews: readonly SheetPicture[]) {
  const gap = 26
  const height = (FOOTER_Y - 34 - TOP - gap * (previews.length - 1)) / previews.length
  for (const [i, preview] of previews.entries()) drawPreview(page, preview, TOP + i * (height + gap), height)
}

const COLUMNS = {
  number: { label: '#', x: 0 },
  colour: { label: 'COLOUR', x: 24 },
  hex: { label: 'HEX', x: 76 },
  chart: { label: 'THREAD CHART', x: 138, width: 112 },
  code: { label: 'CODE', x: 258 },
  name: { label: 'THREAD NAME', x: 310, width: 120 },
} as const

function drawColours(newPage: () => PdfPage, colours: readonly ColourFigures[]): Place {
  let page = newPage()
  page.text('Colour Sequence & Thread Chart', MARGIN, TOP, HEADING)
  let y = drawTableHead(page, TOP + 16)
  colours.forEach((row, i) => {
    if (y + ROW_H > FOOT) {
      page = newPage()
      y = drawTableHead(page, TOP)
    }
    if (i % 2) page.rect(MARGIN, y, CONTENT_W, ROW_H, { fill: '#fafafa' })
    drawColour(page, y, i + 1, row)
    y += ROW_H
  })

  const total = colours.reduce((sum, { stitches }) => sum + stitches, 0)
  const strong = { font: 'bold', size: 8, color: DARK } as const
  page.line(MARGIN, y + 1, RIGHT, y + 1, '#9ca3af', 0.75)
  page.text('TOTAL (colour blocks)', MARGIN + 4, y + 15, strong)
  page.text(countText(total), RIGHT, y + 15, { ...strong, align: 'right' })
  return { page, y: y + 15 }
}

function drawTableHead(page: PdfPage, y: number): number {
  const print = { font: 'bold', size: 7, color: GREY } as const
  page.rect(MARGIN, y, CONTENT_W, ROW_H, { fill: '#f3f4f6' })
  for (const { label, x } of Object.values(COLUMNS)) page.text(label, MARGIN + x + 4, y + 13, print)
  page.text('STITCHES', RIGHT, y + 13, { ...print, align: 'right' })
  return y + ROW_H
}

function drawColour(page: PdfPage, y: number, number: number, { color, stitches, thread }: ColourFigures) {
  const print = (text: string, { x }: { x: number }, size = 8, color = DARK) =>
    page.text(text, MARGIN + x + 4, y + 13, { size, color })
  const { chart, code, name } = COLUMNS
  print(String(number), COLUMNS.number, 9)
  page.rect(MARGIN + COLUMNS.colour.x + 4, y + 4, 30, 12, { fill: color, stroke: '#9ca3af', lineWidth: 0.5 })
  print(color.toUpperCase(), COLUMNS.hex)
  if (thread) {
    print(truncateToWidth(threadChartLabel(thread.chart), 8, chart.width), chart)
    print(thread.code, code)
    print(truncateToWidth(thread.name, 8, name.width), name)
  } else for (const column of [chart, code, name]) print(UNKNOWN, column, 8, GREY)
  page.text(countText(stitches), RIGHT, y + 13, { size: 8, color: DARK, align: 'right' })
}

const wrapped = (text: string) => wrapTextLines(text, NOTES_SIZE, CONTENT_W)
const drawLine = (page: PdfPage, line: string, y: number) =>
  line && page.text(line, MARGIN, y, { size: NOTES_SIZE, color: DARK })

/** How to sew the foam. It stands together on one page. */
function drawPuff(newPage: () => PdfPage, place: Place, { intro, steps, warning }: PuffInstructions): Place {
  const lines = [
    ...wrapped(intro),
    '',
    ...steps.flatMap((step, i) => wrapped(`${i + 1}.  ${step}`)),
    ...(warning ? ['', ...wrapped(`Warning: ${warning}`)] : []),
  ]
  const fits = place.y + 40 + 20 + lines.length * NOTES_LINE <= FOOT
  const page = fits ? place.page : newPage()
  let y = fits ? place.y + 40 : TOP
  page.text('3D Puff', MARGIN, y, HEADING)
  y += 20
  for (const line of lines) {
    drawLine(page, line, y)
    y += NOTES_LINE
  }
  return { page, y: y - 25 }
}

function drawNotes(newPage: () => PdfPage, place: Place, notes: string) {
  const lines = wrapped(notes)
  const fits = place.y + 40 + 20 + Math.min(2, lines.length) * NOTES_LINE <= FOOT
  let page = fits ? place.page : newPage()
  let y = fits ? place.y + 40 : TOP
  const head = (title: string) => {
    page.text(title, MARGIN, y, HEADING)
    y += 20
  }
  head('Design Notes')
  for (const line of lines) {
    if (y > FOOT) {
      page = newPage()
      y = TOP
      head('Design Notes (continued)')
    }
    drawLine(page, line, y)
    y += NOTES_LINE
  }
}
