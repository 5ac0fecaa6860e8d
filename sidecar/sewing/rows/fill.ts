// The ordinary fill and its relatives: straight rows of running stitches.
import { boxHeight, boxWidth, pointsBox } from '../../../src/shared/geometry/box'
import type { Body } from '../body'
import { rowReach, widenedEnds } from './row-ends'
import { StraightRows } from './row-space'
import { cutRows, evenRows, regionInRows } from './rows'
import { sewRows } from './sew-rows'
import { tatamiBreaks } from './tatami-breaks'

const FOLDED_TURN = 6

/** Rows run along the longer side of an outline that sets no direction. */
export function fillDirection({ shape, settings }: Pick<Body, 'shape' | 'settings'>): number {
  if (settings.direction !== null) return settings.direction
  const box = pointsBox(shape.points)
  return !box || boxWidth(box) >= boxHeight(box) ? 0 : 90
}

export function sewFill(body: Body): void {
  const { settings, thread, region, exit } = body
  const inRows = regionInRows(region, new StraightRows(fillDirection(body)))
  const rows = cutRows(inRows, evenRows(inRows, settings.pitch))
  sewRows(
    thread,
    rows,
    {
      ends: widenedEnds(rows, settings.pull),
      breaks: tatamiBreaks(settings.fillStitch, settings.longest),
      foldedTurn: FOLDED_TURN,
      edgeStitch: settings.fillStitch,
      reach: rowReach(body),
    },
    exit,
  )
}
