/*
 * Lists the frames that match the query, under a heading wherever the brand changes, and marks the
 * one in use. Library and query decide the rows anew on each render; the only state here is the
 * row that last had the focus, which decides where Tab enters the list. A row reports its focus
 * and its click back, and the click goes on to onChoose.
 */
import { type Ref, useLayoutEffect, useRef, useState } from 'react'
import type { HoopSize } from '../../shared/document/hoop-size'
import { type CatalogueFrame, sameFrame } from '../../shared/frames/frame'
import { useTranslation } from '../localisation'
import { classes, roveFocus, ScrollArea } from '../ui'
import styles from './FrameList.module.css'
import { FrameRow } from './FrameRow'
import { knownFrame } from './frame-library'
import { brandName } from './frame-texts'
import { type FrameQuery, listFrames } from './list-frames'
import { frameLibrary } from './stored-frames'

interface FrameListProps {
  /** The frame in use. */
  hoop: HoopSize
  query: FrameQuery
  onChoose: (frame: CatalogueFrame) => void
  className?: string
  ref?: Ref<HTMLDivElement>
}

/** One stop for Tab; the arrows go from frame to frame. */
export function FrameList({ hoop, query, onChoose, className, ref }: FrameListProps) {
  const { t } = useTranslation()
  const library = frameLibrary.use()
  const frames = listFrames(library, query)
  const known = knownFrame(library, hoop)
  // Several frames may share a field. A named hoop also needs the same name; one without a name
  // marks only the frame that knownFrame finds first, so that not every 100 × 100 frame looks
  // chosen.
  const isInUse = (frame: CatalogueFrame) =>
    sameFrame(frame, hoop) && (hoop.name ? frame.name === hoop.name : frame.id === known?.id)

  const list = useRef<HTMLDivElement>(null)
  // Runs once, before the first paint, so the list opens at the frame in use without a visible
  // jump. Later choices and searches leave the scrolling alone. For a row near the top the result
  // is negative, which the browser takes as 0.
  useLayoutEffect(() => {
    const row = list.current?.querySelector<HTMLElement>('[aria-pressed="true"]')
    if (row) list.current!.scrollTop = row.offsetTop - list.current!.clientHeight / 2
  }, [])

  // Kept as an id, as the frame may leave the list and come back while the query changes.
  const [visited, setVisited] = useState<string | null>(null)
  // A visited row that is filtered out gives way to the frame in use, then to the first row, so
  // Tab can enter any list that isn't empty. For an empty list this is undefined.
  const stop = frames.find(({ id }) => id === visited) ?? frames.find(isInUse) ?? frames[0]

  /** What Enter picks while the user is searching. */
  const meant = query.text.trim() && !query.hiddenOnly ? frames[0] : null

  return (
    <div ref={ref} className={classes(styles.list, className)}>
      <ScrollArea
        ref={list}
        className={styles.frames}
        role="group"
        aria-label={t('framePicker.listLabel')}
        tabIndex={-1}
        onKeyDown={(event) => roveFocus(event, '[aria-pressed]')}
      >
        {!frames.length && (
          <p className={styles.empty} role="status">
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
              isMeant={frame === meant}
              isStop={frame === stop}
              onVisit={() => setVisited(frame.id)}
              onChoose={() => onChoose(frame)}
            />
          </div>
        ))}
      </ScrollArea>
    </div>
  )
}
