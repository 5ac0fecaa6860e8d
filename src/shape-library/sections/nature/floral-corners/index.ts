/*
 * Registers the floral corners, swags, garlands and crowns under ids, labels and search words.
 * Each design is given its drawing function itself, not a finished drawing; some of these return
 * one piece and others a list. Line art and bottom-right twins have no drawing function here: they
 * name the id of another entry and are derived from it. A twin turns each piece by 180 degrees
 * about the origin, so 21 21 becomes -21 -21 and the arms run along the bottom and right edges,
 * with the order of the pieces unchanged.
 */
import { design, lineArt, section, variant } from '../../../drawing'
import {
  blossomCorner,
  eucalyptusCorner,
  ivyCorner,
  lavenderCorner,
  roseCorner,
  wildRoseCorner,
} from './corners'
import { facetCrown, facetSwag, starCorner, tulipCorner } from './facets'
import {
  anemoneSpray,
  berryCrown,
  blossomSwag,
  bridalCrown,
  daisyCrown,
  daisyGarland,
  floralArch,
  frameTop,
  hangingGarland,
  leafySwag,
  morningGloryVine,
  oliveGarland,
  roseSwag,
  roseVine,
  wisteria,
} from './garlands'

/** The twin of a corner that is drawn at the top left. */
const bottomRight = (id: string, label: string, of: string) =>
  variant(id, label, of, (pieces) => pieces.map((piece) => piece.turned(180)), [
    'bottom right',
    'matched pair',
  ])

/**
 * Ids are plain strings, and the derived entries find their source by them, so renaming a design
 * means changing each entry that refers to it; the compiler does not notice a mismatch.
 * Derivations can be chained: flcGeoTulipCorner gives flcGeoTulipCornerLine, and that gives
 * flcGeoTulipCornerLineBottomRight. Here each source stands before what is derived from it. A
 * change to a drawing function such as tulipCorner therefore shows in its line art and its twins
 * as well. The two line drawings set their own wall, 0.042 for the swag and 0.045 for the tulip
 * corner.
 */
export const shapes = section(
  design(
    'flcRoseCorner',
    'Rose corner (top-left)',
    'rose, corner, floral corner, frame, wedding, invitation',
    roseCorner,
  ),
  design(
    'flcWildRoseCorner',
    'Wild rose corner',
    'wild rose, dog rose, corner, floral corner, hedgerow',
    wildRoseCorner,
  ),
  design(
    'flcBlossomCorner',
    'Cherry blossom corner',
    'cherry blossom, sakura, corner, floral corner, branch',
    blossomCorner,
  ),
  design(
    'flcLavenderCorner',
    'Lavender corner',
    'lavender, corner, floral corner, provence, herb',
    lavenderCorner,
  ),
  design('flcIvyCorner', 'Ivy and berry corner', 'ivy, berries, corner, floral corner, evergreen', ivyCorner),
  design(
    'flcEucalyptusCorner',
    'Eucalyptus corner',
    'eucalyptus, corner, greenery, wedding, leaves',
    eucalyptusCorner,
  ),
  design('flcRoseSwag', 'Rose swag', 'rose, swag, festoon, wedding, roses', roseSwag),
  design(
    'flcLeafySwagBow',
    'Leafy swag with bows',
    'swag, leaves, bow, ribbon, festoon, greenery',
    leafySwag,
  ),
  design('flcBlossomSwag', 'Blossom swag', 'cherry blossom, swag, blossom, spring, festoon', blossomSwag),
  design('flcDaisyGarland', 'Daisy garland', 'daisy, garland, border, meadow, summer', daisyGarland),
  design('flcOliveGarland', 'Olive garland', 'olive, garland, olives, mediterranean, border', oliveGarland),
  design(
    'flcHangingGarland',
    'Hanging rose garland',
    'garland, hanging, rose, trailing, festoon',
    hangingGarland,
  ),
  design(
    'flcBridalCrown',
    "Bridal flower crown (roses, baby's breath)",
    "flower crown, bridal, roses, baby's breath, wedding, headpiece",
    bridalCrown,
  ),
  design('flcDaisyCrown', 'Daisy flower crown', 'flower crown, daisy, daisies, festival, summer', daisyCrown),
  design(
    'flcBerryCrown',
    'Open crown of leaves and berries',
    'crown, berries, leaves, woodland, headpiece',
    berryCrown,
  ),
  design('flcRoseVine', 'Trailing rose vine', 'rose, vine, trailing, climbing rose, roses', roseVine),
  design(
    'flcMorningGloryVine',
    'Morning glory vine',
    'morning glory, vine, tendril, climber, trumpet',
    morningGloryVine,
  ),
  design('flcWisteria', 'Wisteria cascade', 'wisteria, cascade, racemes, hanging, pergola', wisteria),
  design('flcFloralArch', 'Floral arch', 'arch, floral arch, wedding, roses, arbour', floralArch),
  design('flcFrameTop', 'Floral frame top', 'frame, header, peony, wild rose, border', frameTop),
  design('flcAnemoneSpray', 'Anemone border spray', 'anemone, spray, border, stem, flower', anemoneSpray),
  design(
    'flcGeoStarCorner',
    'Faceted flower corner',
    'corner, faceted, geometric, flower, leaves, low poly',
    starCorner,
  ),
  design(
    'flcGeoTulipCorner',
    'Faceted tulip corner',
    'tulip, corner, faceted, geometric, low poly',
    tulipCorner,
  ),
  design('flcGeoSwag', 'Faceted flower swag', 'swag, faceted, geometric, flowers, festoon', facetSwag),
  design(
    'flcGeoCrown',
    'Faceted flower crown',
    'flower crown, faceted, geometric, headpiece, low poly',
    facetCrown,
  ),
  lineArt('flcGeoSwagLine', 'Faceted flower swag (line art)', 'flcGeoSwag', { wall: 0.042 }),
  lineArt('flcGeoTulipCornerLine', 'Faceted tulip corner (line art)', 'flcGeoTulipCorner', { wall: 0.045 }),
  bottomRight(
    'flcGeoTulipCornerLineBottomRight',
    'Faceted tulip corner (line art, bottom-right)',
    'flcGeoTulipCornerLine',
  ),
  bottomRight('flcWildRoseCornerBottomRight', 'Wild rose corner (bottom-right)', 'flcWildRoseCorner'),
  bottomRight('flcBlossomCornerBottomRight', 'Cherry blossom corner (bottom-right)', 'flcBlossomCorner'),
  bottomRight('flcLavenderCornerBottomRight', 'Lavender corner (bottom-right)', 'flcLavenderCorner'),
  bottomRight('flcIvyCornerBottomRight', 'Ivy and berry corner (bottom-right)', 'flcIvyCorner'),
  bottomRight('flcEucalyptusCornerBottomRight', 'Eucalyptus corner (bottom-right)', 'flcEucalyptusCorner'),
  bottomRight('flcGeoStarCornerBottomRight', 'Faceted flower corner (bottom-right)', 'flcGeoStarCorner'),
  bottomRight('flcGeoTulipCornerBottomRight', 'Faceted tulip corner (bottom-right)', 'flcGeoTulipCorner'),
)
