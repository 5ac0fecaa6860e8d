// Remove Overlap: what later objects cover is cut out of the selected ones for good, and those that nothing shows of go.
import { t } from '../../localisation'
import { oneStep, type Refusal, runAction } from '../run-action'
import { coveredShapes, overlapRemoval } from './covered'

export const removeOverlap = (): Promise<Refusal> =>
  runAction('combine', async ({ design, selection, send, needUnchanged }) => {
    const all = coveredShapes(design, selection)
    const { steps } = await overlapRemoval(all)
    if (!steps.length) throw new Error(t('app.overlapBake.nothingSubstantialCoveredNoOverlap'))
    needUnchanged(all.flatMap(({ shape, covering }) => [shape, ...covering]))
    await send(steps.length === 1 ? steps[0] : oneStep(t('app.canvasArea.removeOverlap'), steps))
  })
