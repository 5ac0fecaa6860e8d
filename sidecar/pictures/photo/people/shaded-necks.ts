// Necks lie in the shade of the chin. Where that shade is faint, both would get the same thread and the chin would be lost, so close
// beneath the jaw it is stronger than it is, and it fades out downwards.

import { faceAreas, partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { blurred } from '../light/blurred'
import { type Reach, reachOf } from '../light/extremes'
import type { PhotoRows } from '../light/photo-rows'
import { WARM_SHADE } from './warm-shade'

/** The share of its light that the neck loses next to the jaw. */
const DARKER = 0.33
/** How much of the chin's light a neck has that is told from it anyway, and one below a beard. */
const SHADED = [0.35, 0.55]
const BELOW_BEARD = [1.5, 1.15]
/** How far round a place chin and neck are compared, in sizes of the face: one side may be lit. */
const NEAR = 0.25
/** So much of a face is its outermost edge. */
const EDGE = 0.3

/** `skin` tells how much of each cell is skin. */
export function shadedNecks(photo: PhotoRows, skin: Float32Array, faces: readonly KnownFace[]): PhotoRows {
  const inFaces = partCells(photo, faces, 'face')
  const necks = skin.map((share, cell) => share * between(inFaces[cell], EDGE, 0))
  return faces.reduce((shown, face) => shadedNeck(shown, necks, face), photo)
}

function shadedNeck(photo: PhotoRows, necks: Float32Array, face: KnownFace): PhotoRows {
  if (!face.parts) return photo
  const reach = reachOf(photo, NEAR * faceAreas(face.parts).size)
  const [within, lips, nearJaw] = (['face', 'lips', 'jaw'] as const).map((part) =>
    partCells(photo, [face], part),
  )
  const chin = lightNear(
    photo,
    within.map((share, cell) => share * (1 - lips[cell])),
    reach,
  )
  const neck = lightNear(photo, necks, reach)
  const light = Float32Array.from(photo.light)
  for (const [cell, share] of necks.entries()) {
    if (share * nearJaw[cell] * chin[cell] === 0) continue
    const lit = neck[cell] / chin[cell]
    const alike = between(lit, SHADED[0], SHADED[1]) * between(lit, BELOW_BEARD[0], BELOW_BEARD[1])
    const loss = DARKER * share * nearJaw[cell] * alike
    for (const [channel, warm] of WARM_SHADE.entries()) light[cell * 3 + channel] *= 1 - warm * loss
  }
  return { ...photo, light }
}

/** The mean light of what counts round each cell; 0 where nothing does. */
function lightNear({ light, columns, rows }: PhotoRows, counts: Float32Array, reach: Reach): Float32Array {
  const lit = counts.map(
    (share, cell) => share * (light[cell * 3] + light[cell * 3 + 1] + light[cell * 3 + 2]),
  )
  const all = blurred(counts, columns, rows, ...reach)
  return blurred(lit, columns, rows, ...reach).map((sum, cell) => (all[cell] > 0.001 ? sum / all[cell] : 0))
}
