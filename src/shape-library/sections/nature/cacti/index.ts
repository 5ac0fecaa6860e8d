/*
 * Collects the drawing functions of the neighbouring modules into one exported section of cacti
 * and succulents. Each `design` call ties an id to a title, a comma-separated list of words and a
 * function, which is handed over uncalled. The closing `badge` and `lineArt` calls bring no
 * drawing function of their own: they name one of the designs by its id and add options such as a
 * frame or a scale. A new drawing therefore needs both an import and an entry here before it is
 * part of the section.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { barrel, inBloom, organPipe, pricklyPear, saguaro, saguaroDesert } from './desert'
import { lowPolyBarrel, lowPolyEcheveria, lowPolyPricklyPear, lowPolySaguaro } from './geometric'
import {
  bunnyEars,
  christmasCactus,
  jadePlant,
  moonCactus,
  potCactus,
  stringOfPearls,
  succulentTrio,
  terrarium,
} from './potted'
import { agave, aloe, aloePot, echeveria, echeveriaTop, haworthia, snakePlant } from './succulents'

/**
 * Ids are written out by hand and do not follow the function names: `moonCactus` is listed as
 * `cacMoon`, `lowPolyBarrel` as `cacGeoBarrel`. The third argument of `badge` and `lineArt`
 * repeats the id of a design above, so renaming `cacAgave`, `cacInBloom` or `cacEcheveria` means
 * changing the matching entry at the end as well. Keep each id unique, since a reference by id
 * could otherwise mean two drawings. The word lists mix plain names, botanical names and settings,
 * so one word such as "houseplant" can cover many entries.
 */
export const shapes = section(
  design('cacSaguaro', 'Saguaro', 'saguaro, cactus, desert, arizona, southwest', saguaro),
  design(
    'cacSaguaroDesert',
    'Saguaro on a desert horizon',
    'saguaro, desert, sunset, cactus, horizon, southwest',
    saguaroDesert,
  ),
  design(
    'cacBarrel',
    'Barrel cactus with flowers',
    'barrel cactus, cactus, flowering, desert, succulent',
    barrel,
  ),
  design(
    'cacPricklyPear',
    'Prickly pear with fruits',
    'prickly pear, opuntia, cactus, nopal, tuna, desert',
    pricklyPear,
  ),
  design(
    'cacOrganPipe',
    'Organ-pipe cactus',
    'organ pipe, columnar cactus, cactus, desert, sonoran',
    organPipe,
  ),
  design(
    'cacMoon',
    'Moon cactus in a pot',
    'moon cactus, grafted cactus, cactus, pot, houseplant',
    moonCactus,
  ),
  design(
    'cacPotCactus',
    'Cactus in a terracotta pot',
    'potted cactus, terracotta pot, cactus, houseplant, flowerpot',
    potCactus,
  ),
  design('cacAloe', 'Aloe rosette', 'aloe, aloe vera, succulent, rosette, plant', aloe),
  design('cacAloePot', 'Aloe in a pot', 'aloe in a pot, aloe vera, succulent, houseplant, pot', aloePot),
  design('cacAgave', 'Agave', 'agave, century plant, succulent, desert, rosette, tequila', agave),
  design(
    'cacEcheveriaTop',
    'Echeveria from above',
    'echeveria, succulent, rosette, top view, hens and chicks',
    echeveriaTop,
  ),
  design(
    'cacEcheveria',
    'Echeveria (side view)',
    'echeveria, succulent, rosette, side view, plant',
    echeveria,
  ),
  design(
    'cacHaworthia',
    'Zebra haworthia in a pot',
    'haworthia, zebra plant, succulent, houseplant, pot',
    haworthia,
  ),
  design('cacJade', 'Jade plant', 'jade plant, crassula, money plant, succulent, houseplant', jadePlant),
  design(
    'cacStringOfPearls',
    'String of pearls',
    'string of pearls, trailing succulent, succulent, houseplant, pot',
    stringOfPearls,
  ),
  design(
    'cacSnakePlant',
    'Snake plant',
    'snake plant, sansevieria, mother in law tongue, houseplant, pot',
    snakePlant,
  ),
  design(
    'cacBunnyEars',
    'Bunny-ear cactus',
    'bunny ear cactus, opuntia, polka dot cactus, cactus, pot',
    bunnyEars,
  ),
  design(
    'cacChristmas',
    'Christmas cactus in flower',
    'christmas cactus, schlumbergera, holiday cactus, trailing, flowering, houseplant',
    christmasCactus,
  ),
  design(
    'cacInBloom',
    'Cactus in bloom',
    'cactus flower, hedgehog cactus, blooming cactus, desert, cactus',
    inBloom,
  ),
  design(
    'cacTrio',
    'Succulent trio in pots',
    'succulents, trio, pots, houseplants, windowsill, cactus',
    succulentTrio,
  ),
  design('cacTerrarium', 'Terrarium', 'terrarium, glass globe, succulents, fishbowl, houseplant', terrarium),
  design(
    'cacGeoSaguaro',
    'Saguaro (geometric)',
    'saguaro, cactus, geometric, low poly, desert',
    lowPolySaguaro,
  ),
  design(
    'cacGeoEcheveria',
    'Echeveria (geometric)',
    'echeveria, succulent, rosette, geometric, low poly',
    lowPolyEcheveria,
  ),
  design(
    'cacGeoPricklyPear',
    'Prickly pear (geometric)',
    'prickly pear, opuntia, cactus, geometric, low poly',
    lowPolyPricklyPear,
  ),
  design(
    'cacGeoBarrel',
    'Barrel cactus in a pot (geometric)',
    'barrel cactus, potted cactus, geometric, low poly, houseplant',
    lowPolyBarrel,
  ),
  badge('cacAgaveBadge', 'Agave badge', 'cacAgave', { frame: 'square', scale: 0.7 }),
  lineArt('cacInBloomLine', 'Cactus in bloom (line art)', 'cacInBloom'),
  badge('cacEcheveriaBadge', 'Echeveria badge', 'cacEcheveria', { scale: 0.66 }),
)
