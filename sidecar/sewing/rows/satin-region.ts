// A region sewn satin: parallel stitches from edge to edge.
import { autoSatinDirectionDeg } from '../../../src/shared/geometry/satin-direction'
import type { Body } from '../body'
import { rowReach, widenedEnds } from './row-ends'
import { rowPositions } from './row-positions'
import { StraightRows } from './row-space'
import { cutRows, regionInRows } from './rows'
import { sewRows } from './sew-rows'

const FOLDED_TURN = 8

/** The direction of the stitches. */
export const satinDirection = ({ shape, settings }: Pick<Body, 'shape' | 'settings'>): number =>
  settings.direction ?? autoSatinDirectionDeg(shape.points)

export function sewSatinRegion(body: Body): void {
  const { settings, thread, region, exit } = body
  const inRows = regionInRows(region, new StraightRows(satinDirection(body)))
  const rows = cutRows(inRows, rowPositions(inRows, settings))
  const ends = widenedEnds(rows, settings.pull)
  sewRows(thread, rows, { ends, foldedTurn: FOLDED_TURN, edgeStitch: 30, reach: rowReach(body, rows) }, exit)
}
