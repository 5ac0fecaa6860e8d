import { t } from '../../localisation'
import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { PresetHoleDraft } from './placing-hole'

export const holeHints: Hints = ({ draft }) => {
  const ready = draftOf<PresetHoleDraft>(draft, 'presetHole')
  if (!ready) return [hint('holeInside'), hint('holeEnter'), hint('holeEscSatinFill')]
  const label = t(`app.holePresets.${ready.preset}`)
  return [t('app.sewAttributePanel.labelHoleDragCanvasSize', { label })]
}
