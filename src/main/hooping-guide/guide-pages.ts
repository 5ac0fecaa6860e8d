// The pages of the guide with what stands on all of them, and the place that its content has come to.
import { writtenDate } from '../../shared/localisation'
import { PdfBuilder } from '../../shared/pdf/pdf-builder'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { truncateToWidth, wrapTextLines } from '../../shared/pdf/pdf-text'
import {
  ACCENT,
  CONTENT_W,
  DARK,
  FOOT,
  FOOTER_Y,
  GREY,
  HEADER_H,
  MARGIN,
  RIGHT,
  RULE,
  TOP,
} from '../../shared/pdf/sheet-look'
import { type GuideContent, plural } from './guide-content'

export const BODY = 10
export const LINE = 14
export const HEADING = { font: 'bold', size: 12, color: DARK } as const

export class GuidePages {
  /** The last page, and how far down it the content has come. */
  page!: PdfPage
  y = TOP

  private readonly document: PdfBuilder
  private readonly pages: PdfPage[] = []

  constructor(
    private readonly content: GuideContent,
    compress?: (bytes: Uint8Array) => Uint8Array,
  ) {
    const title = `${content.designName}: Hooping Guide`
    this.document = new PdfBuilder({ title, author: 'Quendle Studio', compress })
  }

  newPage(): void {
    const { designName, mode, date } = this.content
    this.page = this.document.addPage()
    this.pages.push(this.page)
    this.y = TOP
    const name = truncateToWidth(designName, 13, CONTENT_W - 150, 'bold')
    const kind = mode === 'calibration' ? 'CALIBRATION SEW-OUT' : 'HOOPING GUIDE'
    const right = { size: 8, color: GREY, align: 'right' } as const
    this.page.text(name, MARGIN, 44, { font: 'bold', size: 13, color: DARK })
    this.page.text(kind, RIGHT, 40, right)
    this.page.text(writtenDate(date, 'en', { dateStyle: 'long' }), RIGHT, 52, right)
    this.page.rect(MARGIN, HEADER_H - 12, CONTENT_W, 2.4, { fill: ACCENT })
  }

  addDrawing = (): PdfPage => this.document.addDrawing()

  /** Begins a new page when less than the height is left. */
  need(height: number): boolean {
    if (this.y + height <= FOOT) return false
    this.newPage()
    return true
  }

  paragraph(text: string, indent = 0): void {
    for (const line of bodyLines(text, indent)) {
      if (line) this.page.text(line, MARGIN + indent, this.y, { size: BODY, color: DARK })
      this.y += LINE
    }
  }

  build(): Uint8Array {
    const { designName, parts, word } = this.content
    const print = { size: 7.5, color: GREY }
    const owner = truncateToWidth(designName, 7.5, CONTENT_W - 160)
    this.pages.forEach((page, i) => {
      page.line(MARGIN, FOOTER_Y - 12, RIGHT, FOOTER_Y - 12, RULE, 0.75)
      page.text(`${owner}: ${plural(parts.length, word)}`, MARGIN, FOOTER_Y, print)
      page.text(`Page ${i + 1} of ${this.pages.length}`, RIGHT, FOOTER_Y, { ...print, align: 'right' })
    })
    return this.document.build()
  }
}

export const bodyLines = (text: string, indent = 0): string[] => wrapTextLines(text, BODY, CONTENT_W - indent)
