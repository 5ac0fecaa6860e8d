/*
 * Registers the sea mammals drawn in the three neighbouring modules as one section of the library.
 * Each design ties an id to a title, a comma-separated list of search words and the function that
 * draws it. The functions are handed over uncalled, so listing a shape here does not itself draw
 * it. The last two entries have no drawing function of their own: they name an id from the same
 * list, from which a line-art and a badge variant are derived.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as dolphins from './dolphins'
import * as seals from './seals'
import * as whales from './whales'

/**
 * An id is the link between entries, and it is a plain string: renaming whlBeluga or whlBabyWhale
 * means changing the last two entries as well, and the compiler need not notice if one is
 * forgotten. All ids here share the prefix whl, while the drawing functions have names of their
 * own, so whlSealSwim is drawn by seals.peeking. A drawing function may return one piece or
 * several; both kinds are listed in the same way.
 */
export const shapes = section(
  design(
    'whlHumpback',
    'Humpback whale swimming',
    'humpback whale, humpback, whale, ocean, marine',
    whales.humpback,
  ),
  design(
    'whlHumpbackBreach',
    'Humpback breaching',
    'humpback whale, breaching, whale, splash, ocean',
    whales.breaching,
  ),
  design('whlOrcaLeap', 'Orca leaping', 'orca, killer whale, leaping, whale, ocean', whales.orca),
  design('whlSpermWhale', 'Sperm whale', 'sperm whale, whale, cachalot, ocean, marine', whales.spermWhale),
  design(
    'whlBlueWhale',
    'Blue whale spouting',
    'blue whale, whale, spout, spouting, ocean',
    whales.blueWhale,
  ),
  design('whlBeluga', 'Beluga whale', 'beluga, white whale, whale, arctic, ocean', whales.beluga),
  design('whlNarwhal', 'Narwhal', 'narwhal, tusk, whale, arctic, unicorn of the sea', whales.narwhal),
  design(
    'whlMotherCalf',
    'Whale mother and calf',
    'whale mother and calf, right whale, whale, baby whale, family',
    whales.motherAndCalf,
  ),
  design(
    'whlFlukeDive',
    'Whale diving, flukes up',
    'whale tail, diving whale, flukes, whale, ocean',
    whales.divingFlukes,
  ),
  design(
    'whlBottlenoseLeap',
    'Bottlenose dolphin leaping',
    'bottlenose dolphin, dolphin, leaping, jumping, ocean',
    dolphins.leaping,
  ),
  design(
    'whlDolphinPair',
    'Dolphin pair leaping',
    'dolphin pair, dolphins, love, couple, ocean',
    dolphins.pair,
  ),
  design('whlDolphinWave', 'Dolphin over a wave', 'dolphin, wave, surf, jumping, ocean', dolphins.overWave),
  design('whlManatee', 'Manatee', 'manatee, sea cow, gentle, ocean, marine', dolphins.manatee),
  design('whlDugong', 'Dugong', 'dugong, sea cow, seagrass, ocean, marine', dolphins.dugong),
  design(
    'whlHarbourSeal',
    'Harbour seal on a rock',
    'harbour seal, seal, rock, coast, marine',
    seals.harbourSeal,
  ),
  design(
    'whlSeaLionBall',
    'Sea lion with a ball',
    'sea lion, ball, balancing, circus, marine',
    seals.seaLion,
  ),
  design(
    'whlElephantSeal',
    'Elephant seal',
    'elephant seal, seal, bull, roaring, marine',
    seals.elephantSeal,
  ),
  design(
    'whlLeopardSeal',
    'Leopard seal',
    'leopard seal, seal, antarctic, spotted, marine',
    seals.leopardSeal,
  ),
  design('whlSealSwim', 'Seal in the water', 'seal, swimming, peeking, water, marine', seals.peeking),
  design('whlBabyWhale', 'Baby whale', 'baby whale, whale, cute, kids, ocean', whales.babyWhale),
  design('whlCuteDolphin', 'Little dolphin', 'dolphin, cute, little dolphin, kids, ocean', dolphins.little),
  design('whlSeaLionPup', 'Sea lion pup', 'sea lion pup, seal pup, cute, kids, baby', seals.pup),
  design(
    'whlGeoOrca',
    'Orca (geometric)',
    'orca, killer whale, geometric, low poly, logo',
    whales.geometricOrca,
  ),
  design(
    'whlGeoNarwhal',
    'Narwhal (geometric)',
    'narwhal, tusk, geometric, low poly, logo',
    whales.geometricNarwhal,
  ),
  design(
    'whlGeoDolphin',
    'Dolphin (geometric)',
    'dolphin, leaping, geometric, low poly, logo',
    dolphins.geometricDolphin,
  ),
  design(
    'whlGeoSeaLion',
    'Sea lion with a ball (geometric)',
    'sea lion, ball, geometric, low poly, circus',
    seals.geometricSeaLion,
  ),
  lineArt('whlBelugaLine', 'Beluga whale (line art)', 'whlBeluga'),
  badge('whlBabyWhaleBadge', 'Baby whale badge', 'whlBabyWhale', { scale: 0.66 }),
)
