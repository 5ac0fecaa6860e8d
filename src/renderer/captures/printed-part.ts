// What a printed picture shows of the design.
import type { DesignDocument } from '../../shared/document/design-document'
import { type Box, boxCentre, boxExpanded, boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { sewnBox } from '../stitches/sewn-box'
import type { Paper } from '../view/paper'

/** What stays free round the content: a share of its longer side, and never less than this. */
const MARGIN_SHARE = 0.06
const LEAST_MARGIN = 30

/** @param ratio the width of the picture for each of its height; without one it is as wide as the content */
export function printedPart(design: DesignDocument, paper: Paper, ratio?: number): Box {
  const objects = sewnBox(design.shapes)
  const hoop = hoopBox(design)
  const content = paper === 'alone' && objects ? objects : boxUnion([hoop, objects])!
  const longer = Math.max(boxWidth(content), boxHeight(content))
  const part = boxExpanded(content, Math.max(LEAST_MARGIN, longer * MARGIN_SHARE))
  return ratio ? widened(part, ratio) : part
}

function widened(box: Box, ratio: number): Box {
  const { x, y } = boxCentre(box)
  const height = Math.max(boxHeight(box), boxWidth(box) / ratio)
  const width = height * ratio
  return { minX: x - width / 2, minY: y - height / 2, maxX: x + width / 2, maxY: y + height / 2 }
}
