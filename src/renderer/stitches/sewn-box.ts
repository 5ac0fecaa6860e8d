import type { Shape } from '../../shared/document/shape'
import { type Box, boxUnion } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { remembered } from '../../shared/remembered'
import { appBridge } from '../bridge'
import { shapeBox } from '../stage/objects/boxes'
import { getStitches } from './stitch-cache'
import { entryDrawable, type StitchEntry } from './stitch-entry'

export const stitchesBox = remembered(({ stitches, borderStitches }: StitchEntry) =>
  flatPointsBox([stitches, borderStitches]),
)

/** Round objects and all that is sewn of them: the points of a wide border reach far beyond its outline. */
export const sewnBox = (shapes: readonly Shape[]): Box | null =>
  boxUnion(
    shapes.flatMap((shape) => {
      const entry = getStitches(shape.id)
      return [shapeBox(shape), entryDrawable(entry, shape) ? stitchesBox(entry) : null]
    }),
  )

/** Letters keep to their outlines, and nobody has to wait until they are sewn. */
const reachesBeyond = ({ closed, textGroupId, borderAttributes }: Shape): boolean =>
  closed && (!textGroupId || borderAttributes?.enabled === true)

/** The room that thread takes which may reach beyond its outline, as soon as it is sewn; null without any. */
export async function threadBeyond(tabId: string, shapes: readonly Shape[]): Promise<Box | null> {
  const ids = shapes.filter(reachesBeyond).map(({ id }) => id)
  const figures = ids.length ? await appBridge.designFigures(tabId, ids).catch(() => null) : null
  return figures?.extents ?? null
}
