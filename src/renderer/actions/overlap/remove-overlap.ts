// Remove Overlap: what later objects cover is cut out of the selected ones for good.
import { t } from '../../localisation'
import { type Refusal, runAction } from '../run-action'
import { coveredShapes, holesOnceCut } from './covered'

export const removeOverlap = (): Promise<Refusal> =>
  runAction(
    'combine',
    async ({ design, selection, send, needUnchanged }) => {
      const clips = []
      const all = coveredShapes(design, selection)
      for (const covered of all) {
        const holes = await holesOnceCut(covered)
        if (holes) clips.push({ shapeId: covered.shape.id, holes })
      }
      if (!clips.length) throw new Error(t('app.overlapBake.nothingSubstantialCoveredNoOverlap'))
      needUnchanged(all.flatMap(({ shape, covering }) => [shape, ...covering]))
      await send({ type: 'BakeOverlapClip', payload: { clips } })
    },
    t('app.canvasArea.removeOverlapFailedStitchEngine'),
  )
