// Marks of straight edges, about the origin.
import {
  around,
  inset,
  joined,
  k,
  kite,
  lowPoly,
  ngon,
  type Piece,
  paned,
  places,
  single,
  spot,
  without,
} from '../../../drawing'

/** The same wall along the outline as between two windows. */
const EVEN = { rim: 4.8, wall: 2.4 }

/**
 * Hexagons of radius 17 would just touch at this spacing. At 20.4 they overlap and merge into one
 * body, and at 13.6 they become separate windows. The wall is the same everywhere: (20.4 - 13.6) ×
 * 0.866 = 5.9 at the rim and 29.4 - 2 × 13.6 × 0.866 = 5.9 between windows.
 */
export const hexCluster = () => {
  const cells = (radius: number) => {
    const cell = ngon(6, radius)
    return [
      cell,
      ...[0, 60, 120, 180, 240, 300].map((way) => {
        const { x, y } = spot(17 * Math.sqrt(3), way)
        return cell.at(x, y)
      }),
    ]
  }
  return single(joined(...cells(20.4))).holed(cells(13.6))
}

/** Two peaks, lit from the right. */
export const peak = () =>
  paned(
    k`-50 36, -8 -44, 13 -2, 24 -22, 56 36`,
    k`-5 -28, -11 -10, -1 2, -9 15, -1 31, 24 31`,
    k`24.5 -11, 23 2, 29 13, 34.5 31, 47.5 31`,
  )

/**
 * The outline and the facets name the same places, so moving one place keeps them together. Place
 * h lies on the upper edge and is used by the facets alone.
 */
export const gem = () =>
  lowPoly(
    places`a -46 -14, b -24 -38, c 24 -38, d 46 -14, e 0 44, f -14 -14, g 14 -14, h 0 -38`,
    'a b c d e',
    'a b f, b h f, h g f, h c g, c d g, a f e, f g e, g d e',
    EVEN,
  )

export const cube = () => {
  // Six corners clockwise from the top, numbered 0 to 5; the faces below pick them by number.
  const rim = [-90, -30, 30, 90, 150, -150].map((degrees) => spot(46, degrees))
  const face = (...corners: readonly number[]) => {
    // Three neighbouring corners and the origin make one rhombic face.
    const nodes = [...corners.map((i) => rim[i]), { x: 0, y: 0 }]
    const middle = spotBetween(nodes)
    // The face is moved to the origin, scaled there and moved back, so it shrinks about its own
    // middle and gaps open between the faces.
    const at = (scale: number) =>
      k`${nodes}`.at(-middle.x, -middle.y).at(middle.x, middle.y, 0, scale).straight()
    // The window is 0.81 of the shrunken face, as 0.9 × 0.81 = 0.729.
    return { whole: at(0.9), window: at(0.729) }
  }
  const top = face(5, 0, 1)
  return [top.whole.holed(top.window), face(3, 4, 5).whole, face(1, 2, 3).whole]
}

/**
 * The mean of the corners; an empty list would give NaN. It is a constant defined after its user,
 * which works because the cube is drawn only when called, not while the module loads.
 */
const spotBetween = (nodes: readonly { x: number; y: number }[]) => ({
  x: nodes.reduce((sum, { x }) => sum + x, 0) / nodes.length,
  y: nodes.reduce((sum, { y }) => sum + y, 0) / nodes.length,
})

export const leaf = () => {
  // The pane stops 2.4 short of the axis, so its mirror image leaves a rib of 4.8.
  const pane = k`-2.4 34, -20 12, -19 -16, -2.4 -36`
  return paned(
    k`-2.6 43, -26 14, -24 -18, 0 -48, 24 -18, 26 14, 2.6 43, 2.6 56, -2.6 56`,
    pane,
    pane.mirrored(),
  )
}

export const flame = () =>
  paned(
    k`0 48, -22 40, -34 20, -30 -6, -17 -24, -14 -10, -4 -24, -2 -52, 14 -36, 20 -14, 27 -22, 35 2, 33 24, 21 41`,
    k`0 39, -13 30, -15 16, -1 -10, 14 14, 13 30`,
  )

export const drop = () =>
  lowPoly(
    places`a 0 -50, b 18 -18, c 30 10, d 18 40, e -18 40, f -30 10, g -18 -18, m 0 10`,
    'a b c d e f g',
    'a b m, b c m, c d m, d e m, e f m, f g m, g a m',
    EVEN,
  )

export const lotus = () => {
  const petal = (x: number, y: number, tipX: number, tipY: number, width: number, waist = 0.45): Piece => {
    const length = Math.hypot(tipX - x, tipY - y)
    // The angle is measured from the x axis, while a kite points upwards, hence the added 90.
    const degrees = (Math.atan2(tipY - y, tipX - x) * 180) / Math.PI + 90
    return kite(width, length, 0, 1 - waist).at(x, y, degrees)
  }
  // Listed from front to back: each petal is cut by those before it, so the order decides what
  // overlaps.
  const petals = [
    petal(0, 38, 0, -44, 21, 0.5),
    petal(-2, 38, -42, -24, 19, 0.5),
    petal(2, 38, 42, -24, 19, 0.5),
    petal(-4, 40, -56, 12, 14, 0.5),
    petal(4, 40, 56, 12, 14, 0.5),
  ]
  // A negative inset enlarges the petals in front, which leaves a gap of 2.6 around them. Only the
  // first part of a cut petal is kept; the frontmost has nothing to cut it and stays whole.
  return petals.map((each, i) => without(each, ...petals.slice(0, i).map((front) => inset(front, -2.6)))[0])
}

export const sun = () => [
  ngon(8, 20, 22.5)
    .straight()
    .holed(ngon(8, 10, 22.5)),
  ...around(8, k`${[spot(25, -14), spot(46, 0), spot(25, 14)]}`.straight(), { first: 0 }),
]

export const crystals = () => {
  const crystal = (x: number, width: number, height: number, lean: number): Piece => {
    // Heights count up from the foot at 44: the middle crystal, 90 high and 14 wide, has its tip
    // at -46 and its shoulders at -26.4.
    const [tip, shoulder] = [44 - height, 44 - height + 1.4 * width]
    return paned(
      k`${x - width} 44, ${x + width} 44, ${x + width + lean} ${shoulder}, ${x + lean} ${tip},
        ${x - width + lean} ${shoulder}`,
      k`${x - width + 3.6} 40, ${x - 1.4} 40, ${x + lean - 1.4} ${shoulder + 2},
        ${x - width + lean + 3.6} ${shoulder + 5}`,
    )
  }
  // The lean moves shoulders and tip but not the foot, so the outer two spread away from the
  // middle on level ground.
  return [crystal(-28, 11, 52, -6), crystal(0, 14, 90, 0), crystal(28, 11, 64, 6)]
}
