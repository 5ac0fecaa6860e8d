/*
 * Collects the motorsport and cycling drawings of five modules into one section, exported as
 * shapes. A design joins an id, a title and search words to a drawing function that is passed
 * uncalled. Line art and badges have no drawing function of their own: they name a design by its
 * id and may add options. One drawing can thus appear in several forms, as the cup does: as
 * itself, as line art and on a shield.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { kart, openWheel, sportsRacer } from './cars'
import { cyclist, mountainBike, pennyFarthing, roadBike, tandem } from './cycles'
import {
  bikeHelmet,
  chequeredFlag,
  crashHelmet,
  crossedFlags,
  fuelCan,
  knobbyTyre,
  steeringWheel,
  wheelCup,
} from './gear'
import { geoCar, geoChainring, geoFlag, geoHelmet, geoStartLights } from './geometric'
import { motocross, raceBike } from './motorbikes'

/**
 * The ids share the prefix mts and have to stay distinct, since derived entries find their design
 * by that string: mtsWheelCupLine and mtsWheelCupShield both name mtsWheelCup. Renaming a design
 * without them would leave them pointing at nothing. The search words are one comma-separated
 * string and carry spelling variants such as chequered and checkered, or tyre and tire, so both
 * can be matched. Options are given only where an entry departs from the default: mtsFuelCanLine
 * sets its own wall, and mtsCrashHelmetBadge sets a scale but no frame, unlike the hexagon, square
 * and shield badges.
 */
export const shapes = section(
  design(
    'mtsOpenWheel',
    'Open-wheel race car',
    'race car, open wheel, formula, grand prix, motorsport',
    openWheel,
  ),
  design(
    'mtsSportsRacer',
    'Sports prototype race car',
    'race car, sports prototype, endurance racing, le mans, motorsport',
    sportsRacer,
  ),
  design('mtsKart', 'Racing kart with its driver', 'kart, go kart, karting, driver, motorsport', kart),
  design(
    'mtsRaceBike',
    'Racing motorbike, rider tucked in',
    'racing motorbike, superbike, motorcycle racing, rider, motorsport',
    raceBike,
  ),
  design(
    'mtsMotocross',
    'Motocross bike jumping',
    'motocross, dirt bike, jump, off road, motorsport',
    motocross,
  ),
  design(
    'mtsCrashHelmet',
    'Full-face racing helmet',
    'racing helmet, crash helmet, full face, visor, motorsport',
    crashHelmet,
  ),
  design(
    'mtsChequeredFlag',
    'Waving chequered flag',
    'chequered flag, checkered flag, finish, winner, motorsport',
    chequeredFlag,
  ),
  design(
    'mtsCrossedFlags',
    'Crossed chequered flags',
    'chequered flags, checkered flags, crossed, finish line, motorsport',
    crossedFlags,
  ),
  design(
    'mtsSteeringWheel',
    'Racing steering wheel',
    'steering wheel, racing wheel, driver, car, motorsport',
    steeringWheel,
  ),
  design('mtsKnobbyTyre', 'Off-road tyre on its rim', 'tyre, tire, tread, off road, wheel', knobbyTyre),
  design(
    'mtsRoadBike',
    'Road racing bicycle',
    'road bike, racing bicycle, drop bars, cycling, bike',
    roadBike,
  ),
  design(
    'mtsCyclist',
    'Road cyclist in profile',
    'cyclist, road cycling, rider, bike race, cycling',
    cyclist,
  ),
  design('mtsMountainBike', 'Mountain bike', 'mountain bike, mtb, off road, cycling, bike', mountainBike),
  design('mtsTandem', 'Tandem bicycle', 'tandem, bicycle for two, cycling, couple, bike', tandem),
  design(
    'mtsPennyFarthing',
    'Penny-farthing',
    'penny farthing, high wheeler, vintage bicycle, victorian, cycling',
    pennyFarthing,
  ),
  design(
    'mtsBikeHelmet',
    'Vented cycling helmet',
    'cycling helmet, bike helmet, vents, safety, cycling',
    bikeHelmet,
  ),
  design('mtsFuelCan', 'Jerry fuel can', 'fuel can, jerry can, petrol, pit stop, motorsport', fuelCan),
  design('mtsWheelCup', "Winner's cup with a wheel", 'trophy, winner, cup, wheel, motorsport', wheelCup),
  design(
    'mtsGeoStartLights',
    'Start lights (geometric)',
    'start lights, traffic lights, grid, geometric, logo',
    geoStartLights,
  ),
  design(
    'mtsGeoHelmet',
    'Racing helmet (geometric)',
    'racing helmet, crash helmet, visor, geometric, logo',
    geoHelmet,
  ),
  design('mtsGeoCar', 'Race car (geometric)', 'race car, formula, motorsport, geometric, logo', geoCar),
  design(
    'mtsGeoFlag',
    'Chequered flag (geometric)',
    'chequered flag, checkered flag, finish, geometric, logo',
    geoFlag,
  ),
  design(
    'mtsGeoChainring',
    'Chainring (geometric)',
    'chainring, sprocket, cycling, geometric, logo',
    geoChainring,
  ),
  lineArt('mtsCrashHelmetLine', 'Full-face racing helmet (line art)', 'mtsCrashHelmet'),
  lineArt('mtsFuelCanLine', 'Jerry fuel can (line art)', 'mtsFuelCan', { wall: 0.055 }),
  lineArt('mtsWheelCupLine', "Winner's cup with a wheel (line art)", 'mtsWheelCup'),
  badge('mtsCrashHelmetBadge', 'Racing helmet badge', 'mtsCrashHelmet', { scale: 0.68 }),
  badge('mtsOpenWheelBadge', 'Race car hexagon badge', 'mtsOpenWheel', { frame: 'hexagon', scale: 0.7 }),
  badge('mtsKnobbyTyreBadge', 'Off-road tyre square badge', 'mtsKnobbyTyre', {
    frame: 'square',
    scale: 0.68,
  }),
  badge('mtsWheelCupShield', "Winner's cup shield badge", 'mtsWheelCup', { frame: 'shield', scale: 0.62 }),
)
