// Many files hold no colours but places in a thread table that the machine knows.
import type { MachineThread } from '../../src/shared/machine-files/machine-design'
import type { ThreadRow } from '../../src/shared/threads/chart'
import { hexToLab, labDistance, sameHex } from '../../src/shared/threads/colour'

export type ThreadTable = readonly MachineThread[]

export const threadTable = (rows: readonly ThreadRow[]): ThreadTable => rows.map(([, , color]) => ({ color }))

/**
 * The place of the colour that looks nearest, for each thread. Neighbours of different colours get different places: a
 * machine that is shown the same thread twice takes it for a stop.
 */
export function nearestPlaces(threads: readonly MachineThread[], table: ThreadTable): number[] {
  const colours = table.map(({ color }) => hexToLab(color))
  const places: number[] = []
  for (const [step, { color }] of threads.entries()) {
    const before = places[step - 1]
    if (step && sameHex(color, threads[step - 1].color)) {
      places.push(before)
      continue
    }
    const wanted = hexToLab(color)
    let nearest = -1
    let distance = Number.POSITIVE_INFINITY
    for (const [place, colour] of colours.entries()) {
      const apart = labDistance(colour, wanted)
      if (place !== before && apart < distance) [nearest, distance] = [place, apart]
    }
    places.push(nearest)
  }
  return places
}
