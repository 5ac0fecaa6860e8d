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
import type { TracedRegion } from './traced-picture'

/** Colours that look more alike are one to the eye, and to the thread. */
const TWO_COLOURS = 3
/** For a thread of its own a colour may be sewn so much farther from how it was drawn. */
const FARTHER = 8
/** And no farther than this, times how far it is from the other colour. */
const MOST_MOVED = 1.6
/** How much it counts that two colours stay as different as they were drawn, against how near each comes. */
const CONTRAST = 0.4
/** Of more colours than these, those that are no more different than this share a thread: every one is a change of spools. */
const MOST_THREADS = 12
const NEAR_SHADE = 14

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
}

function colourOf(rgb: Rgb): Colour {
  const { L, a, b } = rgbToOklab(rgb)
  const seen = Math.min(1, LEAST_SEEN + ((1 - LEAST_SEEN) * L) / FULLY_SEEN)
  const hue = (100 * seen * HUE_WEIGHT * HALF_WEIGHT) / (Math.hypot(a, b) + HALF_WEIGHT)
  return { hex: rgbToHex(rgb), look: { L: 100 * L, a: a * hue, b: b * hue } }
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
  const cloth = { drawn: white, thread: threadFor(white, threads, []) }
  const chosen = new Map<string, Choice>()
  for (const hex of new Set(shared.values())) {
    const drawn = colourOf(hexToRgb(hex))
    chosen.set(hex, { drawn, thread: threadFor(drawn, threads, [cloth, ...chosen.values()]) })
  }
  return new Map([...shared].map(([hex, shade]) => [hex, chosen.get(shade)!.thread.hex]))
}

/** Thread lies in its own shade: a bright colour looks dull in one that is darker, by so much more than in a lighter one. */
const DULLED = 0.35
const BRIGHT = { from: 60, fully: 80 }
const STRONG = { from: 12, fully: 30 }
/** Any hue is seen in a thread for a neutral grey. */
const TINTED = 0.6
const NEUTRAL = 4

/** A blue that leans to violet is soon another colour; one that leans to green stays a blue. */
const VIOLET = 1.2
/** A paler thread of the same hue, or nearly so, is no violet one; in blues that are greener than this any change of hue shows. */
const SAME_HUE = 0.06
const GREENISH = 0.55
/** In a dark one nobody sees it. */
const DARK = 35

function lookDistance(drawn: Lab, thread: Lab): number {
  const strength = Math.hypot(drawn.a, drawn.b)
  const share = (value: number, { from, fully }: typeof BRIGHT) =>
    Math.max(0, Math.min(1, (value - from) / (fully - from)))
  const dulled = thread.L < drawn.L ? 1 + DULLED * share(drawn.L, BRIGHT) * share(strength, STRONG) : 1
  const tinted = 1 + TINTED * Math.max(0, 1 - strength / NEUTRAL)
  const isBlue = drawn.L > DARK && drawn.b < -STRONG.from && drawn.a < drawn.b / 8
  const greenness = drawn.a / drawn.b
  const violetFrom = greenness < GREENISH ? thread.b * (greenness - SAME_HUE) : drawn.a
  const reddened = isBlue && thread.a > Math.max(drawn.a, violetFrom) ? 1 + VIOLET : 1
  return Math.hypot(
    dulled * (thread.L - drawn.L),
    tinted * reddened * (thread.a - drawn.a),
    tinted * (thread.b - drawn.b),
  )
}

interface Choice {
  readonly drawn: Colour
  readonly thread: Colour
}

function threadFor(drawn: Colour, threads: readonly Colour[], chosen: readonly Choice[]): Colour {
  const near = threads
    .map((thread) => ({ thread, distance: lookDistance(drawn.look, thread.look) }))
    .sort((a, b) => a.distance - b.distance)
  const [{ thread: nearest, distance: least }] = near
  const other = chosen.find(({ thread }) => thread === nearest)
  const apart = other ? seenDistance(hexToLab(drawn.hex), hexToLab(other.drawn.hex)) : 0
  if (!other || apart <= TWO_COLOURS) return nearest
  const contrastLost = ({ look }: Colour) =>
    labDistance(labBetween(other.thread.look, look), labBetween(other.drawn.look, drawn.look))
  const [free] = near
    .filter(
      ({ thread, distance }) =>
        distance <= least + Math.min(FARTHER, MOST_MOVED * apart) && chosen.every((c) => c.thread !== thread),
    )
    .map(({ thread, distance }) => ({ thread, cost: distance + CONTRAST * contrastLost(thread) }))
    .sort((a, b) => a.cost - b.cost)
  return free?.thread ?? nearest
}

const labBetween = (from: Lab, to: Lab): Lab => ({ L: to.L - from.L, a: to.a - from.a, b: to.b - from.b })

/** For each colour the one whose thread it has: itself, unless there are too many. */
function sharedShades(shapes: readonly TracedRegion[]): ReadonlyMap<string, string> {
  const areas = new Map<string, number>()
  for (const { hex, points } of shapes) areas.set(hex, (areas.get(hex) ?? 0) + ringArea(points))
  // of two colours that look for the same thread, the larger one gets it
  const left = [...areas]
    .map(([hex, area]) => ({ hex, area, lab: hexToLab(hex) }))
    .sort((a, b) => b.area - a.area)
  const shared = new Map(left.map(({ hex }) => [hex, hex]))
  while (left.length > MOST_THREADS) {
    let least = Infinity
    let join: readonly [from: number, into: number] | null = null
    for (const [from, small] of left.entries()) {
      for (const [into, large] of left.entries()) {
        if (from === into || small.area > large.area) continue
        const distance = seenDistance(small.lab, large.lab)
        const change = small.area * distance ** 2
        if (distance > NEAR_SHADE || change >= least) continue
        least = change
        join = [from, into]
      }
    }
    if (!join) break
    const [from, into] = join.map((at) => left[at])
    into.area += from.area
    left.splice(join[0], 1)
    for (const [hex, shade] of shared) if (shade === from.hex) shared.set(hex, into.hex)
  }
  return shared
}
