/*
 * Registers the people scenes as one section: walks, play, seated and carried figures, plain
 * pictograms and a few variants. Each design gives an id, a label, search-like words in one
 * comma-separated string and a drawing function, which is passed on uncalled. The drawings come
 * from five modules imported as namespaces, and the list mixes them in an order of its own. The
 * last entries have no drawing function but refer to designs above them by id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as carried from './carried'
import * as pictograms from './pictograms'
import * as play from './play'
import * as seated from './seated'
import * as walks from './walks'

/**
 * The line art and the two badges name their source as a string: pplExpecting, pplHug and
 * pplWheelchair. Whoever renames one of those ids has to change it in both places, and an entry
 * that is removed takes the ground from under its variant. Both badges pass a scale of 0.7.
 * Elsewhere the id and the function are tied together only here, so a drawing can move to another
 * module without its id changing, as pplWaving is drawn by walks and pplDogWalk by seated.
 */
export const shapes = section(
  design(
    'pplFamilyThree',
    'Two parents and a child hand in hand',
    'family, parents, child, holding hands, walking',
    walks.familyThree,
  ),
  design(
    'pplFamilyFour',
    'Family of four walking hand in hand',
    'family, family of four, children, walking, holding hands',
    walks.familyFour,
  ),
  design(
    'pplPushchairWalk',
    'Parent pushing a pushchair',
    'parent, pushchair, stroller, baby, walking',
    walks.pushchairWalk,
  ),
  design(
    'pplGrandparentStick',
    'Grandfather with his stick and a grandchild',
    'grandparent, grandfather, grandchild, walking stick, family',
    walks.grandparentStick,
  ),
  design(
    'pplArmInArm',
    'Couple walking arm in arm',
    'couple, arm in arm, walking, love, together',
    walks.armInArm,
  ),
  design(
    'pplHoldingHands',
    'Couple holding hands, face to face',
    'couple, holding hands, love, romance, together',
    walks.holdingHands,
  ),
  design(
    'pplShoulderRide',
    'Father with a child on his shoulders',
    'father, child, shoulder ride, family, dad',
    carried.shoulderRide,
  ),
  design(
    'pplHipBaby',
    'Mother carrying a baby on her hip',
    'mother, baby, carrying, family, mum',
    carried.hipBaby,
  ),
  design(
    'pplWheelchair',
    'Wheelchair user',
    'wheelchair, accessibility, person, disability, everyday',
    seated.wheelchair,
  ),
  design('pplWaving', 'Woman waving hello', 'waving, hello, goodbye, woman, greeting', walks.waving),
  design(
    'pplPiggyback',
    'Father giving a piggyback',
    'piggyback, father, child, play, family',
    carried.piggyback,
  ),
  design('pplChildJumping', 'Child jumping for joy', 'child, jumping, joy, play, happy', play.childJumping),
  design(
    'pplSkipping',
    'Two children skipping hand in hand',
    'children, skipping, holding hands, play, friends',
    play.skipping,
  ),
  design(
    'pplCartwheel',
    'Child doing a cartwheel',
    'child, cartwheel, play, gymnastics, fun',
    play.cartwheel,
  ),
  design('pplKiteFlying', 'Child flying a kite', 'child, kite, flying a kite, wind, play', play.kiteFlying),
  design(
    'pplRopeSwing',
    'Child swinging high on a rope swing',
    'child, rope swing, tree, play, swinging',
    play.ropeSwing,
  ),
  design('pplDogWalk', 'Man walking the dog', 'dog walking, dog, lead, walk, pet', seated.dogWalk),
  design('pplHug', 'Couple in a hug', 'hug, couple, embrace, love, together', walks.hug),
  design('pplPicnic', 'Picnic on a checked rug', 'picnic, rug, basket, family, summer', seated.picnic),
  design(
    'pplReading',
    'Parent reading to a child',
    'reading, book, parent, child, story time',
    seated.reading,
  ),
  design(
    'pplBenchCouple',
    'Older couple holding hands on a bench',
    'older couple, grandparents, bench, holding hands, love',
    seated.benchCouple,
  ),
  design('pplLiftBaby', 'Father lifting his baby high', 'father, baby, lifting, play, dad', carried.liftBaby),
  design(
    'pplToddlerSteps',
    "Toddler's first steps with a parent",
    'toddler, first steps, parent, walking, baby',
    walks.toddlerSteps,
  ),
  design(
    'pplBalloonRun',
    'Child running with a balloon',
    'child, running, balloon, play, happy',
    play.balloonRun,
  ),
  design(
    'pplExpecting',
    'Expectant mother',
    'pregnant, expecting, mother, baby bump, maternity',
    walks.expecting,
  ),
  design(
    'pplFishingJetty',
    'Parent and child fishing from a jetty',
    'fishing, jetty, parent, child, lake',
    seated.fishingJetty,
  ),
  design(
    'pplKnitting',
    'Grandmother knitting in a rocking chair',
    'grandmother, knitting, rocking chair, wool, granny',
    seated.knitting,
  ),
  design(
    'pplBallKick',
    'Child kicking a ball to dad',
    'child, father, football, kicking, play',
    play.ballKick,
  ),
  design('pplSnowman', 'Family building a snowman', 'snowman, family, winter, snow, play', play.snowman),
  design(
    'pplGeoFamily',
    'Family of four pictogram (geometric)',
    'family, pictogram, geometric, family of four',
    pictograms.family,
  ),
  design(
    'pplGeoParentChild',
    'Parent and child pictogram (geometric)',
    'parent, child, pictogram, geometric',
    pictograms.parentChild,
  ),
  design(
    'pplGeoCouple',
    'Couple with a heart pictogram (geometric)',
    'couple, heart, pictogram, geometric',
    pictograms.couple,
  ),
  lineArt('pplExpectingLine', 'Expectant mother (line art)', 'pplExpecting'),
  badge('pplHugBadge', 'Couple in a hug badge', 'pplHug', { scale: 0.7 }),
  badge('pplWheelchairBadge', 'Wheelchair user badge', 'pplWheelchair', { scale: 0.7 }),
)
