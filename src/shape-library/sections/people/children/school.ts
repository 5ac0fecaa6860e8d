// What goes to school, and what waits there.
import {
  arc,
  band,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  oval,
  rect,
  S,
  sector,
  slot,
  star,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { apple } from '../../../kits/harvest'

/**
 * The order of moves matters for the protractor's marks: each is pushed out to 0.74, turned round
 * the origin, and only then lowered to the arc's centre at y = 0.4. For -90 that gives (0, -0.34),
 * straight above the centre. Lowering first would swing the marks round the wrong point. The
 * crayons alternate by index, with the second and fourth 0.12 higher, and their feet still end
 * below the top of the box at y = 0. The ruler is notched and holed before it is turned, so those
 * positions can be read along the level ruler.
 */
export const SCHOOL = [
  figure('childSchoolBag', 'School bag', { soft: true }, () => [
    k`-0.66 0.06, 0.66 0.06, 0.7 0.9, -0.7 0.9`.holed(rect(0.4, 0.18).at(0, 0.58)),
    k`-0.6 -0.6, 0.6 -0.6, 0.72 -0.02, -0.72 -0.02`,
    both(rect(0.07, 0.16).at(0.38, 0.06)),
    band(0.1, rect(0.26, 0.24).chamfered(0.12).at(0, -0.7)),
  ]),
  design('childPencilCase', 'Pencil case', 'pencil case, pencils, ruler, school', () => {
    // The blunt end sits at the origin and the point is up at y = -54, so placing a pencil with an
    // angle leans it from its foot.
    const pencil = k`-6.5 0 c, 6.5 0 c, 6.5 -42 c, 0 -54 c, -6.5 -42 c`
    // The case comes first so that it covers the feet of the pencils and the ruler, which reach
    // below its top edge at y = 0. Their hidden parts are trimmed with a gap of 3.
    return layered(
      [
        box(-60, 0, 60, 46, 14).holed(slot(k`-46 12, 34 12`, 4), star(5, 9, 4.2).at(0, 30)),
        [pencil.at(-28, 8, -14), pencil.at(-2, 8, 4), box(-8, -46, 8, 6).at(28, 4, 16)],
      ],
      { gap: 3 },
    )
  }),
  figure('childRuler', 'Ruler', () =>
    k`-0.95 -0.26, 0.95 -0.26, 0.95 0.26, -0.95 0.26`
      .notched(0, { shape: 'square', width: 0.28, depth: 0.17, count: 8 })
      .holed(disc(0.06, 8).at(0.8, 0.12))
      .turned(-24),
  ),
  figure('childCrayonBox', 'Crayon box', () => [
    [-0.51, -0.17, 0.17, 0.51].map((x, i) =>
      k`-0.12 0.3, -0.12 -0.26, -0.045 -0.5, 0.045 -0.5, 0.12 -0.26, 0.12 0.3`.at(x, i % 2 ? -0.22 : -0.1),
    ),
    k`-0.74 0, 0.74 0, 0.74 0.95, -0.74 0.95`.holed(oval(0.36, 0.2, 12).at(0, 0.5)),
  ]),
  design('childChalkboard', 'Chalkboard', 'chalkboard, blackboard, school, abc', () => [
    box(-62, -48, 62, 30, 4).holed(
      fused(stroke(6, k`-46 16, -33 -30, -20 16`), stroke(6, k`-42 2, -24 2`)),
      fused(
        stroke(6, k`-9 -29, -9 15`),
        stroke(6, k`-9 -29, 6 -28, 8 -18, 5 -9, -9 -8`),
        stroke(6, k`-9 -8, 8 -6, 11 4, 6 14, -9 15`),
      ),
      stroke(6, k`44 -22, 34 -30, 24 -22, 22 -6, 26 10, 35 16, 45 8`),
    ),
    box(-54, 36, 54, 45, 3),
    stroke(6, k`-40 48, -48 64`),
    stroke(6, k`40 48, 48 64`),
  ]),
  figure('childApple', 'Apple', () => apple()),
  figure('childSchoolBook', 'Exercise book', () => [
    band(0.11, rect(0.72, 0.92).chamfered(0.1, 1, 2)),
    rect(0.05, 0.84).at(-0.42, 0),
    [-0.36, -0.06, 0.24].map((y) => rect(0.3, 0.05).at(0.12, y)),
  ]),
  figure('childGlobe', 'Globe', { soft: true }, () => [
    disc(0.56, 20)
      .at(0.04, -0.24)
      .holed(
        k`-0.3 -0.56, -0.04 -0.62, 0.04 -0.44, -0.1 -0.34, -0.06 -0.16, -0.2 -0.04, -0.36 -0.26`,
        k`0.2 -0.5, 0.4 -0.42, 0.48 -0.2, 0.34 0.04, 0.22 -0.14, 0.14 -0.24`,
      ),
    sector(0.8, 0.69, 20, 236, 18).at(0.04, -0.24),
    rect(0.07, 0.16).at(0, 0.66),
    trapezoid(0.2, 0.46, 0.09).at(0, 0.86),
  ]),
  figure('childAbacus', 'Abacus', () => [
    band(0.1, rect(S, 0.8)),
    each(
      [
        [-0.62, -0.38, -0.14, 0.38, 0.62],
        [-0.62, -0.14, 0.1, 0.34, 0.62],
        [-0.62, -0.38, 0.14, 0.38, 0.62],
      ],
      (beads) => beads,
    ).map((beads, i) => {
      // Centres the three rows on the frame: index 0, 1 and 2 give -0.46, 0 and 0.46. A fourth row
      // would need a smaller step and a new offset.
      const y = 0.46 * i - 0.46
      // The rod and its beads share y, so a row moves as one. Beads are at least 0.24 apart;
      // closer values would make neighbours touch.
      return [rect(0.88, 0.03).at(0, y), beads.map((x) => rect(0.09, 0.15).chamfered(0.05).at(x, y))]
    }),
  ]),
  design('childLunchBox', 'Lunch box', 'lunch box, sandwich, apple, school lunch', () => [
    box(-60, -34, 60, 50, 10).holed(box(-52, -26, 2, 42, 5), box(9, -26, 52, 14, 5), box(9, 21, 52, 42, 5)),
    stroke(7, k`-20 -34 c, -18 -50, 18 -50, 20 -34 c`),
    k`-45 35 c, -45 -14 c, -10 35 c`,
    k`-36 -20 c, -5 -20 c, -5 24 c`,
    fused(
      k`30 -9, 38 -12, 44 -4, 41 6, 34 10, 30 8, 26 10, 19 6, 16 -4, 22 -12`,
      stroke(4, k`30 -8, 33 -20`),
    ),
    stroke(7, k`18 31.5, 43 31.5`),
  ]),
  figure('childSchoolBell', 'School bell', { soft: true }, () =>
    together(
      [
        rect(0.1, 0.28).chamfered(0.05).at(0, -0.64),
        half`0 -0.4, 0.2 -0.4, 0.4 -0.16, 0.46 0.22, 0.62 0.5, 0 0.5`,
        rect(0.68, 0.08).at(0, 0.55),
        disc(0.15, 10).at(0, 0.72),
      ],
      0,
      0,
      18,
    ),
  ),
  figure('childProtractor', 'Protractor', () =>
    k`${arc(S, 180, 360, 20, 0, 0.4)}, ${S} 0.58, ${-S} 0.58`.holed(
      k`${arc(0.5, 180, 360, 12, 0, 0.3)}`,
      [-150, -120, -90, -60, -30].map((turn) => rect(0.08, 0.03).at(0.74, 0).turned(turn).at(0, 0.4)),
    ),
  ),
]
