import { guideContent, type HoopingGuideInput } from './guide-content'
import { GuidePages } from './guide-pages'
import { drawOverview } from './overview-page'
import { drawPart } from './part-page'

/** The printed guide for whoever sews the files of a plan. It is English, whoever reads it. */
export function buildHoopingGuide(input: HoopingGuideInput): Uint8Array {
  const content = guideContent(input)
  const pages = new GuidePages(content, input.compress)
  drawOverview(pages, content)
  for (const part of content.parts) drawPart(pages, content, part)
  return pages.build()
}
