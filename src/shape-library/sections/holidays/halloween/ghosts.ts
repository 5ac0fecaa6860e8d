// Ghosts.
import {
  band,
  beneath,
  both,
  design,
  disc,
  figure,
  fused,
  k,
  oval,
  placed,
  rect,
  S,
  shape,
} from '../../../drawing'
import { ghost } from '../../../kits/holidays'

/**
 * Eyes and mouths are mostly holes given in final coordinates, so where a ghost is moved with `at`
 * before `holed`, as in the lolly and the badge, a new position needs new hole positions too. The
 * ghost frame is the other way round: its body is only a band 7 thick, so its eyes and mouth are
 * solid pieces. The blank ghost's eyes, at x -9 and 14, centre on 2.5, matching its lopsided
 * outline.
 */
export const GHOSTS = [
  figure('hwGhost', 'Ghost', () =>
    ghost(0.66, S).holed(
      oval(0.1, 0.13, 16).at(-0.24, -0.42),
      oval(0.1, 0.13, 16).at(0.24, -0.42),
      oval(0.09, 0.12, 16).at(0, -0.1),
    ),
  ),
  design('hwGhostPlain', 'Ghost (blank)', 'ghost, sheet, spooky', () =>
    k`2 -62, 24 -54, 34 -32, 36 -16 c, 44 -24, 52 -40, 62 -40, 64 -28, 54 -8, 38 4, 36 20, 44 40, 62 52 c, 42 60, 28 52,
      20 44 c, 10 58, -6 58, -12 46 c, -24 58, -36 52, -38 38, -34 8, -48 4, -62 -14, -64 -30, -54 -36, -44 -22,
      -34 -16 c, -32 -36, -20 -56`.holed(oval(5.6, 8.4, 16).at(-9, -28), oval(5.6, 8.4, 16).at(14, -28)),
  ),
  design('hwGhostFrame', 'Ghost frame', 'ghost, outline, frame', () => [
    band(
      7,
      fused(k`0 -62, 26 -54, 38 -28, 42 -6, 60 -16, 64 -4, 50 14, 42 18, 42 38, 50 60, 32 50, 16 60, 0 50,
        -16 60, -32 50, -50 60, -42 38, -42 18, -50 14, -64 -4, -60 -16, -42 -6, -38 -28, -26 -54`),
    ),
    both(oval(6, 9, 16).at(14, -26)),
    oval(7, 9, 16).at(0, -2),
  ]),
  design('hwGhostArms', 'Ghost with arms', 'ghost, spooky, boo, arms', () =>
    fused(ghost(34, 58), both(k`26 -18 c, 44 -28, 54 -42, 64 -38, 62 -18, 46 -2, 28 2 c`)).holed(
      both(oval(5.6, 8, 16).at(12, -24)),
      oval(6, 8, 16).at(0, -4),
    ),
  ),
  shape('hwGhostTrio', 'Three ghosts', { wide: true, bends: true }, () => {
    // Kept in a variable because its outline is used twice, as the middle ghost and as the shape
    // that cuts into its neighbours. It is moved first, so both uses agree on the place.
    const front = ghost(0.3, 0.56, 3).at(0, 0.02)
    // The side ghost is made once on the right, trimmed by the front one, given its eyes and then
    // mirrored, so eyes at 0.5 and 0.67 also appear at -0.5 and -0.67. Trimming gives a list, so
    // the eyes are cut from each piece that remains.
    return [
      front.holed(both(oval(0.06, 0.08, 16).at(0.11, -0.22))),
      both(
        beneath(ghost(0.27, 0.48, 3).at(0.56, 0.1), front).map((piece) =>
          piece.holed(oval(0.05, 0.07, 16).at(0.5, -0.1), oval(0.05, 0.07, 16).at(0.67, -0.1)),
        ),
      ),
    ]
  }),
  figure('hwGhostMoon', 'Ghost & moon', () => {
    // This outline without eyes is both the ghost and the shape that hides part of the moon.
    const spook = ghost(0.46, 0.7).at(-0.28, 0.2)
    // The moon is cut by the ghost without its eyes; with the holed one, bits of moon could show
    // up inside the eye holes. The eyes at x -0.44 and -0.12 lie 0.16 to either side of the
    // ghost's centre at -0.28.
    return [
      spook.holed(placed(oval(0.08, 0.11, 16), k`-0.44 -0.14, -0.12 -0.14`)),
      beneath(disc(0.56, 20).at(0.36, -0.36), spook),
    ]
  }),
  figure('hwGhostPop', 'Ghost lolly', () => [
    ghost(0.44, 0.6)
      .at(0, -0.28)
      .holed(oval(0.08, 0.1, 16).at(-0.16, -0.5), oval(0.08, 0.1, 16).at(0.16, -0.5)),
    rect(0.06, 0.34).at(0, 0.6),
  ]),
  figure('hwGhostBadge', 'Ghost badge', { regular: true }, () => [
    band(0.11, rect(S).chamfered(0.3)),
    ghost(0.34, 0.6, 3)
      .at(0, 0.04)
      .holed(oval(0.07, 0.09, 16).at(-0.13, -0.28), oval(0.07, 0.09, 16).at(0.13, -0.28)),
  ]),
]
