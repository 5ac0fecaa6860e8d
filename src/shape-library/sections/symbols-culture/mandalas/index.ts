// Mandalas, and figures of sacred geometry.
import { badge, design, lineArt, section } from '../../../drawing'
import * as facets from './facets'
import * as pictures from './pictures'
import * as wheels from './wheels'

/**
 * Each design takes an id, a title, search words and the function that draws it, passed uncalled.
 * The line art and the badges at the end draw nothing of their own: they name a design by its id,
 * such as 'mndHeart' or 'mndTeardrop', so an id that changes above must change there too. The
 * badges' scale shrinks the figure to fit its frame, 'shield' or 'hexagon' where one is given.
 * Figures from facets carry "(geometric)" in the title and 'geometric' among the search words, and
 * a new one there should follow suit.
 */
export const shapes = section(
  design('mndEightPetal', 'Eight-petal mandala', 'mandala, eight, petals, flower', wheels.eightPetal),
  design('mndTenPetal', 'Ten-petal mandala', 'mandala, ten, petals, flower', wheels.tenPetal),
  design(
    'mndTwelveScallop',
    'Twelve-petal scalloped mandala',
    'mandala, twelve, scallops, petals',
    wheels.twelveScallop,
  ),
  design(
    'mndSixteenFold',
    'Sixteen-fold mandala',
    'mandala, sixteen, petals, chrysanthemum',
    wheels.sixteenFold,
  ),
  design('mndLotusEight', 'Eight-petal lotus mandala', 'mandala, lotus, eight, yoga', wheels.lotusEight),
  design('mndLotusTwelve', 'Twelve-petal lotus mandala', 'mandala, lotus, twelve, yoga', wheels.lotusTwelve),
  design('mndSun', 'Sun mandala', 'mandala, sun, rays, boho', wheels.sun),
  design('mndFlameSun', 'Flaming sun mandala', 'mandala, sun, flames, swirl, boho', wheels.flameSun),
  design('mndEggOfLife', 'Egg of life', 'mandala, egg of life, circles, sacred geometry', pictures.eggOfLife),
  design('mndHeart', 'Mandala heart', 'mandala, heart, love, boho', pictures.heart),
  design('mndStar', 'Mandala star', 'mandala, star, eight-pointed star, boho', wheels.star),
  design('mndTeardrop', 'Radial teardrop ornament', 'mandala, teardrop, petals, ornament', wheels.teardrops),
  design('mndWhirl', 'Whirling mandala', 'mandala, whirl, pinwheel, spiral', wheels.whirl),
  design('mndFlowerSix', 'Six-petal flower mandala', 'mandala, flower, six, petals', wheels.flowerSix),
  design('mndSunflower', 'Sunflower mandala', 'mandala, sunflower, flower, seeds', wheels.sunflower),
  design('mndButterfly', 'Butterfly mandala', 'mandala, butterfly, wings, boho', pictures.butterfly),
  design(
    'mndTeardropPendant',
    'Teardrop mandala pendant',
    'mandala, teardrop, pendant, drop, jewellery',
    pictures.pendant,
  ),
  design('mndHalfMandala', 'Half mandala', 'mandala, half, lotus, border', pictures.halfMandala),
  design(
    'mndSeedRing',
    'Seed of life in a ring',
    'mandala, seed of life, circles, ring, sacred geometry',
    pictures.seedRing,
  ),
  design(
    'mndVesica',
    'Vesica with its lens',
    'mandala, vesica, circles, lens, sacred geometry',
    pictures.vesica,
  ),
  design('mndPaisleyWheel', 'Paisley wheel', 'mandala, paisley, wheel, henna', pictures.paisleyWheel),
  design('mndHeartsRosette', 'Rosette of hearts', 'mandala, hearts, rosette, love', pictures.hearts),
  design('mndLeafRosette', 'Rosette of leaves', 'mandala, leaves, rosette, nature', pictures.leaves),
  design('mndCrescent', 'Crescent moon mandala', 'mandala, crescent, moon, boho', pictures.crescent),
  design('mndSnowflake', 'Snowflake mandala', 'mandala, snowflake, winter, six', pictures.snowflake),
  design(
    'mndSierpinski',
    'Sierpinski triangle (geometric)',
    'sierpinski triangle, triangles, sacred geometry, fractal, geometric',
    facets.sierpinski,
  ),
  design(
    'mndNestedPolygons',
    'Nested hexagons and triangles (geometric)',
    'nested polygons, hexagon, triangle, sacred geometry, geometric',
    facets.nestedPolygons,
  ),
  design(
    'mndNinePointStar',
    'Nine-point star of three triangles (geometric)',
    'nine-point star, three triangles, layered, sacred geometry, geometric',
    facets.ninePointStar,
  ),
  design(
    'mndSquareMandala',
    'Square mandala (geometric)',
    'square mandala, mandala, eight-pointed star, geometric, frame',
    facets.squareMandala,
  ),
  design(
    'mndOctagram',
    'Octagram mandala (geometric)',
    'octagram, eight-pointed star, mandala, sacred geometry, geometric',
    facets.octagram,
  ),
  design(
    'mndMerkaba',
    'Star tetrahedron (geometric)',
    'star tetrahedron, merkaba, sacred geometry, star, geometric',
    facets.merkaba,
  ),
  design(
    'mndStar12',
    'Faceted twelve-point star (geometric)',
    'twelve-point star, faceted, star, mandala, geometric',
    facets.star12,
  ),
  design(
    'mndTurnedSquares',
    'Three turned squares star (geometric)',
    'three squares, twelve-pointed star, sacred geometry, squares, geometric',
    facets.turnedSquares,
  ),
  design(
    'mndHexRosette',
    'Hexagon rosette (geometric)',
    'hexagons, rosette, honeycomb, tiles, geometric',
    facets.hexRosette,
  ),
  design(
    'mndFacetLotus',
    'Faceted lotus (geometric)',
    'lotus, faceted, petals, flower, geometric',
    facets.facetLotus,
  ),
  lineArt('mndHeartLine', 'Mandala heart (line art)', 'mndHeart'),
  badge('mndCrescentBadge', 'Crescent moon mandala badge', 'mndCrescent', { scale: 0.68 }),
  badge('mndHeartBadge', 'Mandala heart badge', 'mndHeart', { scale: 0.66 }),
  badge('mndTeardropPendantShield', 'Teardrop mandala pendant shield badge', 'mndTeardropPendant', {
    frame: 'shield',
    scale: 0.62,
  }),
  badge('mndTeardropHexBadge', 'Radial teardrop ornament hexagon badge', 'mndTeardrop', {
    frame: 'hexagon',
    scale: 0.62,
  }),
)
