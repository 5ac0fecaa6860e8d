// Pictures of the guide: the design with its hoopings, at one scale for both axes.
import type { Box } from '../../shared/geometry/box'
import { boxHeight, boxWidth } from '../../shared/geometry/box'
import { pointList } from '../../shared/geometry/flat-points'
import type { Pair, Point } from '../../shared/geometry/point'
import { hoopingColour, hoopingInk } from '../../shared/multi-hoop/colours'
import type { Rect } from '../../shared/multi-hoop/layout'
import type { PreviewRun } from '../../shared/multi-hoop/sewn-part'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { RULE } from '../../shared/pdf/sheet-look'
import { hexToRgb, rgbToHex } from '../../shared/threads/colour'

/** Dark enough for white thread to be seen. */
const CLOTH = '#e9e7e1'
export const JOIN_INK = '#111827'
export const FRAME_GREY = '#9ca3af'

/**
 * The share of the thread's own colour that is left; the rest is cloth.
 */
const FAINT_SHARE = 0.22
const THINNED = 0.3

/** A thread as it shows where another part sews it. */
export function faint(color: string): string {
  const [thread, cloth] = [hexToRgb(color), hexToRgb(CLOTH)]
  // Moves each channel from the cloth towards the thread. A black thread's red over the cloth's
  // 233 gives 233 - 233 * 0.22 = 181.74, so 182.
  const mixed = (a: number, b: number) => Math.round(b + (a - b) * FAINT_SHARE)
  return rgbToHex({
    r: mixed(thread.r, cloth.r),
    g: mixed(thread.g, cloth.g),
    b: mixed(thread.b, cloth.b),
  })
}

/**
 * Draws things given in design coordinates into a frame on the page. The constructor fixes scale
 * and offset once, and the drawing methods send their points through at, so whatever one picture
 * draws lines up. Line widths, dashes and the size of crosses are in page units and do not scale.
 * The cloth is a filled rectangle, so it has to be drawn before anything that should show on it.
 */
export class GuidePicture {
  private readonly scale: number
  private readonly left: number
  private readonly top: number

  constructor(
    private readonly page: PdfPage,
    readonly frame: Rect,
    readonly area: Box,
    margin: number,
  ) {
    const { x, y, w, h } = frame
    // The tighter side decides, so the area fits both ways undistorted. With a frame of 100 × 50,
    // a margin of 5 and an area of 900 × 200, the ratios are 0.1 and 0.2, and 0.1 is taken. The
    // area needs some extent in at least one direction.
    this.scale = Math.min((w - 2 * margin) / boxWidth(area), (h - 2 * margin) / boxHeight(area))
    // Splits the spare room evenly: in that example the area is 90 × 20 on the page, so it starts
    // 5 in from the left and 15 down from the top.
    this.left = x + (w - boxWidth(area) * this.scale) / 2
    this.top = y + (h - boxHeight(area) * this.scale) / 2
  }

  cloth(): void {
    const { x, y, w, h } = this.frame
    this.page.rect(x, y, w, h, { fill: CLOTH, stroke: RULE, lineWidth: 0.75 })
  }

  /**
   * Both axes grow the same way in the design and on the page, so nothing is flipped.
   */
  at({ x, y }: Point): Point {
    return {
      x: this.left + (x - this.area.minX) * this.scale,
      y: this.top + (y - this.area.minY) * this.scale,
    }
  }

  /**
   * Here look can change each colour on its way to the page; left out, threads keep their own.
   */
  thread(runs: readonly PreviewRun[], width: number, look = (color: string) => color): void {
    for (const { pts, color } of runs) {
      const way = pointList(pts).map((point) => this.at(point))
      this.page.path(way, { stroke: look(color), width, round: true, minStep: THINNED })
    }
  }

  field({ x, y, w, h }: Rect, color: string, width: number, dash?: readonly number[]): void {
    const corners = [
      { x, y },
      { x: x + w, y },
      { x: x + w, y: y + h },
      { x, y: y + h },
    ]
    // The corners go round in order, so closing the path gives a rectangle and not a crossed
    // figure.
    const way = corners.map((corner) => this.at(corner))
    this.page.path(way, { stroke: color, width, dash, close: true })
  }

  joins(lines: readonly (readonly Pair[])[], color: string, width: number): void {
    for (const line of lines) {
      const way = line.map(([x, y]) => this.at({ x, y }))
      this.page.path(way, { stroke: color, width, dash: [4, 2.5] })
    }
  }

  /** A registration cross. */
  mark(place: Point, size: number): void {
    // Only the centre is scaled. The arms reach a quarter of size past the circle, whatever the
    // scale.
    const { x, y } = this.at(place)
    this.page.line(x - size, y, x + size, y, JOIN_INK, 0.9)
    this.page.line(x, y - size, x, y + size, JOIN_INK, 0.9)
    this.page.circle(x, y, 0.75 * size, { stroke: JOIN_INK, lineWidth: 0.6 })
  }

  /** Tells which cross the needle is lined up over first, and which one next. */
  markOrder(places: readonly Point[]): void {
    const { x: left, y: top, w, h } = this.frame
    for (const [i, place] of places.entries()) {
      const { x, y } = this.at(place)
      // Towards the middle: crosses stand near the edges of a hoop.
      const beside = x < left + w / 2 ? x + 5 : x - 9
      // The baseline goes 10 below a cross in the upper half but only 4 above one in the lower
      // half, because digits stand on their baseline.
      const level = y < top + h / 2 ? y + 10 : y - 4
      this.page.text(String(i + 1), beside, level, { font: 'bold', size: 8, color: JOIN_INK })
    }
  }
}

/** The number of a part in its colour. */
export function drawBadge(page: PdfPage, number: number, { x, y }: Point, r: number): void {
  // Parts are numbered from 1, colours from 0.
  page.circle(x, y, r, { fill: hoopingColour(number - 1) })
  const print = { font: 'bold', size: 1.15 * r, color: hoopingInk(number - 1), align: 'center' } as const
  // Lowers the baseline so the digits look centred: for a radius of 10 they are 11.5 high and sit
  // 4 below the middle.
  page.text(String(number), x, y + 0.4 * r, print)
}
