// Where people end before a calm ground, cells show some of both, and such a mix would get a thread that neither has: a grey fringe
// round blond hair. So each of them becomes one or the other.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { blurred } from '../light/blurred'
import { labOfCell } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { type CalmPhoto, isLarge, withoutCalm } from './calm-grounds'

/** How far from the outline a cell may be mixed, and from how far around come the colours that it may be mixed of. */
const OUTLINE_MM = 0.7
const AROUND_MM = 1.5
/** Of these shares something is in reach. */
const REACHED = 0.01
/** Colours that are nearer to one another can't be told apart in a mix. */
const APART = 12

/** How far what is half ground gets the colour of people beside it: hair that has it in full ends hard. */
const UNMIXED = 0.5

/** 1 in the cells of each. */
interface OutlinedCells {
  readonly ground: Float32Array
  readonly people: Float32Array
  /** Small pieces between them, such as curls. */
  readonly unsure: Float32Array
}

export function fineOutline(seen: PhotoRows, portrait: Portrait, calmed: CalmPhoto): CalmPhoto {
  const [light, calm, person] = [calmed.photo.light, calmed.calm, portrait.person].map((own) => own.slice())
  for (const [cell, isPeople] of outlineOf(seen, light, outlinedCells(seen, calmed))) {
    calm[cell] = 1 - isPeople
    person[cell] = isPeople
  }
  return { ...calmed, photo: { ...seen, light }, portrait: withoutCalm({ ...portrait, person }, calm), calm }
}

function outlinedCells(photo: PhotoRows, { regions, calm }: CalmPhoto): OutlinedCells {
  const [ground, people, unsure] = [0, 1, 2].map(() => new Float32Array(calm.length))
  for (const region of regions) {
    const { kind, places } = region
    const mayBeCurl = !isLarge(photo, region)
    for (const cell of places.flatMap(({ cells }) => cells)) {
      if (kind !== 'ground') people[cell] = 1 - calm[cell]
      else if (calm[cell]) ground[cell] = 1
      else if (mayBeCurl) unsure[cell] = 1
    }
  }
  return { ground, people, unsure }
}

/** Changes the light of a photo with calm grounds, and answers which cells of the outline are people (1) and which ground (0). */
function outlineOf(
  { light: seen, columns, rows, cellMm, rowMm }: PhotoRows,
  light: Float32Array,
  { ground, people, unsure }: OutlinedCells,
): Map<number, 0 | 1> {
  const soft = (values: Float32Array, mm: number) =>
    blurred(values, columns, rows, Math.ceil(mm / cellMm), Math.ceil(mm / rowMm))
  const [nearGround, nearPeople] = [ground, people].map((cells) => soft(cells, OUTLINE_MM))
  const isMixed = (cell: number) => nearGround[cell] > REACHED && nearPeople[cell] > REACHED
  const meanAround = (cells: Float32Array, of: Float32Array) => {
    const sure = cells.map((share, cell) => (isMixed(cell) ? 0 : share))
    const shares = soft(sure, AROUND_MM)
    const means = new Float32Array(of.length).fill(NaN)
    for (let channel = 0; channel < 3; channel++) {
      const sums = soft(
        sure.map((share, cell) => share * of[cell * 3 + channel]),
        AROUND_MM,
      )
      for (let cell = 0; cell < sums.length; cell++) {
        if (shares[cell] > REACHED) means[cell * 3 + channel] = sums[cell] / shares[cell]
      }
    }
    return means
  }
  const own = meanAround(people, seen)
  const [behind, calm] = [seen, light].map((of) => meanAround(ground, of))
  const outline = new Map<number, 0 | 1>()
  for (let cell = 0; cell < ground.length; cell++) {
    if (!isMixed(cell) || !(ground[cell] || people[cell] || unsure[cell])) continue
    const [seenLab, ownLab, behindLab] = [seen, own, behind].map((of) => labOfCell(of, cell))
    const apart = labDistance(ownLab, behindLab)
    if (!(apart >= APART)) continue
    const share = shareOf(ownLab, behindLab, seenLab)
    const isPeople = share > 0.5
    // Far from both it is something else: glasses, or an earring.
    if (!isPeople && (ground[cell] || labDistance(seenLab, behindLab) > apart)) continue
    const unmixed = UNMIXED * Math.max(0, Math.min(1, 2 * (1 - share)))
    for (let at = cell * 3; at < cell * 3 + 3; at++) {
      if (!isPeople) light[at] = calm[at]
      else light[at] = seen[at] + unmixed * (own[at] - seen[at])
    }
    outline.set(cell, isPeople ? 1 : 0)
  }
  return outline
}

/** How far a colour is on the way from another to the first. */
function shareOf(first: Lab, other: Lab, { L, a, b }: Lab): number {
  const [dL, da, db] = [first.L - other.L, first.a - other.a, first.b - other.b]
  return ((L - other.L) * dL + (a - other.a) * da + (b - other.b) * db) / (dL ** 2 + da ** 2 + db ** 2)
}
