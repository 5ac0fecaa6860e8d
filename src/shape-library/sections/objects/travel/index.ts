/*
 * Builds the catalogue of travel shapes by pairing drawing functions from the sibling modules with
 * an id, a title and a string of search words. The functions are handed over uncalled, so no
 * drawing is made by the calls written here. Line art and badges bring no drawing function of
 * their own: they name an existing design by its id. Whole modules are imported under their names
 * because some exports clash; both luggage and geometric have a suitcase, for example.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as geometric from './geometric'
import * as holidays from './holidays'
import * as landmarks from './landmarks'
import * as luggage from './luggage'
import * as ways from './ways'

/**
 * Ids have to stay unique, and the last five entries depend on them: 'trvLuggageTagLine' points to
 * 'trvLuggageTag' by string, so renaming a design means changing its line art and badge references
 * too. Those derived entries stand after the designs they use. Where a subject is drawn twice, the
 * geometric version carries 'Geo' in its id and '(geometric)' in its title, which keeps
 * 'trvSuitcase' and 'trvGeoSuitcase' apart. A badge's scale sets the size of its drawing, 0.6 for
 * the pagoda in its hexagon and 0.66 for the two round ones, which pass no frame.
 */
export const shapes = section(
  design(
    'trvSuitcase',
    'Hard-shell suitcase with its handle up',
    'suitcase, luggage, spinner, trolley case, travel',
    luggage.suitcase,
  ),
  design(
    'trvSteamerTrunk',
    'Vintage steamer trunk with straps',
    'steamer trunk, vintage trunk, straps, luggage, travel',
    luggage.steamerTrunk,
  ),
  design(
    'trvSuitcaseStack',
    'Stack of three vintage suitcases',
    'suitcases, luggage stack, vintage, packing, travel',
    luggage.suitcaseStack,
  ),
  design(
    'trvBackpack',
    "Traveller's backpack with a front pocket",
    'backpack, rucksack, backpacker, gap year, travel',
    luggage.backpack,
  ),
  design(
    'trvDuffel',
    'Weekender duffel bag',
    'duffel bag, holdall, weekender, luggage, travel',
    luggage.duffel,
  ),
  design(
    'trvPassport',
    'Passport with a ticket tucked in',
    'passport, ticket, documents, border, travel',
    ways.passport,
  ),
  design(
    'trvGlobeStand',
    'Antique globe on a tripod floor stand',
    'globe, world, floor stand, antique, travel',
    ways.globeStand,
  ),
  design(
    'trvPinMap',
    'Map pin on a folded map',
    'map pin, folded map, destination, location, travel',
    ways.pinMap,
  ),
  design(
    'trvPocketCompass',
    'Hinged pocket compass, lid open',
    'pocket compass, compass, needle, explorer, travel',
    ways.pocketCompass,
  ),
  design(
    'trvBalloonHills',
    'Hot-air balloon over rolling hills',
    'hot air balloon, hills, balloon ride, adventure, travel',
    ways.balloonHills,
  ),
  design(
    'trvObsTower',
    'Observation tower with its round pod',
    'observation tower, tv tower, city view, landmark, travel',
    landmarks.obsTower,
  ),
  design(
    'trvClockTower',
    'Town clock tower with a domed belfry',
    'clock tower, town hall, belfry, landmark, travel',
    landmarks.clockTower,
  ),
  design(
    'trvSuspensionBridge',
    'Suspension bridge with its two towers',
    'suspension bridge, bridge, cables, landmark, travel',
    landmarks.suspensionBridge,
  ),
  design(
    'trvStoneBridge',
    'Arched stone bridge over a river',
    'stone bridge, arches, river, old town, travel',
    landmarks.stoneBridge,
  ),
  design(
    'trvPyramids',
    'Three pyramids on the sand',
    'pyramids, desert, ancient, wonder, travel',
    landmarks.pyramids,
  ),
  design(
    'trvTemple',
    'Columned temple, front on',
    'temple, columns, classical, ancient, landmark',
    landmarks.temple,
  ),
  design('trvPagoda', 'Five-tiered pagoda', 'pagoda, tiers, eaves, asia, landmark', landmarks.pagoda),
  design(
    'trvDomedHall',
    'Domed hall with its portico',
    'dome, hall, portico, capital, landmark',
    landmarks.domedHall,
  ),
  design(
    'trvCastleHill',
    'Castle with two towers on a hilltop',
    'castle, hill, towers, fairytale, travel',
    landmarks.castleHill,
  ),
  design(
    'trvSkyline',
    'Harbour skyline over the water',
    'skyline, city, towers, harbour, travel',
    landmarks.skyline,
  ),
  design(
    'trvLuggageTag',
    'Luggage tag on its strap',
    'luggage tag, bag tag, label, luggage, travel',
    luggage.luggageTag,
  ),
  design(
    'trvPlaneGlobe',
    'Airliner circling the globe',
    'world travel, globe, plane, flight path, travel',
    ways.planeGlobe,
  ),
  design(
    'trvHotelBell',
    'Hotel reception bell',
    'hotel bell, reception, service bell, check in, hotel',
    holidays.hotelBell,
  ),
  design(
    'trvRoomKey',
    'Hotel room key with its fob',
    'room key, key fob, hotel, check in, travel',
    holidays.roomKey,
  ),
  design(
    'trvCameraStrap',
    'Travel camera on its neck strap',
    'camera, neck strap, sightseeing, photos, travel',
    holidays.cameraStrap,
  ),
  design(
    'trvPalmShore',
    'Palm leaning over the shore at sunset',
    'palm tree, sunset, beach, tropical, travel',
    holidays.palmShore,
  ),
  design(
    'trvBungalow',
    'Overwater bungalow on its stilts',
    'overwater bungalow, lagoon, thatched hut, island, travel',
    holidays.bungalow,
  ),
  design(
    'trvGeoMapPin',
    'Map location pin (geometric)',
    'map pin, location, marker, destination, geometric',
    geometric.mapPin,
  ),
  design(
    'trvGeoBoardingPass',
    'Boarding pass with its stub (geometric)',
    'boarding pass, plane ticket, flight, stub, geometric',
    geometric.boardingPass,
  ),
  design(
    'trvGeoRoadSign',
    'Turn-ahead road sign (geometric)',
    'road sign, arrow, turn, road trip, geometric',
    geometric.roadSign,
  ),
  design(
    'trvGeoPostcard',
    'Postcard with a stamp (geometric)',
    'postcard, stamp, holiday, greetings, geometric',
    geometric.postcard,
  ),
  design(
    'trvGeoLatticeTower',
    'Braced lattice tower (geometric)',
    'lattice tower, tower, steel, landmark, geometric',
    geometric.latticeTower,
  ),
  design(
    'trvGeoObelisk',
    'Obelisk on its plinth (geometric)',
    'obelisk, monument, ancient, landmark, geometric',
    geometric.obelisk,
  ),
  design(
    'trvGeoBalloon',
    'Hot-air balloon (geometric)',
    'hot air balloon, balloon, flight, adventure, geometric',
    geometric.balloon,
  ),
  design(
    'trvGeoSuitcase',
    'Vintage suitcase with stickers (geometric)',
    'suitcase, luggage, stickers, vintage, geometric',
    geometric.suitcase,
  ),
  lineArt('trvLuggageTagLine', 'Luggage tag on its strap (line art)', 'trvLuggageTag'),
  lineArt('trvHotelBellLine', 'Hotel reception bell (line art)', 'trvHotelBell'),
  badge('trvPassportBadge', 'Passport and ticket round badge', 'trvPassport', { scale: 0.66 }),
  badge('trvPagodaBadge', 'Five-tiered pagoda hexagon badge', 'trvPagoda', { frame: 'hexagon', scale: 0.6 }),
  badge('trvClockTowerBadge', 'Town clock tower round badge', 'trvClockTower', { scale: 0.66 }),
)
