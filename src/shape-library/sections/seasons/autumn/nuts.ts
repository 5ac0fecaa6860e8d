// Nuts, cones and keys.
import {
  band,
  beneath,
  both,
  disc,
  figure,
  k,
  oval,
  placed,
  rect,
  S,
  star,
  strip,
  together,
  triangle,
  without,
} from '../../../drawing'
import { acorn, pineCone } from '../../../kits/harvest'
import { leaf, oakLeaf } from '../../../kits/plants'

/** In its ragged husk. */
const hazelnut = () => {
  const husk = k`-0.56 0.06, -0.5 -0.34, -0.16 -0.56, 0.16 -0.56, 0.5 -0.34, 0.56 0.06, 0.3 -0.12, 0.14 0.06,
    0 -0.12, -0.14 0.06, -0.3 -0.12`
  const nut = k`-0.4 -0.2, 0.4 -0.2, 0.46 0.2, 0.26 0.52, 0 0.66, -0.26 0.52, -0.46 0.2`
  return [husk, ...beneath(nut, husk)]
}

export const NUTS = [
  figure('autAcornPair', 'Acorn pair', () => [
    together(acorn(), -0.44, 0.16, 14, 0.7),
    together(acorn(), 0.46, 0.2, -14, 0.66),
  ]),
  figure('autAcornSprig', 'Acorn sprig', () => [
    together(acorn(), -0.36, 0.3, 10, 0.62),
    together(acorn(), 0.34, 0.36, -10, 0.56),
    strip(0.1, k`-0.8 -0.5, -0.26 -0.36, 0.3 -0.22, 0.26 -0.1`),
    strip(0.09, k`-0.28 -0.4, -0.26 -0.2`),
    oakLeaf(0.3, 0.44).at(0.5, -0.56, 48),
  ]),
  figure('autConker', 'Conker', () =>
    without(disc(0.9, 22), strip(0.1, k`-0.62 0.9, -0.52 0.42, 0 0.24, 0.52 0.42, 0.62 0.9`)),
  ),
  figure('autConkerCase', 'Conker in its case', () => [
    star(14, S, 0.7, { flat: 0.1 }).holed(disc(0.52, 16)),
    without(disc(0.42, 16), strip(0.08, k`-0.4 0.34, 0 0.14, 0.4 0.34`)),
  ]),
  figure('autPineCone', 'Pine cone', () => [pineCone(), strip(0.11, k`0 -0.86, 0.08 -1.1`)]),
  figure('autWalnut', 'Walnut', () =>
    without(
      oval(0.7, 0.9, 22),
      rect(0.045, 1),
      ...both(
        strip(0.08, k`0.2 -0.56, 0.3 -0.4, 0.46 -0.42`),
        strip(0.08, k`0.18 -0.1, 0.32 -0.02, 0.48 -0.12`),
        strip(0.08, k`0.2 0.4, 0.32 0.28, 0.46 0.34`),
      ),
    ),
  ),
  figure('autHazelnuts', 'Hazelnuts', () => [
    together(hazelnut(), -0.5, -0.36, -14, 0.72),
    together(hazelnut(), 0.5, -0.36, 14, 0.72),
    together(hazelnut(), 0, 0.46, 0, 0.72),
  ]),
  figure('autSycamoreKey', 'Sycamore key', () => [
    both(leaf(0.86, 0.36, 0.66).at(0.06, 0.42, 42), disc(0.19, 10).at(0.16, 0.62)),
    strip(0.08, k`0 0.66, 0 0.92`),
  ]),
  figure('autSeedPod', 'Seed pod', () => [
    band(0.13, oval(0.34, 0.86, 20).at(0, 0.06)),
    placed(disc(0.14, 9), k`0 -0.46, 0 -0.16, 0 0.16, 0 0.46`),
    strip(0.075, k`0 -0.78, 0.16 -0.95`),
  ]),
  figure('autBeechMast', 'Beech mast', () => [
    both(leaf(1.1, 0.42, 0.56).at(0.1, 0.56, 48)),
    triangle(0.28, 0.54).at(0, -0.1),
    strip(0.09, k`0 0.5, 0 0.9`),
  ]),
]
