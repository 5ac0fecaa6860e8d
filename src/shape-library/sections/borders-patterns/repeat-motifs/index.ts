/*
 * Builds the list of repeat motifs, the counterpart of the lace list and of the same make. Each
 * design joins an id, a title and search words to a drawing function from the ornaments, plants or
 * tiles module. Nothing is drawn here: the functions are passed on as they are, and section
 * gathers the entries into shapes. The badges come last and reuse two of the designs through their
 * ids.
 */
import { badge, design, section } from '../../../drawing'
import {
  arabesque,
  celticSquare,
  damask,
  florentineLily,
  heartOfScrolls,
  lotusPalmette,
  ogeeTile,
  paisley,
  quatrefoilTile,
  scallopShell,
  seigaiha,
} from './ornaments'
import { cloverCross, ditsySprig, leafSprig, pomegranate, toileSprig, tulipMotif } from './plants'
import { diamondLattice, hexagonFloret, moroccanStar, starTile, steppedDiamond, trellisCross } from './tiles'

/**
 * Ids begin with rpm, and the search words of each design include motif, so that one word finds
 * them all. Id and function often differ in name: rpmFleur draws florentineLily and rpmClover
 * draws cloverCross. The badges refer to the id, not to the function, so a function can be renamed
 * without touching them, but rpmFleur and rpmLotus must keep matching their designs.
 */
export const shapes = section(
  design('rpmDamask', 'Damask motif', 'damask, medallion, wallpaper, repeat, motif', damask),
  design('rpmFleur', 'Florentine fleur', 'fleur, giglio, florentine, lily, motif', florentineLily),
  design('rpmToileSprig', 'Toile sprig', 'toile, sprig, rosebud, leaves, motif', toileSprig),
  design('rpmDitsy', 'Ditsy flower sprig', 'ditsy, flowers, sprig, calico, print, motif', ditsySprig),
  design('rpmPaisley', 'Paisley motif', 'paisley, boteh, teardrop, motif', paisley),
  design('rpmOgee', 'Ogee tile with fleuron', 'ogee, onion arch, fleuron, tile, motif', ogeeTile),
  design('rpmQuatrefoilTile', 'Quatrefoil tile', 'quatrefoil, tile, gothic, motif', quatrefoilTile),
  design(
    'rpmPomegranate',
    'Pomegranate motif',
    'pomegranate, fruit, renaissance, textile, motif',
    pomegranate,
  ),
  design('rpmLeafSprig', 'Leaf sprig motif', 'leaf, sprig, leaves, motif', leafSprig),
  design('rpmHeartScroll', 'Heart of scrolls', 'heart, scroll, filigree, motif', heartOfScrolls),
  design('rpmShell', 'Scallop shell motif', 'scallop shell, shell, rococo, motif', scallopShell),
  design('rpmSeigaiha', 'Seigaiha wave', 'seigaiha, wave, japanese, scales, motif', seigaiha),
  design('rpmArabesque', 'Arabesque knot', 'arabesque, interlace, knot, motif', arabesque),
  design('rpmLotus', 'Lotus palmette', 'lotus, palmette, egyptian, motif', lotusPalmette),
  design('rpmClover', 'Clover cross motif', 'clover, four leaf, shamrock, motif', cloverCross),
  design('rpmCelticSquare', 'Celtic square knot', 'celtic, knot, interlace, knotwork, motif', celticSquare),
  design('rpmTulip', 'Tulip motif', 'tulip, folk, flower, motif', tulipMotif),
  design('rpmMoroccan', 'Moroccan star tile', 'moroccan, eight point star, tile, motif', moroccanStar),
  design('rpmStarTile', 'Star tile', 'star, tile, four point star, motif', starTile),
  design('rpmTrellisCross', 'Trellis cross', 'cross, trellis, greek cross, motif', trellisCross),
  design('rpmHexFloret', 'Hexagon floret', 'hexagon, floret, tile, motif', hexagonFloret),
  design(
    'rpmDiamondLattice',
    'Diamond lattice tile',
    'diamond, lattice, lozenge, tile, motif',
    diamondLattice,
  ),
  design('rpmSteppedDiamond', 'Stepped diamond', 'aztec, stepped, diamond, tribal, motif', steppedDiamond),
  badge('rpmFleurBadge', 'Florentine fleur badge', 'rpmFleur', { cutOut: true }),
  badge('rpmLotusBadge', 'Lotus palmette badge', 'rpmLotus', { frame: 'square', cutOut: true, scale: 0.68 }),
)
