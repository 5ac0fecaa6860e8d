/*
 * Builds the Thanksgiving section by joining the lists of its sibling modules with two lists made
 * here. Most entries made here point to a drawing function in another module; the pumpkin pie is
 * drawn in place. The lists are spread into a single call, so the order of the spreads is the
 * order in which the section receives its entries.
 */
import { badge, design, disc, each, fused, k, placed, section, slot, stroke } from '../../../drawing'
import * as feast from './feast'
import * as geometric from './geometric'
import { HARVEST } from './harvest'
import { LEAVES } from './leaves'
import { MARKS } from './marks'
import { TABLE } from './table'
import { displayingTurkey, TURKEY } from './turkeys'

/**
 * The pie's rim is nine discs of radius 8 set 14 apart. Neighbours overlap by 2, so they fuse into
 * one beaded strip; a spacing above 16 would break it into loose discs.
 */
const EMBLEMS = [
  design(
    'tgTurkeyFan',
    'Tom turkey displaying',
    'turkey, tom, displaying, tail fan, thanksgiving',
    displayingTurkey,
  ),
  design('tgPie', 'Pumpkin pie', 'pumpkin pie, pie', () => [
    k`-50 2 c, -40 -20, 0 -30, 40 -20, 50 2 c`.holed(
      slot(k`-18 -4, -12 -16`, 4),
      slot(k`0 -6, 0 -20`, 4),
      slot(k`18 -4, 12 -16`, 4),
    ),
    fused(placed(disc(8, 14), k`-56 4, -42 4, -28 4, -14 4, 0 4, 14 4, 28 4, 42 4, 56 4`)),
    k`-50 16 c, 50 16 c, 38 42 c, -38 42 c`,
    each([-18, 0, 18], (x) => stroke(4.5, k`${x} -38, ${x + 5} -46, ${x - 3} -54, ${x + 3} -62`)),
  ]),
]

/**
 * The badge at the end finds its drawing through the id thxGravyBoat, so the two strings must stay
 * equal.
 */
const FEAST = [
  design(
    'thxWildTurkey',
    'Wild turkey strutting',
    'wild turkey, turkey, strutting, thanksgiving, bird, harvest',
    feast.wildTurkey,
  ),
  design(
    'thxLatticePie',
    'Pie with a lattice top',
    'pie, lattice pie, apple pie, baking, thanksgiving, dessert',
    feast.latticePie,
  ),
  design(
    'thxHayWagon',
    'Harvest hay wagon',
    'hay wagon, wagon, hay, harvest, thanksgiving, farm',
    feast.hayWagon,
  ),
  design(
    'thxGravyBoat',
    'Gravy boat on its saucer',
    'gravy boat, gravy, sauce boat, dinner, thanksgiving, table',
    feast.gravyBoat,
  ),
  design(
    'thxPumpkinLeaf',
    'Pumpkin with a leaf and tendril',
    'pumpkin, leaf, tendril, harvest, thanksgiving, autumn',
    feast.pumpkinWithLeaf,
  ),
  design(
    'thxAppleBasket',
    'Basket of apples',
    'apples, basket, harvest, fruit, thanksgiving, orchard',
    feast.basketOfApples,
  ),
  design(
    'thxCranberrySprig',
    'Cranberry sprig',
    'cranberry, berries, sprig, harvest, thanksgiving, autumn',
    feast.cranberrySprig,
  ),
  design(
    'thxGeoCornStooks',
    'Corn stooks (geometric)',
    'corn stook, corn shock, harvest, field, thanksgiving, geometric',
    geometric.cornStooks,
  ),
  design(
    'thxGeoRollingPin',
    'Rolling pin and pastry (geometric)',
    'rolling pin, pastry, baking, pie, thanksgiving, geometric',
    geometric.rollingPin,
  ),
  badge('thxGravyBoatBadge', 'Gravy boat badge', 'thxGravyBoat', { scale: 0.7 }),
]

/**
 * FEAST comes last, and its badge follows the gravy boat it refers to within that same list.
 */
export const shapes = section(...EMBLEMS, ...TURKEY, ...HARVEST, ...TABLE, ...LEAVES, ...MARKS, ...FEAST)
