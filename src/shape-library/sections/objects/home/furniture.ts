// What rooms are furnished with.
import { both, box, dot, each, fused, k, layered, slot, spot, stroke, taper } from '../../../drawing'

/**
 * One closed outline, seen from the side and standing on y 0, so heights are negative. The slots
 * suggest the cushions without splitting it.
 */
export const armchair = () =>
  k`-39 0 c, -32 0 c, -29 -12 c, 25 -12 c, 27 0 c, 34 0 c, 36 -14 c, 36 -46, 40 -50, 41 -56, 36 -61.6, 26 -62, 8 -60.6,
    -12 -59 c, -8 -74, -8 -92, -14 -110, -26 -117, -37 -113, -43 -100, -44 -70, -42 -40, -40 -14 c`.holed(
    slot(k`32 -48, 4 -49.6, -12 -53`, 3.4),
    slot(k`31 -29, -26 -31`, 3.4),
    slot(k`-23 -64, -29 -104`, 3),
  )

export const sofa = () => {
  // Left edges of three cushions 27.2 wide. The step of 29.8 leaves 2.6 between them, and the row
  // ends at 43.4, as far from the middle as it starts and 2.6 short of the arm at 46. A new width
  // needs new edges.
  const places = [-43.4, -13.6, 16.2]
  return [
    fused(
      both(box(46, -72, 62, -14, 7), k`48 -15 c, 56 -15 c, 54.5 0 c, 49.5 0 c`),
      box(-60, -32, 60, -12, 3),
    ),
    each(places, (x) => box(x, -90, x + 27.2, -51.4, 6)),
    each(places, (x) => box(x, -48.4, x + 27.2, -35, 4)),
  ]
}

/**
 * The strokes end inside one another, as the two spindles do between the seat and the rail at -76,
 * so fusing leaves a single connected chair.
 */
export const rockingChair = () =>
  fused(
    stroke(7, k`-56 -15, -34 -6, 0 -2, 32 -6, 54 -16`),
    stroke(7, k`-22 -8, -27 -46`, 'butt'),
    stroke(7, k`24 -8, 24 -74`, 'butt'),
    stroke(5, k`-24 -25, 24 -25`, 'butt'),
    stroke(9, k`-29 -44, 30 -47`),
    stroke(taper(7, 9), k`-29 -44, -37 -72, -41 -96, -50 -120`),
    stroke(7, k`-38 -76, -4 -76, 24 -76, 34 -73`),
    [-14, 4].map((x) => stroke(5, k`${x} -46, ${x} -75`, 'butt')),
  )

export const bookshelf = () => {
  // The floor is the book's lower edge and the height is taken upwards from it: floor -64.6 and
  // height 36 put the top at -100.6.
  const book = (x: number, floor: number, width: number, height: number) =>
    box(x, floor - height, x + width, floor, 1)
  // Both rows stand 2.6 above the lower edges of the openings, at -62 and -6, so books and shelf
  // stay separate. The leaning book turns about its own lower right corner (14.4 + 10 = 24.4),
  // which keeps that corner on the row's floor line.
  return [
    box(-46, -118, 46, 0, 2).holed(box(-40, -112, 40, -62, 1), box(-40, -56, 40, -6, 1)),
    book(-37.4, -64.6, 12, 36),
    book(-22.6, -64.6, 9, 42),
    book(-10.8, -64.6, 11, 32),
    book(3, -64.6, 8, 40),
    book(14.4, -64.6, 10, 38).turned(18, 24.4, -64.6),
    book(-37.4, -8.6, 10, 38),
    book(-24.6, -8.6, 13, 44),
    book(-8.8, -8.6, 9, 34),
    box(6, -19.2, 37.4, -8.6, 1),
    box(9, -32, 34, -21.8, 1),
  ]
}

export const sunburstMirror = () => {
  // Sixteen rays at steps of 22.5 degrees fill the circle, long at even places and short at odd
  // ones, so the number must stay even for them to alternate all the way round.
  const rays = Array.from({ length: 16 }, (_, i) =>
    stroke(taper(6, 3.6), [spot(30, 22.5 * i), spot(i % 2 ? 48 : 58, 22.5 * i)], 'butt', 'round'),
  )
  // The rays start at 30, between the ring's radii of 27.6 and 34.5. That hides their inner ends
  // in the ring and keeps them out of the opening, where the glass of 24.8 sits with a gap of 2.8.
  return [
    fused(dot(0, 0, 34.5), rays).holed(dot(0, 0, 27.6)),
    dot(0, 0, 24.8).holed(slot(k`-14 -3, -3 -14`, 4), slot(k`-13 9, 9 -13`, 4)).detail(),
  ]
}

/**
 * Lid, body, pipe and feet overlap by a little so that they fuse. The flame is a separate piece
 * and has to stay within the opening, x -24 to 24 and y -62 to -22.
 */
export const woodStove = () => [
  fused(
    box(-36, -76, 36, -68, 1.6),
    box(-32, -70, 32, -14, 3),
    both(k`22 -16 c, 30 -16 c, 31 0 c, 26 0 c`),
    box(-8, -122, 8, -74, 1),
    box(-11, -104, 11, -97, 1.4),
  ).holed(box(-24, -62, 24, -22, 2.4)),
  k`-16 -27 c, -17 -36, -12 -43, -8 -50 c, -5 -46, -3 -48, 2 -58 c, 5 -50, 7 -47, 10 -52 c, 15 -44, 18 -35, 16 -27 c`,
]

/**
 * The pillow and the cover share the first layer, followed by the mattress and then the frame. The
 * cover lies over the mattress and both end at y -27.4; layering sets the gap of 2.6 where they
 * meet.
 */
export const bed = () =>
  layered(
    [
      [
        k`-47 -46 c, -46.4 -52, -48 -60 c, -35.4 -62.6, -23 -60 c, -24.6 -52, -24 -46 c`,
        k`-20 -27.4 c, -21 -40, -19 -54 c, 4 -55, 28 -51, 46 -48 c, 47 -38, 47 -27.4 c`.holed(
          slot(k`-12 -48, -8 -34`, 3.4),
        ),
      ],
      box(-47, -43, 47, -27.4, 2),
      fused(box(-62, -94, -50, 0, 4), box(50, -54, 60, 0, 2), box(-52, -24, 52, -16, 1)),
    ],
    { gap: 2.6 },
  )

export const clawfootBath = () => {
  // Laid out standing on y 0 around x 0, so a foot is placed by x alone. Its top at -27 reaches up
  // into the tub's curved underside, which lets both feet fuse with it.
  const foot = k`-7 -27 c, 7 -27 c, 8 -12, 12 -6, 12 0 c, 4 0 c, 0 -4.4 c, -4 0 c, -11 0 c, -11 -6, -7 -12`
  return [
    fused(
      k`-56 -76 c, -54 -54, -44 -32, -26 -21, 0 -19, 24 -21, 40 -34, 47 -66 c, 0 -68 c`,
      stroke(6, k`-59 -77, -48 -70, -30 -67, 0 -66.4, 52 -66`),
      foot.at(-32, 0),
      foot.at(28, 0),
      stroke(4.4, k`42 -64, 42 -74, 41 -84, 35 -89, 29 -84, 28 -76`, 'butt'),
    ).holed(slot(k`-44 -58, 38 -57`, 3.4)),
    dot(-30, -96, 6)
      .holed(dot(-31.6, -97.6, 2))
      .detail(),
    dot(-12, -108, 4.4).detail(),
    dot(4, -94, 5).detail(),
  ]
}
