/*
 * Shows a popover for choosing a thread from one chart, with a search field, the threads the
 * design already uses, and the chart's grid. The search text lives here and is handed to
 * ThreadGrid, while a pick from either place goes straight to the caller's onPick. The frame can
 * be resized, and its size is read when the picker opens and kept again as it changes.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
import { buildColourGroups } from '../../shared/document/edits/design-colours'
import type { ThreadChartId } from '../../shared/threads/chart'
import type { ChartThread } from '../../shared/threads/chart-thread'
import { threadChartById, threadChartLabel } from '../../shared/threads/charts'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import {
  type Anchor,
  Button,
  Popover,
  type PopoverProps,
  ScrollArea,
  Swatch,
  searchKeys,
  TextField,
} from '../ui'
import { showColours } from '../view/panel-state'
import { keepThreadPickerSize, readThreadPickerSize } from './picker-size'
import { ThreadGrid } from './ThreadGrid'
import styles from './ThreadPicker.module.css'

interface ThreadPickerProps {
  /** The accessible name. */
  label: string
  anchor: Anchor
  align?: PopoverProps['align']
  /**
   * Decides what is listed. A current thread from another chart is not marked.
   */
  chartId: ThreadChartId
  /** The thread that is chosen now. */
  current: Pick<ChartThread, 'chart' | 'code'> | null
  onPick: (thread: ChartThread) => void
  onClose: () => void
  /** Stands above the threads, such as a choice of none. */
  children?: ReactNode
}

/** The threads of a chart, to choose one from. It stays open until the caller closes it. */
export function ThreadPicker({
  label,
  anchor,
  align,
  chartId,
  current,
  onPick,
  onClose,
  children,
}: ThreadPickerProps) {
  const { t } = useTranslation()
  const [search, setSearch] = useState('')
  // Passed as a function, so the kept size is read once, when the picker mounts. Later changes are
  // saved without rendering again; without a kept size, the style sheet decides.
  const [size] = useState(readThreadPickerSize)
  const frame = useRef<HTMLDivElement>(null)
  const threads = useRef<HTMLDivElement>(null)
  const searchFor = (text: string) => {
    // Back to the top first, or the new results could appear scrolled to where the old list was.
    threads.current!.scrollTop = 0
    setSearch(text)
  }
  useEffect(() => {
    // The inline style is read instead of the measured box, because a box squeezed by a small
    // window would otherwise overwrite the size the user chose. A width of "320px" is passed on as
    // 320; with no inline size, parseFloat gives NaN.
    const { style } = frame.current!
    // Here the browser notes to what size it is drawn. It is also smaller where there is no more room, and only then.
    const observer = new ResizeObserver(() =>
      keepThreadPickerSize(Number.parseFloat(style.width), Number.parseFloat(style.height)),
    )
    observer.observe(frame.current!)
    // Stops the observer when the picker unmounts, so that it no longer saves sizes.
    return () => observer.disconnect()
  }, [])

  // A code counts only together with its chart, since another chart may use the same code for a
  // different thread. With a current thread from elsewhere this is null, and the set below stays
  // empty.
  const currentCode = current?.chart === chartId ? current.code : null
  const codes = useMemo(() => new Set(currentCode === null ? [] : [currentCode]), [currentCode])
  const chart = threadChartLabel(chartId)
  return (
    <Popover {...{ anchor, align, label }} padded={false} takesFocus onClose={onClose}>
      <div ref={frame} className={styles.picker} style={size ? { width: size.w, height: size.h } : undefined}>
        <div className={styles.head}>
          {children}
          <TextField
            data-first-focus
            label={t('app.nextThreadPicker.findThreadCodeName')}
            placeholder={t('app.nextThreadPicker.findAThread')}
            icon="search"
            value={search}
            onChange={searchFor}
            onKeyDown={(event) => searchKeys(event, threads.current)}
          />
          <DesignThreads chartId={chartId} currentCode={currentCode} onPick={onPick} />
        </div>
        <ScrollArea ref={threads} className={styles.threads}>
          <ThreadGrid chartId={chartId} search={search} codes={codes} onPick={onPick}>
            <p className={styles.none} role="status">
              {threadChartById(chartId)
                ? t('threads.noneFound', { chart, search: search.trim() })
                : t('threads.notInstalled', { chart })}
            </p>
          </ThreadGrid>
        </ScrollArea>
        <div className={styles.chart}>
          <span>{chart}</span>
          <Button
            size="small"
            look="quiet"
            onClick={() => {
              // The picker closes before the colours panel is shown, where another chart can be
              // chosen.
              onClose()
              showColours()
            }}
          >
            {t('app.nextThreadPicker.anotherChart')}
          </Button>
        </div>
      </div>
    </Popover>
  )
}

interface ThreadsProps {
  chartId: ThreadChartId
  /**
   * Null marks none of the swatches.
   */
  currentCode: string | null
  onPick: (thread: ChartThread) => void
}

/** The threads that the design is sewn with already. */
function DesignThreads({ chartId, currentCode, onPick }: ThreadsProps) {
  const { t } = useTranslation()
  // Selects the shapes alone, so that the groups below are rebuilt only when the shapes or the
  // chart change.
  const shapes = useDesign((design) => design.shapes)
  const groups = useMemo(
    () => buildColourGroups(shapes).filter(({ thread }) => thread?.chart === chartId),
    [shapes, chartId],
  )
  // A design that uses no thread of this chart gets no heading either.
  if (!groups.length) return null
  return (
    <div className={styles.used}>
      <span>{t('app.nextThreadPicker.inThisDesign')}</span>
      {groups.map(({ color, thread }) => {
        // The filter above has dropped groups without a thread, because their missing chart can't
        // equal chartId. The thread's own rgb is what a pick passes on as hex, while the swatch is
        // painted in the group's colour.
        const { chart, code, name, rgb } = thread!
        return (
          <Swatch
            key={color}
            color={color}
            label={t('app.nextThreadPicker.chartlabelVV2', {
              chartLabel: threadChartLabel(chart),
              v: code,
              v2: name,
            })}
            tip={`${code} ${name}`}
            selected={code === currentCode}
            onClick={() => onPick({ hex: rgb, chart, code, name })}
          />
        )
      })}
    </div>
  )
}
