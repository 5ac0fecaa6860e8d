/*
 * Draws the outline of a frame as a small SVG in the colour of the text around it. The frame is
 * scaled to fit the glyph's square and centred there; its kind then decides between an ellipse, a
 * cap curve and a rounded rectangle.
 */
import type { HoopSize } from '../../shared/document/hoop-size'
import { type FrameKind, frameKind } from '../../shared/frames/frame'

type Drawn = HoopSize & { cap?: true }

/** What stands for a kind of frame. */
export const KIND_SAMPLES: Readonly<Record<FrameKind, Drawn>> = {
  rectangle: { width: 14, height: 9 },
  square: { width: 10, height: 10 },
  round: { width: 10, height: 10, shape: 'circle' },
  oval: { width: 14, height: 9, shape: 'oval' },
  cap: { width: 16, height: 7, cap: true },
}

/** The outline of a frame, its longer side as long as the glyph. */
export function FrameGlyph({ frame, size = 22 }: { frame: Drawn; size?: number }) {
  // At size 30, a frame of 130 × 180 is scaled by 1/6 and drawn about 21.7 wide and 30 high.
  const scale = size / Math.max(frame.width, frame.height)
  const [width, height] = [frame.width * scale, frame.height * scale]
  return (
    <svg
      width={size}
      height={size}
      fill="none"
      stroke="currentColor"
      strokeWidth={1.2}
      strokeLinejoin="round"
      aria-hidden="true"
      style={{ flex: 'none' }}
    >
      {outline(frameKind(frame), size / 2, width, height)}
    </svg>
  )
}

function outline(kind: FrameKind, middle: number, width: number, height: number) {
  // The outline is drawn about 1 inside the scaled box, as half of the stroke falls outside its
  // path and would be cut off at the edge of the SVG.
  const [left, top] = [middle - width / 2 + 1, middle - height / 2]
  const [right, bottom] = [middle + width / 2 - 1, middle + height / 2 - 1]
  if (kind === 'round' || kind === 'oval') {
    return (
      <ellipse cx={middle} cy={middle} rx={Math.max(1, width / 2 - 1)} ry={Math.max(1, height / 2 - 1)} />
    )
  }
  if (kind === 'cap') {
    const shoulder = top + height * 0.45
    // The control point of the curve, not its peak: the curve rises halfway from the shoulders to
    // it, to 0.075 of the height above top.
    const crown = top - height * 0.6
    return <path d={`M${left} ${bottom}V${shoulder}Q${middle} ${crown} ${right} ${shoulder}V${bottom}Z`} />
  }
  return (
    <rect x={left} y={top + 1} width={Math.max(1, width - 2)} height={Math.max(1, height - 2)} rx={1.5} />
  )
}
