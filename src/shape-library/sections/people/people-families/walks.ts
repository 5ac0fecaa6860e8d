// Families and couples on their feet.
import { dot, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { bodyOf, group, limb, person, STANDING } from './person'

/**
 * Draws families and couples standing or walking, mostly linked by their hands. A scene picks the
 * points where hands meet and gives the same point to both neighbours, whose arms then end there
 * whatever their sizes; group brings the figures together. These two constants are partial
 * options, one for a pose and one for a child's proportions, spread into person calls that still
 * add their own x. Details such as hubs and seams are cut only once the shapes are joined, since a
 * later join could cover them.
 */
const STRAIGHT = { leg: k`1 -49, 4 -27, 6 -5`, foot: k`4.6 -2.8, 14 -2.8` }
const CHILD = { size: 0.62, headSize: 1.12 }

/**
 * Lets one short path serve as a list of meeting points, to be taken apart in the order written.
 */
const spots = (way: Piece) => way.nodes

export const familyThree = () => {
  const [left, right] = spots(k`-16 -46, 17 -46`)
  return group([
    person({ x: -32, arms: [k`2 -75, -9 -64, -12 -50`], hands: [{ to: left, bend: -3 }] }),
    person({ x: 0, ...CHILD, ...STRAIGHT, hands: [{ to: left }, { to: right }] }),
    person({
      x: 32,
      size: 0.95,
      hair: 'long',
      wearsSkirt: true,
      arms: [k`2 -75, 12 -64, 20 -52`],
      hands: [{ to: right, bend: 3 }],
    }),
  ])
}

export const familyFour = () => {
  // Three joints link four people into a chain. The parents use two each and the children at the
  // ends one, so moving a joint moves exactly two hands.
  const [left, middle, right] = spots(k`-49 -44, -13 -48, 22 -47`)
  return group([
    person({ x: -64, size: 0.6, headSize: 1.12, ...STRAIGHT, hands: [{ to: left }] }),
    person({
      x: -34,
      hands: [
        { to: left, bend: -3 },
        { to: middle, bend: 3 },
      ],
    }),
    person({
      x: 6,
      size: 0.95,
      hair: 'bun',
      wearsSkirt: true,
      hands: [
        { to: middle, bend: -3 },
        { to: right, bend: 3 },
      ],
    }),
    person({ x: 38, size: 0.55, headSize: 1.15, hair: 'pony', wearsSkirt: true, hands: [{ to: right }] }),
  ])
}

export const pushchairWalk = () => {
  // The hand lands on the pushchair's handle, which runs from 0 -61 to 5 -63 and is at -61.8 where
  // x is 2.
  const mother = person({ x: -26, size: 0.98, hair: 'pony', hands: [{ to: { x: 2, y: -62 }, bend: 4 }] })
  const pushchair = [
    stroke(4.2, k`0 -61, 5 -63`),
    stroke(3.4, k`3 -62, 16 -38`),
    k`13 -42 c, 47 -42 c, 46 -32, 39 -24, 26 -22, 17 -28`,
    k`13 -40 c, 12 -54, 20 -64, 32 -65 c, 33 -50, 32 -40 c`,
    stroke(3.2, k`22 -26, 35 -6.4`),
    stroke(3.2, k`33 -26, 12 -7.4`),
  ]
  // The hubs wait until everything is joined because a strut ends in the centre of each wheel, at
  // 12 -7.4 and near 35 -6.4, and would fill a hole made earlier. Holes go into the first piece
  // alone; the others pass through unchanged.
  const [body, ...far] = group([mother], ...pushchair, dot(12, -7.4, 7.4), dot(35, -6.4, 6.4))
  return [body.holed(dot(12, -7.4, 2.8), dot(35, -6.4, 2.4), slot(k`17 -41, 32 -41`)), ...far]
}

export const grandparentStick = () => {
  const spot = { x: -6, y: -46 }
  // The arm that holds the stick ends at 24 + 8 = 32, -51, within the stick's crook. The other
  // hand's start, 6 -71, is written beside the torso's top at 7 -73 in the figure's own frame,
  // while its end is the spot shared with the child.
  return group(
    [
      person({
        x: 8,
        nod: 16,
        hair: 'cap',
        head: k`14 -84`,
        neck: k`11 -79, 7 -71`,
        torso: k`0 -46, 2 -60, 7 -73`,
        leg: k`0 -46, 5 -26, 6 -5`,
        foot: k`4.6 -2.8, 14 -2.8`,
        farLeg: k`-1 -46, -4 -26, -9 -6`,
        farFoot: k`-11 -4, -3 -2.8`,
        arms: [k`7 -71, 13 -58, 24 -51`],
        hands: [{ from: { x: 6, y: -71 }, to: spot, bend: -3 }],
      }),
      person({ x: -22, size: 0.6, headSize: 1.12, hair: 'pony', wearsSkirt: true, hands: [{ to: spot }] }),
    ],
    stroke(3.2, k`25 -52, 29 -56, 34 -55, 35 -50`, 'round', 'butt'),
    stroke(3.2, k`35 -51, 37 0`, 'butt'),
  )
}

/**
 * His elbow, at -17 + 16 = -1, reaches past the middle towards her and the forearm comes back to
 * 13, leaving a crook. Her hand ends at 3 -59, inside it.
 */
export const armInArm = () =>
  group([
    person({
      x: -14,
      size: 0.95,
      hair: 'long',
      wearsSkirt: true,
      nod: 6,
      ...STANDING,
      hands: [{ to: { x: 3, y: -59 }, bend: 4 }],
    }),
    person({ x: 16, nod: -6, ...STANDING, arms: [k`2 -75, -17 -63, -3 -51`] }),
  ])

export const holdingHands = () => {
  const spot = { x: 0, y: -52 }
  return group([
    person({ x: -22, nod: 8, ...STANDING, hands: [{ to: spot, bend: 3 }] }),
    person({
      x: 22,
      size: 0.95,
      looksLeft: true,
      hair: 'long',
      wearsSkirt: true,
      nod: 8,
      ...STANDING,
      hands: [{ to: spot, bend: -3 }],
    }),
  ])
}

export const toddlerSteps = () => {
  const spot = { x: 30, y: -38 }
  return group([
    person({
      x: 0,
      nod: 32,
      hair: 'pony',
      head: k`26 -78`,
      neck: k`22 -75, 15 -69`,
      torso: k`0 -49, 7 -61, 17 -70`,
      leg: k`0 -49, 5 -27, 3 -5`,
      foot: k`1.6 -2.8, 11 -2.8`,
      farLeg: k`-1 -49, -5 -27, -12 -6`,
      farFoot: k`-14 -4.4, -6 -2.6`,
      hands: [{ from: { x: 17, y: -68 }, to: spot, bend: 3 }],
    }),
    person({ x: 40, size: 0.5, headSize: 1.3, ...STRAIGHT, hands: [{ to: spot }] }),
  ])
}

export const waving = () =>
  group(
    [
      person({
        x: 0,
        size: 0.98,
        hair: 'long',
        wearsSkirt: true,
        ...STANDING,
        arms: [k`2 -75, 19 -78, 25 -97`],
      }),
    ],
    stroke(7.4, k`25.8 -99, 27 -106`),
    stroke(3.2, k`26 -99, 34 -104`),
  )

export const expecting = () => {
  // The dress is merged with the body first and the line of the arm is then cut into the result,
  // because an arm of the same colour would vanish in the joined shape.
  const [body, ...far] = group(
    [person({ x: 0, hair: 'long', ...STANDING, torso: k`0 -49, -0.6 -63, 0 -78` })],
    k`-3 -78, -6.4 -70, -5 -58, -8 -42, -11 -24 c, 14 -24 c, 14.6 -36, 18 -46, 19.4 -55, 15 -63, 9 -68, 7 -75, 3 -79`,
  )
  return [body.holed(slot(k`0 -72, -1.4 -62, 4 -57, 14 -57`)), ...far]
}

/**
 * Spread after the other keys, so this pose wins over any leg or foot given earlier. The feet stay
 * close under the body, as the two stand just 21 apart.
 */
const CLOSE = { leg: k`1 -49, 1 -27, -1 -5`, foot: k`-2.6 -2.8, 4 -2.8`, farLeg: null }

export const hug = () => {
  const man = person({ x: -10.5, nod: 10, ...CLOSE })
  const woman = person({
    x: 10.5,
    size: 0.95,
    looksLeft: true,
    hair: 'long',
    wearsSkirt: true,
    nod: 18,
    head: k`5 -89`,
    ...CLOSE,
  })
  const hisArm = limb(k`-9 -73, 4 -61, 20 -58`)
  const herArm = limb(k`-2 -78, -12 -77, -20 -71`)
  // Arms are swapped: his is joined to her body and hers to his, since each lies across the
  // other's back. Merged like that they would not show, so slots are cut along their edges, for
  // his arm one above and one below. Moving an arm means moving its slots.
  return layered([
    bodyOf([woman], hisArm).holed(slot(k`4 -66, 9 -63.4, 14 -62.4`, 2.2), slot(k`6 -55.4, 13 -54`, 2.2)),
    bodyOf([man], herArm).holed(slot(k`-8 -72.6, -14 -69.4`, 2.2)),
  ])
}
