// Which objects lie over which. Where overlaps are removed, an object isn't sewn where a later one covers it.
import type { OverlapSettings } from '../document/settings/overlap-settings'
import { isSeeThrough } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import type { Box } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { isPuffShape } from '../puff/eligibility'
import { remembered } from '../remembered'
import { isHidden } from './hidden'
import { shapeBox } from './shape-box'

const isRegion = ({ type, closed, points, textGroupId, knockdown }: Shape): boolean =>
  isRegionShape(type) && closed && points.length >= 3 && !textGroupId && !knockdown

/** Whether the object may hide those sewn before it. The fabric of an appliqué does, whatever its stitches are. */
const isOccluder = (shape: Shape): boolean => {
  const { sewType } = shape.sewAttributes
  return isRegion(shape) && (isAppliqueShape(shape) || (sewType !== 'notSewn' && !isSeeThrough(sewType)))
}

/** Whether the object leaves out what later ones cover. */
const isClipped = (shape: Shape): boolean =>
  isRegion(shape) &&
  isBlockType(shape.type) &&
  shape.sewAttributes.sewType !== 'notSewn' &&
  !isAppliqueShape(shape)

/** A column is never cut: it is sewn whole, or not at all where nothing of it shows. Foam under others is meant. */
const isLeftOut = (shape: Shape): boolean =>
  isRegion(shape) &&
  shape.type === 'satinColumn' &&
  shape.sewAttributes.sewType !== 'notSewn' &&
  !isPuffShape(shape)

/** Where the covering objects of a list lie. */
const coverGrid = remembered((shapes: readonly Shape[]) =>
  BoxGrid.of(shapes.map((shape) => (isOccluder(shape) ? shapeBox(shape) : null))),
)

/**
 * The later objects that may cover the one at the place, in sewing order: those whose boxes meet its own. A satin column has
 * some only where they hide all of it.
 */
export function coveringShapes(
  shapes: readonly Shape[],
  place: number,
  { autoRemoveOverlap }: OverlapSettings,
): readonly Shape[] {
  if (!autoRemoveOverlap || !shapes[place]) return NONE
  const covers = coversOf(shapes)
  covers[place] ??= coversAt(shapes, place)
  return covers[place]
}

function coversAt(shapes: readonly Shape[], place: number): readonly Shape[] {
  const shape = shapes[place]
  const [isCut, isWhole] = [isClipped(shape), isLeftOut(shape)]
  const box = isCut || isWhole ? shapeBox(shape) : null
  if (!box) return NONE
  const covering = coverGrid(shapes)
    .meeting(box)
    .filter((other) => other > place)
    .map((other) => shapes[other])
  return covering.length && (isCut || isHidden(shape, covering)) ? covering : NONE
}

const NONE: readonly Shape[] = []

/** For each place of a list what covers the object there, once somebody has asked. */
type Covers = (readonly Shape[] | undefined)[]

/** The list that was asked about last: most often the next one is the same design after an edit. */
let last: WeakRef<readonly Shape[]> | null = null

const coversOf = remembered((shapes: readonly Shape[]): Covers => {
  const before = last?.deref()
  last = new WeakRef(shapes)
  return before ? coversStill(before, coversOf(before), shapes) : []
})

/** After more changes at once all is looked at anew: a share of the objects. */
const MOST_CHANGED = 0.5

/** What an edit has left as it was: nothing that came, went or changed lies over these objects, or did. */
function coversStill(before: readonly Shape[], covers: Covers, now: readonly Shape[]): Covers {
  const shorter = Math.min(before.length, now.length)
  let same = 0
  while (same < shorter && before[same] === now[same]) same++
  let sameEnd = 0
  while (sameEnd < shorter - same && before.at(-1 - sameEnd) === now.at(-1 - sameEnd)) sameEnd++
  const [wereTo, areTo] = [before.length - sameEnd, now.length - sameEnd]

  const isEachInPlace = wereTo === areTo
  const most = MOST_CHANGED * now.length
  if (!isEachInPlace && wereTo + areTo - 2 * same > most) return []
  const changed: (Box | null)[] = []
  for (let place = same; place < Math.max(wereTo, areTo); place++) {
    if (isEachInPlace && before[place] === now[place]) continue
    if (place < wereTo) changed.push(shapeBox(before[place]))
    if (place < areTo) changed.push(shapeBox(now[place]))
    if (changed.length > most) return []
  }
  const places = BoxGrid.of(changed)
  const staysCovered = (shape: Shape) => {
    const box = shapeBox(shape)
    return !box || !places.meeting(box).length
  }
  return now.map((shape, place) => {
    // Only later objects cover one.
    if (place >= areTo) return covers[place - areTo + wereTo]
    const isHere = place < same || (isEachInPlace && before[place] === shape)
    return isHere && staysCovered(shape) ? covers[place] : undefined
  })
}
