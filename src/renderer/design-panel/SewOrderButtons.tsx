/*
 * Shows a button for each move in the sewing order. `possibleMoves` works out from the shapes and
 * the selection which of them can be made, and a click hands the move to `moveSelection`.
 */
import { useMemo } from 'react'
import { possibleMoves, type SewOrderMove } from '../../shared/document/edits/sew-order-moves'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { moveSelection } from '../editing/sewing-order'
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { IconButton } from '../ui'
import styles from './DesignPanel.module.css'

/**
 * The order of the keys is the order of the buttons. The `Record` type makes the compiler ask for
 * an icon when a move is added to `SewOrderMove`.
 */
const MOVES: Readonly<Record<SewOrderMove, IconName>> = {
  first: 'sewFirst',
  earlier: 'sewEarlier',
  later: 'sewLater',
  last: 'sewLast',
}

/** Moves the selected objects in the sewing order. */
export function SewOrderButtons() {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  // Worked out anew only when the shapes or the selection change, not at each render.
  const possible = useMemo(() => possibleMoves(shapes, selection), [shapes, selection])
  // The reason is given only when nothing is selected. A move that is impossible for the present
  // selection is disabled without one.
  return (
    // biome-ignore lint/a11y/useSemanticElements: a field set has a border and a legend of its own
    <div className={styles.tools} role="group" aria-label={t('app.activeDesignPanel.sewOrder')}>
      {(Object.entries(MOVES) as [SewOrderMove, IconName][]).map(([move, icon]) => (
        <IconButton
          key={move}
          icon={icon}
          size="small"
          keepFocus
          label={t(`app.sewOrderButtons.${move}`)}
          disabled={!possible[move]}
          reason={selection.length ? undefined : t('app.activeDesignPanel.selectObjectsListCanvasMove')}
          onClick={() => void moveSelection(move)}
        />
      ))}
    </div>
  )
}
