import {
  band,
  both,
  box,
  design,
  figure,
  fused,
  hoop,
  k,
  layered,
  type Piece,
  rect,
  S,
  stroke,
  ziggurat,
} from '../../../drawing'
import { bannerRibbon, parchment } from '../../../kits/banner-ribbons'
import { pennant, rule, swallowtail } from '../../../kits/emblems'

const edge = (outline: Piece) => band(0.085, outline)

/** Open pennants on two crossed poles. */
const crossedPennants = () => {
  const pole = stroke(5, k`-36 52, 30 -56`, 'butt')
  const cloth = band(5.5, k`27 -55, 82 -20, 5 -18`.straight())
  return layered([fused(pole, cloth), fused(pole.mirrored(), cloth.mirrored())], { gap: 2.8 })
}

export const BANNERS = [
  figure('logoBannerStraight', 'Straight banner', () => edge(rect(S, 0.36))),
  figure('logoBannerSwallow', 'Swallowtail banner', () => edge(swallowtail(S, 0.42, 0.9, 0.26))),
  design('logoBannerFolded', 'Folded banner', () => bannerRibbon({ edge: 5 })),
  figure('logoBannerDouble', 'Double banner', () =>
    [-0.34, 0.34].map((y) => band(0.08, swallowtail(S, 0.28, 0.9, 0.18).at(0, y))),
  ),
  design('logoBannerArch', 'Arched banner', () => bannerRibbon({ edge: 5, arch: 60 })),
  design('logoBannerDip', 'Dipped banner', () => bannerRibbon({ edge: 5, peak: -16 })),
  design('logoBannerBox', 'Boxed ribbon', () => bannerRibbon({ edge: 5, down: 28, drop: 14 })),
  design('logoBannerScroll', 'Scroll banner', () => parchment(46, 22, 5)),
  figure('logoBannerTriple', 'Triple banner', () => [
    band(0.07, rect(0.76, 0.2).at(0, -0.52)),
    band(0.07, swallowtail(S, 0.25, 0.9, 0.16)),
    band(0.07, rect(0.76, 0.2).at(0, 0.52)),
  ]),
  figure('logoBannerChevronLeft', 'Chevron banner (left)', () => edge(pennant(S, 0.4))),
  figure('logoBannerChevronRight', 'Chevron banner (right)', () => edge(pennant(S, 0.4).mirrored())),
  figure('logoBannerPennant', 'Pennant', () => edge(k`${-S} -0.52, ${S} 0, ${-S} 0.52`)),
  design('logoBannerPennantPair', 'Pennant pair', crossedPennants),
  design('logoBannerTag', 'Tag ribbon', () => [
    band(5.5, k`-60 -24, 34 -24, 52 -8, 52 8, 34 24, -60 24, -46 0`.straight()),
    hoop(6.4, 2.8, 20).at(36, 0),
  ]),
  figure('logoBannerStepped', 'Stepped banner', () => edge(ziggurat(S, 0.52, 3, 0.5))),
  design('logoBannerTails', 'Boxed tails', () => [
    band(6, box(-56, -30, 56, 8).straight()),
    both(k`22 11 c, 46 11 c, 46 40 c, 34 29 c, 22 40 c`),
  ]),
  design('logoBannerCrossed', 'Crossed banners', () => {
    const front = k`-62 -13, 62 -13, 50 0, 62 13, -62 13, -50 0`.straight().turned(24)
    return layered([band(5.5, front), band(5.5, front.mirrored())], { gap: 2.8 })
  }),
  figure('logoBannerBarStack', 'Banner over bar', () => [
    band(0.085, swallowtail(S, 0.34, 0.9, 0.22).at(0, -0.26)),
    rule(0.32, 0.8, 0.055),
    rule(0.54, 0.56, 0.055),
  ]),
]
