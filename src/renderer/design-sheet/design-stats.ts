// The figures of a design for its printed sheet, from the stitches that the window holds.
import type { ConnectorSummary } from '../../shared/connectors/connector-plan'
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { type FlatPoints, flatPointAt } from '../../shared/geometry/flat-points'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { ownNeedleCount } from '../../shared/sewing/needle-count'
import { type MachinePace, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { colourKey } from '../../shared/threads/colour'
import type { StitchEntry } from '../stitches/stitch-entry'

/** Neighbours in the sewing order that share a colour. */
export interface ColourRow {
  readonly color: string
  /** Null while an object has no stitches. */
  readonly stitches: number | null
  readonly thread: Shape['thread']
}

/** Null stands for what is not known. */
export interface DesignStats {
  readonly widthMm: number | null
  readonly heightMm: number | null
  readonly stitchCount: number | null
  readonly sewSeconds: number | null
  readonly colorCount: number
  readonly colorChanges: number
  readonly trims: number | null
}

const points = (flat: FlatPoints) => Array.from({ length: flat.length / 2 }, (_, i) => flatPointAt(flat, i))

/** `entryOf` answers an object's stitches, or null when it can't be sewn: the machine then sews the others. */
export function colourRows(
  shapes: readonly Shape[],
  entryOf: (shape: Shape) => StitchEntry | null | undefined,
): ColourRow[] {
  const rows: ColourRow[] = []
  for (const shape of shapes) {
    if (!shape.closed) continue
    const { color, thread, manualStitches } = shape
    const entry = entryOf(shape)
    const stitches = entry
      ? ownNeedleCount(points(entry.stitches), points(entry.borderStitches), manualStitches)
      : entry === null
        ? 0
        : null
    const last = rows.at(-1)
    if (last && colourKey(last.color) === colourKey(color)) {
      const sum = last.stitches === null || stitches === null ? null : last.stitches + stitches
      rows[rows.length - 1] = { ...last, stitches: sum, thread: last.thread ?? thread }
    } else rows.push({ color, stitches, thread })
  }
  return rows
}

export function designStats(
  shapes: readonly Shape[],
  rows: readonly ColourRow[],
  connectors: ConnectorSummary | null,
  pace: MachinePace,
): DesignStats {
  const box = pointsBox(shapes.flatMap((shape) => shape.points))
  const isKnown = rows.length > 0 && rows.every(({ stitches }) => stitches !== null)
  const body = rows.reduce((sum, { stitches }) => sum + (stitches ?? 0), 0)
  const stitchCount = isKnown ? body + (connectors?.connectorStitchTotal ?? 0) : null
  const isAlone = shapes.filter(({ closed }) => closed).length === 1
  const trims = connectors?.trimCount ?? (isAlone ? 0 : null)
  const colorChanges = Math.max(0, rows.length - 1)
  return {
    widthMm: box && boxWidth(box) / UNITS_PER_MM,
    heightMm: box && boxHeight(box) / UNITS_PER_MM,
    stitchCount,
    sewSeconds: stitchCount === null ? null : sewTimeSeconds(stitchCount, colorChanges, trims ?? 0, pace),
    colorCount: new Set(rows.map(({ color }) => colourKey(color))).size,
    colorChanges,
    trims,
  }
}
