/*
 * Collects the St Patrick's Day shapes into one exported section. Each design entry ties an id, a
 * title and a comma-separated word list to a drawing function from one of four sibling modules,
 * and hands that function over uncalled, so nothing is drawn in these lines. The closing line-art
 * and badge entries carry no drawing function. They name another entry by its id instead, so the
 * ids act as keys between entries as well as labels.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as celtic from './celtic'
import * as geometric from './geometric'
import * as leprechaun from './leprechaun'
import * as shamrocks from './shamrocks'

/**
 * The ids stpTriskele, stpPotOfGold, stpFourLeaf and stpCelticCross are repeated as plain strings
 * in the last four entries, so renaming one of those designs means changing its line-art or badge
 * entry too. Each source stands above the entry that names it; keep that order when adding more.
 * The sibling module does not always follow from the subject: the horseshoe and the shillelagh
 * come from shamrocks, the tankard from leprechaun. Only the triskele sets its own wall, and only
 * the cross badge asks for a shield frame.
 */
export const shapes = section(
  design(
    'stpShamrock',
    'Shamrock on a curling stem',
    "shamrock, three-leaf, clover, st patrick's day, irish",
    shamrocks.shamrockStem,
  ),
  design(
    'stpFourLeaf',
    'Lucky four-leaf clover',
    "four-leaf clover, lucky, clover, luck, st patrick's day",
    shamrocks.fourLeaf,
  ),
  design(
    'stpShamrockSprig',
    'Shamrock sprig (three stems)',
    "shamrock, sprig, bunch, clover, st patrick's day",
    shamrocks.shamrockSprig,
  ),
  design(
    'stpLeprechaunHat',
    'Leprechaun hat with buckle',
    "leprechaun hat, hat, buckle, shamrock, st patrick's day",
    leprechaun.leprechaunHat,
  ),
  design(
    'stpPotOfGold',
    'Pot of gold',
    "pot of gold, gold coins, cauldron, leprechaun, st patrick's day",
    leprechaun.potOfGold,
  ),
  design(
    'stpRainbowPot',
    'Rainbow into a pot of gold',
    "rainbow, pot of gold, cloud, luck, st patrick's day",
    leprechaun.rainbowPot,
  ),
  design(
    'stpCelticHarp',
    'Celtic harp',
    "harp, celtic harp, irish harp, music, st patrick's day",
    celtic.celticHarp,
  ),
  design(
    'stpHorseshoe',
    'Horseshoe and shamrock',
    "horseshoe, lucky, shamrock, luck, st patrick's day",
    shamrocks.horseshoe,
  ),
  design(
    'stpShillelagh',
    'Shillelagh with a bow',
    "shillelagh, blackthorn, walking stick, irish, st patrick's day",
    shamrocks.shillelagh,
  ),
  design(
    'stpTankard',
    'Tankard with a shamrock',
    "tankard, pint, mug, shamrock, st patrick's day",
    leprechaun.tankard,
  ),
  design(
    'stpBuckledShoes',
    'Pair of buckled shoes',
    "buckled shoes, leprechaun, shoes, buckle, st patrick's day",
    leprechaun.buckledShoes,
  ),
  design(
    'stpGoldCoins',
    'Gold coins and a shamrock',
    "gold coins, coins, shamrock, luck, st patrick's day",
    leprechaun.goldCoins,
  ),
  design('stpTriskele', 'Celtic triskele', 'triskele, triple spiral, celtic, spiral, irish', celtic.triskele),
  design(
    'stpTrinityKnot',
    'Celtic trinity knot',
    'trinity knot, triquetra, celtic knot, knot, irish',
    celtic.trinityKnot,
  ),
  design(
    'stpCelticCross',
    'Celtic high cross on its plinth',
    'celtic cross, high cross, ringed cross, celtic, irish',
    celtic.celticCross,
  ),
  design(
    'stpBodhran',
    'Bodhran and tipper',
    "bodhran, frame drum, tipper, irish music, st patrick's day",
    celtic.bodhran,
  ),
  design(
    'stpGeoShamrock',
    'Faceted shamrock',
    "shamrock, faceted, geometric, clover, st patrick's day",
    geometric.geoShamrock,
  ),
  design(
    'stpGeoCelticCross',
    'Faceted Celtic cross',
    'celtic cross, faceted, geometric, ringed cross, irish',
    geometric.geoCelticCross,
  ),
  design(
    'stpGeoHat',
    'Faceted leprechaun hat',
    "leprechaun hat, faceted, geometric, buckle, st patrick's day",
    geometric.geoHat,
  ),
  design(
    'stpGeoRainbow',
    'Faceted rainbow on clouds',
    "rainbow, clouds, faceted, geometric, st patrick's day",
    geometric.geoRainbow,
  ),
  design('stpGeoHarp', 'Faceted harp', 'harp, faceted, geometric, music, irish', geometric.geoHarp),
  lineArt('stpTriskeleLine', 'Triskele (line art)', 'stpTriskele', { wall: 0.045 }),
  lineArt('stpPotOfGoldLine', 'Pot of gold (line art)', 'stpPotOfGold'),
  badge('stpFourLeafBadge', 'Four-leaf clover badge', 'stpFourLeaf', { scale: 0.62 }),
  badge('stpCrossBadge', 'Celtic cross shield badge', 'stpCelticCross', { frame: 'shield', scale: 0.62 }),
)
