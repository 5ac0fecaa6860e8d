// Convert to Satin Column: an area becomes a column of satin that runs its length, sewn where the area was.
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { appBridge } from '../../bridge'
import { selectObjects } from '../../editing/select'
import { t } from '../../localisation'
import { oneStep, type Refusal, runAction } from '../run-action'

/** The one selected object, when it is an area that can be converted. */
export function convertCandidate(shapes: readonly Shape[], selection: readonly string[]): Shape | null {
  const shape = selection.length === 1 ? shapes.find(({ id }) => id === selection[0]) : undefined
  const isArea =
    shape &&
    isBlockType(shape.type) &&
    shape.closed &&
    shape.points.length >= 3 &&
    !shape.manualStitches &&
    !isAppliqueShape(shape)
  return isArea ? shape : null
}

export const convertToSatin = (): Promise<Refusal> =>
  runAction(
    'convert',
    async ({ tabId, design, selection, send, needUnchanged }) => {
      const shape = convertCandidate(design.shapes, selection)
      if (!shape) return
      const { type, cornerNodes, cornersExplicit } = shape
      const column = await appBridge.regionToSatinColumn(shape.points, {
        wholeRegion: true,
        shape: { type, cornerNodes, cornersExplicit },
      })
      if (!column.ok) throw new Error(t('app.canvasArea.shapeHasNoSinglePair'))
      needUnchanged(design.shapes)
      const id = `sat-${Date.now()}`
      const order = design.shapes.map((other) => (other === shape ? id : other.id))
      await send(
        oneStep(t('app.canvasArea.convertSatinColumn'), [
          {
            type: 'CreateSatinColumn',
            payload: {
              id,
              railA: column.railA,
              railB: column.railB,
              color: shape.color,
              provenance: 'user',
              railsPaired: true,
            },
          },
          { type: 'DeleteShape', payload: { shapeId: shape.id } },
          { type: 'ReorderShapes', payload: { order } },
        ]),
      )
      selectObjects([id], tabId)
    },
    t('app.canvasArea.railExtractionFailedStitchEngine'),
  )
