// The design in its looks, as large as the pages have room for.
import { parseJpeg } from '../../shared/pdf/jpeg'
import { CONTENT_W, DARK, MARGIN, RULE } from '../../shared/pdf/sheet-look'
import type { BrandedPages } from './branded-pages'

/** The width of a picture for each of its height: two fill a page. */
export const PICTURE_RATIO = 1.65

export interface SheetPicture {
  readonly caption: string
  readonly jpeg: Uint8Array
}

/** From the caption's line to the picture, and from there to the line of what comes next. */
const ABOVE = 7
const BELOW = 30
/** On a lower picture nobody sees the stitches. */
const LEAST_H = 180

/** A picture that leaves some height of the page free, unless it would become too small. */
export function drawFirstPicture(pages: BrandedPages, picture: SheetPicture, heightBelow: number): void {
  const room = pages.room - ABOVE
  const beside = room - BELOW - heightBelow
  drawPicture(pages, picture, beside < LEAST_H ? room : beside)
}

/** As many to a page as stay large enough. */
export function drawPictures(pages: BrandedPages, pictures: readonly SheetPicture[]): void {
  let left = pictures
  while (left.length) {
    pages.need(ABOVE + LEAST_H)
    const places = Math.floor((pages.room + BELOW) / (ABOVE + LEAST_H + BELOW))
    const here = left.slice(0, places)
    const height = (pages.room + BELOW) / here.length - ABOVE - BELOW
    for (const picture of here) drawPicture(pages, picture, height)
    left = left.slice(here.length)
  }
}

function drawPicture(pages: BrandedPages, { caption, jpeg }: SheetPicture, room: number): void {
  const { page, y } = pages
  const { width, height } = parseJpeg(jpeg)
  const scale = Math.min(CONTENT_W / width, room / height)
  const [w, h] = [width * scale, height * scale]
  const left = MARGIN + (CONTENT_W - w) / 2
  page.text(caption, left, y, { font: 'bold', size: 9, color: DARK })
  page.image(jpeg, left, y + ABOVE, w, h)
  page.rect(left, y + ABOVE, w, h, { stroke: RULE, lineWidth: 0.75 })
  pages.y = y + ABOVE + h + BELOW
}
