// Light from the side leaves one half of a face much darker. Few threads lie between the two, so the dark half would look like a beard
// or like somebody else's. It gets some of its missing light, the more the nearer to its edge.
import type { Point } from '../../../../src/shared/geometry/point'
import { median } from '../../../../src/shared/median'
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { FaceParts } from '../faces/face-parts'
import type { KnownFace } from '../faces/known-faces'
import { atLightness, labOfCell } from '../light/lab-of-light'
import { cellPlace, type PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** How much of the missing light it gets. */
const SHARE = 0.5
/** By how many steps of lightness halves differ that are evened out. What is darker still is hair, or lies in black shade. */
const UNEVEN = [20, 24]
const BLACK = [50, 40]
/** Skin with less colour is that of a photo without any: greys have threads enough for light and shade. */
const COLOURFUL = 5
/** From a face's middle to its edge: what tells how light a half is, and where it gets more light. */
const HALF = [0.25, 0.9]
const RISE = [-0.35, 0.45]
/** What has less of a face's usual lightness is hair or a beard. */
const HAIR = 0.45
/** How much of a cell is face at least to count for it. */
const CLEARLY = 0.8

export const softSideLight = rememberedOfTwo(
  (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
    faces.reduce((shown, face) => (face.parts ? withSoftSide(shown, face, face.parts) : shown), photo),
)

function withSoftSide(photo: PhotoRows, face: KnownFace, { jaw }: FaceParts): PhotoRows {
  const within = partCells(photo, [face], 'face')
  const features = partCells(photo, [face], 'eyes', 'brows', 'nostrils', 'lips')
  const places = placesBetween(photo, within, jaw[0], jaw[jaw.length - 1])
  const sure = [...within.keys()]
    .filter((cell) => within[cell] > CLEARLY && features[cell] === 0)
    .map((cell) => ({ ...labOfCell(photo.light, cell), place: places[cell] }))
  if (!sure.length || median(sure.map(({ a, b }) => Math.hypot(a, b))) < COLOURFUL) return photo
  const hair = HAIR * median(sure.map(({ L }) => L))
  const halves = [-1, 1].map((side) =>
    sure.flatMap(({ L, place }) => (L > hair && side * place > HALF[0] && side * place < HALF[1] ? [L] : [])),
  )
  if (halves.some(({ length }) => length === 0)) return photo
  const [left, right] = halves.map(median)
  const [dark, lit] = [Math.min(left, right), Math.max(left, right)]
  const missing = lit - dark
  const most = SHARE * missing * between(missing, UNEVEN[0], UNEVEN[1]) * between(missing, BLACK[0], BLACK[1])
  if (most === 0) return photo
  const darkSide = left < right ? -1 : 1
  return recoloured(photo, within, (lab, share, cell) => {
    const near = between(darkSide * places[cell], RISE[0], RISE[1])
    // Eyes and beards stay dark, and what shines there is lit already.
    const lacks = Math.min(1, lab.L / dark) * between(lab.L, lit, dark)
    return atLightness(lab, lab.L + share * near * lacks * most)
  })
}

/** Where the cells of a face lie on the way from one point, at -1, to another, at 1. */
function placesBetween(photo: PhotoRows, face: Float32Array, from: Point, to: Point): Float32Array {
  const way = { x: to.x - from.x, y: to.y - from.y }
  const squared = way.x ** 2 + way.y ** 2
  return face.map((share, cell) => {
    if (share === 0) return 0
    const { x, y } = cellPlace(photo, cell)
    return (2 * ((x - from.x) * way.x + (y - from.y) * way.y)) / squared - 1
  })
}
