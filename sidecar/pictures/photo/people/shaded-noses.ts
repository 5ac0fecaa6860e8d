// Noses show by the shade beneath their tip and beside it. Where all of that shade is faint it would get the thread of the cheeks, and
// the nose would be lost. So there it is stronger than it is; a nose with a deep shade stays as it is.
import { faceAreas, partCells } from '../faces/face-areas'
import type { KnownFace } from '../faces/known-faces'
import { blurred } from '../light/blurred'
import { filled, reachOf } from '../light/extremes'
import type { PhotoRows } from '../light/photo-rows'
import { WARM_SHADE } from './warm-shade'

/** Half as wide as such a shade is at most, and how softly it begins, in sizes of the face. */
const SHADE = 0.2
const SOFT = 0.03
/** How deep the shade of a nose is that shows, as a logarithm of light, and how many times deeper a faint one gets at most. */
const SHOWS = 0.6
const MOST = 3
/** The part of a nose that lies in its deepest shade, and how much of a cell is nose at least to count for it. */
const DEEPEST = 0.1
const CLEARLY = 0.7
/** Less light is black. Blurred black may even be a little less than none. */
const BLACK = 0.001

export const shadedNoses = (photo: PhotoRows, skin: Float32Array, faces: readonly KnownFace[]): PhotoRows =>
  faces.reduce((shown, face) => shadedNose(shown, skin, face), photo)

function shadedNose(photo: PhotoRows, skin: Float32Array, face: KnownFace): PhotoRows {
  if (!face.parts) return photo
  const { size } = faceAreas(face.parts)
  const [within, lips] = (['nose', 'lips'] as const).map((part) => partCells(photo, [face], part))
  const nose = within.map((share, cell) => share * (1 - lips[cell]) * skin[cell])
  const depths = shadeDepths(photo, size)
  const own = depths.filter((_, cell) => nose[cell] > CLEARLY).sort()
  const deepest = own[Math.floor((1 - DEEPEST) * own.length)] ?? 0
  const times = Math.max(1, Math.min(MOST, SHOWS / Math.max(BLACK, deepest)))
  if (times === 1) return photo
  const light = Float32Array.from(photo.light)
  for (const [cell, share] of nose.entries()) {
    const more = share * Math.max(0, Math.min(SHOWS, times * depths[cell]) - depths[cell])
    if (more === 0) continue
    for (const [channel, warm] of WARM_SHADE.entries()) light[cell * 3 + channel] *= Math.exp(-warm * more)
  }
  return { ...photo, light }
}

/** How much darker each place is than what lies round it. */
function shadeDepths(photo: PhotoRows, size: number): Float32Array {
  const { light, rows, columns } = photo
  const soft = reachOf(photo, SOFT * size)
  const sums = new Float32Array(light.length / 3)
  for (let cell = 0; cell < sums.length; cell++) {
    sums[cell] = light[cell * 3] + light[cell * 3 + 1] + light[cell * 3 + 2]
  }
  const own = blurred(sums, columns, rows, ...soft)
  const around = blurred(filled(own, columns, rows, reachOf(photo, SHADE * size)), columns, rows, ...soft)
  return own.map((lit, cell) => Math.max(0, Math.log(Math.max(BLACK, around[cell]) / Math.max(BLACK, lit))))
}
