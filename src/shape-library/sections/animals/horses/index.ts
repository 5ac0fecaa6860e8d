/*
 * Gathers the horse drawings of the sibling modules into one section. Each design entry ties an
 * id, a title and a string of search words to a drawing function, which is handed over uncalled.
 * The lineArt and badge entries at the end bring no drawing of their own: they name the id of a
 * design in the same section and add at most a few options such as wall, frame or scale. A change
 * to a drawing function therefore reaches its variants as well, while a changed id has to be
 * changed in each variant that names it.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as geometric from './geometric'
import * as heads from './heads'
import * as paces from './paces'
import * as riders from './riders'
import * as tack from './tack'
import * as young from './young'

/**
 * The modules are split by how a horse is drawn, not by title, so look at the reference and not at
 * the wording: the mustang comes from paces, the mare and the carousel horse from riders, and the
 * geometric horseshoe from tack, next to the round one whose outline it shares. The id of a
 * variant does not always repeat that of its source either. eqCuteFoalBadge, for example, is made
 * from eqCuteFoalLying and not from eqCuteFoal, so editing the upright foal leaves that badge as
 * it is.
 */
export const shapes = section(
  design('eqStanding', 'Horse standing', 'horse, standing, equestrian, pony, riding', paces.standing),
  design('eqGalloping', 'Horse galloping', 'horse, galloping, running, gallop, equestrian', paces.galloping),
  design('eqCantering', 'Horse cantering', 'horse, cantering, canter, riding, equestrian', paces.cantering),
  design('eqTrotting', 'Horse trotting', 'horse, trotting, trot, riding, equestrian', paces.trotting),
  design('eqRearing', 'Horse rearing', 'horse, rearing, stallion, wild, equestrian', paces.rearing),
  design('eqGrazing', 'Horse grazing', 'horse, grazing, eating, field, pony', paces.grazing),
  design('eqLyingDown', 'Horse lying down', 'horse, lying down, resting, pony, equestrian', paces.lying),
  design(
    'eqThoroughbredHead',
    'Thoroughbred head',
    'horse, head, thoroughbred, racehorse, equestrian',
    heads.thoroughbred,
  ),
  design('eqArabianHead', 'Arabian head', 'horse, head, arabian, mane, equestrian', heads.arabian),
  design(
    'eqBridleHead',
    'Horse head in a bridle',
    'horse, head, bridle, tack, riding, equestrian',
    heads.bridled,
  ),
  design(
    'eqMustang',
    'Wild mustang running',
    'mustang, wild horse, horse, running, mane, western',
    paces.mustang,
  ),
  design('eqFoalStanding', 'Foal standing', 'foal, baby horse, horse, colt, filly', young.foalStanding),
  design(
    'eqShetlandPony',
    'Shetland pony',
    'shetland pony, pony, horse, small horse, equestrian',
    young.shetland,
  ),
  design('eqCuteFoal', 'Cute foal', 'foal, cute, baby horse, pony, nursery', young.cuteFoal),
  design(
    'eqDressage',
    'Dressage horse and rider',
    'dressage, horse, rider, equestrian, riding, passage',
    riders.dressage,
  ),
  design(
    'eqShowJumper',
    'Show jumper',
    'show jumping, jumping, horse, rider, fence, equestrian',
    riders.jumper,
  ),
  design(
    'eqRacehorse',
    'Racehorse and jockey',
    'racehorse, jockey, horse racing, derby, galloping, horse',
    riders.racehorse,
  ),
  design(
    'eqMareAndFoal',
    'Mare and foal',
    'mare, foal, horse, mother, baby horse, family',
    riders.mareAndFoal,
  ),
  design('eqCutePony', 'Cute pony', 'pony, cute, horse, nursery, kids', young.cutePony),
  design(
    'eqCuteFoalLying',
    'Cute foal lying down',
    'foal, cute, lying down, baby horse, nursery',
    young.cuteFoalLying,
  ),
  design(
    'eqCarouselHorse',
    'Carousel horse',
    'carousel, merry-go-round, horse, fairground, carnival',
    riders.carousel,
  ),
  design(
    'eqHorseshoeLucky',
    'Lucky horseshoe',
    'horseshoe, lucky, good luck, horse, charm',
    tack.luckyHorseshoe,
  ),
  design(
    'eqHorseshoePair',
    'Pair of horseshoes',
    'horseshoes, pair, horseshoe, lucky, western',
    tack.horseshoes,
  ),
  design(
    'eqSaddleEnglish',
    'English saddle',
    'saddle, english saddle, tack, riding, equestrian',
    tack.englishSaddle,
  ),
  design(
    'eqSaddleWestern',
    'Western saddle',
    'western saddle, saddle, cowboy, rodeo, tack',
    tack.westernSaddle,
  ),
  design('eqStirrup', 'Stirrup', 'stirrup, stirrup iron, tack, riding, equestrian', tack.stirrup),
  design(
    'eqRidingHelmet',
    'Riding helmet',
    'riding helmet, riding hat, helmet, equestrian, riding',
    tack.ridingHelmet,
  ),
  design('eqRidingBoot', 'Riding boot', 'riding boot, tall boot, boot, equestrian, riding', tack.ridingBoot),
  design('eqRosette', 'Show rosette', 'rosette, show, winner, prize, ribbon, first place', tack.rosette),
  design('eqGeoHead', 'Horse head (geometric)', 'horse, head, geometric, low poly, logo', geometric.head),
  design(
    'eqGeoRearing',
    'Rearing horse (geometric)',
    'horse, rearing, geometric, stallion, logo',
    geometric.rearingHorse,
  ),
  design(
    'eqGeoGalloping',
    'Galloping horse (geometric)',
    'horse, galloping, geometric, running, logo',
    geometric.gallopingHorse,
  ),
  design(
    'eqGeoHorseshoe',
    'Horseshoe (geometric)',
    'horseshoe, geometric, lucky, western, logo',
    tack.angularHorseshoe,
  ),
  design(
    'eqGeoFence',
    'Jumping fence (geometric)',
    'jumping fence, show jumping, fence, equestrian, obstacle',
    geometric.fence,
  ),
  lineArt('eqStandingLine', 'Horse standing (line art)', 'eqStanding', { wall: 0.065 }),
  lineArt('eqRearingLine', 'Horse rearing (line art)', 'eqRearing'),
  lineArt('eqThoroughbredHeadLine', 'Thoroughbred head (line art)', 'eqThoroughbredHead'),
  lineArt('eqArabianHeadLine', 'Arabian head (line art)', 'eqArabianHead'),
  lineArt('eqCanteringLine', 'Horse cantering (line art)', 'eqCantering', { wall: 0.06 }),
  badge('eqArabianHeadBadge', 'Arabian head badge', 'eqArabianHead', { scale: 0.68 }),
  badge('eqThoroughbredShield', 'Thoroughbred shield', 'eqThoroughbredHead', {
    frame: 'shield',
    scale: 0.58,
  }),
  badge('eqBridleHeadHex', 'Bridled head hexagon badge', 'eqBridleHead', { frame: 'hexagon', scale: 0.66 }),
  badge('eqCuteFoalBadge', 'Cute foal badge', 'eqCuteFoalLying'),
)
