// Swags that hang between two points, garlands along an edge, crowns, vines and arches.
import { arc, k, type Node, type Piece, spot, taper } from '../../../drawing'
import { tiedBow } from '../../../kits/ribbons'
import { anemone, cherryBlossom, daisy, morningGlory, peony, rose, wildRose } from './blooms'
import {
  berries,
  cloud,
  heartLeaf,
  leaf,
  narrowLeaf,
  olive,
  oliveLeaf,
  rosebud,
  spike,
  trioLeaf,
  trumpet,
} from './greens'
import { arranged, bloomOn, bothSides, on, type Spray, sprig } from './sprays'

/** Blooms by themselves, where they lie. */
const blooms = (...pieces: readonly Piece[]): Spray => ({ greens: [], blooms: pieces })

/** The right half of a line that hangs down between two points. */
const swag = (sag: number, half: number): Piece =>
  k`0 ${sag}, ${0.36 * half} ${0.86 * sag}, ${0.7 * half} ${0.5 * sag}, ${half} 0`

/**
 * The half line is 0 36, 23 31, 44.8 18, 64 0. Both halves start at 0 36, under the middle rose,
 * which stays outside bothSides so that it is not doubled.
 */
export const roseSwag = (): Piece[] =>
  arranged(
    [
      ...bothSides(
        sprig(swag(36, 64), taper(3.8, 3), [
          on(0.36, -58, leaf(15), 8),
          on(0.5, 54, leaf(12), 6),
          on(0.66, -56, rosebud(0.75)),
        ]),
        blooms(rose(12).at(64, 0)),
      ),
      blooms(rose(17).at(0, 34)),
    ],
    { turned: -8 },
  )

/**
 * No bloom hides the middle here, so the two halves meet openly at 0 30 and rely on arranged to
 * fuse them. The bows sit at the outer ends, near 52 0.
 */
export const leafySwag = (): Piece[] =>
  arranged([
    ...bothSides(
      sprig(swag(30, 52), taper(3.8, 3.2), [
        on(0.08, 58, leaf(17, 0.3), 8),
        on(0.14, -58, leaf(19, 0.3), 8),
        on(0.3, 56, leaf(16, 0.3), 8),
        on(0.36, -56, leaf(18, 0.3), 8),
        on(0.52, 54, leaf(15, 0.3), 8),
        on(0.58, -54, leaf(17, 0.3), 8),
        on(0.74, 52, leaf(13, 0.3), 6),
        on(0.8, -52, leaf(15, 0.3), 6),
      ]),
      blooms(tiedBow().at(53, -2, 0, 0.82)),
    ),
  ])

/**
 * The stalked blossoms of 13 are too small for notched petals, while the middle one of 19 has
 * them.
 */
export const blossomSwag = (): Piece[] =>
  arranged(
    [
      ...bothSides(
        sprig(
          swag(32, 56),
          taper(4.4, 2.8),
          [
            on(0.3, 50, leaf(14), 6),
            on(0.7, 52, rosebud(0.6)),
            on(0.8, -54, leaf(12), 6),
            bloomOn(0.5, -76, 17, cherryBlossom(13)),
          ],
          leaf(12),
        ),
      ),
      blooms(cherryBlossom(19).at(0, 31)),
    ],
    { turned: -8 },
  )

/**
 * One twig across the whole width, without mirroring, so the daisies can alternate: two to the
 * left of its run and one between them to the right.
 */
export const daisyGarland = (): Piece[] =>
  arranged(
    [
      sprig(k`-68 1, -46 -2, -23 3, 0 -2, 23 3, 46 -2, 68 1`, 3.6, [
        on(0.08, -55, narrowLeaf(13, 3.4), 6),
        on(0.36, 55, narrowLeaf(14, 3.4), 6),
        on(0.42, -55, narrowLeaf(13, 3.4), 6),
        on(0.62, 55, narrowLeaf(14, 3.4), 6),
        on(0.9, -55, narrowLeaf(13, 3.4), 6),
        bloomOn(0.22, 76, 16, daisy(11.5)),
        bloomOn(0.52, -76, 16, daisy(11.5)),
        bloomOn(0.78, 76, 16, daisy(11.5)),
      ]),
    ],
    { turned: 4 },
  )

export const oliveGarland = (): Piece[] =>
  arranged([
    sprig(
      k`-60 2, -40 -1, -20 2.5, 0 -0.5, 20 3, 40 0, 60 2`,
      taper(3.4, 2.8),
      Array.from({ length: 9 }, (_, i) => {
        // Places run from 0.06 to 0.86 and sides alternate. Olives come with the leaves 1, 4 and
        // 7, at 0.2, 0.5 and 0.8, each on the side away from its leaf.
        const [at, side] = [0.06 + 0.1 * i, i % 2 ? -1 : 1]
        return [
          on(at, 38 * side, oliveLeaf(20), 8),
          ...(i % 3 === 1 ? [on(at + 0.04, -80 * side, olive())] : []),
        ]
      }).flat(),
      oliveLeaf(16),
    ),
  ])

/**
 * Each half runs outwards to 52 4 and then turns down to 60. The side roses cover that bend, and
 * the middle one covers the joint at 0 6.
 */
export const hangingGarland = (): Piece[] =>
  arranged([
    ...bothSides(
      sprig(
        k`0 6, 18 7.5, 36 5.5, 52 4, 56 20, 56 40, 52 60`,
        taper(3.8, 2.8),
        [
          on(0.12, 56, leaf(14), 6),
          on(0.2, -60, leaf(16), 6),
          on(0.32, 52, leaf(12), 6),
          on(0.54, -52, leaf(15), 6),
          on(0.66, 54, leaf(14), 6),
          on(0.78, -52, leaf(13), 6),
          on(0.88, 50, leaf(11), 6),
        ],
        rosebud(0.8),
      ),
      blooms(rose(14).at(48, 1)),
    ),
    blooms(rose(15).at(0, 5)),
  ])

/** A place on a crown, and the way out from there in degrees. */
const onCrown = (across: number, down: number, degrees: number) => {
  // The way out is square to the flattened ring rather than straight from its middle. On a 50 by
  // 22 crown, 66 degrees gives the place 20.3 20.1 and a way out of about 79 degrees.
  const way = spot(1, degrees)
  return {
    x: across * way.x,
    y: down * way.y,
    out: (Math.atan2(way.y / down, way.x / across) * 180) / Math.PI,
  }
}

/**
 * Half the width is fixed at 50, so places from onCrown fit this line only if they are taken with
 * 50 and the same height.
 */
const crownWay = (down: number, from: number, to: number): Piece => arc(50, from, to, 10, 0, 0, down)

export const bridalCrown = (): Piece[] => {
  // Greens grow upwards from the origin, which is -90 degrees, so adding 90 to the way out makes
  // the cloud point away from the crown.
  const breath = (degrees: number, radius: number): Piece => {
    const { x, y, out } = onCrown(50, 22, degrees)
    return cloud(radius).at(x, y, out + 90)
  }
  const side = onCrown(50, 22, 42)
  // Each half runs from 97 to -97 degrees, 7 past the middle at front and back, so the blunt ends
  // overlap their mirror images and fuse without a gap.
  return arranged([
    ...bothSides(
      sprig(
        crownWay(22, 97, -97),
        3.4,
        [
          on(0.4, -56, leaf(14), 8),
          on(0.52, 56, leaf(11), 6),
          on(0.76, -56, leaf(11), 6),
          on(0.84, -40, leaf(13), 8),
        ],
        'butt',
      ),
      { greens: [breath(66, 8), breath(14, 8.5)], blooms: [rose(12).at(side.x, side.y)] },
    ),
    blooms(rose(16).at(0, 22)),
  ])
}

export const daisyCrown = (): Piece[] => {
  // A negative angle is on the far side: -35 gives 41 -12.6, so these daisies sit at the back
  // while the larger one lies in front at 0 22.
  const side = onCrown(50, 22, -35)
  return arranged([
    ...bothSides(
      sprig(
        crownWay(22, 97, -97),
        3.4,
        [
          on(0.3, -56, narrowLeaf(13, 2.6), 8),
          on(0.42, 56, narrowLeaf(10, 2.5), 6),
          on(0.7, -50, narrowLeaf(13, 2.6), 8),
          on(0.78, 50, narrowLeaf(11, 2.5), 6),
          on(0.84, -50, narrowLeaf(12, 2.6), 8),
        ],
        'butt',
      ),
      blooms(daisy(11, -70).at(side.x, side.y)),
    ),
    blooms(daisy(13).at(0, 22)),
  ])
}

export const berryCrown = (): Piece[] => {
  // The stalks start on the twig and fan about the way out; at 90 degrees the three point to 44,
  // 90 and 136, the middle one shorter.
  const cluster = (degrees: number): Spray => {
    const { x, y, out } = onCrown(50, 24, degrees)
    return berries(x, y, out, { count: 3, length: 12, radius: 3.6, spread: 92 })
  }
  // The halves overlap by only 2 degrees in front and stop at -58 behind, which leaves the crown
  // open over 64 degrees. The front cluster is symmetric, so it is added once.
  return arranged(
    [
      ...bothSides(
        sprig(
          crownWay(24, 92, -58),
          3.4,
          [
            on(0.08, 56, leaf(13), 8),
            on(0.26, 56, leaf(12), 6),
            on(0.48, -56, leaf(14), 8),
            on(0.66, 56, leaf(11), 6),
            on(0.8, -54, leaf(12), 6),
          ],
          leaf(12),
        ),
        cluster(56),
        cluster(4),
      ),
      cluster(90),
    ],
    { turned: 8 },
  )
}

/**
 * The first rose, at -38 -30, lies halfway between the second and third points of the twig, and
 * the other lies close to it near 20 8 and 38 28. Moving the twig means moving both roses.
 */
export const roseVine = (): Piece[] =>
  arranged(
    [
      sprig(
        k`-62 -58, -46 -44, -30 -16, -6 2, 20 8, 38 28, 40 62`,
        taper(3.8, 2.8),
        [
          on(0.06, 56, leaf(16), 6),
          on(0.1, -58, leaf(17), 8),
          on(0.42, 56, rosebud(0.9)),
          on(0.4, -56, leaf(19), 6),
          on(0.5, -56, leaf(17), 6),
          on(0.84, 56, leaf(17), 6),
          on(0.86, -56, leaf(16), 6),
        ],
        rosebud(0.85),
      ),
      blooms(rose(15, -100).at(-38, -30), rose(17, -70).at(29, 16)),
    ],
    { turned: -14 },
  )

export const morningGloryVine = (): Piece[] => {
  // A coil about 42 -40 that turns 320 degrees while its radius shrinks evenly from 15 to 7. Its
  // first point, 27 -40, carries on from 20 -14, so the tendril is the end of the twig itself.
  const tendril: Node[] = Array.from({ length: 10 }, (_, i) =>
    spot(15 - (8 * i) / 9, 180 + (320 * i) / 9, 42, -40),
  )
  // The last growth is at 0.5, which keeps leaves and trumpet off the coil.
  return arranged(
    [
      sprig(k`-66 34, -42 34, -16 26, 6 8, 20 -14, ${tendril}`, taper(3.8, 2.6), [
        on(0.1, 100, heartLeaf(24, 5)),
        on(0.4, 52, trumpet(38)),
        on(0.5, -60, heartLeaf(21, 5), 6),
      ]),
      blooms(morningGlory(18, -80).at(-14, 20)),
    ],
    { turned: 8 },
  )
}

export const wisteria = (): Piece[] => {
  // Widths at foot and waist follow from one number, so racemes of different length keep their
  // shape. With the counts used below, a floret takes up about 8 of the length.
  const raceme = (length: number, width: number, florets: number): Piece =>
    spike({ length, florets, stalk: 3, foot: 0.7 * width, waist: 0.55 * width, fade: 0.45 })
  // The twig runs left to right, so a negative lean points down. Leans differ to make up for its
  // slope: where it climbs by about 7 degrees, -97 hangs straight down.
  return arranged([
    sprig(
      k`-62 -39, -38 -42, -12 -40, 14 -43.4, 40 -42, 64 -46`,
      taper(5, 3),
      [
        on(0.12, -97, raceme(58, 10.5, 7)),
        on(0.26, 44, leaf(14), 8),
        on(0.36, -91, raceme(76, 11, 9)),
        on(0.6, -86, raceme(66, 10.5, 8)),
        on(0.66, 46, leaf(13), 8),
        on(0.84, -88, raceme(48, 10, 6)),
      ],
      leaf(12),
    ),
  ])
}

/**
 * The twig goes from the top at -90 degrees round to 0 and then straight down at 46. The arc
 * starts at -73.3 because the top point is given separately, and bothSides adds the left half.
 */
export const floralArch = (): Piece[] => {
  const shoulder = spot(46, 4)
  return arranged(
    [
      ...bothSides(
        sprig(
          k`0 -46, ${arc(46, -73.3, 0, 5)}, 46 22, 46 48`,
          3.8,
          [
            on(0.24, -58, leaf(14), 6),
            on(0.36, 56, leaf(12), 6),
            on(0.48, -58, leaf(13), 6),
            on(0.76, 56, leaf(12), 6),
            on(0.88, -54, leaf(11), 6),
          ],
          'butt',
        ),
        blooms(cherryBlossom(12, -60).at(shoulder.x, shoulder.y)),
      ),
      blooms(rose(17, -108).at(0, -46)),
    ],
    { turned: -2 },
  )
}

/**
 * The peony has no place of its own because it belongs at the origin, where the halves meet.
 * Starting at -67.5, half of a 45 degree step from upright, it has a dip at the top rather than a
 * petal.
 */
export const frameTop = (): Piece[] =>
  arranged(
    [
      ...bothSides(
        sprig(
          k`0 0, 16 1.4, 32 -1.2, 46 0, 56 6, 56 44`,
          taper(3.6, 3),
          [
            on(0.16, 56, leaf(13), 6),
            on(0.22, -58, leaf(15), 6),
            on(0.36, 54, leaf(11), 6),
            on(0.4, -56, rosebud(0.7)),
            on(0.7, -56, leaf(13), 6),
            on(0.78, 54, leaf(11), 6),
          ],
          leaf(11),
        ),
        blooms(wildRose(13, 45).at(54, 2)),
      ),
      blooms(peony(18, -67.5)),
    ],
    { turned: 4 },
  )

/**
 * The large anemone covers the blunt start of the twig at -46 2, while a bud closes the other end;
 * leaves shrink from 0.8 to 0.55 on the way there.
 */
export const anemoneSpray = (): Piece[] =>
  arranged(
    [
      sprig(
        k`-46 2, -20 -1.6, 8 2.4, 36 -0.6, 62 2`,
        taper(3.6, 2.6),
        [
          on(0.24, -56, trioLeaf(0.8), 6),
          on(0.52, -56, trioLeaf(0.7), 6),
          on(0.68, 54, rosebud(0.7)),
          on(0.8, -52, trioLeaf(0.55), 6),
          bloomOn(0.38, 62, 17, anemone(13)),
        ],
        rosebud(0.6),
      ),
      blooms(anemone(19, -80).at(-46, 2)),
    ],
    { turned: 8 },
  )
