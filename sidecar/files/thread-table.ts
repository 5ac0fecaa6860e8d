// Many files hold no colours but places in a thread table that the machine knows.
import type { ThreadRow } from '../../src/shared/threads/chart'
import { hexToRgb, sameHex } from '../../src/shared/threads/colour'
import type { MachineThread } from './machine-design'

export type ThreadTable = readonly MachineThread[]

export const threadTable = (rows: readonly ThreadRow[]): ThreadTable => rows.map(([, , color]) => ({ color }))

/**
 * The place of the nearest colour for each thread. Neighbours of different colours get different places: a machine
 * that is shown the same thread twice takes it for a stop.
 */
export function nearestPlaces(threads: readonly MachineThread[], table: ThreadTable): number[] {
  const colours = table.map(({ color }) => hexToRgb(color))
  const places: number[] = []
  for (const [step, { color }] of threads.entries()) {
    const before = places[step - 1]
    if (step && sameHex(color, threads[step - 1].color)) {
      places.push(before)
      continue
    }
    const wanted = hexToRgb(color)
    let nearest = -1
    let distance = Number.POSITIVE_INFINITY
    for (const [place, { r, g, b }] of colours.entries()) {
      const apart = Math.hypot(r - wanted.r, g - wanted.g, b - wanted.b)
      if (place !== before && apart < distance) [nearest, distance] = [place, apart]
    }
    places.push(nearest)
  }
  return places
}
