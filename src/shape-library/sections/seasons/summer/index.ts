/*
 * Gathers the summer drawings into one section. Ready lists such as BEACH and MARKS are spread in
 * as they are, while the drawing functions of afloat, garden, geometric and outings are wrapped
 * here with an id, a title and search words. They are handed over uncalled, so design receives the
 * function and not its pieces. The line art and badge entries draw on other entries by id, which
 * ties those strings to the designs above them.
 */
import {
  badge,
  box,
  design,
  k,
  lineArt,
  ngon,
  type Piece,
  section,
  shape,
  slot,
  star,
} from '../../../drawing'
import * as afloat from './afloat'
import { BEACH } from './beach'
import * as garden from './garden'
import * as geometric from './geometric'
import { MARKS } from './marks'
import * as outings from './outings'
import { SUN } from './sun'
import { TRAVEL } from './travel'
import { TREATS } from './treats'
import { WATER } from './water'

/** On its stick. */
const lolly = (): Piece[] => [
  k`-24 30 c, -24 -34, -18 -54, 0 -62, 18 -54, 24 -34, 24 30 c`.holed(
    slot(k`-10 -36, -10 14`, 6),
    slot(k`10 -36, 10 14`, 6),
  ),
  box(-6, 26, 6, 62, 5),
]

/**
 * The sun's opening has a radius of 0.36 against 0.56 at the star's inner points, which leaves a
 * ring about 0.2 thick at its thinnest points.
 */
const EMBLEMS = [
  shape('summerSun', 'Sun', { regular: true, bends: true }, () =>
    star(12, 0.92, 0.56, { flat: 0.16 }).holed(ngon(12, 0.36, -75)),
  ),
  design('summerPopsicle', 'Ice lolly', 'ice lolly, popsicle, lolly', () => lolly()),
]

/**
 * The last three entries hold no drawing of their own but name a design by its id:
 * smrStrawberryPunnet, smrYachtHeeling and smrStrawHat. The ids are plain strings, so the compiler
 * may not notice a rename made in one place; change both together. The badges' scale shrinks the
 * drawing to fit the frame.
 */
const SCENES = [
  design(
    'smrYachtHeeling',
    'Yacht heeling in the wind',
    'yacht, sailing, sailboat, heeling, summer, sea',
    afloat.yacht,
  ),
  design(
    'smrLighthouseWaves',
    'Lighthouse with breaking waves',
    'lighthouse, waves, breaking wave, coast, summer, seaside',
    afloat.lighthouse,
  ),
  design(
    'smrSandals',
    'Pair of sandals',
    'sandals, shoes, footwear, beach, summer, holiday',
    outings.sandals,
  ),
  design(
    'smrStrawHat',
    'Straw hat with a ribbon',
    'straw hat, sun hat, hat, ribbon, summer, holiday',
    outings.strawHat,
  ),
  design(
    'smrKayakPaddle',
    'Kayak and paddle',
    'kayak, paddle, canoe, paddling, summer, water sports',
    afloat.kayak,
  ),
  design(
    'smrFishingBoat',
    'Harbour fishing boat',
    'fishing boat, trawler, boat, harbour, summer, sea',
    afloat.fishingBoat,
  ),
  design(
    'smrDragonflyReeds',
    'Dragonfly over the reeds',
    'dragonfly, reeds, bulrushes, pond, summer, insect',
    garden.dragonfly,
  ),
  design(
    'smrStrawberryPunnet',
    'Strawberries in a punnet',
    'strawberries, punnet, fruit, berries, summer, picking',
    garden.strawberries,
  ),
  design(
    'smrBarbecue',
    'Barbecue with sausages',
    'barbecue, bbq, grill, sausages, summer, cooking',
    garden.barbecue,
  ),
  design(
    'smrHammockPalms',
    'Hammock between palms',
    'hammock, palm trees, tropical, relaxing, summer, holiday',
    outings.hammock,
  ),
  design(
    'smrCamperSurf',
    'Camper van with a surfboard',
    'camper van, campervan, surfboard, road trip, summer, holiday',
    outings.camper,
  ),
  design(
    'smrPaddleboarder',
    'Paddleboarder',
    'paddleboard, paddleboarder, sup, water sports, summer, sea',
    afloat.paddleboarder,
  ),
  design(
    'smrBikeBasket',
    'Bicycle with a basket of flowers',
    'bicycle, bike, basket, flowers, summer, cycling',
    outings.bicycle,
  ),
  design(
    'smrLoungerParasol',
    'Sun lounger under a parasol',
    'sun lounger, parasol, beach, sunbathing, summer, holiday',
    outings.lounger,
  ),
  design(
    'smrGeoPalm',
    'Palm island (geometric)',
    'palm tree, island, tropical, summer, geometric, logo',
    geometric.palmIsland,
  ),
  design(
    'smrGeoPineapple',
    'Pineapple (geometric)',
    'pineapple, fruit, tropical, summer, geometric, logo',
    geometric.pineapple,
  ),
  design(
    'smrGeoBeachHut',
    'Beach hut (geometric)',
    'beach hut, seaside, hut, summer, geometric, logo',
    geometric.beachHut,
  ),
  lineArt('smrStrawberryLine', 'Strawberries in a punnet (line art)', 'smrStrawberryPunnet'),
  badge('smrYachtBadge', 'Heeling yacht badge', 'smrYachtHeeling', { frame: 'square', scale: 0.72 }),
  badge('smrStrawHatBadge', 'Straw hat badge', 'smrStrawHat', { scale: 0.74 }),
]

/**
 * The lists are joined in this order, emblems first and scenes last. A new list of shapes has to
 * be spread here to become part of the section.
 */
export const shapes = section(
  ...EMBLEMS,
  ...SUN,
  ...BEACH,
  ...WATER,
  ...TREATS,
  ...TRAVEL,
  ...MARKS,
  ...SCENES,
)
