// The pages of the guide, under the design's name.
import { writtenDate } from '../../shared/localisation'
import type { PdfPage } from '../../shared/pdf/pdf-page'
import { measureText, truncateToWidth, wrapTextLines } from '../../shared/pdf/pdf-text'
import { CONTENT_W, DARK, FOOTER_Y, MARGIN } from '../../shared/pdf/sheet-look'
import { FOOT_PRINT, HEAD_NAME, HEAD_Y, SheetPages } from '../../shared/pdf/sheet-pages'
import { type GuideContent, plural } from './guide-content'

/**
 * Size and leading of body text. The overview adds up the height of its steps from the same
 * values, so paragraph and that sum must keep using both.
 */
export const BODY = 10
export const LINE = 14
export const HEADING = { font: 'bold', size: 12, color: DARK } as const

export class GuidePages extends SheetPages {
  constructor(
    private readonly content: GuideContent,
    compress?: (bytes: Uint8Array) => Uint8Array,
  ) {
    const { designName, mode, date } = content
    super(
      { title: `${designName}: Hooping Guide`, author: 'Quendle Studio', compress },
      mode === 'calibration' ? 'CALIBRATION SEW-OUT' : 'HOOPING GUIDE',
      writtenDate(date, 'en', { dateStyle: 'long' }),
    )
  }

  /**
   * Hands out a drawing that is filled once and then placed on many pages, as the ghost of the
   * design is.
   */
  addDrawing = (): PdfPage => this.document.addDrawing()

  /**
   * Takes this.y as the baseline of the first line and leaves it one LINE below the last. It asks
   * for no room itself, so a caller near the foot must do that first.
   */
  paragraph(text: string, indent = 0): void {
    for (const line of bodyLines(text, indent)) {
      // An empty line draws nothing but still takes its height.
      if (line) this.page.text(line, MARGIN + indent, this.y, { size: BODY, color: DARK })
      this.y += LINE
    }
  }

  protected drawName(page: PdfPage): void {
    const name = truncateToWidth(this.content.designName, HEAD_NAME.size, CONTENT_W - 150, 'bold')
    page.text(name, MARGIN, HEAD_Y, HEAD_NAME)
  }

  /**
   * The count is placed by the measured width of the name as cut, so both calls must use the same
   * size.
   */
  protected drawFoot(page: PdfPage): void {
    const { designName, parts, word } = this.content
    const { size } = FOOT_PRINT
    const name = truncateToWidth(designName, size, CONTENT_W - 160)
    page.text(name, MARGIN, FOOTER_Y, FOOT_PRINT)
    // By itself: a name that runs from right to left would take the number along.
    page.text(`: ${plural(parts.length, word)}`, MARGIN + measureText(name, size), FOOTER_Y, FOOT_PRINT)
  }
}

/**
 * Breaks text just as paragraph draws it. Whoever measures must pass the same indent, or the
 * number of lines differs.
 */
export const bodyLines = (text: string, indent = 0): string[] => wrapTextLines(text, BODY, CONTENT_W - indent)
