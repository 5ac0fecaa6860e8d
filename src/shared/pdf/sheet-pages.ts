// The pages of a printed sheet, with the head and the foot that all of them share.
import { PdfBuilder, type PdfMeta } from './pdf-builder'
import type { PdfPage } from './pdf-page'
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
} from './sheet-look'

/** The name at the head of a page. */
export const HEAD_NAME = { font: 'bold', size: 13, color: DARK } as const
/** The height of the line on which it stands. */
export const HEAD_Y = 44
export const FOOT_PRINT = { size: 7.5, color: GREY } as const

export abstract class SheetPages {
  /** The last page, and how far down it the content has come. */
  page!: PdfPage
  y = TOP

  protected readonly document: PdfBuilder
  private readonly pages: PdfPage[] = []

  constructor(
    meta: PdfMeta,
    /** What the sheet is, in capitals. */
    private readonly kind: string,
    private readonly date: string,
  ) {
    this.document = new PdfBuilder(meta)
  }

  /** Whose sheet it is, at the left of the head. */
  protected abstract drawName(page: PdfPage): void
  /** What stands at the foot besides the number of the page. */
  protected abstract drawFoot(page: PdfPage): void

  newPage(): void {
    const { kind, date } = this
    this.page = this.document.addPage()
    this.pages.push(this.page)
    this.y = TOP
    this.drawName(this.page)
    this.page.text(kind, RIGHT, 40, { size: 8, color: GREY, align: 'right' })
    this.page.text(date, RIGHT, 52, { size: 8, color: GREY, align: 'right' })
    this.page.rect(MARGIN, HEADER_H - 12, CONTENT_W, 2.4, { fill: ACCENT })
  }

  /** What is left of the page. */
  get room(): number {
    return FOOT - this.y
  }

  /** Begins a new page when less than the height is left. */
  need(height: number): boolean {
    if (height <= this.room) return false
    this.newPage()
    return true
  }

  build(): Uint8Array {
    this.pages.forEach((page, i) => {
      page.line(MARGIN, FOOTER_Y - 12, RIGHT, FOOTER_Y - 12, RULE, 0.75)
      this.drawFoot(page)
      const number = `Page ${i + 1} of ${this.pages.length}`
      page.text(number, RIGHT, FOOTER_Y, { ...FOOT_PRINT, align: 'right' })
    })
    return this.document.build()
  }
}
