// Satin ends in a comb of stitches, and an eye is what people look at first. So the parts of a small eye get a line of their own thread
// round them, and no thread leads from one eye to the other, which would look like a pair of glasses.
import {
  type BorderSewAttributes,
  defaultBorderSewAttributes,
} from '../../document/settings/border-attributes'
import { type Box, boxCentre, boxContains, boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { pointDistance } from '../../geometry/point'
import { ringArea, ringLength } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { vectorBetween } from '../../geometry/vector'
import { hexToLab } from '../../threads/colour'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

/** Larger eyes have rows, and those end in clean edges. */
const LARGEST = 15 * UNITS_PER_MM
/** A line round anything narrower leaves nothing inside of it. */
const NARROWEST = 1.3 * UNITS_PER_MM
/** The white of an eye is this light, and what lies on it so much darker. */
const WHITE = 80
const DARKER = 40
/** Eyes without a white are this dark, of one size, and at most so many times their breadth apart. */
const DARK = 45
const TWIN_SIZE = 1.2
const TWIN_DISTANCE = 6
/** The eyes of the next face are so many times as far away. */
const PAIR_APART = 1.2
/** An iris covers at least so much of the white, where nothing else is an eye. */
const LEAST_IRIS = 0.1
/** Lashes are no more times as broad as the white. */
const LID = 1.3
/** Of a circle it is 1, of one cut in half by a lid 0.75. */
const ROUND = 0.65

/** Stitches of 0.8 mm follow a pupil. */
const RIM: BorderSewAttributes = {
  ...defaultBorderSewAttributes(),
  enabled: true,
  sewType: 'running',
  density: 1.25,
}

interface Part {
  readonly turn: number
  readonly outline: PlannedObject['sewn']['outline']
  readonly box: Box
  readonly lightness: number
}

/** `regions` are in the order in which they are sewn on one another. */
export function withEyeRims(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.flatMap((region, turn) => smallPart(region, turn) ?? [])
  const eyes = darkEyes(parts)
  const alone = new Set(eyes.map(({ turn }) => turn))
  const rimmed = new Set([
    ...parts.filter(({ lightness }) => lightness >= WHITE).flatMap((white) => partsOfEye(white, parts)),
    ...eyes.filter(isWide).map(({ turn }) => turn),
  ])
  return regions.map((region, turn) => {
    const isAlone = alone.has(turn)
    if (!rimmed.has(turn)) return isAlone ? reachedByCut(region) : region
    const { entry, sewn } = region.whole
    const whole = { entry: { ...entry, borderAttributes: RIM }, sewn }
    const eye = { objects: [whole], whole }
    return isAlone ? reachedByCut(eye) : eye
  })
}

function reachedByCut({ objects, whole }: PlannedRegion): PlannedRegion {
  const cut = ({ entry, sewn }: PlannedObject): PlannedObject => ({
    entry: { ...entry, stitchLeadKind: 'trim' },
    sewn,
  })
  return { objects: objects.map((object, i) => (i ? object : cut(object))), whole: cut(whole) }
}

function smallPart({ objects, whole }: PlannedRegion, turn: number): Part | null {
  const { entry, sewn } = whole
  const box = pointsBox(sewn.outline)
  if (!box || objects.length === 0 || sewn.role !== 'fill' || sewn.holes?.length) return null
  if (Math.max(boxWidth(box), boxHeight(box)) > LARGEST) return null
  return { turn, outline: sewn.outline, box, lightness: hexToLab(entry.color).L }
}

/** The turns of a white and what lies on it; none if that is no eye. */
function partsOfEye(white: Part, parts: readonly Part[]): number[] {
  const on = parts.filter(
    ({ turn, box, lightness }) =>
      turn > white.turn &&
      white.lightness - lightness >= DARKER &&
      boxContains(white.box, boxCentre(box)) &&
      boxWidth(box) < boxWidth(white.box),
  )
  const isIris = ({ outline }: Part) =>
    ringArea(outline) >= LEAST_IRIS * ringArea(white.outline) && isRound(outline)
  if (!on.some(isIris)) return []
  const lids = parts.filter((part) => isLid(part, white))
  return [white, ...on, ...lids].filter(isWide).map(({ turn }) => turn)
}

/** The lashes of an eye are a dark area beneath its white that looks out above. */
const isLid = ({ turn, box, lightness }: Part, white: Part): boolean =>
  turn < white.turn &&
  white.lightness - lightness >= DARKER &&
  boxContains(white.box, boxCentre(box)) &&
  boxWidth(box) < LID * boxWidth(white.box)

/** Those of a simple face are two dots: in a row or a pattern others lie as near. */
function darkEyes(parts: readonly Part[]): Part[] {
  const dots = parts.filter(({ lightness, outline }) => lightness < DARK && isRound(outline))
  const twinOf = (dot: Part): Part | null => {
    const [nearest, next] = dots
      .filter((other) => other !== dot && areTwins(dot.box, other.box))
      .map((other) => ({ other, far: pointDistance(boxCentre(dot.box), boxCentre(other.box)) }))
      .sort((one, other) => one.far - other.far)
    return nearest && (!next || next.far > PAIR_APART * nearest.far) ? nearest.other : null
  }
  const twins = new Map(dots.map((dot) => [dot, twinOf(dot)]))
  return dots.filter((dot) => {
    const twin = twins.get(dot)
    return twin && twins.get(twin) === dot
  })
}

function areTwins(one: Box, other: Box): boolean {
  const isOfSize = (sideOf: (box: Box) => number) =>
    Math.max(sideOf(one), sideOf(other)) < TWIN_SIZE * Math.min(sideOf(one), sideOf(other))
  const { x, y } = vectorBetween(boxCentre(one), boxCentre(other))
  return (
    isOfSize(boxWidth) &&
    isOfSize(boxHeight) &&
    Math.abs(y) < boxHeight(one) / 2 &&
    Math.abs(x) < TWIN_DISTANCE * boxWidth(one)
  )
}

const isWide = ({ box }: Part): boolean => Math.min(boxWidth(box), boxHeight(box)) >= NARROWEST

const isRound = (outline: Part['outline']): boolean =>
  4 * Math.PI * ringArea(outline) >= ROUND * ringLength(outline) ** 2
