/*
 * Gathers the Christmas drawings into one section, which is exported as shapes. Most neighbouring
 * modules hand over finished lists of entries, while others hand over bare drawing functions that
 * get their id, label and search words here. Those functions are passed on uncalled, so this
 * module only names them and leaves the drawing to whoever runs the entry. A few entries draw
 * nothing themselves and point to another entry by its id, which ties those ids together as plain
 * strings.
 */
import { badge, design, disc, figure, lineArt, section, star } from '../../../drawing'
import { baubleCap } from '../../../kits/holidays'
import * as animals from './animals'
import { DECOR } from './decorations'
import * as evergreen from './evergreen'
import * as finery from './finery'
import * as geometric from './geometric'
import { GIFTS } from './gifts'
import * as heralds from './heralds'
import * as lights from './lights'
import { MARKS } from './marks'
import { NATIVITY } from './nativity'
import { ORNAMENTS } from './ornaments'
import { SANTA } from './santa'
import { SNOW } from './snow'
import { STOCKINGS } from './stockings'
import { SWEETS } from './sweets'
import * as toys from './toys'
import { TREES } from './trees'

/**
 * The bauble is moved down by 0.14 before its star is cut, so the star needs the same 0.14 to stay
 * in the centre. With a radius of 0.76 the ball then runs from -0.62 to 0.9, which leaves the top
 * for the cap. The other round baubles of this section share that offset, so a change to the cap's
 * place touches them too.
 */
const EMBLEMS = [
  design('xmasTreeStep', 'Step tree', 'christmas tree, steps, star', finery.steppedTree),
  figure('xmasBauble', 'Bauble', { soft: true, regular: true }, () => [
    disc(0.76, 18)
      .at(0, 0.14)
      .holed(star(6, 0.36, 0.17).at(0, 0.14)),
    baubleCap(),
  ]),
]

/**
 * An entry's third argument is one string of search words parted by commas, and its last is the
 * drawing function itself, without brackets. The five entries at the end are made from others: two
 * line drawings and three badges name their source by id. Renaming xmsLanternCandle, for example,
 * means changing its line drawing and its badge as well, and the compiler may not notice a missed
 * string. Each of them stands after its source. The badges set their own scale, 0.68 for the
 * candle and the lantern and 0.76 for the mug.
 */
const SCENES = [
  design(
    'xmsReindeerLeap',
    'Reindeer leaping',
    'reindeer, leaping, flying, antlers, christmas, sleigh',
    animals.reindeerLeaping,
  ),
  design(
    'xmsRobinHolly',
    'Robin on a holly sprig',
    'robin, holly, berries, bird, christmas, winter',
    animals.robinOnHolly,
  ),
  design(
    'xmsFirBauble',
    'Fir sprig with a bauble',
    'fir, bauble, ornament, branch, christmas, decoration',
    evergreen.firWithBauble,
  ),
  design(
    'xmsPoinsettia',
    'Poinsettia',
    'poinsettia, christmas flower, flower, bracts, christmas, festive',
    evergreen.poinsettia,
  ),
  design(
    'xmsNutcracker',
    'Nutcracker soldier in profile',
    'nutcracker, toy soldier, soldier, toy, christmas, ballet',
    toys.nutcracker,
  ),
  design(
    'xmsRockingHorse',
    'Dappled rocking horse',
    'rocking horse, toy, horse, wooden toy, christmas, nursery',
    toys.rockingHorse,
  ),
  design(
    'xmsToyTrain',
    'Toy engine pulling gifts',
    'toy train, steam engine, gifts, toy, christmas, presents',
    toys.toyTrain,
  ),
  design(
    'xmsSleighBells',
    'Sleigh bells on a leather strap',
    'sleigh bells, bells, jingle bells, strap, christmas, winter',
    lights.sleighBells,
  ),
  design(
    'xmsLanternCandle',
    'Lantern with a lit candle',
    'lantern, candle, light, hanging lantern, christmas, winter',
    lights.lanternWithCandle,
  ),
  design(
    'xmsCandleHolly',
    'Candle with holly',
    'candle, holly, flame, berries, christmas, advent',
    evergreen.candleWithHolly,
  ),
  design(
    'xmsKissingBough',
    'Mistletoe kissing bough',
    'mistletoe, kissing bough, ribbon, bow, christmas, kiss',
    evergreen.kissingBough,
  ),
  design(
    'xmsStarStable',
    'Star over the stable',
    'nativity, stable, star of bethlehem, manger, christmas, faith',
    heralds.starOverStable,
  ),
  design(
    'xmsAngelTrumpet',
    'Angel with a trumpet',
    'angel, trumpet, herald, wings, christmas, faith',
    heralds.angelWithTrumpet,
  ),
  design(
    'xmsMulledWine',
    'Mug of mulled wine with orange',
    'mulled wine, mug, orange, cinnamon, christmas, drink',
    lights.mulledWine,
  ),
  design(
    'xmsPolarBearScarf',
    'Polar bear in a scarf',
    'polar bear, scarf, bear, winter, christmas, arctic',
    animals.polarBearInScarf,
  ),
  design(
    'xmsGeoGingerHouse',
    'Iced gingerbread house (geometric)',
    'gingerbread house, gingerbread, icing, sweets, christmas, geometric',
    geometric.gingerbreadHouse,
  ),
  design(
    'xmsGeoStockingLine',
    'Stockings on a line (geometric)',
    'stockings, christmas stocking, washing line, hanging, christmas, geometric',
    geometric.stockingsOnLine,
  ),
  design(
    'xmsGeoDoorWreath',
    'Front door with a wreath (geometric)',
    'front door, wreath, door, welcome, christmas, geometric',
    geometric.doorWithWreath,
  ),
  design(
    'xmsGeoCookieTray',
    'Tray of Christmas cookies (geometric)',
    'cookies, baking tray, star cookie, baking, christmas, geometric',
    geometric.cookieTray,
  ),
  design(
    'xmsGeoChurchSnow',
    'Village church in the snow (geometric)',
    'church, village church, snow, steeple, christmas, geometric',
    geometric.churchInSnow,
  ),
  lineArt('xmsLanternCandleLine', 'Lantern with a lit candle (line art)', 'xmsLanternCandle'),
  lineArt('xmsStarStableLine', 'Star over the stable (line art)', 'xmsStarStable'),
  badge('xmsCandleHollyBadge', 'Candle with holly badge', 'xmsCandleHolly', { scale: 0.68 }),
  badge('xmsLanternCandleBadge', 'Lantern badge', 'xmsLanternCandle', { scale: 0.68 }),
  badge('xmsMulledWineBadge', 'Mulled wine badge', 'xmsMulledWine', { scale: 0.76 }),
]

/**
 * The lists are spread, so section receives single entries in exactly this order, with the emblems
 * first and the scenes last. A new list has to be added here as well as imported, or its entries
 * never reach the section. Drawing functions from modules such as heralds or lights need no line
 * of their own, as they come in through the two lists above.
 */
export const shapes = section(
  ...EMBLEMS,
  ...TREES,
  ...ORNAMENTS,
  ...SANTA,
  ...SNOW,
  ...GIFTS,
  ...SWEETS,
  ...DECOR,
  ...NATIVITY,
  ...STOCKINGS,
  ...MARKS,
  ...SCENES,
)
