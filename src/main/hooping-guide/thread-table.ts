// The threads of one part, in the order in which the machine asks for them.
import { writtenNumber } from '../../shared/localisation'
import { capitalised } from '../../shared/localisation/capitalised'
import { stepTaskText } from '../../shared/machine-files/step-tasks'
import { truncateToWidth, writableName } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, GREY, MARGIN, RIGHT } from '../../shared/pdf/sheet-look'
import type { GuideContent, GuidePart } from './guide-content'
import { type GuidePages, HEADING } from './guide-pages'
import { FRAME_GREY } from './guide-picture'

const HEAD_H = 17
const ROW_H = 18
const NAME = MARGIN + 70
const STITCHES = MARGIN + 300

export function drawThreadTable(
  pages: GuidePages,
  { word }: GuideContent,
  { number, steps }: GuidePart,
): void {
  drawHead(pages, 'Threads, in order')
  steps.forEach(({ color, name, stitches, registration, tasks }, i) => {
    if (pages.need(ROW_H)) drawHead(pages, `${capitalised(word)} ${number}: threads (continued)`)
    const { page, y } = pages
    const print = { size: 9, color: DARK }
    page.text(String(i + 1), MARGIN + 6, y + 12.5, print)
    page.rect(MARGIN + 26, y + 3.5, 30, 11, { fill: color, stroke: FRAME_GREY, lineWidth: 0.5 })
    page.text(truncateToWidth(writableName(name), 9, 190), NAME, y + 12.5, print)
    page.text(writtenNumber(stitches), STITCHES, y + 12.5, { ...print, align: 'right' })
    const note = registration ? 'pull out after' : tasks && `${stepTaskText(tasks)} first`
    if (note) page.text(note, RIGHT, y + 12.5, { font: 'oblique', size: 8, color: GREY, align: 'right' })
    pages.y += ROW_H
    page.line(MARGIN, pages.y, RIGHT, pages.y, '#e5e7eb', 0.5)
  })
}

function drawHead(pages: GuidePages, title: string): void {
  const { page } = pages
  const print = { font: 'bold', size: 7, color: GREY } as const
  page.text(title, MARGIN, pages.y, HEADING)
  pages.y += 9
  page.rect(MARGIN, pages.y, CONTENT_W, HEAD_H, { fill: '#f3f4f6' })
  page.text('#', MARGIN + 6, pages.y + 11.5, print)
  page.text('THREAD', NAME, pages.y + 11.5, print)
  page.text('STITCHES', STITCHES, pages.y + 11.5, { ...print, align: 'right' })
  pages.y += HEAD_H
}
