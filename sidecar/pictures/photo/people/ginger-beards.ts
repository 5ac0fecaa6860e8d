// Few threads lie between a ginger beard and the skin round it, and people would look shaved. So it is no skin, and gets yellower than
// it is, as blond hair does, but no darker.
import { median } from '../../../../src/shared/median'
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { labOfCell, labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'

/** How many times as far from skin it gets. */
const FURTHER = 1.4
/** How many times as yellow as the cheeks such a beard is everywhere, and how light beside their light side. */
const GINGER = [1.25, 1.33]
const DARKER = [0.83, 0.78]
const LIGHT_SIDE = 0.75
/** What is as light as that is skin between its hairs. */
const SKIN = [0.95, 0.85]
/** Photos without colours have no ginger beards. */
const LEAST_YELLOW = 0.1

interface Beard {
  /** How much of each cell is beard. */
  readonly cells: Float32Array
  /** The yellow of the skin round it, which grows with the light. */
  readonly yellow: number
}

export const gingerBeards = (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
  beardsOf(photo, faces).reduce(
    (shown, { cells, yellow }) =>
      recoloured(shown, cells, (lab, share) => {
        const more = share * (FURTHER - 1) * Math.max(0, lab.b - yellow * (lab.L + 16))
        return more > 0 ? { ...lab, b: lab.b + more } : null
      }),
    photo,
  )

/** How much of each cell is a ginger beard. */
export function gingerCells(photo: PhotoRows, faces: readonly KnownFace[]): Float32Array {
  const all = new Float32Array(photo.inside.length)
  for (const { cells } of beardsOf(photo, faces)) {
    for (const [cell, share] of cells.entries()) all[cell] = Math.max(all[cell], share)
  }
  return all
}

const beardsOf = rememberedOfTwo((photo: PhotoRows, faces: readonly KnownFace[]): readonly Beard[] =>
  faces.flatMap((face) => {
    const lips = partCells(photo, [face], 'lips')
    const [cheeks, ...places] = (['cheeks', 'moustache', 'leftChin', 'rightChin'] as const).map((part) => {
      const cells = partCells(photo, [face], part)
      return labsWhere(photo, (cell) => cells[cell] > 0.5 && lips[cell] === 0)
    })
    if ([cheeks, ...places].some(({ length }) => length === 0)) return []
    const yellow = median(cheeks.map(yellowOf))
    const lightSide = cheeks.map(({ L }) => L).sort((a, b) => a - b)[Math.floor(LIGHT_SIDE * cheeks.length)]
    const isGinger = Math.min(
      ...places.map(
        (own) =>
          between(median(own.map(yellowOf)) / yellow, GINGER[0], GINGER[1]) *
          between(median(own.map(({ L }) => L)) / lightSide, DARKER[0], DARKER[1]),
      ),
    )
    if (yellow < LEAST_YELLOW || isGinger === 0) return []
    const cells = partCells(photo, [face], 'beard').map((share, cell) => {
      const own = isGinger * share * (1 - lips[cell])
      return own === 0 ? 0 : own * between(labOfCell(photo.light, cell).L / lightSide, SKIN[0], SKIN[1])
    })
    return [{ cells, yellow }]
  }),
)

/** It stays the same in light and shade. */
const yellowOf = ({ L, b }: Lab) => b / (L + 16)
