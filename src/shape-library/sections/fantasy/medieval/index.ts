/*
 * Gathers the medieval drawings into one section. The sibling modules supply the functions that
 * draw; each design ties such a function to an id, a title and a string of search words separated
 * by commas. The functions are handed over uncalled, so nothing is drawn by this list itself. Line
 * art and badges have no function of their own: they name the id of a design listed above them and
 * are derived from it. Some of the siblings also share outlines with each other, as weapons does
 * with shields and shields with knights, and those constants are not listed here.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as castles from './castles'
import * as geometric from './geometric'
import * as helmets from './helmets'
import * as knights from './knights'
import * as regalia from './regalia'
import * as shields from './shields'
import * as weapons from './weapons'

/**
 * The ids are plain strings, and the entries at the end repeat them, so renaming a design means
 * changing its derived entries too: 'medKeep' is named again by 'medKeepBadge', and 'medGoblet' by
 * 'medGobletLine'. A design's subject doesn't always tell which module draws it: the trebuchet and
 * the wall torch are in castles, the lion in knights, the swords with a shield in shields, and the
 * chessmen in regalia. A function may return a single piece or an array of them, and both kinds
 * are registered in the same way. Of the two badges, one asks for a shield frame and the other
 * gives only a scale.
 */
export const shapes = section(
  design(
    'medGreatHelm',
    "Knight's great helm",
    'great helm, helmet, knight, armour, medieval',
    helmets.greatHelm,
  ),
  design(
    'medBascinet',
    'Visored bascinet with a plume',
    'bascinet, visor, helmet, plume, knight',
    helmets.bascinet,
  ),
  design(
    'medNasalHelm',
    'Norman nasal helm',
    'nasal helm, norman, helmet, viking, medieval',
    helmets.nasalHelm,
  ),
  design(
    'medHeaterShield',
    'Heater shield with a chevron and roundels',
    'heater shield, heraldry, chevron, knight, medieval',
    shields.heaterShield,
  ),
  design(
    'medRoundShield',
    'Round plank shield with a spear',
    'round shield, spear, viking, warrior, medieval',
    shields.roundShield,
  ),
  design('medLongsword', 'Longsword', 'longsword, sword, blade, knight, medieval', weapons.longsword),
  design(
    'medSwordsShield',
    'Crossed swords behind a heater shield',
    'crossed swords, shield, heraldry, knight, medieval',
    shields.swordsAndShield,
  ),
  design(
    'medSwordStone',
    'Sword in the stone',
    'sword in the stone, sword, legend, king, medieval',
    weapons.swordInStone,
  ),
  design(
    'medLancePennon',
    'Jousting lance with a pennon',
    'lance, pennon, jousting, tournament, knight',
    weapons.lance,
  ),
  design('medMace', 'Spiked mace', 'mace, morning star, weapon, knight, medieval', weapons.spikedMace),
  design(
    'medBattleAxe',
    'Double-bitted battle axe',
    'battle axe, axe, double bit, warrior, medieval',
    weapons.battleAxe,
  ),
  design(
    'medBowQuiver',
    'Longbow and quiver of arrows',
    'longbow, bow, quiver, arrows, archer',
    weapons.bowAndQuiver,
  ),
  design(
    'medWallTorch',
    'Burning torch in a wall sconce',
    'torch, sconce, flame, castle, medieval',
    castles.wallTorch,
  ),
  design(
    'medSceptreOrb',
    'Sceptre and orb',
    'sceptre, orb, regalia, royal, coronation',
    regalia.sceptreAndOrb,
  ),
  design(
    'medKeep',
    'Castle keep and curtain wall',
    'castle, keep, curtain wall, fortress, medieval',
    castles.keep,
  ),
  design(
    'medGatehouse',
    'Gatehouse with portcullis and drawbridge',
    'gatehouse, portcullis, drawbridge, castle, medieval',
    castles.gatehouse,
  ),
  design(
    'medTowerBanner',
    'Round tower flying a long banner',
    'tower, banner, turret, castle, medieval',
    castles.towerAndBanner,
  ),
  design(
    'medKnightHorse',
    'Knight on horseback with a lance',
    'knight, horseback, lance, caparison, tournament',
    knights.mounted,
  ),
  design('medGauntlet', 'Plate gauntlet', 'gauntlet, armour, glove, knight, medieval', knights.gauntlet),
  design(
    'medArmourSuit',
    'Suit of armour standing',
    'suit of armour, armor, plate armour, knight, medieval',
    knights.suitOfArmour,
  ),
  design(
    'medLionRampant',
    'Heraldic lion rampant',
    'lion rampant, heraldry, lion, coat of arms, medieval',
    knights.lionRampant,
  ),
  design('medGoblet', 'Jewelled goblet', 'goblet, chalice, feast, royal, medieval', regalia.goblet),
  design(
    'medTrebuchet',
    'Trebuchet',
    'trebuchet, siege engine, catapult, castle, medieval',
    castles.trebuchet,
  ),
  design('medChessRook', 'Chess rook', 'rook, castle, chess, chess piece, game', regalia.rook),
  design('medChessKing', 'Chess king', 'king, chess, chess piece, checkmate, game', regalia.king),
  design('medChessQueen', 'Chess queen', 'queen, chess, chess piece, coronet, game', regalia.queen),
  design('medChessBishop', 'Chess bishop', 'bishop, chess, chess piece, mitre, game', regalia.bishop),
  design('medGeoHelm', "Knight's helm (geometric)", 'helm, knight, armour, geometric, logo', geometric.helm),
  design(
    'medGeoTower',
    'Battlemented tower (geometric)',
    'tower, battlements, castle, geometric, logo',
    geometric.tower,
  ),
  design(
    'medGeoSwords',
    'Crossed swords (geometric)',
    'crossed swords, swords, battle, geometric, logo',
    geometric.swords,
  ),
  design(
    'medGeoCirclet',
    'Jewelled circlet (geometric)',
    'circlet, diadem, princess, geometric, jewels',
    geometric.circlet,
  ),
  lineArt('medGobletLine', 'Jewelled goblet (line art)', 'medGoblet'),
  lineArt('medChessRookLine', 'Chess rook (line art)', 'medChessRook'),
  badge('medGreatHelmShield', "Knight's great helm shield badge", 'medGreatHelm', {
    frame: 'shield',
    scale: 0.62,
  }),
  badge('medKeepBadge', 'Castle keep badge', 'medKeep', { scale: 0.7 }),
)
