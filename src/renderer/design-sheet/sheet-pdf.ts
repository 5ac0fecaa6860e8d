// The printed sheet that describes a design for a customer or a workshop, under the user's own brand. What the machine asks
// for comes first: figures, threads, foam, notes. Its own words are English whatever the user's language.
import type { SewingStep } from '../../shared/machine-files/sewing-steps'
import { signsToLearn, writableName } from '../../shared/pdf/pdf-text'
import type { PuffInstructions } from '../../shared/puff/instructions'
import { BrandedPages } from './branded-pages'
import type { PdfBranding } from './branding'
import { colourTableHeight, drawColourTable } from './colour-table'
import type { DesignStats } from './design-stats'
import { drawFacts } from './sheet-facts'
import { drawFirstPicture, drawPictures, type SheetPicture } from './sheet-pictures'
import { drawNotes, drawPuff } from './sheet-texts'

export interface DesignSheet {
  readonly designName: string
  readonly hoopLabel: string
  readonly stats: DesignStats
  readonly steps: readonly SewingStep[]
  readonly previews: readonly SheetPicture[]
  readonly branding: Omit<PdfBranding, 'logoDataUrl'>
  readonly logoJpeg: Uint8Array | null
  readonly dateText: string
  readonly notes: string | null
  readonly puff: PuffInstructions | null
}

/** What the user has written that readers may have no letters for. */
export const strangeSigns = ({ designName, hoopLabel, branding, notes, steps }: DesignSheet): string[] => {
  const { businessName, website, copyright } = branding
  const threads = steps.flatMap(({ chart, code, name }) => [chart, code, name])
  return signsToLearn([designName, hoopLabel, businessName, website, copyright, notes, ...threads])
}

/** Letters that readers have no face for must have been learnt. */
export function buildDesignInfoPdf(sheet: DesignSheet): Uint8Array {
  const { previews, steps, puff, notes, stats, branding, logoJpeg, dateText } = sheet
  const designName = writableName(sheet.designName)
  const pages = new BrandedPages(`${designName}: Design Specification`, {
    businessName: writableName(branding.businessName),
    website: writableName(branding.website),
    copyright: writableName(branding.copyright),
    ...{ logoJpeg, dateText },
  })
  const [first, ...others] = previews
  pages.newPage()
  drawFacts(pages, { designName, hoopLabel: writableName(sheet.hoopLabel), stats })
  if (first) drawFirstPicture(pages, first, colourTableHeight(steps))
  drawColourTable(pages, steps)
  if (puff) drawPuff(pages, puff)
  if (notes?.trim()) drawNotes(pages, writableName(notes))
  drawPictures(pages, others)
  return pages.build()
}
