/*
 * Gathers the mermaid drawings into one section that the library can list. Each design ties an id,
 * a title and search words to a drawing function from the neighbouring modules. The functions are
 * handed over uncalled, and they may return one piece or a list of them. Line art and badges have
 * no drawing of their own: they name the id of a design and are made from it.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as figures from './figures'
import * as geometric from './geometric'
import * as treasure from './treasure'
import { trident } from './trident'
import * as water from './water'

/**
 * The last argument of lineArt and the third of badge must match the id of a design listed above,
 * so renaming an id means changing it there too: mermDiverHelmetLine depends on mermDiverHelmet.
 * Similar names are easy to mix up. The line-art chest comes from mermChestClosed but the shield
 * from mermCuteChest, and the tail badge uses the tail in the waves, not the geometric one. A
 * badge shrinks its drawing by scale to fit the frame, and only the chest asks for a shield.
 */
export const shapes = section(
  design(
    'mermRockSitting',
    'Mermaid on a rock',
    'mermaid, mermaid on a rock, sitting, siren, sea',
    figures.onRock,
  ),
  design(
    'mermSwimming',
    'Mermaid swimming',
    'mermaid, swimming, mermaid swimming, underwater, sea',
    figures.swimming,
  ),
  design('mermDiving', 'Mermaid diving', 'mermaid, diving, mermaid diving, underwater, sea', figures.diving),
  design(
    'mermShellRaised',
    'Mermaid holding up a shell',
    'mermaid, shell, scallop, mermaid with shell, sea',
    figures.withShell,
  ),
  design('mermMerman', 'Merman with trident', 'merman, trident, sea king, triton, sea', figures.merman),
  design(
    'mermTailSplash',
    'Mermaid tail in the waves',
    'mermaid tail, tail, mermaid, waves, splash',
    water.tailInWaves,
  ),
  design(
    'mermChestClosed',
    'Treasure chest (closed)',
    'treasure chest, chest, treasure, pirate, closed',
    treasure.closedChest,
  ),
  design(
    'mermChestOpen',
    'Treasure chest (open)',
    'treasure chest, treasure, open chest, gold coins, pearls, pirate',
    treasure.openChest,
  ),
  design('mermPearlClam', 'Pearl in a clam', 'pearl, clam, oyster, shell, treasure', treasure.pearlInClam),
  design('mermSunkenShip', 'Sunken ship', 'sunken ship, shipwreck, wreck, sea floor, pirate', treasure.wreck),
  design(
    'mermBottle',
    'Message in a bottle',
    'message in a bottle, bottle, message, letter, sea',
    water.bottle,
  ),
  design(
    'mermDiverHelmet',
    "Diver's helmet",
    "diver's helmet, diving helmet, diver, brass, deep sea",
    treasure.helmet,
  ),
  design('mermBubbleColumn', 'Bubble column', 'bubbles, bubble column, underwater, air, sea', water.bubbles),
  design(
    'mermCuteGirl',
    'Mermaid girl (cute)',
    'mermaid, little mermaid girl, cute, kids, sea',
    figures.girl,
  ),
  design(
    'mermBabyTail',
    'Baby mermaid tail kicking',
    'baby mermaid, mermaid tail, cute, kids, splash',
    water.babyTail,
  ),
  design(
    'mermCuteChest',
    'Treasure chest (cute)',
    'treasure chest, cute, treasure, kids, pirate',
    treasure.cuteChest,
  ),
  design('mermGeoTrident', 'Trident', 'trident, neptune, poseidon, sea king, spear', trident),
  design(
    'mermGeoCastle',
    'Underwater castle',
    'underwater castle, castle, mermaid castle, palace, sea',
    geometric.castle,
  ),
  design(
    'mermGeoShellCrown',
    "Mermaid's shell crown",
    'crown, shell crown, mermaid crown, tiara, princess',
    geometric.crown,
  ),
  design(
    'mermGeoTail',
    'Mermaid tail (geometric)',
    'mermaid tail, geometric, low poly, logo, mermaid',
    geometric.tail,
  ),
  lineArt('mermDiverHelmetLine', "Diver's helmet (line art)", 'mermDiverHelmet'),
  lineArt('mermRockSittingLine', 'Mermaid on a rock (line art)', 'mermRockSitting'),
  lineArt('mermChestLine', 'Treasure chest (line art)', 'mermChestClosed'),
  badge('mermTailBadge', 'Mermaid tail badge', 'mermTailSplash', { scale: 0.66 }),
  badge('mermChestShield', 'Treasure chest shield', 'mermCuteChest', { frame: 'shield', scale: 0.62 }),
)
