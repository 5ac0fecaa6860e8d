import { band, both, k, type Piece, rect, S, shape, trapezoid, ziggurat } from '../../../drawing'
import { chevronAt, pennant, post, rule, swallowtail } from '../../../kits/emblems'

const edge = (outline: Piece) => band(0.085, outline)

export const BANNERS = [
  shape('logoBannerStraight', 'Straight banner', { wide: true }, () => edge(rect(S, 0.34))),
  shape('logoBannerSwallow', 'Swallowtail banner', { wide: true }, () => edge(swallowtail(S, 0.36))),
  shape('logoBannerFolded', 'Folded banner', { wide: true }, () => [
    edge(rect(0.66, 0.34)),
    both(trapezoid(0.14, 0.2, 0.18).at(-0.78, 0.1)),
  ]),
  shape('logoBannerDouble', 'Double banner', { wide: true }, () =>
    [-0.34, 0.34].map((y) => band(0.07, swallowtail(S, 0.22).at(0, y))),
  ),
  shape('logoBannerArch', 'Arched banner', { wide: true }, () => band(0.075, chevronAt(0.3, S, 0.24, -0.24))),
  shape('logoBannerDip', 'Dipped banner', { wide: true }, () => band(0.075, chevronAt(0.3, S, -0.24, 0.24))),
  shape('logoBannerBox', 'Boxed ribbon', { wide: true }, () => [
    edge(rect(0.72, 0.34)),
    both(trapezoid(0.2, 0.1, 0.24).at(-0.79, 0)),
  ]),
  shape('logoBannerScroll', 'Scroll banner', { wide: true }, () => [
    edge(rect(0.66, 0.32)),
    both(rect(0.16, 0.24).chamfered(0.12, 1, 2).at(-0.83, 0.06)),
  ]),
  shape('logoBannerTriple', 'Triple banner', { wide: true }, () => [
    band(0.065, rect(0.82, 0.2).at(0, -0.62)),
    band(0.07, swallowtail(S, 0.26)),
    band(0.065, rect(0.82, 0.2).at(0, 0.62)),
  ]),
  shape('logoBannerChevronLeft', 'Chevron banner (left)', { wide: true }, () => edge(pennant(S, 0.34))),
  shape('logoBannerChevronRight', 'Chevron banner (right)', { wide: true }, () =>
    edge(pennant(S, 0.34).mirrored()),
  ),
  shape('logoBannerPennant', 'Pennant', { wide: true }, () => edge(k`${-S} -0.44, ${S} -0.06, ${-S} 0.32`)),
  shape('logoBannerPennantPair', 'Pennant pair', { wide: true }, () => [
    both(band(0.095, k`-0.08 -0.5, -0.08 0.22, ${-S} -0.14`)),
    post(0, 0.62, 0.1).at(0, 0.3),
  ]),
  shape('logoBannerTag', 'Tag ribbon', { wide: true }, () => [
    edge(k`${-S} -0.36, 0.66 -0.36, ${S} 0, 0.66 0.36, ${-S} 0.36`),
    post(-0.72, 0.44, 0.05),
  ]),
  shape('logoBannerStepped', 'Stepped banner', { wide: true }, () => edge(ziggurat(S, 0.4, 3, 0.62))),
  shape('logoBannerTails', 'Boxed tails', { wide: true }, () => [
    band(0.08, rect(0.78, 0.28).at(0, -0.12)),
    both(rect(0.2, 0.24).notched(2, { width: 0.6, depth: 0.14 }).at(-0.5, 0.44)),
  ]),
  shape('logoBannerCrossed', 'Crossed banners', { wide: true }, () =>
    [16, -16].map((degrees) => band(0.07, rect(S, 0.2).turned(degrees))),
  ),
  shape('logoBannerBarStack', 'Banner over bar', { wide: true }, () => [
    band(0.08, swallowtail(S, 0.3).at(0, -0.3)),
    rule(0.52, 0.8, 0.05),
    rule(0.76, 0.62, 0.04),
  ]),
]
