/*
 * Gathers the winter shapes into one section. Some neighbours supply finished lists of entries,
 * which are spread in as they are; `geometric`, `lights`, `outdoors` and `wildlife` supply only
 * drawing functions here, which get their ids, labels and search words in this module. Importing
 * those four as namespaces also keeps `geometric.mitten` apart from the `mitten` of the clothes
 * kit.
 */
import { badge, design, figure, lineArt, section, together } from '../../../drawing'
import { mitten } from '../../../kits/clothes'
import { snowflake } from '../../../kits/weather'
import { WEAR } from './clothes'
import * as geometric from './geometric'
import { COSY } from './indoors'
import { LAND } from './landscape'
import * as lights from './lights'
import { MARKS } from './marks'
import * as outdoors from './outdoors'
import { SNOW } from './snow'
import { SPORT } from './sport'
import * as wildlife from './wildlife'

/**
 * The snowflake's parts are turned by 30 degrees as a group, without being moved. `mitten` is the
 * same drawing that the mitten pair uses, here at full size and upright.
 */
const EMBLEMS = [
  figure('winterSnowflake', 'Snowflake', { regular: true }, () =>
    together(snowflake({ reach: 0.94, arm: 0.075, twigs: [[0.6, 0.38]] }), 0, 0, 30),
  ),
  figure('winterMitten', 'Mitten', () => mitten()),
]

/**
 * Drawing functions are passed by reference, so building this list draws none of the scenes. The
 * last three entries hold no drawing of their own: `lineArt` and `badge` name their source by id,
 * such as `wntCottageSmoke`, so renaming one of those ids means changing it there too. The badges
 * also pass a scale for the scene, 0.72 and 0.74.
 */
const SCENES = [
  design(
    'wntRobinSnow',
    'Robin on a snowy twig',
    'robin, snow, twig, bird, winter, christmas',
    wildlife.robinInSnow,
  ),
  design(
    'wntFoxSnow',
    'Fox in the snow',
    'fox, red fox, snow, snowdrift, winter, wildlife',
    wildlife.foxInSnow,
  ),
  design(
    'wntSnowHare',
    'Mountain hare in its white coat',
    'mountain hare, hare, white coat, snow, winter, wildlife',
    wildlife.hareInSnow,
  ),
  design(
    'wntPenguinPair',
    'Penguin pair on the ice',
    'penguins, penguin pair, ice floe, snow, winter, polar',
    wildlife.penguinPair,
  ),
  design(
    'wntHorseSleigh',
    'Horse-drawn sleigh',
    'sleigh, horse, horse-drawn, sleigh ride, winter, christmas',
    wildlife.horseAndSleigh,
  ),
  design(
    'wntCottageSmoke',
    'Cottage in the snow',
    'cottage, snow, chimney smoke, house, winter, christmas',
    lights.cottageInSnow,
  ),
  design(
    'wntBlueTitFeeder',
    'Blue tit on a snowy feeder',
    'blue tit, bird feeder, garden bird, snow, winter, bird',
    wildlife.blueTitAtFeeder,
  ),
  design(
    'wntLanternSnow',
    'Lantern in the snow',
    'lantern, candle, snow, holly, winter, christmas',
    lights.lanternInSnow,
  ),
  design(
    'wntSkatesHanging',
    'Ice skates hanging by their laces',
    'ice skates, skates, skating, laces, winter, ice',
    outdoors.skatesByTheirLaces,
  ),
  design(
    'wntSnowshoes',
    'Pair of snowshoes',
    'snowshoes, snowshoe, walking, snow, winter, outdoors',
    outdoors.snowshoes,
  ),
  design(
    'wntLamppost',
    'Snowy lamppost',
    'lamppost, street lamp, snow, victorian, winter, christmas',
    lights.lamppostInSnow,
  ),
  design(
    'wntCardinalSnow',
    'Cardinal on a snowy branch',
    'cardinal, red bird, snow, branch, winter, christmas',
    wildlife.cardinalInSnow,
  ),
  design(
    'wntWoodStove',
    'Wood-burning stove with a kettle',
    'wood stove, log burner, kettle, fire, winter, cosy',
    lights.stoveWithKettle,
  ),
  design(
    'wntCocoaMarshmallows',
    'Hot chocolate with marshmallows',
    'hot chocolate, cocoa, marshmallows, mug, winter, cosy',
    lights.cocoaWithMarshmallows,
  ),
  design(
    'wntGeoMitten',
    'Mitten (geometric)',
    'mitten, glove, knitted, winter, geometric, logo',
    geometric.mitten,
  ),
  design(
    'wntGeoCabin',
    'Log cabin in the snow (geometric)',
    'log cabin, cabin, snow, winter, geometric, logo',
    geometric.cabin,
  ),
  design(
    'wntGeoSledge',
    'Sledge (geometric)',
    'sledge, sled, toboggan, snow, winter, geometric',
    geometric.sledge,
  ),
  lineArt('wntGeoMittenLine', 'Mitten (geometric, line art)', 'wntGeoMitten'),
  badge('wntCottageBadge', 'Snowy cottage badge', 'wntCottageSmoke', { scale: 0.72 }),
  badge('wntLamppostBadge', 'Snowy lamppost badge', 'wntLamppost', { scale: 0.74 }),
]

/**
 * Each list is spread, so `section` receives single entries in this order, with the emblems first
 * and the scenes last. A new list has to be added here to become part of the section.
 */
export const shapes = section(...EMBLEMS, ...SNOW, ...WEAR, ...SPORT, ...COSY, ...LAND, ...MARKS, ...SCENES)
