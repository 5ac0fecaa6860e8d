import { isBlockType } from '../../../src/shared/document/shape-types'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { applied, type ChangeOf, refused } from '../../../src/shared/repairs/change'
import { inLetteringSet } from '../../../src/shared/repairs/lettering-sets'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import { areaChange } from '../areas'
import type { Repair } from '../repair'
import { leftNote, say, told } from '../say'

/** Thread closes a narrower counter. */
const OPEN_MM = 0.8
const SMOOTHED = 0.1

const widthOf = (ring: readonly Point[]) => 2 * inscribedRadius(ring, [], 0.05)

/** Counters that thread would close are opened, as long as the strokes around them hold. */
export const openLetterLoops: Repair = ({ targets }) => {
  const letters = targets.filter(inLetteringSet)
  if (!letters.length) return refused(say('selectLettering'))
  const areas = letters.filter(({ type, manualStitches }) => isBlockType(type) && !manualStitches)
  if (!areas.length) return refused(say('satinColumnLetters'))
  if (!areas.some(({ holes }) => holes?.length)) return refused(say('noClosedCounters'))
  let opened = 0
  let pinched = 0
  const changes = areas.flatMap((shape): ChangeOf<'geometry'>[] => {
    const outline = sewnOutline(shape)
    const counters = sewnHoles(shape)
    let isChanged = false
    const holes = counters.map((counter, i) => {
      const missing = OPEN_MM * UNITS_PER_MM - widthOf(counter)
      if (missing <= 0.05) return [...counter]
      const others = counters.filter((_, other) => other !== i)
      const wider = widened(counter, missing / 2)
      if (!wider || strokeAround(wider, [outline, ...others]) < MIN_SATIN_WIDTH_MM * UNITS_PER_MM) {
        pinched++
        return [...counter]
      }
      opened++
      isChanged = true
      return wider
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
  const detail = ` to ${told(OPEN_MM)}mm${leftNote(pinched, ': the stroke around them is too thin')}`
  return applied(changes, say('openedCounters', { count: opened, detail }))
}

/** The letter itself stays as it was drawn. */
const keptOutline = ({ type, points, cornerNodes, cornersExplicit }: Parameters<typeof sewnOutline>[0]) =>
  type === 'curvedBlock' && cornersExplicit
    ? { points, cornerNodes: cornerNodes ?? [] }
    : type === 'curvedBlock'
      ? {}
      : { points }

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
