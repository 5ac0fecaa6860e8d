/*
 * Collects the martial-arts drawings into one section, exported as shapes. Each design joins an
 * id, a title and a comma-separated string of search words to a drawing function, which is handed
 * over uncalled. The lineArt and badge entries carry no function; they name a design of the same
 * list by its id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { boxingRing, glovesHung, punchingBag, ringBell, speedBag } from './boxing'
import { crossedFoils, jacket, kickShield, tiedBelt } from './dojo'
import { boxer, fencer, highKick } from './fighters'
import { geoBeltKnot, geoGlove, geoStaffs } from './geometric'

/**
 * The last string of a lineArt and the third of a badge must equal a design id letter for letter:
 * matKickShieldLine leans on matKickShield, matJacketShield on matJacket. Renaming a design id
 * therefore means changing its derived entries as well. Derived entries have ids of their own, so
 * one drawing can appear several times.
 */
export const shapes = section(
  design('matGlovesHung', 'Boxing gloves on a hook', 'boxing gloves, gloves, boxing, hook, gym', glovesHung),
  design('matPunchingBag', 'Punching bag', 'punching bag, heavy bag, boxing, training, gym', punchingBag),
  design('matSpeedBag', 'Speed bag', 'speed bag, speed ball, boxing, training, gym', speedBag),
  design('matBoxingRing', 'Boxing ring', 'boxing ring, ropes, canvas, boxing, fight', boxingRing),
  design('matBelt', 'Tied belt', 'belt, black belt, karate, judo, martial arts', tiedBelt),
  design('matJacket', 'Martial-arts jacket', 'jacket, uniform, karate, judo, martial arts', jacket),
  design(
    'matKickShield',
    'Kick shield',
    'kick shield, kick pad, kickboxing, training, martial arts',
    kickShield,
  ),
  design('matRingBell', 'Ring bell with its hammer', 'ring bell, bell, round, boxing, hammer', ringBell),
  design('matFoils', 'Crossed fencing foils', 'foils, fencing, swords, crossed, blade', crossedFoils),
  design('matFencer', 'Fencer lunging', 'fencer, fencing, lunge, foil, mask', fencer),
  design('matHighKick', 'High kick', 'high kick, kick, karate, taekwondo, martial arts', highKick),
  design('matBoxer', 'Boxer in guard', 'boxer, boxing, guard, fighter, gloves', boxer),
  design(
    'matGeoStaffs',
    'Crossed staffs (geometric)',
    'staffs, crossed, martial arts, geometric, logo',
    geoStaffs,
  ),
  design('matGeoBeltKnot', 'Belt knot (geometric)', 'belt, knot, martial arts, geometric, logo', geoBeltKnot),
  design('matGeoGlove', 'Boxing glove (geometric)', 'boxing glove, boxing, glove, geometric, logo', geoGlove),
  lineArt('matKickShieldLine', 'Kick shield (line art)', 'matKickShield'),
  badge('matGlovesHungBadge', 'Boxing gloves badge', 'matGlovesHung', { scale: 0.68 }),
  badge('matJacketShield', 'Martial-arts jacket shield badge', 'matJacket', { frame: 'shield', scale: 0.64 }),
)
