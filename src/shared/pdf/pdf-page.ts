// One page of a PDF document. Places are points from the top left corner, y downwards; the file counts from the foot.
import { hexToRgb } from '../threads/colour'
import { measureText, type PdfFont, pdfString } from './pdf-text'

/** As the resources of every page name the faces. */
const FONTS: Readonly<Record<PdfFont, string>> = { regular: '/F1', bold: '/F2', oblique: '/F3' }
const INK = '#1a1a1a'

/** Readers know no exponents. */
const fmt = (value: number): string => String(Math.round(value * 1000) / 1000 + 0)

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

export class PdfPage {
  /** What is drawn, a line for each drawing. None relies on the colours or widths that another has set. */
  readonly content: string[] = []
  /** The numbers of the pictures on the page. */
  readonly images = new Set<number>()

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly registerImage: (jpeg: Uint8Array) => number,
  ) {}

  /** `y` is that of the line on which the letters stand. */
  text(
    text: string,
    x: number,
    y: number,
    { font = 'regular', size = 10, color = INK, align = 'left' }: TextOptions = {},
  ): void {
    const left = x - measureText(text, size, font) * SHARE_BEFORE_X[align]
    this.content.push(
      `BT ${FONTS[font]} ${fmt(size)} Tf ${colour(color)} rg ${fmt(left)} ${this.up(y)} Td ${pdfString(text)} Tj ET`,
    )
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

  /** Stretches the picture to the box. */
  image(jpeg: Uint8Array, x: number, y: number, w: number, h: number): void {
    const number = this.registerImage(jpeg)
    this.images.add(number)
    this.content.push(`q ${fmt(w)} 0 0 ${fmt(h)} ${fmt(x)} ${this.up(y + h)} cm /Im${number} Do Q`)
  }

  /** The same height counted from the foot. */
  private up(y: number): string {
    return fmt(this.height - y)
  }
}
