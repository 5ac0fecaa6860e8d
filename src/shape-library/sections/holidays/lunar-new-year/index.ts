/*
 * Gathers the Lunar New Year drawings into one section. The drawing functions come from five
 * neighbouring modules, each imported as a namespace, so an entry shows where its picture is made:
 * festive for lanterns, firecrackers, coins, cloud and ingot, table for plants and food, zodiac
 * for the animals, dragon for the dragon alone, and geometric for the straight-edged versions.
 * Each entry joins such a function to an id, a title and search words. The last two entries have
 * no drawing function and build on the round lantern by its id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as dragon from './dragon'
import * as festive from './festive'
import * as geometric from './geometric'
import * as table from './table'
import * as zodiac from './zodiac'

/**
 * The functions are passed without being called, so loading this module draws nothing by its own
 * hand. An id has to be unique and stay in step with its uses: lnyRoundLantern appears three
 * times, once for the design, once for its line art and once for the badge. A change to
 * festive.roundLantern therefore reaches all three pictures. The search words are one string
 * parted by commas, so a comma can't be part of a word.
 */
export const shapes = section(
  design(
    'lnyRoundLantern',
    'Red paper lantern',
    'lantern, paper lantern, tassel, lunar new year, chinese new year',
    festive.roundLantern,
  ),
  design(
    'lnyLanternString',
    'String of red lanterns',
    'lanterns, lantern string, garland, lunar new year, festival',
    festive.lanternString,
  ),
  design(
    'lnyFirecrackers',
    'String of firecrackers',
    'firecrackers, crackers, knot, lunar new year, celebration',
    festive.firecrackers,
  ),
  design(
    'lnyDragon',
    'Serpentine dragon',
    'dragon, chinese dragon, serpentine, zodiac, lunar new year',
    dragon.dragon,
  ),
  design(
    'lnyPlumBlossom',
    'Plum blossom branch',
    'plum blossom, blossom, branch, spring festival, lunar new year',
    table.plumBlossom,
  ),
  design(
    'lnyMandarins',
    'Mandarin oranges with leaves',
    'mandarin, orange, fruit, good fortune, lunar new year',
    table.mandarins,
  ),
  design(
    'lnyDumplings',
    'Bowl of dumplings and chopsticks',
    'dumplings, jiaozi, bowl, chopsticks, lunar new year',
    table.dumplings,
  ),
  design(
    'lnyKumquatTree',
    'Kumquat tree in a pot',
    'kumquat, tree, potted plant, good fortune, lunar new year',
    table.kumquatTree,
  ),
  design(
    'lnySycee',
    'Gold ingot (sycee)',
    'gold ingot, sycee, prosperity, wealth, lunar new year',
    festive.sycee,
  ),
  design(
    'lnyCoinsOnCord',
    'Lucky coins on a red cord',
    'coins, lucky coins, red cord, knot, lunar new year',
    festive.coinsOnCord,
  ),
  design(
    'lnyCloudScroll',
    'Cloud scroll',
    'cloud, cloud scroll, xiangyun, motif, lunar new year',
    festive.cloudScroll,
  ),
  design(
    'lnyRat',
    'Year of the Rat: rat running',
    'rat, zodiac, year of the rat, lunar new year, chinese zodiac',
    zodiac.rat,
  ),
  design(
    'lnyOx',
    'Year of the Ox: ox standing',
    'ox, cattle, zodiac, year of the ox, lunar new year',
    zodiac.ox,
  ),
  design(
    'lnyTiger',
    'Year of the Tiger: tiger leaping',
    'tiger, leaping, zodiac, year of the tiger, lunar new year',
    zodiac.tiger,
  ),
  design(
    'lnyRabbit',
    'Year of the Rabbit: rabbit crouching',
    'rabbit, crouching, zodiac, year of the rabbit, lunar new year',
    zodiac.rabbit,
  ),
  design(
    'lnySnake',
    'Year of the Snake: snake rising',
    'snake, serpent, zodiac, year of the snake, lunar new year',
    zodiac.snake,
  ),
  design(
    'lnyHorse',
    'Year of the Horse: flying gallop',
    'horse, gallop, zodiac, year of the horse, lunar new year',
    zodiac.horse,
  ),
  design(
    'lnyGoat',
    'Year of the Goat: goat rearing up',
    'goat, rearing, zodiac, year of the goat, lunar new year',
    zodiac.goat,
  ),
  design(
    'lnyRooster',
    'Year of the Rooster: rooster strutting',
    'rooster, cockerel, zodiac, year of the rooster, lunar new year',
    zodiac.rooster,
  ),
  design(
    'lnyPiglet',
    'Year of the Pig: piglet trotting',
    'pig, piglet, zodiac, year of the pig, lunar new year',
    zodiac.piglet,
  ),
  design(
    'lnyGeoEnvelope',
    'Red envelope (geometric)',
    'red envelope, hongbao, envelope, geometric, lunar new year',
    geometric.geoEnvelope,
  ),
  design(
    'lnyGeoFan',
    'Folding fan (geometric)',
    'fan, folding fan, pleats, geometric, lunar new year',
    geometric.geoFan,
  ),
  design(
    'lnyGeoPalaceLantern',
    'Palace lantern (geometric)',
    'palace lantern, lantern, hexagonal, geometric, lunar new year',
    geometric.geoPalaceLantern,
  ),
  lineArt('lnyRoundLanternLine', 'Red paper lantern (line art)', 'lnyRoundLantern'),
  badge('lnyLanternBadge', 'Red lantern badge', 'lnyRoundLantern', { scale: 0.66 }),
)
