// A region sewn satin: parallel stitches from edge to edge.
import { SATIN_AREA_CROSSINGS } from '../../../src/shared/document/settings/densities'
import { autoSatinDirectionDeg } from '../../../src/shared/sewing/satin-direction'
import type { Body } from '../body'
import { SATIN_EDGE_STITCH } from '../run-stitches'
import { satinPitch } from '../satin-pitch'
import { borderEnds } from './border-ends'
import { coverRows } from './cover-rows'
import { widenedEnds } from './row-ends'
import { satinBreaks } from './satin-breaks'
import { sewRows } from './sew-rows'

const FOLDED_TURN = 8
/** Stitches further apart than this leave gaps at the edges in which a run across them would show. */
const CLOSED_PITCH = 2.5

/** The direction of the stitches. */
export const satinDirection = ({ shape, settings }: Pick<Body, 'shape' | 'settings'>): number =>
  settings.direction ?? autoSatinDirectionDeg(shape.points)

export function sewSatinRegion(body: Body): void {
  const { thread, ground, exit } = body
  const settings = { ...body.settings, pitch: satinPitch(body.settings.pitch / SATIN_AREA_CROSSINGS) }
  const { rows, reach, leastApart, isCalm } = coverRows({ ...body, settings }, satinDirection(body))
  const ends = widenedEnds(rows, settings.pull)
  const open = settings.pitch > CLOSED_PITCH || settings.gradation
  sewRows(
    thread,
    rows,
    {
      ends,
      breaks: open ? undefined : satinBreaks(settings.longest),
      foldedTurn: FOLDED_TURN,
      edgeStitch: SATIN_EDGE_STITCH,
      reach,
      leastApart,
      isCalm,
      open,
      ground,
      isCover: true,
      borderEnds: borderEnds(body, rows),
    },
    exit,
  )
}
