/*
 * Shows one frame as a button that chooses it, beside a second button that deletes, hides or
 * restores it. The row holds no state: FrameList tells it how to look, and it reports focus and
 * clicks back. The second button writes to the stored library directly, and the list follows from
 * there. Before that it moves the focus to a neighbouring row, since its own is about to go.
 */
import type { MouseEvent } from 'react'
import { frameSizeMm } from '../../shared/document/hoop-size'
import { type CatalogueFrame, OWN_BRAND } from '../../shared/frames/frame'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { Button, classes, IconButton } from '../ui'
import { FrameGlyph } from './FrameGlyph'
import styles from './FrameList.module.css'
import { deleteOwnFrame, hideFrame, restoreFrame } from './frame-library'
import { frameNote, frameSizeInches } from './frame-texts'
import { frameLibrary } from './stored-frames'

interface FrameRowProps {
  frame: CatalogueFrame
  /**
   * Told through aria-pressed, which must be on the button even when false: the list's arrow keys
   * and focusNeighbour find the rows by that attribute.
   */
  isInUse: boolean
  isHidden: boolean
  /**
   * Sets data-meant on the button; when false, the attribute is left out altogether.
   */
  isMeant: boolean
  /**
   * Both buttons of this row can then be reached by Tab, and those of the other rows can't.
   */
  isStop: boolean
  onVisit: () => void
  onChoose: () => void
}

/** A frame to choose, and what takes it off the list. */
export function FrameRow({ frame, isInUse, isHidden, isMeant, isStop, onVisit, onChoose }: FrameRowProps) {
  const { t } = useTranslation()
  const { name } = frame
  const note = frameNote(frame)
  const size = frameSizeMm(frame)
  return (
    <div className={classes(styles.row, isInUse && styles.inUse)}>
      <button
        type="button"
        className={styles.frame}
        aria-pressed={isInUse}
        tabIndex={isStop ? 0 : -1}
        data-tip={t('framePicker.useFrame', { name, size })}
        data-meant={isMeant || undefined}
        onFocus={onVisit}
        onClick={onChoose}
      >
        <FrameGlyph frame={frame} />
        <span className={styles.name}>
          {name}
          {note && <span className={styles.note}>{note}</span>}
        </span>
        <span className={styles.size}>
          {size}
          <span className={styles.note}>{frameSizeInches(frame)}</span>
        </span>
        <span className={styles.tick}>
          {isInUse && (
            <span role="img" aria-label={t('framePicker.currentFrame')}>
              <Icon name="tick" />
            </span>
          )}
        </span>
      </button>
      <RowAction frame={frame} isHidden={isHidden} isStop={isStop} />
    </div>
  )
}

/** Takes a frame off the list, or brings it back. */
function RowAction({ frame, isHidden, isStop }: Pick<FrameRowProps, 'frame' | 'isHidden' | 'isStop'>) {
  const { t } = useTranslation()
  const { id, name, brand } = frame
  // The three edits share one signature, from a library and an id to a new library, so one handler
  // serves them all.
  const change = (edit: typeof hideFrame) => (event: MouseEvent<HTMLElement>) => {
    // Must come before the change: once the row is gone, its place among the others can't be
    // found.
    focusNeighbour(event.currentTarget)
    // Reads the library at the click, so the edit builds on what is stored then.
    frameLibrary.set(edit(frameLibrary.get(), id))
  }
  const tabIndex = isStop ? 0 : -1
  if (isHidden) {
    return (
      <Button
        size="small"
        tip={t('framePicker.restoreTip')}
        tabIndex={tabIndex}
        onClick={change(restoreFrame)}
      >
        {t('framePicker.restore')}
      </Button>
    )
  }
  // An own frame is deleted for good, along with its calibration. One of the catalogue is only
  // hidden by its id and can be restored.
  const isOwn = brand === OWN_BRAND
  return (
    <IconButton
      className={styles.action}
      icon={isOwn ? 'bin' : 'eyeClosed'}
      size="small"
      label={t(isOwn ? 'framePicker.deleteNamed' : 'framePicker.hideNamed', { name })}
      tip={t(isOwn ? 'framePicker.deleteTip' : 'framePicker.hideTip')}
      tabIndex={tabIndex}
      onClick={change(isOwn ? deleteOwnFrame : hideFrame)}
    />
  )
}

/** The row goes: without a new place for the focus, the next key would reach the canvas. */
function focusNeighbour(button: HTMLElement): void {
  // The nearest group is the scroll area of FrameList. A row must stand inside such an element, or
  // there is nothing to search.
  const list = button.closest<HTMLElement>('[role="group"]')!
  const rows = [...list.querySelectorAll<HTMLElement>('[aria-pressed]')]
  // Relies on the pressed button and the frame's button having the same parent.
  const at = rows.indexOf(button.parentElement!.querySelector<HTMLElement>('[aria-pressed]')!)
  // The row below, else the one above, else the list itself. Of three rows, removing the last (2)
  // finds no row 3 and goes to 1; removing a single row goes to the list, whose tabIndex of -1
  // lets it take the focus.
  const next = rows[at + 1] ?? rows[at - 1] ?? list
  // Focusing a row also calls its onVisit, so the Tab stop moves along with it.
  next.focus()
}
