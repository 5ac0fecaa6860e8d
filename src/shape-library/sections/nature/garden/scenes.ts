// Small pictures of life in a garden.
import { badge, design, lineArt } from '../../../drawing'
import { hedgeTrimmer, lantern, sundial, tapAndHose } from './fixtures'
import { fishingGnome, gnomeWithSpade, lowPolyGnome, scarecrowPatch } from './gnomes'
import { barrowOfFlowers, greenhouse, pottingBench, pouringCan, raisedBed, topiarySpiral } from './growing'
import { birdFeeder, birdhouse, hedgehogHouse, insectHotel } from './wildlife'

/**
 * The drawing functions are handed over uncalled, so each must work without arguments and return
 * its pieces afresh. The last two entries have no drawing of their own: they name another entry by
 * its id, grdLantern and grdHedgehogHouse, so renaming either id means changing it here too. Both
 * follow the entry they refer to. The badge also sets a scale of 0.76 for the drawing it takes
 * over. Ids here start with grd, while the garden's other lists use gdn or garden.
 */
export const SCENES = [
  design(
    'grdBirdhousePole',
    'Birdhouse on a pole (with a bird)',
    'birdhouse, bird box, nesting box, bird, garden, pole',
    birdhouse,
  ),
  design(
    'grdBirdFeeder',
    'Hanging bird feeder with seeds',
    'bird feeder, feeder, seeds, bird, garden, hanging',
    birdFeeder,
  ),
  design('grdSundial', 'Sundial on its pedestal', 'sundial, pedestal, garden, time, stone, gnomon', sundial),
  design(
    'grdLantern',
    'Garden lantern with a candle',
    'lantern, candle, garden lantern, light, evening, garden',
    lantern,
  ),
  design(
    'grdTopiarySpiral',
    'Spiral topiary in a pot',
    'topiary, spiral, box tree, pot, garden, clipped',
    topiarySpiral,
  ),
  design(
    'grdGnomeSpade',
    'Garden gnome with a spade',
    'gnome, garden gnome, spade, beard, garden, ornament',
    gnomeWithSpade,
  ),
  design(
    'grdGnomeFishing',
    'Garden gnome fishing',
    'gnome, garden gnome, fishing, fishing rod, fish, garden',
    fishingGnome,
  ),
  design(
    'grdCanPouring',
    'Watering can pouring on seedlings',
    'watering can, watering, seedlings, garden, water, growing',
    pouringCan,
  ),
  design(
    'grdTapHose',
    'Garden tap with a coiled hose',
    'garden tap, tap, hose, hosepipe, garden, water',
    tapAndHose,
  ),
  design(
    'grdHedgeTrimmer',
    'Hedge trimmer',
    'hedge trimmer, trimmer, hedge, power tool, garden, cutting',
    hedgeTrimmer,
  ),
  design(
    'grdRaisedBed',
    'Raised bed with cabbages and leeks',
    'raised bed, vegetable bed, cabbages, leeks, allotment, garden',
    raisedBed,
  ),
  design(
    'grdPottingBench',
    'Potting bench with pots',
    'potting bench, pots, seedlings, potting, garden, greenhouse',
    pottingBench,
  ),
  design(
    'grdScarecrowPatch',
    'Scarecrow in the vegetable patch',
    'scarecrow, vegetable patch, crow, allotment, garden, cabbages',
    scarecrowPatch,
  ),
  design(
    'grdHedgehogHouse',
    'Hedgehog house with a hedgehog',
    'hedgehog house, hedgehog, wildlife, garden, shelter, nature',
    hedgehogHouse,
  ),
  design(
    'grdBarrowFlowers',
    'Wheelbarrow full of flowers',
    'wheelbarrow, flowers, barrow, garden, blooms, spring',
    barrowOfFlowers,
  ),
  design(
    'grdInsectHotel',
    'Insect hotel (geometric)',
    'insect hotel, bug hotel, bees, wildlife, garden, geometric',
    insectHotel,
  ),
  design(
    'grdGreenhouseGrow',
    'Greenhouse with plants (geometric)',
    'greenhouse, plants, glasshouse, growing, garden, geometric',
    greenhouse,
  ),
  design(
    'grdGeoGnome',
    'Garden gnome (geometric)',
    'gnome, garden gnome, garden, ornament, geometric, logo',
    lowPolyGnome,
  ),
  lineArt('grdLanternLine', 'Garden lantern (line art)', 'grdLantern'),
  badge('grdHedgehogHouseBadge', 'Hedgehog house badge', 'grdHedgehogHouse', { scale: 0.76 }),
]
