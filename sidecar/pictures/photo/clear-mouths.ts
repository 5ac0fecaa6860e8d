// Lips and teeth keep their colours in thread. Lips that are hardly redder than skin become a little redder, or rows would sew them
// grey and brown. Features are darkened to be seen: of lips, only the line between them is in full. Small flecks go.
import { median } from '../../../src/shared/repairs/shape-measures'
import type { Lab } from '../../../src/shared/threads/colour'
import { blurred } from './blurred'
import { reachOf } from './extremes'
import { partCells } from './face-areas'
import { between } from './face-colours'
import type { KnownFace } from './known-faces'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** Areas end softly. From this share on, a cell is surely no skin beside the mouth. */
const SURE = 0.6
const FLECK_MM = 0.4
/** The line between lips is so many steps darker than what lies near by, in heights of a face. */
const LINE = [2, 7]
const NEAR = 0.05
/** What is left of the darkening elsewhere. */
const DARKENED = 0.5
/** How much redder lips become: by a share of their colourfulness, since those of grey photos stay grey. */
const REDDER = 0.6
const MOST_REDDER = 12
/** Lips up to the first redness need it, from the second on they show by themselves. */
const RED = [15, 45]
/** Between the lips, what is so many steps lighter than what lies near by may be teeth in the shade, and becomes no redder. */
const LIGHTER = [2, 8]
/** What is light and less red for its light than lips and skin surely is. */
const TOOTH = { redness: [0.14, 0.06], lightness: [50, 65] }

/** `clear` is the photo with its features stronger than they are. */
export function clearMouths(photo: PhotoRows, clear: PhotoRows, faces: readonly KnownFace[]): PhotoRows {
  const mouths = partCells(photo, faces, 'lips').map((share) => between(share, SURE, 1))
  if (!mouths.some((share) => share > 0)) return clear
  const within = partCells(photo, faces, 'mouth')
  const labs = labsOfLight(photo.light)
  const clearLabs = labsOfLight(clear.light)
  const near = lightnessNear(photo, labs, mouths, NEAR * Math.max(...faces.map(({ height }) => height)))

  const light = Float32Array.from(clear.light)
  for (const [cell, share] of mouths.entries()) {
    if (share === 0) continue
    const [own, plain] = [labs[cell], withoutFlecks(photo, labs, cell)]
    const lighter = within[cell] * between(plain.L - near[cell], LIGHTER[0], LIGHTER[1])
    const white = whiteness(plain)
    const line = between(near[cell] - own.L, LINE[0], LINE[1])
    const cleared = clearLabs[cell].L - own.L
    const lip = plain.L + (cleared < 0 ? DARKENED : 1) * cleared
    const redder =
      Math.min(MOST_REDDER, REDDER * Math.hypot(plain.a, plain.b)) * between(plain.a, RED[1], RED[0])
    const wanted = lightOfLab({
      L: mixed(mixed(lip, clearLabs[cell].L, line), Math.max(clearLabs[cell].L, plain.L), white),
      a: plain.a + (1 - Math.max(lighter, white)) * (1 - line) * redder,
      b: plain.b,
    })
    for (const [channel, value] of wanted.entries()) {
      const at = cell * 3 + channel
      light[at] = mixed(light[at], value, share)
    }
  }
  return { ...clear, light }
}

/** The mean lightness of a mouth round each of its cells. */
function lightnessNear(photo: PhotoRows, labs: readonly Lab[], mouths: Float32Array, mm: number) {
  const soft = (values: Float32Array) => blurred(values, photo.columns, photo.rows, ...reachOf(photo, mm))
  const amounts = soft(mouths)
  return soft(mouths.map((share, cell) => share * labs[cell].L)).map((sum, cell) => sum / amounts[cell])
}

function withoutFlecks(photo: PhotoRows, labs: readonly Lab[], cell: number): Lab {
  const { columns, inside } = photo
  const [along, across] = reachOf(photo, FLECK_MM)
  const beside: Lab[] = []
  for (let row = -across; row <= across; row++) {
    for (let column = -along; column <= along; column++) {
      const other = cell + row * columns + column
      if (inside[other]) beside.push(labs[other])
    }
  }
  const usual = (channel: keyof Lab) => median(beside.map((lab) => lab[channel]))
  return { L: usual('L'), a: usual('a'), b: usual('b') }
}

const whiteness = ({ L, a }: Lab) =>
  between(a / (L + 16), TOOTH.redness[0], TOOTH.redness[1]) *
  between(L, TOOTH.lightness[0], TOOTH.lightness[1])

const mixed = (one: number, other: number, share: number) => one + share * (other - one)
