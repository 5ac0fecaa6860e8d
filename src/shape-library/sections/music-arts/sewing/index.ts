/*
 * Gathers the drawings of the sibling modules into one section of the shape library. A design
 * entry ties an id to a title, a comma-separated string of search words and a drawing function,
 * which is handed over uncalled. The line art and badge entries at the end have no drawing
 * function of their own: they name the id of a design listed earlier and derive from it. An id is
 * thus a link inside the list as well as a name, and the two places must stay in step.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as buttons from './buttons'
import * as cones from './cones'
import * as dressmaking from './dressmaking'
import * as geometric from './geometric'
import * as hoops from './hoops'
import * as machines from './machines'
import * as needles from './needles'
import * as scissors from './scissors'
import * as yarns from './yarns'

/**
 * The third argument of lineArt and badge is a plain string, so renaming a design means searching
 * for its id here too: sewThreadCone, for example, feeds both a line art version and a badge.
 * Changing cones.threadCone therefore affects three entries. The badges shrink their drawing to
 * 0.72 or 0.66 of its size, and the thread cone badge names no frame, so it relies on the default
 * of badge. Drawing functions may return one piece or a list of pieces; both kinds are registered
 * in the same way.
 */
export const shapes = section(
  design(
    'sewThreadCone',
    'Machine thread cone',
    'thread, cone, embroidery thread, machine embroidery, sewing',
    cones.threadCone,
  ),
  design(
    'sewConeTrio',
    'Three thread cones',
    'thread, cones, embroidery thread, colours, sewing',
    cones.coneTrio,
  ),
  design(
    'sewConeNeedle',
    'Thread cone threading a needle',
    'thread, cone, needle, embroidery, sewing',
    cones.coneWithNeedle,
  ),
  design(
    'sewThreadedNeedle',
    'Threaded needle with a looping thread',
    'needle, thread, stitch, embroidery, sewing',
    needles.threadedNeedle,
  ),
  design(
    'sewTomatoCushion',
    'Tomato pin cushion with pins',
    'pin cushion, pincushion, tomato, pins, sewing',
    needles.tomatoCushion,
  ),
  design(
    'sewFourHoleButton',
    'Four-hole button',
    'button, four hole, haberdashery, sewing',
    buttons.fourHoleButton,
  ),
  design('sewFlowerButton', 'Flower button', 'button, flower, haberdashery, sewing', buttons.flowerButton),
  design('sewHeartButton', 'Heart button', 'button, heart, love, haberdashery, sewing', buttons.heartButton),
  design(
    'sewButtonCard',
    'Buttons on a card',
    'buttons, button card, haberdashery, notions, sewing',
    buttons.buttonCard,
  ),
  design(
    'sewDressmakerShears',
    "Dressmaker's shears",
    'shears, scissors, dressmaking, tailor, sewing',
    scissors.shears,
  ),
  design(
    'sewSewingBasket',
    'Sewing basket with a cone and tape',
    'sewing basket, basket, notions, thread, sewing',
    dressmaking.sewingBasket,
  ),
  design(
    'sewPinkingShears',
    'Pinking shears, open',
    'pinking shears, scissors, zigzag, dressmaking, sewing',
    scissors.pinkingShears,
  ),
  design(
    'sewHoopFlower',
    'Embroidery hoop with a stitched flower',
    'embroidery hoop, hoop, flower, hand embroidery, sewing',
    hoops.hoopWithFlower,
  ),
  design(
    'sewHoopHeart',
    'Embroidery hoop with a stitched heart',
    'embroidery hoop, hoop, heart, running stitch, sewing',
    hoops.hoopWithHeart,
  ),
  design(
    'sewHoopBird',
    'Embroidery hoop with a stitched bird',
    'embroidery hoop, hoop, bird, hand embroidery, sewing',
    hoops.hoopWithBird,
  ),
  design(
    'sewDomesticMachine',
    'Domestic sewing machine',
    'sewing machine, machine, dressmaking, quilting, sewing',
    machines.sewingMachine,
  ),
  design(
    'sewRolledTape',
    'Tape measure, rolled',
    'tape measure, measuring tape, measure, tailor, sewing',
    dressmaking.rolledTape,
  ),
  design(
    'sewDrapedTape',
    'Tape measure, draped',
    'tape measure, measuring tape, measure, dressmaking, sewing',
    dressmaking.drapedTape,
  ),
  design('sewThimble', 'Thimble', 'thimble, hand sewing, quilting, notions, sewing', needles.thimble),
  design(
    'sewDressForm',
    'Dress form on its stand',
    'dress form, mannequin, dressmaking, tailor, sewing',
    dressmaking.dressForm,
  ),
  design(
    'sewSeamRipper',
    'Seam ripper',
    'seam ripper, unpicker, stitch ripper, notions, sewing',
    needles.seamRipper,
  ),
  design(
    'sewMachineBobbin',
    'Machine bobbin with its thread tail',
    'bobbin, machine bobbin, thread, embroidery, sewing',
    yarns.bobbin,
  ),
  design(
    'sewSafetyPins',
    'Safety pins, open and closed',
    'safety pins, pins, nappy pin, notions, sewing',
    needles.safetyPins,
  ),
  design('sewZipHalfOpen', 'Zip, half open', 'zip, zipper, fastener, notions, sewing', dressmaking.zip),
  design(
    'sewFlossSkein',
    'Skein of embroidery floss',
    'floss, skein, embroidery thread, cross stitch, sewing',
    yarns.flossSkein,
  ),
  design(
    'sewWoolNeedles',
    'Wool ball with knitting needles',
    'wool, yarn, knitting needles, knitting, craft',
    yarns.woolWithNeedles,
  ),
  design('sewSteamIron', 'Steam iron', 'iron, steam iron, pressing, ironing, sewing', machines.steamIron),
  design(
    'sewEmbroideryMachine',
    'Multi-needle embroidery machine',
    'embroidery machine, multi-needle, machine embroidery, cones, sewing',
    machines.embroideryMachine,
  ),
  design(
    'sewOverlocker',
    'Overlocker with four cones',
    'overlocker, serger, cones, dressmaking, sewing',
    machines.overlocker,
  ),
  design(
    'sewButtonJar',
    'Jar of buttons',
    'buttons, button jar, jar, haberdashery, sewing',
    buttons.buttonJar,
  ),
  design(
    'sewGeoCone',
    'Thread cone (geometric)',
    'thread, cone, embroidery thread, geometric, logo, sewing',
    geometric.facetedCone,
  ),
  design(
    'sewGeoFlyingGeese',
    'Flying geese quilt block (geometric)',
    'flying geese, quilt block, patchwork, quilting, geometric',
    geometric.flyingGeese,
  ),
  design(
    'sewGeoOhioStar',
    'Ohio star quilt block (geometric)',
    'ohio star, quilt block, patchwork, quilting, geometric',
    geometric.ohioStar,
  ),
  design(
    'sewGeoHexFlower',
    'Hexagon flower patchwork (geometric)',
    'hexagons, english paper piecing, patchwork, quilting, geometric',
    geometric.hexagonFlower,
  ),
  design(
    'sewGeoCrossStitchHeart',
    'Cross-stitched heart (geometric)',
    'cross stitch, heart, pixel, embroidery, geometric',
    geometric.crossStitchHeart,
  ),
  design(
    'sewGeoPatternPiece',
    'Sewing pattern piece (geometric)',
    'sewing pattern, pattern piece, bodice, dressmaking, geometric',
    geometric.patternPiece,
  ),
  design(
    'sewGeoMachine',
    'Sewing machine (geometric)',
    'sewing machine, machine, dressmaking, geometric, logo',
    geometric.facetedMachine,
  ),
  design(
    'sewGeoTapeCase',
    'Tape measure in its case (geometric)',
    'tape measure, measure, tailor, geometric, sewing',
    geometric.tapeInCase,
  ),
  lineArt('sewHeartButtonLine', 'Heart button (line art)', 'sewHeartButton'),
  lineArt('sewSteamIronLine', 'Steam iron (line art)', 'sewSteamIron'),
  lineArt('sewDressFormLine', 'Dress form on its stand (line art)', 'sewDressForm'),
  lineArt('sewThreadConeLine', 'Machine thread cone (line art)', 'sewThreadCone'),
  badge('sewThreadConeBadge', 'Thread cone badge', 'sewThreadCone', { scale: 0.72 }),
  badge('sewFlowerButtonBadge', 'Flower button hexagon badge', 'sewFlowerButton', {
    frame: 'hexagon',
    scale: 0.66,
  }),
  badge('sewThimbleShield', 'Thimble shield badge', 'sewThimble', { frame: 'shield', scale: 0.66 }),
)
