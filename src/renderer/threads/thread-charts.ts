// The thread charts as the window knows them: the built-in ones, and those that the main process tells of.
import { useSyncExternalStore } from 'react'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import type { ThreadChart, ThreadChartId } from '../../shared/threads/chart'
import { allThreadCharts, setUserThreadCharts, subscribeThreadCharts } from '../../shared/threads/charts'
import { appBridge } from '../bridge'
import { useDesign } from '../document/open-designs'

export const useThreadCharts = (): readonly ThreadChart[] =>
  useSyncExternalStore(subscribeThreadCharts, allThreadCharts)

/** The chart that a design's colours are matched to; it may not be installed. */
const chartIdOf = ({ threadChart }: DesignDocument): ThreadChartId =>
  (threadChart ?? defaultThreadChartSettings()).chartId

export const useDesignChartId = (): ThreadChartId => useDesign(chartIdOf)

export function followThreadCharts(): () => void {
  let isTold = false
  const stop = appBridge.onThreadChartsChanged((charts) => {
    isTold = true
    setUserThreadCharts(charts)
  })
  appBridge.listThreadCharts().then(
    (charts) => {
      if (!isTold) setUserThreadCharts(charts)
    },
    (error) => console.error('[threads] The imported charts did not come:', error),
  )
  return () => {
    isTold = true
    stop()
  }
}
