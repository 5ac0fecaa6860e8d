// The way of one thread through a tree of crosses and outlines. It leaves a part at each joint, as soon as it comes there,
// for all that lies beyond, and comes back to the same place.
import type { Point } from '../../../src/shared/geometry/point'
import type { CrossJoint, CrossPart, PartStop } from './cross-parts'

/** @param to goes on to a place, which may lie apart from the one before */
export function sewCrossParts(
  begin: { part: CrossPart; stop?: number },
  end: PartStop | null,
  to: (place: Point, apart: boolean) => void,
): void {
  const sew = (part: CrossPart, begin: number | undefined, end: PartStop | null, from?: CrossPart) => {
    const onward = part.joints.filter((joint) => joint.to !== from)
    /** What is sewn last, on the way to the end. */
    const last = end && end.part !== part && onward.find((joint) => leadsTo(joint, part, end.part))
    const hanging = new Map<number, CrossJoint[]>()
    for (const joint of onward) {
      if (joint !== last) hanging.set(joint.stop, [...(hanging.get(joint.stop) ?? []), joint])
    }
    const ends = { begin, end: last ? last.stop : end?.stop }
    part.needles(ends, new Set(hanging.keys())).forEach(({ place, stop = -1 }, i) => {
      to(place, i === 0)
      const joints = hanging.get(stop) ?? []
      hanging.delete(stop)
      for (const joint of joints) {
        sew(joint.to, joint.toStop, { part: joint.to, stop: joint.toStop }, part)
        to(place, true)
      }
    })
    if (last) sew(last.to, last.toStop, end, part)
  }
  sew(begin.part, begin.stop, end)
}

function leadsTo({ to }: CrossJoint, from: CrossPart, target: CrossPart): boolean {
  return to === target || to.joints.some((joint) => joint.to !== from && leadsTo(joint, to, target))
}
