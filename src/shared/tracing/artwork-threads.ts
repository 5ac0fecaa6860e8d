// The threads of a whole artwork, chosen together: as the eye compares colours, and with a thread for each of them.
import type { ThreadChartSettings } from '../document/settings/thread-chart-settings'
import { ringArea } from '../geometry/ring'
import { threadChartById } from '../threads/charts'
import { hexToLab, hexToRgb, type Lab, labDistance, seenDistance } from '../threads/colour'
import { type SeenColour, seenColour, unlikeness } from '../threads/likeness'
import { colourContacts } from './colour-contacts'
import type { TracedRegion } from './traced-picture'

/** Colours that look more alike are one to the eye, and to the thread. */
const TWO_COLOURS = 3
/** For the sake of others a colour is sewn in one of the threads that are nearest to it, and so much farther off at most. */
const NEAREST = 12
const FARTHER = 10
/** Lighter things are white, and stay so. */
const WHITE = 97
/** Colours that are farther apart are told from each other in any of their threads. */
const SHADES = 30
/** How much it counts that two shades stay as different as they were drawn, against how near each comes. */
const CONTRAST = 0.6
/** That much it costs when they are sewn in one thread, or when the darker one gets the lighter thread: a fold that shines. */
const ONE_THREAD = 40
const TURNED = 15
/** So much in lightness is seen between two shades. */
const LIGHTER = 2
/** A large area is seen to be off more than a small one, by this power of their sizes. */
const LARGER = 0.4
const PASSES = 4
/** Of more colours than these, those that are no more different than this share a thread: every one is a change of spools. */
const MOST_THREADS = 12
const NEAR_SHADE = 14
const OTHER_CHROMA = 30
/** Where they touch, one of them is gone then: that counts so much more. */
const GONE = 6

/** The colour of the thread for each colour of the artwork; none while the design's threads don't follow a chart. */
export function artworkThreads(
  shapes: readonly TracedRegion[],
  settings: ThreadChartSettings | undefined,
): ReadonlyMap<string, string> {
  const chart = settings?.autoMatch ? threadChartById(settings.chartId) : undefined
  if (!chart?.entries.length) return new Map()
  const shared = sharedShades(shapes)
  const areas = colourAreas(shapes)
  const shades = [...new Set(shared.values())]
  const largest = Math.max(...areas.values())
  const drawn = shades.map((hex) => ({
    ...seenColour(hexToRgb(hex)),
    weight: ((areas.get(hex)! + 1) / (largest + 1)) ** LARGER,
  }))
  const chosen = threadsTogether(drawn, chart.entries.map(seenColour))
  const threadOf = new Map(shades.map((hex, i) => [hex, chosen[i].hex]))
  return new Map([...shared].map(([hex, shade]) => [hex, threadOf.get(shade)!]))
}

interface DrawnColour extends SeenColour {
  readonly weight: number
}

interface Candidate {
  readonly thread: SeenColour
  /** How much worse it is than the nearest one. */
  readonly cost: number
}

interface Choice {
  readonly drawn: DrawnColour
  readonly candidates: readonly Candidate[]
  chosen: Candidate
}

/** The thread of each colour: the nearest, unless two shades would be one then, or look turned round. */
function threadsTogether(drawn: readonly DrawnColour[], threads: readonly SeenColour[]): SeenColour[] {
  const choiceOf = (colour: DrawnColour): Choice => {
    const candidates = candidatesFor(colour, threads)
    return { drawn: colour, candidates, chosen: candidates[0] }
  }
  const choices = drawn.map(choiceOf)
  // The white that the artwork lies on is no thread, and stays.
  const cloth = choiceOf({ ...seenColour({ r: 255, g: 255, b: 255 }), weight: 1 })
  const all = [...choices, cloth]
  const near = new Map(all.map((one) => [one, all.filter((other) => one !== other && areShades(one, other))]))
  for (let pass = 0; pass < PASSES; pass++) {
    let isChanged = false
    for (const one of choices)
      for (const other of near.get(one)!) isChanged = chooseAgain(one, other, near) || isChanged
    if (!isChanged) break
  }
  return choices.map(({ chosen }) => chosen.thread)
}

/** The best two threads for two shades, beside those of all others. Whether they are new. */
function chooseAgain(one: Choice, other: Choice, near: ReadonlyMap<Choice, readonly Choice[]>): boolean {
  const besideOthers = (choice: Choice, leftOut: Choice) => {
    const others = near.get(choice)!.filter((shade) => shade !== leftOut)
    return choice.candidates.map((candidate) =>
      others.reduce((sum, shade) => sum + pairCost(choice, candidate, shade, shade.chosen), candidate.cost),
    )
  }
  const [costs, othersCosts] = [besideOthers(one, other), besideOthers(other, one)]
  const before = [one.chosen, other.chosen]
  let least = Infinity
  one.candidates.forEach((own, i) => {
    other.candidates.forEach((its, j) => {
      const cost = costs[i] + othersCosts[j] + pairCost(one, own, other, its)
      if (cost >= least) return
      least = cost
      one.chosen = own
      other.chosen = its
    })
  })
  return one.chosen !== before[0] || other.chosen !== before[1]
}

const isWhite = ({ hex }: SeenColour): boolean => hexToLab(hex).L > WHITE

function candidatesFor(drawn: DrawnColour, threads: readonly SeenColour[]): Candidate[] {
  const near = threads
    .map((thread) => ({ thread, distance: unlikeness(drawn, thread) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, isWhite(drawn) ? 1 : NEAREST)
  return near
    .map(({ thread, distance }) => ({ thread, cost: distance - near[0].distance }))
    .filter(({ cost }) => cost <= FARTHER)
    .map(({ thread, cost }) => ({ thread, cost: cost * drawn.weight }))
}

/** Whether two colours are two, and near enough to be taken for each other in thread. */
function areShades({ drawn: one }: Choice, { drawn: other }: Choice): boolean {
  if (labDistance(one.look, other.look) > SHADES || (isWhite(one) && isWhite(other))) return false
  return seenDistance(hexToLab(one.hex), hexToLab(other.hex)) > TWO_COLOURS
}

/** What it costs that two shades are sewn in these threads. */
function pairCost(one: Choice, own: Candidate, other: Choice, its: Candidate): number {
  const weight = Math.min(one.drawn.weight, other.drawn.weight)
  if (own.thread === its.thread) return ONE_THREAD * weight
  const [p, q] = [one.drawn.look, other.drawn.look]
  const [threadOfP, threadOfQ] = [own.thread.look, its.thread.look]
  const isTurned = Math.abs(p.L - q.L) > LIGHTER && (p.L - q.L) * (threadOfP.L - threadOfQ.L) <= 0
  const lost = labDistance(labBetween(p, q), labBetween(threadOfP, threadOfQ))
  return (CONTRAST * lost + (isTurned ? TURNED : 0)) * weight
}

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
