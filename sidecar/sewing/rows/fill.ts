// The ordinary fill and its relatives: straight rows of running stitches.
import { boxHeight, boxWidth, pointsBox } from '../../../src/shared/geometry/box'
import type { Body } from '../body'
import { type CoverRows, coverRows } from './cover-rows'
import { widenedEnds } from './row-ends'
import { gradientRows } from './row-positions'

import { sewRows } from './sew-rows'
import { tatamiBreaks } from './tatami-breaks'

/** A turn from row to row that is shorter than this makes no stitch of its own. */
const FOLDED_TURN = 6

/** Rows run along the longer side of an outline that sets no direction. */
export function fillDirection({ shape, settings }: Pick<Body, 'shape' | 'settings'>): number {
  if (settings.direction !== null) return settings.direction
  const box = pointsBox(shape.points)
  return !box || boxWidth(box) >= boxHeight(box) ? 0 : 90
}

export function sewFill(body: Body): void {
  sewTatami(body, coverRows(body, fillDirection(body)))
}

export function sewGradientFill(body: Body): void {
  const cover = coverRows(body, fillDirection(body))
  const { gradientStart, gradientEnd } = body.settings
  sewTatami(body, cover, gradientRows(cover.rows.v.length, gradientStart, gradientEnd))
}

/** Sews rows back and forth in running stitches, all of them or those that are picked. */
export function sewTatami(body: Body, { rows, reach }: CoverRows, picked?: Uint8Array): void {
  const { settings, thread, exit } = body
  sewRows(
    thread,
    rows,
    {
      ends: widenedEnds(rows, settings.pull),
      breaks: tatamiBreaks(settings.fillStitch, settings.longest),
      foldedTurn: FOLDED_TURN,
      edgeStitch: settings.fillStitch,
      reach,
      picked,
      open: picked !== undefined,
    },
    exit,
  )
}
