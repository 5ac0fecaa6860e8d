// Strips of cords and bands that pass over and under one another.
import { behind, dot, half, k, type Piece, rope, row, stroke } from '../../../drawing'
import { loopBand, openBand, woven } from '../../../kits/woven'
import { cutOff } from './ends'

/** A way by its height at each place, in even steps. */
const wave = (from: number, to: number, height: (x: number) => number): Piece => {
  const steps = Math.round((to - from) / 2.5)
  return k`${Array.from({ length: steps + 1 }, (_, i) => {
    const x = from + ((to - from) * i) / steps
    return { x, y: height(x) }
  })}`
}

export const twistedRope = () => {
  const turns = Array.from({ length: 10 }, (_, i) => 13 * (i - 1))
  const top = turns.map((x): Piece => k`${x + 10} -14 c, ${x + 16.5} -17`)
  const bottom = turns.toReversed().map((x): Piece => k`${x - 3.5} 17, ${x - 10} 14 c`)
  const cord = k`${top.flatMap(({ nodes }) => nodes)}, 127 -14 c, 107 14 c,
    ${bottom.flatMap(({ nodes }) => nodes)}`
  const groove = stroke(0.4, k`13 -17, 10 -14, 3.4 -7, 0 0, -3.4 7, -10 14, -13 17`, 'butt')
  return cutOff(0, 91, behind(cord, row(10, 13, groove.at(-13, 0)), { gap: 1 }))
}

export const chain = () => {
  const link = k`-15 0, -12 -8, 0 -10, 12 -8, 15 0, 12 8, 0 10, -12 8`
  return woven(
    row(4, 22, link).map((each) => loopBand(each, 3.8)),
    ({ y }) => y < 0,
  )
}

export const heartChain = () => {
  const heart = half`0 -5 c, 5 -10.5, 9.6 -7.8, 12.5 -3, 0 11.5 c`.scaled(1.3)
  return woven(
    row(4, 22.1, heart).map((each) => loopBand(each, 4)),
    ({ y }) => y < -4,
  )
}

export const braid = () => {
  // Where it is cut off no strand leaves a sliver.
  const strand = (turn: number) =>
    wave(-28, 140, (x) => 13 * Math.sin(2 * Math.PI * ((x + 6) / 56 + turn / 3)))
  const strands = [0, 1, 2].map((turn) => openBand(strand(turn), 8.6))
  return cutOff(
    0,
    112,
    woven(strands, ({ y, first, second }) => first.y * y < second.y * y),
  )
}

export const cableKnit = () => {
  const strand = (side: number) => wave(0, 140, (x) => 10 * side * Math.sin((2 * Math.PI * x) / 40))
  const teeth = Array.from({ length: 25 }, (_, i) => ({ x: 130 - 5 * i, y: i % 2 ? 23 : 20 }))
  const rib = k`10 16.4, 130 16.4, ${teeth}`.cornered()
  return [
    cutOff(
      10,
      130,
      woven([openBand(strand(1), 7), openBand(strand(-1), 7)], ({ first, second }) => first.y < second.y),
    ),
    rib.flipped(),
    rib,
  ]
}

export const guilloche = () => {
  const strand = (side: number) => {
    const bend = (x: number, down: number) =>
      k`-8.75 ${-8.75 * down}, 0 ${-12.5 * down}, 8.75 ${-8.75 * down}, 13 0`.at(x, 0)
    return k`${[-1, 0, 1, 2, 3, 4, 5].flatMap((eye) => [...bend(26 * eye, eye % 2 ? -side : side)])}`
  }
  return [
    cutOff(0, 104, rope([strand(1), strand(-1)], { width: 4.6, gap: 2.4, ends: 'butt' })),
    cutOff(0, 104, row(5, 26, dot(0, 0, 3.2))).map((piece) => piece.detail()),
  ]
}

export const loopedCord = () => {
  const loops = Array.from({ length: 105 }, (_, i) => {
    const turn = ((i - 16) * Math.PI) / 12
    return { x: 3.9 * turn - 14 * Math.sin(turn), y: 14 * Math.cos(turn) }
  })
  const half = 3.9 * Math.PI
  return cutOff(-half, 7 * half, rope([loops], { width: 3.8, gap: 2.4, ends: 'butt' }))
}
