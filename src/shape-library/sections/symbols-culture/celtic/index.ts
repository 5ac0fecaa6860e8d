// Knotwork: knots, plaits and spirals, what is made of them, and knots of straight bands.
import { badge, design, lineArt, section } from '../../../drawing'
import * as angular from './angular'
import * as knots from './knots'
import * as spirals from './spirals'

/**
 * Five names, among them shieldKnot and plaitStrip, exist in both the knots and the angular
 * module, so the module prefix decides which version is drawn. Swapping it still compiles but
 * shows the wrong knot under that title. The angular ones carry Geo in their ids. The line art and
 * badges at the end are tied to their design by its id as a string, and their own ids need not
 * follow it: cltSolomonShield is made from cltSolomonKnot. The double spiral's line art sets a
 * wall of 0.045, while the triskele's leaves it at the default.
 */
export const shapes = section(
  design('cltShieldKnot', 'Celtic shield knot', 'shield knot, celtic, knot, protection', knots.shieldKnot),
  design('cltSquarePanel', 'Square knot panel', 'knot panel, square, celtic, knotwork', knots.squarePanel),
  design('cltSolomonKnot', "Solomon's knot", 'solomon, two loops, linked, celtic, knot', knots.solomonKnot),
  design('cltCinquefoil', 'Five-lobed knot', 'cinquefoil, five, celtic, knot', knots.cinquefoil),
  design('cltRosette', 'Four-lobed woven rosette', 'rosette, four, woven, celtic, knot', knots.rosette),
  design(
    'cltCircleKnot',
    'Five lobes woven through a circle',
    'circle, five, woven, celtic, knot',
    knots.circleKnot,
  ),
  design('cltSevenLobed', 'Seven-lobed knot', 'seven, ring, celtic, knot', knots.sevenLobed),
  design('cltEternityKnot', 'Eternity knot', 'eternity, infinity, circle, celtic, knot', knots.eternityKnot),
  design('cltPlaitRing', 'Plaited ring', 'plait, braid, ring, wreath, celtic', knots.plaitRing),
  design('cltLoopCross', 'Ringed cross of knot loops', 'cross, ring, celtic cross, knot', knots.loopCross),
  design('cltDaraKnot', 'Dara knot', 'dara, oak, strength, celtic, knot', knots.daraKnot),
  design('cltPlaitStrip', 'Plait strip', 'plait, braid, border, strip, celtic', knots.plaitStrip),
  design(
    'cltBrokenPlaitStrip',
    'Broken plait strip',
    'plait, border, strip, celtic, knotwork',
    knots.brokenPlaitStrip,
  ),
  design('cltLoveKnot', 'Two interlaced hearts', 'love knot, hearts, interlaced, celtic', knots.loveKnot),
  design(
    'cltTrumpetTriskele',
    'Trumpet triskele',
    'triskele, triskelion, spiral, three, celtic',
    spirals.trumpetTriskele,
  ),
  design(
    'cltDoubleSpiral',
    'Celtic double spiral',
    'double spiral, spiral, scroll, celtic',
    spirals.doubleSpiral,
  ),
  design('cltHeartKnot', 'Heart-shaped knot', 'heart, trefoil, love, celtic, knot', knots.heartKnot),
  design('cltTwistStrip', 'Twisted cord strip', 'twist, cord, rope, border, celtic', knots.twistStrip),
  design(
    'cltSerpentKnot',
    'Serpent tied in a knot',
    'serpent, snake, trefoil, celtic, knot',
    spirals.serpentKnot,
  ),
  design(
    'cltTriskeleRing',
    'Triskele in a ring',
    'triskele, triple spiral, ring, celtic',
    spirals.triskeleRing,
  ),
  design(
    'cltBirdsKnot',
    'Two birds with interlaced necks',
    'birds, cranes, interlaced, celtic, knot',
    spirals.birdsKnot,
  ),
  design('cltTreeOfLife', 'Tree of life', 'tree of life, branches, roots, ring, celtic', spirals.treeOfLife),
  design(
    'cltBrooch',
    'Penannular brooch with its pin',
    'brooch, penannular, pin, jewellery, celtic',
    spirals.brooch,
  ),
  design('cltTorc', 'Torc', 'torc, neck ring, jewellery, celtic', spirals.torc),
  design(
    'cltGeoShieldKnot',
    'Angular shield knot',
    'shield knot, angular, celtic, geometric',
    angular.shieldKnot,
  ),
  design(
    'cltGeoSquarePanel',
    'Angular knot panel',
    'knot panel, angular, celtic, geometric',
    angular.squarePanel,
  ),
  design(
    'cltGeoStarKnot',
    'Angular woven seven-point star knot',
    'star, woven, celtic, angular',
    angular.starKnot,
  ),
  design('cltGeoPlaitStrip', 'Angular plait strip', 'plait, angular, celtic, strip', angular.plaitStrip),
  design('cltGeoLoopCross', 'Angular cross of knot loops', 'cross, angular, celtic, knot', angular.loopCross),
  design('cltGeoSolomon', "Angular Solomon's knot", 'solomon, angular, celtic, knot', angular.solomonKnot),
  lineArt('cltTrumpetTriskeleLine', 'Trumpet triskele (line art)', 'cltTrumpetTriskele'),
  badge('cltTrumpetTriskeleBadge', 'Trumpet triskele hexagon badge', 'cltTrumpetTriskele', {
    frame: 'hexagon',
    scale: 0.62,
  }),
  lineArt('cltDoubleSpiralLine', 'Celtic double spiral (line art)', 'cltDoubleSpiral', { wall: 0.045 }),
  badge('cltShieldKnotBadge', 'Celtic shield knot badge', 'cltShieldKnot', { scale: 0.58 }),
  badge('cltSolomonShield', "Solomon's knot shield badge", 'cltSolomonKnot', { frame: 'shield', scale: 0.6 }),
)
