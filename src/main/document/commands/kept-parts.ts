import { wantedColour } from '../../../shared/document/edits/thread-matching'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { ringArea } from '../../../shared/geometry/ring'
import { pointsTransformed, transformRotation } from '../../../shared/geometry/transform'
import { sameHex } from '../../../shared/threads/colour'

/** How far like parts may lie beside each other, and their sizes apart, as a share of the size of all parts. */
const ALIKE = 0.005

const isPart = ({ textGroupId }: Shape) => !textGroupId

/** What lies on the canvas beside the outline, or leads from part to part. */
const isTied = ({ branch, uncutThread, directionLines, angleGuides }: Shape) =>
  !!(branch || uncutThread || directionLines || angleGuides)

/**
 * The objects of a monogram of which only the wording is new, though the old one may have been scaled and turned: all sew in
 * the order that the user has them in, and with what was set on them. Null when more is new.
 */
export function withPartsKept(shapes: readonly Shape[], replaced: readonly Shape[]): readonly Shape[] | null {
  const [words, oldWords] = [wordsOf(shapes), [...wordsOf(replaced).keys()]]
  const [parts, oldParts] = [shapes.filter(isPart), replaced.filter(isPart)]
  const [turnedDeg = 0, ...otherTurns] = new Set(oldParts.map(({ rotationDeg = 0 }) => rotationDeg))
  if (words.size !== oldWords.length || !parts.length || parts.length !== oldParts.length) return null
  if (otherTurns.length || oldParts.some(isTied)) return null

  const [next, before] = [outlined(parts, 0), outlined(oldParts, turnedDeg)]
  const hasSize = Math.abs(before.size / next.size - 1) <= ALIKE
  const left = new Set(next.parts)
  const outlineOf = new Map(before.parts.map((part) => [part.shape, part]))
  const wordAt = new Map([...words.values()].map((letters, i) => [oldWords[i], letters]))
  const kept: Shape[] = []
  for (const old of replaced) {
    if (!isPart(old)) {
      kept.push(...(wordAt.get(old.textGroupId!) ?? []))
      wordAt.delete(old.textGroupId!)
      continue
    }
    const outline = outlineOf.get(old)!
    const part = [...left].find(
      ({ shape, ring }) => isSewnAlike(shape, old) && isSameOutline(ring, outline.ring),
    )
    if (!part) return null
    left.delete(part)
    kept.push(partKept(part, outline, hasSize, turnedDeg !== 0))
  }
  return kept
}

/** The new part with what was set on the old one. Its edge is as wide as its size asks for. */
function partKept(part: Outlined, old: Outlined, hasSize: boolean, isTurned: boolean): Shape {
  const { name, sewAttributes, borderAttributes, appliqueAttributes, color, thread, autoEnds } = old.shape
  const { direction } = isTurned ? part.shape.sewAttributes : sewAttributes
  const endAt = (index = -1) => {
    const end = old.ring[index]
    return end && nearestPoint(part.ring, end)
  }
  return {
    ...part.shape,
    name,
    sewAttributes: { ...sewAttributes, direction },
    ...(hasSize && { borderAttributes, appliqueAttributes }),
    ...(sameHex(part.shape.color, wantedColour(old.shape)) && { color, thread }),
    autoEnds,
    entryPointIndex: endAt(old.shape.entryPointIndex),
    exitPointIndex: endAt(old.shape.exitPointIndex),
  }
}

function nearestPoint(ring: readonly Point[], at: Point): number {
  const distances = ring.map((point) => pointDistance(point, at))
  return distances.indexOf(Math.min(...distances))
}

/** The letters of each word, in the order in which the words sew. */
function wordsOf(shapes: readonly Shape[]): Map<string, Shape[]> {
  const words = new Map<string, Shape[]>()
  for (const shape of shapes)
    if (shape.textGroupId) words.set(shape.textGroupId, [...(words.get(shape.textGroupId) ?? []), shape])
  return words
}

interface Outlined {
  readonly shape: Shape
  /** Upright, from the middle of all parts, and as a share of their size. */
  readonly ring: readonly Point[]
}

function outlined(parts: readonly Shape[], turnedDeg: number): { size: number; parts: Outlined[] } {
  const upright = transformRotation(-turnedDeg)
  const rings = parts.map(({ points }) => pointsTransformed(points, upright))
  const box = pointsBox(rings.flat())!
  const { x, y } = boxCentre(box)
  const size = Math.max(boxWidth(box), boxHeight(box))
  const share = (point: Point) => ({ x: (point.x - x) / size, y: (point.y - y) / size })
  return { size, parts: parts.map((shape, i) => ({ shape, ring: rings[i].map(share) })) }
}

/** However many points they have: a smaller leaf has fewer. */
function isSameOutline(one: readonly Point[], other: readonly Point[]): boolean {
  const [a, b] = [pointsBox(one)!, pointsBox(other)!]
  const sides = ['minX', 'minY', 'maxX', 'maxY'] as const
  return (
    sides.every((side) => Math.abs(a[side] - b[side]) <= ALIKE) &&
    Math.abs(ringArea(one) - ringArea(other)) <= 4 * ALIKE * boxWidth(a) * boxHeight(a)
  )
}

const isSewnAlike = (part: Shape, old: Shape): boolean =>
  part.type === old.type &&
  part.sewAttributes.sewType === old.sewAttributes.sewType &&
  part.borderAttributes?.sewType === old.borderAttributes?.sewType &&
  isAppliqueShape(part) === isAppliqueShape(old)
