/*
 * Lists the zoo animals that the shape library offers. Each entry joins an id, a title, a string
 * of words separated by commas and the function that draws the animal, and section gathers the
 * entries into one exported value. The drawing functions come from nine sibling modules and are
 * handed over uncalled, so no outline is built in the list itself. Among the modules shown here,
 * some functions give a single Piece and others an array of them, and design is given both kinds
 * alike. The entries share no state; what ties them to the drawings is the reference in the last
 * argument.
 */
import { design, section } from '../../../drawing'
import * as apes from './apes'
import * as birds from './birds'
import * as cats from './cats'
import * as elephants from './elephants'
import * as faces from './faces'
import * as heavy from './heavy'
import * as lions from './lions'
import * as others from './others'
import * as plains from './plains'

/**
 * The id is written apart from the name of the function, and the two often differ:
 * 'zooLionStanding' draws lions.lion, 'lionHead' draws lions.face and 'zebraHead' draws
 * faces.zebra. So a function can be renamed in its module without touching the id, as long as the
 * reference here follows. Some ids carry the prefix zoo and others do not, so take an id from the
 * list instead of building it from the animal's name. The ids here differ from one another, and a
 * new one should too. Neighbours in the list may come from different modules.
 */
export const shapes = section(
  design('elephant', 'Elephant', 'elephant, african elephant, safari, zoo, tusks', elephants.elephant),
  design('giraffe', 'Giraffe', 'giraffe, safari, africa, zoo, tall', plains.giraffe),
  design('hippo', 'Hippo', 'hippo, hippopotamus, safari, river, zoo', heavy.hippo),
  design('rhino', 'Rhino', 'rhino, rhinoceros, horn, safari, zoo', heavy.rhino),
  design('camel', 'Camel', 'camel, dromedary, desert, hump, zoo', plains.camel),
  design('zooLionRoaring', 'Lion roaring', 'lion, roaring, roar, mane, head, safari', lions.roaring),
  design('lionHead', 'Lion head', 'lion, head, face, mane, king, safari', lions.face),
  design('zooLionStanding', 'Lion standing', 'lion, mane, big cat, safari, king of the jungle', lions.lion),
  design('zooZebra', 'Zebra', 'zebra, stripes, safari, africa, zoo', plains.zebra),
  design('flamingo', 'Flamingo', 'flamingo, pink, bird, tropical, zoo', birds.flamingo),
  design('ostrich', 'Ostrich', 'ostrich, bird, safari, africa, zoo', birds.ostrich),
  design('meerkat', 'Meerkat', 'meerkat, lookout, desert, africa, zoo', others.meerkat),
  design('polarBear', 'Polar bear walking', 'polar bear, bear, arctic, ice, zoo', others.polarBear),
  design('bearStanding', 'Bear standing up', 'bear, grizzly, brown bear, standing, zoo', others.bearStanding),
  design('seal', 'Seal', 'seal, harbour seal, marine, flippers, zoo', others.seal),
  design('kangaroo', 'Kangaroo', 'kangaroo, australia, roo, marsupial, zoo', others.kangaroo),
  design('crocodile', 'Crocodile', 'crocodile, croc, reptile, river, zoo', others.crocodile),
  design('tortoise', 'Domed tortoise', 'tortoise, shell, reptile, slow, zoo', others.tortoise),
  design('zooLioness', 'Lioness walking', 'lioness, lion, big cat, walking, safari', lions.lioness),
  design('zooTiger', 'Tiger prowling', 'tiger, big cat, stripes, prowling, jungle', cats.tiger),
  design('zooTigerHead', 'Tiger head', 'tiger, head, stripes, big cat, jungle', cats.tigerHead),
  design('zooLeopard', 'Leopard on a branch', 'leopard, big cat, spots, tree, branch', cats.leopard),
  design('zooCheetah', 'Cheetah running', 'cheetah, big cat, running, fast, spots', cats.cheetah),
  design('zooLionCub', 'Lion cub', 'lion cub, cub, lion, cute, baby', lions.cub),
  design('zooHyena', 'Hyena', 'hyena, spotted hyena, scavenger, safari, africa', cats.hyena),
  design(
    'zooElephantWalking',
    'Elephant walking',
    'elephant, walking, african elephant, safari, tusks',
    elephants.walking,
  ),
  design(
    'zooElephantTrumpeting',
    'Elephant trumpeting',
    'elephant, trumpeting, trunk up, lucky elephant, safari',
    elephants.trumpeting,
  ),
  design(
    'zooElephantCalf',
    'Elephant calf',
    'elephant calf, baby elephant, elephant, cute, baby',
    elephants.calf,
  ),
  design(
    'zooHippoYawning',
    'Hippo yawning',
    'hippo, yawning, mouth open, hippopotamus, river',
    heavy.hippoYawning,
  ),
  design('zooHippoCalf', 'Baby hippo', 'baby hippo, hippo, hippopotamus, cute, baby', heavy.hippoCalf),
  design('zooRhinoHead', 'Rhino head', 'rhino, rhinoceros, head, horn, safari', heavy.rhinoHead),
  design('zooGiraffeHead', 'Giraffe head', 'giraffe, head, ossicones, safari, tall', plains.giraffeHead),
  design(
    'zooGiraffeCalf',
    'Baby giraffe',
    'baby giraffe, giraffe calf, giraffe, cute, baby',
    plains.giraffeCalf,
  ),
  design(
    'zooSilverback',
    'Silverback gorilla',
    'gorilla, silverback, ape, knuckle walking, jungle',
    apes.silverback,
  ),
  design('zooChimpanzee', 'Chimpanzee', 'chimpanzee, chimp, ape, primate, jungle', apes.chimpanzee),
  design(
    'zooSpiderMonkey',
    'Spider monkey hanging',
    'spider monkey, monkey, hanging, tail, rainforest',
    apes.spiderMonkey,
  ),
  design('zooBaboon', 'Baboon', 'baboon, monkey, primate, safari, africa', apes.baboon),
  design('zooLittleMonkey', 'Little monkey', 'little monkey, baby monkey, monkey, cute, baby', apes.little),
  design('zooOrangutan', 'Orangutan', 'orangutan, ape, hanging, rainforest, primate', apes.orangutan),
  design(
    'zooBactrianCamel',
    'Bactrian camel',
    'bactrian camel, camel, two humps, desert, zoo',
    plains.bactrian,
  ),
  design('zooWarthog', 'Warthog', 'warthog, tusks, wild pig, safari, africa', heavy.warthog),
  design('zooWildebeest', 'Wildebeest', 'wildebeest, gnu, migration, safari, africa', plains.wildebeest),
  design('zooGazelle', 'Gazelle leaping', 'gazelle, springbok, leaping, antelope, safari', plains.gazelle),
  design('zooBuffalo', 'Cape buffalo', 'cape buffalo, buffalo, horns, safari, africa', heavy.buffalo),
  design(
    'zooMeerkatFamily',
    'Meerkat family',
    'meerkat, family, lookout, desert, africa',
    others.meerkatFamily,
  ),
  design('elephantHead', 'Elephant head', 'elephant, head, ears, tusks, safari', elephants.head),
  design('zebraHead', 'Zebra head', 'zebra, head, stripes, safari, africa', faces.zebra),
  design('koalaHead', 'Koala head', 'koala, head, australia, cute, zoo', faces.koala),
  design('pandaHead', 'Panda head', 'panda, giant panda, head, bamboo, zoo', faces.panda),
  design('monkey', 'Monkey', 'monkey, primate, jungle, tail, zoo', apes.monkey),
  design('gorilla', 'Gorilla sitting', 'gorilla, ape, primate, jungle, zoo', apes.gorilla),
  design('fox', 'Fox sitting', 'fox, red fox, sitting, brush, zoo', faces.fox),
  design('wolfHowling', 'Wolf howling', 'wolf, howling, moon, wild, zoo', faces.wolf),
  design('deerHead', 'Stag head', 'deer, stag, antlers, head, woodland', faces.stag),
)
