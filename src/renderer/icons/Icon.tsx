// How every icon of the window is drawn, so that all of them look like one family:
//
// - One grid of 16 by 16. Drawings keep between 2 and 14; round ones may reach 1.5 and 14.5, so that a circle and a
//   square look equally large.
// - One stroke: 1.4 wide, round ends and joins, in the colour of the text beside it. No fills, but for small dots and
//   where a drawing shows a cloth or a thread. The frame sets all of it; a drawing states only what differs.
// - Upright and level lines lie on half units (2.5, 7.5, 13.5), where they stay sharp.
// - Corners of boxes are rounded by 1.5. Gaps between lines are 2 or more; a drawing has five lines at most.
// - What a tool makes or changes is drawn in full; what was there before at 0.45 opacity.
// - A node is a square of 2.5; a row of stitches is a dashed line, 2 on and 2 off; an arrow's head is 2.5 long.
//
// The drawings stand in tables, one a family (controls.tsx, …), joined in drawings.ts.
import { DRAWINGS, type IconName } from './drawings'

interface IconProps {
  name: IconName
  /** 16 in controls, 20 in headings and large buttons. */
  size?: number
  className?: string
}

/** An icon beside a text or inside a labelled control; assistive technology passes over it. */
export function Icon({ name, size = 16, className }: IconProps) {
  return (
    <svg
      className={className}
      width={size}
      height={size}
      viewBox="0 0 16 16"
      fill="none"
      stroke="currentColor"
      strokeWidth={size > 24 ? 1 : (1.4 * 16) / size}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
      style={{ flex: 'none' }}
    >
      {DRAWINGS[name]}
    </svg>
  )
}
