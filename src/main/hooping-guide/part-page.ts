// The page of one part: where it lies on the fabric, what the machine will show, how it is lined up, and its threads.
import { boxUnion } from '../../shared/geometry/box'
import { flatPoints, flatPointsBox, pointList } from '../../shared/geometry/flat-points'
import { pointTransformed } from '../../shared/geometry/transform'
import { trimMm, UNITS_PER_MM } from '../../shared/geometry/units'
import { writtenNumber } from '../../shared/localisation'
import { capitalised } from '../../shared/localisation/capitalised'
import { hoopingColour } from '../../shared/multi-hoop/colours'
import { hoopingRect, partTransform } from '../../shared/multi-hoop/layout'
import { partRuns } from '../../shared/multi-hoop/part-runs'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { CONTENT_W, DARK, FOOT, GREY, HEADER_H, MARGIN, RIGHT } from '../../shared/pdf/sheet-look'
import { fileNamesText } from './file-names'
import { type GuideContent, type GuidePart, plural } from './guide-content'
import { type GuidePages, HEADING, LINE } from './guide-pages'
import { drawBadge, FRAME_GREY, faint, GuidePicture } from './guide-picture'
import { partInstructions } from './part-instructions'
import { drawThreadTable } from './thread-table'

const TITLE_Y = HEADER_H + 32
/**
 * The facts stand 17 below the title and the captions 6 above the pictures, which leaves 22
 * between them.
 */
const PICTURE_TOP = TITLE_Y + 45
/**
 * Two pictures side by side with a gap of 16; the right one is placed from the right edge by the
 * same width.
 */
const PICTURE = { w: (CONTENT_W - 16) / 2, h: 250 }
/**
 * The ghost and the threads drawn over it share this frame, the area and the margin. If one of
 * them changed for only one of the two, the part would no longer lie on its own faint threads.
 */
const ON_FABRIC = { x: MARGIN, y: PICTURE_TOP, ...PICTURE }
/** Clear of the words at the edges. */
const PICTURE_MARGIN = 16
const TICK = 7
const SECTIONS = { rehoop: 'Line it up', multiPosition: 'Set it up', calibration: 'Sew it' }

/** The whole design as it shows through on the page of every part. */
export function drawGhost(pages: GuidePages, { parts, area }: GuideContent): PdfPage {
  // Drawn once and placed on each part's page, so the threads of the whole design are not written
  // again for every part.
  const ghost = pages.addDrawing()
  const picture = new GuidePicture(ghost, ON_FABRIC, area, PICTURE_MARGIN)
  picture.cloth()
  for (const { runs } of parts) picture.thread(runs, 0.4, faint)
  return ghost
}

/**
 * Needs the ghost from drawGhost, made from the same content. The title moves the cursor, but the
 * pictures hang from fixed heights, so the cursor is set afresh under them before the text begins.
 */
export function drawPart(pages: GuidePages, content: GuideContent, part: GuidePart, ghost: PdfPage): void {
  pages.newPage()
  pages.y = TITLE_Y
  drawTitle(pages, content, part)
  // Has to come before drawOnFabric: the ghost brings the cloth, which would cover the part's
  // threads if it were placed later.
  pages.page.drawing(ghost)
  drawOnFabric(pages, content, part)
  drawInHoop(pages, content, part)
  pages.y = PICTURE_TOP + PICTURE.h + 24

  pages.page.text(SECTIONS[content.mode], MARGIN, pages.y, HEADING)
  pages.y += 17
  for (const text of partInstructions(content, part)) {
    pages.need(2 * LINE)
    pages.paragraph(text)
    pages.y += 5
  }
  pages.y += 10
  // Keeps the table from starting in the last 60 above the foot, where little of it would fit.
  if (pages.y > FOOT - 60) pages.newPage()
  drawThreadTable(pages, content, part)
}

function drawTitle(pages: GuidePages, { word, parts, layout }: GuideContent, part: GuidePart): void {
  const { page } = pages
  const { number, files, figures, duration, position } = part
  const title = `${capitalised(word)} ${number} of ${parts.length}`
  drawBadge(page, number, { x: MARGIN + 13, y: pages.y - 6 }, 13)
  page.text(title, MARGIN + 34, pages.y, { font: 'bold', size: 17, color: DARK })
  // The names are set from the right edge and get 200 less than the full width, which keeps room
  // for the title on the same line.
  const shown = fileNamesText(files, 11, CONTENT_W - 200, 'bold')
  page.text(shown, RIGHT, pages.y, { font: 'bold', size: 11, color: DARK, align: 'right' })
  pages.y += 17
  // The position is given only for a frame with known positions; the spread of an empty list adds
  // nothing, not even a separator.
  const facts = [
    `${writtenNumber(figures.stitches)} stitches`,
    plural(figures.colourCount, 'colour'),
    duration,
    ...(layout.kind === 'multiPosition' && layout.positions ? [`position ${position}`] : []),
  ]
  page.text(facts.join(' · '), MARGIN + 34, pages.y, { size: 9.5, color: GREY })
}

const caption = ({ page }: GuidePages, text: string, x: number) =>
  page.text(text, x, PICTURE_TOP - 6, { font: 'bold', size: 9, color: DARK })

/**
 * Adds this part to the ghost already on the page: its threads in full colour, the joins, its
 * field and its crosses. It draws no cloth of its own.
 */
function drawOnFabric(pages: GuidePages, { layout, joins, area }: GuideContent, part: GuidePart): void {
  const picture = new GuidePicture(pages.page, ON_FABRIC, area, PICTURE_MARGIN)
  picture.thread(part.runs, 0.45)
  picture.joins(joins, FRAME_GREY, 0.6)
  picture.field(hoopingRect(layout, part.hooping), hoopingColour(part.number - 1), 1.8)
  // Shows the crosses the part starts on and those it leaves, but only the first kind gets
  // numbers, as those are the ones to line the needle up over now.
  for (const mark of [...part.aligns, ...part.leaves]) picture.mark(mark, 3.5)
  picture.markOrder(part.aligns)
  caption(pages, 'On the fabric', MARGIN)
  drawTop(pages, 'top of the design', MARGIN)
}

/**
 * Shows the part as it lies in its file, with the middle of the field at 0, 0. Threads and crosses
 * are in design coordinates, so both go through the same transform before they are drawn; the
 * field is already given about the middle.
 */
function drawInHoop(pages: GuidePages, { layout }: GuideContent, part: GuidePart): void {
  const { page } = pages
  const x = RIGHT - PICTURE.w
  const { width, height } = layout.hoop
  const [w, h] = [width * UNITS_PER_MM, height * UNITS_PER_MM]
  const field = { x: -w / 2, y: -h / 2, w, h }
  const toFile = partTransform(layout, part.hooping)
  // Copies each run with new points and leaves the part's own runs as they were, since the other
  // picture draws from the design coordinates.
  const runs = partRuns(part).map((run) => ({
    ...run,
    pts: flatPoints(pointList(run.pts).map((point) => pointTransformed(point, toFile))),
  }))
  // Takes in stitches that reach past the field, so they are drawn inside the picture too: with a
  // field of ±500 and stitches out to 530, the area ends at 530. The field is always one of the
  // boxes, so the union is never empty.
  const area = boxUnion([
    { minX: -w / 2, minY: -h / 2, maxX: w / 2, maxY: h / 2 },
    flatPointsBox(runs.map(({ pts }) => pts)),
  ])!
  const colour = hoopingColour(part.number - 1)
  const picture = new GuidePicture(page, { x, y: PICTURE_TOP, ...PICTURE }, area, PICTURE_MARGIN)
  picture.cloth()
  picture.field(field, colour, 1.8)
  picture.thread(runs, 0.45)
  // The same order as in the left picture, so 1 and 2 name the same crosses in both.
  picture.markOrder(part.aligns.map((mark) => pointTransformed(mark, toFile)))
  for (const [dx, dy] of [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ]) {
    // The middle of one side, with dx and dy pointing outwards. The tick runs back inwards: for 0,
    // -1 it starts on the top edge and ends 7 lower, at any scale.
    const from = picture.at({ x: (dx * w) / 2, y: (dy * h) / 2 })
    page.line(from.x, from.y, from.x - dx * TICK, from.y - dy * TICK, colour, 1.2)
  }
  const hoop = layout.kind === 'rehoop' ? 'hoop' : 'frame'
  caption(pages, `In the ${hoop}, as the machine sews it`, x)
  drawTop(pages, `top of the ${hoop}`, x)
  const size = `${trimMm(width)} × ${trimMm(height)} mm field · the ticks mark its centre`
  page.text(size, x + 6, PICTURE_TOP + PICTURE.h - 6, { size: 7, color: GREY })
}

/**
 * Right-aligned, 6 in from the picture's edge and within its top margin, so it stays clear of the
 * drawn area.
 */
const drawTop = ({ page }: GuidePages, text: string, x: number) =>
  page.text(text, x + PICTURE.w - 6, PICTURE_TOP + 11, { size: 7, color: GREY, align: 'right' })
