// The pages of the sheet with the user's brand on each, and the place that their content has come to.
import { type JpegInfo, parseJpeg } from '../../shared/pdf/jpeg'
import { A4_WIDTH, PdfBuilder } from '../../shared/pdf/pdf-builder'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { fittedText } from '../../shared/pdf/pdf-text'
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

export const HEADING = { font: 'bold', size: 14, color: DARK } as const

/** What stands on every page. */
export interface Letterhead {
  readonly businessName: string
  readonly website: string
  readonly copyright: string
  readonly logoJpeg: Uint8Array | null
  readonly dateText: string
}

const LOGO = { top: 24, width: 120, height: 34 }
/** The right of the head, where it says what the sheet is. */
const KIND_W = 130
/** The owner, the website and the number of the page share the foot. */
const FOOT_PART_W = CONTENT_W / 3 - 8

export class SheetPages {
  /** The last page, and the line on which its next heading stands. */
  page!: PdfPage
  y = TOP

  private readonly document: PdfBuilder
  private readonly pages: PdfPage[] = []

  constructor(
    title: string,
    private readonly head: Letterhead,
  ) {
    this.document = new PdfBuilder({ title, author: head.businessName || 'Quendle Studio' })
  }

  newPage(): void {
    this.page = this.document.addPage()
    this.pages.push(this.page)
    this.y = TOP
    this.drawHead()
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
    for (const [i, page] of this.pages.entries()) this.drawFoot(page, `Page ${i + 1} of ${this.pages.length}`)
    return this.document.build()
  }

  private drawHead(): void {
    const { page } = this
    const { logoJpeg, businessName, dateText } = this.head
    const left = MARGIN + (logoJpeg ? drawLogo(page, logoJpeg, parseJpeg(logoJpeg)) + 12 : 0)
    const name = fittedText(businessName.trim(), { size: 13, least: 8 }, RIGHT - KIND_W - left, 'bold')
    if (name.text) page.text(name.text, left, 44, { font: 'bold', size: name.size, color: DARK })
    page.text('DESIGN SPECIFICATION', RIGHT, 40, { size: 8, color: GREY, align: 'right' })
    page.text(dateText, RIGHT, 52, { size: 8, color: GREY, align: 'right' })
    page.rect(MARGIN, HEADER_H - 12, CONTENT_W, 2.4, { fill: ACCENT })
  }

  private drawFoot(page: PdfPage, number: string): void {
    const owner = this.head.businessName.trim()
    const rights = this.head.copyright.trim() || (owner && `© ${new Date().getFullYear()} ${owner}`)
    const print = (words: string, x: number, align: 'left' | 'center' | 'right') => {
      const { text, size } = fittedText(words, { size: 7.5, least: 6 }, FOOT_PART_W)
      if (text) page.text(text, x, FOOTER_Y, { size, color: GREY, align })
    }
    page.line(MARGIN, FOOTER_Y - 12, RIGHT, FOOTER_Y - 12, RULE, 0.75)
    print(rights, MARGIN, 'left')
    print(this.head.website.trim(), A4_WIDTH / 2, 'center')
    print(number, RIGHT, 'right')
  }
}

/** Answers how wide it has become. */
function drawLogo(page: PdfPage, jpeg: Uint8Array, { width, height }: JpegInfo): number {
  const scale = Math.min(LOGO.height / height, LOGO.width / width)
  page.image(jpeg, MARGIN, LOGO.top + (LOGO.height - height * scale) / 2, width * scale, height * scale)
  return width * scale
}
