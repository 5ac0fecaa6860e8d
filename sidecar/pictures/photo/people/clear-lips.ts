// Lips that are hardly darker than the skin round them would get its threads, and so would the shine on them: half of the mouth would be
// lost. So such lips are a little darker than they are, and their shine is fainter.
import { median } from '../../../../src/shared/median'
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** By how many steps lips are to be darker than the skin round them, and the most that they get darker. */
const SHOWS = 12
const MOST = 8
/** How much of their shine goes. */
const FAINTER = 0.5
/** Lips that are so many steps lighter than the beard round them show as they are, and so do those whose colour is so far from skin. */
const BEFORE_BEARD = [-8, 0]
const PAINTED = [28, 18]
/** What hardly differs from skin, or is less red, is skin or beard that was taken for lips: darker, it would be a moustache. */
const SEEN = [3, 6]
const RED = [-2.5, 0]
/** Skin with less colour is that of a photo without any: greys have threads enough for lips. */
const GREY = 5
/** How much of a cell is lip or skin at least to count for it. */
const CLEARLY = 0.8

export const clearLips = (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
  faces.reduce(clearMouth, photo)

function clearMouth(photo: PhotoRows, face: KnownFace): PhotoRows {
  const [whole, mouth] = (['lips', 'mouth'] as const).map((part) => partCells(photo, [face], part))
  const around = partCells(photo, [face], 'moustache', 'leftChin', 'rightChin')
  const lips = whole.map((share, cell) => share * (1 - mouth[cell]))
  const own = labsWhere(photo, (cell) => lips[cell] > CLEARLY)
  const skin = labsWhere(photo, (cell) => around[cell] > CLEARLY && whole[cell] === 0)
  if (!own.length || !skin.length) return photo
  const [usual, beside] = [usualOf(own), usualOf(skin)]
  const darker = beside.L - usual.L
  const apart = labDistance(usual, beside)
  const hidden =
    between(darker, BEFORE_BEARD[0], BEFORE_BEARD[1]) *
    between(apart, PAINTED[0], PAINTED[1]) *
    between(apart, SEEN[0], SEEN[1]) *
    between(usual.a - beside.a, RED[0], RED[1])
  if (hidden === 0 || Math.hypot(beside.a, beside.b) < GREY) return photo
  const more = hidden * Math.max(0, Math.min(MOST, SHOWS - darker))
  return recoloured(photo, lips, ({ L, a, b }, share) => {
    const shine = L > usual.L ? share * hidden * FAINTER : 0
    // Shine is pale, but what is more colourful than the rest of the lips stays so.
    const pale = Math.hypot(a, b) < Math.hypot(usual.a, usual.b) ? shine : 0
    return {
      L: L + shine * (usual.L - L) - share * more,
      a: a + pale * (usual.a - a),
      b: b + pale * (usual.b - b),
    }
  })
}

const usualOf = (labs: readonly Lab[]): Lab => ({
  L: median(labs.map(({ L }) => L)),
  a: median(labs.map(({ a }) => a)),
  b: median(labs.map(({ b }) => b)),
})
