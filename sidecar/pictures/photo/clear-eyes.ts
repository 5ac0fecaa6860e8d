// Eyes in the shade are lifted towards the light of the cheeks, or thread turns them into dark patches. As in more light, whites gain
// most and lashes stay dark. Rows blur what is small, so that differs a little more than it did.
import { blurred } from './blurred'
import { reachOf } from './extremes'
import { faceAreas, partCells } from './face-areas'
import type { KnownFace } from './known-faces'
import { labsOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** How far shade and details are told from the light beside them, in sizes of a face. */
const SHADE = 0.125
const DETAIL = 0.06
/** How light an eye is at large, as a share of the cheeks' light, how much of what it lacks it gets, and by what share at most. */
const USUAL = 0.85
const LIFTED = 0.8
const MOST_LIFTED = 0.9
/** Lids get no lighter than this share of the cheeks' light. Whites may get as light as cheeks, or lighter by so many steps. */
const LIDS = 0.9
const WHITES = 20
const [DARKEST, LIGHTEST] = [2, 98]

/** `clear` is the same photo with its other features clearer. */
export function clearEyes(photo: PhotoRows, clear: PhotoRows, faces: readonly KnownFace[]): PhotoRows {
  const lightness = Float32Array.from(labsOfLight(photo.light), ({ L }) => L)
  return faces.reduce((seen, face) => clearPair(photo, lightness, seen, face), clear)
}

function clearPair(photo: PhotoRows, lightness: Float32Array, clear: PhotoRows, face: KnownFace): PhotoRows {
  if (!face.parts) return clear
  const { columns, rows } = photo
  const { size } = faceAreas(face.parts)
  const soft = (reach: number) => blurred(lightness, columns, rows, ...reachOf(photo, reach * size))
  const [shade, near] = [soft(SHADE), soft(DETAIL)]
  const [within, cheek, eyes, open] = (['face', 'cheeks', 'eyes', 'openEyes'] as const).map((part) =>
    partCells(photo, [face], part),
  )
  const cheeks = middle(lightness.filter((_, cell) => cheek[cell] === 1))

  const light = Float32Array.from(clear.light)
  for (let cell = 0; cell < lightness.length; cell++) {
    const share = within[cell] * eyes[cell]
    if (share === 0) continue
    const own = lightness[cell]
    const lift = Math.min(
      MOST_LIFTED,
      (LIFTED * Math.max(0, USUAL * cheeks - shade[cell])) / Math.max(1, shade[cell]),
    )
    const lids = Math.max(own, LIDS * cheeks)
    const whites = Math.max(own + WHITES, cheeks)
    const lightest = Math.min(LIGHTEST, lids + open[cell] * (whites - lids))
    const wanted = Math.max(DARKEST, Math.min(lightest, own * (1 + lift) + own - near[cell]))
    const gain = ((wanted + 16) / (own + 16)) ** 3
    for (let at = cell * 3; at < cell * 3 + 3; at++) {
      light[at] += share * (Math.min(1, photo.light[at] * gain) - light[at])
    }
  }
  return { ...clear, light }
}

const middle = (values: Float32Array): number => values.sort()[values.length >> 1] ?? 0
