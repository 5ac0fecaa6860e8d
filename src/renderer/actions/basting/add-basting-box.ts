// Basting Box: a rectangle of long stitches round the design, sewn first, that holds the cloth on its stabiliser.
import { BASTING_BOX_ID_PREFIX } from '../../../shared/document/edits/smart-trace'
import { type Box, boxExpanded, boxRing, boxUnion } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { selectMade } from '../../editing/select'
import { t } from '../../localisation'
import { outlinesBox } from '../../stage/objects/outline'
import { threadBeyond } from '../../stitches/sewn-box'
import { oneStep, type Refusal, runAction } from '../run-action'
import { stitchLengthToDensity } from '../stitch-length'

const BASTING_COLOR = '#888888'

/** From the top left corner to the right and back there. */
function bastingBoxPoints(box: Box, marginMm: number): Point[] {
  const corners = boxRing(boxExpanded(box, marginMm * UNITS_PER_MM))
  return [...corners, corners[0]]
}

export const addBastingBox = (marginMm: number, stitchMm: number): Promise<Refusal> =>
  runAction('layout', async ({ tabId, design, send }) => {
    // Long stitches under a wide border could not be taken out again.
    const box = boxUnion([outlinesBox(design.shapes), await threadBeyond(tabId, design.shapes)])
    if (!box) throw new Error(t('app.canvasArea.nothingBasteAroundDesignEmpty'))
    const id = `${BASTING_BOX_ID_PREFIX}${Date.now()}`
    await send(
      oneStep(t('app.canvasArea.bastingBox'), [
        {
          type: 'CreateShapeWithPoints',
          payload: {
            id,
            type: 'runningPattern',
            color: BASTING_COLOR,
            points: bastingBoxPoints(box, marginMm),
            closed: true,
            provenance: 'user',
            sewAttributes: {
              sewType: 'running',
              density: stitchLengthToDensity(stitchMm),
              direction: null,
              pullCompensation: 0,
              underSew: false,
              underSewPattern: 'edges',
              // It keeps its long stitches whatever others are split at.
              maxStitchLengthMm: 0,
            },
          },
        },
        { type: 'ReorderShapes', payload: { order: [id, ...design.shapes.map((shape) => shape.id)] } },
      ]),
    )
    selectMade([id], tabId)
  })
