/*
 * Builds the banner and ribbon templates, from plain framed strips to crossed and folded cloth.
 * Two scales live side by side: figure entries draw in S and fractions of one, while design
 * entries use coordinates in the tens, so numbers can't be carried from one kind to the other. The
 * crossed drawings make one half and mirror it, then hand both to layered with a gap.
 */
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
  rect,
  S,
  stroke,
  ziggurat,
} from '../../../drawing'
import { bannerRibbon, parchment } from '../../../kits/banner-ribbons'
import { framed, pennant, rule, swallowtail } from '../../../kits/emblems'

/** Open pennants on two crossed poles. */
const crossedPennants = () => {
  // The pole runs from low left to high right; the cloth has to follow its slope.
  const pole = stroke(6, k`-36 52, 30 -56`, 'butt')
  // Two corners lie on the pole: it ends at 30 -56, and at y -21 its x is about 8.6, next to the
  // corner 8 -21. Move the pole and these must move too.
  const cloth = band(6, k`29 -56, 74 -10, 8 -21`.straight())
  // Pole and cloth are fused first so that they count as one layer; the gap then falls between the
  // two pennants, not between a pole and its own cloth.
  return layered([fused(pole, cloth), fused(pole.mirrored(), cloth.mirrored())], { gap: 2.8 })
}

/**
 * Stacked strips keep clear by their half depths: in the double banner 0.34 less 0.28 leaves 0.06
 * either side of the middle, a gap of 0.12.
 */
export const BANNERS = [
  figure('logoBannerStraight', 'Straight banner', () => framed(rect(S, 0.36))),
  figure('logoBannerSwallow', 'Swallowtail banner', () => framed(swallowtail(S, 0.42, 0.9, 0.26))),
  design('logoBannerFolded', 'Folded banner', () => bannerRibbon({ edge: 6 })),
  figure('logoBannerDouble', 'Double banner', () =>
    [-0.34, 0.34].map((y) => band(0.1, swallowtail(S, 0.28, 0.9, 0.18).at(0, y))),
  ),
  design('logoBannerArch', 'Arched banner', () => bannerRibbon({ edge: 6, arch: 60 })),
  design('logoBannerDip', 'Dipped banner', () => bannerRibbon({ edge: 6, peak: -16 })),
  design('logoBannerBox', 'Boxed ribbon', () => bannerRibbon({ edge: 6, down: 28, drop: 14 })),
  design('logoBannerScroll', 'Scroll banner', () => parchment(46, 22, 6)),
  figure('logoBannerTriple', 'Triple banner', () => [
    band(0.085, rect(0.76, 0.2).at(0, -0.52)),
    band(0.085, swallowtail(S, 0.25, 0.9, 0.16)),
    band(0.085, rect(0.76, 0.2).at(0, 0.52)),
  ]),
  figure('logoBannerChevronLeft', 'Chevron banner (left)', () => framed(pennant(S, 0.4))),
  figure('logoBannerChevronRight', 'Chevron banner (right)', () => framed(pennant(S, 0.4).mirrored())),
  figure('logoBannerPennant', 'Pennant', () => framed(k`${-S} -0.52, ${S} 0, ${-S} 0.52`)),
  design('logoBannerPennantPair', 'Pennant pair', crossedPennants),
  design('logoBannerTag', 'Tag ribbon', () => [
    band(6.5, k`-60 -24, 34 -24, 52 -8, 52 8, 34 24, -60 24, -46 0`.straight()),
    hoop(7.4, 3, 20).at(32, 0),
  ]),
  figure('logoBannerStepped', 'Stepped banner', () => framed(ziggurat(S, 0.52, 3, 0.5))),
  design('logoBannerTails', 'Boxed tails', () => [
    band(7, box(-56, -30, 56, 8).straight()),
    both(k`22 11 c, 46 11 c, 46 40 c, 34 29 c, 22 40 c`),
  ]),
  design('logoBannerCrossed', 'Crossed banners', () => {
    // Both ends are cut in by 13, from 62 to 49, before the whole strip is turned.
    const front = k`-62 -15, 62 -15, 49 0, 62 15, -62 15, -49 0`.straight().turned(24)
    // Mirroring the turned outline makes the second banner lean the opposite way by the same
    // angle.
    return layered([band(6.5, front), band(6.5, front.mirrored())], { gap: 2.8 })
  }),
  figure('logoBannerBarStack', 'Banner over bar', () => [
    band(0.1, swallowtail(S, 0.34, 0.9, 0.22).at(0, -0.26)),
    rule(0.32, 0.8, 0.06),
    rule(0.55, 0.56, 0.06),
  ]),
]
