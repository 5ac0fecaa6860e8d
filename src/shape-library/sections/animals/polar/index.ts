/*
 * Gathers the polar animals into one exported section of the shape library. The drawing modules
 * supply functions that build pieces, and each design entry ties one of them to an id, a title and
 * a string of search words. The line art and badge entries draw nothing of their own: they name a
 * design by its id and add options such as a frame or a scale. An id is therefore the link between
 * entries, and a change to one must be made in every entry that names it.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as bears from './bears'
import * as climbers from './climbers'
import * as hunters from './hunters'
import * as sea from './sea'
import * as small from './small'

/**
 * The functions are passed without being called, and may return one piece or a list of pieces.
 * Every id starts with pol. A line art id is its source's id plus Line, and a badge id ends in
 * Badge, Shield or Hex to match its frame: polIbex with a hexagon frame becomes polIbexHex.
 * Sources are plain strings, so the imports do not reveal a misspelt one. Scales are set per
 * badge, from 0.62 to 0.7, and the cut-out bear head passes none.
 */
export const shapes = section(
  design(
    'polBearStanding',
    'Polar bear standing up',
    'polar bear, bear, standing, arctic, wildlife',
    bears.standing,
  ),
  design(
    'polBearSwimming',
    'Polar bear swimming',
    'polar bear, bear, swimming, water, arctic',
    bears.swimming,
  ),
  design(
    'polBearMotherCub',
    'Polar bear and cub',
    'polar bear, cub, mother, bear, family, arctic',
    bears.motherAndCub,
  ),
  design('polBearCub', 'Polar bear cub', 'polar bear, cub, baby, cute, bear, sitting', bears.cub),
  design('polBearHead', 'Polar bear head', 'polar bear, bear, head, portrait, arctic', bears.head),
  design(
    'polArcticFoxCurled',
    'Arctic fox curled up',
    'arctic fox, fox, sleeping, curled up, snow',
    hunters.curled,
  ),
  design(
    'polArcticFoxPounce',
    'Arctic fox pouncing',
    'arctic fox, fox, pouncing, leaping, snow, hunting',
    hunters.pouncing,
  ),
  design('polArcticFoxKit', 'Arctic fox kit', 'arctic fox, kit, cub, baby, cute, fox', hunters.kit),
  design('polSealPup', 'Harp seal pup', 'seal, seal pup, harp seal, baby, cute, arctic', sea.sealPup),
  design('polWalrus', 'Walrus', 'walrus, tusks, arctic, sea, wildlife', sea.walrus),
  design(
    'polArcticHare',
    'Arctic hare leaping',
    'arctic hare, hare, snowshoe, leaping, running, snow',
    small.hare,
  ),
  design('polLynx', 'Lynx', 'lynx, wild cat, bobcat, ear tufts, mountain, wildlife', hunters.lynx),
  design('polErmine', 'Ermine (winter stoat)', 'ermine, stoat, weasel, winter, snow', hunters.ermine),
  design('polMarmot', 'Marmot standing', 'marmot, groundhog, mountain, standing, rodent', small.marmot),
  design(
    'polSnowLeopard',
    'Snow leopard on a rock',
    'snow leopard, leopard, big cat, mountain, rock, wildlife',
    hunters.snowLeopard,
  ),
  design(
    'polReindeer',
    'Reindeer bull',
    'reindeer, caribou, antlers, deer, arctic, christmas',
    climbers.reindeer,
  ),
  design(
    'polMountainGoat',
    'Mountain goat on a crag',
    'mountain goat, goat, crag, rock, mountain, climbing',
    climbers.mountainGoat,
  ),
  design('polIbex', 'Ibex', 'ibex, wild goat, horns, alpine, mountain', climbers.ibex),
  design(
    'polBighorn',
    'Bighorn ram',
    'bighorn sheep, bighorn, ram, curled horns, mountain, wild sheep',
    climbers.bighorn,
  ),
  design('polYak', 'Yak', 'yak, himalaya, shaggy, horns, mountain, cattle', climbers.yak),
  design('polMuskOx', 'Musk ox', 'musk ox, muskox, shaggy, horns, arctic, tundra', climbers.muskOx),
  design(
    'polGoatKid',
    'Mountain goat kid',
    'baby goat, goat kid, kid, cute, mountain goat, baby',
    climbers.goatKid,
  ),
  lineArt('polBearHeadLine', 'Polar bear head (line art)', 'polBearHead'),
  lineArt('polArcticFoxKitLine', 'Arctic fox kit (line art)', 'polArcticFoxKit'),
  lineArt('polSealPupLine', 'Harp seal pup (line art)', 'polSealPup', { wall: 0.05 }),
  lineArt('polWalrusLine', 'Walrus (line art)', 'polWalrus'),
  lineArt('polMarmotLine', 'Marmot (line art)', 'polMarmot'),
  badge('polBearHeadBadge', 'Polar bear badge', 'polBearHead', { cutOut: true }),
  badge('polArcticFoxKitBadge', 'Arctic fox kit badge', 'polArcticFoxKit', { scale: 0.66 }),
  badge('polSealPupBadge', 'Harp seal pup badge', 'polSealPup', { scale: 0.68 }),
  badge('polReindeerShield', 'Reindeer shield', 'polReindeer', { frame: 'shield', scale: 0.66 }),
  badge('polIbexHex', 'Ibex hexagon badge', 'polIbex', { frame: 'hexagon', scale: 0.66 }),
  badge('polBighornShield', 'Bighorn ram shield', 'polBighorn', { frame: 'shield', scale: 0.62 }),
  badge('polBearCubBadge', 'Polar bear cub badge', 'polBearCub', { scale: 0.7 }),
)
