/*
 * Gathers the farm drawings, from this folder, the shared kits and the horse heads, into one
 * exported section. A `design` entry ties an id and a title to a string of keywords and a drawing.
 * The drawing functions of the sibling modules are handed over uncalled, so listing them here does
 * not itself run them. Line-art and badge entries carry no drawing: they name the id of a design
 * in the same list, which makes those ids the link between the two kinds of entry.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { duck, duckling } from '../../../kits/animals/ducks'
import { lamb, lambAtRest } from '../../../kits/animals/lambs'
import { chick } from '../../../kits/chicks'
import { collared } from '../horses/heads'
import * as cattle from './cattle'
import * as equids from './equids'
import * as yard from './farmyard'
import * as geometric from './geometric'
import * as goats from './goats'
import * as llamas from './llamas'
import * as pigs from './pigs'
import * as poultry from './poultry'
import * as sheep from './sheep'

/**
 * The id, not the function name, is what other entries refer to, and the two can differ: `cowHead`
 * draws `cattle.cowFace`, and `horse` draws `equids.shire`. Renaming `cowHead`, `pigFace` or
 * `rooster` means changing both a line-art and a badge entry; `sheep` is used by one line-art
 * entry and `farmHighlandCow` by one badge. Ids starting with `farm` sit beside plain ones, so
 * copy an id exactly as written. Three of the badges set their own scale, from 0.62 to 0.66, while
 * the cow head badge asks for `cutOut` instead.
 */
export const shapes = section(
  design('cow', 'Cow', 'cow, cattle, dairy, farm, animal', cattle.cow),
  design('cowHead', 'Cow head', 'cow, head, face, cattle, dairy', cattle.cowFace),
  design('bullHead', 'Bull head', 'bull, head, horns, cattle, rodeo', cattle.bullFace),
  design(
    'farmHolsteinCow',
    'Holstein cow',
    'holstein, friesian, cow, dairy, cattle, spotted',
    cattle.holstein,
  ),
  design('farmCalf', 'Calf', 'calf, cow, baby animal, cute, farm', cattle.calf),
  design('farmCowGrazing', 'Cow grazing', 'cow, grazing, cattle, field, farm', cattle.cowGrazing),
  design('farmCowLying', 'Cow lying down', 'cow, lying down, resting, cattle, farm', cattle.cowLying),
  design('farmBull', 'Bull', 'bull, cattle, horns, farm, animal', cattle.bull),
  design('farmBullCharging', 'Bull charging', 'bull, charging, rodeo, cattle, angry', cattle.bullCharging),
  design(
    'farmHighlandCow',
    'Highland cow',
    'highland cow, highland, scottish, cow, cattle, shaggy',
    cattle.highland,
  ),
  design('farmJerseyCow', 'Jersey cow with bell', 'jersey, cow, cowbell, dairy, cattle', cattle.jersey),
  design('pig', 'Pig', 'pig, hog, swine, farm, animal', pigs.pig),
  design('pigFace', 'Pig face', 'pig, face, snout, hog, farm', pigs.pigFace),
  design('piglet', 'Piglet', 'piglet, pig, baby animal, cute, farm', pigs.piglet),
  design('farmSow', 'Sow', 'sow, pig, hog, swine, farm', pigs.sow),
  design(
    'farmPotBelliedPig',
    'Pot-bellied pig',
    'pot-bellied pig, pig, pet pig, swine, farm',
    pigs.potBellied,
  ),
  design('sheep', 'Sheep', 'sheep, ewe, wool, flock, farm', sheep.sheep),
  design('ram', 'Ram', 'ram, sheep, horns, wool, farm', sheep.ram),
  design('lamb', 'Lamb', 'lamb, sheep, baby animal, cute, spring', lamb),
  design('farmSuffolkSheep', 'Suffolk sheep', 'suffolk, sheep, ewe, wool, farm', sheep.suffolk),
  design('farmShearedSheep', 'Sheared sheep', 'sheared sheep, shearing, sheep, fleece, wool', sheep.sheared),
  design('farmLambLying', 'Lamb lying down', 'lamb, lying down, sheep, resting, cute', lambAtRest),
  design('goat', 'Goat', 'goat, nanny goat, horns, farm, animal', goats.goat),
  design('farmBillyGoat', 'Billy goat', 'billy goat, goat, horns, beard, farm', goats.billy),
  design('farmNubianGoat', 'Nubian goat', 'nubian goat, goat, dairy goat, long ears, farm', goats.nubian),
  design('farmKidJumping', 'Kid goat leaping', 'kid, goat, baby goat, jumping, playful', goats.kid),
  design('donkey', 'Donkey', 'donkey, burro, ass, farm, animal', equids.donkey),
  design('farmDonkeyHead', 'Donkey head', 'donkey, head, burro, ears, portrait', equids.donkeyHead),
  design('farmMule', 'Pack mule', 'mule, pack mule, donkey, pack animal, farm', equids.mule),
  design(
    'horse',
    'Shire horse',
    'shire horse, draught horse, draft horse, horse, clydesdale, farm',
    equids.shire,
  ),
  design(
    'horseHead',
    'Draught horse head',
    'horse, draught horse, horse collar, head, plough horse',
    collared,
  ),
  design('farmLlama', 'Llama', 'llama, camelid, wool, farm, animal', llamas.llama),
  design('farmAlpaca', 'Alpaca', 'alpaca, camelid, fluffy, wool, farm', llamas.alpaca),
  design('farmLlamaHead', 'Llama head', 'llama, head, camelid, portrait, farm', llamas.llamaHead),
  design('farmAlpacaHead', 'Alpaca head', 'alpaca, head, cute, fluffy, camelid', llamas.alpacaHead),
  design('hen', 'Hen', 'hen, chicken, poultry, farm, bird', poultry.hen),
  design('rooster', 'Rooster', 'rooster, cockerel, chicken, poultry, farm', poultry.rooster),
  design('chick', 'Chick', 'chick, baby chicken, cute, easter, spring', chick),
  design('duck', 'Duck', 'duck, farm duck, poultry, bird, pond', duck),
  design('goose', 'Goose', 'goose, gander, poultry, bird, farm', poultry.goose),
  design('turkey', 'Turkey', 'turkey, thanksgiving, poultry, bird, farm', poultry.turkey),
  design(
    'farmTurkeyFanned',
    'Turkey fanned (front)',
    'turkey, tail fan, thanksgiving, gobbler, bird',
    poultry.turkeyFanned,
  ),
  design('farmHenOnNest', 'Hen on her nest', 'hen, nest, broody hen, eggs, chicken', poultry.henOnNest),
  design(
    'farmRoosterCrowing',
    'Rooster crowing',
    'rooster, crowing, cockerel, morning, chicken',
    poultry.roosterCrowing,
  ),
  design(
    'farmChickHatching',
    'Chick hatching',
    'chick, hatching, egg, easter, baby chicken',
    poultry.chickHatching,
  ),
  design('farmDuckling', 'Farm duckling', 'duckling, duck, baby animal, cute, spring', duckling),
  design(
    'farmDucklings',
    'Ducklings in a row',
    'ducklings, ducks, in a row, swimming, cute',
    poultry.ducklings,
  ),
  design(
    'farmGooseHonking',
    'Goose honking',
    'goose, honking, angry goose, wings, bird',
    poultry.gooseHonking,
  ),
  design('haystack', 'Haystack', 'haystack, hay, straw, harvest, farm', yard.haystack),
  design('milkChurn', 'Milk churn', 'milk churn, milk can, dairy, milk, farm', yard.milkChurn),
  design('scarecrow', 'Scarecrow', 'scarecrow, harvest, autumn, field, farm', yard.scarecrow),
  design('pitchfork', 'Pitchfork', 'pitchfork, hay fork, tool, garden, farm', yard.pitchfork),
  design('farmBarnCat', 'Barn cat on a bale', 'barn cat, cat, hay bale, mouser, farm', yard.barnCat),
  design('farmEggBasket', 'Eggs in a basket', 'eggs, egg basket, basket, fresh eggs, easter', yard.eggBasket),
  design('farmMilkBottle', 'Milk bottle', 'milk bottle, milk, dairy, bottle, farm', yard.milkBottle),
  design('farmRoundBale', 'Round hay bale', 'hay bale, round bale, hay, harvest, farm', yard.roundBale),
  design('farmWheatSheaf', 'Farm wheat sheaf', 'wheat, sheaf, harvest, grain, bread', yard.wheatSheaf),
  design(
    'farmGeoWheelbarrow',
    'Wheelbarrow (geometric)',
    'wheelbarrow, barrow, geometric, garden, farm',
    geometric.wheelbarrow,
  ),
  design(
    'farmGeoBale',
    'Hay bale (geometric)',
    'hay bale, square bale, geometric, straw, farm',
    geometric.bale,
  ),
  design(
    'farmGeoGate',
    'Farm gate (geometric)',
    'gate, five-bar gate, geometric, fence, farm',
    geometric.gate,
  ),
  design(
    'farmGeoTrough',
    'Water trough (geometric)',
    'trough, water trough, geometric, feeding, farm',
    geometric.trough,
  ),
  design(
    'farmGeoVane',
    'Weather vane (geometric)',
    'weather vane, cockerel, geometric, wind, farm',
    geometric.weatherVane,
  ),
  lineArt('farmCowHeadLine', 'Cow head (line art)', 'cowHead'),
  lineArt('farmPigFaceLine', 'Pig face (line art)', 'pigFace'),
  lineArt('farmSheepLine', 'Sheep (line art)', 'sheep'),
  lineArt('farmRoosterLine', 'Rooster (line art)', 'rooster'),
  badge('farmCowHeadBadge', 'Cow head badge', 'cowHead', { cutOut: true }),
  badge('farmPigFaceBadge', 'Pig face badge', 'pigFace', { scale: 0.64 }),
  badge('farmRoosterShield', 'Rooster shield', 'rooster', { frame: 'shield', scale: 0.62 }),
  badge('farmHighlandHex', 'Highland cow hexagon badge', 'farmHighlandCow', {
    frame: 'hexagon',
    scale: 0.66,
  }),
)
