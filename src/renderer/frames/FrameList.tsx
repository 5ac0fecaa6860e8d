import { type MouseEvent, useLayoutEffect, useRef, useState } from 'react'
import { frameSizeMm, type HoopSize } from '../../shared/document/hoop-size'
import { type CatalogueFrame, OWN_BRAND, sameFrame } from '../../shared/frames/frame'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { Button, classes, IconButton, roveFocus } from '../ui'
import { FrameGlyph } from './FrameGlyph'
import styles from './FrameList.module.css'
import { deleteOwnFrame, hideFrame, knownFrame, restoreFrame } from './frame-library'
import { brandName, frameSizeInches } from './frame-texts'
import { type FrameQuery, listFrames } from './list-frames'
import { frameLibrary } from './stored-frames'

interface FrameListProps {
  /** The frame in use. */
  hoop: HoopSize
  query: FrameQuery
  onChoose: (frame: HoopSize) => void
}

/** One stop for Tab; the arrows go from frame to frame. */
export function FrameList({ hoop, query, onChoose }: FrameListProps) {
  const { t } = useTranslation()
  const library = frameLibrary.use()
  const frames = listFrames(library, query)
  const known = knownFrame(library, hoop)
  const isInUse = (frame: CatalogueFrame) =>
    sameFrame(frame, hoop) && (hoop.name ? frame.name === hoop.name : frame.id === known?.id)

  const list = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const row = list.current?.querySelector<HTMLElement>('[aria-selected="true"]')
    if (row) list.current!.scrollTop = row.offsetTop - list.current!.clientHeight / 2
  }, [])

  const [visited, setVisited] = useState<string | null>(null)
  const stop = frames.find(({ id }) => id === visited) ?? frames.find(isInUse) ?? frames[0]

  return (
    <div
      ref={list}
      className={styles.list}
      role="listbox"
      aria-label={t('framePicker.listLabel')}
      tabIndex={-1}
      onKeyDown={(event) => roveFocus(event, '[role="option"]')}
    >
      {!frames.length && (
        <p className={styles.empty}>
          {t(query.hiddenOnly ? 'framePicker.noneHidden' : 'framePicker.noMatch')}
        </p>
      )}
      {frames.map((frame, at) => (
        <div key={frame.id}>
          {frame.brand !== frames[at - 1]?.brand && (
            <h3 className={styles.brand}>{brandName(frame.brand)}</h3>
          )}
          <FrameRow
            frame={frame}
            isInUse={isInUse(frame)}
            isHidden={query.hiddenOnly}
            isStop={frame === stop}
            onVisit={() => setVisited(frame.id)}
            onChoose={() => onChoose(frame)}
          />
        </div>
      ))}
    </div>
  )
}

interface FrameRowProps {
  frame: CatalogueFrame
  isInUse: boolean
  isHidden: boolean
  isStop: boolean
  onVisit: () => void
  onChoose: () => void
}

function FrameRow({ frame, isInUse, isHidden, isStop, onVisit, onChoose }: FrameRowProps) {
  const { t } = useTranslation()
  const { name, note } = frame
  const size = frameSizeMm(frame)
  return (
    <div className={classes(styles.row, isInUse && styles.inUse)}>
      <button
        type="button"
        role="option"
        className={styles.frame}
        aria-selected={isInUse}
        tabIndex={isStop ? 0 : -1}
        data-tip={t('framePicker.useFrame', { name, size })}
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
  const change = (edit: typeof hideFrame) => (event: MouseEvent<HTMLElement>) => {
    focusNeighbour(event.currentTarget)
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
  const rows = [...button.closest('[role="listbox"]')!.querySelectorAll<HTMLElement>('[role="option"]')]
  const at = rows.indexOf(button.parentElement!.querySelector<HTMLElement>('[role="option"]')!)
  const next = rows[at + 1] ?? rows[at - 1] ?? button.closest<HTMLElement>('[role="listbox"]')
  next.focus()
}
