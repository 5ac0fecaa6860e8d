import type { Lab } from '../../../../src/shared/threads/colour'
import type { ColourShape } from '../pixels/colour-borders'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'

/** A colour that is nowhere wider than a line of two pixels, and has hardly a flat pixel, may be none. */
const LINE_WIDTH = 1.2
const FLAT_SHARE = 0.1
/** It is one when it lies on one ground, this much of its border with a single colour, or when so much of it is lines. */
const ONE_GROUND = 0.6
const TRUE_LINES = 0.5
/** What lies on both sides of a soft edge has this share of its border, and its mixture lies no farther beside, in levels. */
const LEAST_SIDE = 0.2
const SOFT_OFF = 6
/** Thin lines keep less of their colour than areas do. */
const ALIKE = 14
const BETWEEN_OFF = 30
/**
 * Edges are thin everywhere, unless the picture was enlarged. What is small and was drawn has a middle, like the brown round a
 * pupil.
 */
const LEAST_ROUND = 40
const ROUND_SHARE = 0.5
/**
 * Where fine lines of a colour lie close together on another, compression and restoring leave steps from one to the other. They are narrow
 * and uneven, and lie between the two, or beside one another.
 */
const STEP = { flat: 0.4, width: 2.5, off: 30 }
/** Between colours that are more alike, a third one was drawn. */
const STRONG_EDGE = 30
const BETWEEN_BOTH = 0.7
const LEAST_ON_ONE = 0.15

/**
 * The colours that only soft and dirty edges show: blends of two others, the halos of compression, and the pale colour of a line
 * too thin to show its own.
 */
export function strayColours(
  colours: readonly Channels[],
  shapes: readonly ColourShape[],
  { isEnlarged, isCompressed }: { readonly isEnlarged: boolean; readonly isCompressed: boolean },
): Set<number> {
  const labs = colours.map(channelsToLab)
  /** The soft edge between two tones that are hardly different is as flat as an area. */
  const isSoftEdge = (i: number): boolean => {
    const { width, beside } = shapes[i]
    if (width >= LINE_WIDTH || beside.length < 2) return false
    const edges = beside.reduce((sum, side) => sum + side.edges, 0)
    const [one, other] = beside
    if (other.edges < LEAST_SIDE * edges) return false
    const { share, off } = colourBetween(colours[one.colour], colours[other.colour], colours[i])
    return share > 0 && share < 1 && off < SOFT_OFF
  }
  const steps = isCompressed ? blendSteps(colours, labs, shapes) : new Set<number>()
  const isSure = shapes.map(
    ({ flat, width }, i) => (flat >= FLAT_SHARE || width >= LINE_WIDTH) && !isSoftEdge(i) && !steps.has(i),
  )
  const sure = colours.map((_, i) => i).filter((i) => isSure[i])
  if (sure.length === 0) return new Set()
  /** Whether a colour is what is left of a fuller one where that is mixed with the ground. */
  const fades = (pale: number, ground: number, full: number): boolean => {
    if (pale === ground || full === ground || pale === full || isSure[pale]) return false
    const { share, off } = colourBetween(colours[ground], colours[full], colours[pale])
    return share < 0.95 && off < BETWEEN_OFF
  }
  const isStray = (i: number): boolean => {
    const { pixels, lines, beside, inner, round } = shapes[i]
    if (pixels === 0 || beside.length === 0) return pixels === 0
    const edges = beside.reduce((sum, side) => sum + side.edges, 0)
    // the paler pixels of the same line are ground too
    const ground = (beside.find(({ colour }) => isSure[colour]) ?? beside[0]).colour
    const onGround = beside.reduce(
      (sum, side) => sum + (side.colour === ground || fades(side.colour, ground, i) ? side.edges : 0),
      0,
    )
    if (sure.some((other) => colourDistance(labs[i], labs[other]) < ALIKE)) return true
    if (!isEnlarged && round >= LEAST_ROUND && round > ROUND_SHARE * inner) return false
    if (lines < TRUE_LINES && onGround < ONE_GROUND * edges) return true
    return colours.some(
      (_, other) =>
        shapes[other].pixels > 0 &&
        (isSure[other] || colourDistance(labs[i], labs[other]) > ALIKE) &&
        fades(i, ground, other),
    )
  }
  return new Set(colours.map((_, i) => i).filter((i) => steps.has(i) || (!isSure[i] && isStray(i))))
}

/** The colours that are but steps between two others. */
function blendSteps(
  colours: readonly Channels[],
  labs: readonly Lab[],
  shapes: readonly ColourShape[],
): Set<number> {
  const isStep = shapes.map(({ flat, width }) => flat < STEP.flat && width < STEP.width)
  const areas = colours.map((_, i) => i).filter((i) => !isStep[i])
  const found = new Set<number>()
  for (const one of areas) {
    for (const other of areas) {
      if (other <= one || colourDistance(labs[one], labs[other]) < STRONG_EDGE) continue
      const steps = colours.flatMap((colour, i) => {
        const { share, off } = colourBetween(colours[one], colours[other], colour)
        return isStep[i] && share > 0 && share < 1 && off < STEP.off ? i : []
      })
      // a single tone between two colours was drawn: pale stars on a dark flag
      if (steps.length < 2) continue
      const outside = steps.flatMap((i) => shapes[i].beside.filter(({ colour }) => !steps.includes(colour)))
      const edgesOn = (colour: number) =>
        outside.reduce((sum, side) => sum + (side.colour === colour ? side.edges : 0), 0)
      const all = outside.reduce((sum, side) => sum + side.edges, 0)
      const [first, second] = [edgesOn(one), edgesOn(other)]
      if (first + second > BETWEEN_BOTH * all && Math.min(first, second) > LEAST_ON_ONE * all)
        for (const step of steps) found.add(step)
    }
  }
  return found
}
