// Children who are carried. A leg or an arm that crosses the grown-up is part of the same body; a slot runs under it.
import { dot, k, layered, slot, stroke, taper } from '../../../drawing'
import { bodyOf, group, HEAD, limb, person, STANDING } from './person'

export const shoulderRide = () => {
  const [father, far] = group(
    [person({ x: 0, arms: [k`2 -75, -9 -64, -11 -50`] })],
    limb(k`0 -79, 7 -77, 9 -64`, [6.8, 5.6, 4.6]),
    stroke(4.4, k`9 -63, 15 -62.6`),
  )
  const child = person({
    x: -7,
    y: -48,
    size: 0.76,
    headSize: 1.1,
    leg: k`0 -49, 6 -48`,
    foot: null,
    farLeg: null,
    arms: [k`2 -75, 19 -80, 31 -92`, k`0 -75, -16 -78, -28 -89`],
  })
  return [...layered([father.holed(slot(k`-2.4 -73, 3 -71.6, 4.6 -63`, 2.2)), bodyOf([child])]), far]
}

export const hipBaby = () =>
  group(
    [
      person({ x: 0, hair: 'bun', wearsSkirt: true, ...STANDING }),
      person({
        x: 20,
        y: -27,
        size: 0.54,
        headSize: 1.36,
        looksLeft: true,
        leg: k`0 -49, 20 -46`,
        foot: null,
        farLeg: null,
        arms: [k`2 -74, 14 -78, 26 -88`],
      }),
    ],
    dot(22, -52, 7, 6),
    limb(k`2 -75, 7 -56, 25 -48`),
  )

export const piggyback = () => {
  const father = person({
    x: 6,
    nod: 6,
    head: k`13 -88`,
    neck: k`11 -83, 8 -75`,
    torso: k`0 -49, 4 -63, 9 -76`,
  })
  const child = person({
    x: -5,
    y: -27.6,
    size: 0.64,
    headSize: 1.12,
    nod: 10,
    hair: 'pony',
    head: k`8 -97`,
    neck: k`6 -90, 4 -80`,
    torso: k`-3 -46, -1 -64, 5 -80`,
    leg: k`-3 -46, 8 -44`,
    foot: null,
    farLeg: null,
  })
  const [body, far] = group(
    [father],
    limb(k`7 -55, 21 -55, 23 -39`, [6.8, 5.8, 4.6]),
    stroke(4.4, k`23 -38, 29 -37.6`),
    limb(k`10 -73, 17 -72, 26 -74`, [4.6, 4.4, 4.6]),
  )
  const lines = [slot(k`4.4 -50, 9 -50.2`, 2.2), slot(k`9.4 -68.4, 15 -67.8`, 2.2)]
  return [...layered([body.holed(lines), bodyOf([child])]), far]
}

export const liftBaby = () =>
  group(
    [
      person({
        x: 0,
        nod: -14,
        leg: k`1 -49, 8 -27, 11 -5`,
        farLeg: k`-1 -49, -7 -27, -12 -6`,
        arms: [k`2 -75, 19 -89, 19 -110`],
      }),
    ],
    stroke(taper(10, 12), k`8 -115, 25 -116`),
    HEAD.at(33, -121.6, -6, 0.8),
    limb(k`25 -115, 35 -108, 43 -109`, [5, 4.4, 4.6]),
    limb(k`8 -115, -3 -113, -13 -117`, [7, 5.4, 4.6]),
    dot(-14, -119, 2.6, 4.4),
  )
