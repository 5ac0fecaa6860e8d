// Signs that many plates and badges carry, and the outlines on which they stand; of straight edges.
import {
  arc,
  band,
  disc,
  k,
  type Piece,
  rect,
  S,
  single,
  star,
  together,
  twin,
  within,
  without,
} from '../drawing'
import { bannerRibbon } from './banner-ribbons'

/** A five-pointed star without needle tips. */
export const bluntStar = (radius: number): Piece => star(5, radius, 0.46 * radius, { flat: 0.3 })

/** A cross by the width of its arms and how far they reach from where they meet. */
export const longCross = (width: number, across: number, up: number, down: number): Piece => {
  const half = width / 2
  return k`${-half} ${-up}, ${half} ${-up}, ${half} ${-half}, ${across} ${-half}, ${across} ${half}, ${half} ${half},
    ${half} ${down}, ${-half} ${down}, ${-half} ${half}, ${-across} ${half}, ${-across} ${-half}, ${-half} ${-half}`
}

/** The waning moon, open to the right. Its horns end in small flats that can still be sewn. */
export const moon = (radius: number): Piece => {
  const sickle = single(without(disc(1, 24), disc(0.74, 20).at(0.46, 0)))
  return single(within(sickle, rect(0.75, 1.2).at(-0.27, 0))).scaled(radius)
}

/** A window or gate under half a circle. */
export const roundArch = (across: number, up: number, down: number): Piece =>
  k`${arc(across, 180, 360, 10, 0, across - up)}, ${across} ${down}, ${-across} ${down}`

/** A window or gate with a point. */
export const pointedArch = (across: number, up: number, down: number): Piece =>
  k`0 ${-up}, ${0.42 * across} ${-0.76 * up}, ${0.78 * across} ${-0.42 * up}, ${across} ${-0.05 * up}, ${across} ${down},
    ${-across} ${down}, ${-across} ${-0.05 * up}, ${-0.78 * across} ${-0.42 * up}, ${-0.42 * across} ${-0.76 * up}`

/** A plate with a double line along its edge. */
export const plate = (outline: Piece): Piece[] => twin(outline, { outer: 0.12, gap: 0.08, inner: 0.08 })

/** A toothed seal with a ring inside. */
export const seal = (teeth: number, valley = 0.8): Piece[] => [
  band(0.11, star(teeth, S, valley, { flat: 0.3 })),
  band(0.09, disc(0.66, 18)),
]

/** A ribbon with its ends folded back; its front is the first piece. */
export const ribbon = (): Piece[] => together(bannerRibbon({ across: 42 }), 0, -0.21, 0, 1 / 62)
