// Frames that are an outline and its window: round, many-cornered, with cut corners.
import { DEFAULT_ROUNDING } from '../../../../shared/geometry/figures'
import {
  archway,
  band,
  cross,
  disc,
  figure,
  half,
  heart,
  heraldShield,
  joined,
  ngon,
  octagon,
  oval,
  type Piece,
  rect,
  rhomb,
  roundedRect,
  S,
  shape,
  single,
  solo,
  stadium,
  star,
  twin,
} from '../../../drawing'
import { mitredFrame, shield } from '../../../kits/emblems'
import { cloud } from '../../../kits/motifs'
import { cog, plaque, scalloped, ticket } from '../../../kits/plates'

/**
 * A flag is either true or left out; false is not accepted.
 */
type Flags = { readonly wide?: true; readonly regular?: true }

/** Its window is the outline drawn smaller: the wall is broader where the frame is long or pointed. */
const windowed = (id: string, label: string, flags: Flags, window: number, draw: () => Piece) =>
  solo(id, label, flags, () => {
    // Drawn once and used for both edges, so outline and window cannot differ in form.
    const outline = draw()
    // Scaling goes about the origin, so the outline has to lie around it. The wall is the
    // remaining share of the distance from there: an ellipse of 1 by 0.72 with a window of 0.75
    // gets 0.25 at the sides and 0.18 at the top.
    return outline.holed(outline.scaled(window))
  })

/**
 * Full size, with a radius of 1 and not S, as for the other plain outlines in the first list.
 */
const circle = () => disc(1, 40).curved()
/**
 * The circle is already curved when it is flattened, so the ellipse takes its nodes and its
 * smoothness from there.
 */
const ellipse = () => circle().scaled(1, 0.72)

/**
 * A smaller window number gives a heavier wall, which is all that parts the thin rings from the
 * others. Burst, scallop and gear have a round hole instead of a smaller copy, so their teeth do
 * not recur inside: the burst has its valleys at 0.8 and its hole at 0.6, which leaves 0.2 of wall
 * at the thinnest.
 */
export const WINDOWED = [
  windowed('ring', 'Ring', { regular: true }, 0.68, circle),
  windowed('ringThin', 'Ring (thin)', { regular: true }, 0.84, circle),
  windowed('ovalFrame', 'Oval Frame', { wide: true }, 0.75, ellipse),
  windowed('ovalFrameThin', 'Oval Frame (thin)', { wide: true }, 0.87, ellipse),
  windowed('squareFrame', 'Square Frame', { regular: true }, 0.7, () => rect(1)),
  windowed('roundedRectFrame', 'Rounded Frame', { wide: true }, 0.72, () =>
    roundedRect(1, 1, DEFAULT_ROUNDING, 5).curved(),
  ),
  windowed('rectFrame', 'Rectangle Frame', { wide: true }, 0.75, () => rect(1)),
  windowed('triangleFrame', 'Triangle Frame', {}, 0.62, () => ngon(3, 1)),
  windowed('pentagonFrame', 'Pentagon Frame', {}, 0.7, () => ngon(5, 1)),
  windowed('hexagonFrame', 'Hexagon Frame', {}, 0.72, () => ngon(6, 1, 0)),
  windowed('octagonFrame', 'Octagon Frame', {}, 0.72, () => ngon(8, 1, 22.5)),
  windowed('diamondFrame', 'Diamond Frame', {}, 0.65, () => rhomb(1)),
  windowed('heartFrame', 'Heart Frame', {}, 0.68, () => heart().curved()),
  windowed('starFrame', 'Star Frame', {}, 0.6, () => star(5, 1, 0.45)),
  solo('burstFrame', 'Burst Frame', () => star(12, 1, 0.8).holed(disc(0.6, 36))),
  windowed('shieldFrame', 'Shield Frame', {}, 0.7, heraldShield),
  solo('scallopFrame', 'Scallop Frame', () => scalloped(16, 0.07).holed(disc(0.66, 40)).curved()),
  windowed('crossFrame', 'Cross Frame', {}, 0.55, cross),
  windowed('capsuleFrame', 'Capsule Frame', { wide: true }, 0.68, () => stadium().curved()),
  windowed('archFrame', 'Arch Frame', {}, 0.68, () => archway().curved()),
  figure('cloudFrame', 'Cloud Frame', () => band(0.13, cloud().scaled(1, 0.66)).curved()),
  solo('gearFrame', 'Gear Frame', () => cog(16, 0.86).holed(disc(0.68, 40))),
  windowed('plaqueFrame', 'Plaque Frame', { wide: true }, 0.7, () => plaque().curved()),
  windowed('ticketFrame', 'Ticket Frame', { wide: true }, 0.72, () => ticket().curved()),
]

/**
 * Only the right side is listed, from the dip at (0, -0.52) to the tip at (0, 1). Both ends have
 * to stay on the axis, where the two sides meet.
 */
const angularHeart = () => half`0 -0.52, 0.3 -0.92, 0.68 -0.92, 1 -0.5, 0.9 0.02, 0 1`
/**
 * Four octagons and a bar that fills the foot between them. The foot is level to within a
 * hundredth: 0.2 + 0.36 × cos 22.5° = 0.53 for the first octagon and 0.33 + 0.2 = 0.53 for the
 * bar.
 */
const angularCloud = () => {
  // The turn of 22.5 degrees, half a step of an octagon, lays a flat side at the foot instead of a
  // corner.
  const lobe = (x: number, y: number, radius: number) => ngon(8, radius, 22.5).at(x, y)
  // The union gives a list, while the band needs one piece. The lobes must go on overlapping if
  // they are moved, or there is no single outline to take.
  return single(
    joined(
      lobe(-0.6, 0.2, 0.36),
      lobe(-0.18, -0.1, 0.42),
      lobe(0.3, 0.02, 0.38),
      lobe(0.66, 0.24, 0.32),
      rect(0.6, 0.2).at(0, 0.33),
    ),
  )
}
/**
 * The chamfers come first and turn four sides into eight, so the notches are on sides 3 and 7; on
 * an uncut rectangle the flanks would be 1 and 3.
 */
const angularTicket = () => rect(1).chamfered(0.26).notched([3, 7], { width: 0.5, depth: 0.26 })

/** The same with a wall that is as wide all round. */
export const EVEN = [
  solo('frmHeartMitre', 'Heart Frame (angular)', () => band(0.17, angularHeart())),
  solo('frmTicketMitre', 'Ticket Frame (angular)', { wide: true }, () => band(0.15, angularTicket())),
  solo('frmCrossMitre', 'Cross Frame (angular)', () => band(0.15, cross())),
  solo('frmTriangleMitre', 'Triangle Frame (angular)', () => band(0.17, ngon(3, 1))),
  shape('frmCloudFacet', 'Cloud Frame (angular)', { fit: 'proportions' }, () => band(0.13, angularCloud())),
  solo('frmStarMitre', 'Star Frame (angular)', () => band(0.13, star(5, 1, 0.45))),
]

const square = (size = S) => rect(size)
const ring = (radius = S) => disc(radius, 32).curved()
/**
 * The oval is first drawn finely with 48 nodes and then reduced to the wanted number of straight
 * facets.
 */
const facetedOval = (across: number, down: number, facets = 22) => oval(across, down, 48).faceted(facets)
/**
 * Two rules with a gap between them, which take 0.09 + 0.08 + 0.055 = 0.225 of the outline's depth
 * in all.
 */
const ruled = (outline: Piece) => twin(outline, { outer: 0.09, gap: 0.08, inner: 0.055 })

/**
 * The third value of a band is how far inside the outline it starts. In the triple ring each
 * follows from the one before plus a gap of 0.06: 0.075 + 0.06 = 0.135, then 0.135 + 0.0525 + 0.06
 * = 0.2475. The faceted ring starts at -90 + 11.25 degrees, half a step of its sixteen sides, so a
 * flat side is on top.
 */
export const RINGS = [
  shape('frmRingFacet', 'Ring (faceted)', { regular: true }, () => band(0.16, ngon(16, S, -78.75))),
  shape('frmRingTwin', 'Ring (twin rule)', { regular: true }, () => ruled(ring())),
  shape('frmRingTriple', 'Ring (triple rule)', { regular: true }, () => [
    band(0.075, ring()),
    band(0.0525, ring(), 0.135),
    band(0.0525, ring(), 0.2475),
  ]),
  shape('frmOvalMitre', 'Oval frame (true offset)', { wide: true }, () => band(0.12, facetedOval(S, 0.6))),
  shape('frmOvalTwin', 'Oval frame (twin rule)', { wide: true }, () => ruled(facetedOval(S, 0.6))),
  shape('frmOvalTall', 'Tall oval frame', { fit: 'proportions' }, () => band(0.12, facetedOval(0.6, S))),
  shape('frmSquareMitre', 'Square frame (mitred)', { regular: true }, () => mitredFrame(square(), 0.14)),
  shape('frmRectMitre', 'Rectangle frame (mitred)', { wide: true }, () => mitredFrame(rect(S, 0.62), 0.12)),
  shape('frmHexMitre', 'Hex frame (mitred)', { regular: true }, () => band(0.13, ngon(6))),
  shape('frmOctMitre', 'Octagon frame (mitred)', { regular: true }, () => band(0.13, octagon())),
  shape('frmPentMitre', 'Pentagon frame (mitred)', () => band(0.13, ngon(5))),
  shape('frmDiamondMitre', 'Diamond frame (mitred)', { regular: true }, () => band(0.13, rhomb(S))),
]

/**
 * The numbers after the size of a chamfer choose the corners, and without them all are cut. On a
 * square 0 and 1 are the upper two, 0 and 2 lie opposite each other; on the octagon 0, 2, 4 and 6
 * are every other corner.
 */
export const CHAMFERED = [
  shape('frmChamferSquare', 'Chamfer frame', { regular: true }, () => band(0.13, square().chamfered(0.26))),
  shape('frmChamferRect', 'Chamfer frame (wide)', { wide: true }, () =>
    band(0.12, rect(S, 0.62).chamfered(0.2)),
  ),
  shape('frmChamferTwin', 'Chamfer frame (twin)', { regular: true }, () => ruled(square().chamfered(0.26))),
  shape('frmCutTopFrame', 'Cut-top frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.34, 0, 1)),
  ),
  shape('frmCutCornerFrame', 'One-cut frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.5, 1)),
  ),
  shape('frmCutOppositeFrame', 'Two-cut frame', { regular: true }, () =>
    band(0.12, square().chamfered(0.4, 0, 2)),
  ),
  shape('frmBevelPlate', 'Bevelled plate frame', { wide: true }, () => {
    // Both bands are taken from this one plate. The second starts 0.14 in, which leaves a gap of
    // 0.14 - 0.075 = 0.065.
    const plate = rect(S, 0.68).chamfered(0.18)
    return [band(0.075, plate), band(0.075, plate, 0.14)]
  }),
  shape('frmChamferHex', 'Chamfered hex frame', { regular: true }, () => band(0.12, ngon(6).chamfered(0.24))),
  shape('frmChamferOct', 'Chamfered octagon frame', { regular: true }, () =>
    band(0.12, octagon().chamfered(0.22, 0, 2, 4, 6)),
  ),
  shape('frmChamferDiamond', 'Chamfered diamond frame', { regular: true }, () =>
    band(0.12, rhomb(S).chamfered(0.24)),
  ),
  shape('frmChamferShield', 'Chamfered shield frame', () => band(0.12, shield().chamfered(0.16))),
  shape('frmChamferTri', 'Chamfered triangle frame', () => band(0.13, ngon(3).chamfered(0.22))),
]
