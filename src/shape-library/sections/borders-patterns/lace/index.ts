/*
 * Builds the list of lace shapes that the rest of the library gets from this folder. Each design
 * ties an id, a title and a string of search words to a drawing function, which is handed over
 * uncalled. The functions come from four sibling modules, sorted by what they draw: doilies,
 * edgings, meshes and shaped pieces. A badge has no drawing function of its own: it names an
 * existing design by its id and adds options. The whole list goes through section and leaves as
 * shapes.
 */
import { badge, design, section } from '../../../drawing'
import {
  eyeletDoily,
  frostDoily,
  medallion,
  ovalDoily,
  petalDoily,
  pineappleDoily,
  roseDoily,
  squareDoily,
  starDoily,
  sunburstDoily,
} from './doilies'
import { collar, handFan, laceCorner, picotEdge, scallopEdge } from './edgings'
import { filetBorder, filetSquare, hexagonDoily, octagonDoily, torchonDiamond, torchonEdge } from './meshes'
import { battenbergHeart, broderie, heartDoily, openworkHeart, tattedMedallion } from './shaped'

/**
 * A new shape needs an export in one of the sibling modules, an import above and a design here.
 * The ids are not the names of the functions: laceHeart draws openworkHeart, while laceHeartDoily
 * draws heartDoily, so the heart badge shows the openwork one. The third argument of badge is a
 * plain string that must match the id of a design, as laceFanBadge does with laceFan; when such an
 * id is renamed, the badge has to be changed with it. Ids here begin with lace, and so do the
 * search words of each design.
 */
export const shapes = section(
  design('lacePetalDoily', 'Petal doily', 'lace, doily, petal, crochet, round', petalDoily),
  design(
    'laceEyeletDoily',
    'Scalloped eyelet doily',
    'lace, doily, eyelet, scallop, broderie, round',
    eyeletDoily,
  ),
  design('laceStarDoily', 'Star doily', 'lace, doily, star, crochet', starDoily),
  design('laceSunburstDoily', 'Sunburst doily', 'lace, doily, sunburst, rays, crochet, round', sunburstDoily),
  design('lacePineappleDoily', 'Pineapple doily', 'lace, doily, pineapple, crochet, round', pineappleDoily),
  design(
    'laceFrostDoily',
    'Frost doily (six-point)',
    'lace, doily, hexagon, six, frost, crochet',
    frostDoily,
  ),
  design('laceRoseDoily', 'Rose-centre doily', 'lace, doily, rose, flower, crochet, round', roseDoily),
  design('laceMedallion', 'Crochet medallion', 'lace, doily, medallion, crochet, motif, picot', medallion),
  design('laceOvalDoily', 'Oval doily', 'lace, doily, oval, crochet, table', ovalDoily),
  design('laceSquareDoily', 'Square doily', 'lace, doily, square, crochet, table', squareDoily),
  design('laceHeartDoily', 'Heart doily', 'lace, doily, heart, love, eyelet', heartDoily),
  design('laceHeart', 'Lace heart (openwork)', 'lace, heart, love, openwork, wedding', openworkHeart),
  design(
    'laceEdgeScallop',
    'Lace edge with scallops',
    'lace, edge, border, trim, scallop, eyelet',
    scallopEdge,
  ),
  design('lacePicotEdge', 'Lace picot edge', 'lace, edge, border, trim, picot, ribbon', picotEdge),
  design('laceCorner', 'Lace corner', 'lace, corner, handkerchief, scallop, border', laceCorner),
  design('laceCollar', 'Lace collar (Peter Pan)', 'lace, collar, peter pan, vintage, dress', collar),
  design('laceFan', 'Lace fan', 'lace, fan, hand fan, folding, vintage', handFan),
  design(
    'laceBroderie',
    'Broderie anglaise motif',
    'lace, broderie anglaise, eyelet, cotton, motif, flower',
    broderie,
  ),
  design('laceTatted', 'Tatted medallion', 'lace, tatting, tatted, medallion, picot, rings', tattedMedallion),
  design(
    'laceBattenberg',
    'Battenberg lace heart',
    'lace, battenberg, tape, scroll, heart, needle lace',
    battenbergHeart,
  ),
  design('laceHexagon', 'Lace hexagon (geometric)', 'lace, hexagon, geometric, faceted, doily', hexagonDoily),
  design(
    'laceFiletSquare',
    'Filet crochet square (heart)',
    'lace, filet, crochet, square, mesh, heart, geometric',
    filetSquare,
  ),
  design(
    'laceFiletBorder',
    'Filet crochet border',
    'lace, filet, crochet, border, edge, geometric',
    filetBorder,
  ),
  design(
    'laceTorchonDiamond',
    'Torchon lace diamond',
    'lace, torchon, bobbin lace, diamond, geometric',
    torchonDiamond,
  ),
  design(
    'laceTorchonEdge',
    'Torchon lace edge (points)',
    'lace, torchon, bobbin lace, edge, border, geometric',
    torchonEdge,
  ),
  design(
    'laceOctagonDoily',
    'Octagon doily (geometric)',
    'lace, doily, octagon, geometric, faceted',
    octagonDoily,
  ),
  badge('laceTattedBadge', 'Tatted medallion badge', 'laceTatted', { cutOut: true }),
  badge('laceHeartBadge', 'Lace heart badge', 'laceHeart', { cutOut: true, scale: 0.7 }),
  badge('laceFanBadge', 'Lace fan badge', 'laceFan', { scale: 0.76 }),
  badge('laceHexagonBadge', 'Lace hexagon badge', 'laceHexagon', { frame: 'hexagon', scale: 0.62 }),
)
