/*
 * Merges colours of the targets that look alike into the one that shows most thread. Shapes are
 * first grouped into swatches by colour, with a Lab value and a visible area each; then like
 * swatches are clustered and each loser is given a winner. Every winner yields one colour change
 * for all shapes of its losers. The colour changes of the whole design are counted before and
 * after for the message. If no two swatches are near enough, the refusal names the closest pair.
 */
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { isBandBorder } from '../../../shared/document/settings/sew-types'
import { isBorderObject, type Shape, sewsSomething } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { polylineLength } from '../../../shared/geometry/polyline'
import { ringLength } from '../../../shared/geometry/ring'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { withDecimals } from '../../../shared/localisation'
import { sewnOutline } from '../../../shared/outlines/shape-outline'
import { applied, refused } from '../../../shared/repairs/change'
import { shapeAreaMm2 } from '../../../shared/repairs/shape-measures'
import { colourKey, hexToLab, type Lab, labDistance } from '../../../shared/threads/colour'
import { THREAD_WIDTH_MM } from '../../../shared/threads/thread-width'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

/** Colours this near to each other can't be told apart on the cloth. */
const SAME_TO_THE_EYE = 5

/**
 * One colour among the targets with all the shapes that have it. The area decides which colour
 * wins.
 */
interface Swatch {
  readonly key: string
  readonly lab: Lab
  readonly areaMm2: number
  /** The object that shows most of the colour. */
  readonly main: Shape
  readonly shapes: readonly Shape[]
}

/** Colours that nobody can tell apart become the one that covers most. */
export const threadColourConsolidator: OwnRepair = ({ targets, design }) => {
  const swatches = swatchesOf(targets)
  if (swatches.length < 2) return refused(text(swatches.length ? 'consol.oneColour' : 'consol.select'))
  const winners = winnersOf(swatches)
  if (!winners.size) {
    const pairs = swatches.flatMap((a, i) =>
      swatches.slice(i + 1).map((b) => ({ a, b, delta: labDistance(a.lab, b.lab) })),
    )
    // There are at least two swatches here, so there is at least one pair and the reduce needs no
    // starting value.
    const { a, b, delta } = pairs.reduce((best, pair) => (pair.delta < best.delta ? pair : best))
    return refused(
      text('consol.none', {
        tol: withDecimals(SAME_TO_THE_EYE, 1),
        a: a.main.color,
        b: b.main.color,
        delta: withDecimals(delta, 1),
      }),
    )
  }

  // New colour by shape id, filled while the changes are built and read when the stops are counted
  // again.
  const colours = new Map<string, string>()
  const merged = [...new Set(winners.values())].map((winner) => {
    const losers = swatches.filter((swatch) => winners.get(swatch) === winner)
    const ids = losers.flatMap(({ shapes }) => shapes.map(({ id }) => id))
    // The thread goes along with the colour, both from the object that shows most of it. Without a
    // thread the change has no such field.
    const { color, thread } = winner.main
    for (const id of ids) colours.set(id, color)
    const shown = thread ? text('consol.thread', { color, name: thread.name, code: thread.code }) : color
    const delta = withDecimals(Math.max(...losers.map(({ lab }) => labDistance(lab, winner.lab))), 1)
    return {
      change: { kind: 'color' as const, shapeIds: ids, color, ...(thread && { thread }) },
      phrase: text('consol.phrase', { count: losers.length + 1, color: shown, delta }),
    }
  })
  // Counted over all shapes of the design in their order, not just the targets, as a merge only
  // saves a stop where neighbours become alike.
  const before = colourChanges(design.shapes.map(({ closed, color }) => ({ closed, color })))
  const after = colourChanges(
    design.shapes.map(({ id, closed, color }) => ({ closed, color: colours.get(id) ?? color })),
  )
  const stops =
    after < before ? text('consol.stops', { before, after }) : text('consol.stopsSame', { count: before })
  const detail = merged.map(({ phrase }) => phrase).join('; ')
  return applied(
    merged.map(({ change }) => change),
    text('consol.done', { detail, stops }),
  )
}

/**
 * Counts how often the colour differs from the closed shape before it: red, red, blue, red gives
 * 2. Open shapes are passed over.
 */
function colourChanges(shapes: readonly Pick<Shape, 'closed' | 'color'>[]): number {
  const keys = shapes.flatMap(({ closed, color }) => (closed ? colourKey(color) : []))
  return keys.filter((key, i) => i > 0 && key !== keys[i - 1]).length
}

function swatchesOf(targets: readonly Shape[]): Swatch[] {
  const sewn = targets.filter((shape) => shape.closed && sewsSomething(shape))
  return [...new Set(sewn.map(({ color }) => colourKey(color)))].map((key) => {
    const shapes = sewn.filter(({ color }) => colourKey(color) === key)
    const areas = shapes.map(threadAreaMm2)
    // Of equal areas the first shape is taken.
    const main = shapes[areas.indexOf(Math.max(...areas))]
    return { key, lab: hexToLab(key), areaMm2: areas.reduce((sum, area) => sum + area, 0), main, shapes }
  })
}

/** How much thread shows on the cloth. */
function threadAreaMm2(shape: Shape): number {
  // Runs and manual stitches count as their length times one thread width. Other shapes count
  // their body, which is 0 for a border object, plus an enabled border: an outline of 100 mm with
  // a band 3 mm wide adds 300 mm². A border that is no band is one thread wide, and a satin column
  // gets none added.
  const { type, manualStitches, points, borderAttributes: border } = shape
  if (manualStitches || !isRegionShape(type)) {
    return (polylineLength(points) / UNITS_PER_MM) * THREAD_WIDTH_MM
  }
  const body = isBorderObject(shape) ? 0 : shapeAreaMm2(shape)
  if (type === 'satinColumn' || !border?.enabled) return body
  const width = isBandBorder(border.sewType) ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) : THREAD_WIDTH_MM
  return body + (ringLength(sewnOutline(shape)) / UNITS_PER_MM) * width
}

/**
 * Which colour takes the place of which. The largest of a chain of like colours wins; what is too far from it is looked at
 * again without it, so that no colour moves farther than the eye can tell.
 */
function winnersOf(swatches: readonly Swatch[]): Map<Swatch, Swatch> {
  // Say A–B and B–C differ by 4 and A–C by 8. If A is largest, B turns into A, and C is set aside
  // and keeps its colour. If B is largest, both turn into B. A winner is never set aside, so it
  // can't become a loser later. Each round also drops at least one winner from every cluster it
  // splits, so the loop ends.
  const winners = new Map<Swatch, Swatch>()
  let pending = [...swatches]
  while (pending.length > 1) {
    const setAside: Swatch[] = []
    for (const cluster of clustersOf(pending)) {
      if (cluster.length < 2) continue
      // Equal areas are settled by the key, so the order of the targets doesn't decide.
      const [winner, ...others] = cluster.toSorted(
        (a, b) => b.areaMm2 - a.areaMm2 || (a.key < b.key ? -1 : 1),
      )
      for (const other of others) {
        if (labDistance(other.lab, winner.lab) <= SAME_TO_THE_EYE) winners.set(other, winner)
        else setAside.push(other)
      }
    }
    pending = setAside
  }
  return winners
}

/** Colours that are linked by neighbours within the limit. */
function clustersOf(swatches: readonly Swatch[]): Swatch[][] {
  const clusters: Swatch[][] = []
  for (const swatch of swatches) {
    // A swatch can be near several clusters at once and then joins them: with A and C apart, a B
    // near both leaves the one cluster A, C, B.
    const near = clusters.filter((cluster) =>
      cluster.some(({ lab }) => labDistance(lab, swatch.lab) <= SAME_TO_THE_EYE),
    )
    for (const cluster of near) clusters.splice(clusters.indexOf(cluster), 1)
    clusters.push([...near.flat(), swatch])
  }
  return clusters
}
