// Which colours of an artwork share a thread. Every thread is a change of spools, and machines have few needles: but what was
// drawn as a thing of its own, be it as small as a nose, has to be seen beside what lies round it, and white stays white.
import { hexToRgb, type Lab, seenDistance } from '../../threads/colour'
import { mostAlike, seenColour, unlikeness } from '../../threads/likeness'
import type { ColourInArtwork } from './colour-contacts'
import { fewerColours } from './fewer-colours'

/** Colours that look more alike are one to the eye, and to the thread. Side by side the eye tells more of them apart. */
export const TWO_COLOURS = { apart: 2.2, touching: 1.8 }
/** Lighter things are white, and stay so. */
export const WHITE = 97
/** Yellow is as light, and no white. */
const WHITE_CHROMA = 10
/** With more threads than these, colours share one where that is hardly seen. */
const MANY_THREADS = 12
const HARDLY_SEEN = 2
/** Machines have no more needles: for each thread more so much more may be seen. */
const NEEDLES = 15
const MORE_SEEN = 1
/** Colours that are more different never share a thread. */
const NEAR_SHADE = 14
const OTHER_CHROMA = 30
const OTHER_HUE = 20
/** So that a thread is as far from a colour as the eye says of shades in lightness; another hue is farther. */
const UNLIKE = 0.75
/** A large area is seen to be off more than a small one, by this power of its size. */
const LARGER = 0.4
/**
 * A speck is a mouth or an iris, whose colour is seen as long as it isn't nearly the same. Artwork of more colours than faces have
 * is a coat of arms, and nobody judges the colours of its specks.
 */
const SPECK = { share: 0.0003, shade: 7.5, shadeOfMany: 25, many: 21 }
/** Two shades that touch are told apart from so much on, in thread that shines, and plainly from so much. */
const TOLD_APART = { from: 1.5, plainly: 7 }
/** How much it counts that one of them is gone then. */
const GONE = 100
/** A white in a thread that is darker isn't one any more, as that of an eye, and counts so many times. */
const WHITE_LOST = { lightness: 93, times: 4 }
/** A shirt this light and grey is white to whoever looks, until its thread is so much darker. */
const LIGHT_GREY = { lightness: 90, darker: 5, times: 2 }

/** An orange face is never sewn in the thread of a pale skin, nor a red ball in pink, however alike they look by number. */
const isOtherColour = (p: Lab, q: Lab): boolean => {
  const [one, other] = [p, q].map(({ a, b }) => Math.hypot(a, b))
  const aside = Math.abs(p.a * q.b - p.b * q.a) / Math.max(one, other, 1)
  return Math.abs(one - other) > OTHER_CHROMA || aside > OTHER_HUE
}

const isGrey = ({ a, b }: Lab): boolean => Math.hypot(a, b) < WHITE_CHROMA
const isWhite = (lab: Lab): boolean => lab.L > WHITE && isGrey(lab)

/** How many times it counts that a colour is off in a darker thread. */
function whiteLost(lab: Lab, thread: Lab): number {
  if (isWhite(lab)) return thread.L < WHITE_LOST.lightness ? WHITE_LOST.times : 1
  const isLight = lab.L > LIGHT_GREY.lightness && isGrey(lab)
  return isLight && thread.L < lab.L - LIGHT_GREY.darker ? LIGHT_GREY.times : 1
}

/** How plainly two shades are told apart, 0 to 1. */
const plainness = (distance: number): number =>
  Math.max(0, Math.min(1, (distance - TOLD_APART.from) / (TOLD_APART.plainly - TOLD_APART.from)))

interface Join {
  into: number
  loss: number
}

/** Nothing that was drawn has so many. */
const MOST_COMPARED = 300

/** For each colour the one whose thread it has: itself, unless there are too many. */
export function sharedShades(colours: ReadonlyMap<string, ColourInArtwork>): ReadonlyMap<string, string> {
  if (colours.size <= MOST_COMPARED) return shadesCompared(colours)
  const shades = [...new Set(shadesCompared(fewerColours(colours, MOST_COMPARED)).values())]
  const threads = shades.map((hex) => seenColour(hexToRgb(hex)))
  const threadOf = (hex: string) => mostAlike(seenColour(hexToRgb(hex)), threads, 1)[0].thread.hex
  return new Map([...colours.keys()].map((hex) => [hex, threadOf(hex)]))
}

function shadesCompared(colours: ReadonlyMap<string, ColourInArtwork>): ReadonlyMap<string, string> {
  // of two colours that look for the same thread, the larger one gets it
  const shades = [...colours]
    .sort(([, one], [, other]) => other.share - one.share)
    .map(([hex, colour]) => ({
      ...colour,
      ...seenColour(hexToRgb(hex)),
      hex,
      size: (colour.share + SPECK.share / 3) ** LARGER,
    }))
  const places = new Map(shades.map(({ hex }, i) => [hex, i]))
  const beside = shades.map((shade) => [...shade.beside].map((hex) => places.get(hex)!))
  const distances = shades.map(({ lab }) => shades.map((other) => seenDistance(lab, other.lab)))
  const unlike = shades.map((shade) => shades.map((thread) => UNLIKE * unlikeness(shade, thread)))
  /** The shade whose thread each one has. */
  const threadOf = shades.map((_, i) => i)

  /** A flag's letters in nearly its own green, or the whites of stars and of a ribbon, would ask for spools that nobody tells apart. */
  const lookAlike = (one: number, other: number): boolean => {
    const touching = shades[one].beside.has(shades[other].hex)
    if (!touching && isWhite(shades[one].lab) && isWhite(shades[other].lab)) return true
    return distances[one][other] <= (touching ? TWO_COLOURS.touching : TWO_COLOURS.apart)
  }
  shades.forEach((_, one) => {
    threadOf[one] = shades.findIndex(
      (_, other) => other === one || (other < one && threadOf[other] === other && lookAlike(one, other)),
    )
  })

  /** How much is seen of it when a shade is sewn in the thread of another. */
  const seenLoss = (one: number, thread: number): number => {
    const { lab, size, share } = shades[one]
    const distance = unlike[one][thread]
    const isSeen = share >= SPECK.share
    if (isSeen && (distance > NEAR_SHADE || isOtherColour(lab, shades[thread].lab))) return Infinity
    if (distance > speckShade) return Infinity
    const off = distance ** 2 * whiteLost(lab, shades[thread].lab)
    let gone = 0
    for (const other of beside[one]) {
      if (threadOf[other] === threadOf[one]) continue
      const less = plainness(distances[one][other]) - plainness(distances[thread][threadOf[other]])
      gone = Math.max(gone, less * Math.min(size, shades[other].size))
    }
    return size * off + GONE * gone
  }

  const groups = new Map<number, number[]>()
  for (const [i, thread] of threadOf.entries()) groups.set(thread, [...(groups.get(thread) ?? []), i])
  const speckShade = groups.size > SPECK.many ? SPECK.shadeOfMany : SPECK.shade
  const cheapestJoin = (from: number): Join => {
    const sharing = groups.get(from)!
    const join = { into: from, loss: Infinity }
    for (const into of groups.keys()) {
      if (into === from) continue
      let loss = 0
      for (const shade of sharing) {
        loss += seenLoss(shade, into)
        if (loss >= join.loss) break
      }
      if (loss < join.loss) Object.assign(join, { into, loss })
    }
    return join
  }
  /** Known until the threads of the group, or of what lies beside it, are others. */
  const joins = new Map<number, Join>()
  while (groups.size > MANY_THREADS) {
    for (const from of groups.keys()) if (!joins.has(from)) joins.set(from, cheapestJoin(from))
    const from = [...groups.keys()].reduce((best, other) =>
      joins.get(other)!.loss < joins.get(best)!.loss ? other : best,
    )
    const { into, loss } = joins.get(from)!
    const most = HARDLY_SEEN + Math.max(0, groups.size - NEEDLES) * MORE_SEEN
    if (loss === Infinity || loss > most) break
    const sharing = groups.get(from)!
    for (const shade of sharing) {
      threadOf[shade] = into
      for (const other of beside[shade]) joins.delete(threadOf[other])
    }
    groups.get(into)!.push(...sharing)
    groups.delete(from)
    joins.delete(from)
    joins.delete(into)
    for (const [other, join] of joins) if (join.into === from) joins.delete(other)
  }
  return new Map(shades.map(({ hex }, i) => [hex, shades[threadOf[i]].hex]))
}
