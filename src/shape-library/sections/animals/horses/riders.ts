// Horses with their riders, and the carousel horse.
import { box, disc, fringe, fused, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { FORE, HEAD, HIND, headAt, leg, TOPLINE } from '../../../kits/animals/horse-rig'
import { foal } from './young'

/**
 * Small locks of one height, 2.6, in place of a loose mane.
 */
const plaits = (crest: Piece, count: number) => fringe(crest, count, 2.6, { style: 'soft' })

/**
 * All places are in the frame of the horse before any turn, so a seat has to be set against the
 * horse's back, which lies near y = -62.
 */
interface Seat {
  /** Hip, shoulder, elbow, hand. */
  readonly body: Piece
  /**
   * The middle line of the leg from hip to foot; it gets its thickness from a stroke of 6.
   */
  readonly leg: Piece
  /**
   * The middle of the head, which is a disc of radius 6.4.
   */
  readonly head: readonly [x: number, y: number]
  /**
   * Drawn about the middle of the head as 0 0, then moved there.
   */
  readonly hat: Piece
}

/** A rider, to be joined with the horse. */
const rider = ({ body, leg: thigh, head: [x, y], hat }: Seat): Piece[] => {
  // Takes the nodes by position, so a body needs these four in this order.
  const [hip, shoulder, elbow, hand] = body.nodes
  // The pieces overlap on purpose so that fusing leaves no gaps. The neck, for instance, ends 1
  // behind and 2 below the middle of the head, well inside its disc.
  return [
    stroke(12, [hip, shoulder]),
    stroke(5, [shoulder, elbow, hand]),
    stroke(4.4, [shoulder, { x: x - 1, y: y + 2 }]),
    disc(6.4).at(x, y),
    hat.at(x, y),
    stroke(6, thigh),
  ]
}

/**
 * The peak reaches 11 to the right, the way the horses face, while the back ends at -7.4.
 */
const HELMET = k`-7.4 0 c, -7.4 -5, -3 -9, 2 -8.6, 6 -6, 7 -2.4 c, 11 -1 c, 11 1 c, 0 0`

export const dressage = (): Piece => {
  const head = headAt(HEAD, 35, -94, 70)
  const horse = k`${head.under.nodes.slice(0, 6)}, 40 -72, 40 -64, 38.5 -55, 33 -46,
    ${leg(FORE, 21.5, -36, [-62, 84, 25]).slice(0, 19)}, ${leg(FORE, 9.5, -36).slice(1, 19)}, 0 -33, -7 -34.5,
    ${leg(HIND, -11, -38, [-30, 16, 14]).slice(1, 17)}, ${leg(HIND, -22, -38, [-1.4, 10, -8.6]).slice(2, 19)},
    -36 -46, -40 -48, -44 -42, -46 -28, -45 -14 c, -49 -20, -54 -16 c, -56 -34, -52 -52, -44 -60, -36 -62.6,
    ${TOPLINE}, ${plaits(k`15.5 -64.5, 20 -74, 26 -86, 35 -94`, 6)}, ${head.top}`
  // Holes come after fusing. The slot marks the edge of the boot where the rider's leg lies over
  // the horse; cut into the horse alone, it would be filled again by the leg.
  return fused(
    horse,
    rider({
      body: k`-5 -64, -4 -86, 6 -74, 19 -73`,
      leg: k`-4 -62, 7 -58, 3 -44`,
      head: [-3, -97],
      hat: k`-11 -3 c, -7 -5 c, -7.4 -17 c, 7.4 -17 c, 7 -5 c, 11 -3 c, 10 -1 c, -10 -1 c`,
    }),
  ).holed(head.eye, slot(k`5 -56, 4 -46, 2 -41`, 3.2))
}

export const jumper = (): Piece[] => {
  const head = headAt(HEAD, 45, -84, 40)
  const horse = k`${head.under.nodes.slice(0, 6)}, 46 -66, 42 -58, 38 -51, 32 -45,
    ${leg(FORE, 21.5, -36, [-72, 112, 25]).slice(1, 17)},
    ${leg(FORE, 16.5, -37, [-40, 104, 20]).slice(2, 18)}, 4 -33, -4 -34.5,
    ${leg(HIND, -12, -38, [34, 15, 30]).slice(2, 16)}, ${leg(HIND, -22, -38, [52, 10, 30]).slice(5, 19)},
    -36 -48, -44 -46, -54 -40 c, -52 -48, -60 -50 c, -52 -58, -42 -62, -34 -63, ${TOPLINE},
    ${plaits(k`15.5 -64.5, 25 -71, 35 -78, 44 -84`, 5)}, ${head.top}`
  // Horse, eye and boot go through one map, so that the holes land where they belong after the
  // turn and the shift. Each new hole has to join this list.
  const [horseAndRider, eye, boot] = [
    fused(
      horse,
      rider({
        body: k`-6 -72, 12 -84, 17 -75, 28 -73`,
        leg: k`-6 -70, 8 -63, 3 -48`,
        head: [20, -94],
        hat: HELMET.turned(10),
      }),
    ),
    head.eye,
    slot(k`7 -60, 5 -52, 3 -45`, 3.2),
  ].map((piece) => piece.turned(-16, -22, -38).at(-6, -36))
  // The fence stays a piece of its own and does not tilt. Its panel runs from -34 to -10, and the
  // two holes, each 3 high, leave three rails of 6: -34 to -28, -25 to -19 and -16 to -10.
  return [
    horseAndRider.holed(eye, boot),
    k`-33 0 c, -33 -38 c, -30 -43 c, -27 -38 c, -27 -34 c, 27 -34 c, 27 -38 c, 30 -43 c, 33 -38 c, 33 0 c,
      27 0 c, 27 -10 c, -27 -10 c, -27 0 c`.holed(box(-26, -28, 26, -25), box(-26, -19, 26, -16)),
  ]
}

export const racehorse = (): Piece => {
  const head = headAt(HEAD, 48, -78, 30, 1.32)
  // There is no fringe: two nodes, 26 -71 and 36 -76, carry the neck from the back to the head.
  const horse = k`${head.under.nodes.slice(0, 6)}, 47 -62, 42 -57, 38 -51, 32 -44,
    ${leg(FORE, 21.5, -36, [-56, 8, 5]).slice(0, 19)}, ${leg(FORE, 16, -37, [-30, 100, 30]).slice(2, 18)},
    4 -33, -6 -35, ${leg(HIND, -14, -38, [-34, -6, 6]).slice(2, 17)},
    ${leg(HIND, -22, -38, [46, 5, 26]).slice(4, 19)}, -35 -50, -44 -50, -56 -47, -68 -42 c, -64 -50,
    -73 -53 c, -60 -59, -46 -62.6, -37 -62.8, ${TOPLINE}, 26 -71, 36 -76, ${head.top}`
  // The hip is at -80, against -64 in dressage, and the shoulder only 4 higher, so the jockey
  // crouches clear of the back.
  return fused(
    horse,
    rider({
      body: k`-10 -80, 14 -84, 17 -74, 30 -75`,
      leg: k`-10 -77, 6 -69, -3 -56`,
      head: [24, -91],
      hat: HELMET.turned(6),
    }),
  ).holed(head.eye, slot(k`6 -58, 1 -53, -6 -50`, 3.2))
}

/** She bows to her foal. */
export const mareAndFoal = (): Piece[] => {
  const head = headAt(HEAD, 44, -74, 74)
  // Mirrored to face the mare, then shrunk to 0.72. As its feet are on y = 0, it still shares her
  // ground after scaling.
  const small = foal(1.2, 9.5).mirrored().at(97, 0, 0, 0.72)
  // Legs and tail repeat those of the standing horse; head, neck and mane are lowered.
  return [
    k`${head.under.nodes.slice(0, 6)}, 38 -56, 36.5 -51, 33 -45, ${leg(FORE, 21.5, -36).slice(1, 18)},
      16.8 -25, ${leg(FORE, 11.5, -36).slice(2, 19)}, 2 -32, -7 -33.5, ${leg(HIND, -12, -38).slice(1, 16)},
      -23.3 -23.5, ${leg(HIND, -22, -38).slice(3, 19)}, -35 -46, -38 -49, -41.5 -44, -43 -34, -43 -22,
      -40 -10 c, -45 -15, -49 -12 c, -52 -28, -51 -44, -47 -55, -40 -61, -34 -62.4, ${TOPLINE},
      ${fringe(k`15.5 -64.5, 25 -70, 34 -74, 42 -75`, 4, 5, { lean: 0.5, belly: 0.55 })}, ${head.top}`.holed(
      head.eye,
    ),
    small,
  ]
}

export const carousel = (): Piece => {
  const head = headAt(HEAD, 38, -93, 56)
  const horse = k`${head.under.nodes.slice(0, 6)}, 40 -73, 40 -65, 39 -56, 33 -46,
    ${leg(FORE, 21.5, -36, [-75, 105, 30]).slice(0, 19)}, ${leg(FORE, 16.5, -37, [-25, 80, 30]).slice(2, 18)},
    5 -33, -4 -34, ${leg(HIND, -12, -38, [18, 10, 15]).slice(2, 16)},
    ${leg(HIND, -22, -38, [36, 5, 20]).slice(4, 19)}, -35 -48, -44 -46, -52 -36, -54 -24 c, -58 -32,
    -63 -30 c, -64 -46, -56 -58, -44 -63, -36 -63, ${TOPLINE}, ${fringe(
      k`15.5 -64.5, 21 -74, 27 -84,
    35 -93`,
      5,
      (i) => 6.4 - 0.5 * i,
      { lean: 0.5, belly: 0.55 },
    )}, ${head.top}`
  // Pole, foot and knob share the middle line x = -0.2: the boxes run from -3 to 2.6 and from -9
  // to 8.6. Fusing hides the pole inside the body, and the slot below the limb sets the saddle off
  // from the horse.
  return fused(
    horse,
    box(-3, -116, 2.6, 6),
    box(-9, 4, 8.6, 10, 2),
    disc(6.4).at(-0.2, -119),
    limb(k`-16 -61, 0 -60, 12 -64`, 7),
  ).holed(head.eye, slot(k`-15 -54, -8 -48, 4 -48, 13 -55`, 3.2))
}
