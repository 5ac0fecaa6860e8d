import { type ReactNode, useEffect, useMemo, useRef } from 'react'
import type { ThreadChartId } from '../../shared/threads/chart'
import type { ChartThread } from '../../shared/threads/chart-thread'
import { threadChartLabel } from '../../shared/threads/charts'
import { filterThreadFamilies, searchedThread, threadFamilies } from '../../shared/threads/families'
import { useTranslation } from '../localisation'
import { roveGrid, Swatch } from '../ui'
import type { CardSubject } from './NearestThreadCard'
import styles from './ThreadGrid.module.css'
import { useThreadCharts } from './thread-charts'

interface ThreadGridProps {
  chartId: ThreadChartId
  search: string
  /** The threads that are marked; one of them is kept in view. */
  codes: ReadonlySet<string>
  onPick: (thread: ChartThread) => void
  /** Shows more about the thread that is pointed at. */
  bind?: (subject: CardSubject) => object
  /** Stands here when there is no thread to show. */
  children: ReactNode
}

/** Whether someone who looks for a colour means this one: "dark blue" the blues, "hellgrün" what is called "Grün". */
function isColourMeant(label: string, search: string): boolean {
  const [called, wanted] = [label.toLowerCase(), search.trim().toLowerCase()]
  if (called.includes(wanted)) return true
  const words = (text: string) => text.split(/[\s,&]+/).filter(({ length }) => length > 2)
  return words(wanted).some((word) =>
    words(called).some((name) => name.includes(word) || word.includes(name)),
  )
}

/** The threads of a chart by their colours. */
export function ThreadGrid({ chartId, search, codes, onPick, bind, children }: ThreadGridProps) {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the families are read from the installed charts
  const families = useMemo(() => {
    const all = threadFamilies(chartId)
    const found = filterThreadFamilies(all, search)
    // Threads have English names: "gelb" finds the family.
    return found.length ? found : all.filter(({ id }) => isColourMeant(t(`threads.families.${id}`), search))
  }, [chartId, search, charts, t])
  const grid = useRef<HTMLDivElement>(null)
  const marked = [...codes].sort().join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each choice of threads
  useEffect(() => {
    const swatch = grid.current?.querySelector('[aria-pressed="true"]')
    if (swatch && !isInView(swatch)) swatch.scrollIntoView({ block: 'center' })
  }, [marked, chartId])

  if (!families.length) return children
  const chartLabel = threadChartLabel(chartId)
  const all = families.flatMap(({ swatches }) => swatches)
  const searched = searchedThread(families, search)
  const tabStop = (all.find(({ code }) => codes.has(code)) ?? all[0]).code
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of its swatches
    <div ref={grid} onKeyDown={roveGrid}>
      {families.map(({ id, swatches }) => (
        <section key={id}>
          <h3 className={styles.family}>{t(`threads.families.${id}`)}</h3>
          <div className={styles.grid}>
            {swatches.map(({ code, name, hex }) => (
              <Swatch
                key={code}
                color={hex}
                size={24}
                label={t('app.nextThreadPicker.chartlabelCodeName', { chartLabel, code, name })}
                tip={bind ? '' : t('app.nextThreadPicker.codeName', { code, name })}
                selected={codes.has(code)}
                data-meant={code === searched?.code || undefined}
                tabIndex={code === tabStop ? 0 : -1}
                onClick={() => onPick({ hex, chart: chartId, code, name })}
                {...bind?.({ hex, chartId, code, name })}
              />
            ))}
          </div>
        </section>
      ))}
    </div>
  )
}

/** Whether the whole element can be seen in what scrolls it. */
function isInView(element: Element): boolean {
  const { top, bottom } = element.getBoundingClientRect()
  for (let area = element.parentElement; area; area = area.parentElement) {
    if (area.scrollHeight <= area.clientHeight) continue
    const room = area.getBoundingClientRect()
    if (top < room.top || bottom > room.bottom) return false
  }
  return true
}
