// What is to be read before sewing: how the foam is laid, and the user's own notes.
import { wrapTextLines } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, MARGIN } from '../../shared/pdf/sheet-look'
import type { PuffInstructions } from '../../shared/puff/instructions'
import { type BrandedPages, HEADING } from './branded-pages'

const SIZE = 10
const LINE_H = 14
const BELOW_HEADING = 20
const BELOW = 20

const wrapped = (text: string) => wrapTextLines(text, SIZE, CONTENT_W)

/** It stands together on one page. */
export function drawPuff(pages: BrandedPages, { intro, steps, warning }: PuffInstructions): void {
  const lines = [
    ...wrapped(intro),
    '',
    ...steps.flatMap((step, i) => wrapped(`${i + 1}.  ${step}`)),
    ...(warning ? ['', ...wrapped(`Warning: ${warning}`)] : []),
  ]
  drawText(pages, '3D Puff', lines, lines.length)
}

/** Notes go on over as many pages as they need. */
export const drawNotes = (pages: BrandedPages, notes: string): void =>
  drawText(pages, 'Design Notes', wrapped(notes.trimEnd()), 2)

/** @param together how many of the first lines stay with the heading */
function drawText(pages: BrandedPages, title: string, lines: readonly string[], together: number): void {
  const head = (words: string) => {
    pages.page.text(words, MARGIN, pages.y, HEADING)
    pages.y += BELOW_HEADING
  }
  pages.need(BELOW_HEADING + Math.min(together, lines.length) * LINE_H)
  head(title)
  for (const line of lines) {
    if (pages.need(0)) head(`${title} (continued)`)
    if (line) pages.page.text(line, MARGIN, pages.y, { size: SIZE, color: DARK })
    pages.y += LINE_H
  }
  pages.y += BELOW
}
