/*
 * Gathers the drawings of this folder into one section of the shape library. Each design ties an
 * id, a title and a comma-separated string of search words to a drawing function, which is passed
 * by reference and not called here. Line art and badges carry no drawing of their own: they name
 * the id of a design in the same list and are derived from it. The modules are imported as
 * namespaces because their exports share names; beasts and geometric both have a phoenix.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as beasts from './beasts'
import * as geometric from './geometric'
import * as heads from './heads'
import * as poses from './poses'
import * as serpents from './serpents'
import * as young from './young'

/**
 * Ids must be unique, and those of designs serve as references too: renaming 'drgHatchling' means
 * changing its line art and its shield badge as well. The derived entries stand at the end, after
 * the designs they point to, and a new one should keep to that order. A badge's scale sets the
 * size of the drawing for its frame, between 0.66 and 0.7 here; the frame is named just for the
 * shield and the hexagon, the other badges leave it to the default. To add a drawing, export a
 * function without required arguments from one of the modules and list it here with a new id.
 */
export const shapes = section(
  design(
    'drgFlying',
    'Dragon in flight, wings raised',
    'dragon, flying dragon, wings, fantasy, mythical',
    poses.flying,
  ),
  design(
    'drgSitting',
    'Dragon sitting with folded wings',
    'dragon, sitting dragon, folded wings, fantasy, mythical',
    poses.sitting,
  ),
  design(
    'drgHoard',
    'Dragon coiled round its hoard',
    'dragon, hoard, treasure, gold coins, fantasy',
    poses.hoard,
  ),
  design(
    'drgRearing',
    'Dragon rearing and roaring',
    'dragon, rearing, roaring, fantasy, mythical',
    poses.rearing,
  ),
  design(
    'drgHeadProfile',
    'Dragon head in profile with a spined neck',
    'dragon head, dragon, horns, profile, fantasy',
    heads.profile,
  ),
  design(
    'drgHatchling',
    'Baby dragon hatching from its egg',
    'baby dragon, hatchling, egg, cute, fantasy',
    young.hatchling,
  ),
  design(
    'drgEggNest',
    'Dragon egg in a nest of stones',
    'dragon egg, egg, scales, nest, fantasy',
    young.eggInNest,
  ),
  design('drgWing', 'Dragon wing', 'dragon wing, wing, bat wing, fantasy, mythical', heads.wing),
  design('drgPhoenix', 'Phoenix rising', 'phoenix, firebird, rising, flames, mythical', beasts.phoenix),
  design(
    'drgGriffin',
    'Griffin walking, wing raised',
    'griffin, gryphon, eagle, lion, mythical',
    beasts.griffin,
  ),
  design(
    'drgPegasus',
    'Pegasus in flight',
    'pegasus, winged horse, flying horse, wings, mythical',
    beasts.pegasus,
  ),
  design(
    'drgKraken',
    "Kraken's arms from the waves",
    'kraken, tentacles, sea monster, waves, mythical',
    serpents.kraken,
  ),
  design(
    'drgSeaSerpent',
    'Sea serpent coiling through the waves',
    'sea serpent, sea monster, coils, waves, mythical',
    serpents.seaSerpent,
  ),
  design('drgWyvern', 'Wyvern perched on a crag', 'wyvern, dragon, two legs, crag, fantasy', beasts.wyvern),
  design(
    'drgCockatrice',
    'Cockatrice with bat wings',
    'cockatrice, rooster, serpent tail, basilisk, mythical',
    beasts.cockatrice,
  ),
  design(
    'drgManticore',
    'Manticore with a scorpion tail',
    'manticore, lion, scorpion tail, wings, mythical',
    beasts.manticore,
  ),
  design('drgHydra', 'Three-headed hydra', 'hydra, three heads, serpent, monster, mythical', serpents.hydra),
  design(
    'drgCentaurBow',
    'Centaur drawing a bow',
    'centaur, archer, bow and arrow, horse, mythical',
    beasts.centaur,
  ),
  design(
    'drgFireBreath',
    'Dragon breathing fire',
    'dragon, fire breathing, flames, dragon head, fantasy',
    heads.breathingFire,
  ),
  design(
    'drgSoaring',
    'Dragon soaring, seen from below',
    'dragon, soaring, wings spread, heraldic, fantasy',
    poses.soaring,
  ),
  design(
    'drgProwling',
    'Dragon prowling, head low',
    'dragon, prowling, four legs, wings, fantasy',
    poses.prowling,
  ),
  design(
    'drgBasilisk',
    'Basilisk, the crowned serpent',
    'basilisk, serpent king, snake, crowned, mythical',
    serpents.basilisk,
  ),
  design(
    'drgSeaDragon',
    'Sea dragon swimming',
    'sea dragon, wingless dragon, fins, ocean, fantasy',
    serpents.seaDragon,
  ),
  design(
    'drgHippogriff',
    'Hippogriff rearing',
    'hippogriff, eagle, horse, wings, mythical',
    beasts.hippogriff,
  ),
  design(
    'drgBabySitting',
    'Baby dragon sitting (cute)',
    'baby dragon, cute, little dragon, nursery, fantasy',
    young.baby,
  ),
  design(
    'drgOuroboros',
    'Dragon biting its tail in a ring',
    'ouroboros, dragon ring, circle, serpent, mythical',
    serpents.ouroboros,
  ),
  design(
    'drgGeoScales',
    'Dragon scales (geometric)',
    'dragon scales, scales, pattern, geometric, fantasy',
    geometric.scales,
  ),
  design(
    'drgGeoEgg',
    'Low-poly dragon egg (geometric)',
    'dragon egg, low poly, faceted, geometric, fantasy',
    geometric.egg,
  ),
  design(
    'drgGeoClawMarks',
    'Dragon claw marks (geometric)',
    'claw marks, scratch, slash, geometric, fantasy',
    geometric.clawMarks,
  ),
  design(
    'drgGeoPhoenix',
    'Phoenix (geometric)',
    'phoenix, firebird, angular, geometric, mythical',
    geometric.phoenix,
  ),
  design(
    'drgGeoHead',
    'Dragon head, open jaws (geometric)',
    'dragon head, angular, jaws, geometric, fantasy',
    geometric.head,
  ),
  design(
    'drgGeoEye',
    'Dragon eye with a slit pupil (geometric)',
    'dragon eye, slit pupil, eye, geometric, fantasy',
    geometric.eye,
  ),
  design(
    'drgGeoWings',
    'Pair of dragon wings (geometric)',
    'dragon wings, wings, bat wings, geometric, fantasy',
    geometric.wings,
  ),
  lineArt('drgHatchlingLine', 'Baby dragon hatching (line art)', 'drgHatchling'),
  lineArt('drgBabySittingLine', 'Baby dragon sitting (line art)', 'drgBabySitting'),
  badge('drgHeadBadge', 'Dragon head badge', 'drgHeadProfile', { scale: 0.7 }),
  badge('drgSittingBadge', 'Sitting dragon badge', 'drgSitting', { scale: 0.68 }),
  badge('drgBabyBadge', 'Baby dragon badge', 'drgBabySitting', { scale: 0.7 }),
  badge('drgHatchlingShield', 'Hatching dragon shield badge', 'drgHatchling', {
    frame: 'shield',
    scale: 0.66,
  }),
  badge('drgSoaringBadge', 'Soaring dragon hexagon badge', 'drgSoaring', { frame: 'hexagon', scale: 0.66 }),
)
