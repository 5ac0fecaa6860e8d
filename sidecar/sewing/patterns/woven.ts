// Closed fills of tiles whose stitches lie across those beside them.
import type { Body } from '../body'
import { fillDirection } from '../rows/fill'
import { cutPatches } from './patches'
import { withRoomyRows } from './roomy-pitch'
import { sewPatches } from './sew-patches'

const CELL = 40

/** A chessboard: stitches along its rows in one cell, across them in the next. */
export function sewBasketWeave(body: Body): void {
  const cells = cutPatches(body.region, {
    direction: fillDirection(body),
    width: CELL,
    height: CELL,
    turn: (column, row) => ((column + row) % 2) * 90,
  })
  sewPatches(withRoomyRows(body), cells)
}

const LEG = 40

/** Strips of slanted stitches that lean to one side and to the other in turn. */
export function sewHerringbone(body: Body): void {
  const strips = cutPatches(body.region, {
    direction: fillDirection(body),
    width: LEG * Math.SQRT1_2,
    height: LEG / 2,
    strips: true,
    turn: (column) => (column % 2 ? 45 : -45),
  })
  sewPatches(withRoomyRows(body), strips)
}
