import { memo, useState } from 'react'
import type { LibraryShapeDef } from '../../shape-library/model'
import { t } from '../localisation'
import { classes, tipAttributes } from '../ui'
import { LibraryShapeIcon } from './LibraryShapeIcon'
import styles from './ShapeButton.module.css'

interface ShapeButtonProps {
  shape: LibraryShapeDef
  /** It is the one in the user's hand. */
  isPending: boolean
  /** Enter picks it from the search. */
  isMeant?: boolean
  /** The one of its grid where Tab stops; arrow keys lead to the others. */
  isStop: boolean
  onPick: (shape: LibraryShapeDef) => void
}

export const ShapeButton = memo(function ShapeButton({
  shape,
  isPending,
  isMeant,
  isStop,
  onPick,
}: ShapeButtonProps) {
  // how small it can be sewn is measured from its drawing, which takes longer than drawing it
  const [isPointed, setPointed] = useState(false)
  return (
    <button
      type="button"
      className={classes(styles.shape, isPending && styles.pending)}
      aria-label={shape.label}
      aria-pressed={isPending}
      data-meant={isMeant || undefined}
      tabIndex={isStop ? 0 : -1}
      {...tipAttributes({ tip: isPointed ? shapeTip(shape) : shape.label, showsPicture: true })}
      onPointerEnter={() => setPointed(true)}
      onFocus={() => setPointed(true)}
      onMouseDown={(event) => event.preventDefault()}
      onClick={() => onPick(shape)}
    >
      <LibraryShapeIcon shape={shape} />
    </button>
  )
})

function shapeTip({ label, open, minSizeMm }: LibraryShapeDef): string {
  const base = open ? t('app.libraryShapeTip.labelSewsAsRunningStitch', { label }) : label
  return minSizeMm
    ? t('app.libraryShapeTip.baseSmallestCleanSizeToFixed', { base, toFixed: Math.round(minSizeMm) })
    : base
}
