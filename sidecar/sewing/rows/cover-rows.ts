// The rows of a cover: straight, or turned by the lines and guides that the user drew.
import type { Body } from '../body'
import { guidedRows } from './angle-guides'
import type { RowStyle } from './back-and-forth'
import { withLevelEdges } from './level-edges'
import { rowReach } from './row-ends'
import { gradationFade, rowPositions } from './row-positions'
import { StraightRows } from './row-space'
import { cutRows, type Rows, regionInRows } from './rows'
import { fadingRows, SATIN_STEEPEST, turningReach, turningRows } from './turning-rows'

/** Where rows that turn meet a joint, many of them may be all but one: they keep apart by this share of their pitch. */
const LEAST_APART = 0.6

export interface CoverRows {
  rows: Rows
  reach: RowStyle['reach']
  leastApart?: number
  isCalm?: true
  /** They follow guides, which may bend them sharply. */
  guided?: boolean
}

/** @param direction of the rows where nothing turns them */
export function coverRows(body: Body, direction: number): CoverRows {
  const { region, settings, turned } = body
  if (turned) {
    const steepest = settings.sewType === 'satin' ? SATIN_STEEPEST : 1
    const rows = settings.gradation
      ? fadingRows(region, turned, settings.pitch, steepest, gradationFade(region, direction))
      : turningRows(region, turned, settings.pitch, steepest)
    const edges = rowReach(body, rows)
    const leastApart = LEAST_APART * settings.pitch
    const turns = turningReach(rows, settings.pitch, turned.isCalm && leastApart)!
    return {
      rows,
      leastApart,
      isCalm: turned.isCalm,
      reach: edges ? (turn, low, span) => turns(turn, low, span) || edges(turn, low, span) : turns,
    }
  }
  // Only the ordinary fill follows guides, and direction lines go before them.
  const { angleGuides, directionLines } = body.shape
  const guided =
    settings.sewType === 'fill' && angleGuides && !directionLines?.length
      ? guidedRows(angleGuides, region)
      : null
  const inRows = regionInRows(region, guided?.space ?? new StraightRows(direction))
  const pitch = settings.pitch / (guided?.widest ?? 1)
  const rows = cutRows(
    guided ? inRows : withLevelEdges(inRows, pitch),
    rowPositions(inRows, { ...settings, pitch }),
  )
  return { rows, reach: rowReach(body, rows), guided: guided !== null }
}
