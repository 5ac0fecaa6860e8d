// What the checks of several objects found, one row for each message.
import type { Shape } from '../../../shared/document/shape'
import { type PuffCheck, puffChecks } from '../../../shared/puff/checks'

export interface CheckRow {
  readonly level: PuffCheck['level']
  readonly message: string
  readonly shapeIds: readonly string[]
}

const LEVELS: readonly PuffCheck['level'][] = ['block', 'warn', 'note']

/** The worst first. */
export function checkRows(shapes: readonly Shape[]): CheckRow[] {
  const rows = new Map<string, { level: PuffCheck['level']; message: string; shapeIds: string[] }>()
  for (const { shapeId, level, message } of shapes.flatMap(puffChecks)) {
    const row = rows.get(message)
    if (!row) rows.set(message, { level, message, shapeIds: [shapeId] })
    else if (!row.shapeIds.includes(shapeId)) row.shapeIds.push(shapeId)
  }
  return [...rows.values()].sort((a, b) => LEVELS.indexOf(a.level) - LEVELS.indexOf(b.level))
}
