/*
 * Gathers the pirate drawings into one section and gives them the words they are listed under. A
 * design takes an id, a title, comma-separated search words and a drawing function, which is
 * handed over uncalled. Line art and badges bring no drawing of their own: they name the id of a
 * design in the same section, with options for how it is adapted. The drawings themselves come
 * from sibling modules grouped by theme, and this module holds no geometry.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as gear from './gear'
import * as geometric from './geometric'
import * as ships from './ships'
import * as treasure from './treasure'

/**
 * Ids tie the entries together as plain strings, so renaming one means changing the entries that
 * refer to it as well: pirTreasureKey is named again by pirTreasureKeyLine, and pirIsland by
 * pirIslandBadge. The ids share the prefix pir, and a derived entry adds Line, Badge or Shield to
 * its source's id. Two modules export a chest and two export a flag, so the namespace before the
 * dot decides which drawing is used: treasure.chest has the coins, geometric.chest the straight
 * edges.
 */
export const shapes = section(
  design(
    'pirGalleon',
    'Pirate galleon under full sail',
    'galleon, pirate ship, sails, tall ship, pirates',
    ships.galleon,
  ),
  design(
    'pirJollyRoger',
    'Jolly Roger flag',
    'jolly roger, pirate flag, skull and crossbones, black flag, pirates',
    gear.flag,
  ),
  design(
    'pirTreasureMap',
    'Treasure map with an X',
    'treasure map, x marks the spot, map, adventure, pirates',
    treasure.map,
  ),
  design(
    'pirChestCoins',
    'Treasure chest spilling gold coins',
    'treasure chest, gold coins, treasure, loot, pirates',
    treasure.chest,
  ),
  design(
    'pirDoubloons',
    'Gold doubloons, a stack and a coin',
    'doubloons, gold coins, pieces of eight, treasure, pirates',
    treasure.doubloons,
  ),
  design(
    'pirDigSpot',
    'Shovel in the sand where X marks the spot',
    'shovel, buried treasure, x marks the spot, island, pirates',
    treasure.digSpot,
  ),
  design(
    'pirCutlasses',
    'Crossed cutlasses',
    'cutlass, crossed swords, sabre, swashbuckler, pirates',
    gear.cutlasses,
  ),
  design(
    'pirParrotPerch',
    "Pirate's parrot on a perch",
    'parrot, perch, macaw, ship parrot, pirates',
    gear.parrot,
  ),
  design('pirTricorn', 'Tricorn hat', 'tricorn, hat, captain, cocked hat, pirates', gear.tricorn),
  design(
    'pirBandana',
    'Knotted pirate bandana',
    'bandana, headscarf, knot, buccaneer, pirates',
    gear.bandana,
  ),
  design('pirAnchorChain', 'Anchor on a chain', 'anchor, chain, ship, nautical, pirates', gear.anchor),
  design(
    'pirBottleWave',
    'Message in a bottle afloat on a wave',
    'message in a bottle, bottle, wave, castaway, pirates',
    ships.bottle,
  ),
  design(
    'pirPegLeg',
    'Peg leg beside a cuffed boot',
    'peg leg, boot, wooden leg, buccaneer, pirates',
    gear.pegLeg,
  ),
  design(
    'pirHookHand',
    'Hook hand in a coat sleeve',
    'hook hand, hook, captain, sleeve, pirates',
    gear.hookHand,
  ),
  design(
    'pirPirate',
    'Pirate with a raised cutlass',
    'pirate, buccaneer, cutlass, tricorn, swashbuckler',
    gear.pirate,
  ),
  design(
    'pirIsland',
    'Desert island with a palm',
    'desert island, palm tree, castaway, sea, pirates',
    ships.island,
  ),
  design('pirRumBarrel', 'Rum barrel with a tap', 'rum barrel, barrel, cask, tap, pirates', gear.barrel),
  design('pirTreasureKey', 'Ornate treasure key', 'key, skeleton key, treasure, lock, pirates', treasure.key),
  design(
    'pirGeoShip',
    'Sailing ship (geometric)',
    'sailing ship, sails, voyage, geometric, pirates',
    geometric.ship,
  ),
  design(
    'pirGeoChest',
    'Treasure chest (geometric)',
    'treasure chest, loot, chest, geometric, pirates',
    geometric.chest,
  ),
  design(
    'pirGeoFlag',
    'Pirate flag with crossed sabres (geometric)',
    'pirate flag, sabres, flag, geometric, pirates',
    geometric.flag,
  ),
  design(
    'pirGeoSpyglass',
    'Extended spyglass (geometric)',
    'spyglass, telescope, lookout, geometric, pirates',
    geometric.spyglass,
  ),
  lineArt('pirTreasureKeyLine', 'Ornate treasure key (line art)', 'pirTreasureKey', { wall: 0.045 }),
  lineArt('pirRumBarrelLine', 'Rum barrel (line art)', 'pirRumBarrel'),
  lineArt('pirTreasureMapLine', 'Treasure map (line art)', 'pirTreasureMap'),
  badge('pirBottleWaveBadge', 'Message in a bottle badge', 'pirBottleWave', { scale: 0.7 }),
  badge('pirIslandBadge', 'Desert island badge', 'pirIsland', { scale: 0.7 }),
  badge('pirTricornShield', 'Tricorn hat shield badge', 'pirTricorn', { frame: 'shield', scale: 0.66 }),
)
