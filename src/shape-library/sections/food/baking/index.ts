/*
 * Gathers the drawings of the seven modules beside it into one section, exported as shapes. Each
 * design pairs an id, a title and search words with a drawing function, which is handed over and
 * not called here. Line art and badges have no drawing function of their own: they name a design
 * by its id. An id is therefore written in more than one place, and renaming a design means
 * changing the entries that point to it as well.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as batter from './batter'
import * as biscuits from './biscuits'
import * as breads from './breads'
import * as cakes from './cakes'
import * as geometric from './geometric'
import * as ices from './ices'
import * as pies from './pies'

/**
 * Ids start with bak, and the straight-edged drawings with bakGeo. Some functions return one
 * piece, such as cobLoaf, and others a list, such as tinLoaf; design is given both kinds. The
 * three line art entries all point to drawings made of a single piece. The entries derived from
 * others stand at the end, after the designs they name: bakCroissantLine, for example, refers to
 * bakCroissant. Badges set their own scale, from 0.62 in the shield to 0.74 where no frame is
 * given. To add a drawing, export its function from a module and give it a design with an unused
 * id here.
 */
export const shapes = section(
  design(
    'bakDripCake',
    'Layer cake with chocolate drips',
    'layer cake, drip cake, cake, icing, cherry',
    cakes.dripCake,
  ),
  design(
    'bakCakeSlice',
    'Slice of layer cake with a cherry',
    'cake slice, layer cake, slice, cherry, dessert',
    cakes.cakeSlice,
  ),
  design(
    'bakBundtCake',
    'Bundt cake with glaze',
    'bundt cake, ring cake, glaze, cake, baking',
    cakes.bundtCake,
  ),
  design('bakSwissRoll', 'Swiss roll log', 'swiss roll, roulade, sponge, cream, cake', cakes.swissRoll),
  design(
    'bakDonutSprinkles',
    'Iced doughnut with sprinkles',
    'doughnut, donut, sprinkles, icing, sweet',
    biscuits.sprinkledDoughnut,
  ),
  design(
    'bakDonutStack',
    'Stack of three iced doughnuts',
    'doughnuts, donuts, stack, icing, sweet',
    biscuits.doughnutStack,
  ),
  design(
    'bakDonutBitten',
    'Iced doughnut with a bite out',
    'doughnut, donut, bitten, bite, icing',
    biscuits.bittenDoughnut,
  ),
  design(
    'bakChocChipCookie',
    'Chocolate chip cookie with a bite out',
    'cookie, chocolate chip, biscuit, bitten, baking',
    biscuits.chocolateChipCookie,
  ),
  design(
    'bakIcedCookie',
    'Iced flower sugar cookie',
    'sugar cookie, iced cookie, flower, icing, biscuit',
    biscuits.icedCookie,
  ),
  design(
    'bakSandwichCookie',
    'Cream sandwich cookie with a bite out',
    'sandwich cookie, cream, biscuit, cookie, snack',
    biscuits.sandwichCookie,
  ),
  design('bakMacaron', 'Macaron', 'macaron, french, pastry, shells, filling', biscuits.macaron),
  design(
    'bakMacaronStack',
    'Stack of three macarons',
    'macarons, stack, french, pastry, tower',
    biscuits.macaronStack,
  ),
  design(
    'bakDoubleCone',
    'Two-scoop cone with a chocolate flake',
    'ice cream, cone, two scoops, chocolate flake, dessert',
    ices.doubleCone,
  ),
  design(
    'bakSundaeGlass',
    'Sundae in a tulip glass',
    'sundae, ice cream, whipped cream, cherry, glass',
    ices.sundaeGlass,
  ),
  design(
    'bakDippedLolly',
    'Chocolate-dipped ice lolly',
    'ice lolly, popsicle, chocolate, dipped, ice cream',
    ices.dippedLolly,
  ),
  design(
    'bakCherryPie',
    'Cherry pie in a crimped dish',
    'cherry pie, pie, lattice, crust, baking',
    pies.cherryPie,
  ),
  design(
    'bakMeringueSlice',
    'Slice of lemon meringue pie',
    'lemon meringue, pie slice, meringue, pie, dessert',
    pies.meringueSlice,
  ),
  design('bakCroissant', 'Croissant', 'croissant, pastry, french, breakfast, bakery', breads.croissant),
  design('bakTinLoaf', 'Tin loaf', 'tin loaf, bread, loaf, sandwich loaf, bakery', breads.tinLoaf),
  design(
    'bakCobLoaf',
    'Cob loaf with slashes',
    'cob loaf, bread, round loaf, sourdough, bakery',
    breads.cobLoaf,
  ),
  design('bakBaguette', 'Baguette', 'baguette, french stick, bread, loaf, bakery', breads.baguette),
  design('bakPretzel', 'Salted pretzel', 'pretzel, salted, knot, bread, snack', breads.pretzel),
  design(
    'bakCinnamonRoll',
    'Cinnamon roll',
    'cinnamon roll, cinnamon bun, swirl, pastry, bakery',
    breads.cinnamonRoll,
  ),
  design(
    'bakBlueberryMuffin',
    'Blueberry muffin in a paper case',
    'muffin, blueberry, paper case, baking, breakfast',
    cakes.blueberryMuffin,
  ),
  design(
    'bakFruitTart',
    'Fruit tart with berries',
    'fruit tart, tart, berries, strawberry, pastry',
    pies.fruitTart,
  ),
  design(
    'bakCakeDome',
    'Cake stand with a glass dome',
    'cake stand, cake dome, cloche, cake, tea party',
    cakes.cakeDome,
  ),
  design(
    'bakBatterBowl',
    'Mixing bowl of batter with a spoon',
    'mixing bowl, batter, wooden spoon, baking, kitchen',
    batter.batterBowl,
  ),
  design('bakEclair', 'Chocolate eclair', 'eclair, chocolate, choux, pastry, french', breads.eclair),
  design(
    'bakPancakes',
    'Stack of pancakes with syrup',
    'pancakes, stack, syrup, butter, breakfast',
    batter.pancakes,
  ),
  design('bakWaffle', 'Belgian waffle', 'waffle, belgian waffle, butter, breakfast, grid', batter.waffle),
  design(
    'bakCookieJar',
    'Cookie jar with a stack of cookies',
    'cookie jar, jar, cookies, biscuits, kitchen',
    biscuits.cookieJar,
  ),
  design(
    'bakIceCreamSandwich',
    'Ice cream sandwich with a bite out',
    'ice cream sandwich, wafer, ice cream, bitten, summer treat',
    ices.iceCreamSandwich,
  ),
  design(
    'bakPipingBag',
    'Piping bag with a star nozzle',
    'piping bag, icing, frosting, nozzle, cake decorating',
    batter.pipingBag,
  ),
  design(
    'bakGeoDonut',
    'Iced doughnut (geometric)',
    'doughnut, faceted, geometric, logo, bakery',
    geometric.facetedDoughnut,
  ),
  design(
    'bakGeoCroissant',
    'Croissant (geometric)',
    'croissant, faceted, geometric, logo, bakery',
    geometric.facetedCroissant,
  ),
  design(
    'bakGeoPieSlice',
    'Pie slice (geometric)',
    'pie slice, faceted, geometric, logo, dessert',
    geometric.facetedPieSlice,
  ),
  design(
    'bakGeoMuffin',
    'Muffin (geometric)',
    'muffin, faceted, geometric, logo, bakery',
    geometric.facetedMuffin,
  ),
  design(
    'bakGeoLoaf',
    'Tin loaf (geometric)',
    'tin loaf, bread, faceted, geometric, logo',
    geometric.facetedLoaf,
  ),
  design(
    'bakGeoMacaron',
    'Macaron (geometric)',
    'macaron, faceted, geometric, logo, patisserie',
    geometric.facetedMacaron,
  ),
  lineArt('bakCroissantLine', 'Croissant (line art)', 'bakCroissant'),
  lineArt('bakCobLoafLine', 'Cob loaf with slashes (line art)', 'bakCobLoaf'),
  lineArt('bakChocChipCookieLine', 'Chocolate chip cookie (line art)', 'bakChocChipCookie'),
  badge('bakDonutBadge', 'Iced doughnut badge', 'bakDonutSprinkles', { scale: 0.74 }),
  badge('bakMacaronBadge', 'Macaron badge', 'bakMacaron', { frame: 'hexagon', scale: 0.64 }),
  badge('bakCakeSliceBadge', 'Cake slice badge', 'bakCakeSlice', { frame: 'shield', scale: 0.62 }),
)
