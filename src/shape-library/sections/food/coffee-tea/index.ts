/*
 * Registers the coffee and tea drawings as one section. The five sibling modules supply functions
 * that build the pieces, and these are handed over uncalled, together with an id, a title and a
 * comma-separated list of words. The entries at the end work differently: line art and badges name
 * an existing design by its id and take no drawing function. A new drawing therefore needs its
 * function in one of the modules and an entry here, while a variant needs just the entry.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as brewing from './brewing'
import * as cups from './cups'
import * as geometric from './geometric'
import * as plants from './plants'
import * as pots from './pots'

/**
 * The ids are plain strings that the last four entries repeat, so renaming one means following it
 * there: cofBean is used by both cofBeanLine and cofBeanBadge. Mind that cofBean and cofBeans
 * differ by one letter and are separate designs, with one bean and with three. An id need not
 * match its function's name either, as cofMugPair is drawn by clinkingMugs. The functions may
 * return one piece or an array; teaBag gives the former and espresso the latter. The bean badge
 * names no frame, while the teapot badge asks for a hexagon and a slightly smaller scale.
 */
export const shapes = section(
  design('cofEspresso', 'Espresso cup and saucer', 'espresso, coffee, cup, saucer, steam', cups.espresso),
  design(
    'cofCappuccino',
    'Cappuccino with a latte-art heart',
    'cappuccino, latte art, heart, coffee, cup',
    cups.cappuccino,
  ),
  design(
    'cofTakeaway',
    'Takeaway cup with a sleeve',
    'takeaway cup, coffee to go, lid, sleeve, coffee',
    cups.takeawayCup,
  ),
  design('cofMugSpoon', 'Mug with a teaspoon', 'mug, teaspoon, coffee, tea, steam', cups.mugWithSpoon),
  design('cofMugPair', 'Pair of mugs clinking', 'mugs, pair, cheers, coffee, tea', cups.clinkingMugs),
  design(
    'cofLatteGlass',
    'Latte macchiato glass',
    'latte, latte macchiato, glass, layers, coffee',
    cups.latteGlass,
  ),
  design(
    'cofRoundTeapot',
    'Round-bellied teapot',
    'teapot, round, tea, spout, afternoon tea',
    pots.roundTeapot,
  ),
  design(
    'cofTallTeapot',
    'Tall teapot with a long spout',
    'teapot, tall, tea, long spout, pot',
    pots.tallTeapot,
  ),
  design('cofCastIron', 'Cast-iron teapot', 'cast iron, teapot, tetsubin, tea, hobnail', pots.castIronTeapot),
  design('cofBean', 'Coffee bean', 'coffee bean, bean, coffee, roast, cafe', plants.coffeeBean),
  design('cofBeans', 'Three coffee beans', 'coffee beans, beans, coffee, roast, cafe', plants.coffeeBeans),
  design(
    'cofCafetiere',
    'Cafetiere (French press)',
    'cafetiere, french press, coffee, plunger, brew',
    brewing.cafetiere,
  ),
  design('cofMokaPot', 'Moka pot', 'moka pot, stovetop, coffee, espresso, brew', brewing.mokaPot),
  design(
    'cofEspressoMachine',
    'Espresso machine with a cup',
    'espresso machine, coffee machine, barista, cafe, coffee',
    brewing.espressoMachine,
  ),
  design('cofTeaBag', 'Tea bag with its string and tag', 'tea bag, tag, string, tea, brew', brewing.teaBag),
  design('cofCupTeaBag', 'Teacup with a tea bag', 'teacup, tea bag, saucer, tea, brew', cups.cupWithTeaBag),
  design(
    'cofGrinder',
    'Hand coffee grinder',
    'coffee grinder, mill, crank, coffee, vintage',
    brewing.coffeeGrinder,
  ),
  design(
    'cofCoffeeSprig',
    'Coffee plant sprig with cherries',
    'coffee plant, coffee cherries, sprig, leaves, coffee',
    plants.coffeeSprig,
  ),
  design(
    'cofTeaSprig',
    'Tea sprig, two leaves and a bud',
    'tea plant, tea leaves, bud, sprig, tea',
    plants.teaSprig,
  ),
  design(
    'cofPourOver',
    'Pour-over dripper on a server',
    'pour over, dripper, filter coffee, server, coffee',
    brewing.pourOver,
  ),
  design(
    'cofIcedCoffee',
    'Iced coffee with a straw',
    'iced coffee, ice, straw, cold brew, coffee',
    cups.icedCoffee,
  ),
  design(
    'cofGooseneck',
    'Gooseneck kettle',
    'gooseneck kettle, kettle, pour over, coffee, tea',
    pots.gooseneckKettle,
  ),
  design(
    'cofGeoCup',
    'Coffee cup and saucer (geometric)',
    'coffee cup, saucer, faceted, geometric, logo',
    geometric.facetedCup,
  ),
  design(
    'cofGeoBean',
    'Coffee bean (geometric)',
    'coffee bean, faceted, geometric, logo, roast',
    geometric.facetedBean,
  ),
  design(
    'cofGeoTeapot',
    'Teapot (geometric)',
    'teapot, faceted, geometric, logo, tea',
    geometric.facetedTeapot,
  ),
  design(
    'cofGeoCoffeeBag',
    'Bag of coffee (geometric)',
    'coffee bag, beans, faceted, geometric, logo',
    geometric.facetedCoffeeBag,
  ),
  lineArt('cofBeanLine', 'Coffee bean (line art)', 'cofBean'),
  lineArt('cofTakeawayLine', 'Takeaway cup with a sleeve (line art)', 'cofTakeaway'),
  badge('cofBeanBadge', 'Coffee bean badge', 'cofBean', { scale: 0.7 }),
  badge('cofTeapotBadge', 'Round teapot badge', 'cofRoundTeapot', { frame: 'hexagon', scale: 0.66 }),
)
