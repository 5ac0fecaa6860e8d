// What the screen begins with: a new photo fills the hoop, one that is opened again is as it was left, and as large as it
// lies now.
import type { ChosenPicture } from '../../bridge/pictures'
import type { PhotoStitchRecord } from '../../shared/document/placed-records'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { PHOTO_STITCH_DEFAULTS } from '../../shared/photo-stitch/settings'
import type { ThreadChartId } from '../../shared/threads/chart'
import { allThreadCharts, threadChartById } from '../../shared/threads/charts'
import { getDesign } from '../document/open-designs'
import { getPreferences } from '../preferences/preferences'
import { type PhotoChoices, withChart } from './choices'
import { photoLie } from './placing/photo-lie'
import { sizeInHoop, sizeScaled } from './sewn-size'
import { settingsFromRecord } from './stored-settings'

/** The user may have removed a chart since it was chosen. */
const installed = (...ids: readonly ThreadChartId[]): ThreadChartId =>
  ids.find(threadChartById) ?? allThreadCharts()[0].id

export function firstChoices(
  photo: ChosenPicture,
  designChartId: ThreadChartId,
  edit: PhotoStitchRecord | undefined,
): PhotoChoices {
  if (!edit) {
    const size = sizeInHoop(photo, PHOTO_STITCH_DEFAULTS, designFrame(getDesign()))
    return {
      settings: { ...PHOTO_STITCH_DEFAULTS, ...size },
      chartId: installed(designChartId),
      fabric: getPreferences().fabricColor,
      excluded: [],
    }
  }
  const { chartId, fabric, excluded } = edit
  const settings = settingsFromRecord(edit)
  const lie = photoLie(getDesign().shapes, edit)
  const size = lie && sizeScaled(settings, lie)
  const choices = { settings: { ...settings, ...size }, chartId, fabric, excluded }
  const usable = installed(chartId, designChartId)
  return usable === chartId ? choices : withChart(choices, usable)
}
