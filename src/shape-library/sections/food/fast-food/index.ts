/*
 * Gathers the fast food drawings into one section, tying each to an id, a title and a line of
 * comma-separated search words. The drawings come from four sibling modules, imported as
 * namespaces so that a reference such as rolls.hotDog shows where its shape is built. The
 * functions are handed over uncalled, so listing a shape here does not itself build its pieces. A
 * second group of entries has no drawing function: line art and badges name the id of a design in
 * the same list and are derived from that. Ids therefore link entries to one another as well as
 * naming them.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as asian from './asian'
import * as geometric from './geometric'
import * as rolls from './rolls'
import * as snacks from './snacks'
import * as street from './street-food'

/**
 * The ids share the prefix ffd, and the straight-edged versions continue it with Geo, which keeps
 * ffdGeoBurger apart from ffdCheeseburger. An id must stay unique, and renaming one can affect a
 * second entry: ffdPizzaSlice is also named by ffdPizzaBadge, and ffdFriedDrumstick by
 * ffdFriedDrumstickLine. Derived entries stand at the end, after the designs they refer to. Both
 * badges shrink their shape to 0.66 of its size to leave room for the frame, and the corn dog asks
 * for a shield by name. A drawing may be a list of pieces or a single one, as with
 * snacks.friedDrumstick, so both forms must keep working here.
 */
export const shapes = section(
  design(
    'ffdCheeseburger',
    'Cheeseburger with sesame seeds',
    'burger, cheeseburger, sesame, fast food, lettuce',
    rolls.cheeseburger,
  ),
  design(
    'ffdDoubleBurger',
    'Double burger with two patties',
    'burger, double, patty, cheese, fast food',
    rolls.doubleBurger,
  ),
  design(
    'ffdPizzaSlice',
    'Pizza slice with pepperoni',
    'pizza, slice, pepperoni, cheese, fast food',
    snacks.pizzaSlice,
  ),
  design(
    'ffdWholePizza',
    'Whole pizza with a slice pulled out',
    'pizza, whole, slices, pepperoni, italian',
    snacks.wholePizza,
  ),
  design('ffdHotDog', 'Hot dog with mustard', 'hot dog, sausage, bun, mustard, fast food', rolls.hotDog),
  design(
    'ffdFriesCarton',
    'Fries in a carton',
    'fries, chips, carton, potato, fast food',
    snacks.friesCarton,
  ),
  design('ffdTaco', 'Taco with lettuce and tomato', 'taco, mexican, shell, lettuce, fast food', street.taco),
  design(
    'ffdPopcornTub',
    'Popcorn in a striped tub',
    'popcorn, tub, cinema, movies, snack',
    snacks.popcornTub,
  ),
  design('ffdCrispsBag', 'Bag of crisps', 'crisps, chips, bag, packet, snack', snacks.crispsBag),
  design('ffdNigiri', 'Salmon nigiri', 'sushi, nigiri, salmon, rice, japanese', asian.nigiri),
  design('ffdMakiRolls', 'Maki sushi rolls', 'sushi, maki, rolls, nori, japanese', asian.makiRolls),
  design(
    'ffdChopsticksMaki',
    'Chopsticks holding a maki roll',
    'chopsticks, sushi, maki, roll, japanese',
    asian.makiInChopsticks,
  ),
  design(
    'ffdNoodleBox',
    'Noodles in a takeaway box',
    'noodles, takeaway, box, chopsticks, chinese food',
    asian.noodleBox,
  ),
  design('ffdClubSandwich', 'Club sandwich half', 'sandwich, club, lettuce, ham, lunch', rolls.clubSandwich),
  design('ffdBurrito', 'Burrito wrapped in foil', 'burrito, wrap, foil, mexican, tortilla', street.burrito),
  design(
    'ffdSubRoll',
    'Sub roll with lettuce and meat',
    'sub, roll, sandwich, baguette, deli',
    rolls.subRoll,
  ),
  design(
    'ffdFriedEgg',
    'Fried egg, sunny side up',
    'egg, fried egg, yolk, breakfast, sunny side up',
    snacks.friedEgg,
  ),
  design(
    'ffdFriedDrumstick',
    'Fried chicken drumstick',
    'chicken, drumstick, fried chicken, crispy, fast food',
    snacks.friedDrumstick,
  ),
  design('ffdKebab', 'Kebab skewer', 'kebab, skewer, barbecue, grill, shish', street.kebab),
  design('ffdNachos', 'Nachos in a bowl', 'nachos, tortilla chips, bowl, mexican, snack', snacks.nachos),
  design(
    'ffdCornDog',
    'Corn dog with mustard',
    'corn dog, sausage, stick, fair food, mustard',
    street.cornDog,
  ),
  design(
    'ffdFishAndChips',
    'Fish and chips in a paper cone',
    'fish and chips, chips, cone, seaside, takeaway',
    snacks.fishAndChips,
  ),
  design('ffdCheeseWedge', 'Wedge of holey cheese', 'cheese, wedge, holes, snack, dairy', snacks.cheeseWedge),
  design(
    'ffdRamen',
    'Bowl of ramen with chopsticks',
    'ramen, noodles, bowl, chopsticks, japanese',
    asian.ramen,
  ),
  design('ffdOnigiri', 'Onigiri rice ball', 'onigiri, rice ball, nori, japanese, snack', asian.onigiri),
  design(
    'ffdGeoBurger',
    'Burger (geometric)',
    'burger, faceted, geometric, logo, fast food',
    geometric.facetedBurger,
  ),
  design(
    'ffdGeoPizza',
    'Pizza slice (geometric)',
    'pizza, slice, faceted, geometric, logo',
    geometric.facetedPizza,
  ),
  design(
    'ffdGeoFries',
    'Fries carton (geometric)',
    'fries, carton, faceted, geometric, logo',
    geometric.facetedFries,
  ),
  design(
    'ffdGeoHotDog',
    'Hot dog (geometric)',
    'hot dog, sausage, faceted, geometric, logo',
    geometric.facetedHotDog,
  ),
  design(
    'ffdGeoCheese',
    'Cheese wedge (geometric)',
    'cheese, wedge, faceted, geometric, logo',
    geometric.facetedCheese,
  ),
  lineArt('ffdFriedDrumstickLine', 'Fried chicken drumstick (line art)', 'ffdFriedDrumstick'),
  lineArt('ffdCrispsBagLine', 'Bag of crisps (line art)', 'ffdCrispsBag'),
  lineArt('ffdPopcornTubLine', 'Popcorn in a striped tub (line art)', 'ffdPopcornTub'),
  badge('ffdPizzaBadge', 'Pizza slice badge', 'ffdPizzaSlice', { scale: 0.66 }),
  badge('ffdCornDogBadge', 'Corn dog shield badge', 'ffdCornDog', { frame: 'shield', scale: 0.66 }),
)
