import { memo } from 'react'
import { useDesign } from '../../document/open-designs'
import { Icon } from '../../icons'
import { type TextValues, useTranslation } from '../../localisation'
import { editMonogram } from '../../monogram/opening'
import { editPhotoStitch } from '../../photo-stitch/opening'
import { classes, RowIcon, tipAttributes } from '../../ui'
import type { HeadItem } from './list-items'
import styles from './ObjectList.module.css'

interface GroupHeadProps {
  item: HeadItem
  isSelected: boolean
  /** Some of its objects are. */
  isPartlySelected: boolean
  isTabStop: boolean
}

/** Stands over the rows of a group, and stands for all of them. */
export const GroupHead = memo(function GroupHead({
  item: { key, run, shown, top, height },
  isSelected,
  isPartlySelected,
  isTabStop,
}: GroupHeadProps) {
  const { t } = useTranslation()
  const text = (key: string, values?: TextValues) => t(`app.activeDesignPanel.${key}`, values)
  const isMonogram = useDesign(
    ({ monograms }) => monograms?.some(({ groupId }) => groupId === run.groupId) ?? false,
  )
  const isPhotoStitch = useDesign(
    ({ photoStitches }) => photoStitches?.some(({ groupId }) => groupId === run.groupId) ?? false,
  )
  const { isBranch, name, part, parts, rows, totalRows } = run
  const kind = isBranch
    ? 'branch'
    : isPhotoStitch
      ? 'photoStitch'
      : isMonogram
        ? 'monogram'
        : name
          ? 'named'
          : 'group'
  const tip = [
    text(isBranch ? 'branchMade' : 'groupMade', { count: totalRows }),
    parts > 1 && text('partPartPartsSewingOrder', { part, parts }),
    text(isBranch ? 'clickSelectBranch' : 'clickSelectGroup'),
  ]
  const notes = [
    shown < rows && text('shownOfRows', { shown, rows }),
    parts > 1 && text('partPartParts', { part, parts }),
  ]
  return (
    <div
      role="option"
      data-key={key}
      className={classes(styles.head, isSelected && styles.selected, isPartlySelected && styles.partly)}
      style={{ top, height }}
      tabIndex={isTabStop ? 0 : -1}
      aria-selected={isSelected}
      aria-label={text(isBranch ? 'branchSelectAll' : 'groupSelectAll', { count: totalRows })}
      {...tipAttributes({ tip: tip.filter(Boolean).join('\n') })}
    >
      <Icon name={isBranch ? 'autoBranch' : 'group'} />
      <span>{text(`${kind}Heading`, { name, count: rows })}</span>
      <small>{notes.filter(Boolean).join(' · ')}</small>
      {isMonogram && (
        <RowIcon
          className={styles.tool}
          tip={text('editMonogramReopensScreenOriginal')}
          onClick={() => editMonogram(run.groupId)}
        >
          <Icon name="pencil" />
        </RowIcon>
      )}
      {isPhotoStitch && (
        <RowIcon
          className={styles.tool}
          tip={text('editPhotoStitchReopensScreen')}
          onClick={() => editPhotoStitch(run.groupId)}
        >
          <Icon name="pencil" />
        </RowIcon>
      )}
    </div>
  )
})
