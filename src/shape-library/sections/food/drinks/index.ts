/*
 * Registers the cold and hot drinks, the cocktails and the spirits as one section. Four sibling
 * modules supply the drawing functions, which are passed uncalled with an id, a title and a
 * comma-separated list of words. The garnish module is not imported, since its slices, cream and
 * ice are parts that the drink modules build into their own drawings. The last four entries draw
 * nothing themselves but refer to designs of this list by id, two as line art and two as badges.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as cocktails from './cocktails'
import * as geometric from './geometric'
import * as softDrinks from './soft-drinks'
import * as wineAndBeer from './wine-and-beer'

/**
 * Ids and function names often differ, so search by id when tracing a design: drkJuiceGlass is
 * drawn by orangeJuice, drkTumblerIce by tumbler and drkCan by drinkCan. Renaming drkRedWine,
 * drkSnifter, drkBeerMug or drkWineBottle also means changing the variant that repeats the id at
 * the end. Since a variant is made from its design, a change to the coordinates of redWine reaches
 * drkRedWineLine too. Badge scales are set one by one, 0.68 for the mug and 0.7 for the bottle in
 * its shield, so check them after altering the size of either drawing. A function may return a
 * single piece, as snifter does, or an array.
 */
export const shapes = section(
  design(
    'drkMartini',
    'Martini with an olive on a pick',
    'martini, cocktail, olive, glass, bar',
    cocktails.martini,
  ),
  design(
    'drkUmbrellaCocktail',
    'Cocktail with a paper umbrella',
    'cocktail, paper umbrella, hurricane glass, tropical, straw',
    cocktails.umbrellaCocktail,
  ),
  design(
    'drkMargarita',
    'Margarita with a salted rim',
    'margarita, cocktail, salt rim, lime, glass',
    cocktails.margarita,
  ),
  design('drkRedWine', 'Glass of red wine', 'wine glass, red wine, wine, glass, cheers', wineAndBeer.redWine),
  design(
    'drkWineBottle',
    'Wine bottle with a plain label',
    'wine bottle, bottle, wine, label, vineyard',
    wineAndBeer.wineBottle,
  ),
  design('drkBeerMug', 'Beer mug with a foam head', 'beer, mug, foam, pub, cheers', wineAndBeer.beerMug),
  design(
    'drkChampagneBucket',
    'Champagne bottle in an ice bucket',
    'champagne, ice bucket, bottle, celebration, ice',
    wineAndBeer.champagneBucket,
  ),
  design(
    'drkMilkshake',
    'Milkshake with a straw and a cherry',
    'milkshake, whipped cream, cherry, straw, diner',
    softDrinks.milkshake,
  ),
  design(
    'drkSodaBottle',
    'Soda bottle with a straw',
    'soda, bottle, straw, fizzy, bubbles',
    softDrinks.sodaBottle,
  ),
  design(
    'drkLemonadeJug',
    'Lemonade jug with lemon slices',
    'lemonade, jug, pitcher, lemon, summer drink',
    softDrinks.lemonadeJug,
  ),
  design(
    'drkJuiceGlass',
    'Orange juice with a slice on the rim',
    'orange juice, juice, orange slice, straw, breakfast',
    softDrinks.orangeJuice,
  ),
  design(
    'drkTumblerIce',
    'Tumbler with two ice cubes',
    'tumbler, ice cubes, whisky, rocks glass, drink',
    cocktails.tumbler,
  ),
  design(
    'drkHotChocolateCream',
    'Hot chocolate topped with whipped cream',
    'hot chocolate, whipped cream, glass mug, cocoa, winter drink',
    softDrinks.hotChocolate,
  ),
  design(
    'drkCoconutDrink',
    'Coconut drink with a bendy straw',
    'coconut, coconut drink, straw, tropical, beach',
    softDrinks.coconutDrink,
  ),
  design(
    'drkBeerBottle',
    'Beer bottle with a crown cap',
    'beer bottle, beer, bottle, crown cap, pub',
    wineAndBeer.beerBottle,
  ),
  design(
    'drkMojito',
    'Mojito with a sprig of mint',
    'mojito, mint, lime, highball, cocktail',
    cocktails.mojito,
  ),
  design(
    'drkSmoothieJar',
    'Smoothie in a mason jar',
    'smoothie, mason jar, straw, healthy, drink',
    softDrinks.smoothieJar,
  ),
  design(
    'drkBubbleTea',
    'Bubble tea with tapioca pearls',
    'bubble tea, boba, tapioca, straw, milk tea',
    softDrinks.bubbleTea,
  ),
  design('drkSnifter', 'Brandy snifter', 'brandy, snifter, cognac, glass, after dinner', cocktails.snifter),
  design(
    'drkStout',
    'Pint of stout with a creamy head',
    'stout, pint, beer, pub, creamy head',
    wineAndBeer.stout,
  ),
  design(
    'drkCan',
    'Fizzy drink can',
    'drink can, soda can, fizzy drink, can, soft drink',
    softDrinks.drinkCan,
  ),
  design(
    'drkShaker',
    'Cocktail shaker',
    'cocktail shaker, shaker, bar, cocktail, mixology',
    cocktails.shaker,
  ),
  design(
    'drkGeoMartini',
    'Martini glass (geometric)',
    'martini, cocktail glass, faceted, geometric, logo',
    geometric.facetedMartini,
  ),
  design(
    'drkGeoWine',
    'Wine glass (geometric)',
    'wine glass, wine, faceted, geometric, logo',
    geometric.facetedWine,
  ),
  design(
    'drkGeoBottle',
    'Wine bottle (geometric)',
    'wine bottle, bottle, faceted, geometric, logo',
    geometric.facetedBottle,
  ),
  design(
    'drkGeoBeer',
    'Beer mug (geometric)',
    'beer mug, beer, faceted, geometric, logo',
    geometric.facetedBeer,
  ),
  lineArt('drkRedWineLine', 'Glass of red wine (line art)', 'drkRedWine'),
  lineArt('drkSnifterLine', 'Brandy snifter (line art)', 'drkSnifter'),
  badge('drkBeerMugBadge', 'Beer mug badge', 'drkBeerMug', { scale: 0.68 }),
  badge('drkWineBottleBadge', 'Wine bottle badge', 'drkWineBottle', { frame: 'shield', scale: 0.7 }),
)
