// Cowboys on their horses. The horses stand on the line y = 0.
import { behind, fringe, fused, k, type Node, type Piece, stroke, taper } from '../../../drawing'
import { FORE, HEAD, HIND, headAt, leg, TOPLINE } from '../../../kits/animals/horse-rig'

/**
 * Face and hat are drawn about the same origin and get the same place and turn, so the hat stays
 * on when the head tilts.
 */
const FACE = k`0 -8, 5 -7, 7.4 -3.6, 7.6 -1, 9.6 1.6 c, 8 2.6, 8.2 4.4, 7 7.4 c, 3 7.8, 0 7, -4 5.5, -6.6 2,
  -7 -2, -4.6 -6.6`
const HAT = k`-16 -6 c, -8 -6 c, -7 -13, -3 -17, 1 -15, 5 -17, 8 -13, 9 -7 c, 18 -9 c, 13 -2.6, 0 -1.4,
  -11 -2.4`

/**
 * The joints of a rider in the horse's coordinates. Their order carries the meaning, as cowboy
 * reads them by position.
 */
interface Seat {
  readonly head: readonly [x: number, y: number, degrees: number]
  /** From the hip to the shoulder. */
  readonly trunk: Piece
  /** Hip, knee, ankle, toes. */
  readonly leg: Piece
  /** Shoulder, elbow and hand of each. */
  readonly arms: readonly Piece[]
}

const cowboy = ({ head: [x, y, degrees], trunk, leg: near, arms }: Seat): Piece => {
  const [hip, knee, ankle, toes] = near.nodes
  // The trunk's last node is taken as the shoulder, so a trunk written from shoulder to hip would
  // hang the neck on the hip.
  const shoulder = trunk.nodes[trunk.nodes.length - 1]
  const bone = (from: number, to: number, a: Node, b: Node) => stroke(taper(from, to), [a, b])
  // Each bone of the leg starts with the width where the one above ended: 12 to 9, 9 to 6.4, 6.4
  // to 5. The neck starts 3 below the head's origin, whatever the head's tilt.
  return fused(
    FACE.at(x, y, degrees),
    HAT.at(x, y, degrees),
    stroke(5.6, [{ x, y: y + 3 }, shoulder]),
    stroke(taper(12, 14), trunk),
    bone(12, 9, hip, knee),
    bone(9, 6.4, knee, ankle),
    bone(6.4, 5, ankle, toes),
    arms.flatMap(({ nodes: [top, elbow, hand] }) => [
      bone(6.6, 5.6, top, elbow),
      bone(5.6, 5.6, elbow, hand),
    ]),
  )
}

/**
 * The rider stays whole and the horse is cut round him.
 */
const onHorse = (rider: Piece, horse: Piece): Piece[] => [
  rider,
  ...behind(horse, [rider], { dropsCutHoles: true, least: 30 }),
]

export const riding = (): Piece[] => {
  const head = headAt(HEAD, 37, -88.5, 50)
  // One closed outline: throat, forelegs, belly, hind legs, tail, back, mane and head. The slices
  // leave out nodes at the tops of the legs, where the belly or the next leg takes over. They
  // count nodes, so a node added to the horse rig shifts them.
  const horse = k`${head.under.nodes.slice(0, 6)}, 38 -70, 38.5 -63, 38 -55, 34 -47,
    ${leg(FORE, 21.5, -36).slice(0, 18)}, 16.8 -25, ${leg(FORE, 11.5, -36).slice(2, 19)}, 2 -33, -7 -34.5,
    ${leg(HIND, -12, -38).slice(1, 16)}, -23.3 -23.5, ${leg(HIND, -22, -38).slice(3, 19)}, -35 -46, -38 -49,
    -41.5 -44, -43 -34, -42 -22, -41 -13.5 c, -48 -15 c, -52 -28, -51 -44, -47 -55, -40 -61, -34 -62.4,
    ${TOPLINE}, ${fringe(k`15.5 -64.5, 21 -73, 27 -81, 34 -88.5`, 4, 5)}, ${head.top}`.holed(head.eye)
  const rider = cowboy({
    head: [1, -96, 0],
    trunk: k`-3 -64, -3 -74, -1 -82`,
    leg: k`-2 -63, 8 -54, 5 -38, 12 -36`,
    arms: [k`0 -81, 4 -70, 13 -72`],
  })
  return onHorse(rider, horse)
}

/** It bucks: its head is down, its hind legs fly. */
export const bronco = (): Piece[] => {
  const head = headAt(HEAD, 50, -50, 100)
  // Hindquarters and back turn together by 24 degrees about 16 -36. What lies left of that point
  // rises, while the forelegs and the head are placed without this turn.
  const up = (piece: Piece) => piece.turned(24, 16, -36)
  const hind = up(k`2 -33, -7 -34.5, ${leg(HIND, -12, -38, [58, -16, -6]).slice(1, 17)},
    ${leg(HIND, -22, -38, [86, -20, -4]).slice(4, 19)}, -37 -56, -46 -62, -58 -64, -70 -58 c, -66 -68,
    -74 -72 c, -64 -75, -66 -82 c, -52 -76, -42 -68, -34 -63.4`)
  const back = up(TOPLINE)
  // The mane starts at a node of the turned back, so it stays joined to it when the turn changes.
  // It ends at 50 -50, where the head is set.
  const crest = k`${[back.nodes[4]]}, 36 -62, 43 -58, 50 -50`
  const horse = k`${head.under.nodes.slice(0, 6)}, 38 -40, 35 -36, 31 -33,
    ${leg(FORE, 24, -30, [-24, 10, 14]).slice(1, 18)}, 17 -22,
    ${leg(FORE, 13, -33, [-8, 16, -8]).slice(2, 18)}, ${hind}, ${back}, ${fringe(crest, 4, 6, { lean: 0.4 })},
    ${head.top.nodes.slice(1)}`.holed(head.eye)
  // The rider isn't turned with the horse; his joints are written for the tilted back. A different
  // tilt means placing him anew.
  const rider = cowboy({
    head: [3, -100, -6],
    trunk: k`8 -68, 4 -78, 0 -86`,
    leg: k`9 -67, 21 -59, 20 -45, 27 -44`,
    arms: [k`-1 -85, -14 -90, -17 -105`, k`1 -84, 12 -76, 24 -74`],
  })
  return onHorse(rider, horse)
}
