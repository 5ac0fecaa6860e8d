// The nodes of a curved outline.

export const curveCorners = {
  already: 'this node is already {{kind}}',
  kinds: {
    smooth: 'smooth',
    aCorner: 'a corner',
  },
  endSharp: 'an open line’s end is always sharp',
  angleSharp: 'this node is sharp because of its angle ({{deg}}° or more)',
  straightBlock: 'a straight block’s nodes are all corners',
}
