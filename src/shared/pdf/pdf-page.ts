// One page of a PDF document. Places are points from the top left corner, y downwards; the file counts from the foot.
import { type Point, pointDistance } from '../geometry/point'
import { inWrittenOrder } from '../localisation/written-order'
import { runsOf } from '../runs'
import { hexToRgb } from '../threads/colour'
import { type PdfFont, type PrintedSign, printedSigns } from './faces'
import { measureText, pdfLiteral } from './pdf-text'
import { signsOf } from './signs'

const INK = '#1a1a1a'

/** Readers know no exponents. */
const fmt = (value: number): string => String(Math.round(value * 1000) / 1000 + 0)
/** Paths have thousands of points, and no printer shows a thousandth of one. */
const fmtPoint = (x: number, y: number): string => `${Math.round(x * 100) / 100} ${Math.round(y * 100) / 100}`

function colour(hex: string): string {
  const { r, g, b } = hexToRgb(hex)
  return [r, g, b].map((channel) => fmt(channel / 255)).join(' ')
}

interface TextOptions {
  font?: PdfFont
  size?: number
  color?: string
  /** What of the text stands at `x`. */
  align?: 'left' | 'center' | 'right'
}

const SHARE_BEFORE_X = { left: 0, center: 0.5, right: 1 }

interface RectOptions {
  fill?: string
  stroke?: string
  lineWidth?: number
}

interface PathOptions {
  stroke?: string
  fill?: string
  width?: number
  /** With round ends and corners. */
  round?: boolean
  /** The lengths of dashes and gaps, in turn. */
  dash?: readonly number[]
  close?: boolean
  /** Points nearer to the last one drawn are left out; the path's own end never is. */
  minStep?: number
}

/** How far the handles of a quarter circle reach, in radii. */
const QUARTER_HANDLE = 0.5523

/** What draws an outline that has a fill, a stroke or both. */
const painted = (fill?: string, stroke?: string): string => (fill ? (stroke ? 'B' : 'f') : 'S')

/** What the pages of a document have in common: each is written once, and known by its number. */
export interface SharedParts {
  imageNumber(jpeg: Uint8Array): number
  drawingNumber(drawing: PdfPage): number
  /** The face in which a character stands, as the pages name it, and its number there. */
  placeOf(sign: PrintedSign): { face: string; code: number }
}

export class PdfPage {
  /** What is drawn, a line for each drawing. None relies on the colours or widths that another has set. */
  readonly content: string[] = []
  /** The numbers of the pictures on the page. */
  readonly images = new Set<number>()
  readonly drawings = new Set<number>()

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly shared: SharedParts,
  ) {}

  /** `y` is that of the line on which the letters stand. */
  text(
    text: string,
    x: number,
    y: number,
    { font = 'regular', size = 10, color = INK, align = 'left' }: TextOptions = {},
  ): void {
    const left = x - measureText(text, size, font) * SHARE_BEFORE_X[align]
    const places = printedSigns(inWrittenOrder(text, signsOf), font).map((sign) => this.shared.placeOf(sign))
    const [first, ...others] = runsOf(places, (a, b) => a.face === b.face).map((run) => ({
      face: `${run[0].face} ${fmt(size)} Tf`,
      shown: `${pdfLiteral(run.map(({ code }) => code))} Tj`,
    }))
    if (!first) return
    const start = `${first.face} ${colour(color)} rg ${fmt(left)} ${this.up(y)} Td ${first.shown}`
    this.content.push(['BT', start, ...others.flatMap(({ face, shown }) => [face, shown]), 'ET'].join(' '))
  }

  rect(x: number, y: number, w: number, h: number, { fill, stroke, lineWidth = 1 }: RectOptions): void {
    const box = `${fmt(x)} ${this.up(y + h)} ${fmt(w)} ${fmt(h)} re`
    if (fill) this.content.push(`${colour(fill)} rg ${box} f`)
    if (stroke) this.content.push(`${colour(stroke)} RG ${fmt(lineWidth)} w ${box} S`)
  }

  line(x0: number, y0: number, x1: number, y1: number, color = INK, width = 1): void {
    const way = `${fmt(x0)} ${this.up(y0)} m ${fmt(x1)} ${this.up(y1)} l`
    this.content.push(`${colour(color)} RG ${fmt(width)} w ${way} S`)
  }

  path(points: readonly Point[], options: PathOptions): void {
    const { stroke, fill, width = 1, round, dash, close, minStep = 0 } = options
    if (points.length < 2 || !(stroke || fill)) return
    const way = thinned(points, minStep).map(
      ({ x, y }, i) => `${fmtPoint(x, this.height - y)} ${i ? 'l' : 'm'}`,
    )
    const look = [
      stroke && `${colour(stroke)} RG ${fmt(width)} w`,
      fill && `${colour(fill)} rg`,
      round && '1 J 1 j',
      dash?.length && `[${dash.map(fmt).join(' ')}] 0 d`,
    ]
    this.content.push(
      ['q', ...look, ...way, close && 'h', painted(fill, stroke), 'Q'].filter(Boolean).join(' '),
    )
  }

  circle(cx: number, cy: number, r: number, { fill, stroke, lineWidth = 1 }: RectOptions): void {
    if (!(r > 0) || !(fill || stroke)) return
    const k = QUARTER_HANDLE * r
    const at = (dx: number, dy: number) => `${fmt(cx + dx)} ${this.up(cy + dy)}`
    const look = [fill && `${colour(fill)} rg`, stroke && `${colour(stroke)} RG ${fmt(lineWidth)} w`]
    const way = [
      `${at(r, 0)} m`,
      `${at(r, -k)} ${at(k, -r)} ${at(0, -r)} c`,
      `${at(-k, -r)} ${at(-r, -k)} ${at(-r, 0)} c`,
      `${at(-r, k)} ${at(-k, r)} ${at(0, r)} c`,
      `${at(k, r)} ${at(r, k)} ${at(r, 0)} c h`,
    ]
    this.content.push(['q', ...look, ...way, painted(fill, stroke), 'Q'].filter(Boolean).join(' '))
  }

  /** Stretches the picture to the box. */
  image(jpeg: Uint8Array, x: number, y: number, w: number, h: number): void {
    const number = this.shared.imageNumber(jpeg)
    this.images.add(number)
    this.content.push(`q ${fmt(w)} 0 0 ${fmt(h)} ${fmt(x)} ${this.up(y + h)} cm /Im${number} Do Q`)
  }

  /** Lays a drawing of the document over the page, each place on the same place. */
  drawing(drawing: PdfPage): void {
    const number = this.shared.drawingNumber(drawing)
    this.drawings.add(number)
    this.content.push(`/Fm${number} Do`)
  }

  /** The same height counted from the foot. */
  private up(y: number): string {
    return fmt(this.height - y)
  }
}

function thinned(points: readonly Point[], minStep: number): readonly Point[] {
  if (!minStep) return points
  let last = points[0]
  return points.filter((point, i) => {
    const isKept = i === 0 || i === points.length - 1 || pointDistance(last, point) >= minStep
    if (isKept) last = point
    return isKept
  })
}
