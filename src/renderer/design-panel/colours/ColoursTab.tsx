/*
 * Puts together the choice of chart, a search field, the colours in use and the grid of the
 * chart's threads. The selection drives it: its threads of this chart are marked among the colours
 * and in the grid and named in the caption, and a click on a thread in the grid colours the
 * selected objects. One card for the nearest threads is shared by the used colours and the grid.
 */
import { useMemo, useRef, useState } from 'react'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { pinnedThread } from '../../../shared/document/thread-info'
import type { ChartThread } from '../../../shared/threads/chart-thread'
import { threadChartById, threadChartLabel } from '../../../shared/threads/charts'
import { colourObjects } from '../../document/edit-objects'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { useHelpContext } from '../../help/context-help'
import { useTranslation } from '../../localisation'
import { useNearestThreadCard } from '../../threads/NearestThreadCard'
import { ThreadGrid } from '../../threads/ThreadGrid'
import { useDesignChartId, useThreadCharts } from '../../threads/thread-charts'
import { ScrollArea, searchKeys, TextField } from '../../ui'
import { ChartChoice } from './ChartChoice'
import { ColoursCaption, useNudge } from './ColoursCaption'
import styles from './ColoursTab.module.css'
import { DesignColours } from './DesignColours'
import { MissingChart } from './MissingChart'

/** The threads of the design, and those of the chart that it is matched to. */
export function ColoursTab() {
  const { t } = useTranslation()
  useHelpContext('colourCharts')
  // The result is not used here. The lookups of the chart further down are plain calls, which
  // could not by themselves render the tab again when the charts change.
  useThreadCharts()
  const chartId = useDesignChartId()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const [search, setSearch] = useState('')
  const grid = useRef<HTMLDivElement>(null)
  const nearest = useNearestThreadCard()
  const [isNudged, nudge] = useNudge()
  const selected = useMemo(() => shapesNamed(shapes, selection), [shapes, selection])
  // Keyed by code, so a thread shared by several objects is there once; threads of other charts
  // are left out. Three objects, two with the same thread of this chart and one with a thread of
  // another, give one entry.
  const threads = useMemo(
    () =>
      new Map(selected.flatMap(({ thread }) => (thread?.chart === chartId ? [[thread.code, thread]] : []))),
    [selected, chartId],
  )
  // Keeps the same set between renders for as long as the threads are the same.
  const codes = useMemo(() => new Set(threads.keys()), [threads])
  const chart = threadChartLabel(chartId)
  // The label is there for a missing chart too; this decides between the caption and the offer for
  // a chart that is not installed.
  const isInstalled = !!threadChartById(chartId)

  // With nothing selected, the click only draws attention to the caption, which says to select
  // objects first. Otherwise the colour and the pinned thread are set in one call, so that they
  // can't disagree.
  const pick = (thread: ChartThread) => {
    if (!selected.length) return nudge()
    void colourObjects(selected, { color: thread.hex, thread: pinnedThread(thread) })
  }
  // A new search changes which threads are listed, so the card goes, as its thread may no longer
  // be there, and the grid returns to the top, where the first matches are.
  const find = (text: string) => {
    nearest.hide()
    grid.current!.scrollTop = 0
    setSearch(text)
  }
  return (
    <>
      <div className={styles.head}>
        <ChartChoice />
        <TextField
          className={styles.find}
          icon="search"
          label={t('app.nextThreadPicker.findThreadCodeName')}
          placeholder={t('app.coloursTab.find')}
          tip={t('app.coloursTab.showOnlyChartLabelThreadsWhose', { chartLabel: chart })}
          value={search}
          onChange={find}
          onKeyDown={(event) => searchKeys(event, grid.current)}
        />
      </div>
      <DesignColours codes={codes} bind={nearest.bind} />
      <ScrollArea ref={grid} className={styles.threads}>
        <ThreadGrid chartId={chartId} search={search} codes={codes} bind={nearest.bind} onPick={pick}>
          {isInstalled ? (
            <p className={styles.none} role="status">
              {t('threads.noneFound', { chart, search: search.trim() })}
            </p>
          ) : (
            <MissingChart key={chartId} chart={chart} />
          )}
        </ThreadGrid>
      </ScrollArea>
      {isInstalled && (
        <ColoursCaption threads={[...threads.values()]} count={objectCount(selected)} isNudged={isNudged} />
      )}
      {nearest.card}
    </>
  )
}
