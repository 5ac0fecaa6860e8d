/*
 * Builds the plate templates: wide panels with cut corners, notches, dividers or brackets, and
 * stacks of bars. Many start from one local rectangle of full width and change its corners or
 * sides before it gets its edge, so the edge follows the cuts. Stacks are made by shifting copies
 * up and down, and their offsets have to suit the half depth of the bar.
 */
import { band, both, disc, figure, k, ngon, type Piece, rect, S, shape } from '../../../drawing'
import { brackets, framed, pennant, pip, post, quartered, rule, ruled, rules } from '../../../kits/emblems'

/**
 * The depth is a half measure, taken both up and down from the centre; the default 0.66 makes a
 * plate 1.32 deep.
 */
const plate = (down = 0.66) => rect(S, down)

/** The same plate twice, one above the other. */
const pair = (draw: Piece) => [-0.4, 0.4].map((y) => band(0.1, draw.at(0, y)))

/**
 * Stack gaps follow from offset and half depth: bars of 0.34 at 0.4 either side of the centre
 * leave 0.12 between them, and the three bars of 0.24 set 0.62 apart leave 0.14. In chamfered,
 * numbers after the size pick corners, so 0 and 2 cut two opposite ones. The octagon starts at
 * -67.5 degrees, which with -112.5 straddles the top and gives it a flat upper edge.
 */
export const PLATES = [
  shape('logoPlateBar', 'Bar plate', { wide: true }, () => [framed(plate(0.62)), rule(0, 0.68)]),
  shape('logoPlateChamfer', 'Chamfer plate', { wide: true }, () => {
    // Cutting comes before ruling, so both lines of the edge run along the chamfers. The list that
    // ruled returns is nested in another here, while the double-rule plate returns it bare;
    // builders may do either.
    const cut = plate().chamfered(0.18)
    return [ruled(cut)]
  }),
  shape('logoPlateNotch', 'Notched plate', { wide: true }, () =>
    framed(plate(0.62).notched([1, 3], { width: 0.34, depth: 0.16 })),
  ),
  shape('logoPlateStep', 'Stepped plate', { wide: true }, () => framed(plate().chamfered(0.34, 0, 2))),
  figure('logoPlateTag', 'Tag plate', () => [
    framed(k`${-S} -0.48, 0.56 -0.48, ${S} 0, 0.56 0.48, ${-S} 0.48`),
    disc(0.12, 20).at(0.5, 0),
  ]),
  shape('logoPlateTicket', 'Ticket plate', { wide: true }, () =>
    framed(plate(0.58).notched([0, 2], { shape: 'square', width: 0.16, depth: 0.12 })),
  ),
  shape('logoPlateDouble', 'Double-rule plate', { wide: true }, () => ruled(plate())),
  shape('logoPlateCorners', 'Corner-cut plate', { wide: true }, () => [
    framed(plate().chamfered(0.2)),
    quartered(pip(), 0.65, 0.36),
  ]),
  shape('logoPlateBrackets', 'Bracketed plate', { wide: true }, () => brackets(S, 0.66, 0.38, 0.12)),
  shape('logoPlateSplitV', 'Plate (split vertical)', { wide: true }, () => [framed(plate()), post(0, 0.44)]),
  shape('logoPlateSplitH', 'Plate (split horizontal)', { wide: true }, () => [
    framed(plate()),
    rule(0, 0.72),
  ]),
  shape('logoPlateSplitDiag', 'Plate (split diagonal)', { wide: true }, () => [
    framed(plate()),
    rect(0.82, 0.045).turned(-22),
  ]),
  shape('logoPlateArrowRight', 'Arrow plate (right)', { wide: true }, () =>
    framed(pennant(S, 0.5).mirrored()),
  ),
  shape('logoPlateArrowLeft', 'Arrow plate (left)', { wide: true }, () => framed(pennant(S, 0.5))),
  shape('logoPlateFlag', 'Flag plate', { wide: true }, () => [
    framed(k`-0.7 -0.5, ${S} -0.5, 0.66 0, ${S} 0.5, -0.7 0.5`),
    post(-0.82, 0.92, 0.08),
  ]),
  shape('logoPlateHex', 'Hex panel', { wide: true }, () => ruled(ngon(6, S, 0))),
  shape('logoPlateOct', 'Octagon panel', { regular: true }, () => ruled(ngon(8, S, -67.5))),
  shape('logoPlateStackTwo', 'Two-bar stack', { wide: true }, () => pair(plate(0.34).chamfered(0.1))),
  shape('logoPlateStackThree', 'Three-bar stack', { wide: true }, () =>
    [-0.62, 0, 0.62].map((y) => band(0.09, plate(0.24).at(0, y))),
  ),
  shape('logoPlateBevelTwo', 'Bevelled twin plate', { wide: true }, () =>
    pair(plate(0.32).chamfered(0.24, 0, 2)),
  ),
  figure('logoPlateRules', 'Rules only', () => [rules(0.42, S, 0.06), both(pip(0.16).at(-0.79, 0))]),
  shape('logoPlateAnvil', 'Anvil plate', { wide: true }, () =>
    framed(k`${-S} -0.5, ${S} -0.5, ${S} 0.05, 0.5 0.24, 0.5 0.5, -0.5 0.5, -0.5 0.24, ${-S} 0.05`),
  ),
]
