// Icons of the tools that draw and edit, and of the ways in which a new object can be sewn.
import { BOX, before, cloth, dot, node, ring, stitches } from './parts'

/**
 * Shared by sketchShape and sketchLine. The tip is at 7, 9.4, which leaves the lower left free for
 * the line that each of them adds.
 */
const PENCIL = 'M11.8 1.9a1.3 1.3 0 0 1 1.9 0l.4.4a1.3 1.3 0 0 1 0 1.9L9.5 8.8 7 9.4 7.2 6.5Z'

/**
 * A node is placed by its centre: node(3.5, 12.5) draws a square from 2.25, 11.25 to 4.75, 13.75,
 * so its coordinates can be those of the line's end. Nodes come after the lines in each drawing,
 * because what is written later is painted on top. The dashes of applique are fitted to its
 * square: the outline is 4 times 11, or 44, and a dash with its gap is 1.6 + 2.07 = 3.67, which
 * goes into it almost exactly 12 times, so the pattern closes without a broken dash. A new size
 * needs new dashes.
 */
export const TOOL_ICONS = {
  // Select and edit
  select: <path d="M4 2.2v10.6l2.8-2.5 1.9 3.9 1.9-.9-1.9-3.8 3.7-.4Z" />,
  selectAll: (
    <>
      <path d={BOX} strokeDasharray="2 1.85" />
      <path d="M6 5.5v5.8l1.7-1.5 2.6-.3Z" />
    </>
  ),
  editNodes: (
    <>
      <path d="M3.5 12C3.5 6.5 6 3.5 11 3.5" />
      {node(3.5, 12.5)}
      {node(11.8, 3.5)}
      <path d="M8.8 7.8v6l1.8-1.7 2.7-.2Z" />
    </>
  ),
  slice: (
    <>
      <path d="M8.6 9.6 5.9 6.9 11 1.8c1.9 1.7 2 4.1.4 5.8Z" />
      {stitches('M2 14 7 8.8')}
    </>
  ),
  stitchDirection: (
    <>
      {before(BOX)}
      <path d="M5 11 10.8 5.2M7.6 5H11v3.4" />
      {dot(4.8, 11.2)}
    </>
  ),
  corners: (
    <>
      {before('M2.5 7.5v-5h5')}
      <path d="M2.5 13.5v-4a7 7 0 0 1 7-7h4" />
      <circle cx="9.5" cy="9.5" r="1.7" />
    </>
  ),
  closeShape: <path d="M4.3 13.5 2 6.3 8 2l6 4.3-2.3 7.2ZM5.8 8.4l1.8 1.8L10.6 6.8" />,

  // Outlines and lines
  straightBlock: (
    <>
      <path d="M3.5 12.5v-6L9 3.5l3.5 3.5v5.5Z" />
      {node(3.5, 12.5)}
      {node(3.5, 6.5)}
      {node(9, 3.5)}
      {node(12.5, 12.5)}
    </>
  ),
  curvedBlock: (
    <>
      <path d="M3.3 9.5C3 5.5 5.5 3 8.8 3.4c3.5.4 4.6 3.2 3.9 6C12 12 9.8 13.2 7.5 13c-2.6-.2-4-1.4-4.2-3.5Z" />
      {node(3.3, 9.3)}
      {node(9, 3.4)}
      {node(12.2, 10.9)}
    </>
  ),
  sketchShape: (
    <>
      <path d={PENCIL} />
      <path d="M5.2 5.7C3.3 6.6 2.2 8 2.2 9.8c0 2.4 2.3 4 5 4 2.9 0 5-1.6 5-3.8" />
    </>
  ),
  sketchLine: (
    <>
      <path d={PENCIL} />
      <path d="M1.8 12.3c1.2-2 2.5-2 3.5-.3s2.2 1.8 3.4.2 2.4-1.6 3.5-.2" />
    </>
  ),
  openStraightLine: (
    <>
      <path d="M3.2 12.5 6.3 4.5l4 7 2.5-8" />
      {node(3.2, 12.5)}
      {node(12.8, 3.5)}
    </>
  ),
  curvedLine: (
    <>
      <path d="M3.2 12.5C4 4 7.5 3.5 8 8s4 4 4.8-4.5" />
      {node(3.2, 12.5)}
      {node(12.8, 3.5)}
    </>
  ),

  // Blocks by pairs of clicks, stitches, columns
  punchStraightBlock: (
    <>
      <path d="M2.5 4.5h11M2.5 11.5h11" />
      <path d="M3.5 4.5v7M8 4.5v7M12.5 4.5v7" opacity="0.45" />
      {node(3.5, 4.5)}
      {node(8, 4.5)}
      {node(12.5, 4.5)}
      {node(3.5, 11.5)}
      {node(8, 11.5)}
      {node(12.5, 11.5)}
    </>
  ),
  punchCurvedBlock: (
    <>
      <path d="M2.5 7.5C5 2.5 11 2.5 13.5 7.5M5 13.2c1-2.2 5-2.2 6 0" />
      <path d="M2.7 7.5 5 13M8 3.8v7.7M13.3 7.5 11 13" opacity="0.45" />
      {node(2.7, 7.5)}
      {node(8, 3.8)}
      {node(13.3, 7.5)}
    </>
  ),
  runningPattern: stitches('M2.5 12.5C6 12.5 6 3.5 13.5 3.5'),
  feedPattern: (
    <>
      {stitches('M3.2 3.5v5a4.8 4.8 0 0 0 9.6 0v-5')}
      {node(3.2, 3)}
      {node(12.8, 3)}
    </>
  ),
  clickObject: (
    <>
      <path d="M7 7v7l2-1.8 3.3-.3Z" />
      <path d="M6.5 1.8v2M1.8 6.5h2M3.2 3.2l1.4 1.4M9.8 3.2 8.4 4.6M3.2 9.8l1.4-1.4" />
    </>
  ),
  satinColumnTool: (
    <>
      <path d="M4.5 2v12M11.5 2v12" />
      <path d="M4.5 3.2l7 3.2-7 3.2 7 3.2" strokeWidth="1.1" />
    </>
  ),
  textPlace: <path d="M3.5 5V3h9v2M8 3v10M6 13h4" />,
  measure: <path d="M2.3 10.2 10.2 2.3l3.5 3.5-7.9 7.9ZM4.8 7.7l1.4 1.4M7 5.5l1.8 1.8M9.2 3.3l1.4 1.4" />,
  applique: (
    <>
      {cloth('M5 5h6v6H5Z')}
      <path d="M5 5h6v6H5Z" />
      <path d="M2.5 2.5h11v11h-11Z" strokeDasharray="1.6 2.07" />
    </>
  ),
  basicShapes: (
    <>
      <path d="M8 1.8 10.8 6.5H5.2Z" />
      <path d={ring(4.6, 11, 2.7)} />
      <path d="M9.3 8.5h4.9v4.9H9.3Z" />
    </>
  ),

  // How a new object is sewn
  sewFill: (
    <>
      <path d={BOX} />
      <path d="M5 9.5 9.5 5M5.5 12 12 5.5M8.5 12l3.5-3.5" />
    </>
  ),
  sewSatin: (
    <>
      {before('M2.5 4h11M2.5 12h11')}
      <path d="M3 12 5.5 4 8 12l2.5-8 2.5 8" />
    </>
  ),
  sewRun: <path d="M2.8 13.2 5 11M7 9l2-2M11 5l2.2-2.2" />,
}
