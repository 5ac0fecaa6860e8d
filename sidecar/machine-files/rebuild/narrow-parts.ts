// Between holes and bays a fill may be so narrow that few and short rows are left of it. By themselves they could be anything;
// beside the fill they belong to it.
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { type Stretch, type SurfaceStretch, surfacesIn, withRunning } from '../recognition/stretches'

const FEWEST_ROWS = 2
/** A surface of fewer rows is so short that the places of its needle points say little of how it lies. */
const FEW_ROWS = 12
const SAME_ANGLE = 15
const SAME_PITCH = 1.8

/** @param stretches those of one unbroken run */
export function withNarrowParts(design: MachineDesign, stretches: readonly Stretch[]): Stretch[] {
  const fills = stretches.filter((stretch): stretch is SurfaceStretch => stretch.kind === 'fill')
  const isPart = (surface: SurfaceStretch) => fills.some((fill) => isNarrowPart(surface, fill))
  return stretches.flatMap((stretch): Stretch[] => {
    if (stretch.kind === 'fill' || !fills.length) return [stretch]
    if (stretch.kind === 'satin') return [isPart(stretch) ? { ...stretch, kind: 'fill' } : stretch]
    const { from, to } = stretch
    const parts = surfacesIn(design, from, to + 1, FEWEST_ROWS).filter(isPart)
    return withRunning(
      parts.map((part) => ({ ...part, kind: 'fill' })),
      from,
      to,
    )
  })
}

/** Whether a surface could be a narrow part of a fill. */
export function isNarrowPart({ rows, lie, pitch }: SurfaceStretch, fill: SurfaceStretch): boolean {
  const turn = Math.abs(lie.angle - fill.lie.angle)
  const pitches = Math.max(pitch, fill.pitch) / Math.min(pitch, fill.pitch)
  return rows.length < FEW_ROWS && Math.min(turn, 180 - turn) <= SAME_ANGLE && pitches <= SAME_PITCH
}
