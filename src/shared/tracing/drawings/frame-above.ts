// Where areas lie side by side, each may be sewn when its colour has its turn, but what was painted into a hole of another comes after
// that one. A dark outline that surrounds them can lie on top of them all instead.
import type { Region } from '../../geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
} from '../../geometry/regions/region-operations'
import { ringArea } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { hexToLab } from '../../threads/colour'
import type { TracedRegion } from '../traced/traced-picture'
import { regionsOf, withoutSlivers } from './flattened'

/** Neighbours share no more of the upper one. */
const SHARED = 0.2
/** In Lab. What is lighter, as the rings of a target, is no outline. */
const DARK = 35

/** The shapes, the lowest first, with the darkest one above those that it only surrounds. `areaIn` makes shapes of what is left of it. */
export function frameAbove(
  shapes: readonly TracedRegion[],
  areaIn: (hex: string, region: Region) => readonly TracedRegion[],
): readonly TracedRegion[] {
  const [frame] = shapes
    .filter(({ role }) => role === 'fill')
    .sort((a, b) => hexToLab(a.hex).L - hexToLab(b.hex).L)
  if (!frame || hexToLab(frame.hex).L > DARK || !surroundsMost(frame)) return shapes
  const own = regionsOf(frame)
  const liesOn = (shape: TracedRegion) => {
    if (shape.role !== 'fill') return true
    const regions = regionsOf(shape)
    return areaOf(regionsIntersection(regions, own)) > SHARED * areaOf(regions)
  }
  const at = shapes.indexOf(frame)
  const above = shapes.slice(at + 1)
  const first = above.findIndex(liesOn)
  const beside = above.slice(0, first < 0 ? above.length : first)
  if (!beside.length) return shapes
  const left = withoutSlivers(regionsDifference(own, regionsUnion(beside.flatMap(regionsOf))))
  const frames = left.flatMap((region) => areaIn(frame.hex, region))
  return [...shapes.slice(0, at), ...beside, ...frames, ...above.slice(beside.length)]
}

function surroundsMost(frame: TracedRegion): boolean {
  const surrounded = (frame.holes ?? []).reduce((sum, hole) => sum + ringArea(hole), 0)
  return surrounded > areaOf(regionsOf(frame))
}
