// Machines of the farm.
import { box, dot, fused, half, k, layered, row, spot, stroke, windows } from '../../../drawing'
import { leftward, wheel } from '../../../kits/vehicles'

/** A tractor from its seat to its nose, without wheels. */
const body = k`-34 -24 c, 34 -20 c, 50 -22 c, 54 -26 c, 54 -42, 50 -47 c, 12 -50 c, 6 -80 c, 10 -83 c, 10 -88 c, -40 -88 c, -40 -83 c, -35 -80 c, -36 -54 c`
/**
 * Shares the coordinates of `body` and is cut from it both for the tractor alone and for the one
 * with a trailer.
 */
const cabWindow = k`-29 -82 c, 0.6 -82 c, 6 -51 c, -6 -47 c, -16 -54 c, -29 -56 c`

/**
 * The exhaust is listed after the body, so its foot at -46 disappears behind the bonnet.
 */
export const tractor = () =>
  leftward(
    layered([
      [...wheel(-26, 27), ...wheel(40, 16)],
      body.holed(cabWindow, row(3, 8, stroke(2.8, k`26 -41, 26 -29`, 'butt'))),
      stroke(4.6, k`20 -46, 20 -74, 22 -78`, 'butt'),
    ]),
  )

/** A wheel of a long machine, which would be too fine with a rim. */
const roll = (x: number, radius: number) => dot(x, -radius, radius).holed(dot(x, -radius, 0.38 * radius))

export const tractorTrailer = () => {
  // Same places and radii as the wheels of the tractor alone, but in the plainer form that bears
  // being made smaller.
  const rolls = [roll(-26, 27), roll(40, 16)]
  // Drawn at 6 instead of 4.6, since the scale of 0.72 brings it down to about 4.3.
  const chimney = stroke(6, k`20 -46, 20 -76`, 'butt')
  // the tractor is drawn smaller than alone, and its gaps wider
  const pulling = layered([rolls, body.holed(cabWindow), chimney], { gap: 4.6 })
  // Scaling also shrinks the gaps: 4.6 becomes about 3.3, close to the trailer's own 3.4. The
  // wheels still touch the ground, because y 0 stays 0. The trailer is added at full size and so
  // keeps its own measures.
  return leftward(
    pulling.map((piece) => piece.at(32, 0, 0, 0.72)),
    k`-74 -54 c, -6 -54 c, -10 -26 c, -70 -26 c`.holed(stroke(3.4, k`-64 -43, -16 -43`, 'butt')),
    layered([roll(-40, 12), box(-66, -22, -9, -15)], { gap: 3.4 }),
  )
}

/** Corn stands before its reel. */
export const combineHarvester = () => {
  // Centre of the reel, shared by its rim, hub and bats so that they move together.
  const [x, y] = [62, -28]
  // Three bars through the centre, at 0, 60 and 120 degrees, make six spokes. They are turned
  // about their own middle before being moved; each reaches 20 out, past the opening of 16.6 and
  // into the rim, which ends at 22.
  const bats = Array.from({ length: 3 }, (_, i) =>
    stroke(5.2, k`-20 0, 20 0`)
      .turned(60 * i)
      .at(x, y),
  )
  // Within this function the name hides the tractor's `body` above.
  const body = fused(
    k`-70 -36 c, -68 -58, -60 -78 c, -48 -78 c, -42 -88, -18 -88, -10 -78 c, 0 -78 c, 0 -104 c, 28 -104 c, 38 -62 c, 38 -44 c, 30 -24 c, -62 -24 c`,
    stroke(9, k`-28 -84, -34 -98, -46 -102, -72 -102`, 'butt'),
  ).holed(
    k`8 -95 c, 21 -95 c, 30 -62 c, 8 -62 c`,
    stroke(4.8, k`-50 -63, -8 -63`, 'butt'),
    stroke(4.8, k`-54 -48, -26 -48`, 'butt'),
  )
  const stalk = fused(
    stroke(5.6, k`0 3, 0 -40`, 'butt'),
    half`0 -74 c, 6 -66, 5 -60 c, 10 -58, 8 -50 c, 11 -46, 7 -38, 0 -32`,
  )
  // The stalks stay outside the layers, so no gap is cut around them.
  return leftward(
    layered(
      [
        [roll(10, 25), roll(-46, 16)],
        body,
        dot(x, y, 22).holed(windows(dot(x, y, 16.6), [dot(x, y, 5), ...bats])),
        k`38 -7 c, 88 -6 c, 92 3 c, 38 3 c`,
      ],
      { gap: 4.4 },
    ),
    stalk.at(100, 0),
    stalk.at(115, 0, 1),
  )
}

/** Its rollers wind the straw in a drum; a finished bale lies behind. */
export const baler = () => {
  // Cuts a spiral out of the bale. Nine steps of 40 degrees make one turn, and each step moves
  // 0.98 outward from a start of 5. One turn ends at a radius of 13.8 and two at 22.6, so with
  // half the stroke's 4.4 they stay inside the radii of 22 and 29.
  const bale = (x: number, y: number, radius: number, turns: number) =>
    dot(x, y, radius).holed(
      stroke(
        4.4,
        Array.from({ length: 9 * turns + 1 }, (_, i) => spot(5 + 0.98 * i, 40 * i + 30, x, y)),
      ),
    )
  // The opening is 28 by 27 around the point where the small bale of radius 22 is placed, so a
  // ring of 5 to 6 stays clear around it.
  const drum = fused(
    k`-36 -20 c, -48 -42, -46 -72, -26 -92, 2 -100, 30 -92, 48 -72, 50 -44, 42 -20 c`,
    box(-54, -36, -20, -14, 3),
    stroke(8, k`-46 -25, -98 -15`),
    stroke(6, k`-84 -16, -84 -2`),
  ).holed(dot(2, -60, 28, 27))
  return [...layered([roll(4, 18), drum], { gap: 3.6 }), bale(2, -60, 22, 1), bale(86, -29, 29, 2)]
}

/**
 * Uses `wheelsOfPlough`, a constant set further down. That works because it is read when the
 * drawing is made, after the module has loaded; calling this function while the module loads would
 * throw.
 */
export const snowPlough = () => [
  layered([
    wheelsOfPlough(),
    k`-62 -14 c, 40 -14 c, 42 -18 c, 42 -34, 38 -42 c, 30 -64 c, 26 -67 c, 4 -67 c, 0 -63 c, 0 -44 c, -62 -44 c`.holed(
      k`7 -61 c, 24 -61 c, 31 -42 c, 7 -42 c`,
      row(4, 13, stroke(2.8, k`-52 -38, -52 -26`, 'butt')),
    ),
  ]),
  k`8 -70 c, 10 -76 c, 20 -76 c, 22 -70 c`.detail(),
  stroke(6, k`40 -20, 54 -17`, 'butt'),
  k`50 -44 c, 58 -47 c, 56 -34, 59 -18, 70 -2 c, 58 1 c, 50 -14, 48 -30`,
]

const wheelsOfPlough = () => [...wheel(-44, 12), ...wheel(-16, 12), ...wheel(24, 12)]
