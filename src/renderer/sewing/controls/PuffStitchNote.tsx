import type { Shape } from '../../../shared/document/shape'
import { PUFF_DENSITY, PUFF_PULL_MM } from '../../../shared/puff/checks'
import { isPuffShape } from '../../../shared/puff/eligibility'
import { useTranslation } from '../../localisation'
import { Note } from './Note'

const ROUNDING = 1e-9

/** Tells that objects over foam sew denser and wider than their own settings say. */
export function PuffStitchNote({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const puffed = shapes.filter(isPuffShape).map(({ sewAttributes }) => sewAttributes)
  if (!puffed.length) return null
  const isRaised = {
    density: puffed.some(({ density }) => density < PUFF_DENSITY - ROUNDING),
    pull: puffed.some(({ pullCompensation }) => pullCompensation < PUFF_PULL_MM - ROUNDING),
  }
  const join = [
    isRaised.density && t('app.puffStitchNote.puffDENSITYStMm', { PUFF_DENSITY }),
    isRaised.pull && t('app.puffStitchNote.puffPULLMMMmPull', { PUFF_PULL_MM }),
  ]
    .filter(Boolean)
    .join(' and ')
  const [length, length2] = [puffed.length, shapes.length]
  const who = length < length2 ? t('app.puffStitchNote.lengthLength2Selected', { length, length2 }) : ''
  const v = join ? t('app.puffStitchNote.atJoin', { join }) : t('app.puffStitchNote.atTheseValues')
  return (
    <Note>
      {t('app.puffStitchNote.3dPuffWhoSewnV', { who, v }) +
        t('app.puffStitchNote.centreRunUnderlayEveryStitch2')}
    </Note>
  )
}
