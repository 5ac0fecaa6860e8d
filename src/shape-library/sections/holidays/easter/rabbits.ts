// Easter rabbits.
import { badge, design, dot, fringe, half, k, layered, slot } from '../../../drawing'
import {
  rabbitFace,
  rabbitHead,
  rabbitLookingBack,
  sittingRabbit,
  standingRabbit,
} from '../../../kits/rabbits'

/** Blades of grass along its upper edge. */
const grassyBank = () =>
  k`-56 12 c, -56 -12 c, ${fringe(k`-56 -12, -20 -18, 20 -18, 56 -12`, 9, 9)}, 56 -12 c, 56 12 c`

const largeEgg = () =>
  k`22 -46, 33 -38, 38 -22, 34 -6, 22 0, 10 -6, 6 -22, 11 -38`.holed(
    slot(k`9 -29, 16 -25, 22 -30, 28 -25, 35 -29`),
    slot(k`9 -15, 16 -11, 22 -16, 28 -11, 35 -15`),
  )

const basketOfEggs = () => [
  k`14 -36 c, 70 -36 c, 62 0 c, 22 0 c`.holed(slot(k`23 -24, 61 -24`, 4), slot(k`26 -11, 58 -11`, 4)),
  ...[25, 42, 59].map((x) => dot(x, -42, 6.4, 9)),
]

/** Its tail is a ball in a gap. */
const rabbitFromBehind = () => [
  half`0 -90 c, 3 -104, 7 -120, 13 -127, 19 -120, 19 -106, 14 -88 c, 20 -78, 17 -64, 14 -57, 27 -46, 35 -26,
    34 -8, 42 -3, 40 0 c, 0 0`.holed(dot(0, -17, 13)),
  dot(0, -17, 9.6),
]

export const BUNNY = [
  design(
    'easBunnyHead',
    'Rabbit head and shoulders, sniffing',
    'rabbit, bunny, head, easter, sniffing',
    rabbitHead,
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
    () => layered([grassyBank(), rabbitFace().at(0, -12)]),
  ),
  design('easBunnyBasket', 'Rabbit beside an Easter basket', 'rabbit, bunny, basket, eggs, easter', () => [
    sittingRabbit().at(-22, 0),
    basketOfEggs(),
  ]),
  design('easBunnyEgg', 'Rabbit with its paws on an egg', 'rabbit, bunny, egg, easter egg, easter', () =>
    layered([standingRabbit().at(-16, 0), largeEgg().at(-9, 0, 0, 1.35)], { gap: 4 }),
  ),
  design(
    'easBunnyBack',
    'Rabbit from behind, sitting',
    'rabbit, bunny, back, tail, easter',
    rabbitFromBehind,
  ),
  design(
    'easBunnyPair',
    'Rabbits nose to nose, mother and young',
    'rabbits, bunnies, pair, mother, baby, easter',
    () => [sittingRabbit().at(-32, 0), sittingRabbit().mirrored().at(32, 0, 0, 0.72)],
  ),
  badge('easBunnyBadge', 'Sitting rabbit badge', 'easBunnySit', { scale: 0.6 }),
]
