/*
 * Draws a button for each way of turning, mirroring or duplicating the selection, and one that
 * centres. The first five come from a table and share one condition; centring stands apart because
 * it has another. All keep the keyboard focus where it was.
 */
import { mirrorSelection, moveToCentre, turnSelection } from '../actions/arrange/arrange'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { duplicateSelection } from '../editing/duplicate'
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { IconButton } from '../ui'

/**
 * The icon is the React key as well, so it must not occur twice. `tip` is the end of a text key
 * under `app.canvasArea`. Angles are in degrees, with anticlockwise below 0.
 */
const TRANSFORMS: readonly { icon: IconName; tip: string; run: () => unknown }[] = [
  { icon: 'flipH', tip: 'flipHorizontalMirrorsSelectionAbout', run: () => mirrorSelection('horizontal') },
  { icon: 'flipV', tip: 'flipVerticalMirrorsSelectionAbout', run: () => mirrorSelection('vertical') },
  { icon: 'rotateL', tip: 'rotate90AntiClockwiseAbout', run: () => turnSelection(-90) },
  { icon: 'rotateR', tip: 'rotate90ClockwiseAboutSelection', run: () => turnSelection(90) },
  { icon: 'duplicate', tip: 'duplicateSelectionSmallOffsetCtrl', run: duplicateSelection },
]

export function TransformButtons() {
  const { t } = useTranslation()
  // Needed by the buttons of the table only: centring is enabled as soon as the design has a
  // shape, even with nothing selected.
  const hasSelection = useSelection().length > 0
  const hasShapes = useDesign(({ shapes }) => shapes.length > 0)
  return (
    <>
      {TRANSFORMS.map(({ icon, tip, run }) => (
        <IconButton
          key={icon}
          keepFocus
          icon={icon}
          label={t(`app.canvasArea.${tip}`)}
          disabled={!hasSelection}
          reason={t('app.ribbon.nothingSelected')}
          onClick={run}
        />
      ))}
      <IconButton
        keepFocus
        icon="centerHoop"
        label={t('app.canvasArea.moveCentreCentresSelectionHoop')}
        disabled={!hasShapes}
        reason={t('app.ribbon.designEmpty')}
        onClick={moveToCentre}
      />
    </>
  )
}
