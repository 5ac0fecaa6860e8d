/*
 * Gathers the kitchen drawings into one section, pairing functions from five sibling modules with
 * the ids, titles and search words under which they are offered. The functions are passed by
 * reference, and nothing is drawn in this module itself. At the end of the list, three line-art
 * versions and two badges reuse earlier designs through their ids, so those ids act as links
 * inside the section as well as names for the shapes.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as cook from './cook'
import * as geometric from './geometric'
import * as pots from './pots-and-pans'
import * as seasoning from './seasoning'
import * as utensils from './utensils'

/**
 * Before renaming or dropping `ktcWhistlingKettle`, `ktcPepperMill`, `ktcSaucepanLid`,
 * `ktcChefToque` or `ktcMortarPestle`, look at the closing entries, which refer to them as plain
 * strings. A reworked `pots.whistlingKettle` also changes its line art, whereas `ktcGeoKettle` has
 * its own drawing and stays as it was. Both badges shrink their design to 0.66; the toque names no
 * frame and so takes the default, while the mortar asks for a hexagon. Titles and function names
 * need not agree: `utensils.slottedTurner` is offered as a slotted spatula, with `turner` kept
 * among its search words.
 */
export const shapes = section(
  design('ktcChefToque', "Chef's toque with pleats", 'chef, toque, hat, cook, kitchen', cook.chefsToque),
  design(
    'ktcBalloonWhisk',
    'Balloon whisk',
    'whisk, balloon whisk, baking, utensil, kitchen',
    utensils.balloonWhisk,
  ),
  design(
    'ktcRollingPinDough',
    'Rolling pin on rolled dough',
    'rolling pin, dough, pastry, baking, kitchen',
    utensils.rollingPinOnDough,
  ),
  design(
    'ktcSpoonForkCrossed',
    'Wooden spoon and fork crossed',
    'wooden spoon, fork, crossed, utensils, cooking',
    utensils.crossedSpoonAndFork,
  ),
  design('ktcLadle', 'Soup ladle', 'ladle, soup, utensil, serving, kitchen', utensils.ladle),
  design(
    'ktcSlottedTurner',
    'Slotted spatula',
    'spatula, turner, slotted, utensil, frying',
    utensils.slottedTurner,
  ),
  design('ktcChefKnife', "Chef's knife", 'knife, chef knife, blade, cutting, kitchen', utensils.chefsKnife),
  design(
    'ktcSaltPepper',
    'Salt and pepper shakers',
    'salt, pepper, shakers, seasoning, table',
    seasoning.saltAndPepper,
  ),
  design('ktcSaucepanLid', 'Saucepan with its lid', 'saucepan, pan, lid, pot, cooking', pots.saucepan),
  design('ktcStockPot', 'Stock pot with steam', 'stock pot, pot, steam, soup, cooking', pots.stockPot),
  design(
    'ktcStandMixer',
    'Stand mixer with its bowl',
    'stand mixer, mixer, bowl, baking, appliance',
    pots.standMixer,
  ),
  design('ktcOvenMitt', 'Quilted oven mitt', 'oven mitt, glove, quilted, baking, kitchen', cook.ovenMitt),
  design(
    'ktcKnifeBoard',
    'Knife on a chopping board',
    'chopping board, knife, cutting board, prep, kitchen',
    utensils.knifeOnBoard,
  ),
  design(
    'ktcCharcoalGrill',
    'Charcoal grill with its lid raised',
    'grill, barbecue, charcoal, bbq, cookout',
    pots.charcoalGrill,
  ),
  design(
    'ktcWhistlingKettle',
    'Whistling stovetop kettle',
    'kettle, whistling, tea, stove, kitchen',
    pots.whistlingKettle,
  ),
  design(
    'ktcToaster',
    'Toaster with two slices',
    'toaster, toast, bread, breakfast, appliance',
    pots.toaster,
  ),
  design('ktcBoxGrater', 'Box grater', 'grater, cheese grater, box grater, utensil, kitchen', pots.boxGrater),
  design(
    'ktcMeasuringJug',
    'Measuring jug',
    'measuring jug, jug, measure, baking, kitchen',
    pots.measuringJug,
  ),
  design(
    'ktcMeasuringSpoons',
    'Measuring spoons fanned out',
    'measuring spoons, spoons, measure, baking, kitchen',
    utensils.measuringSpoons,
  ),
  design(
    'ktcBibApron',
    'Bib apron with a pocket and ties',
    'apron, bib apron, pocket, cook, kitchen',
    cook.bibApron,
  ),
  design(
    'ktcPepperMill',
    'Pepper mill',
    'pepper mill, pepper grinder, grinder, seasoning, kitchen',
    seasoning.pepperMill,
  ),
  design(
    'ktcMortarPestle',
    'Mortar and pestle',
    'mortar, pestle, grinding, spices, kitchen',
    seasoning.mortarAndPestle,
  ),
  design('ktcColander', 'Colander with handles', 'colander, strainer, drain, pasta, kitchen', pots.colander),
  design('ktcBasilPot', 'Basil in a kitchen pot', 'basil, herb, pot, plant, kitchen', seasoning.basilPot),
  design(
    'ktcOpenCookbook',
    'Open cookbook with a ribbon',
    'cookbook, recipe book, book, ribbon, cooking',
    cook.openCookbook,
  ),
  design(
    'ktcGeoToque',
    "Chef's toque (geometric)",
    'chef, toque, faceted, geometric, logo',
    geometric.facetedToque,
  ),
  design(
    'ktcGeoPan',
    'Frying pan (geometric)',
    'frying pan, pan, faceted, geometric, logo',
    geometric.facetedPan,
  ),
  design(
    'ktcGeoKettle',
    'Kettle (geometric)',
    'kettle, faceted, geometric, logo, kitchen',
    geometric.facetedKettle,
  ),
  design(
    'ktcGeoMill',
    'Pepper mill (geometric)',
    'pepper mill, faceted, geometric, logo, kitchen',
    geometric.facetedMill,
  ),
  design(
    'ktcGeoKnife',
    "Chef's knife (geometric)",
    'knife, faceted, geometric, logo, kitchen',
    geometric.facetedKnife,
  ),
  lineArt('ktcWhistlingKettleLine', 'Whistling stovetop kettle (line art)', 'ktcWhistlingKettle'),
  lineArt('ktcPepperMillLine', 'Pepper mill (line art)', 'ktcPepperMill'),
  lineArt('ktcSaucepanLidLine', 'Saucepan with its lid (line art)', 'ktcSaucepanLid'),
  badge('ktcChefToqueBadge', "Chef's toque badge", 'ktcChefToque', { scale: 0.66 }),
  badge('ktcMortarPestleBadge', 'Mortar and pestle badge', 'ktcMortarPestle', {
    frame: 'hexagon',
    scale: 0.66,
  }),
)
