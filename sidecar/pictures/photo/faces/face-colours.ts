// Where no face is found, there may still be one. Skin is known by its colour, and a face by lying where people place it: orange,
// wood and sand at the edge of a photo count like everything else.
import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** Heads lie somewhat above the middle; lengths are shares of the photo. */
const HEAD_HEIGHT = 0.425

/** How much a face counts that may be there and wasn't found. */
const UNFOUND = 0.7
/** From the middle of a head: up to the first, in shares of the photo, it counts in full, from the second on not at all. */
const UNFOUND_REACH = [0.25, 0.5]
/** How much skin there is in the middle of landscapes, and of portraits. */
const SKIN_SHARE = [0.1, 0.35]
/** A photo with less colour than this on the whole, in Lab, has none: skin can't be told from the rest. */
const GREY = 3

/** How much of each cell may be a face where none was found: the middle, when it shows skin or the photo has no colours. */
export function likelyFace(
  { columns, rows, cellMm, rowMm, onCloth, inside, light }: PhotoRows,
  most = UNFOUND,
): Float32Array {
  const middle = onCloth((columns * cellMm) / 2, (rows * rowMm) / 2)
  const shares = new Float32Array(inside.length)
  let [all, skin, colourful] = [0, 0, 0]
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell]) continue
    const place = onCloth((cell % columns) * cellMm, Math.floor(cell / columns) * rowMm)
    const off = Math.hypot(place.x / (2 * middle.x) - 0.5, place.y / (2 * middle.y) - HEAD_HEIGHT)
    const share = between(off, UNFOUND_REACH[1], UNFOUND_REACH[0])
    if (share === 0) continue
    const lab = labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
    shares[cell] = share
    all += share
    skin += share * skinLikeness(lab)
    colourful += share * Math.hypot(lab.a, lab.b)
  }
  const chance = colourful < GREY * all ? 1 : between(skin / all, SKIN_SHARE[0], SKIN_SHARE[1])
  return shares.map((share) => most * chance * share)
}

/** 1 for the colours of skin from the lightest to the darkest, 0 for those that no skin has. */
export function skinLikeness({ L, a, b }: Lab): number {
  const colourful = Math.hypot(a, b)
  const hue = (Math.atan2(b, a) * 180) / Math.PI
  return (
    between(hue, 10, 30) *
    between(hue, 95, 75) *
    between(colourful, 5, 11) *
    between(colourful, 62, 45) *
    between(L, 8, 22) *
    between(L, 98, 93)
  )
}

export const between = (value: number, none: number, full: number) =>
  Math.max(0, Math.min(1, (value - none) / (full - none)))
