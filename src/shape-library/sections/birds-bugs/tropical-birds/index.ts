/*
 * Binds tropical bird drawings to an id, a label and a comma-separated list of words, and exports
 * them as one section. The drawings are functions from two modules, one for parrots and one for
 * the other exotic birds, and they are handed over uncalled, so the entries hold no geometry. Line
 * art and badge entries take no function: their third argument is the id of a design higher up in
 * the same list. Ids therefore work as keys inside the section, and an id has to change together
 * with the entries that refer to it.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as exotic from './exotic'
import * as parrots from './parrots'

/**
 * An id such as 'tropBabyParrot' appears twice: once in its design, beside parrots.babyParrot, and
 * once as the source of 'tropBabyParrotBadge', which also passes a scale of 0.68. The compiler
 * sees plain strings here, so a misspelt source id is not caught by comparing it with the list.
 * Geometric birds are full designs with their own drawing function, unlike the line art, which
 * only names an existing entry. A drawing function may return one piece or an array of pieces.
 */
export const shapes = section(
  design(
    'tropMacawPerched',
    'Macaw (perched)',
    'macaw, parrot, scarlet macaw, tropical bird, perched',
    parrots.macaw,
  ),
  design(
    'tropMacawFlying',
    'Macaw in flight',
    'macaw, parrot, flying, tropical bird, wings spread',
    parrots.macawFlying,
  ),
  design(
    'tropCockatoo',
    'Cockatoo (crest raised)',
    'cockatoo, sulphur-crested cockatoo, crest, parrot, tropical bird',
    parrots.cockatoo,
  ),
  design(
    'tropToucanFlying',
    'Toucan in flight',
    'toucan, flying, big bill, tropical bird, rainforest',
    exotic.toucanFlying,
  ),
  design(
    'tropHornbill',
    'Hornbill',
    'hornbill, great hornbill, rhinoceros hornbill, casque, tropical bird',
    exotic.hornbill,
  ),
  design(
    'tropPeacockWalking',
    'Peacock walking',
    'peacock, peafowl, train, walking, exotic bird',
    exotic.peacockWalking,
  ),
  design(
    'tropPeacockFeather',
    'Peacock feather',
    'peacock feather, feather, peacock, eye, boho',
    exotic.peacockFeather,
  ),
  design(
    'tropQuetzal',
    'Quetzal',
    'quetzal, resplendent quetzal, streamers, tropical bird, rainforest',
    exotic.quetzal,
  ),
  design(
    'tropKookaburra',
    'Kookaburra laughing',
    'kookaburra, laughing, kingfisher, australian bird, perched',
    exotic.kookaburra,
  ),
  design(
    'tropBabyParrot',
    'Baby parrot',
    'baby parrot, cute, parrot chick, kids, tropical bird',
    parrots.babyParrot,
  ),
  design(
    'tropLorikeet',
    'Lorikeet at a bottlebrush',
    'lorikeet, rainbow lorikeet, bottlebrush, parrot, australian bird',
    parrots.lorikeet,
  ),
  design(
    'tropAfricanGrey',
    'African grey climbing',
    'african grey, grey parrot, parrot, climbing, pet bird',
    parrots.africanGrey,
  ),
  design(
    'tropBirdOfParadise',
    'Bird of paradise',
    'bird of paradise, plumes, display, exotic bird, rainforest',
    exotic.birdOfParadise,
  ),
  design('tropHoopoe', 'Hoopoe', 'hoopoe, crest, barred wings, exotic bird, standing', exotic.hoopoe),
  design(
    'tropCrownedCrane',
    'Crowned crane',
    'crowned crane, crane, golden crown, african bird, standing',
    exotic.crownedCrane,
  ),
  design(
    'tropScarletIbis',
    'Scarlet ibis',
    'scarlet ibis, ibis, wading bird, curved bill, tropical bird',
    exotic.ibis,
  ),
  design(
    'tropSunbird',
    'Sunbird at a flower',
    'sunbird, flower, nectar, tropical bird, perched',
    exotic.sunbird,
  ),
  design('tropLovebirds', 'Lovebirds on a branch', 'lovebirds, cute, pair, love, parrots', parrots.lovebirds),
  design(
    'tropCuteToucan',
    'Little toucan',
    'toucan, cute, baby toucan, kids, tropical bird',
    exotic.littleToucan,
  ),
  design(
    'tropGeoMacaw',
    'Macaw (geometric)',
    'macaw, parrot, geometric, low poly, logo',
    parrots.macawGeometric,
  ),
  design(
    'tropGeoToucan',
    'Toucan (geometric)',
    'toucan, tropical bird, geometric, low poly, logo',
    exotic.toucanGeometric,
  ),
  design(
    'tropGeoPeacock',
    'Peacock (geometric)',
    'peacock, peafowl, geometric, low poly, logo',
    exotic.peacockGeometric,
  ),
  lineArt('tropCuteToucanLine', 'Little toucan (line art)', 'tropCuteToucan'),
  lineArt('tropLovebirdsLine', 'Lovebirds (line art)', 'tropLovebirds'),
  badge('tropBabyParrotBadge', 'Baby parrot badge', 'tropBabyParrot', { scale: 0.68 }),
)
