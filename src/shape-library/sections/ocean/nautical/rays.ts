import { corner, k, type Node, spot } from '../../../drawing'

/** A corner on a circle about the origin, by its angle and how far it stands aside of that ray: the side of a spoke. */
export const besideRay = (radius: number, degrees: number, aside: number): Node => {
  const [node] = k`${Math.sqrt(radius ** 2 - aside ** 2)} ${aside}`.turned(degrees).nodes
  return corner(node)
}

/** Places on a circle about the origin that a line passes smoothly. */
export const onCircle = (radius: number, ...degrees: readonly number[]): Node[] =>
  degrees.map((angle) => spot(radius, angle))

/** The corner where something leaves a circle about the origin. */
export const offCircle = (radius: number, degrees: number): Node[] => [corner(spot(radius, degrees))]
