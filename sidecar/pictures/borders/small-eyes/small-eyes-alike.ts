// The two eyes of a face are drawn alike. What a picture has spoiled of one is seen in the other.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { ringArea, ringCentroid } from '../../../../src/shared/geometry/ring'
import { vectorBetween, vectorDot, vectorScaled, vectorSum } from '../../../../src/shared/geometry/vector'
import type { SmallEye } from './small-eye-layers'

/** The white of one is at most so many times as large, and they are so many times as far apart as it's long. */
const TWIN_SIZE = 2
const NEAREST = 0.7
const FARTHEST = 3.5
/** What is hardly higher, for how far they are apart, is level. */
const LEVEL = 0.12

/** Gives each pair the shapes of the eye that shows more. */
export function smallEyesAlike(eyes: readonly SmallEye[]): SmallEye[] {
  const twinOf = (eye: SmallEye) => {
    const [twin, ...others] = eyes.filter((other) => other !== eye && areTwins(eye, other))
    return others.length === 0 ? twin : undefined
  }
  return eyes.map((eye) => {
    const twin = twinOf(eye)
    return twin && twinOf(twin) === eye && showsMore(twin, eye) ? drawnLike(twin, eye) : eye
  })
}

function areTwins(one: SmallEye, other: SmallEye): boolean {
  const [own, others] = [whiteArea(one), whiteArea(other)]
  const far = pointDistance(ringCentroid(one.white.ring), ringCentroid(other.white.ring))
  const long = Math.sqrt(2 * Math.max(own, others))
  return (
    one.skin === other.skin &&
    Math.max(own, others) < TWIN_SIZE * Math.min(own, others) &&
    far > NEAREST * long &&
    far < FARTHEST * long
  )
}

const showsMore = (one: SmallEye, other: SmallEye): boolean =>
  one.dots.length === other.dots.length
    ? whiteArea(one) > whiteArea(other)
    : one.dots.length > other.dots.length

const whiteArea = ({ white }: SmallEye): number => Math.abs(ringArea(white.ring))

/** As seen in a mirror between both, or as it is if it looks aside. */
function drawnLike(twin: SmallEye, eye: SmallEye): SmallEye {
  const [from, own] = [twin, eye].map(({ dots: [dot] }) => ringCentroid(dot.ring))
  const isLevel = Math.abs(own.y - from.y) < LEVEL * Math.abs(own.x - from.x)
  const across = vectorBetween(from, isLevel ? { x: own.x, y: from.y } : own)
  const moved = (place: Point): Point => vectorSum(place, across)
  const mirrored = (place: Point): Point => {
    const along = vectorDot(vectorBetween(from, place), across) / vectorDot(across, across)
    return moved(vectorSum(place, vectorScaled(across, -2 * along)))
  }
  const [white, seen] = [twin, eye].map(({ white }) => ringCentroid(white.ring))
  const placed = pointDistance(moved(white), seen) < pointDistance(mirrored(white), seen) ? moved : mirrored
  const like = ({ ring, hex }: SmallEye['white']) => ({ ring: ring.map(placed), hex })
  return { ...eye, lashes: twin.lashes.map(like), white: like(twin.white), dots: twin.dots.map(like) }
}
