// The files of the set in the order in which they are sewn.
import { writtenNumber } from '../../shared/localisation'
import { measureText, truncateToWidth } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, GREY, MARGIN, RIGHT } from '../../shared/pdf/sheet-look'
import { printedDuration, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { fileNamesText } from './file-names'
import { type GuideContent, type GuidePart, numbersOf } from './guide-content'
import type { GuidePages } from './guide-pages'
import { drawBadge } from './guide-picture'

const HEAD_H = 18
const ROW_H = 20
const AFTER_TOTAL = 34

const NAME = MARGIN + 28
const SET_UP = MARGIN + 250
const SET_UP_W = 100
const STITCHES = MARGIN + 390
const COLOURS = MARGIN + 440

export const fileTableHeight = ({ parts }: GuideContent): number =>
  HEAD_H + ROW_H * parts.length + AFTER_TOTAL

export function drawFileTable(pages: GuidePages, content: GuideContent): void {
  const { parts, pace } = content
  drawHead(pages, content)
  for (const part of parts) {
    if (pages.need(ROW_H)) drawHead(pages, content)
    const { page, y } = pages
    const print = { size: 9, color: DARK }
    const right = { ...print, align: 'right' } as const
    drawBadge(page, part.number, { x: MARGIN + 10, y: y + 10 }, 7)
    page.text(fileNamesText(part.files, 9, 212), NAME, y + 13, print)
    const setUp = setUpText(content, part)
    // Which crosses they are is said last.
    const size = measureText(setUp, 9) > SET_UP_W ? 8 : 9
    page.text(truncateToWidth(setUp, size, SET_UP_W), SET_UP, y + 13, { ...print, size })
    page.text(writtenNumber(part.laid.count), STITCHES, y + 13, right)
    page.text(String(part.figures.colourCount), COLOURS, y + 13, right)
    page.text(part.duration, RIGHT, y + 13, right)
    pages.y += ROW_H
    page.line(MARGIN, pages.y, RIGHT, pages.y, '#e5e7eb', 0.5)
  }

  const sum = (count: (part: GuidePart) => number) => parts.reduce((total, part) => total + count(part), 0)
  const stitches = sum(({ laid }) => laid.count)
  const changes = sum(({ figures }) => figures.colourChanges)
  const seconds = sewTimeSeconds(
    stitches,
    changes,
    sum(({ figures }) => figures.trims),
    pace,
  )
  const strong = { font: 'bold', size: 8, color: DARK } as const
  pages.page.text('TOTAL', NAME, pages.y + 13, strong)
  pages.page.text(writtenNumber(stitches), STITCHES, pages.y + 13, { ...strong, align: 'right' })
  pages.page.text(printedDuration(seconds), RIGHT, pages.y + 13, { ...strong, align: 'right' })
  pages.y += AFTER_TOTAL
}

function drawHead(pages: GuidePages, { mode }: GuideContent): void {
  const { page, y } = pages
  const print = { font: 'bold', size: 7, color: GREY } as const
  const right = { ...print, align: 'right' } as const
  page.rect(MARGIN, y, CONTENT_W, HEAD_H, { fill: '#f3f4f6' })
  page.text('#', MARGIN + 6, y + 12, print)
  page.text('FILE', NAME, y + 12, print)
  page.text(mode === 'rehoop' ? 'LINED UP BY' : 'POSITION', SET_UP, y + 12, print)
  page.text('STITCHES', STITCHES, y + 12, right)
  page.text('COLOURS', COLOURS, y + 12, right)
  page.text('TIME', RIGHT, y + 12, right)
  pages.y += HEAD_H
}

function setUpText({ mode, parts }: GuideContent, { number, aligns, position }: GuidePart): string {
  if (mode !== 'rehoop') return position
  if (aligns.length) {
    return `the crosses from ${numbersOf(
      parts,
      aligns.map(({ sewnBy }) => sewnBy),
    )}`
  }
  return number === 1 ? 'nothing: the first' : 'the design (no marks)'
}
