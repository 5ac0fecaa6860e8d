// Which colours of an artwork share a thread. Each is a change of spools, and nobody tells shades apart that look alike.
import { hexToLab, seenDistance } from '../../threads/colour'
import type { ColourInArtwork } from './colour-contacts'

/** How different colours look that are one to the eye, and to the thread. Side by side it tells more of them apart. */
export const TWO_COLOURS = { apart: 2.2, touching: 1.8 }
/** Machines have so many needles. With more threads shades share one, too, that look no more different. */
const NEEDLES = 15
const SHADES = { apart: 5, touching: 2.5 }
/** A large area is seen to be off more than a small one, by this power of its size. */
const LARGER = 0.4
/** Nothing that was drawn has so many: of a mosaic, colours are compared more coarsely. */
const MOST_COMPARED = 68

/** For each colour the one whose thread it has: itself, unless another looks like it or there are too many. */
export function sharedShades(colours: ReadonlyMap<string, ColourInArtwork>): ReadonlyMap<string, string> {
  const largestFirst = [...colours.keys()].sort((a, b) => colours.get(b)!.share - colours.get(a)!.share)
  const labs = new Map(largestFirst.map((hex) => [hex, hexToLab(hex)]))
  const distance = (hex: string, other: string) => seenDistance(labs.get(hex)!, labs.get(other)!)
  const areAlike = (hex: string, thread: string, { touching, apart } = TWO_COLOURS, times = 1) =>
    distance(hex, thread) <= times * (colours.get(hex)!.beside.has(thread) ? touching : apart)
  const together = (times: number): Map<string, string> => {
    const threads: string[] = []
    const threadOf = new Map<string, string>()
    for (const hex of largestFirst) {
      const like = threads.find((thread) => areAlike(hex, thread, TWO_COLOURS, times))
      if (!like) threads.push(hex)
      threadOf.set(hex, like ?? hex)
      if (threads.length > MOST_COMPARED) return together(1.1 * times)
    }
    return threadOf
  }
  const threadOf = together(1)
  const threads = [...new Set(threadOf.values())]
  const joins = threads
    .flatMap((hex, i) => threads.slice(0, i).map((thread) => ({ hex, thread })))
    .filter(({ hex, thread }) => areAlike(hex, thread, SHADES))
    .map((join) => ({
      ...join,
      missed: distance(join.hex, join.thread) ** 2 * colours.get(join.hex)!.share ** LARGER,
    }))
    .sort((one, other) => one.missed - other.missed)
  const gone = new Set<string>()
  for (const { hex, thread } of joins) {
    if (threads.length - gone.size <= NEEDLES) break
    if (gone.has(hex) || gone.has(thread)) continue
    gone.add(hex)
    for (const [colour, own] of threadOf) if (own === hex) threadOf.set(colour, thread)
  }
  return threadOf
}
