// The threads in the order in which the machine asks for them.
import { capitalised } from '../../shared/localisation/capitalised'
import type { SewingStep } from '../../shared/machine-files/sewing-steps'
import { stepTaskText, stopNotes } from '../../shared/machine-files/step-tasks'
import { fittedText, truncateToWidth, writableName } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, GREY, MARGIN, RIGHT } from '../../shared/pdf/sheet-look'
import { formatNumber } from '../localisation'
import { type BrandedPages, HEADING } from './branded-pages'

const ROW_H = 20
/** What is to be done before a step stands over its row. */
const TASK_H = 14
/**
 * These heights serve both to reserve room and to move down the page. If one changes, the offsets
 * of the texts drawn within it have to fit again.
 */
const BELOW_HEADING = 12
const TOTAL_H = 16
const NOTE_H = 12
/** To the line of what comes next. */
const BELOW = 34
/** Fewer rows don't begin at the foot of a page. */
const FIRST_ROWS = 3
const OUTLINE = '#9ca3af'
const UNKNOWN = '—'

/**
 * Each `x` counts from the left margin, and the printing adds 4. A `width` is the room for text
 * that may be too long: the chart's text runs from 142 to 254, and the code begins at 262. The
 * stitches have no entry, since they are aligned to the right edge.
 */
const COLUMNS = {
  number: { label: '#', x: 0 },
  colour: { label: 'COLOUR', x: 24 },
  hex: { label: 'HEX', x: 76 },
  chart: { label: 'THREAD CHART', x: 138, width: 112 },
  code: { label: 'CODE', x: 258, width: 48 },
  name: { label: 'THREAD NAME', x: 310, width: 140 },
} as const

/**
 * Three steps, one of them with a task, take 3 × 20 + 14 = 74.
 */
const rowsHeight = (steps: readonly SewingStep[]): number =>
  steps.reduce((height, { tasks }) => height + ROW_H + (tasks ? TASK_H : 0), 0)

/** The total, and what is to be known of the stops. */
const footHeight = (steps: readonly SewingStep[]): number => TOTAL_H + stopNotes(steps).length * NOTE_H

/**
 * Leaves out the gap below the table. Two plain steps without stop notes take 12 + 20 + 40 + 16 =
 * 88.
 */
export const colourTableHeight = (steps: readonly SewingStep[]): number =>
  BELOW_HEADING + ROW_H + rowsHeight(steps) + footHeight(steps)

export function drawColourTable(pages: BrandedPages, steps: readonly SewingStep[]): void {
  // A table of up to three rows is asked for whole, foot included, so it isn't split.
  pages.need(colourTableHeight(steps.slice(0, FIRST_ROWS)))
  pages.page.text('Colour Sequence & Thread Chart', MARGIN, pages.y, HEADING)
  pages.y += BELOW_HEADING
  drawHead(pages)
  // Room is asked for before anything of the row is drawn, as the page and `y` may change with it.
  // A plain last row without stop notes asks for 20 + 16 = 36.
  steps.forEach((step, i) => {
    const height = rowsHeight([step])
    // The foot stays with the last row.
    if (pages.need(height + (i === steps.length - 1 ? footHeight(steps) : 0))) drawHead(pages)
    // Comes before the texts, which would otherwise lie under the fill. The height takes in the
    // task line.
    if (i % 2) pages.page.rect(MARGIN, pages.y, CONTENT_W, height, { fill: '#fafafa' })
    if (step.tasks) drawTask(pages, capitalised(stepTaskText(step.tasks)))
    drawRow(pages, i + 1, step)
    // `drawTask` has moved `y` past its own line already, while `drawRow` leaves it alone.
    pages.y += ROW_H
  })

  // Read after the last row: values taken earlier could belong to a former page.
  const { page, y } = pages
  const total = steps.reduce((sum, { stitches }) => sum + stitches, 0)
  const strong = { font: 'bold', size: 8, color: DARK } as const
  page.line(MARGIN, y + 1, RIGHT, y + 1, OUTLINE, 0.75)
  page.text('TOTAL (colour blocks)', MARGIN + 4, y + 15, strong)
  page.text(formatNumber(total), RIGHT, y + 15, { ...strong, align: 'right' })
  // The first note stands at y + 28, the next at y + 40.
  stopNotes(steps).forEach((note, i) => {
    page.text(note, MARGIN + 4, y + TOTAL_H + (i + 1) * NOTE_H, { size: 8, color: DARK })
  })
  // With one note this moves on by 16 + 12 + 34 = 62.
  pages.y += footHeight(steps) + BELOW
}

function drawHead(pages: BrandedPages): void {
  const { page, y } = pages
  const print = { font: 'bold', size: 7, color: GREY } as const
  page.rect(MARGIN, y, CONTENT_W, ROW_H, { fill: '#f3f4f6' })
  for (const { label, x } of Object.values(COLUMNS)) page.text(label, MARGIN + x + 4, y + 13, print)
  page.text('STITCHES', RIGHT, y + 13, { ...print, align: 'right' })
  pages.y += ROW_H
}

function drawTask(pages: BrandedPages, task: string): void {
  pages.page.text(task, MARGIN + COLUMNS.colour.x + 4, pages.y + 11, { font: 'bold', size: 8, color: DARK })
  pages.y += TASK_H
}

function drawRow({ page, y }: BrandedPages, number: number, step: SewingStep): void {
  const { color, stitches } = step
  const print = (text: string, { x }: { x: number }, size = 8, ink = DARK) =>
    page.text(text, MARGIN + x + 4, y + 13, { size, color: ink })
  const { chart, code, name } = COLUMNS
  const swatch = { fill: color, stroke: OUTLINE, lineWidth: 0.5 }
  print(String(number), COLUMNS.number, 9)
  page.rect(MARGIN + COLUMNS.colour.x + 4, y + 4, 30, 12, swatch)
  print(color.toUpperCase(), COLUMNS.hex)
  // Comes before the test of the code, so a step that keeps its thread doesn't repeat the thread's
  // details.
  if (step.keepsThread) print('The same thread', chart)
  else if (step.code) {
    // Spelled first and cut afterwards, because the width has to be that of the letters really
    // printed.
    const short = (text: string, width: number) => truncateToWidth(writableName(text), 8, width)
    print(short(step.chart ?? '', chart.width), chart)
    // Whoever looks for the cone needs the whole code.
    const whole = fittedText(writableName(step.code), { size: 8, least: 5 }, code.width)
    // The size found must go along: at the usual 8 a shrunken code would run into the name.
    print(whole.text, code, whole.size)
    print(short(step.name ?? '', name.width), name)
  } else for (const column of [chart, code, name]) print(UNKNOWN, column, 8, GREY)
  page.text(formatNumber(stitches), RIGHT, y + 13, { size: 8, color: DARK, align: 'right' })
}
