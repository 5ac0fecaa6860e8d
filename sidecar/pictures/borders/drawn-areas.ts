import type { Point } from '../../../src/shared/geometry/point'
import type { TracedRegion } from '../../../src/shared/tracing/traced/traced-picture'
import { partLines } from './lines/traced-lines'
import type { Parts } from './parts/parts'
import type { PixelThreads } from './parts/pixel-threads'
import { traceBorders } from './pieces/border-pieces'
import { type DrawnPiece, drawnPiece } from './pieces/drawn-piece'
import type { EdgePlace } from './pieces/edge-place'
import { pieceLines } from './pieces/piece-lines'
import type { TraceLimits } from './pieces/trace-limits'
import { drawnRing, partRegions } from './traced-regions'

export interface DrawnAs extends TraceLimits {
  readonly placeOf: EdgePlace
  readonly drawRing: (line: readonly Point[]) => DrawnPiece
}

/** The parts as areas that meet edge to edge, or only the `wanted` ones. */
export function drawnAreas(
  parts: Parts,
  { threads }: PixelThreads,
  drawn: DrawnAs,
  wanted?: ReadonlySet<number>,
): TracedRegion[] {
  const { pieces, rings } = traceBorders(parts, drawn.placeOf)
  const lines = pieceLines(pieces, parts, drawn)
  const curves = lines.map((line, i) =>
    drawnPiece(line, pieces[i].from === null, drawn.rules(pieces[i].places.length)),
  )
  return [...rings].flatMap(([part, walks]) => {
    if (wanted && !wanted.has(part)) return []
    const thread = threads[parts.threads[part] - 1]
    return thread.role === 'outline'
      ? partLines(parts, part, walks, lines, drawn, thread.hex)
      : partRegions(
          walks.flatMap((ring) => drawnRing(ring, curves) ?? []),
          thread,
        )
  })
}
