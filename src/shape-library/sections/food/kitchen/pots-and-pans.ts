// Pots, pans, kettles and what food is measured or drained in.
import {
  arc,
  box,
  disc,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  placed,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { steam } from '../../../kits/cups'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/**
 * An upright stroke on the centre line with a rounded far end. Callers set `from` 2 or 3 inside
 * the lid or body, as with -79 under a saucepan lid that peaks at -81, so the flat end is buried
 * once fused.
 */
const knob = (width: number, from: number, to: number): Piece =>
  stroke(width, k`0 ${from}, 0 ${to}`, 'butt', 'round')
const handle = (width: number, way: Piece): Piece => stroke(width, way, 'butt')
/**
 * The left handle mirrors the right, so `way` must be drawn for the right side, with both ends
 * inside the pot.
 */
const handles = (width: number, way: Piece): Piece[] => [handle(width, way), handle(width, way.mirrored())]

/**
 * The rim at -58 and the lid's edge at -62 leave a gap of 4. The hole for hanging must stay on the
 * handle's line, so shift it when the handle moves.
 */
export const saucepan = (): Piece[] => [
  fused(
    half`0 -58, 36 -58 c, 34 -53 c, 34 -32, 33.4 -10, 30 -2.4, 22 0, 0 0`,
    stroke(9, k`30 -44, 56 -49, 82 -54`, 'butt', 'round'),
  ).holed(dot(76, -53, 2.6)),
  fused(half`0 -81, 20 -78.6, 34 -71, 38 -62 c, 0 -62`, knob(10, -79, -90)),
]

/**
 * The steam is placed as a group at y -112, above the knob, which ends at -103 before its
 * rounding.
 */
export const stockPot = (): Piece[] => [
  fused(
    half`0 -80, 38 -80 c, 38 -74 c, 36 -74 c, 36 -10, 33.6 -2.4, 26 0 c, 0 0`,
    handles(5, k`33 -66, 44 -68, 50 -60, 44 -52, 33 -54`),
  ),
  fused(half`0 -96, 22 -94.4, 35 -90, 40 -84 c, 0 -84`, knob(10, -94, -103)),
  ...together(steam(3, 30), 0, -112),
]

export const whistlingKettle = (): Piece =>
  fused(
    half`0 -60, 20 -57, 36 -45, 45 -25, 45.6 -10, 36 0 c, 0 0`,
    knob(9, -58, -69),
    stroke(taper(11, 7), k`34 -22, 50 -36, 62 -56`, 'butt'),
    handle(6, k`-28 -48, -26 -78, 0 -96, 26 -78, 28 -48`),
  )

/**
 * Both arcs continue the direction of the straight edge before them, the bowl's below and the
 * lid's above, so neither outline crosses itself. Legs start at 0.6 of their foot's x, for example
 * 24 for a foot at 40, inside the bowl. The lid and its knob are fused first and then tilted
 * together about (-6, -70).
 */
export const charcoalGrill = (): Piece[] => [
  fused(
    k`-44 -50 c, 44 -50 c, ${arc(44, 20, 160, 6, 0, -50)}`,
    ...[-40, 0, 40].map((foot) => stroke(5, k`${0.6 * foot} -24, ${foot} 14`, 'butt')),
  ),
  fused(k`44 -66 c, -44 -66 c, ${arc(44, 200, 340, 6, 0, -66, 29)}`, knob(9, -92, -102)).turned(-16, -6, -70),
]

/**
 * The marks are evenly spaced, 18 apart, with the middle one shorter: 9 long against 14.
 */
export const measuringJug = (): Piece =>
  fused(
    k`-46 -86 c, -30 -84, 0 -82.6, 33 -82 c, 36 -60, 35 -20, 31 -3, 22 0, -22 0, -31 -3, -35 -20, -36 -56,
      -37 -74`,
    handle(6, k`32 -72, 50 -68, 55 -44, 48 -24, 32 -22`),
  ).holed(slot(k`-28 -24, -14 -24`), slot(k`-28 -42, -19 -42`), slot(k`-28 -60, -14 -60`))

/**
 * The upper row has four holes and the lower three, set between those above.
 */
export const colander = (): Piece =>
  fused(
    half`0 -56, 48 -56 c, 44 -36, 32 -22, 16 -15 c, 24 -8 c, 0 -8`,
    handles(4.4, k`40 -54, 56 -57, 61 -50, 55 -43, 40 -48`),
  ).holed(
    placed(disc(3.4, 18), k`-27 -44, -9 -44, 9 -44, 27 -44`),
    placed(disc(3.2, 18), k`-17 -30, 0 -30, 17 -30`),
  )

/**
 * The side face keeps 4 away from the front all the way down: 16 against 12 at the top, 24 against
 * 20 at the foot.
 */
export const boxGrater = (): Piece[] => [
  fused(
    k`-30 -100 c, 12 -100 c, 20 0 c, -38 0 c`,
    handle(5, k`-26 -98, -24 -114, -10 -122, 4 -114, 8 -98`),
  ).holed(
    placed(disc(2.4, 18), k`-21 -84, -13 -84, -5 -84, 3 -84`),
    placed(oval(5, 2, 18).turned(-24), k`-18 -62, -6 -62, 6 -62`),
    placed(disc(4.2, 18), k`-20 -34, -6 -34, 8 -34`),
  ),
  k`16 -100 c, 28 -94 c, 36 -6 c, 24 0 c`,
]

export const toaster = (): Piece[] => {
  // Drawn about x 0 and then moved. The bottom edge at -58 reaches 4 below the toaster's top at
  // -62, so the bread seems to stand in its slots whatever `top` is.
  const slice = (x: number, top: number) =>
    half`0 ${top}, 8 ${top}, 17.5 ${top + 8}, 14 ${top + 15} c, 14 -58 c, 0 -58`.at(x, 0)
  return layered([
    fused(box(-52, -62, 52, 0, 16), stroke(5, k`50 -40, 60 -40`, 'butt', 'round')),
    [slice(-20, -100), slice(20, -92)],
  ])
}

/**
 * The bowl comes first in the layers. The beater runs from -66 down to -36, past the bowl's rim at
 * -55, so it appears to reach inside.
 */
export const standMixer = (): Piece[] =>
  layered([
    k`-20 -55 c, 46 -55 c, 45 -38, 37 -20, 22 -12.5 c, 2 -12.5 c, -11 -20, -19 -38`,
    fused(
      k`-58 0 c, -58 -6, -55 -10, -52 -30, -56 -58, -56 -78, -48 -89, -34 -92, 8 -91, 30 -88, 41 -78, 38 -66,
        26 -63 c, -20 -63 c, -25 -50, -24 -9 c, 50 -9 c, 54 -5, 54 0 c`,
      stroke(4.6, k`12 -66, 12 -36`, 'butt', 'round'),
    ),
  ])
