// Which cells of a mouth are lips and which are teeth, each as one form.
import { filled, reachOf } from './extremes'
import { partCells } from './face-areas'
import { between } from './face-colours'
import { lostLip } from './lower-lip'
import { meanLab } from './mean-lab'
import type { PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'

/** So much of a cell is lips, or teeth: they are small, and it is what one looks at. */
const MOST = 0.5
const TEETH = 0.4
/** Lips tell their tone where so much is lips. */
export const SURE = 0.8
/** Within the marks of the face, what goes so much of the way from skin to their red is lips, too. */
const RED = [0.2, 0.6]
/** Shining places on lips are up to twice as wide, in heights of a face. */
const SHINE = 0.03
/** What is so many steps darker than lips lies between them or in the corners: it draws the mouth, and stays as it is. */
const DARK = 12

export interface MouthCells {
  readonly lips: readonly number[]
  /** Those that tell their tone. */
  readonly sure: readonly number[]
  readonly teeth: readonly number[]
  /** What shines along the lips. */
  readonly shine: readonly number[]
}

/** `mouths` tells how much of each cell is lips and teeth, in place of red and green. */
export function mouthCells(photo: PhotoRows, mouths: PhotoRows, face: KnownFace): MouthCells {
  const near = partCells(photo, [face], 'lips')
  const cells = [...near.keys()].filter((cell) => near[cell] > 0 && photo.inside[cell])
  const [lip, tooth] = [0, 1].map((part) => (cell: number) => mouths.light[cell * 3 + part])
  const sure = cells.filter((cell) => lip(cell) > SURE)
  const teeth = cells.filter((cell) => tooth(cell) > TEETH)
  if (!sure.length) return { lips: [], sure, teeth, shine: [] }

  const lightness = (some: readonly number[]) => meanLab(photo, some).L
  const darkest = lightness(sure) - DARK
  const round = cells.filter((cell) => near[cell] < MOST)
  const red = redness(photo, round, sure)
  const told = new Float32Array(near.length)
  for (const cell of cells) {
    const isRed = near[cell] === 1 && red(cell) > MOST && lightness([cell]) >= darkest
    told[cell] = isRed || lip(cell) + tooth(cell) > MOST ? 1 : 0
  }
  const whole = filled(told, photo.columns, photo.rows, reachOf(photo, SHINE * face.height))
  const isLip = (cell: number) =>
    whole[cell] === 1 && tooth(cell) <= TEETH && (told[cell] === 1 || lightness([cell]) >= darkest)
  const skin = lightness(round)
  const lips = cells.filter(isLip)
  const isFree = (cell: number) =>
    near[cell] === 1 && !isLip(cell) && tooth(cell) <= TEETH && lightness([cell]) >= darkest
  return {
    lips: face.parts ? [...lips, ...lostLip(photo, lips, cells.filter(isFree), face.parts)] : lips,
    sure,
    teeth,
    shine: cells.filter((cell) => near[cell] < 1 && whole[cell] === 0 && lightness([cell]) > skin),
  }
}

/** How much of the way from the skin round lips to their own red each cell goes, whatever light falls on it. */
function redness(photo: PhotoRows, round: readonly number[], lips: readonly number[]) {
  const redOf = (cells: readonly number[]) => {
    const { L, a } = meanLab(photo, cells)
    return a / (L + 16)
  }
  const [skin, own] = [redOf(round), redOf(lips)]
  return (cell: number) => between((redOf([cell]) - skin) / (own - skin), RED[0], RED[1])
}
