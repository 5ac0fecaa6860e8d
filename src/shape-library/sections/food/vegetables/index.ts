/*
 * Gathers the vegetable drawings of the neighbouring modules into one exported section. Drawings
 * are handed over as functions and not called here, and they may give back a single piece or a
 * list of pieces. Line art and badges have no drawing of their own: they name the id of a design
 * in the same section, so a source id has to match exactly. The drawing modules know nothing of
 * ids, titles or search words, which are kept here alone.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as fruits from './fruits'
import * as geometric from './geometric'
import * as greens from './greens'
import * as harvest from './harvest'
import * as roots from './roots'

/**
 * An id need not resemble the function behind it: vegCarrotFronds draws roots.carrot and
 * vegTomatoCalyx draws fruits.tomato. Renaming an id therefore means looking through the derived
 * entries at the end as well, since vegBellPepper feeds both a line drawing and a shield badge,
 * and vegGarlic, vegTomatoCalyx and vegBroccoli feed one badge each. These links are plain
 * strings, so the function references give no help in finding them. A badge's scale, between 0.62
 * and 0.66 here, sets the size of the borrowed drawing, and the frame is named only where a shield
 * or hexagon is wanted.
 */
export const shapes = section(
  design(
    'vegCarrotFronds',
    'Carrot with its feathery top',
    'carrot, root, fronds, vegetable, harvest',
    roots.carrot,
  ),
  design('vegTomatoHalf', 'Tomato cut in half', 'tomato, half, seeds, vegetable, salad', fruits.tomatoHalf),
  design(
    'vegTomatoCalyx',
    'Beefsteak tomato with its calyx',
    'tomato, beefsteak, calyx, vegetable, salad',
    fruits.tomato,
  ),
  design(
    'vegBellPepper',
    'Bell pepper, three-lobed',
    'bell pepper, pepper, capsicum, vegetable, stalk',
    fruits.bellPepper,
  ),
  design('vegChilliPair', 'Chilli pair', 'chilli, chili, hot pepper, spicy, vegetable', fruits.chilliPair),
  design('vegFennel', 'Fennel bulb with its fronds', 'fennel, bulb, fronds, herb, vegetable', roots.fennel),
  design(
    'vegBroccoli',
    'Broccoli head of three florets',
    'broccoli, florets, crown, greens, vegetable',
    greens.broccoli,
  ),
  design('vegAubergine', 'Aubergine', 'aubergine, eggplant, brinjal, vegetable, purple', fruits.aubergine),
  design(
    'vegRadishBunch',
    'Radish bunch of three, tied',
    'radish, radishes, bunch, root, vegetable',
    roots.radishBunch,
  ),
  design('vegGarlic', 'Garlic bulb and a clove', 'garlic, bulb, clove, cooking, vegetable', roots.garlic),
  design(
    'vegSpringOnions',
    'Spring onions, a tied bunch',
    'spring onions, scallions, green onions, bunch, vegetable',
    roots.springOnions,
  ),
  design(
    'vegPeaPodOpen',
    'Pea pod split open',
    'peas, pea pod, open, garden peas, vegetable',
    fruits.openPeaPod,
  ),
  design(
    'vegCabbageHalf',
    'Cabbage cut in half',
    'cabbage, half, leaves, greens, vegetable',
    greens.cabbageHalf,
  ),
  design(
    'vegRunnerBeans',
    'Runner beans on the vine',
    'runner beans, beans, pods, vine, vegetable',
    fruits.runnerBeans,
  ),
  design(
    'vegCosLettuce',
    'Cos lettuce head',
    'cos lettuce, romaine, lettuce, salad, vegetable',
    greens.cosLettuce,
  ),
  design(
    'vegAsparagus',
    'Asparagus bundle',
    'asparagus, spears, bundle, spring, vegetable',
    greens.asparagus,
  ),
  design(
    'vegArtichoke',
    'Artichoke',
    'artichoke, globe artichoke, bracts, vegetable, mediterranean',
    greens.artichoke,
  ),
  design('vegPakChoi', 'Pak choi', 'pak choi, bok choy, chinese cabbage, greens, vegetable', greens.pakChoi),
  design(
    'vegButternut',
    'Butternut squash',
    'butternut squash, squash, gourd, autumn, vegetable',
    fruits.butternut,
  ),
  design('vegKohlrabi', 'Kohlrabi', 'kohlrabi, turnip cabbage, bulb, leaves, vegetable', roots.kohlrabi),
  design(
    'vegCelery',
    'Celery bunch with its leaves',
    'celery, stalks, bunch, salad, vegetable',
    greens.celery,
  ),
  design('vegTurnip', 'Turnip with its leaves', 'turnip, root, leaves, harvest, vegetable', roots.turnip),
  design(
    'vegSproutStalk',
    'Brussels sprouts on the stalk',
    'brussels sprouts, sprouts, stalk, winter, vegetable',
    greens.sproutStalk,
  ),
  design(
    'vegBasket',
    'Basket of vegetables',
    'vegetable basket, basket, harvest, produce, vegetables',
    harvest.vegetableBasket,
  ),
  design(
    'vegCrate',
    'Crate of vegetables',
    'vegetable crate, crate, market, produce, vegetables',
    harvest.vegetableCrate,
  ),
  design(
    'vegGeoCarrot',
    'Carrot with its top (geometric)',
    'carrot, faceted, geometric, logo, vegetable',
    geometric.facetedCarrot,
  ),
  design(
    'vegGeoAubergine',
    'Aubergine (geometric)',
    'aubergine, eggplant, faceted, geometric, vegetable',
    geometric.facetedAubergine,
  ),
  design(
    'vegGeoPepper',
    'Bell pepper (geometric)',
    'bell pepper, faceted, geometric, logo, vegetable',
    geometric.facetedPepper,
  ),
  design(
    'vegGeoCorn',
    'Corn cob (geometric)',
    'corn, cob, faceted, geometric, vegetable',
    geometric.facetedCorn,
  ),
  design(
    'vegGeoRadish',
    'Radish (geometric)',
    'radish, faceted, geometric, logo, vegetable',
    geometric.facetedRadish,
  ),
  lineArt('vegBellPepperLine', 'Bell pepper (line art)', 'vegBellPepper'),
  badge('vegGarlicBadge', 'Garlic badge', 'vegGarlic', { scale: 0.64 }),
  badge('vegBellPepperBadge', 'Bell pepper shield badge', 'vegBellPepper', { frame: 'shield', scale: 0.62 }),
  badge('vegTomatoBadge', 'Beefsteak tomato badge', 'vegTomatoCalyx', { scale: 0.66 }),
  badge('vegBroccoliBadge', 'Broccoli badge', 'vegBroccoli', { frame: 'hexagon', scale: 0.62 }),
)
