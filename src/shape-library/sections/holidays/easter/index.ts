/*
 * Gathers the Easter shapes into one section for the library. Two lists are built here: a few
 * emblems drawn on the spot, and scenes that pair an id, a title and search words with a drawing
 * function from a neighbouring module. The drawing functions are handed over uncalled, so it is
 * left to the drawing kit to run them. The other lists arrive finished from their modules, and
 * everything is spread into a single call at the end.
 */
import {
  arc,
  badge,
  design,
  figure,
  k,
  lineArt,
  placed,
  rect,
  S,
  section,
  strip,
  without,
  zigzag,
} from '../../../drawing'
import { paintedEgg, wickerBasket } from '../../../kits/holidays'
import { BASKETS } from './baskets'
import * as bunches from './bunches'
import { EGGS } from './eggs'
import * as faith from './faith'
import * as geometric from './geometric'
import * as meadow from './meadow'
import { BUNNY } from './rabbits'
import { SPRING } from './spring'
import { SWEETS } from './sweets'
import * as table from './table'
import { CHICKS } from './young-animals'

/**
 * The two bars of the decorated egg are at -0.34 and 0.4, and the zigzag at 0.03 is exactly
 * midway, so moving one bar means moving the zigzag too.
 */
const EMBLEMS = [
  figure('easterEggFacet', 'Decorated egg', () =>
    without(
      paintedEgg(0.7, S, 20),
      ...placed(rect(1, 0.045), k`0 -0.34, 0 0.4`),
      strip(0.09, zigzag(0.9, 0.1, 8).at(0, 0.03)),
    ),
  ),
  figure('easterBasket', 'Basket', () => [wickerBasket(), strip(0.11, arc(0.66, 180, 360, 14, 0, 0.1, 0.9))]),
]

/**
 * The line art and badge entries at the end hold no drawing of their own: they name another entry
 * by its id, such as 'estEggOnStand'. Rename an id and the string that points to it must change as
 * well, and the compiler may not notice.
 */
const SCENES = [
  design(
    'estHareRunning',
    'Easter hare running',
    'hare, running, easter, spring, bunny, rabbit',
    meadow.hareRunning,
  ),
  design(
    'estLambDaffodils',
    'Lamb among daffodils',
    'lamb, daffodils, spring, easter, sheep, flowers',
    meadow.lambAmongDaffodils,
  ),
  design(
    'estDuckFamily',
    'Duck and ducklings swimming',
    'duck, ducklings, family, swimming, easter, spring',
    meadow.duckFamily,
  ),
  design(
    'estBarrowEggs',
    'Wheelbarrow of eggs',
    'wheelbarrow, eggs, barrow, easter, egg hunt, garden',
    table.barrowOfEggs,
  ),
  design(
    'estEggOnStand',
    'Decorated egg on a stand',
    'easter egg, egg, decorated egg, egg stand, easter, ornament',
    table.eggOnStand,
  ),
  design(
    'estBasketTulips',
    'Basket of tulips with a bow',
    'easter basket, basket, tulips, bow, easter, spring',
    bunches.basketOfTulips,
  ),
  design(
    'estHotCrossBun',
    'Hot cross bun',
    'hot cross bun, bun, good friday, baking, easter, food',
    table.hotCrossBun,
  ),
  design(
    'estPussyWillow',
    'Pussy willow sprig',
    'pussy willow, catkins, willow, twig, easter, spring',
    bunches.pussyWillow,
  ),
  design(
    'estPalmCross',
    'Palm cross',
    'palm cross, palm sunday, cross, palm, easter, faith',
    faith.palmCross,
  ),
  design(
    'estTulipBunch',
    'Bunch of tulips tied with a ribbon',
    'tulips, bunch of flowers, bouquet, ribbon, easter, spring',
    bunches.tulipBunch,
  ),
  design(
    'estEmptyTomb',
    'Empty tomb, the stone rolled away',
    'empty tomb, tomb, resurrection, stone, easter, faith',
    faith.emptyTomb,
  ),
  design(
    'estChickFence',
    'Chick on a fence',
    'chick, fence, spring, easter, baby bird, farm',
    meadow.chickOnFence,
  ),
  design(
    'estEasterTree',
    'Easter tree with hanging eggs',
    'easter tree, eggs, branches, decoration, easter, spring',
    bunches.easterTree,
  ),
  design(
    'estGeoHare',
    'Hare leaping (geometric)',
    'hare, rabbit, leaping, easter, geometric, logo',
    geometric.hare,
  ),
  design(
    'estGeoTulip',
    'Easter tulip (geometric)',
    'tulip, flower, spring, easter, geometric, logo',
    geometric.tulip,
  ),
  design('estGeoLamb', 'Lamb (geometric)', 'lamb, sheep, spring, easter, geometric, logo', geometric.lamb),
  design(
    'estGeoCarrot',
    'Carrot (geometric)',
    'carrot, vegetable, bunny, easter, geometric, logo',
    geometric.carrot,
  ),
  lineArt('estEggOnStandLine', 'Decorated egg on a stand (line art)', 'estEggOnStand'),
  badge('estChickFenceBadge', 'Chick on a fence badge', 'estChickFence', { scale: 0.68 }),
  badge('estEmptyTombBadge', 'Empty tomb badge', 'estEmptyTomb', { scale: 0.68 }),
]

/**
 * The lists are passed on in this order, and within a list the entries keep theirs. A new list
 * must be spread here, or its shapes never reach this export.
 */
export const shapes = section(
  ...EMBLEMS,
  ...EGGS,
  ...BASKETS,
  ...BUNNY,
  ...CHICKS,
  ...SPRING,
  ...SWEETS,
  ...SCENES,
)
