/*
 * Gathers the patriotic drawings into one exported section. Its entries take their drawing
 * functions from the emblem, flag, parade and geometric modules and add an id, a title and search
 * words to each. Nothing is drawn while the list is written down, because the functions are passed
 * on uncalled. The last three entries are variants that refer to an earlier design by its id, so
 * they follow whatever that design draws.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as emblems from './emblems'
import * as flags from './flags'
import * as geometric from './geometric'
import * as parade from './parade'

/**
 * Keep ids and their mentions in step: `patLibertyBell` and `patShield` are each named again by a
 * line-art entry, and `patShootingStar` by the badge. The function behind a design can be swapped
 * without touching its variants, since they know only the id. Titles and search words are plain
 * text and can be reworded without changing these links. The search words form one string with
 * commas between them, not an array, so a new word goes inside the quotes. The badge also passes a
 * scale of 0.62.
 */
export const shapes = section(
  design(
    'patFlagWaving',
    'Stars and stripes waving',
    'flag, stars and stripes, waving, pole, independence day',
    flags.flagWaving,
  ),
  design(
    'patFlagsCrossed',
    'Crossed flags on poles',
    'flags, crossed, stars and stripes, patriotic, independence day',
    flags.flagsCrossed,
  ),
  design(
    'patEagleShield',
    'Eagle with a striped shield',
    'eagle, shield, wings raised, patriotic, independence day',
    emblems.eagleShield,
  ),
  design('patTorch', 'Liberty torch', 'torch, liberty, flame, freedom, patriotic', emblems.torch),
  design(
    'patShootingStar',
    'Shooting star with trails',
    'shooting star, star, trails, patriotic, independence day',
    parade.shootingStar,
  ),
  design(
    'patCockade',
    'Cockade rosette with ribbons',
    'cockade, rosette, ribbons, star, patriotic',
    parade.cockade,
  ),
  design(
    'patFireworksTown',
    'Fireworks over a town',
    'fireworks, town, fourth of july, celebration, independence day',
    parade.fireworksTown,
  ),
  design(
    'patStickRocket',
    'Firework rocket on its stick',
    'firework rocket, rocket, stars, fourth of july, independence day',
    parade.stickRocket,
  ),
  design(
    'patFanBunting',
    'Pleated fan bunting',
    'fan bunting, pleated, stars, decoration, independence day',
    parade.fanBunting,
  ),
  design(
    'patSwagBunting',
    'Swag bunting with rosettes',
    'swag bunting, rosettes, drape, decoration, independence day',
    parade.swagBunting,
  ),
  design(
    'patStarTopHat',
    'Tall top hat with stars',
    'top hat, stars, stripes, patriotic, independence day',
    parade.starTopHat,
  ),
  design(
    'patLibertyBell',
    'Liberty bell with its crack',
    'liberty bell, bell, crack, yoke, independence day',
    emblems.libertyBell,
  ),
  design(
    'patDrumSticks',
    'Drum and sticks',
    'drum, drumsticks, side drum, parade, patriotic',
    parade.drumSticks,
  ),
  design(
    'patStarMedal',
    'Star medal on a ribbon',
    'medal, star, ribbon, honour, patriotic',
    emblems.starMedal,
  ),
  design(
    'patShield',
    'Shield of stars and stripes',
    'shield, stars, stripes, emblem, patriotic',
    emblems.shield,
  ),
  design(
    'patGeoStarCluster',
    'Star cluster (geometric)',
    'stars, cluster, angular, geometric, patriotic',
    geometric.geoStarCluster,
  ),
  design(
    'patGeoStarRing',
    'Star in an octagon',
    'star, octagon, faceted, geometric, patriotic',
    geometric.geoStarRing,
  ),
  design(
    'patGeoShield',
    'Faceted shield',
    'shield, faceted, geometric, emblem, patriotic',
    geometric.geoShield,
  ),
  design(
    'patGeoBurst',
    'Starburst (geometric)',
    'starburst, burst, angular, geometric, fireworks',
    geometric.geoBurst,
  ),
  lineArt('patLibertyBellLine', 'Liberty bell (line art)', 'patLibertyBell'),
  lineArt('patShieldLine', 'Shield of stars and stripes (line art)', 'patShield'),
  badge('patShootingStarBadge', 'Shooting star badge', 'patShootingStar', { scale: 0.62 }),
)
