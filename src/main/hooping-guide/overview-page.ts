// The first page: the whole layout, its files and how they are sewn.
import { boxHeight, boxWidth } from '../../shared/geometry/box'
import { trimMm, UNITS_PER_MM } from '../../shared/geometry/units'
import { hoopingColour } from '../../shared/multi-hoop/colours'
import { territoryCentre } from '../../shared/multi-hoop/joins'
import { hoopingRect, layoutArea, usableRect } from '../../shared/multi-hoop/layout'
import { truncateToWidth } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, FOOT, GREY, MARGIN } from '../../shared/pdf/sheet-look'
import { drawFileTable, fileTableHeight } from './file-table'
import { type GuideContent, type GuidePart, plural } from './guide-content'
import { BODY, bodyLines, type GuidePages, HEADING, LINE } from './guide-pages'
import { drawBadge, FRAME_GREY, GuidePicture, JOIN_INK } from './guide-picture'
import { howToSew } from './how-to-sew'

/**
 * Used both to measure the steps and to draw them; the two must agree or the reserved height is
 * wrong.
 */
const STEP_INDENT = 18
const PICTURE_H = { min: 200, max: 380 }

/**
 * Works down the page with pages.y as the cursor. The heights of the table and the steps are known
 * before the picture is drawn, so the picture can take up what they leave. The helpers that draw
 * the picture do not move the cursor, so each block is followed by its own advance.
 */
export function drawOverview(pages: GuidePages, content: GuideContent): void {
  const { mode, frameName } = content
  const isCalibration = mode === 'calibration'
  const title = isCalibration
    ? `Calibration sew-out: ${frameName ?? 'multi-position frame'}`
    : 'Hooping guide'
  pages.newPage()
  const { page } = pages
  // Draws at the cursor without moving it, and shortens text that is too wide instead of wrapping
  // it.
  const line = (text: string, size: number, color: string, font?: 'bold') =>
    page.text(truncateToWidth(text, size, CONTENT_W, font), MARGIN, pages.y, { font, size, color })
  line(title, 19, DARK, 'bold')
  pages.y += 20
  line(summaryText(content), 10, DARK)
  pages.y += 14
  line(
    mode === 'rehoop'
      ? 'The fabric is hooped again for each hooping. Sew them in number order.'
      : 'The fabric stays hooped: the frame moves to each position in turn.',
    9,
    GREY,
  )
  pages.y += 14

  const steps = howToSew(content)
  // Mirrors the drawing of the steps below: 22 for the heading, then the lines of each step and a
  // gap of 4. Steps of three lines and one line come to 22 + 46 + 18 = 86.
  const stepsHeight =
    22 + steps.reduce((height, step) => height + bodyLines(step, STEP_INDENT).length * LINE + 4, 0)
  // The 22 is the gap under the picture and the 10 the one between heading and table, the same
  // amounts added to pages.y below.
  const room = FOOT - pages.y - 22 - (10 + fileTableHeight(content)) - stepsHeight
  // Room for 300 gives 300, room for 500 is held to 380, and room for 150 still gives 200. In that
  // last case the steps no longer fit under the table.
  const height = Math.min(PICTURE_H.max, Math.max(PICTURE_H.min, room))
  drawLayout(pages, content, height)
  pages.y += height + 22

  page.text(
    isCalibration ? 'The files, position by position' : 'The files, in sew order',
    MARGIN,
    pages.y,
    HEADING,
  )
  pages.y += 10
  drawFileTable(pages, content)

  // Asks for the whole block at once, so the heading stays with its steps.
  pages.need(stepsHeight)
  // Read from pages again, as the page held above need not be the current one any more.
  pages.page.text(isCalibration ? 'How to read it' : 'How to sew it', MARGIN, pages.y, HEADING)
  pages.y += 18
  steps.forEach((step, i) => {
    pages.page.text(`${i + 1}.`, MARGIN, pages.y, { font: 'bold', size: BODY, color: DARK })
    pages.paragraph(step, STEP_INDENT)
    pages.y += 4
  })
}

function summaryText({ layout, mode, parts, extent, frameName }: GuideContent): string {
  const { hoop, positions, turned } = layout
  // Takes millimetres. The hoop is stored that way, but the extent is in design units and has to
  // be divided first.
  const size = ({ width, height }: typeof hoop) => `${trimMm(width)} × ${trimMm(height)} mm`
  const sewn = extent
    ? `${size({ width: boxWidth(extent) / UNITS_PER_MM, height: boxHeight(extent) / UNITS_PER_MM })} design`
    : 'Nothing sewn yet'
  if (mode !== 'rehoop') {
    // Without known positions the count falls back to the parts, so it reads as all of them.
    const count = positions?.count ?? parts.length
    return `${sewn} · ${parts.length} of the ${count} positions of ${frameName ?? 'a multi-position frame'} (${size(hoop)} each)`
  }
  const name = hoop.name ? ` (${frameName})` : ''
  return `${sewn} · ${plural(parts.length, 'hooping')} of a ${size(hoop)} hoop${name}${turned ? ', turned a quarter on the fabric' : ''}`
}

/**
 * Reads y once, as the top of the picture. The order of drawing matters: threads lie under the
 * outlines, joins and crosses over both, and badges on top so their numbers stay readable.
 */
function drawLayout({ page, y }: GuidePages, content: GuideContent, height: number): void {
  const { layout, parts, joins, marks, area } = content
  const isFrame = layout.kind === 'multiPosition'
  // Beside a frame, badges stand 16 outside its edge with a radius of 10, so they reach 26 out; a
  // margin of 30 holds them as long as the area takes in the whole layout. Otherwise they lie
  // inside.
  const picture = new GuidePicture(page, { x: MARGIN, y, w: CONTENT_W, h: height }, area, isFrame ? 30 : 14)
  picture.cloth()
  if (isFrame) picture.field(layoutArea(layout), FRAME_GREY, 0.75)
  for (const { runs } of parts) picture.thread(runs, 0.45)
  for (const { number, hooping } of parts) {
    const colour = hoopingColour(number - 1)
    // Solid for the whole field, dashed for the part of it that can be used.
    picture.field(hoopingRect(layout, hooping), colour, 1.3)
    picture.field(usableRect(layout, hooping), colour, 0.6, [3, 2])
  }
  picture.joins(joins, JOIN_INK, 0.9)
  for (const mark of marks) picture.mark(mark, 4)
  for (const part of parts) drawBadge(page, part.number, badgePlace(content, part, picture), 10)
}

/** In the middle of what a hooping sews; beside a frame, level with the position. */
function badgePlace({ layout }: GuideContent, { hooping }: GuidePart, picture: GuidePicture) {
  if (layout.kind === 'rehoop') return picture.at(territoryCentre(layout, hooping))
  const field = hoopingRect(layout, hooping)
  const middle = picture.at({ x: field.x + field.w / 2, y: field.y + field.h / 2 })
  // Only the top left corner of the layout is used, so all badges share one row or one column.
  const corner = picture.at(layoutArea(layout))
  // Positions side by side get a row of badges above the frame; otherwise the badges form a column
  // to its left.
  return layout.positions?.axis === 'horizontal'
    ? { x: middle.x, y: corner.y - 16 }
    : { x: corner.x - 16, y: middle.y }
}
