/*
 * Gathers the water sports drawings into one section for the shape library. Each design ties an
 * id, a title and a list of search words to a function that draws it; the functions are handed
 * over uncalled. Line art and badges bring no drawing of their own but name the id of a design in
 * the same list. Drawings in straight edges stand beside the others, with Geo in their ids and
 * "(geometric)" in their titles.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as boards from './boards'
import * as gear from './gear'
import * as geometric from './geometric'
import * as people from './people'
import { barrelWave } from './water'

/**
 * The last argument of a line art entry and the third of a badge are plain strings, so renaming a
 * design here means renaming it there too: wtrBarrelWave is named by both wtrBarrelWaveLine and
 * wtrBarrelWaveBadge. The compiler can't be relied on to notice a missed one. A badge sets its own
 * scale to suit its frame and drawing, 0.66 for the wave and 0.58 for the mask in its hexagon.
 */
export const shapes = section(
  design(
    'wtrShortboard',
    'Shortboard with its leash',
    'surfboard, shortboard, leash, surfing, water sports',
    boards.shortboard,
  ),
  design('wtrBarrelWave', 'Barrel wave curling over', 'wave, barrel, tube, surfing, ocean', barrelWave),
  design('wtrSurfer', 'Surfer riding a wave', 'surfer, surfing, wave, board, water sports', people.surfer),
  design(
    'wtrSwimmer',
    'Swimmer doing front crawl',
    'swimmer, front crawl, freestyle, swimming, water sports',
    people.swimmer,
  ),
  design(
    'wtrDiverPike',
    'Diver in a pike over the splash',
    'diver, diving, pike, splash, water sports',
    people.diver,
  ),
  design(
    'wtrMaskSnorkel',
    'Dive mask with a J-snorkel',
    'dive mask, snorkel, snorkelling, diving, water sports',
    gear.maskAndSnorkel,
  ),
  design(
    'wtrSwimFins',
    'Pair of swim fins',
    'swim fins, flippers, snorkelling, diving, water sports',
    gear.swimFins,
  ),
  design(
    'wtrLifeJacket',
    'Life jacket with buckled straps',
    'life jacket, buoyancy aid, safety, boating, water sports',
    gear.lifeJacket,
  ),
  design(
    'wtrPaddleboard',
    'Stand-up paddleboard and paddle',
    'paddleboard, sup, paddle, board, water sports',
    boards.paddleboard,
  ),
  design(
    'wtrCrossedOars',
    'Crossed rowing oars',
    'rowing, oars, sculling, regatta, water sports',
    gear.crossedOars,
  ),
  design(
    'wtrWaterPoloBall',
    'Water polo ball floating',
    'water polo, ball, pool, team sport, water sports',
    gear.floatingBall,
  ),
  design(
    'wtrSpringboard',
    'Diving springboard and ladder',
    'springboard, diving board, pool, diving, water sports',
    gear.springboard,
  ),
  design(
    'wtrKayaker',
    'Kayaker with a double paddle',
    'kayaker, kayaking, paddle, sea kayak, water sports',
    people.kayaker,
  ),
  design(
    'wtrWindsurfer',
    'Windsurf board and sail',
    'windsurfing, windsurf, sail, board, water sports',
    boards.windsurfer,
  ),
  design(
    'wtrScubaTank',
    'Scuba tank with its regulator',
    'scuba, air tank, regulator, diving, water sports',
    gear.scubaTank,
  ),
  design(
    'wtrGeoWave',
    'Curling wave (geometric)',
    'wave, surf, ocean, geometric, logo',
    geometric.facetedWave,
  ),
  design(
    'wtrGeoDiveFlag',
    'Diver-down flag (geometric)',
    'dive flag, diver down, scuba, geometric, water sports',
    geometric.diveFlag,
  ),
  design(
    'wtrGeoSurfboardFins',
    'Surfboard fins from below (geometric)',
    'surfboard, fins, surfing, geometric, water sports',
    geometric.boardFromBelow,
  ),
  lineArt('wtrWindsurferLine', 'Windsurf board and sail (line art)', 'wtrWindsurfer'),
  lineArt('wtrBarrelWaveLine', 'Barrel wave curling over (line art)', 'wtrBarrelWave'),
  badge('wtrBarrelWaveBadge', 'Barrel wave badge', 'wtrBarrelWave', { scale: 0.66 }),
  badge('wtrMaskSnorkelBadge', 'Dive mask hexagon badge', 'wtrMaskSnorkel', {
    frame: 'hexagon',
    scale: 0.58,
  }),
)
