import type { TemplateFacts } from '../../bridge/user-library'
import { givenDesignName } from '../../shared/document/design-name'
import { buildColourGroups } from '../../shared/document/edits/design-colours'
import { objectCount } from '../../shared/document/edits/words'
import { nodesBox } from '../../shared/document/nodes-box'
import { boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { loadQndl } from '../design-file/design-file'
import { mainT } from '../localisation'

/** What a template holds, for those who choose one. */
export async function templateFacts(file: string): Promise<TemplateFacts> {
  const { shapes, textObjects, hoopSize, name, notes } = (await loadQndl(file)).design
  const box = boxUnion(shapes.map(nodesBox))
  const { width, height } = hoopSize
  return {
    objects: objectCount(shapes),
    texts: textObjects.length,
    colors: buildColourGroups(shapes).map(({ color }) => color),
    ...(box && { widthMm: boxWidth(box) / UNITS_PER_MM, heightMm: boxHeight(box) / UNITS_PER_MM }),
    frame:
      hoopSize.name ?? mainT('library.frameMm', { width: Math.round(width), height: Math.round(height) }),
    designName: givenDesignName(name) ?? undefined,
    notes: notes?.text || undefined,
  }
}
