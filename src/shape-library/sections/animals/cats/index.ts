/*
 * Gathers the cat drawings into one section, which is all that this module exports. Each entry
 * joins an identifier, a label, a string of search words and the function that draws the shape.
 * The functions are handed over uncalled, so nothing is drawn by the entries themselves. Some of
 * them return a single piece and others a list of pieces, and both kinds are registered in the
 * same way. The modules are imported as namespaces because their short names repeat: grown cats
 * and kittens both have a `walking`.
 */
import { design, section } from '../../../drawing'
import * as grown from './grown'
import * as kittens from './kittens'
import * as portraits from './portraits'
import * as things from './things'

/**
 * A drawing that is exported from its module still needs an entry here to be part of the section.
 * The identifiers share the prefix `cat` and have to stay distinct, which is why the kittens add a
 * second word: `catWalking` and `catKittenWalking`. The entries do not follow the modules
 * strictly; the three-quarter view comes from the portraits but stands among the sitting cats.
 */
export const shapes = section(
  design('catWalking', 'Cat walking', 'cat, walking, kitty, pet', grown.walking),
  design(
    'catSittingBack',
    'Cat sitting (from behind)',
    'cat, sitting, from behind, tail, pet',
    grown.sittingBack,
  ),
  design(
    'catSittingThreeQuarter',
    'Cat sitting (three-quarter)',
    'cat, sitting, three quarter, portrait, pet',
    portraits.threeQuarter,
  ),
  design('catStretching', 'Cat stretching', 'cat, stretching, stretch, yoga, pet', grown.stretching),
  design(
    'catArched',
    'Cat with an arched back',
    'cat, arched back, halloween, black cat, scared',
    grown.arched,
  ),
  design('catLoaf', 'Cat loaf', 'cat, loaf, resting, cosy, pet', grown.loaf),
  design(
    'catCurledAsleep',
    'Cat curled up asleep',
    'cat, sleeping, asleep, curled up, nap',
    grown.curledAsleep,
  ),
  design('catStalking', 'Cat stalking', 'cat, stalking, crouching, hunting, pet', grown.stalking),
  design('catPouncing', 'Cat pouncing', 'cat, pouncing, leaping, jumping, hunting', grown.pouncing),
  design('catGrooming', 'Cat grooming', 'cat, grooming, licking, washing, paw', grown.grooming),
  design(
    'catBattingYarn',
    'Cat with a ball of yarn',
    'cat, yarn, ball of wool, playing, kitten',
    things.battingYarn,
  ),
  design('catOnFence', 'Cat on a fence', 'cat, fence, sitting, garden, night', things.onFence),
  design('catSiamese', 'Siamese cat', 'siamese, cat, standing, oriental, pet', grown.siamese),
  design('catPersian', 'Persian cat', 'persian, cat, long hair, fluffy, sitting', grown.persian),
  design('catMaineCoon', 'Maine Coon', 'maine coon, cat, long hair, big cat, standing', grown.maineCoon),
  design('catSphynx', 'Sphynx cat', 'sphynx, hairless cat, cat, sitting, pet', grown.sphynx),
  design('catTabbyHead', 'Tabby cat head', 'tabby, cat, head, portrait, stripes', portraits.tabby),
  design(
    'catSiameseHead',
    'Siamese cat head',
    'siamese, cat, head, portrait, oriental',
    portraits.siameseHead,
  ),
  design(
    'catLonghairHead',
    'Long-haired cat head',
    'maine coon, long hair, cat, head, portrait',
    portraits.longhair,
  ),
  design('catFace', 'Cat face', 'cat, face, head, kitty, whiskers', portraits.face),
  design('catKittenSitting', 'Kitten (sitting)', 'kitten, cat, sitting, cute, baby', kittens.sitting),
  design('catKittenPlaying', 'Kitten playing', 'kitten, cat, playing, cute, baby', kittens.playing),
  design('catKittenAsleep', 'Kitten asleep', 'kitten, cat, sleeping, cute, baby', kittens.asleep),
  design('catKittenWalking', 'Kitten walking', 'kitten, cat, walking, cute, baby', kittens.walking),
  design('catKittenInBox', 'Kitten in a box', 'kitten, cat, box, cardboard box, cute', kittens.inBox),
  design('catYarnBall', "Cat's ball of yarn", 'yarn, ball of wool, knitting, cat toy, cat', things.yarnBall),
  design('catTree', 'Cat tree', 'cat tree, scratching post, cat, climbing, pet', things.catTree),
  design('catBowl', 'Cat bowl', 'cat bowl, bowl, food, fish, cat', things.catBowl),
  design('catToyMouse', 'Toy mouse on a string', 'toy mouse, cat toy, wand, string, cat', things.toyMouse),
)
