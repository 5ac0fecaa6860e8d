// On ice and snow.
import { box, fused, k, type Piece, stroke } from '../../../drawing'
import { arm, athlete, HELMET, head, leg } from '../../../kits/athletes'

/** A blade under a shoe whose ankle stands there. */
const blade = (x: number, y: number, degrees = 0): Piece =>
  fused(stroke(3.6, k`-7 10, 11 10, 15 7`), box(-4, 3, 0, 10), box(6, 3, 10, 10)).at(x, y, degrees)

export const hockeyPlayer = (): Piece[] => {
  // The shaft passes close to both hands: at x 19 it is at y -50, where the near arm ends at -51.
  // Its lower end overlaps the stick's blade so that the two fuse.
  const stick = fused(stroke(4.2, k`12 -60, 50 -6`, 'butt'), stroke(5, k`49 -6, 54 -3.4, 67 -3.4`, 'round'))
  // Each skate is placed at the third point of its leg, so the two must be changed together. The
  // 61 degrees follow the far foot, which runs from -44 -18 to -39 -9; the near foot is level and
  // needs no turn.
  return [
    ...athlete({
      trunk: k`8 -76, -2 -62, -12 -48`,
      head: head(24, -92, 8, HELMET),
      far: [leg(k`-12 -48, -22 -28, -44 -18, -39 -9`, blade(-44, -18, 61)), arm(k`8 -74, 32 -64, 35 -30`)],
      near: [leg(k`-12 -48, 12 -36, 4 -11, 14 -11`, blade(4, -11)), arm(k`6 -74, 4 -54, 19 -51`, stick)],
    }),
    box(73, -6, 87, 0, 2),
  ]
}

export const skier = (): Piece[] => {
  const ski = stroke(4, k`-58 -2, 36 -2, 48 -4, 56 -10`, 'butt', 'round')
  const pole = stroke(3.4, k`38 -42, -10 -46, -62 -58`, 'butt')
  // The skier is composed on level ground and then tilted by 12 degrees. All pieces turn about the
  // same point, which keeps hands, pole and ski together.
  return athlete({
    trunk: k`18 -50, 2 -52, -18 -40`,
    head: head(33, -56, 12, HELMET),
    far: [arm(k`17 -48, 24 -32, 40 -42`, pole)],
    near: [leg(k`-18 -40, 14 -28, -2 -7, 8 -7`, ski), arm(k`17 -48, 22 -32, 38 -40`)],
  }).map((piece) => piece.turned(12, 0, -20))
}

export const snowboarder = (): Piece[] => {
  const board = stroke(8.6, k`-66 0, -58 -6, -46 -6, 36 -24, 48 -30, 53 -39`)
  // The arm that ends at -4 -21 makes the grab: the board's centre is at about y -15 there and its
  // upper edge near -19.5, so the hand just reaches it between the feet. The board itself is
  // handed over with the first leg.
  return athlete({
    trunk: k`-8 -76, -18 -48`,
    head: head(2, -95, 0, HELMET),
    far: [
      arm(k`-8 -76, -32 -86, -50 -104`),
      leg(k`-16 -48, -42 -41, -36 -16, -26 -18`, board),
      leg(k`-16 -48, 18 -50, 16 -28, 26 -30`),
      arm(k`-7 -74, 8 -50, -4 -21`),
    ],
  })
}
