// Keeps an object's colour and its thread in step with a thread chart.
import { type ThreadChartId, threadName } from '../../threads/chart'
import { threadEntryByCode } from '../../threads/charts'
import { hexToLab, labDistance, rgbToHex, sameHex } from '../../threads/colour'
import { type NearestThread, nearestThreadEntry, threadsApart } from '../../threads/nearest'
import type { DesignDocument } from '../design-document'
import type { Shape } from '../shape'
import type { ThreadInfo } from '../thread-info'

/** How far apart two charts' colours of one code may lie for a thread to keep its code when the design changes charts. */
const RECONNECT_DELTA_E = 10

const toTenth = (distance: number) => Math.round(distance * 10) / 10

/** The object's thread, as long as the object still has that thread's colour. */
const currentThread = ({ thread, color }: Shape): ThreadInfo | undefined =>
  thread && sameHex(thread.rgb, color) ? thread : undefined

/**
 * A thread that the user picked for the object, not one found for its colour: it is an exact match, and still keeps
 * the colour that the object had before.
 */
const isHandPicked = ({ deltaE, matchedFrom, rgb }: ThreadInfo): boolean =>
  deltaE === 0 && matchedFrom !== undefined && !sameHex(matchedFrom, rgb)

/** The colour that was asked for, of which the object's thread may be only the nearest. */
export function wantedColour(shape: Shape): string {
  const thread = currentThread(shape)
  return (thread && !isHandPicked(thread) && thread.matchedFrom) || shape.color
}

/** The object with the chart's thread for it: the one it has while the chart still lists it, else the nearest. */
export function matchShapeToChart(shape: Shape, chartId: ThreadChartId): Shape {
  const thread = currentThread(shape)
  if (thread?.chart === chartId) {
    const listed = threadEntryByCode(chartId, thread.code)
    if (listed) {
      const rgb = rgbToHex(listed)
      if (sameHex(rgb, shape.color) && threadName(listed) === thread.name) return shape
      const renewed = { ...thread, name: threadName(listed), rgb }
      if (thread.matchedFrom !== undefined && !isHandPicked(thread)) {
        renewed.deltaE = toTenth(labDistance(hexToLab(thread.matchedFrom), hexToLab(rgb)))
      }
      return { ...shape, color: rgb, thread: renewed }
    }
  }

  // A design that goes from chart to chart is matched from its first colours, not from the last chart's threads.
  const wanted = wantedColour(shape)
  const nearest = nearestThreadEntry(chartId, wanted)
  return nearest ? withThread(shape, wanted, { ...nearest, chartId }) : shape
}

function withThread(
  shape: Shape,
  wanted: string,
  { chartId, entry, distance }: NearestThread & { readonly chartId: ThreadChartId },
): Shape {
  const rgb = rgbToHex(entry)
  const { code } = entry
  const matched: ThreadInfo = {
    chart: chartId,
    code,
    name: threadName(entry),
    rgb,
    deltaE: toTenth(distance),
  }
  if (!sameHex(wanted, rgb)) matched.matchedFrom = wanted.toLowerCase()
  return { ...shape, color: rgb, thread: matched }
}

/** Colours that differ by less are one to the eye, and may share a thread. */
const TWO_SHADES = 2.3
/** A thread that is farther off would be another colour than the one that was drawn. */
const FARTHEST_SHADE = 12

/**
 * The shapes with threads of another chart where two shades would go to the same one: a drawn difference would be gone, and the change
 * of thread between them. All others find theirs by themselves.
 */
export function shadesKeptApart(shapes: readonly Shape[], chartId: ThreadChartId): readonly Shape[] {
  /** By the colours that the objects have. */
  const shadeOf = new Map<string, string>()
  for (const shape of shapes) {
    if (currentThread(shape)?.chart === chartId || shadeOf.has(shape.color)) continue
    const wanted = wantedColour(shape)
    const lab = hexToLab(wanted)
    const alike = [...shadeOf.values()].find((shade) => labDistance(hexToLab(shade), lab) <= TWO_SHADES)
    shadeOf.set(shape.color, alike ?? wanted)
  }
  const apart = threadsApart(chartId, shadeOf.values(), FARTHEST_SHADE)
  if (!apart.size) return shapes
  return shapes.map((shape) => {
    const thread = apart.get(shadeOf.get(shape.color) ?? '')
    const listed = thread && nearestThreadEntry(chartId, thread)
    if (!listed) return shape
    const wanted = wantedColour(shape)
    const distance = labDistance(hexToLab(wanted), hexToLab(thread))
    return withThread(shape, wanted, { entry: listed.entry, distance, chartId })
  })
}

/** The object with the thread of the same code in another chart, when the two colours are near enough. */
export function reconnectThreadByCode(shape: Shape, from: ThreadChartId, to: ThreadChartId): Shape {
  const thread = currentThread(shape)
  const listed = thread?.chart === from ? threadEntryByCode(to, thread.code) : undefined
  if (!thread || !listed) return shape
  const rgb = rgbToHex(listed)
  if (labDistance(hexToLab(thread.rgb), hexToLab(rgb)) > RECONNECT_DELTA_E) return shape
  return { ...shape, color: rgb, thread: { ...thread, chart: to, name: threadName(listed), rgb } }
}

/** The design with every lettering object in the colour that its letters share. */
export function syncLetteringColors(doc: DesignDocument): DesignDocument {
  if (doc.textObjects.length === 0) return doc
  const colours = new Map<string, string | 'mixed'>()
  for (const { textGroupId, color } of doc.shapes) {
    if (textGroupId === undefined) continue
    const shared = colours.get(textGroupId)
    if (shared === undefined) colours.set(textGroupId, color)
    else if (!sameHex(shared, color)) colours.set(textGroupId, 'mixed')
  }
  let changed = false
  const textObjects = doc.textObjects.map((word) => {
    const shared = colours.get(word.id)
    if (shared === undefined || shared === 'mixed' || sameHex(shared, word.color)) return word
    changed = true
    return { ...word, color: shared }
  })
  return changed ? { ...doc, textObjects } : doc
}
