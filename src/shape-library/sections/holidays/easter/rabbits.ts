// Easter rabbits.
import {
  badge,
  design,
  dot,
  half,
  k,
  layered,
  type Piece,
  slot,
  stacked,
  strip,
  stroke,
  zigzag,
} from '../../../drawing'
import { egg } from '../../../kits/eggs'
import { headAt, rabbitLookingBack, sittingRabbit, standingRabbit } from '../../../kits/rabbits'

/**
 * The head is a run of points that opens the outline, and the body closes it. The first two
 * numbers given to headAt also place the eye, so the dot must repeat them. Where the head is moved
 * or scaled afterwards the eye has to be worked out: in rabbitPeeking -14 × 1.3 + 4 = -14.2, the
 * height of its dot.
 */
const bust = (): Piece =>
  k`${headAt(0, 0, -16)}, 10 24, 17 36, 16 50 c, -34 50 c, -36 34, -30 18, -20 8`.holed(
    dot(0, 0, 2.8),
    slot(k`6 42, 4 30, -6 24, -16 26`, 3),
  )

/** Only its head is seen. */
const rabbitPeeking = (): Piece[] =>
  stacked([
    k`${headAt(0, -14, 0).at(0, 4, 0, 1.3)}, 8 30 c, -26 30 c`.holed(dot(0, -14.2, 3.8)),
    k`-60 34 c, -60 12 c, -54 -3 c, -48 9 c, -42 -8 c, -36 7 c, -18 3, 4 2, 26 5 c, 32 -9 c, 37 6 c, 44 -4 c, 48 8 c, 60 13 c, 60 34 c`,
  ])

/**
 * Basket, eggs and handle are drawn round x 0 and moved 42 to the right once they are stacked, so
 * their coordinates stay symmetrical. The rabbit is not part of that stack and has no gap cut
 * against the basket.
 */
const besideBasket = (): Piece[] => {
  // This is the whole basket, not just its rim. It comes last in the stack to cover the feet of
  // the eggs and the ends of the handle, which stop at -28, between the rim's edges at -32 and
  // -25.
  const rim = k`-34 -32 c, 34 -32 c, 34 -25 c, 30 -25 c, 23 0 c, -23 0 c, -30 -25 c, -34 -25 c`
  return [
    sittingRabbit().at(-34, 0),
    ...stacked(
      [
        egg(-14, -36, 12, -14),
        egg(14, -36, 12, 14),
        egg(0, -39, 13),
        stroke(5, k`-29 -28, -28 -50, -16 -66, 0 -71, 16 -66, 28 -50, 29 -28`),
        rim.holed(strip(3.2, zigzag(18, 2.6, 6).at(0, -13)).straight()),
      ],
      { gap: 3.4 },
    ).map((piece) => piece.at(42, 0)),
  ]
}

/**
 * The egg stands on y 0 and is centred on x 22, not on the origin. Scaling keeps it on the ground
 * but moves it sideways: with 1.35 and a shift of -9 the centre lands at 22 × 1.35 - 9 = 20.7.
 */
const largeEgg = () =>
  k`22 -46, 33 -38, 38 -22, 34 -6, 22 0, 10 -6, 6 -22, 11 -38`.holed(
    slot(k`9 -29, 16 -25, 22 -30, 28 -25, 35 -29`),
    slot(k`9 -15, 16 -11, 22 -16, 28 -11, 35 -15`),
  )

/** Its tail is a ball in a gap. */
const fromBehind = (): Piece[] => [
  half`0 -86, 3.5 -87 c, 4 -104, 7 -120, 13 -128, 19 -120, 19 -104, 15 -87 c, 20 -78, 18 -66, 13 -59 c, 24 -52, 34 -38,
    36 -22, 34 -8, 42 -4, 42 0 c, 20 0 c, 17 -3, 15 0 c, 14 -13, 8 -22, 0 -24`.holed(
    slot(k`24 -8, 28 -20, 23 -34`, 3),
    slot(k`-24 -8, -28 -20, -23 -34`, 3),
  ),
  dot(0, -9, 10),
]

/**
 * As in the bust, the eye repeats the position given to headAt, here 31 -42.
 */
const crouching = (): Piece =>
  k`${headAt(31, -42, 4)}, 33 -25, 35 -14, 40 -6, 47 -4, 47 0 c, 30 0 c, 24 -6, 18 0 c, -24 0 c, -34 -1, -42 -6, -51 -5,
    -56 -12, -52 -20, -46 -21, -42 -34, -30 -44, -12 -47, 4 -46`.holed(
    dot(31, -42, 2.8),
    slot(k`-32 -20, -22 -30, -8 -28, -1 -18, -6 -9`, 3.4),
  )

/**
 * The sitting rabbit is mirrored before it is moved, so 74 is where its origin ends up. At 0.68 it
 * is the smaller of the two, and both stand on y 0. The pair isn't layered, so the space between
 * the noses rests on these numbers.
 */
const noseToNose = (): Piece[] => [crouching(), sittingRabbit().mirrored().at(74, 0, 0, 0.68)]

/**
 * In the entry with the large egg the rabbit is listed first, which puts its paws in front of the
 * egg. The badge at the end draws on 'easBunnySit' by its id, so that string and the entry's id
 * must stay the same.
 */
export const BUNNY = [
  design(
    'easBunnyHead',
    'Rabbit head and shoulders, sniffing',
    'rabbit, bunny, head, easter, sniffing',
    bust,
  ),
  design(
    'easBunnyFace',
    'Rabbit looking back over its shoulder',
    'rabbit, bunny, looking back, easter, turned',
    rabbitLookingBack,
  ),
  design(
    'easBunnySit',
    'Rabbit sitting tall, ears up',
    'rabbit, bunny, sitting, easter, cottontail',
    sittingRabbit,
  ),
  design(
    'easBunnyStand',
    'Rabbit standing on its hind legs',
    'rabbit, bunny, standing, alert, easter',
    standingRabbit,
  ),
  design(
    'easBunnyEars',
    'Rabbit peeking over a grassy bank',
    'rabbit, bunny, peeking, ears, easter, grass',
    rabbitPeeking,
  ),
  design(
    'easBunnyBasket',
    'Rabbit beside an Easter basket',
    'rabbit, bunny, basket, eggs, easter',
    besideBasket,
  ),
  design('easBunnyEgg', 'Rabbit with its paws on an egg', 'rabbit, bunny, egg, easter egg, easter', () =>
    layered([standingRabbit().at(-16, 0), largeEgg().at(-9, 0, 0, 1.35)], { gap: 4 }),
  ),
  design('easBunnyBack', 'Rabbit from behind, sitting', 'rabbit, bunny, back, tail, easter', fromBehind),
  design(
    'easBunnyPair',
    'Rabbits nose to nose, mother and young',
    'rabbits, bunnies, pair, mother, baby, easter',
    noseToNose,
  ),
  badge('easBunnyBadge', 'Sitting rabbit badge', 'easBunnySit', { scale: 0.68 }),
]
