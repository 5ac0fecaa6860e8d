/*
 * Builds the entries that centre, turn, mirror and scale the selection, with a null between
 * groups. The actions get at most an angle, an axis or a factor; the resize screen alone is handed
 * the ids this menu was built with.
 */
import { percentText } from '../../shared/localisation'
import { mirrorSelection, moveToCentre, scaleSelection, turnSelection } from '../actions/arrange/arrange'
import { t } from '../localisation'
import { openScreen } from '../open-screens'
import type { MenuEntry } from '../ui'

/** @param n how many objects that are for the user */
export function transformMenu(selection: readonly string[], n: number): MenuEntry[] {
  // Used in the centring entry only. 1 gives the singular text, while other numbers, 0 included,
  // go into the counted one.
  const label = n === 1 ? t('app.canvasArea.object') : t('app.canvasArea.nObjects', { n })
  // Angles are in degrees, clockwise when positive. Each scaling hint repeats its factor, so
  // change both together.
  return [
    { label: t('app.canvasArea.moveLabelCentre', { label }), onChoose: moveToCentre },
    null,
    { label: t('app.canvasArea.rotate90Clockwise'), onChoose: () => turnSelection(90) },
    { label: t('app.canvasArea.rotate90Anticlockwise'), onChoose: () => turnSelection(-90) },
    { label: t('app.canvasArea.rotate180'), onChoose: () => turnSelection(180) },
    null,
    { label: t('app.canvasArea.mirrorHorizontally'), onChoose: () => mirrorSelection('horizontal') },
    { label: t('app.canvasArea.mirrorVertically'), onChoose: () => mirrorSelection('vertical') },
    null,
    { label: t('app.canvasArea.halveSize'), hint: percentText(0.5), onChoose: () => scaleSelection(0.5) },
    { label: t('app.canvasArea.doubleSize'), hint: percentText(2), onChoose: () => scaleSelection(2) },
    null,
    {
      label: t('app.canvasArea.resizeToSize'),
      hint: t('app.canvasArea.exact'),
      onChoose: () => openScreen('resize', { shapeIds: selection }),
    },
  ]
}
