/*
 * Gathers the reptiles and amphibians into one exported section of the shape library. Every animal
 * is registered once as a design, with an id, a title, search words and the function that draws
 * it. Line art and badge entries then reuse some of those designs by id and set only how they are
 * presented. The modules are imported whole because some share function names: cobra, chameleon
 * and jaws each exist in a geometric and in a plain version, and the prefix tells them apart.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as crocodiles from './crocodiles'
import * as frogs from './frogs'
import * as geometric from './geometric'
import * as lizards from './lizards'
import * as snakes from './snakes'
import * as turtles from './turtles'

/**
 * Every id starts with rep, but the id of a derived entry cannot be worked out from its source:
 * repBullfrogLine is made from repBullfrogSitting, repCrocHeadShield from repCrocHeadJaws and
 * repCobraHex from repCobraHood. Look at the third argument before renaming a design. Function
 * names differ from ids too, as with youngTurtle for repBabyTurtle. Badges without a frame option
 * take the default, while the toad asks for a square. Each badge has its own scale, and the
 * cobra's is the smallest at 0.58. The plain and geometric versions of an animal are separate
 * designs, so changing one leaves the other as it was.
 */
export const shapes = section(
  design('repCobraHood', 'Cobra (hood spread)', 'cobra, snake, hood, reptile, serpent', snakes.cobra),
  design(
    'repRattlesnake',
    'Rattlesnake (coiled to strike)',
    'rattlesnake, snake, viper, rattle, reptile',
    snakes.rattlesnake,
  ),
  design(
    'repSnakeSlither',
    'Snake slithering',
    'snake, slithering, serpent, reptile, wavy',
    snakes.slithering,
  ),
  design('repPythonBranch', 'Python on a branch', 'python, snake, branch, tree, reptile', snakes.python),
  design(
    'repChameleonBranch',
    'Chameleon on a branch',
    'chameleon, lizard, branch, reptile, curled tail',
    lizards.chameleon,
  ),
  design('repIguana', 'Iguana', 'iguana, lizard, dewlap, spines, reptile', lizards.iguana),
  design(
    'repFrilledLizard',
    'Frilled lizard',
    'frilled lizard, frill, lizard, running, reptile',
    lizards.frilled,
  ),
  design(
    'repKomodo',
    'Komodo dragon',
    'komodo dragon, monitor lizard, lizard, dragon, reptile',
    lizards.komodo,
  ),
  design(
    'repHornedLizard',
    'Horned lizard',
    'horned lizard, horny toad, lizard, desert, reptile',
    lizards.horned,
  ),
  design(
    'repLeopardGecko',
    'Leopard gecko',
    'leopard gecko, gecko, lizard, spotted, reptile',
    lizards.leopardGecko,
  ),
  design('repAlligator', 'Alligator', 'alligator, gator, reptile, swamp, crocodilian', crocodiles.alligator),
  design(
    'repCrocHeadJaws',
    'Crocodile head (jaws open)',
    'crocodile, jaws, teeth, head, reptile',
    crocodiles.jaws,
  ),
  design('repBoxTurtle', 'Box turtle', 'box turtle, turtle, shell, reptile, pond', turtles.boxTurtle),
  design(
    'repSnappingTurtle',
    'Snapping turtle',
    'snapping turtle, turtle, snapper, reptile, pond',
    turtles.snappingTurtle,
  ),
  design(
    'repGiantTortoise',
    'Giant tortoise',
    'giant tortoise, galapagos tortoise, tortoise, saddleback, reptile',
    turtles.giantTortoise,
  ),
  design('repBullfrogSitting', 'Bullfrog', 'bullfrog, frog, amphibian, pond, sitting', frogs.bullfrog),
  design('repFrogLeaping', 'Frog leaping', 'frog, leaping, jumping, amphibian, pond', frogs.leapingFrog),
  design(
    'repPoisonDartFrog',
    'Poison dart frog',
    'poison dart frog, frog, rainforest, amphibian, tropical',
    frogs.dartFrog,
  ),
  design(
    'repFrogLilyPad',
    'Frog on a lily pad',
    'frog, lily pad, pond, amphibian, water lily',
    frogs.onLilyPad,
  ),
  design('repToad', 'Toad', 'toad, warty, amphibian, garden, pond', frogs.toad),
  design('repSalamander', 'Salamander', 'salamander, newt, amphibian, spotted, pond', frogs.salamander),
  design('repTadpoles', 'Pond tadpoles', 'tadpoles, tadpole, frog, pond, amphibian', frogs.tadpoles),
  design('repBabyTurtle', 'Baby turtle', 'baby turtle, turtle, cute, hatchling, kids', turtles.youngTurtle),
  design('repLittleFrog', 'Little frog', 'frog, little frog, cute, froggy, kids', frogs.littleFrog),
  design(
    'repBabyChameleon',
    'Baby chameleon',
    'baby chameleon, chameleon, cute, lizard, kids',
    lizards.youngChameleon,
  ),
  design('repGeoCobra', 'Cobra (geometric)', 'cobra, snake, geometric, low poly, logo', geometric.cobra),
  design('repGeoFrog', 'Frog (geometric)', 'frog, bullfrog, geometric, low poly, logo', geometric.frog),
  design('repGeoTurtle', 'Turtle (geometric)', 'turtle, shell, geometric, hexagon, logo', geometric.turtle),
  design(
    'repGeoChameleon',
    'Chameleon (geometric)',
    'chameleon, lizard, geometric, low poly, logo',
    geometric.chameleon,
  ),
  design(
    'repGeoCroc',
    'Crocodile jaws (geometric)',
    'crocodile, jaws, geometric, low poly, logo',
    geometric.jaws,
  ),
  lineArt('repPoisonDartFrogLine', 'Poison dart frog (line art)', 'repPoisonDartFrog'),
  lineArt('repBullfrogLine', 'Bullfrog (line art)', 'repBullfrogSitting'),
  lineArt('repLittleFrogLine', 'Little frog (line art)', 'repLittleFrog'),
  badge('repLittleFrogBadge', 'Little frog badge', 'repLittleFrog', { scale: 0.66 }),
  badge('repBabyTurtleBadge', 'Baby turtle badge', 'repBabyTurtle', { scale: 0.68 }),
  badge('repCrocHeadShield', 'Crocodile shield', 'repCrocHeadJaws', { frame: 'shield', scale: 0.68 }),
  badge('repCobraHex', 'Cobra hexagon badge', 'repCobraHood', { frame: 'hexagon', scale: 0.58 }),
  badge('repToadBadge', 'Toad badge', 'repToad', { frame: 'square', scale: 0.68 }),
)
