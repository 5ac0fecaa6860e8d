/*
 * Gathers the autumn drawings into one section and exports it as `shapes`. Some groups arrive as
 * finished lists of entries, while the scenes arrive as plain drawing functions and get their id,
 * title and words here. The line art and badge entries have no drawing of their own and name
 * another entry by its id. All the lists are finally spread into a single call that builds the
 * section.
 */
import { badge, design, figure, half, lineArt, section } from '../../../drawing'
import { acorn } from '../../../kits/harvest'
import * as cosy from './cosy'
import * as fields from './fields'
import * as geometric from './geometric'
import { HARVEST } from './harvest'
import { LEAVES, veinedLeaf } from './leaves'
import { MARKS } from './marks'
import { NUTS } from './nuts'
import * as wildlife from './wildlife'
import { WOOD } from './woods'

/**
 * The bare `acorn` here is the one from the kit; the angular one is reached as `geometric.acorn`.
 * The leaf is turned only after its veins are cut, so the vein heights -14, 4 and 20 are measured
 * on the upright leaf.
 */
const EMBLEMS = [
  design('autumnLeaf', 'Leaf', 'leaf, autumn leaf', () =>
    veinedLeaf(half`0 -56 c, 12 -36, 32 -16, 38 8, 28 28, 4 35 c, 4 60 c, 0 60`, [-14, 4, 20]).turned(20),
  ),
  figure('autumnAcorn', 'Acorn', () => acorn()),
]

/**
 * The drawing functions are handed over without being called, so adding parentheses would pass
 * pieces where a function is expected. The last three entries refer to 'atmGeoPumpkin',
 * 'atmBarnOwl' and 'atmHarvestMoon' as strings, so a renamed id has to be changed there too, and
 * an import check won't catch it.
 */
const SCENES = [
  design(
    'atmSquirrelBurying',
    'Squirrel burying an acorn',
    'squirrel, acorn, burying, red squirrel, autumn, woodland',
    wildlife.squirrelBurying,
  ),
  design(
    'atmFoxLeaves',
    'Fox lying in fallen leaves',
    'fox, red fox, fallen leaves, lying down, autumn, woodland',
    wildlife.foxInLeaves,
  ),
  design(
    'atmBarnOwl',
    'Barn owl on a fence post',
    'barn owl, owl, fence post, night, autumn, bird',
    wildlife.owlOnPost,
  ),
  design(
    'atmMapleSprig',
    'Red maple sprig',
    'maple, maple leaves, sprig, red leaves, autumn, fall',
    fields.mapleSprig,
  ),
  design(
    'atmRakeLeaves',
    'Rake and a leaf pile',
    'rake, leaf pile, raking leaves, garden, autumn, fall',
    fields.rakeAndLeaves,
  ),
  design(
    'atmBarrowPumpkins',
    'Wheelbarrow of pumpkins',
    'wheelbarrow, pumpkins, harvest, garden, autumn, halloween',
    fields.barrowOfPumpkins,
  ),
  design(
    'atmCornStooks',
    'Corn stooks in a field',
    'corn stooks, sheaves, harvest, field, autumn, farm',
    fields.cornStooks,
  ),
  design(
    'atmDeerGrazing',
    'Deer grazing',
    'deer, doe, grazing, wildlife, autumn, woodland',
    wildlife.deerGrazing,
  ),
  design(
    'atmTeaLeaf',
    'Cup of tea with an autumn leaf',
    'cup of tea, teacup, tea, maple leaf, autumn, cosy',
    cosy.teaWithLeaf,
  ),
  design(
    'atmScarfBranch',
    'Knitted scarf on a branch',
    'scarf, knitted scarf, branch, cosy, autumn, knitting',
    cosy.scarfOnBranch,
  ),
  design(
    'atmWellyLeaves',
    'Welly in fallen leaves',
    'wellington boot, welly, boot, fallen leaves, autumn, rain',
    cosy.wellyInLeaves,
  ),
  design(
    'atmGeeseV',
    'Geese flying in a V',
    'geese, flying, migration, v formation, autumn, birds',
    wildlife.geeseInV,
  ),
  design(
    'atmHarvestMoon',
    'Harvest moon over a hill',
    'harvest moon, full moon, hill, night, autumn, countryside',
    fields.harvestMoon,
  ),
  design(
    'atmPheasant',
    'Pheasant in the stubble',
    'pheasant, game bird, stubble, countryside, autumn, bird',
    wildlife.pheasant,
  ),
  design('atmGeoAcorn', 'Acorn (geometric)', 'acorn, oak, nut, autumn, geometric, logo', geometric.acorn),
  design(
    'atmGeoPumpkin',
    'Pumpkin (geometric)',
    'pumpkin, harvest, gourd, autumn, geometric, logo',
    geometric.pumpkin,
  ),
  design(
    'atmGeoPineCone',
    'Pine cone (geometric)',
    'pine cone, cone, conifer, autumn, geometric, logo',
    geometric.pineCone,
  ),
  lineArt('atmGeoPumpkinLine', 'Pumpkin (geometric, line art)', 'atmGeoPumpkin'),
  badge('atmBarnOwlBadge', 'Barn owl badge', 'atmBarnOwl', { scale: 0.72 }),
  badge('atmHarvestMoonBadge', 'Harvest moon badge', 'atmHarvestMoon', { scale: 0.72 }),
]

/**
 * Each list is spread, so the section receives one flat run of entries in this order. A new list
 * joins the section only once it is added here.
 */
export const shapes = section(...EMBLEMS, ...LEAVES, ...NUTS, ...HARVEST, ...WOOD, ...MARKS, ...SCENES)
