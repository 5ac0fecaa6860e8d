import { badge, design, lineArt, section } from '../../../drawing'
import * as bush from './bush'
import * as kangaroos from './kangaroos'
import * as koalas from './koalas'
import * as pandas from './pandas'
import * as rainforest from './rainforest'

export const shapes = section(
  design(
    'ausKangarooHopping',
    'Kangaroo hopping',
    'kangaroo, hopping, australia, marsupial, jumping',
    kangaroos.hopping,
  ),
  design(
    'ausKangarooJoey',
    'Kangaroo with joey',
    'kangaroo, joey, mother, pouch, australia, marsupial',
    kangaroos.withJoey,
  ),
  design(
    'ausKangaroosBoxing',
    'Kangaroos boxing',
    'kangaroos, boxing, fighting, australia, marsupial',
    kangaroos.boxing,
  ),
  design('ausWombat', 'Wombat', 'wombat, australia, marsupial, bush', bush.wombat),
  design(
    'ausPlatypus',
    'Platypus',
    'platypus, duck-billed platypus, australia, monotreme, river',
    bush.platypus,
  ),
  design('ausEchidna', 'Echidna', 'echidna, spiny anteater, australia, monotreme, spines', bush.echidna),
  design('ausDingo', 'Dingo', 'dingo, wild dog, australia, outback, dog', bush.dingo),
  design(
    'ausTasmanianDevil',
    'Tasmanian devil',
    'tasmanian devil, devil, tasmania, australia, marsupial',
    bush.devil,
  ),
  design('ausQuokka', 'Quokka', 'quokka, smiling, australia, marsupial, wallaby', kangaroos.quokka),
  design(
    'ausKoalaTree',
    'Koala hugging a gum tree',
    'koala, gum tree, eucalyptus, climbing, australia',
    koalas.onTree,
  ),
  design('ausBabyKoala', 'Baby koala', 'baby koala, koala, cute, joey, australia', koalas.young),
  design(
    'ausKoalaFork',
    'Koala in a tree fork',
    'koala, tree fork, gum tree, eucalyptus, australia',
    koalas.inFork,
  ),
  design('ausTapir', 'Tapir', 'tapir, malayan tapir, rainforest, jungle', rainforest.tapir),
  design(
    'ausCapybara',
    'Capybara',
    'capybara, rodent, rainforest, south america, river',
    rainforest.capybara,
  ),
  design(
    'ausSlothHanging',
    'Sloth hanging',
    'sloth, hanging, branch, rainforest, lazy',
    rainforest.slothHanging,
  ),
  design(
    'ausLemur',
    'Ring-tailed lemur',
    'lemur, ring-tailed lemur, madagascar, rainforest, primate',
    rainforest.lemur,
  ),
  design(
    'ausRedPanda',
    'Red panda on a branch',
    'red panda, lesser panda, branch, rainforest, bamboo forest',
    rainforest.redPanda,
  ),
  design('ausJaguar', 'Jaguar', 'jaguar, big cat, rosettes, rainforest, jungle', rainforest.jaguar),
  design('ausPandaBamboo', 'Panda eating bamboo', 'giant panda, panda, bamboo, china, bear', pandas.eating),
  design('ausPandaCub', 'Panda cub', 'panda cub, baby panda, panda, cute, china', pandas.cub),
  design('ausBabySloth', 'Baby sloth', 'baby sloth, sloth, cute, hanging, rainforest', rainforest.youngSloth),
  design(
    'ausJoeyPouch',
    'Joey peeking from a pouch',
    'joey, pouch, baby kangaroo, cute, australia',
    kangaroos.joey,
  ),
  design('ausOkapi', 'Okapi', 'okapi, forest giraffe, rainforest, congo, stripes', rainforest.okapi),
  lineArt('ausBabyKoalaLine', 'Baby koala (line art)', 'ausBabyKoala'),
  lineArt('ausPandaCubLine', 'Panda cub (line art)', 'ausPandaCub'),
  lineArt('ausCapybaraLine', 'Capybara (line art)', 'ausCapybara'),
  lineArt('ausQuokkaLine', 'Quokka (line art)', 'ausQuokka'),
  lineArt('ausWombatLine', 'Wombat (line art)', 'ausWombat'),
  badge('ausBabyKoalaBadge', 'Baby koala badge', 'ausBabyKoala', { scale: 0.66 }),
  badge('ausPandaCubBadge', 'Panda cub badge', 'ausPandaCub', { scale: 0.66 }),
  badge('ausKangarooShield', 'Kangaroo shield', 'ausKangarooHopping', { frame: 'shield', scale: 0.7 }),
  badge('ausQuokkaBadge', 'Quokka badge', 'ausQuokka', { cutOut: true, scale: 0.74 }),
  badge('ausLemurHex', 'Ring-tailed lemur hexagon badge', 'ausLemur', { frame: 'hexagon', scale: 0.66 }),
  badge('ausCapybaraBadge', 'Capybara badge', 'ausCapybara', { scale: 0.66 }),
)
