// The threads of a whole artwork, chosen together: as the eye compares colours, and with a thread for each of them.
import type { ThreadChartSettings } from '../document/settings/thread-chart-settings'
import { ringArea } from '../geometry/ring'
import { threadChartById } from '../threads/charts'
import {
  hexToLab,
  hexToRgb,
  type Lab,
  labDistance,
  type Rgb,
  rgbToHex,
  rgbToOklab,
  seenDistance,
} from '../threads/colour'
import { colourContacts } from './colour-contacts'
import type { TracedRegion } from './traced-picture'

/** Colours that look more alike are one to the eye, and to the thread. */
const TWO_COLOURS = 3
/** For a thread of its own a colour may be sewn so much farther from how it was drawn. */
const FARTHER = 10
/** And no farther than this, times how far it is from the other colour. */
const MOST_MOVED = 2
/** Lighter things are white, also on white cloth. */
const WHITE = 97
/** So much in lightness is seen between two shades. */
const LIGHTER = 2
/** How much it counts that two colours stay as different as they were drawn, against how near each comes. */
const CONTRAST = 0.4
/** A large area is seen to be off more than a small one, by this power of their sizes. */
const LARGER = 0.4
/** Of more colours than these, those that are no more different than this share a thread: every one is a change of spools. */
const MOST_THREADS = 12
const NEAR_SHADE = 14
const OTHER_CHROMA = 30
/** Where they touch, one of them is gone then: that counts so much more. */
const GONE = 6

/** Nobody sees how black a black is. */
const BLACK = 0.2
/** Every trace of a hue is seen in a grey: there it counts so much more than lightness, and half of it in colours of this strength. */
const HUE_WEIGHT = 4
const HALF_WEIGHT = 0.6
/** Colours darker than this show less of their hue, and black so much of it. */
const FULLY_SEEN = 0.5
const LEAST_SEEN = 0.3

interface Colour {
  readonly hex: string
  /** Here distances tell how well one colour stands for another, however far apart they are. */
  readonly look: Lab
  /** How far it is from a grey, where `look` has all bright colours nearly as far. */
  readonly chroma: number
}

function colourOf(rgb: Rgb): Colour {
  const { L, a, b } = rgbToOklab(rgb)
  const seen = Math.min(1, LEAST_SEEN + ((1 - LEAST_SEEN) * L) / FULLY_SEEN)
  const chroma = Math.hypot(a, b)
  const hue = (100 * seen * HUE_WEIGHT * HALF_WEIGHT) / (chroma + HALF_WEIGHT)
  return {
    hex: rgbToHex(rgb),
    look: { L: 100 * Math.max(L, BLACK), a: a * hue, b: b * hue },
    chroma: 100 * chroma,
  }
}

/** The colour of the thread for each colour of the artwork; none while the design's threads don't follow a chart. */
export function artworkThreads(
  shapes: readonly TracedRegion[],
  settings: ThreadChartSettings | undefined,
): ReadonlyMap<string, string> {
  const chart = settings?.autoMatch ? threadChartById(settings.chartId) : undefined
  if (!chart?.entries.length) return new Map()
  const threads = chart.entries.map(colourOf)
  const shared = sharedShades(shapes)
  const white = colourOf({ r: 255, g: 255, b: 255 })
  let chosen: Choice[] = [
    { drawn: { ...white, area: 0 }, thread: nearThreads(white, threads)[0].thread, isCloth: true },
  ]
  const shades = [...new Set(shared.values())]
  const areas = colourAreas(shapes)
  for (const hex of shades)
    chosen = withThreadFor({ ...colourOf(hexToRgb(hex)), area: areas.get(hex)! }, threads, chosen)
  const threadOf = new Map(shades.map((hex, i) => [hex, chosen[i + 1].thread.hex]))
  return new Map([...shared].map(([hex, shade]) => [hex, threadOf.get(shade)!]))
}

/** Thread lies in its own shade: a bright colour looks dull in one that is darker, by so much more than in a lighter one. */
const DULLED = 0.35
const BRIGHT = { from: 60, fully: 80 }
const STRONG = { from: 12, fully: 30 }
/** A vivid orange or yellow looks like skin or mustard in one that is less vivid. */
const FADED = 3
const VIVID = { from: 14, fully: 17 }
/** Any hue is seen in a thread for a neutral grey. */
const TINTED = 0.6
const NEUTRAL = 4

/** A blue that leans to violet is soon another colour; one that leans to green stays a blue. */
const VIOLET = 1.2
/** A paler thread of the same hue, or nearly so, is no violet one; in blues that are greener than this any change of hue shows. */
const SAME_HUE = 0.06
const GREENISH = 0.55
/** A pale grey with a little violet in it is no pink. */
const PALE = 80
/** In a dark one nobody sees it. */
const DARK = 35

function lookDistance(
  { look: drawn, chroma }: Colour,
  { look: thread, chroma: threadChroma }: Colour,
): number {
  const strength = Math.hypot(drawn.a, drawn.b)
  const share = (value: number, { from, fully }: typeof BRIGHT) =>
    Math.max(0, Math.min(1, (value - from) / (fully - from)))
  const dulled = thread.L < drawn.L ? 1 + DULLED * share(drawn.L, BRIGHT) * share(strength, STRONG) : 1
  const tinted = 1 + TINTED * Math.max(0, 1 - strength / NEUTRAL)
  const isBlue = drawn.L > DARK && drawn.b < -STRONG.from && drawn.a < drawn.b / 8
  const greenness = drawn.a / drawn.b
  const violetFrom = greenness < GREENISH ? thread.b * (greenness - SAME_HUE) : drawn.a
  const isLilacInPink =
    drawn.L > PALE &&
    drawn.a > 0 &&
    drawn.b < 0 &&
    strength < STRONG.from &&
    thread.a > drawn.a &&
    thread.b > drawn.b
  const isReddened = isLilacInPink || (isBlue && thread.a > Math.max(drawn.a, violetFrom))
  const reddened = isReddened ? 1 + VIOLET : 1
  const isOrange = drawn.b > Math.abs(drawn.a)
  const faded = isOrange ? FADED * Math.max(0, chroma - threadChroma) * share(chroma, VIVID) : 0
  const distance = Math.hypot(
    dulled * (thread.L - drawn.L),
    tinted * reddened * (thread.a - drawn.a),
    tinted * (thread.b - drawn.b),
  )
  return distance + faded
}

interface DrawnColour extends Colour {
  readonly area: number
}

interface Choice {
  readonly drawn: DrawnColour
  readonly thread: Colour
  /** The white that the artwork lies on. It is no thread, and stays. */
  readonly isCloth?: true
}

/** How near each thread comes to a colour, the nearest first. */
const nearThreads = (drawn: Colour, threads: readonly Colour[]) =>
  threads
    .map((thread) => ({ thread, distance: lookDistance(drawn, thread) }))
    .sort((a, b) => a.distance - b.distance)

/** A thread for one more colour. Where another colour has it, either of them gets the next best. */
function withThreadFor(drawn: DrawnColour, threads: readonly Colour[], chosen: readonly Choice[]): Choice[] {
  const near = nearThreads(drawn, threads)
  const [{ thread: nearest }] = near
  const other = chosen.find(({ thread }) => thread === nearest)
  const apart = other ? seenDistance(hexToLab(drawn.hex), hexToLab(other.drawn.hex)) : 0
  const isWhite = other?.isCloth && hexToLab(drawn.hex).L > WHITE
  if (!other || isWhite || apart <= TWO_COLOURS) return [...chosen, { drawn, thread: nearest }]
  const others = chosen.filter((choice) => choice !== other)
  const farther = Math.min(FARTHER, MOST_MOVED * apart)
  const free = (list: typeof near) =>
    list.flatMap(({ thread, distance }) => {
      const moved = distance - list[0].distance
      return moved <= farther && others.every((choice) => choice.thread !== thread) ? { thread, moved } : []
    })
  const forOther = other.isCloth ? [{ thread: nearest, moved: 0 }] : free(nearThreads(other.drawn, threads))
  const weight = Math.max(1, (other.drawn.area + 1) / (drawn.area + 1)) ** LARGER
  let least = Infinity
  let best: readonly [own: Colour, others: Colour] = [nearest, nearest]
  for (const own of free(near)) {
    for (const its of forOther) {
      if (own.thread === its.thread || isTurned(drawn, own.thread, other.drawn, its.thread)) continue
      const lost = labDistance(
        labBetween(its.thread.look, own.thread.look),
        labBetween(other.drawn.look, drawn.look),
      )
      const cost = own.moved + weight * its.moved + CONTRAST * lost
      if (cost >= least) continue
      least = cost
      best = [own.thread, its.thread]
    }
  }
  return [
    ...chosen.map((choice) => (choice === other ? { ...other, thread: best[1] } : choice)),
    { drawn, thread: best[0] },
  ]
}

/** Whether the darker of two colours would be the lighter one in thread: a fold that shines. */
const isTurned = (p: Colour, threadOfP: Colour, q: Colour, threadOfQ: Colour): boolean =>
  Math.abs(p.look.L - q.look.L) > LIGHTER &&
  (p.look.L - q.look.L) * (threadOfP.look.L - threadOfQ.look.L) <= 0

const labBetween = (from: Lab, to: Lab): Lab => ({ L: to.L - from.L, a: to.a - from.a, b: to.b - from.b })

/** An orange face is never sewn in the thread of a pale skin, however alike they look by number. */
const isMoreVivid = (p: Lab, q: Lab): boolean => {
  const [one, other] = [p, q].map(({ a, b }) => Math.hypot(a, b))
  return Math.abs(one - other) > OTHER_CHROMA
}

interface Shade {
  readonly hexes: readonly string[]
}

function colourAreas(shapes: readonly TracedRegion[]): Map<string, number> {
  const areas = new Map<string, number>()
  for (const { hex, points } of shapes) areas.set(hex, (areas.get(hex) ?? 0) + ringArea(points))
  return areas
}

/** For each colour the one whose thread it has: itself, unless there are too many. */
function sharedShades(shapes: readonly TracedRegion[]): ReadonlyMap<string, string> {
  // of two colours that look for the same thread, the larger one gets it
  const left = [...colourAreas(shapes)]
    .map(([hex, area]) => ({ hex, area, lab: hexToLab(hex), hexes: [hex] }))
    .sort((a, b) => b.area - a.area)
  const shared = new Map(left.map(({ hex }) => [hex, hex]))
  if (left.length <= MOST_THREADS) return shared
  const contacts = colourContacts(shapes)
  const touch = (one: Shade, other: Shade) =>
    one.hexes.some((hex) => other.hexes.some((beside) => contacts.get(hex)!.has(beside)))
  while (left.length > MOST_THREADS) {
    let least = Infinity
    let join: readonly [from: number, into: number] | null = null
    for (const [from, small] of left.entries()) {
      for (const [into, large] of left.entries()) {
        if (from === into || small.area > large.area) continue
        const distance = seenDistance(small.lab, large.lab)
        if (distance > NEAR_SHADE || isMoreVivid(small.lab, large.lab)) continue
        const change = small.area * distance ** 2 * (touch(small, large) ? GONE : 1)
        if (change >= least) continue
        least = change
        join = [from, into]
      }
    }
    if (!join) break
    const [from, into] = join.map((at) => left[at])
    into.area += from.area
    into.hexes.push(...from.hexes)
    left.splice(join[0], 1)
    for (const [hex, shade] of shared) if (shade === from.hex) shared.set(hex, into.hex)
  }
  return shared
}
