// The colours of objects and the thread chart that they are matched to.
import {
  matchShapeToChart,
  reconnectThreadByCode,
  shadesKeptApart,
  syncLetteringColors,
} from '../../../shared/document/edits/thread-matching'
import { defaultThreadChartSettings } from '../../../shared/document/settings/thread-chart-settings'
import type { Shape } from '../../../shared/document/shape'
import type { ThreadInfo } from '../../../shared/document/thread-info'
import { isThreadChartId } from '../../../shared/threads/charts'
import { sameHex } from '../../../shared/threads/colour'
import { type CommandHandlers, withShapes } from './handler'

/** A picked thread keeps the colour that the object was first matched from. */
function pickedThread(shape: Shape, thread: ThreadInfo): ThreadInfo {
  const before = sameHex(shape.color, thread.rgb) ? undefined : shape.color.toLowerCase()
  // The first that is known counts: the picked thread's own, then that of the thread it replaces,
  // then the object's colour. An object of #FF0000 without a thread that gets one of #ee0000
  // stores #ff0000, and the next pick keeps that.
  return { ...thread, matchedFrom: thread.matchedFrom ?? shape.thread?.matchedFrom ?? before }
}

export const colourCommands: CommandHandlers<'SetShapeColor' | 'SetThreadChart' | 'MatchColorsToChart'> = {
  SetShapeColor(doc, { shapeIds, color, thread }) {
    const recoloured = withShapes(doc, shapeIds, (shape) => ({
      ...shape,
      color,
      thread: thread && pickedThread(shape, thread),
    }))
    const listed = new Set(shapeIds)
    const touched = new Set<string | undefined>()
    const mixed = new Set<string | undefined>()
    // The colour of a lettering follows only when one of its letters was listed and none has
    // another colour. With two of three letters made red and the third still blue, its id lands in
    // both sets and the text keeps its colour.
    for (const { id, textGroupId, color: own } of recoloured.shapes) {
      if (listed.has(id)) touched.add(textGroupId)
      if (own !== color) mixed.add(textGroupId)
    }
    return {
      ...recoloured,
      textObjects: doc.textObjects.map((text) =>
        touched.has(text.id) && !mixed.has(text.id) ? { ...text, color } : text,
      ),
    }
  },

  SetThreadChart(doc, { settings }) {
    const before = doc.threadChart ?? defaultThreadChartSettings()
    const threadChart = { ...before, ...settings }
    const from = before.chartId
    const to = threadChart.chartId
    // Unless the chart id changes to a known one, just the settings are stored. Threads are
    // reconnected by their code only when the old id was no known chart.
    if (from === to || !isThreadChartId(to)) return { ...doc, threadChart }
    const shapes = isThreadChartId(from)
      ? doc.shapes
      : doc.shapes.map((shape) => reconnectThreadByCode(shape, from, to))
    return { ...doc, threadChart, shapes: threadChart.autoMatch ? shadesKeptApart(shapes, to) : shapes }
  },

  // Without shapeIds the whole design is matched. Lettering colours are synced last, because they
  // depend on the matched objects.
  MatchColorsToChart: (doc, { chartId, shapeIds }) =>
    syncLetteringColors(
      withShapes(doc, shapeIds ?? doc.shapes.map(({ id }) => id), (shape) =>
        matchShapeToChart(shape, chartId),
      ),
    ),
}
