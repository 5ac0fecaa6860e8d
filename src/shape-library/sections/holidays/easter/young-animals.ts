// Chicks, ducklings and lambs.
import { both, design, dot, fused, half, k, layered, petals, slot, stroke } from '../../../drawing'
import { duckling, lamb, wool } from '../../../kits/young-animals'

const peckingChick = () => [
  fused(
    k`8 -34, 24 -34, 32 -24, 28 -13, 14 -10, 2 -7, -18 -10, -30 -22, -34 -46 c, -22 -40, -10 -44`,
    k`29 -22 c, 36 -4 c, 22 -12 c`,
    stroke(3.6, k`-12 -14, -12 -2 c, -4 -1.8`),
    stroke(3.6, k`2 -14, 2 -2 c, 10 -1.8`),
  ).holed(dot(22, -24, 2.4), slot(k`-18 -26, -8 -18, 4 -20`)),
  ...[42, 50, 58].map((x) => dot(x, -2, 2.6)),
]

/** The lower half of an egg, with a broken rim. */
const shell = () =>
  k`-36 -26 c, -24 -14 c, -12 -28 c, 0 -14 c, 12 -28 c, 24 -14 c, 36 -26 c, 34 0, 18 20, 0 24, -18 20, -34 0`
const chickHead = () =>
  fused(
    dot(0, -46, 21),
    k`17 -52 c, 33 -46 c, 17 -40 c`,
    stroke(3.4, k`-3 -64, -6 -76`),
    stroke(3.4, k`2 -64, 6 -75`),
  ).holed(dot(7, -50, 2.6))

const hatchingChick = () => [
  ...layered([
    shell(),
    fused(chickHead().whole(), k`-16 -40, -28 -30, -36 -40, -40 -34, -30 -16, 0 0, 16 -30`).holed(
      dot(7, -50, 2.6),
    ),
  ]),
  k`24 -66 c, 30 -76, 44 -78, 54 -68, 54 -54 c, 46 -60 c, 42 -52 c, 35 -62 c, 31 -56 c`.at(4, -8),
]
const peekingChick = () => layered([shell(), chickHead().at(0, 16)])

const daisy = (x: number, height: number) => [
  petals(8, 10, 2.4)
    .scaled(11)
    .holed(dot(0, 0, 3.4))
    .at(x, -height),
  stroke(3.4, k`${x} ${14 - height}, ${x} 0`, 'butt'),
]

const lambAndDaisy = () => [lamb(), daisy(66, 38)]
const lambPortrait = () => {
  const face = half`0 -34, 17 -30, 23 -12, 18 14, 11 30, 0 34`.holed(
    ...both(dot(10, -4, 2.8)),
    k`-5 14 c, 5 14 c, 0 20 c`,
  )
  const ear = k`16 -22, 34 -30, 54 -26, 60 -15, 44 -7, 20 -8`
  return layered([wool(25, 16, 9).at(0, -42), face, both(ear)], { gap: 3 })
}

const hen = () =>
  fused(
    k`26 -72, 34 -66, 36 -56, 32 -44, 34 -28, 22 -12, 0 -8, -22 -14, -36 -32, -46 -58 c, -36 -60 c, -30 -66 c,
      -18 -48, 0 -42, 14 -50, 18 -66`,
    k`34 -64 c, 46 -57 c, 34 -53 c`,
    k`18 -68 c, 16 -80, 22 -78 c, 25 -86, 29 -78 c, 36 -82, 34 -68 c`,
    stroke(6, k`34 -52, 36 -45`),
    stroke(3.8, k`-2 -12, -4 -2 c, 7 -1.8`),
    stroke(3.8, k`8 -12, 20 -8, 24 -1.8 c, 33 -3`),
  ).holed(dot(28, -62, 2.3), slot(k`-24 -34, -12 -22, 6 -24, 12 -36`))

export const CHICKS = [
  design('easChick', 'Chick pecking', 'chick, pecking, baby chicken, easter, cute', peckingChick),
  design(
    'easChickShell',
    'Chick breaking out of its shell',
    'chick, hatching, egg shell, easter, baby chicken',
    hatchingChick,
  ),
  design(
    'easChickEgg',
    'Chick peeking from its shell',
    'chick, egg shell, peeking, easter, hatched',
    peekingChick,
  ),
  design('easDuckling', 'Duckling waddling', 'duckling, waddling, baby duck, easter, cute', duckling),
  design('easLamb', 'Lamb sniffing a daisy', 'lamb, daisy, spring flowers, easter, cute', lambAndDaisy),
  design('easLambHead', 'Lamb head with its ear out', 'lamb, head, wool, easter, portrait', lambPortrait),
  design('easHen', 'Hen scratching the ground', 'hen, scratching, chicken, easter, farmyard', hen),
]
