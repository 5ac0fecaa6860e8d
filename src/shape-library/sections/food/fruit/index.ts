/*
 * Builds the catalogue of fruit shapes from drawing functions kept in the sibling modules. A
 * `design` entry ties an id, a title and a string of search words to one of those functions, which
 * is handed over uncalled, so when it runs is decided by the drawing library and not here.
 * Line-art and badge entries carry no drawing of their own: they name a design of this list by its
 * id and are derived from it. A change to one drawing therefore also reaches the variants that
 * name it.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as berries from './berries'
import * as bowls from './bowls'
import * as citrus from './citrus'
import * as geometric from './geometric'
import * as orchard from './orchard'
import * as tropical from './tropical'

/**
 * The third argument of `lineArt` and `badge` must repeat a design id exactly, because the source
 * can't be told from the new id: `frtStrawberryBadge` draws on `frtStrawberryCalyx`. Renaming a
 * design means renaming it there as well. The geometric entries are designs in their own right, so
 * editing `orchard.redApple` alters `frtRedAppleLine` but leaves `frtGeoApple` alone. Search words
 * are split by commas, not spaces, since some hold two words, such as `vine leaf`. Drawings may
 * give one piece, as `orchard.pomegranate` does, or a list of them.
 */
export const shapes = section(
  design('frtRedApple', 'Red apple with a leaf', 'apple, red apple, leaf, fruit, orchard', orchard.redApple),
  design('frtBittenApple', 'Apple with a bite out', 'apple, bitten, bite, fruit, snack', orchard.bittenApple),
  design(
    'frtAppleHalf',
    'Apple cut in half with its core',
    'apple, half, core, pips, fruit',
    orchard.appleHalf,
  ),
  design('frtPearLeaf', 'Pear with a leaf', 'pear, leaf, fruit, orchard, stalk', orchard.pearWithLeaf),
  design(
    'frtCherryPair',
    'Cherry pair on their stalks',
    'cherries, cherry, pair, fruit, stalks',
    orchard.cherryPair,
  ),
  design(
    'frtStrawberryCalyx',
    'Strawberry with its calyx and seeds',
    'strawberry, calyx, berry, fruit, seeds',
    berries.strawberry,
  ),
  design('frtLemonLeaf', 'Lemon with a leaf', 'lemon, citrus, leaf, fruit, sour', citrus.lemonWithLeaf),
  design('frtLemonWedge', 'Lemon wedge', 'lemon, wedge, citrus, slice, fruit', citrus.lemonWedge),
  design(
    'frtOrangeLeaves',
    'Orange with two leaves',
    'orange, citrus, leaves, fruit, juicy',
    citrus.orangeWithLeaves,
  ),
  design(
    'frtOrangeHalfWheel',
    'Orange half-wheel slice',
    'orange, slice, segments, citrus, fruit',
    citrus.orangeHalfWheel,
  ),
  design(
    'frtPineappleCrown',
    'Pineapple with its crown of leaves',
    'pineapple, crown, tropical, fruit, diamond rind',
    tropical.pineapple,
  ),
  design(
    'frtWatermelonTriangle',
    'Watermelon triangle wedge',
    'watermelon, wedge, slice, seeds, fruit',
    tropical.melonWedge,
  ),
  design(
    'frtGrapeBunch',
    'Bunch of grapes with a vine leaf',
    'grapes, bunch, vine leaf, fruit, vineyard',
    berries.grapes,
  ),
  design(
    'frtBananaBunch',
    'Bunch of three bananas',
    'bananas, bunch, banana, tropical, fruit',
    tropical.bananaBunch,
  ),
  design(
    'frtBananaPeeled',
    'Banana half-peeled',
    'banana, peeled, peel, snack, fruit',
    tropical.peeledBanana,
  ),
  design(
    'frtPeachLeaf',
    'Peach with a leaf',
    'peach, leaf, stone fruit, fruit, summer',
    orchard.peachWithLeaf,
  ),
  design(
    'frtAvocadoHalf',
    'Avocado half with its stone',
    'avocado, half, stone, fruit, guacamole',
    orchard.avocadoHalf,
  ),
  design(
    'frtKiwiHalf',
    'Kiwi fruit, whole and a half',
    'kiwi, kiwi fruit, half, seeds, fruit',
    tropical.kiwiHalf,
  ),
  design(
    'frtPomegranate',
    'Pomegranate with its crown',
    'pomegranate, crown, fruit, seeds, autumn fruit',
    orchard.pomegranate,
  ),
  design('frtPlumPair', 'Plum pair with a leaf', 'plums, plum, pair, stone fruit, fruit', orchard.plumPair),
  design('frtFigCut', 'Fig cut in half', 'fig, cut, half, seeds, fruit', orchard.figCut),
  design(
    'frtCoconutHalf',
    'Coconut, whole and a half',
    'coconut, half, whole, tropical, fruit',
    tropical.coconutHalf,
  ),
  design(
    'frtWatermelonWhole',
    'Watermelon, whole and striped',
    'watermelon, whole, stripes, melon, fruit',
    tropical.wholeMelon,
  ),
  design(
    'frtPapayaHalf',
    'Papaya half with its seeds',
    'papaya, pawpaw, half, seeds, tropical fruit',
    tropical.papayaHalf,
  ),
  design(
    'frtBlackberryPair',
    'Blackberry pair on a bramble stem',
    'blackberries, blackberry, bramble, berries, fruit',
    berries.blackberryPair,
  ),
  design(
    'frtMango',
    'Mango with its leaves',
    'mango, tropical, leaves, summer, fruit',
    tropical.mangoWithLeaves,
  ),
  design(
    'frtBlueberrySprig',
    'Blueberries on a sprig',
    'blueberries, blueberry, sprig, berries, fruit',
    berries.blueberrySprig,
  ),
  design(
    'frtLimeWheel',
    'Lime wheel with a slit for a glass rim',
    'lime, wheel, slice, citrus, cocktail',
    citrus.limeWheel,
  ),
  design('frtPearHalf', 'Pear cut in half with its core', 'pear, half, core, pips, fruit', orchard.pearHalf),
  design(
    'frtStarFruit',
    'Star fruit slice',
    'star fruit, carambola, slice, exotic, fruit',
    tropical.starFruit,
  ),
  design(
    'frtFruitBasket',
    'Fruit basket with a handle',
    'fruit basket, basket, apple, grapes, harvest',
    bowls.fruitBasket,
  ),
  design('frtFruitBowl', 'Fruit bowl on a foot', 'fruit bowl, bowl, orange, banana, fruit', bowls.fruitBowl),
  design(
    'frtGeoApple',
    'Apple (geometric)',
    'apple, faceted, geometric, logo, fruit',
    geometric.facetedApple,
  ),
  design('frtGeoPear', 'Pear (geometric)', 'pear, faceted, geometric, logo, fruit', geometric.facetedPear),
  design(
    'frtGeoStrawberry',
    'Strawberry (geometric)',
    'strawberry, faceted, geometric, logo, fruit',
    geometric.facetedStrawberry,
  ),
  design(
    'frtGeoCherries',
    'Cherries (geometric)',
    'cherries, faceted, geometric, logo, fruit',
    geometric.facetedCherries,
  ),
  lineArt('frtRedAppleLine', 'Red apple with a leaf (line art)', 'frtRedApple'),
  lineArt('frtPearLeafLine', 'Pear with a leaf (line art)', 'frtPearLeaf', { wall: 0.06 }),
  badge('frtStrawberryBadge', 'Strawberry badge', 'frtStrawberryCalyx', { scale: 0.66 }),
  badge('frtPomegranateBadge', 'Pomegranate badge', 'frtPomegranate', { frame: 'hexagon', scale: 0.64 }),
)
