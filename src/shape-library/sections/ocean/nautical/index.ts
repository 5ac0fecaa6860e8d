/*
 * Gathers the nautical drawings into one exported section. Drawing functions come in from the
 * sibling modules and are handed on uncalled, each paired with an id, a title and a
 * comma-separated string of search words. A second group of entries, the line art and the badges,
 * has no drawing function and names an earlier design by its id instead. The ids therefore tie the
 * list together: they must be unique, and a changed id has to be changed in the entries that refer
 * to it. Most modules are imported as namespaces, which keeps equal names such as fittings.wheel
 * and geometric.wheel apart.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as anchors from './anchors'
import * as boats from './boats'
import * as caps from './caps'
import * as fittings from './fittings'
import { signalFlags } from './flags'
import * as geometric from './geometric'
import * as instruments from './instruments'
import * as lights from './lights'
import * as ropes from './ropes'
import * as ships from './ships'

/**
 * To add a drawing, give it a design entry with an id of its own; to add a variant, name the id of
 * an existing design as the third argument. That argument is a source id here, whereas in design
 * the same place holds the search words. For example, nautShipBellLine draws on nautShipBell, so
 * renaming the bell means editing both entries. Every source named below stands earlier in the
 * list, and variants are not built on other variants. Options such as wall, frame, scale and
 * cutOut are given only where an entry departs from the defaults.
 */
export const shapes = section(
  design(
    'nautAnchorAdmiralty',
    'Admiralty anchor',
    'anchor, admiralty anchor, nautical, ship, sailor',
    anchors.admiralty,
  ),
  design(
    'nautGrapnel',
    'Grapnel anchor',
    'grapnel, anchor, grappling hook, dinghy anchor, nautical',
    anchors.grapnel,
  ),
  design(
    'nautAnchorHeart',
    'Anchor with a heart',
    'anchor, heart, love, nautical, tattoo',
    anchors.withHeart,
  ),
  design('nautShipWheel', "Ship's wheel", "ship's wheel, helm, wheel, nautical, captain", fittings.wheel),
  design('nautPorthole', 'Porthole', 'porthole, window, ship, brass, nautical', fittings.porthole),
  design('nautShipBell', "Ship's bell", "ship's bell, bell, brass, nautical, ship", fittings.bell),
  design(
    'nautAnchorFouled',
    'Fouled anchor (with rope)',
    'fouled anchor, anchor, rope, navy, nautical',
    anchors.fouled,
  ),
  design(
    'nautAnchorsCrossed',
    'Crossed anchors',
    'crossed anchors, anchors, emblem, navy, nautical',
    anchors.crossed,
  ),
  design(
    'nautAnchorRope',
    'Anchor in a rope ring',
    'anchor, rope ring, emblem, frame, nautical',
    anchors.inRope,
  ),
  design('nautReefKnot', 'Reef knot', 'reef knot, square knot, knot, rope, sailing', ropes.reefKnot),
  design(
    'nautFigureEight',
    'Figure-eight knot',
    'figure-eight knot, figure eight, knot, rope, sailing',
    ropes.figureEight,
  ),
  design(
    'nautLifeRing',
    'Life ring with grab line',
    'life ring, lifebuoy, life preserver, rope, nautical',
    ropes.lifeRing,
  ),
  design('nautSpyglass', 'Spyglass', 'spyglass, telescope, pirate, captain, nautical', instruments.spyglass),
  design('nautLantern', "Ship's lantern", "ship's lantern, lantern, lamp, brass, nautical", fittings.lantern),
  design(
    'nautLighthouseRocks',
    'Lighthouse on the rocks',
    'lighthouse, rocks, beacon, coast, nautical',
    lights.onRocks,
  ),
  design(
    'nautLighthouseStriped',
    'Striped lighthouse',
    'lighthouse, striped, beacon, coast, nautical',
    lights.striped,
  ),
  design(
    'nautLighthouseCottage',
    "Lighthouse and keeper's cottage",
    "lighthouse, keeper's cottage, cottage, coast, nautical",
    lights.withCottage,
  ),
  design(
    'nautChannelBuoy',
    'Channel buoy',
    'channel buoy, buoy, navigation, marker, nautical',
    lights.channelBuoy,
  ),
  design('nautBellBuoy', 'Bell buoy', 'bell buoy, buoy, bell, harbour, nautical', lights.bellBuoy),
  design('nautOarsCrossed', 'Crossed oars', 'oars, crossed oars, rowing, boat, nautical', instruments.oars),
  design('nautPaddle', 'Canoe paddle', 'paddle, canoe, kayak, river, outdoors', instruments.paddle),
  design('nautCapstan', 'Capstan', 'capstan, windlass, deck, ship, nautical', fittings.capstan),
  design(
    'nautSextant',
    'Sextant',
    'sextant, navigation, instrument, navigator, nautical',
    instruments.sextant,
  ),
  design(
    'nautCompassBowl',
    'Compass in its bowl',
    "ship's compass, compass, navigation, brass, nautical",
    instruments.compass,
  ),
  design('nautSloopHeeling', 'Sloop heeling', 'sloop, sailboat, sailing, heeling, yacht', boats.sloop),
  design('nautCatamaran', 'Catamaran', 'catamaran, sailing, beach cat, sailboat, regatta', boats.catamaran),
  design(
    'nautDinghy',
    'Sailing dinghy',
    'dinghy, sailing dinghy, spritsail, sailboat, sailing',
    boats.dinghy,
  ),
  design(
    'nautRacingYacht',
    'Racing yacht (spinnaker)',
    'racing yacht, spinnaker, regatta, sailing, yacht race',
    boats.racingYacht,
  ),
  design(
    'nautTallShip',
    'Tall ship',
    'tall ship, full-rigged ship, square rigger, sailing ship, clipper',
    ships.tallShip,
  ),
  design(
    'nautShipBottle',
    'Ship in a bottle',
    'ship in a bottle, bottle, model ship, sailing ship, nautical',
    ships.inBottle,
  ),
  design(
    'nautPaddleSteamer',
    'Paddle steamer',
    'paddle steamer, sternwheeler, riverboat, steamboat, mississippi',
    ships.paddleSteamer,
  ),
  design(
    'nautCaptainHat',
    "Captain's hat",
    "captain's hat, captain, peaked cap, skipper, nautical",
    caps.captain,
  ),
  design('nautSailorHat', "Sailor's cap", "sailor's hat, sailor, dixie cup, navy, nautical", caps.sailor),
  design(
    'nautGeoCompass',
    'Compass rose (fleur-de-lis)',
    'compass rose, fleur-de-lis, compass, north, navigation',
    geometric.compassRose,
  ),
  design('nautGeoAnchor', 'Faceted anchor', 'anchor, geometric, faceted, nautical, logo', geometric.anchor),
  design(
    'nautGeoWheel',
    "Faceted ship's wheel",
    "ship's wheel, helm, geometric, faceted, nautical",
    geometric.wheel,
  ),
  design('nautGeoStar', 'Nautical star', 'nautical star, star, tattoo, sailor, geometric', geometric.star),
  design(
    'nautGeoSailboat',
    'Faceted sailboat',
    'sailboat, geometric, faceted, sailing, logo',
    geometric.sailboat,
  ),
  design(
    'nautGeoLighthouse',
    'Faceted lighthouse with beams',
    'lighthouse, beams, geometric, faceted, beacon',
    geometric.lighthouse,
  ),
  design(
    'nautGeoBurgee',
    'Yacht club burgee',
    'burgee, pennant, yacht club, flag, sailing',
    geometric.burgee,
  ),
  design(
    'nautSignalFlags',
    'Signal flags',
    'signal flags, code flags, bunting, flags, nautical',
    signalFlags,
  ),
  lineArt('nautShipBellLine', "Ship's bell (line art)", 'nautShipBell', { wall: 0.06 }),
  lineArt('nautCottageLine', 'Lighthouse and cottage (line art)', 'nautLighthouseCottage'),
  lineArt('nautSailorHatLine', "Sailor's cap (line art)", 'nautSailorHat'),
  lineArt('nautCaptainHatLine', "Captain's hat (line art)", 'nautCaptainHat'),
  lineArt('nautLighthouseLine', 'Striped lighthouse (line art)', 'nautLighthouseStriped'),
  badge('nautLighthouseBadge', 'Lighthouse shield badge', 'nautLighthouseRocks', {
    frame: 'shield',
    scale: 0.66,
  }),
  badge('nautAnchorBadge', 'Anchor badge', 'nautAnchorAdmiralty', { cutOut: true, scale: 0.66 }),
  badge('nautSloopBadge', 'Sailing badge', 'nautSloopHeeling', { scale: 0.6 }),
  badge('nautWheelBadge', "Ship's wheel hexagon badge", 'nautShipWheel', { frame: 'hexagon', scale: 0.66 }),
)
