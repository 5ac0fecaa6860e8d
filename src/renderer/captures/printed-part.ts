// What a printed picture shows of the design. All have the same sides, so that they fill their place on the sheet.
import type { DesignDocument } from '../../shared/document/design-document'
import { type Box, boxCentre, boxExpanded, boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { shapesBox } from '../stage/objects/boxes'
import type { Paper } from '../view/paper'

/** The width of a printed picture for each of its height. */
export const PRINTED_RATIO = 1.65
/** What stays free round the content: a share of its longer side, and never less than the sewn edge of an object needs. */
const MARGIN_SHARE = 0.06
const LEAST_MARGIN = 30

export function printedPart(design: DesignDocument, paper: Paper): Box {
  const objects = shapesBox(design.shapes)
  const hoop = hoopBox(design)
  const content = paper === 'alone' && objects ? objects : boxUnion([hoop, objects])!
  const longer = Math.max(boxWidth(content), boxHeight(content))
  return withSides(boxExpanded(content, Math.max(LEAST_MARGIN, longer * MARGIN_SHARE)))
}

function withSides(box: Box): Box {
  const { x, y } = boxCentre(box)
  const height = Math.max(boxHeight(box), boxWidth(box) / PRINTED_RATIO)
  const width = height * PRINTED_RATIO
  return { minX: x - width / 2, minY: y - height / 2, maxX: x + width / 2, maxY: y + height / 2 }
}
