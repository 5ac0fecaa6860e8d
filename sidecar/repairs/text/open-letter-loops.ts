import type { SewAttributes } from '../../../src/shared/document/settings/sew-attributes'
import { satinSwitchDefaults } from '../../../src/shared/document/settings/sew-type-switch'
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { isBetter, troublesOf } from '../../../src/shared/preflight/troubles'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { inLetteringSet, letteringSetKey } from '../../../src/shared/repairs/lettering-sets'
import { autoDirectionDeg } from '../../../src/shared/sewing/auto-direction'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import { areaChange } from '../areas'
import { changedBy } from '../changed-shape'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

/** Thread reaches into a counter from all sides: of a narrower one the eye sees nothing. */
const OPEN_MM = 1.4
/** Where the strokes don't allow so much, as much as they do; less than this helps nobody. */
const LEAST_GAIN = 2
const STEP = 0.5
const SMOOTHED = 0.1

const widthOf = (ring: readonly Point[]) => 2 * inscribedRadius(ring, [], 0.05)

/** Counters that thread would close are opened, as long as the strokes around them hold. */
export const openLetterLoops: Repair = ({ targets }) => {
  const letters = targets.filter(inLetteringSet)
  if (!letters.length) return refused(say('selectLettering'))
  const areas = letters.filter(({ type, manualStitches }) => isBlockType(type) && !manualStitches)
  if (!areas.length) return refused(say('satinColumnLetters'))
  if (!areas.some(({ holes }) => holes?.length)) return refused(say('noClosedCounters'))
  const widthsMm: number[] = []
  let pinched = 0
  const changes = areas.flatMap((shape): ChangeOf<'geometry'>[] => {
    const outline = sewnOutline(shape)
    const counters = sewnHoles(shape)
    let isChanged = false
    const holes = counters.map((counter, i) => {
      const width = widthOf(counter)
      const missing = OPEN_MM * UNITS_PER_MM - width
      if (missing <= 0.05) return [...counter]
      const edges = [outline, ...counters.filter((_, other) => other !== i)]
      const wider = opened(counter, edges, missing)
      if (!wider) {
        pinched++
        return [...counter]
      }
      widthsMm.push((width + wider.gain) / UNITS_PER_MM)
      isChanged = true
      return wider.ring
    })
    return isChanged ? [{ ...areaChange(shape, { points: [...outline], holes }), ...keptOutline(shape) }] : []
  })
  if (!changes.length) {
    return refused(
      pinched
        ? say('countersTooPinched', { mm: told(MIN_SATIN_WIDTH_MM) })
        : say('countersWideEnough', { mm: told(OPEN_MM) }),
    )
  }
  const [least, most] = [Math.min(...widthsMm), Math.max(...widthsMm)].map(told)
  const width = least === most ? least : say('clauses.range', { least, most })
  const done = say('openedCounters', { count: widthsMm.length, width })
  const satins = satinWords(areas, changes)
  const said = satins.length
    ? say('clauses.withRemark', { done, remark: say('clauses.nowSatin', { count: satins.length }) })
    : done
  return applied([...changes, ...satins], said, pinched ? say('clauses.leftThin', { count: pinched }) : null)
}

/**
 * A counter cuts the rows of a fill. Where they become too short for one, satin lies the same way, in all letters of the word,
 * for the two shine differently.
 */
function satinWords(letters: readonly Shape[], changes: readonly ChangeOf<'geometry'>[]): ChangeOf<'sew'>[] {
  const opened = letters.map((shape) =>
    changes.filter(({ shapeId }) => shapeId === shape.id).reduce(changedBy, shape),
  )
  const hasShortRows = (shape: Shape) => troublesOf(shape).has('fill-rows-too-short')
  const words = new Set(
    letters.flatMap((shape, i) =>
      hasShortRows(opened[i]) && !hasShortRows(shape) ? letteringSetKey(shape) : [],
    ),
  )
  return letters.flatMap((shape, i): ChangeOf<'sew'>[] => {
    const { id, sewAttributes: fill } = shape
    if (fill.sewType !== 'fill' || !words.has(letteringSetKey(shape))) return []
    const sewAttributes: SewAttributes = {
      ...fill,
      ...satinSwitchDefaults(fill, 'satin'),
      sewType: 'satin',
      direction: fill.direction ?? autoDirectionDeg(shape),
    }
    return isBetter({ ...opened[i], sewAttributes }, shape, null)
      ? [{ kind: 'sew', shapeId: id, sewAttributes }]
      : []
  })
}

/** The letter itself stays as it was drawn. */
const keptOutline = ({ type, points, cornerNodes, cornersExplicit }: Parameters<typeof sewnOutline>[0]) =>
  type === 'curvedBlock' && cornersExplicit
    ? { points, cornerNodes: cornerNodes ?? [] }
    : type === 'curvedBlock'
      ? {}
      : { points }

/** A counter made wider by as much as is missing, or as its strokes allow; null where they hardly do. */
function opened(counter: readonly Point[], edges: readonly (readonly Point[])[], missing: number) {
  for (let gain = missing; gain >= Math.min(missing, LEAST_GAIN); gain -= STEP) {
    const ring = widened(counter, gain / 2)
    if (ring && strokeAround(ring, edges) >= MIN_SATIN_WIDTH_MM * UNITS_PER_MM) return { ring, gain }
  }
  return null
}

function widened(counter: readonly Point[], by: number): Point[] | null {
  const [wider] = regionsGrown([{ points: [...counter], holes: [] }], by, 'pointed')
  return wider ? ringSimplified(wider.points, SMOOTHED) : null
}

/** How thin the stroke between a counter and the other edges is. */
const strokeAround = (counter: readonly Point[], edges: readonly (readonly Point[])[]): number =>
  Math.min(
    ...edges.flatMap((edge) => [
      ...counter.map((point) => polylineNearest(edge, point, true)!.distance),
      ...edge.map((point) => polylineNearest(counter, point, true)!.distance),
    ]),
  )
