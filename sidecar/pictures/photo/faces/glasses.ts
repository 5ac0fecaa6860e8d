// The rims of glasses: thin lines that begin on the bridge of the nose, where a face without glasses has none, and hang together.

import { median } from '../../../../src/shared/median'
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { filled, levelled, reachOf } from '../light/extremes'
import { labOfCell, labsWhere, lightnessOf } from '../light/lab-of-light'
import { cellAt, type PhotoRows } from '../light/photo-rows'
import { faceAreas, partCells } from './face-areas'
import { between } from './face-colours'
import type { FaceParts } from './face-parts'
import type { KnownFace } from './known-faces'
import { tintOf, tintStrength } from './usual-skin'

/** Half as wide as a rim is at most, in sizes of a face. */
const RIM = 0.04
/** How much lighter or darker than what lies beside it a line is that goes on, and one on a bridge that tells of glasses. */
const LINE = 7
const SURE = 14
/** Where a bridge is looked for: from eye to eye in shares of the way, and above and below it in sizes of a face. */
const BRIDGE = { from: 0.25, to: 0.75, step: 0.05, above: 0.3, below: 0.25, apart: 0.02 }
/** Shine and reflections may hide it in so many places. */
const HIDDEN = 2
/** How far the next cell of a line may lie. */
const GAP = { cells: 2, rows: 1 }
/** What is lighter than its surroundings and has more of the usual skin's tint is skin between rim and brow. */
const TINT = [0.85, 0.6]
/** Light rims have shades beside them: so much of what their lines are darker. Beside dark ones only a little skin looks lighter. */
const LIGHT = 0.5

/** By how many steps the rims in each cell are lighter than what lies beside them, or darker when less than 0. */
export const rimCells = rememberedOfTwo((photo: PhotoRows, faces: readonly KnownFace[]): Float32Array => {
  const rims = new Float32Array(photo.inside.length)
  for (const face of faces) if (face.parts) addRims(photo, face, face.parts, rims)
  return rims
})

function addRims(photo: PhotoRows, face: KnownFace, parts: FaceParts, rims: Float32Array): void {
  const { columns, rows } = photo
  const reach = reachOf(photo, RIM * faceAreas(parts).size)
  const lightness = lightnessOf(photo.light)
  const darker = filled(lightness, columns, rows, reach).map((around, cell) => around - lightness[cell])
  const lighter = levelled(lightness, columns, rows, reach).map((around, cell) => lightness[cell] - around)
  const lines = darker.map((steps, cell) => Math.max(steps, lighter[cell]))
  const bridge = bridgeCells(photo, parts, lines)
  if (bridge.map((cell) => lines[cell]).sort((a, b) => a - b)[HIDDEN] < SURE) return

  const [near, eyes] = (['glasses', 'eyeballs'] as const).map((part) => partCells(photo, [face], part))
  const goesOn = (cell: number) => lines[cell] >= LINE && near[cell] > 0 && eyes[cell] <= 0.5
  const found = [...connected(photo, bridge, goesOn)]
  const cheeks = partCells(photo, [face], 'cheeks')
  const usual = median(labsWhere(photo, (cell) => cheeks[cell] === 1).map(strengthOf))
  // What has the tint of the cheeks is skin.
  const paler = found.map((cell) => {
    const tint = strengthOf(labOfCell(photo.light, cell))
    return lighter[cell] * between(tint, TINT[0] * usual, TINT[1] * usual)
  })
  const sum = (steps: readonly number[]) => steps.reduce((all, own) => all + own, 0)
  const isLight = sum(paler) > LIGHT * sum(found.map((cell) => darker[cell]))
  for (const [i, cell] of found.entries()) {
    const steps = isLight ? paler[i] : -darker[cell]
    if (Math.abs(steps) >= LINE) rims[cell] = steps
  }
}

const strengthOf = (lab: Lab) => tintStrength(tintOf(lab))

/** The clearest line at each place on the way from eye to eye. */
function bridgeCells(photo: PhotoRows, parts: FaceParts, lines: Float32Array): number[] {
  const [from, to] = [parts.eyes[0][3], parts.eyes[1][0]]
  const [across, down] = [to.x - from.x, to.y - from.y]
  const far = faceAreas(parts).size / Math.hypot(across, down)
  const cells: number[] = []
  for (let along = BRIDGE.from; along <= BRIDGE.to; along += BRIDGE.step) {
    let clearest = 0
    for (let below = -BRIDGE.above; below <= BRIDGE.below; below += BRIDGE.apart) {
      const cell = cellAt(photo, {
        x: from.x + along * across - far * below * down,
        y: from.y + along * down + far * below * across,
      })
      if (lines[cell] > lines[clearest] || clearest === 0) clearest = cell
    }
    cells.push(clearest)
  }
  return cells
}

/** All cells that hang together with the first ones. */
function connected(
  { columns, rows }: PhotoRows,
  first: readonly number[],
  goesOn: (cell: number) => boolean,
): ReadonlySet<number> {
  const found = new Set(first)
  // A set goes on to what is added meanwhile.
  for (const cell of found) {
    const [row, column] = [Math.floor(cell / columns), cell % columns]
    for (let y = Math.max(0, row - GAP.rows); y <= Math.min(rows - 1, row + GAP.rows); y++) {
      for (let x = Math.max(0, column - GAP.cells); x <= Math.min(columns - 1, column + GAP.cells); x++) {
        if (goesOn(y * columns + x)) found.add(y * columns + x)
      }
    }
  }
  return found
}
