// Chess, cards, dice and what else is played at a table or a screen.
import {
  around,
  both,
  box,
  cross,
  design,
  disc,
  each,
  figure,
  fused,
  grid,
  heart,
  hoop,
  k,
  layered,
  ngon,
  rect,
  stroke,
  together,
  trapezoid,
  without,
} from '../../../drawing'

/**
 * Shared by knight, rook and queen, so a change here alters all three; the pawn has a narrower
 * foot of its own.
 */
const foot = trapezoid(0.4, 0.56, 0.14).at(0, 0.8)

/**
 * Some placements depend on each other. The chessboard keeps squares whose column and line add up
 * to an even number, 18 of 36, and makes them 15.8 wide on a step of 15.4, so diagonal neighbours
 * just overlap at their corners. The dice are pierced before being moved, so their pips tilt with
 * them. The rear card is cut by a copy of the front card that is 0.08 larger on each side; that
 * copy repeats the front card's position and lean, and all of these must be changed together.
 */
export const GAMES = [
  figure('hobChessPawn', 'Pawn', () => [
    disc(0.28, 13).at(0, -0.5),
    rect(0.32, 0.07).at(0, -0.2),
    trapezoid(0.14, 0.3, 0.42).at(0, 0.28),
    trapezoid(0.38, 0.5, 0.13).at(0, 0.8),
  ]),
  figure('hobChessKnight', 'Knight', { soft: true }, () => [
    k`-0.34 0.48, -0.26 0.14, 0 -0.08, -0.06 -0.16, -0.3 -0.06, -0.48 0.02, -0.6 -0.12, -0.3 -0.6,
      -0.1 -0.72, -0.02 -0.95, 0.12 -0.74,
      0.36 -0.5, 0.46 -0.12, 0.36 0.48`.holed(disc(0.055, 8).at(-0.1, -0.46)),
    trapezoid(0.42, 0.42, 0.09).at(0, 0.56),
    foot,
  ]),
  figure('hobChessRook', 'Rook', () => [
    rect(0.44, 0.24).notched(0, { shape: 'square', width: 0.4, depth: 0.2, count: 2 }).at(0, -0.66),
    trapezoid(0.28, 0.36, 0.56).at(0, 0.1),
    foot,
  ]),
  design('hobChessBoard', 'Chessboard', 'chessboard, chess, checkers', () => [
    box(-58, -58, 58, 58).holed(box(-51, -51, 51, 51)),
    grid([6, 6], [15.4, 15.4], box(-7.9, -7.9, 7.9, 7.9), (column, line) => (column + line) % 2 === 0),
  ]),
  figure('hobDice', 'Dice', { soft: true }, () => [
    rect(0.56)
      .chamfered(0.12)
      .holed(each([-0.28, 0, 0.28], (at) => disc(0.11, 8).at(at, at)))
      .at(-0.36, 0.36, -8),
    rect(0.38)
      .chamfered(0.09)
      .holed(both(disc(0.09, 8).at(0.16, 0.16), disc(0.09, 8).at(0.16, -0.16)))
      .at(0.56, -0.56, 16),
  ]),
  figure('hobDomino', 'Domino', () =>
    rect(0.46, 0.9)
      .chamfered(0.09)
      .holed(
        rect(0.32, 0.04),
        both(disc(0.1, 8).at(0.2, 0.24), disc(0.1, 8).at(0.2, 0.66)),
        disc(0.1, 8).at(0, -0.45),
      ),
  ),
  figure('hobCards', 'Playing cards', () => [
    rect(0.42, 0.62).chamfered(0.08).holed(heart(20).scaled(0.22).at(0, 0)).at(0.26, 0.04, 14),
    without(
      rect(0.42, 0.62).chamfered(0.08).at(-0.3, 0, -14),
      rect(0.5, 0.7).chamfered(0.08).at(0.26, 0.04, 14),
    ),
  ]),
  figure('hobJigsawPiece', 'Jigsaw piece', { soft: true, regular: true }, () => {
    // Drawn for the top edge, from left to right and bulging upwards. The neck, 0.1 to either
    // side, is narrower than the head at 0.2, which gives the piece its lock.
    const tab = k`-0.14 0, -0.1 -0.1, -0.2 -0.2, -0.14 -0.32, 0 -0.36, 0.14 -0.32, 0.2 -0.2, 0.1 -0.1, 0.14 0`
    // Flipped over the edge line, the same knob becomes a dent of the same size.
    const blank = tab.scaled(1, -1)
    // The outline goes clockwise from the upper left corner, and each knob is turned to match the
    // direction of its side: 90 degrees on the right, 180 below, 270 on the left. The right knob
    // reaches out to x = 1, while the bottom dent rises to 0.28. Another order of sides would make
    // the line cross itself.
    return k`-0.64 -0.64, ${tab.at(0, -0.64)}, 0.64 -0.64, ${tab.at(0.64, 0, 90)}, 0.64 0.64,
      ${blank.at(0, 0.64, 180)}, -0.64 0.64,
      ${blank.at(-0.64, 0, 270)}`
  }),
  figure('hobChessQueen', 'Queen', () => [
    k`-0.5 -0.74, -0.26 -0.5, -0.2 -0.84, 0 -0.56, 0.2 -0.84, 0.26 -0.5, 0.5 -0.74, 0.3 -0.24, -0.3 -0.24`,
    disc(0.09, 8).at(0, -0.84),
    rect(0.32, 0.06).at(0, -0.2),
    trapezoid(0.17, 0.34, 0.46).at(0, 0.26),
    foot,
  ]),
  figure('hobPuzzleCube', 'Puzzle cube', { regular: true }, () => {
    // Lays a flat three by three grid onto the cube's top face as seen from a corner. The middle
    // sticker lands at (0, -0.46), and the one at (0.3, 0.3) at (0, -0.16), nearest the cube's
    // middle.
    const top = grid([3, 3], [0.3, 0.3], rect(0.11)).map((sticker) =>
      sticker.moved(({ x, y }) => ({ x: 0.866 * (x - y), y: (x + y) / 2 - 0.46 })),
    )
    // Turning the top face about the middle of the hexagon gives the other two faces, 27 holes in
    // all.
    return ngon(6, 1).holed([0, 120, 240].flatMap((turn) => together(top, 0, 0, turn)))
  }),
  design('hobDartboard', 'Dartboard', 'dartboard, darts, bullseye', () => {
    // The shaft overlaps both the barrel and the flight, so the three fuse into one dart.
    const dart = fused(
      k`-5 7 c, 6 -10, 22 -26, 30 -32 c, 36 -26 c, 30 -18, 12 -2`,
      stroke(5, k`30 -26, 46 -42`),
      k`38 -36 c, 38 -56, 56 -74 c, 58 -60 c, 74 -58 c, 58 -40, 42 -34 c`,
    )
    // The ten fields start at 17 and reach 45, which keeps them clear of the inner ring, ending at
    // 14, and of the outer one, starting at 49.
    const fields = around(10, k`17 -2.6 c, 44 -10.6 c, 45 0, 44 10.6 c, 17 2.6 c`)
    // The dart comes first and lies on top; rings and fields form one layer beneath it and give
    // way around it.
    return layered([dart, [hoop(58, 49, 60), hoop(14, 8, 30), ...fields]], { gap: 3.2, least: 70 })
  }),
  figure('hobGamepad', 'Game controller', { soft: true }, () =>
    k`-0.62 -0.46, -0.3 -0.38, 0.3 -0.38, 0.62 -0.46, 0.84 -0.2, 0.97 0.34, 0.84 0.56, 0.66 0.5, 0.36 0.18,
      -0.36 0.18, -0.66 0.5, -0.84 0.56,
      -0.97 0.34, -0.84 -0.2`.holed(
      cross(0.3).scaled(0.2).at(-0.48, -0.1),
      disc(0.08, 8).at(0.42, 0),
      disc(0.08, 8).at(0.6, -0.2),
    ),
  ),
  figure('hobJoystick', 'Arcade stick', { soft: true }, () => [
    trapezoid(0.7, 0.95, 0.26).at(0, 0.66),
    rect(0.08, 0.4).at(0, 0.1),
    disc(0.3, 16).at(0, -0.42),
    rect(0.18, 0.07).chamfered(0.03).at(-0.46, 0.36),
    rect(0.18, 0.07).chamfered(0.03).at(0.46, 0.36),
  ]),
]
