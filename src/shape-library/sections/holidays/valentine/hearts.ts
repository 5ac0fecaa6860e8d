// Hearts.
import {
  around,
  band,
  both,
  design,
  each,
  figure,
  half,
  inset,
  k,
  type Piece,
  pane,
  placed,
  rect,
  rhomb,
  S,
  solo,
  strip,
  twin,
  within,
  without,
} from '../../../drawing'
import { fullHeart, stripes } from '../../../kits/holidays'

export const HEARTS = [
  design('valHeartGem', 'Gem heart', 'heart, gem, jewel, cut stone', () => {
    // Spreading the outline turns it into a plain list of points, which the inner outline and the
    // facets below both index.
    const outer = [...half`0 -36, 30 -56, 56 -46, 66 -14, 42 24, 0 62`]
    // Each inner point is its outer partner at half size, moved up by 1: 66, -14 becomes 33, -8.
    // The order is unchanged, so equal indexes still belong together.
    const table = outer.map(({ x, y }) => ({ x: 0.5 * x, y: 0.5 * y - 1 }))
    const facet = (_: unknown, i: number) => {
      // The remainder takes the last point back to index 0, which closes the ring of facets.
      const next = (i + 1) % outer.length
      // The corners go along the outer edge and back along the inner one, so the four-sided shape
      // doesn't cross itself. If pane yields null or undefined, the empty list lets flatMap skip
      // that facet.
      return pane([outer[i], outer[next], table[next], table[i]], 2.2) ?? []
    }
    // The middle stone shrinks to 0.94 to stand clear of the facets: a point at x 33 moves to
    // 31.02.
    return [k`${table}`.straight().scaled(0.94), outer.flatMap(facet)]
  }),
  solo('valHeartFull', 'Heart (fine)', { bends: true }, () => fullHeart(S)),
  figure('valHeartFrame', 'Heart frame', () => band(0.14, fullHeart(S))),
  figure('valHeartTwin', 'Heart frame (twin rule)', () => twin(fullHeart(S))),
  figure('valHeartTriple', 'Heart (triple rule)', () => [
    band(0.1, fullHeart(S)),
    band(0.1, fullHeart(0.62, 0.6).at(0, 0.02)),
    fullHeart(0.3, 0.28).at(0, 0.02),
  ]),
  figure('valHeartInHeart', 'Heart in heart', { soft: true }, () => [
    band(0.12, fullHeart(S)),
    fullHeart(0.46).at(0, 0.02),
  ]),
  figure('valHeartSplit', 'Split heart', () => without(fullHeart(S), rect(0.07, 2))),
  figure('valHeartBroken', 'Broken heart', () =>
    without(
      fullHeart(S),
      strip(0.09, k`0.02 -0.9, 0.16 -0.42, -0.1 -0.1, 0.14 0.24, 0 0.5, 0.4 0.8`, 'square'),
    ),
  ),
  figure('valHeartStripes', 'Striped heart', () => stripes(fullHeart(S), 5, 0.95, 0.7)),
  figure('valHeartChevron', 'Chevron heart', () => [
    band(0.11, fullHeart(S)),
    within(
      fullHeart(0.66, 0.64).at(0, 0.02),
      ...each([-0.44, -0.16, 0.12], (y) => strip(0.12, k`-1 ${y - 0.2}, 0 ${y + 0.24}, 1 ${y - 0.2}`)),
    ),
  ]),
  figure('valHeartDots', 'Dotted heart', { soft: true }, () =>
    fullHeart(S).holed(
      placed(
        rhomb(0.09),
        k`-0.5 -0.5, 0.5 -0.5, -0.25 -0.24, 0.25 -0.24, -0.56 -0.06, 0 0.02, 0.56 -0.06, -0.28 0.28,
          0.28 0.28, 0 0.54`,
      ),
    ),
  ),
  figure('valHeartWreath', 'Heart wreath', { soft: true }, () => [
    placed(fullHeart(0.15), k`0 -0.34, 0 0.8`),
    both(placed(fullHeart(0.15), k`0.3 -0.64, 0.66 -0.66, 0.84 -0.32, 0.74 0.06, 0.5 0.36, 0.25 0.6`)),
  ]),
  figure('valHeartPair', 'Heart pair', { soft: true }, () => [
    fullHeart(0.44).at(-0.48, 0.1),
    fullHeart(0.44).at(0.48, -0.1),
  ]),
  figure('valHeartTrio', 'Three hearts', { soft: true }, () => [
    fullHeart(0.28).at(-0.66, 0.2),
    fullHeart(0.36, 0.38).at(0, -0.1),
    fullHeart(0.28).at(0.66, 0.2),
  ]),
  figure('valHeartOverlap', 'Linked hearts', () => {
    const [left, right] = [-0.36, 0.36].map((x) => fullHeart(0.58, 0.56).at(x, 0))
    // Marks the upper zone, where the right heart passes over. Elsewhere the left one does.
    const over = rect(1, 0.3).at(0, -0.5)
    const [front, back] = [band(0.12, left), band(0.12, right)]
    // The outline grows by 0.06 and the band is 0.24 wide, so it covers the 0.12 rule plus 0.06 on
    // either side. That margin becomes the visible break at a crossing. Changing the rule's width
    // means changing both numbers.
    const gap = (heart: Piece) => band(0.24, inset(heart, -0.06))
    // The left heart is cut only where the right one's margin lies inside the upper zone, and the
    // right heart only where the left one's margin lies outside it. Each goes over once and under
    // once, so they link; swapping within and without would reverse the crossings.
    return [...without(front, ...within(gap(right), over)), ...without(back, ...without(gap(left), over))]
  }),
  figure('valHeartRose', 'Heart rosette', { soft: true, regular: true }, () =>
    around(6, fullHeart(0.2, 0.28).at(0, 0, 90), { radius: 0.56 }),
  ),
  figure('valHeartOfHearts', 'Heart of hearts', { soft: true }, () => [
    band(0.12, fullHeart(S)),
    placed(fullHeart(0.15), k`-0.36 -0.3, 0.36 -0.3, 0 0, -0.28 0.16, 0.28 0.16, 0 0.44`),
  ]),
  figure('valHeartPlaque', 'Heart nameplate', { soft: true }, () => [
    fullHeart(S).holed(rect(0.56, 0.2).at(0, -0.04)),
  ]),
]
