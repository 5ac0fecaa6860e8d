/*
 * Gathers the drawings of the neighbouring modules into the one list that a section loader hands
 * over. Each design entry ties an id, a title and a comma-separated string of words to a drawing
 * function, which is passed uncalled, so running it is left to the drawing helpers. The closing
 * entries bring no function: lineArt and badge name the id of a design above and build on that.
 * Control thus goes from the loader's import to this list, and from its entries to the drawing
 * modules. The export has to be called shapes, since the loader type asks for a module with that
 * property.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as brushes from './brushes'
import * as crafts from './crafts'
import * as geometric from './geometric'
import * as painting from './painting'
import * as sketching from './sketching'

/**
 * The ids tie entries together, so a renamed design must be renamed wherever it is used again:
 * artAmphora, for instance, is named by both artAmphoraLine and artAmphoraShield. An id need not
 * match its function, as artCrochetChain is drawn by crafts.crochetHook. Subjects drawn twice have
 * separate ids, such as artCrayonTrio and artGeoCrayon, and the second title ends in "(geometric)"
 * to tell them apart. The palette badge gives only a scale and leaves the frame to the helper,
 * while the shield and hexagon badges name theirs and draw a little smaller, at 0.66 against 0.7.
 */
export const shapes = section(
  design(
    'artFlatBrush',
    'Flat paintbrush',
    'paintbrush, flat brush, painting, artist, craft',
    brushes.flatBrush,
  ),
  design(
    'artRoundBrush',
    'Round paintbrush with a drip',
    'paintbrush, round brush, paint drip, painting, artist',
    brushes.roundBrush,
  ),
  design(
    'artBrushJar',
    'Three paintbrushes in a jar',
    'paintbrushes, brush jar, fan brush, painting, studio',
    brushes.brushJar,
  ),
  design(
    'artPaletteDabs',
    "Artist's palette with five paint dabs",
    'palette, paint, thumb hole, painting, artist',
    painting.palette,
  ),
  design(
    'artEaselLandscape',
    'Studio easel with a landscape painting',
    'easel, canvas, landscape, painting, studio',
    painting.easel,
  ),
  design(
    'artColouredPencil',
    'Sharpened coloured pencil',
    'coloured pencil, pencil, drawing, sketching, art',
    sketching.colouredPencil,
  ),
  design(
    'artCrayonTrio',
    'Three wax crayons',
    'crayons, wax crayon, colouring, drawing, kids art',
    sketching.crayonTrio,
  ),
  design(
    'artRubberStamp',
    'Rubber stamp and ink pad',
    'rubber stamp, ink pad, stamping, card making, craft',
    crafts.rubberStamp,
  ),
  design(
    'artGlueGun',
    'Hot glue gun with a glue stick',
    'glue gun, hot glue, glue stick, crafting, diy',
    crafts.glueGun,
  ),
  design(
    'artCrochetChain',
    'Crochet hook with a chain',
    'crochet, crochet hook, chain stitch, yarn, craft',
    crafts.crochetHook,
  ),
  design(
    'artGlueBottle',
    'Craft glue bottle',
    'glue, glue bottle, craft glue, school, craft',
    crafts.glueBottle,
  ),
  design(
    'artSqueezedTube',
    'Squeezed paint tube with a curl of paint',
    'paint tube, oil paint, acrylic, painting, artist',
    painting.squeezedTube,
  ),
  design(
    'artSprayCan',
    'Spray paint can with a mist',
    'spray paint, spray can, aerosol, graffiti, craft',
    painting.sprayCan,
  ),
  design(
    'artPotteryWheel',
    'Pottery wheel with a pot',
    'pottery wheel, pottery, clay, ceramics, throwing',
    crafts.potteryWheel,
  ),
  design(
    'artAmphora',
    'Clay amphora with two handles',
    'amphora, vase, clay, pottery, ceramics',
    crafts.amphora,
  ),
  design(
    'artSketchbook',
    'Spiral sketchbook with a pencil',
    'sketchbook, sketch pad, pencil, drawing, art',
    sketching.sketchbook,
  ),
  design(
    'artRainbowStroke',
    'Rainbow brush stroke',
    'rainbow, brush stroke, paint, colourful, art',
    painting.rainbowStroke,
  ),
  design(
    'artGeoOrigamiFox',
    'Origami fox (geometric)',
    'origami, fox, paper folding, papercraft, geometric',
    geometric.origamiFox,
  ),
  design(
    'artGeoOrigamiBoat',
    'Origami paper boat (geometric)',
    'origami, paper boat, paper folding, papercraft, geometric',
    geometric.paperBoat,
  ),
  design(
    'artGeoStencil',
    'Craft stencil with a star, heart and moon (geometric)',
    'stencil, star, heart, moon, geometric',
    geometric.stencil,
  ),
  design(
    'artGeoColourWheel',
    'Colour wheel (geometric)',
    'colour wheel, color wheel, colour theory, painting, geometric',
    geometric.colourWheel,
  ),
  design(
    'artGeoCrayon',
    'Wax crayon (geometric)',
    'crayon, wax crayon, colouring, drawing, geometric',
    geometric.facetedCrayon,
  ),
  design(
    'artGeoPaintTube',
    'Paint tube with its cap (geometric)',
    'paint tube, paint, artist, painting, geometric',
    geometric.facetedTube,
  ),
  design(
    'artGeoEasel',
    'Easel and canvas (geometric)',
    'easel, canvas, painting, studio, geometric',
    geometric.facetedEasel,
  ),
  lineArt('artAmphoraLine', 'Clay amphora (line art)', 'artAmphora'),
  lineArt('artGlueBottleLine', 'Craft glue bottle (line art)', 'artGlueBottle'),
  lineArt('artSqueezedTubeLine', 'Squeezed paint tube (line art)', 'artSqueezedTube'),
  badge('artPaletteBadge', "Artist's palette badge", 'artPaletteDabs', { scale: 0.7 }),
  badge('artAmphoraShield', 'Clay amphora shield badge', 'artAmphora', { frame: 'shield', scale: 0.66 }),
  badge('artCrayonBadge', 'Crayon trio hexagon badge', 'artCrayonTrio', { frame: 'hexagon', scale: 0.66 }),
)
