import { t } from '../../localisation'
import { draftOf } from '../draft'
import { type Hints, hint } from '../hints'
import type { PresetHoleDraft } from './placing-hole'

export const holeHints: Hints = ({ draft }) => {
  const ready = draftOf<PresetHoleDraft>(draft, 'presetHole')
  if (!ready) return [hint('holeInside'), hint('holeEnter'), hint('holeEscSatinFill')]
  const label = t(`app.holePresets.${ready.preset}`)
  return [t('app.sewAttributePanel.labelHoleDragCanvasSize', { label })]
}
