/*
 * Gathers the wizard drawings into one section, each with an id, a title, search words and the
 * function that draws it. The drawings come from four sibling modules, imported as namespaces so
 * that an entry shows where its drawing is made. Each function is handed over uncalled. The last
 * entries are variants that reuse a design from higher up by its id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as brews from './brews'
import * as geometric from './geometric'
import * as things from './things'
import * as writings from './writings'

/**
 * The ids share the prefix 'wiz' and differ from one another, which matters because the variants
 * look a design up by this string. 'wizCauldronLegs' feeds both the line art and the hexagon
 * badge, and 'wizMagicMirror' feeds a line art, so renaming either means changing those entries
 * too. Redrawing brews.cauldron changes its variants as well, so look at the badge, set to a scale
 * of 0.62, after such an edit. To add a drawing, export its function from a sibling module and
 * list it here with a new id.
 */
export const shapes = section(
  design(
    'wizHatStars',
    "Wizard's hat with a star and moon",
    'wizard hat, pointed hat, star, moon, magic',
    things.hat,
  ),
  design(
    'wizSpellBookGlow',
    'Spell book open with a glow',
    'spell book, open book, glow, sparkles, magic',
    writings.spellBook,
  ),
  design(
    'wizCrystalBallStand',
    'Crystal ball on a claw stand',
    'crystal ball, claw stand, fortune, sparkle, magic',
    brews.crystalBall,
  ),
  design(
    'wizRoundFlask',
    'Round flask potion with bubbles',
    'potion, round flask, bubbles, cork, magic',
    brews.roundFlask,
  ),
  design(
    'wizPotionTrio',
    'Trio of corked potion bottles',
    'potion bottles, potions, cork, apothecary, magic',
    brews.potions,
  ),
  design(
    'wizCauldronLegs',
    'Cauldron on three legs, brew bubbling',
    'cauldron, brew, bubbles, potion, magic',
    brews.cauldron,
  ),
  design(
    'wizBroomstick',
    "Wizard's broomstick",
    'broomstick, broom, flying broom, twigs, magic',
    things.broom,
  ),
  design(
    'wizStaffCrystal',
    "Wizard's staff with a crystal",
    'wizard staff, staff, crystal, sparkles, magic',
    things.staff,
  ),
  design('wizWizard', 'Wizard with a staff', 'wizard, sorcerer, beard, robe, magic', things.wizard),
  design(
    'wizScrollSeal',
    'Scroll with a wax seal',
    'scroll, wax seal, parchment, ribbon, magic',
    writings.scroll,
  ),
  design('wizOwlBook', 'Owl on a book', 'owl, book, wise owl, learning, magic', writings.owl),
  design(
    'wizGrimoireCandle',
    'Grimoire with a candle',
    'grimoire, candle, old book, flame, magic',
    writings.grimoire,
  ),
  design(
    'wizMagicMirror',
    'Magic mirror on its stand',
    'magic mirror, mirror, ornate frame, sparkle, magic',
    things.mirror,
  ),
  design(
    'wizRuneStone',
    'Standing stone with a carved spiral',
    'standing stone, rune stone, spiral, ancient, magic',
    things.runeStone,
  ),
  design(
    'wizMoonAmulet',
    'Crescent-moon amulet on a cord',
    'amulet, crescent moon, pendant, charm, magic',
    things.amulet,
  ),
  design(
    'wizGeoHat',
    "Wizard's hat (geometric)",
    'wizard hat, pointed hat, star, geometric, magic',
    geometric.hat,
  ),
  design(
    'wizGeoPotion',
    'Potion bottle (geometric)',
    'potion, bottle, faceted, geometric, magic',
    geometric.potion,
  ),
  design(
    'wizGeoCrystals',
    'Crystal cluster (geometric)',
    'crystals, quartz, gem points, geometric, magic',
    geometric.crystals,
  ),
  design(
    'wizGeoBook',
    'Open book with a burst (geometric)',
    'open book, spell book, burst, geometric, magic',
    geometric.book,
  ),
  lineArt('wizCauldronLine', 'Cauldron on three legs (line art)', 'wizCauldronLegs'),
  lineArt('wizMagicMirrorLine', 'Magic mirror (line art)', 'wizMagicMirror'),
  badge('wizCauldronBadge', 'Bubbling cauldron hexagon badge', 'wizCauldronLegs', {
    frame: 'hexagon',
    scale: 0.62,
  }),
)
