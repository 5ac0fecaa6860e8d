import { type KeyboardEvent, type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
import { buildColourGroups } from '../../shared/document/design-colours'
import type { ThreadChartId } from '../../shared/threads/chart'
import type { ChartThread } from '../../shared/threads/chart-thread'
import { threadChartById, threadChartLabel } from '../../shared/threads/charts'
import { filterThreadFamilies, threadFamilies } from '../../shared/threads/families'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { type Anchor, Popover, ScrollArea, Swatch, TextField } from '../ui'
import { keepThreadPickerSize, readThreadPickerSize } from './picker-size'
import styles from './ThreadPicker.module.css'
import { useThreadCharts } from './thread-charts'

interface ThreadPickerProps {
  /** The accessible name. */
  label: string
  anchor: Anchor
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
  chartId,
  current,
  onPick,
  onClose,
  children,
}: ThreadPickerProps) {
  const { t } = useTranslation()
  const [search, setSearch] = useState('')
  const [size] = useState(readThreadPickerSize)
  const frame = useRef<HTMLDivElement>(null)
  const threads = useRef<HTMLDivElement>(null)
  const searchFor = (text: string) => {
    threads.current!.scrollTop = 0
    setSearch(text)
  }
  useEffect(() => {
    const { width, height } = frame.current!.getBoundingClientRect()
    const observer = new ResizeObserver(([{ borderBoxSize }]) => {
      const [{ inlineSize, blockSize }] = borderBoxSize
      if (Math.abs(inlineSize - width) > 1 || Math.abs(blockSize - height) > 1) {
        keepThreadPickerSize(inlineSize, blockSize)
      }
    })
    observer.observe(frame.current!)
    return () => observer.disconnect()
  }, [])

  const currentCode = current?.chart === chartId ? current.code : null
  return (
    <Popover anchor={anchor} label={label} padded={false} takesFocus onClose={onClose}>
      <div ref={frame} className={styles.picker} style={size ? { width: size.w, height: size.h } : undefined}>
        <header className={styles.head}>
          {children}
          <TextField
            data-first-focus
            label={t('app.nextThreadPicker.findThreadCodeName')}
            placeholder={t('app.nextThreadPicker.findAThread')}
            icon="search"
            value={search}
            onChange={searchFor}
            onKeyDown={({ key }) => {
              if (key === 'Enter' && search.trim()) threads.current!.querySelector('button')?.click()
            }}
          />
          <DesignThreads chartId={chartId} currentCode={currentCode} onPick={onPick} />
        </header>
        <ScrollArea ref={threads} className={styles.threads} onKeyDown={moveInGrid}>
          <ThreadGrid chartId={chartId} search={search} currentCode={currentCode} onPick={onPick} />
        </ScrollArea>
      </div>
    </Popover>
  )
}

interface ThreadsProps {
  chartId: ThreadChartId
  currentCode: string | null
  onPick: (thread: ChartThread) => void
}

/** The threads that the design is sewn with already. */
function DesignThreads({ chartId, currentCode, onPick }: ThreadsProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const groups = useMemo(
    () => buildColourGroups(shapes).filter(({ thread }) => thread?.chart === chartId),
    [shapes, chartId],
  )
  if (!groups.length) return null
  return (
    <div className={styles.used}>
      <span>{t('app.nextThreadPicker.inThisDesign')}</span>
      {groups.map(({ color, thread }) => {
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

function ThreadGrid({ chartId, search, currentCode, onPick }: ThreadsProps & { search: string }) {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the families are read from the installed charts
  const families = useMemo(
    () => filterThreadFamilies(threadFamilies(chartId), search),
    [chartId, search, charts],
  )
  const grid = useRef<HTMLDivElement>(null)
  useEffect(() => {
    grid.current?.querySelector('[aria-pressed="true"]')?.scrollIntoView({ block: 'center' })
  }, [])

  const chartLabel = threadChartLabel(chartId)
  if (!families.length) {
    return (
      <p className={styles.none}>
        {threadChartById(chartId)
          ? t('threads.noneFound', { chart: chartLabel, search: search.trim() })
          : t('threads.notInstalled', { chart: chartLabel })}
      </p>
    )
  }
  const tabStop = families.some(({ swatches }) => swatches.some(({ code }) => code === currentCode))
    ? currentCode
    : families[0].swatches[0].code
  return (
    <div ref={grid}>
      {families.map(({ id, label, swatches }) => (
        <section key={id}>
          <h3 className={styles.family}>{label}</h3>
          <div className={styles.grid}>
            {swatches.map(({ code, name, hex }) => (
              <Swatch
                key={code}
                color={hex}
                size={24}
                label={t('app.nextThreadPicker.chartlabelCodeName', { chartLabel, code, name })}
                tip={t('app.nextThreadPicker.codeName', { code, name })}
                selected={code === currentCode}
                tabIndex={code === tabStop ? 0 : -1}
                onClick={() => onPick({ hex, chart: chartId, code, name })}
              />
            ))}
          </div>
        </section>
      ))}
    </div>
  )
}

const ARROWS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
}

/** Arrow keys go to the swatch that lies next on that side. */
function moveInGrid(event: KeyboardEvent<HTMLElement>) {
  const way = ARROWS[event.key]
  if (!way || !(event.target instanceof HTMLButtonElement)) return
  event.preventDefault()
  const [x, y] = way
  const from = event.target.getBoundingClientRect()
  let nearest: { button: HTMLElement; distance: number } | null = null
  for (const button of event.currentTarget.querySelectorAll('button')) {
    const to = button.getBoundingClientRect()
    const [dx, dy] = [to.left - from.left, to.top - from.top]
    const ahead = dx * x + dy * y
    const aside = Math.abs(dx * y) + Math.abs(dy * x)
    // A row is left only upwards and downwards.
    if (ahead < from.width / 2 || (x !== 0 && aside > 1)) continue
    const distance = y !== 0 ? ahead * 10 + aside : ahead
    if (!nearest || distance < nearest.distance) nearest = { button, distance }
  }
  nearest?.button.focus()
}
