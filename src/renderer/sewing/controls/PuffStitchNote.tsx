import { objectCount } from '../../../shared/document/edits/words'
import type { Shape } from '../../../shared/document/shape'
import { isPuffShape } from '../../../shared/puff/eligibility'
import { FOAM_DENSITY, FOAM_PULL_MM } from '../../../shared/puff/foam-satin'
import { useTranslation } from '../../localisation'
import { Note } from './Note'

const ROUNDING = 1e-9

/** Tells that objects over foam sew denser and wider than their own settings say. */
export function PuffStitchNote({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const puffed = shapes.filter(isPuffShape)
  if (!puffed.length) return null
  const isRaised = {
    density: puffed.some(({ sewAttributes }) => sewAttributes.density < FOAM_DENSITY - ROUNDING),
    pull: puffed.some(({ sewAttributes }) => sewAttributes.pullCompensation < FOAM_PULL_MM - ROUNDING),
  }
  const raised = isRaised.density ? (isRaised.pull ? 'densityAndPull' : 'density') : 'pull'
  const values = t(`app.puffStitchNote.${isRaised.density || isRaised.pull ? raised : 'ownValues'}`, {
    density: FOAM_DENSITY,
    pull: FOAM_PULL_MM,
  })
  const [count, selected] = [objectCount(puffed), objectCount(shapes)]
  return (
    <Note>
      {count < selected
        ? t('app.puffStitchNote.someSewn', { count, selected, values })
        : t('app.puffStitchNote.sewn', { values })}
    </Note>
  )
}
