// The threads of a whole artwork, chosen together: as the eye compares colours, and with a thread for each of them.
import type { ThreadChartSettings } from '../../document/settings/thread-chart-settings'
import { remembered } from '../../remembered'
import type { ThreadChart } from '../../threads/chart'
import { threadChartById } from '../../threads/charts'
import { hexToRgb, type Lab, labDistance, seenDistance } from '../../threads/colour'
import { mostAlike, type SeenColour, seenColour } from '../../threads/likeness'
import type { TracedRegion } from '../traced/traced-picture'
import { colourContacts } from './colour-contacts'
import { sharedShades, TWO_COLOURS } from './shared-shades'

/** For the sake of others a colour is sewn in one of the threads that are nearest to it, and so much farther off at most. */
const NEAREST = 12
const FARTHER = 10
/** Lighter things are white, and stay so. */
const WHITE = 97
/** Colours that are farther apart are told from each other in any of their threads. */
const SHADES = 30
/** How much it counts that two shades stay as different as they were drawn, against how near each comes. */
const CONTRAST = { apart: 0.6, touching: 1 }
/** That much it costs when they are sewn in one thread, or when the darker one gets the lighter thread: a fold that shines. */
const ONE_THREAD = 40
const TURNED = 15
/** Side by side, thread that shines hides so much of a difference in lightness. */
const SHEEN = 2
const FAINTER = 1
/** Those that differ by more are told from each other all the same. */
const PLAIN = 12
/** So much in lightness is seen between two shades. */
const LIGHTER = 2
/** A large area is seen to be off more than a small one, by this power of their sizes. */
const LARGER = 0.4
/** Of the artwork; nobody judges the colour of less. */
const SMALLEST = 0.0005
const PASSES = 4

const seenThreads = remembered(({ entries }: ThreadChart) => entries.map(seenColour))

/** The colour of the thread for each colour of the artwork; none while the design's threads don't follow a chart. */
export function artworkThreads(
  shapes: readonly TracedRegion[],
  settings: ThreadChartSettings | undefined,
): ReadonlyMap<string, string> {
  const chart = settings?.autoMatch ? threadChartById(settings.chartId) : undefined
  if (!chart?.entries.length) return new Map()
  const colours = colourContacts(shapes)
  const shared = sharedShades(colours)
  const shades = [...new Set(shared.values())]
  const largest = Math.max(...[...colours.values()].map(({ share }) => share))
  /** A shadow's grey on the ground may be that of a fold in white, which it has to be told from. */
  const beside = new Map(shades.map((hex) => [hex, new Set<string>()]))
  for (const [hex, colour] of colours)
    for (const other of colour.beside) beside.get(shared.get(hex)!)!.add(shared.get(other)!)
  const drawn = shades.map((hex) => ({
    ...seenColour(hexToRgb(hex)),
    weight: ((colours.get(hex)!.share + SMALLEST) / (largest + SMALLEST)) ** LARGER,
    beside: beside.get(hex)!,
  }))
  const chosen = threadsTogether(drawn, seenThreads(chart))
  const threadOf = new Map(shades.map((hex, i) => [hex, chosen[i].hex]))
  return new Map([...shared].map(([hex, shade]) => [hex, threadOf.get(shade)!]))
}

interface DrawnColour extends SeenColour {
  readonly weight: number
  readonly beside: ReadonlySet<string>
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
  const cloth = choiceOf({ ...seenColour({ r: 255, g: 255, b: 255 }), weight: 1, beside: new Set<string>() })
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

const isWhite = ({ lab }: SeenColour): boolean => lab.L > WHITE

/** A paler tint than this, in Lab, is white to whoever looks. */
const TINT = 3

const isTinted = ({ lab }: SeenColour): boolean => Math.hypot(lab.a, lab.b) > TINT

/** Beside others a colour may take a farther thread, but a pale blue none that is white. */
function candidatesFor(drawn: DrawnColour, threads: readonly SeenColour[]): Candidate[] {
  const near = mostAlike(drawn, threads, isWhite(drawn) ? 1 : NEAREST)
  return near
    .filter(({ thread }, i) => i === 0 || !isTinted(drawn) || !isWhite(thread))
    .map(({ thread, distance }) => ({ thread, cost: distance - near[0].distance }))
    .filter(({ cost }) => cost <= FARTHER)
    .map(({ thread, cost }) => ({ thread, cost: cost * drawn.weight }))
}

/** Whether two colours are two, and near enough to be taken for each other in thread. */
function areShades({ drawn: one }: Choice, { drawn: other }: Choice): boolean {
  if (labDistance(one.look, other.look) > SHADES || (isWhite(one) && isWhite(other))) return false
  const least = one.beside.has(other.hex) ? TWO_COLOURS.touching : TWO_COLOURS.apart
  return seenDistance(one.lab, other.lab) > least
}

/** What it costs that two shades are sewn in these threads. */
function pairCost(one: Choice, own: Candidate, other: Choice, its: Candidate): number {
  const weight = Math.min(one.drawn.weight, other.drawn.weight)
  if (own.thread === its.thread) return ONE_THREAD * weight
  const [p, q] = [one.drawn.look, other.drawn.look]
  const [threadOfP, threadOfQ] = [own.thread.look, its.thread.look]
  const isTurned = Math.abs(p.L - q.L) > LIGHTER && (p.L - q.L) * (threadOfP.L - threadOfQ.L) <= 0
  const lost = labDistance(labBetween(p, q), labBetween(threadOfP, threadOfQ))
  const touching = one.drawn.beside.has(other.drawn.hex)
  const fainter = touching
    ? Math.max(0, Math.min(Math.abs(p.L - q.L), PLAIN) + SHEEN - Math.abs(threadOfP.L - threadOfQ.L))
    : 0
  const contrast = touching ? CONTRAST.touching : CONTRAST.apart
  return (contrast * lost + FAINTER * fainter + (isTurned ? TURNED : 0)) * weight
}

const labBetween = (from: Lab, to: Lab): Lab => ({ L: to.L - from.L, a: to.a - from.a, b: to.b - from.b })
