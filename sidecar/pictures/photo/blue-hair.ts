// Dark hair is hardly brown, and where clothes or ground have a dark blue thread, it comes nearest. A blue patch in brown hair is the
// first thing that one sees.
import type { Lab } from '../../../src/shared/threads/colour'
import { faceAreas } from './face-areas'
import { hueDistance } from './hue-distance'
import { labOfLight } from './lab-of-light'
import { NO_THREAD, type PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'

const BLUE = -5
/** Hair that is at least half as blue as the thread is dyed, or lit so. */
const REALLY_BLUE = 0.5
/** How far hair reaches to the sides and above a face, in sizes of it. */
const BESIDE = 1
const ABOVE = 1.2

/**
 * Round heads, what isn't blue goes from a blue thread to the one that is nearest in hue. `tones` has the colour of each thread, and what is
 * `kept` by more than 0 stays: grey eyes may be blue ones.
 */
export function withoutBlueHair(
  labels: Uint8Array,
  { light, columns, cellMm, rowMm, onCloth }: PhotoRows,
  faces: readonly KnownFace[],
  kept: Float32Array,
  tones: readonly Lab[],
): void {
  if (!tones.some(({ b }) => b < BLUE)) return
  const heads = faces.flatMap(({ parts }) => (parts ? [faceAreas(parts)] : []))
  const isNearHead = (cell: number) => {
    const { x, y } = onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)
    return heads.some(
      ({ box: [from, to], size }) =>
        x > from.x - BESIDE * size && x < to.x + BESIDE * size && y > from.y - ABOVE * size && y < to.y,
    )
  }
  for (const [cell, thread] of labels.entries()) {
    if (thread === NO_THREAD || tones[thread].b >= BLUE || kept[cell] > 0) continue
    const hair = labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
    if (hair.b < REALLY_BLUE * tones[thread].b || !isNearHead(cell)) continue
    const offs = tones.map((tone) => hueDistance(tone, hair))
    labels[cell] = offs.indexOf(Math.min(...offs))
  }
}
