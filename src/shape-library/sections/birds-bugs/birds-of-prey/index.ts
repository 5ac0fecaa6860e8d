/*
 * Turns the drawings of eagles, hawks, falcons and owls into one section of the shape library. A
 * design ties an id, a title and a string of search words to the function that draws it; the
 * function is handed over uncalled, so nothing is drawn by writing the entry. Line art and badges
 * carry no drawing of their own: they name a design by its id and are made from that. Whether a
 * drawing gives one piece or a list of them makes no difference here, as both kinds are listed in
 * the same way.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as eagles from './eagles'
import * as owls from './owls'

/**
 * Ids are plain strings and are what the derived shapes hold on to, so a renamed design needs its
 * followers changed too: 'bopBaldEagleHead' is named again by both its line art and its badge.
 * Each id has to stay different from the others. The derived entries stand at the end, after the
 * designs they name, and some carry settings of their own, such as a wall of 0.06 for the eagle's
 * line art or a shield frame at a scale of 0.68 for the horned owl.
 */
export const shapes = section(
  design(
    'bopBaldEaglePerched',
    'Bald eagle perched',
    'bald eagle, eagle, perched, bird of prey, branch',
    eagles.eaglePerched,
  ),
  design(
    'bopBaldEagleHead',
    'Bald eagle head',
    'bald eagle, eagle head, eagle, profile, bird of prey',
    eagles.eagleHead,
  ),
  design(
    'bopEagleDiving',
    'Eagle diving, talons out',
    'eagle, diving, talons, attack, bird of prey',
    eagles.eagleDiving,
  ),
  design(
    'bopEagleLanding',
    'Eagle landing',
    'eagle, landing, wings raised, branch, bird of prey',
    eagles.eagleLanding,
  ),
  design(
    'bopHawkSoaring',
    'Hawk soaring',
    'hawk, red-tailed hawk, soaring, flying, bird of prey',
    eagles.hawkSoaring,
  ),
  design(
    'bopRedTailedHawk',
    'Red-tailed hawk perched',
    'red-tailed hawk, hawk, perched, branch, bird of prey',
    eagles.redTailedHawk,
  ),
  design(
    'bopHarrier',
    'Harrier gliding',
    'harrier, hen harrier, gliding, hawk, bird of prey',
    eagles.harrier,
  ),
  design(
    'bopKestrelHovering',
    'Kestrel hovering',
    'kestrel, falcon, hovering, bird of prey, windhover',
    eagles.kestrel,
  ),
  design(
    'bopPeregrineStooping',
    'Peregrine falcon stooping',
    'peregrine, falcon, diving, stoop, bird of prey',
    eagles.peregrineStooping,
  ),
  design(
    'bopPeregrinePerched',
    'Peregrine falcon perched',
    'peregrine, falcon, perched, crag, bird of prey',
    eagles.peregrinePerched,
  ),
  design(
    'bopFalconGlove',
    'Hooded falcon on a gauntlet',
    'falconry, falcon, hood, gauntlet, bird of prey',
    eagles.falconOnGlove,
  ),
  design(
    'bopOspreyFish',
    'Osprey with a fish',
    'osprey, fish hawk, fish, flying, bird of prey',
    eagles.osprey,
  ),
  design(
    'bopVultureRock',
    'Vulture on a rock',
    'vulture, condor, scavenger, rock, bird of prey',
    eagles.vulture,
  ),
  design('bopBarnOwl', 'Barn owl', 'barn owl, owl, heart face, night, bird', owls.barnOwl),
  design(
    'bopGreatHornedOwl',
    'Great horned owl',
    'great horned owl, owl, ear tufts, branch, night',
    owls.greatHornedOwl,
  ),
  design(
    'bopLittleOwl',
    'Little owl on a post',
    'little owl, owl, fence post, small owl, night',
    owls.littleOwl,
  ),
  design('bopTawnyOwl', 'Tawny owl on a branch', 'tawny owl, owl, branch, leaves, night', owls.tawnyOwl),
  design(
    'bopSnowyOwlFlying',
    'Snowy owl in flight',
    'snowy owl, owl, flying, wings spread, arctic',
    owls.snowyOwl,
  ),
  design('bopOwlFlying', 'Owl in flight', 'owl, flying, night, gliding, bird', owls.owlFlying),
  design('bopOwlet', 'Owlet', 'owlet, baby owl, cute, owl, kids', owls.owlet),
  design('bopBabyOwls', 'Two baby owls on a branch', 'baby owls, owlets, cute, branch, kids', owls.babyOwls),
  design('bopEagletNest', 'Eaglet in its nest', 'eaglet, baby eagle, nest, cute, kids', eagles.eaglet),
  design(
    'bopGeoEagleHead',
    'Eagle head (geometric)',
    'eagle head, eagle, geometric, low poly, logo',
    eagles.eagleHeadGeometric,
  ),
  design(
    'bopGeoOwl',
    'Owl (geometric)',
    'owl, great horned owl, geometric, low poly, logo',
    owls.owlGeometric,
  ),
  design(
    'bopGeoHawk',
    'Hawk soaring (geometric)',
    'hawk, soaring, geometric, low poly, logo',
    eagles.hawkGeometric,
  ),
  lineArt('bopBarnOwlLine', 'Barn owl (line art)', 'bopBarnOwl'),
  lineArt('bopOwletLine', 'Owlet (line art)', 'bopOwlet'),
  lineArt('bopBaldEagleHeadLine', 'Bald eagle head (line art)', 'bopBaldEagleHead', { wall: 0.06 }),
  badge('bopBaldEagleBadge', 'Bald eagle badge', 'bopBaldEagleHead', { scale: 0.7 }),
  badge('bopGreatHornedShield', 'Great horned owl shield', 'bopGreatHornedOwl', {
    frame: 'shield',
    scale: 0.68,
  }),
)
