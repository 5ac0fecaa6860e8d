import { deflateSync } from 'node:zlib'
import { learnLetters } from '../../shared/pdf/own-letters'
import { guideContent, type HoopingGuideInput } from './guide-content'
import { GuidePages } from './guide-pages'
import { drawOverview } from './overview-page'
import { drawGhost, drawPart } from './part-page'

/** The printed guide for whoever sews the files of a plan. It is English, whoever reads it. */
export function buildHoopingGuide(input: HoopingGuideInput, isPacked = true): Uint8Array {
  if (input.letters) learnLetters(input.letters)
  const content = guideContent(input)
  const pages = new GuidePages(content, isPacked ? deflateSync : undefined)
  drawOverview(pages, content)
  const ghost = drawGhost(pages, content)
  for (const part of content.parts) drawPart(pages, content, part, ghost)
  return pages.build()
}
