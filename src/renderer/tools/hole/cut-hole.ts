import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { regionIsSliver } from '../../../shared/geometry/regions/region'
import { regionsDifference, ringRegions } from '../../../shared/geometry/regions/region-operations'
import { regionsMeet } from '../../../shared/geometry/regions/regions-meet'
import { sewnHoles, sewnOutline } from '../../../shared/outlines/shape-outline'
import { commandSeries } from '../../document/command-series'
import { readDesign } from '../../document/open-designs'
import { t } from '../../localisation'
import { showNotice } from '../../notices/notices'

/** Cuts a hole into an object, or tells why there would be none. */
export function cutHole(shapeId: string, hole: readonly Point[]): void {
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const shape = (await readDesign(tabId)).shapes.find(({ id }) => id === shapeId)
    if (!shape) return
    const text = refusalOf(shape, hole)
    if (text) showNotice({ tool: t('app.toolLabel.drawHole'), text, kind: 'refused' }, tabId)
    else await send({ type: 'AddHoleToShape', payload: { shapeId, hole } })
  })
}

function refusalOf(shape: Shape, hole: readonly Point[]): string | null {
  const area = ringRegions(sewnOutline(shape), sewnHoles(shape))
  const cut = ringRegions(hole)
  if (!regionsMeet(area, cut)) return t('app.toolState.holeBesideObject')
  if (regionsDifference(area, cut).every(regionIsSliver)) return t('app.clickRefusal.wouldCutWholeBlockAway')
  return null
}
