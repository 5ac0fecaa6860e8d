// How wide these leaves are on their way up, and the leaves that several sprigs bear.
import { blade, k, type Piece, type Profile, widthOn } from '../../../drawing'
import { leafProfiles } from '../../../kits/foliage'
import { foliagePen } from '../../../kits/pens'

const { slot } = foliagePen

/** A part of a frond, widest at its foot. */
export const PINNA: Profile = k`0.14 1, 0.36 0.86, 0.6 0.62, 0.82 0.34, 0.96 0.12`
/**
 * In these profiles the first number is the share of the way up and the second the share of the
 * half width. Here 0.2 1 means full width a fifth of the way up; entries must keep rising from
 * foot to tip.
 */
export const LEAFLET: Profile = k`0.04 0.9, 0.2 1, 0.45 0.86, 0.72 0.54, 0.94 0.22`
export const OBOVATE: Profile = k`0.05 0.1, 0.2 0.26, 0.38 0.5, 0.56 0.84, 0.72 1, 0.88 0.66, 0.98 0.15`
/**
 * Full width holds from 0.3 to 0.6, which gives the leaf its long parallel sides.
 */
export const BANANA: Profile = k`0 0.4, 0.1 0.78, 0.3 1, 0.45 1, 0.6 1, 0.78 0.82, 0.9 0.55, 0.98 0.25`
export const HOSTA: Profile = k`0 0.5, 0.06 0.78, 0.16 0.96, 0.3 1, 0.48 0.9, 0.66 0.66, 0.82 0.38, 0.95 0.14`
const COIN: Profile = k`0.02 0.32, 0.12 0.68, 0.26 0.93, 0.45 1, 0.64 0.95, 0.82 0.7, 0.94 0.38`
const OLIVE: Profile = k`0 0.62, 0.14 0.9, 0.32 1, 0.56 0.94, 0.78 0.7, 0.94 0.38`
const BASIL: Profile = k`0 0.3, 0.08 0.66, 0.2 0.93, 0.34 1, 0.5 0.93, 0.68 0.7, 0.84 0.4, 0.95 0.18`
const SAGE: Profile = k`0 0.4, 0.15 0.7, 0.32 0.92, 0.5 1, 0.7 0.92, 0.86 0.68, 0.97 0.32`

export const plainLeaf = (
  length: number,
  halfWidth: number,
  profile: Profile,
  foot: number,
  stalk = 0,
): Piece => blade(length, halfWidth, profile, { foot, stalk, rib: false })

/**
 * Slightly wider than long: a length of 32 gives a half width of 16.64. At 22 or less the rib is
 * false, since a slot would crowd so small a leaf.
 */
export const coinLeaf = (length: number): Piece =>
  blade(length, 0.52 * length, COIN, {
    stalk: 6,
    foot: 1.6,
    sharpStalk: true,
    tip: 'round',
    rib: length > 22 && [0.14, 0.72],
    slot,
  })

/**
 * The half width is fixed, so a shorter leaf is also a stouter one: 10.8 across at 38 long and at
 * 22 long alike.
 */
export const oliveLeaf = (length: number): Piece => plainLeaf(length, 5.4, leafProfiles.olive, 1.5, 2)

export const olive = (stalk: number): Piece =>
  blade(17, 6.4, OLIVE, { stalk, foot: 1.5, sharpStalk: true, tip: 'round', rib: false })

export const bambooLeaf = (length: number): Piece =>
  blade(length, 6, leafProfiles.lance, { stalk: 3, foot: 1.9, rib: [0.1, 0.62], slot })

export const willowLeaf = (length: number): Piece => plainLeaf(length, 4.4, leafProfiles.lance, 1.5, 2)

/**
 * Above 30 there are five teeth, otherwise four; above 26 there is a rib. A leaf of 33 gets both,
 * one of 22 neither. toothed is a const declared further down, so this may be called only once the
 * module has finished loading.
 */
export const mintLeaf = (length: number): Piece =>
  blade(length, 0.36 * length, toothed(leafProfiles.ovate, length > 30 ? 5 : 4, 0.11), {
    stalk: 4,
    foot: 1.7,
    sharpStalk: true,
    rib: length > 26 && [0.14, 0.72],
    slot,
  })

export const basilLeaf = (length: number): Piece =>
  blade(length, 0.42 * length, BASIL, { stalk: 9, sharpStalk: true, rib: length > 24 && [0.1, 0.78], slot })

export const sageLeaf = (length: number, stalk: number): Piece =>
  blade(length, 0.21 * length, SAGE, {
    stalk,
    sharpStalk: true,
    tip: 'round',
    rib: [0.06, 0.84],
    veins: [0.3, 0.56],
    veinRise: 0.12,
    veinStart: 4.6,
    veinReach: 0.6,
    // Inside the arrow, slot still means the pen's function, not this property. The wrapper passes
    // on the way alone, which holds rib and veins to a width of 2.2.
    slot: (way) => slot(way, 2.2),
  })

export const vineLeaf = (length: number): Piece =>
  blade(length, 0.36 * length, leafProfiles.ovate, { stalk: 4, foot: 2.4, sharpStalk: true, rib: false })

/** The profile with so many teeth that point up. */
const toothed = (profile: Profile, count: number, depth: number): Profile =>
  k`${profile.nodes[0].x} ${profile.nodes[0].y},
    ${Array.from({ length: count }, (_, i) => {
      const [notch, tip] = [0.14 + (0.72 * i) / count, 0.14 + (0.72 * (i + 0.62)) / count]
      return k`${notch} ${widthOn(profile, notch) - depth} c,
    ${tip} ${widthOn(profile, tip)} c`.nodes
    }).flat()}, 0.9 ${widthOn(profile, 0.9)}, 0.96 ${widthOn(profile, 0.96)}`
