/*
 * Gathers the drawing functions of six neighbouring modules into one section of the shape library.
 * A design ties an id, a title and a comma-separated list of words to a function, which is handed
 * over uncalled. The line-art and badge entries hold no drawing function of their own: they name a
 * design by its id and build on that. A design's id therefore links entries within this list,
 * while the function behind it can be changed in its own module without touching the list.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as fossils from './fossils'
import * as hunters from './hunters'
import * as iceAge from './ice-age'
import * as plantEaters from './plant-eaters'
import * as seaAndAir from './sea-and-air'
import * as young from './young'

/**
 * The designs come first, then the line art, then the badges, and the ids used as sources in the
 * last two groups all belong to designs above them. Renaming a design means renaming it there as
 * well: 'dinoFootprint', for example, is the source of both 'dinoFootprintLine' and
 * 'dinoFootprintBadge', and 'dinoCuteTRex' also feeds two entries. The ids are plain strings, so a
 * search for the old one is the way to find its uses. Badges differ in their options: five give a
 * scale between 0.62 and 0.7, two of those also choose a frame, and the last two ask for cutOut
 * without a scale. A scale is tied to the proportions of its source, so look at the badge again
 * after reshaping a design. The volcano entry draws on the walking T. rex too, so a change to that
 * figure shows up in both.
 */
export const shapes = section(
  design(
    'dinoTRexWalking',
    'T. rex walking',
    't rex, tyrannosaurus, dinosaur, walking, prehistoric',
    hunters.tyrannosaurus,
  ),
  design(
    'dinoTRexRoaring',
    'T. rex roaring',
    't rex, tyrannosaurus, dinosaur, roaring, jaws',
    hunters.roaring,
  ),
  design('dinoTRexHead', 'T. rex head', 't rex, tyrannosaurus, dinosaur, head, teeth', hunters.head),
  design('dinoTRexSkull', 'T. rex skull', 't rex skull, fossil, skull, dinosaur, museum', hunters.skull),
  design(
    'dinoVelociraptor',
    'Velociraptor',
    'velociraptor, raptor, dinosaur, feathered, prehistoric',
    hunters.velociraptor,
  ),
  design('dinoSpinosaurus', 'Spinosaurus', 'spinosaurus, sail, dinosaur, prehistoric', hunters.spinosaurus),
  design(
    'dinoTriceratops',
    'Triceratops',
    'triceratops, horned dinosaur, dinosaur, frill, prehistoric',
    plantEaters.triceratops,
  ),
  design(
    'dinoTriceratopsHead',
    'Triceratops head',
    'triceratops, horned dinosaur, dinosaur, head, frill',
    plantEaters.triceratopsHead,
  ),
  design(
    'dinoStegosaurus',
    'Stegosaurus',
    'stegosaurus, plates, dinosaur, spiked tail, prehistoric',
    plantEaters.stegosaurus,
  ),
  design(
    'dinoAnkylosaurus',
    'Ankylosaurus',
    'ankylosaurus, armoured dinosaur, tail club, dinosaur, prehistoric',
    plantEaters.ankylosaurus,
  ),
  design(
    'dinoBrachiosaurus',
    'Brachiosaurus',
    'brachiosaurus, long neck, sauropod, dinosaur, prehistoric',
    plantEaters.brachiosaurus,
  ),
  design(
    'dinoDiplodocus',
    'Diplodocus',
    'diplodocus, long neck, sauropod, dinosaur, prehistoric',
    plantEaters.diplodocus,
  ),
  design(
    'dinoParasaurolophus',
    'Parasaurolophus',
    'parasaurolophus, duck-billed dinosaur, hadrosaur, crest, dinosaur',
    plantEaters.parasaurolophus,
  ),
  design(
    'dinoPteranodon',
    'Pteranodon flying',
    'pteranodon, pterosaur, pterodactyl, flying, prehistoric',
    seaAndAir.pteranodon,
  ),
  design(
    'dinoPlesiosaur',
    'Plesiosaur swimming',
    'plesiosaur, sea reptile, loch ness, swimming, prehistoric',
    seaAndAir.plesiosaur,
  ),
  design(
    'dinoMosasaur',
    'Mosasaur',
    'mosasaur, sea reptile, sea monster, swimming, prehistoric',
    seaAndAir.mosasaur,
  ),
  design(
    'dinoMammoth',
    'Woolly mammoth',
    'mammoth, woolly mammoth, ice age, tusks, prehistoric',
    iceAge.mammoth,
  ),
  design(
    'dinoSabreTooth',
    'Sabre-tooth cat',
    'sabre-tooth, saber-tooth, smilodon, ice age, big cat',
    iceAge.sabretooth,
  ),
  design(
    'dinoWoollyRhino',
    'Woolly rhino',
    'woolly rhino, rhinoceros, ice age, horn, prehistoric',
    iceAge.woollyRhino,
  ),
  design(
    'dinoCuteTRex',
    'Cute T. rex',
    'cute, t rex, baby dinosaur, kids, dinosaur',
    young.littleTyrannosaurus,
  ),
  design(
    'dinoCuteLongNeck',
    'Cute long-neck',
    'cute, long neck, baby dinosaur, sauropod, kids',
    young.littleLongNeck,
  ),
  design(
    'dinoBabyHatching',
    'Baby dinosaur hatching',
    'hatching, baby dinosaur, egg, cute, kids',
    young.hatching,
  ),
  design(
    'dinoEggCracking',
    'Dinosaur egg cracking',
    'dinosaur egg, cracked egg, hatching, egg, prehistoric',
    young.egg,
  ),
  design(
    'dinoAmmonite',
    'Ammonite fossil',
    'ammonite, fossil, spiral shell, prehistoric, sea',
    fossils.ammonite,
  ),
  design(
    'dinoFootprint',
    'Dinosaur footprint',
    'dinosaur footprint, track, fossil, three toes, dinosaur',
    fossils.footprint,
  ),
  design('dinoBones', 'Dinosaur bones', 'dinosaur bones, bones, fossil, crossed bones, dig', fossils.bones),
  design(
    'dinoVolcano',
    'Volcano and T. rex',
    'volcano, t rex, dinosaur, eruption, prehistoric',
    fossils.volcano,
  ),
  lineArt('dinoCuteTRexLine', 'Cute T. rex (line art)', 'dinoCuteTRex'),
  lineArt('dinoCuteLongNeckLine', 'Cute long-neck (line art)', 'dinoCuteLongNeck'),
  lineArt('dinoTRexHeadLine', 'T. rex head (line art)', 'dinoTRexHead'),
  lineArt('dinoFootprintLine', 'Dinosaur footprint (line art)', 'dinoFootprint'),
  lineArt('dinoMammothLine', 'Woolly mammoth (line art)', 'dinoMammoth'),
  badge('dinoTRexBadge', 'T. rex badge', 'dinoTRexRoaring', { scale: 0.68 }),
  badge('dinoTRexSkullShield', 'T. rex skull shield', 'dinoTRexSkull', { frame: 'shield', scale: 0.62 }),
  badge('dinoTriceratopsHex', 'Triceratops hexagon badge', 'dinoTriceratopsHead', {
    frame: 'hexagon',
    scale: 0.64,
  }),
  badge('dinoStegosaurusBadge', 'Stegosaurus badge', 'dinoStegosaurus', { scale: 0.7 }),
  badge('dinoCuteTRexBadge', 'Cute T. rex badge', 'dinoCuteTRex', { scale: 0.7 }),
  badge('dinoBrachiosaurusBadge', 'Brachiosaurus badge', 'dinoBrachiosaurus', { cutOut: true }),
  badge('dinoFootprintBadge', 'Dinosaur footprint badge', 'dinoFootprint', { cutOut: true }),
)
