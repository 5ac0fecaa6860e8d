// The pages of the sheet with the user's brand on each.
import { type JpegInfo, parseJpeg } from '../../shared/pdf/jpeg'
import { A4_WIDTH } from '../../shared/pdf/pdf-builder'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { fittedText, measureText } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, FOOTER_Y, GREY, MARGIN, RIGHT } from '../../shared/pdf/sheet-look'
import { FOOT_PRINT, HEAD_NAME, HEAD_Y, SheetPages } from '../../shared/pdf/sheet-pages'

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
/** The owner, the website and the number of the page share the foot, with this much between them. */
const FOOT_GAP = 12
const FOOT_NUMBER_W = 60
/** As much of the foot stays for a long owner. */
const FOOT_OWNER_W = CONTENT_W / 3 - FOOT_GAP

export class BrandedPages extends SheetPages {
  constructor(
    title: string,
    private readonly head: Letterhead,
  ) {
    super({ title, author: head.businessName || 'Quendle Studio' }, 'DESIGN SPECIFICATION', head.dateText)
  }

  protected drawName(page: PdfPage): void {
    const { logoJpeg, businessName } = this.head
    const left = MARGIN + (logoJpeg ? drawLogo(page, logoJpeg, parseJpeg(logoJpeg)) + 12 : 0)
    const sizes = { size: HEAD_NAME.size, least: 8 }
    const { text, size } = fittedText(businessName.trim(), sizes, RIGHT - KIND_W - left, 'bold')
    if (text) page.text(text, left, HEAD_Y, { ...HEAD_NAME, size })
  }

  protected drawFoot(page: PdfPage): void {
    const owner = this.head.businessName.trim()
    const rights = this.head.copyright.trim() || (owner && `© ${new Date().getFullYear()} ${owner}`)
    const print = (words: string, x: number, align: 'left' | 'center', room: number): number => {
      const { text, size } = fittedText(words, { size: FOOT_PRINT.size, least: 6 }, room)
      if (text) page.text(text, x, FOOTER_Y, { size, color: GREY, align })
      return measureText(text, size)
    }
    // The website stands in the middle: what one side needs is missing on the other, too.
    const side = Math.max(Math.min(measureText(rights, FOOT_PRINT.size), FOOT_OWNER_W), FOOT_NUMBER_W)
    const website = this.head.website.trim()
    const middle = print(website, A4_WIDTH / 2, 'center', CONTENT_W - 2 * (side + FOOT_GAP))
    const left = middle ? (CONTENT_W - middle) / 2 : CONTENT_W - FOOT_NUMBER_W
    print(rights, MARGIN, 'left', left - FOOT_GAP)
  }
}

/** Answers how wide it has become. */
function drawLogo(page: PdfPage, jpeg: Uint8Array, { width, height }: JpegInfo): number {
  const scale = Math.min(LOGO.height / height, LOGO.width / width)
  page.image(jpeg, MARGIN, LOGO.top + (LOGO.height - height * scale) / 2, width * scale, height * scale)
  return width * scale
}
