/*
 * Registers the butterflies and moths as one section: designs first, then badges made from some of
 * them. A design joins an id, a title, a comma-separated string of words and the function that
 * draws it. That function is handed over uncalled, so listing a shape here does not itself draw
 * it. Badges carry no drawing function and name their subject by a design's id. The namespace
 * imports keep short names such as owl and peacock tied to their module.
 */
import { badge, design, section } from '../../../drawing'
import * as butterflies from './butterflies'
import * as moths from './moths'

/**
 * The third argument of a badge has to match the id of a design exactly: bflyPeacockHex points to
 * bflyPeacock. Renaming a design's id therefore means changing its badges too, and a plain string
 * gives no hint of that here. The frame is named only for the hexagon and the shield; the other
 * three badges leave it out. Scales run from 0.66 to 0.72, and bflyBlueBadge alone sets cutOut.
 */
export const shapes = section(
  design('bflyMonarch', 'Monarch-style butterfly', 'butterfly, monarch, insect, wings', butterflies.monarch),
  design(
    'bflySwallowtail',
    'Swallowtail butterfly',
    'butterfly, swallowtail, insect, wings',
    butterflies.swallowtail,
  ),
  design(
    'bflyMorpho',
    'Morpho-style butterfly',
    'butterfly, morpho, blue, insect, wings',
    butterflies.morpho,
  ),
  design('bflyBirdwing', 'Birdwing butterfly', 'butterfly, birdwing, tropical, insect', butterflies.birdwing),
  design(
    'bflyPaintedLady',
    'Painted lady butterfly',
    'butterfly, painted lady, insect, wings',
    butterflies.paintedLady,
  ),
  design('bflyPeacock', 'Peacock butterfly', 'butterfly, peacock, eye spots, insect', butterflies.peacock),
  design(
    'bflyCabbageWhite',
    'Cabbage white butterfly',
    'butterfly, cabbage white, white, insect',
    butterflies.cabbageWhite,
  ),
  design('bflyBlue', 'Blue butterfly', 'butterfly, blue, small, insect', butterflies.blue),
  design('bflyZebra', 'Zebra longwing', 'butterfly, zebra, longwing, stripes, insect', butterflies.zebra),
  design('bflyOwl', 'Owl butterfly', 'butterfly, owl butterfly, eye spot, insect', butterflies.owl),
  design(
    'bflyGlasswing',
    'Glasswing butterfly',
    'butterfly, glasswing, clear wings, insect',
    butterflies.glasswing,
  ),
  design(
    'bflyBrimstone',
    'Brimstone butterfly',
    'butterfly, brimstone, leaf wing, insect',
    butterflies.brimstone,
  ),
  design('bflyComma', 'Comma butterfly', 'butterfly, comma, ragged wings, insect', butterflies.comma),
  design(
    'bflyFritillary',
    'Fritillary butterfly',
    'butterfly, fritillary, spotted, insect',
    butterflies.fritillary,
  ),
  design('mothLuna', 'Luna moth', 'moth, luna moth, insect, night', moths.luna),
  design('mothAtlas', 'Atlas moth', 'moth, atlas moth, giant, insect', moths.atlas),
  design('mothHawk', 'Hawk moth', 'moth, hawk moth, sphinx moth, insect', moths.hawk),
  design('mothTiger', 'Tiger moth', 'moth, tiger moth, insect, spotted', moths.tiger),
  design('mothSilk', 'Silk moth', 'moth, silk moth, insect, night', moths.silk),
  design('mothEmperor', 'Emperor moth', 'moth, emperor moth, eye spots, insect', moths.emperor),
  design(
    'bflyInFlight',
    'Monarch-style butterfly in flight',
    'butterfly, monarch, flying, insect, wings',
    butterflies.monarchInFlight,
  ),
  design(
    'bflyFlightPath',
    'Butterfly with a dashed trail',
    'butterfly, trail, flying, white, insect',
    butterflies.flightPath,
  ),
  badge('bflyMonarchBadge', 'Monarch-style butterfly badge', 'bflyMonarch', { scale: 0.72 }),
  badge('bflyPeacockHex', 'Peacock butterfly hexagon badge', 'bflyPeacock', {
    frame: 'hexagon',
    scale: 0.66,
  }),
  badge('bflyBlueBadge', 'Blue butterfly badge', 'bflyBlue', { cutOut: true, scale: 0.7 }),
  badge('mothLunaShield', 'Luna moth shield', 'mothLuna', { frame: 'shield', scale: 0.68 }),
  badge('mothHawkBadge', 'Hawk moth badge', 'mothHawk', { scale: 0.72 }),
)
