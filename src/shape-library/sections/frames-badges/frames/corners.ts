// Frames that are open: only their corners or some of their sides are drawn.
import { arc, band, cross, design, disc, k, S, shape, strip, without } from '../../../drawing'
import { brackets, post, rules } from '../../../kits/emblems'
import { cornerScroll } from '../../../kits/scrolls'

/** Corners of two members each, parted where they meet. */
const mitredCorners = () =>
  brackets(S, S, 0.46, 0.13).flatMap((corner) =>
    without(corner, strip(0.07, k`-1 -1, 1 1`), strip(0.07, k`1 -1, -1 1`)),
  )

/**
 * Units here run to about 1 on either side of the origin, except in the flourish set, which is
 * drawn in hundredths. The cross is made with 0.34 / S and then scaled by S, which brings that
 * measure back to 0.34.
 */
export const CORNERS = [
  shape('frmCornersSquare', 'Corner frame', { regular: true }, () => brackets(S, S, 0.4, 0.1)),
  shape('frmCornersWide', 'Corner frame (wide)', { wide: true }, () => brackets(S, 0.62, 0.36, 0.09)),
  shape('frmCornersMitred', 'Mitred corners', { regular: true }, mitredCorners),
  shape('frmCornersDouble', 'Double corners', { regular: true }, () => [
    brackets(S, S, 0.46, 0.09),
    brackets(0.78, 0.78, 0.28, 0.07),
  ]),
  shape('frmBracketFrame', 'Bracket frame', { regular: true }, () => {
    // The path lies 0.885 out and half its width adds 0.065, which makes 0.95. A new width needs
    // the path moved to match.
    const bracket = strip(0.13, k`-0.5 -0.885, -0.885 -0.885, -0.885 0.885, -0.5 0.885`)
    return [bracket, bracket.mirrored()]
  }),
  shape('frmRuleFrame', 'Rule frame', { wide: true }, () => rules(0.86, S, 0.06)),
  shape('frmRuleFrameDouble', 'Double rule frame', { wide: true }, () => [
    rules(0.9, S, 0.05),
    rules(0.74, S, 0.03),
  ]),
  shape('frmSideRules', 'Side rules', { regular: true }, () => [post(-0.88, S, 0.055), post(0.88, S, 0.055)]),
  shape('frmHalfFrame', 'Half frame', { regular: true }, () => {
    // An L about the upper left corner. A half turn lays its copy along the other two sides and
    // leaves two opposite corners open.
    const corner = strip(0.12, k`0.5 -0.89, -0.89 -0.89, -0.89 0.5`)
    return [corner, corner.turned(180)]
  }),
  design('frmCornerFlourishSet', 'Corner flourish set', () => {
    // Moved out first and turned afterwards, because the turns go about the origin and so carry
    // the scroll from corner to corner.
    const scroll = cornerScroll().at(-88, -88)
    return [0, 90, 180, 270].map((degrees) => scroll.turned(degrees))
  }),
  shape('frmOpenCornersRound', 'Open ring corners', { regular: true }, () => {
    // The arc starts at x = 0.87 × cos 65.5° = 0.36 and ends at y = 0.36, level with the outer
    // nodes, so the short sides are square to the frame. It clears the 0.76 ring by 0.11.
    const corner = k`${S} 0.36, ${S} ${S}, 0.36 ${S}, ${arc(0.87, 65.5, 24.5, 8)}`
    return [band(0.1, disc(0.76, 32).curved()), [0, 90, 180, 270].map((degrees) => corner.turned(degrees))]
  }),
  shape('frmCrossFrame', 'Cross frame', { regular: true }, () => band(0.11, cross(0.34 / S).scaled(S))),
]
