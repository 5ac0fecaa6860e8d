// Many files hold no colours but places in a thread table that the machine knows.
import type { MachineThread } from '../../src/shared/machine-files/machine-design'
import type { ThreadRow } from '../../src/shared/threads/chart'
import { hexToLab, seenDistance } from '../../src/shared/threads/colour'
import { namedColour, unlikeness } from './colour-likeness'

export type ThreadTable = readonly MachineThread[]

export const threadTable = (rows: readonly ThreadRow[]): ThreadTable => rows.map(([, , color]) => ({ color }))

/**
 * The place of each thread in a table. Different threads get different places, the nearest as far as they are free: a machine
 * that is shown one colour for two threads sews both with one needle, and takes the second for a stop.
 */
export function nearestPlaces(threads: readonly MachineThread[], table: ThreadTable): number[] {
  const own = new Set(threads.flatMap(({ color, standsIn }) => (standsIn ? [] : color)))
  const colours = [...new Set(threads.map(({ color }) => color))]
  // Colours that only tell steps apart take what the others leave.
  const pairs = [true, false].flatMap((isOwn) =>
    pairsOf(
      colours.filter((color) => own.has(color) === isOwn),
      table,
    ),
  )
  const places = new Map<string, number>()
  const taken = new Set<number>()
  for (const { color, place } of pairs) {
    if (places.has(color) || taken.has(place)) continue
    places.set(color, place)
    taken.add(place)
  }
  if (places.size === colours.length) return threads.map(({ color }) => places.get(color)!)

  // With more threads than places, at least neighbours are told apart.
  const shown: number[] = []
  for (const [step, { color }] of threads.entries()) {
    const before = shown[step - 1]
    const isSame = threads[step - 1]?.color === color
    shown.push(isSame ? before : pairs.find((pair) => pair.color === color && pair.place !== before)!.place)
  }
  return shown
}

/** Every colour with every place, the most alike first. */
function pairsOf(colours: readonly string[], table: ThreadTable) {
  const shown = table.map(({ color }) => namedColour(color))
  return colours
    .flatMap((color) => {
      const wanted = namedColour(color)
      return shown.map((one, place) => ({ color, place, apart: unlikeness(wanted, one) }))
    })
    .sort((a, b) => a.apart - b.apart)
}

/** More than that apart, a colour looks like another one: olive like mustard, salmon like orange. */
const OTHER_COLOUR = 10

/** The threads that a machine with such a table shows as something else: by their names, and what they are shown as. */
export function shownOtherwise(threads: readonly MachineThread[], rows: readonly ThreadRow[]): string[] {
  const own = new Map<string, MachineThread>()
  for (const thread of threads) if (!own.has(thread.color)) own.set(thread.color, thread)
  const different = [...own.values()]
  return nearestPlaces(different, threadTable(rows)).flatMap((place, i) => {
    const { color, name, code, standsIn } = different[i]
    const [, shownName, shown] = rows[place]
    const isOther =
      !standsIn && name !== shownName && seenDistance(hexToLab(color), hexToLab(shown)) > OTHER_COLOUR
    return isOther ? [`${name || code || color} → ${shownName}`] : []
  })
}
