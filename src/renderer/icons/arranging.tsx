// Icons of what moves, groups, joins and arranges objects, and of how the canvas shows them.
import { BOX, before, cloth, dot, ring, stitches } from './parts'

export const ARRANGING_ICONS = {
  undo: <path d="M5.5 2.8 2.5 5.8 5.5 8.8M2.8 5.8h6.4a3.9 3.9 0 0 1 0 7.7H5" />,
  redo: <path d="M10.5 2.8l3 3-3 3M13.2 5.8H6.8a3.9 3.9 0 0 0 0 7.7H11" />,
  flipH: (
    <>
      <path d="M5.8 3.5v9h-4Z" />
      {before('M10.2 3.5v9h4Z')}
      <path d="M8 2v12" strokeDasharray="1.5 2" />
    </>
  ),
  flipV: (
    <>
      <path d="M3.5 5.8h9v-4Z" />
      {before('M3.5 10.2h9v4Z')}
      <path d="M2 8h12" strokeDasharray="1.5 2" />
    </>
  ),
  rotateL: <path d="M7 7.5h6.5v6H7ZM3.5 9.5v-2a5 5 0 0 1 5-5H11M1.6 7.8l1.9 1.9 1.9-1.9" />,
  rotateR: <path d="M2.5 7.5H9v6H2.5ZM12.5 9.5v-2a5 5 0 0 0-5-5H5M14.4 7.8l-1.9 1.9-1.9-1.9" />,
  duplicate: (
    <>
      {before('M10.5 5.5V4A1.5 1.5 0 0 0 9 2.5H4A1.5 1.5 0 0 0 2.5 4v5A1.5 1.5 0 0 0 4 10.5h1.5')}
      <path d="M7 5.5h5A1.5 1.5 0 0 1 13.5 7v5a1.5 1.5 0 0 1-1.5 1.5H7A1.5 1.5 0 0 1 5.5 12V7A1.5 1.5 0 0 1 7 5.5ZM9.5 7.5v4M7.5 9.5h4" />
    </>
  ),
  centerHoop: (
    <>
      <path d={ring(8, 8, 6)} />
      <path d="M8 4.5v7M4.5 8h7" />
    </>
  ),
  designElements: (
    <>
      <path d="M8 5.2c.8-3.6 5-3.6 4.5-.4C12.3 6.6 10.4 7.3 8 8M8 5.2C7.2 1.6 3 1.6 3.5 4.8 3.7 6.6 5.6 7.3 8 8" />
      <path d="M8 8v6M8 12.5c.4-2 2-3 4-3M8 13.5c-.4-1.6-1.8-2.4-3.4-2.4" />
    </>
  ),
  group: (
    <>
      <path d="M2.5 5V2.5H5M11 2.5h2.5V5M13.5 11v2.5H11M5 13.5H2.5V11" />
      <path d="M5.5 5.5h3v3h-3ZM10.5 7.5v3h-3" />
    </>
  ),
  ungroup: (
    <>
      {before('M2.5 5V2.5H5M11 2.5h2.5V5M13.5 11v2.5H11M5 13.5H2.5V11')}
      <path d="M4.5 4.5h3v3h-3ZM8.5 8.5h3v3h-3Z" />
    </>
  ),
  sewFirst: <path d="M3.5 2.5h9M8 13.5V5.5M4.5 9 8 5.5 11.5 9" />,
  sewEarlier: <path d="M8 13V3.5M4.5 7 8 3.5 11.5 7" />,
  sewLater: <path d="M8 3v9.5M4.5 9 8 12.5 11.5 9" />,
  sewLast: <path d="M3.5 13.5h9M8 2.5v8M4.5 7 8 10.5 11.5 7" />,
  autoBranch: (
    <path d="M8 14V9.5M8 10.5C8 8 4 8.5 4 5M8 10.5C8 8 12 8.5 12 5M8 9V4M2.7 3.5h2.6M6.7 2.5h2.6M10.7 3.5h2.6" />
  ),
  smartPath: (
    <>
      <path d="M3.8 12.5h5a2.2 2.2 0 0 0 0-4.4H6.4a2.3 2.3 0 0 1 0-4.6h4.4" />
      {dot(2.8, 12.5)}
      <path d="M9.5 1.4l2.2 2.1-2.2 2.1" />
    </>
  ),
  optimizeColours: (
    <>
      <path d="M8 2a6 6 0 1 0 0 12c1.3 0 1.6-.9 1.2-1.9-.4-1 .2-1.8 1.2-1.8h1.4c1.3 0 2.2-.9 2.2-2.2C14 4.5 11.3 2 8 2Z" />
      {dot(5, 8.2)}
      {dot(6.6, 5.2)}
      {dot(10, 5.2)}
    </>
  ),

  // Edges that objects are lined up by
  linesLeft: <path d="M2.5 3.5h11M2.5 8h6M2.5 12.5h9" />,
  linesCentre: <path d="M2.5 3.5h11M5 8h6M3.5 12.5h9" />,
  linesRight: <path d="M2.5 3.5h11M7.5 8h6M4.5 12.5h9" />,
  alignLeft: <path d="M2.5 2v12M5 4h7.5v2.5H5ZM5 9.5h4.5V12H5Z" />,
  alignCenterX: <path d="M8 2v2M8 6.5v3M8 12v2M4 4h8v2.5H4ZM5.7 9.5h4.6V12H5.7Z" />,
  alignRight: <path d="M13.5 2v12M11 4H3.5v2.5H11ZM11 9.5H6.5V12H11Z" />,
  alignTop: <path d="M2 2.5h12M4 5v7.5h2.5V5ZM9.5 5v4.5H12V5Z" />,
  alignCenterY: <path d="M2 8h2M6.5 8h3M12 8h2M4 4v8h2.5V4ZM9.5 5.7v4.6H12V5.7Z" />,
  alignBottom: <path d="M2 13.5h12M4 11V3.5h2.5V11ZM9.5 11V6.5H12V11Z" />,
  distributeHorizontal: <path d="M2.5 2.5v11M13.5 2.5v11M6.5 5h3v6h-3Z" />,
  distributeVertical: <path d="M2.5 2.5h11M2.5 13.5h11M5 6.5v3h6v-3Z" />,

  // What makes new objects of the design
  array: (
    <>
      <path d="M2.5 2.5h4v4h-4Z" />
      {before('M9.5 2.5h4v4h-4ZM2.5 9.5h4v4h-4ZM9.5 9.5h4v4h-4Z')}
    </>
  ),
  echo: (
    <>
      <path d={ring(8, 8, 1.8)} />
      <path d={ring(8, 8, 4)} opacity="0.7" />
      {before(ring(8, 8, 6.3))}
    </>
  ),
  basting: (
    <>
      {stitches(BOX)}
      {before('M8 5.2 10.5 8 8 10.8 5.5 8Z')}
    </>
  ),
  shadow: (
    <>
      <path d="M2.5 2.5h8v8h-8Z" />
      {cloth('M10.5 5.5h3v8h-8v-3h5Z')}
      {before('M13 6v7.5H6')}
    </>
  ),
  fitHoop: (
    <>
      {before(BOX)}
      <path d="M9.2 6.8 11.5 4.5M11.5 7V4.5H9M6.8 9.2 4.5 11.5M4.5 9v2.5H7" />
    </>
  ),
  cutLine: (
    <>
      {stitches('M2 5.5h12')}
      <path d="M5.5 8.3 9.8 13M10.5 8.3 6.2 13M6.3 13.4a1 1 0 1 1-2 0 1 1 0 0 1 2 0ZM11.7 13.4a1 1 0 1 1-2 0 1 1 0 0 1 2 0Z" />
    </>
  ),
  satinBorder: (
    <>
      {cloth('M2.5 2.5h11v11h-11ZM5.5 5.5v5h5v-5Z')}
      <path d="M2.5 2.5h11v11h-11ZM5.5 5.5h5v5h-5Z" />
      <path d="M5.5 5.5l-3-3M10.5 5.5l3-3M10.5 10.5l3 3M5.5 10.5l-3 3" strokeWidth="1.1" />
    </>
  ),
  convertSatin: (
    <>
      {before('M2 6C6 6 8 3 14 3M2 13.5c5 0 7-3 12-3')}
      <path d="M3 13 5 6.2l3 5.5 2-7.2 3 5.7" />
    </>
  ),

  // What becomes of objects that overlap
  merge: (
    <path d="M4 2.5h4.5A1.5 1.5 0 0 1 10 4v2h2A1.5 1.5 0 0 1 13.5 7.5V12a1.5 1.5 0 0 1-1.5 1.5H7.5A1.5 1.5 0 0 1 6 12v-2H4a1.5 1.5 0 0 1-1.5-1.5V4A1.5 1.5 0 0 1 4 2.5Z" />
  ),
  subtract: (
    <>
      <path d="M10 6V2.5H2.5V10H6V6Z" />
      {before('M13.5 6H10M13.5 6v7.5H6V10')}
    </>
  ),
  intersect: (
    <>
      {before('M6 10H2.5V2.5H10V6M10 6h3.5v7.5H6V10')}
      {cloth('M6 6h4v4H6Z')}
      <path d="M6 6h4v4H6Z" />
    </>
  ),
  breakApart: (
    <>
      <path d="M7 2.5H4A1.5 1.5 0 0 0 2.5 4v8A1.5 1.5 0 0 0 4 13.5h1.5L7.5 10 5.8 7.5Z" />
      <path d="M10.5 2.5H12A1.5 1.5 0 0 1 13.5 4v8a1.5 1.5 0 0 1-1.5 1.5H9L10.7 10 9 7.5Z" />
    </>
  ),
  overlap: (
    <>
      <path d={ring(6, 6.3, 3.8)} />
      <path d="M9.8 6.2a3.8 3.8 0 1 1-3.8 4" />
    </>
  ),
  puff: (
    <>
      <path d="M2.5 11.5C2.5 7 5 4.5 8 4.5s5.5 2.5 5.5 7" />
      <path d="M1.8 11.5h12.4M5.5 8.5C6 7.3 6.8 6.8 8 6.8" />
    </>
  ),

  // The design and the canvas
  resize: <path d="M9.5 2.5h4v4M13.2 2.8 9 7M6.5 13.5h-4v-4M2.8 13.2 7 9" />,
  hoop: (
    <>
      <path d="M6.5 3.5h3a4 4 0 0 1 4 4v2a4 4 0 0 1-4 4h-3a4 4 0 0 1-4-4v-2a4 4 0 0 1 4-4Z" />
      <path d="M6.5 3.5v-2h3v2" />
      {before('M7 6h2a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2Z')}
    </>
  ),
  stylePainter: <path d="M3.5 2.5h8v3.5h-8ZM11.5 4.2h2v4H8V10M7 10h2v3.5H7Z" />,
  outlineApplique: (
    <>
      {cloth(BOX)}
      <path d={BOX} />
      {stitches('M5.2 5.2h5.6v5.6H5.2Z')}
    </>
  ),
  outlineBorder: (
    <>
      <path d={BOX} strokeWidth="2.6" />
      {before('M8 5.2 10.5 8 8 10.8 5.5 8Z')}
    </>
  ),
  outlineTackdown: (
    <>
      <path d="M2.2 4.6 4 2.5l2 2 2-2 2 2 2-2 1.8 2.1L12 6.3l2 1.9-2 2 1.8 1.7L12 13.5l-2-2-2 2-2-2-2 2-1.8-1.9L4 9.9 2 8.1l2-1.8Z" />
      {dot(8, 8)}
    </>
  ),
  outlineCut: (
    <>
      {stitches('M2.5 13.5V4A1.5 1.5 0 0 1 4 2.5h8A1.5 1.5 0 0 1 13.5 4v3')}
      <path d={`M6.5 8.5l6 4M6.5 13l6-4${ring(5.3, 8, 1.3)}${ring(5.3, 13.2, 1.3)}`} />
    </>
  ),
  splitBorder: (
    <>
      {cloth('M2 4.5h5v7H2Z')}
      <path d="M9.5 4.5h4v7h-4Z" />
      <path d="M2.5 4.5h4v7h-4Z" opacity="0.45" />
    </>
  ),
  rulers: <path d="M2.5 2.5h11v3.5H6v7.5H2.5ZM8 2.5V4M11 2.5V4M2.5 8H4M2.5 11H4" />,
  grid: <path d="M2.5 5.5h11M2.5 10.5h11M5.5 2.5v11M10.5 2.5v11" />,
  magnet: <path d="M3 2.5h3v6a2 2 0 0 0 4 0v-6h3v6a5 5 0 0 1-10 0ZM3 5.5h3M10 5.5h3" />,
  hoopings: (
    <>
      <path d="M2.5 3.5h6.5v9H2.5Z" />
      {before('M7 3.5h6.5v9H9')}
      {stitches('M8 2v12')}
    </>
  ),
  viewSolid: (
    <>
      {cloth('M3 2.5h6a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1Z')}
      <circle cx="10" cy="10" r="4" fill="currentColor" stroke="none" />
    </>
  ),
  viewStitch: <path d="M2.5 12.5 5.2 4l2.8 8.5L10.8 4l2.7 8.5" />,
  viewRealistic: (
    <path d="M4.5 2.5h7M4.5 13.5h7M5.5 2.5v11M10.5 2.5v11M5.5 6.5 10.5 5M5.5 9 10.5 7.5M5.5 11.5l5-1.5" />
  ),
  viewWireframe: (
    <>
      <path d="M3.5 2.5h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1Z" />
      <circle cx="10" cy="10" r="3.7" />
    </>
  ),

  // The picture that lies under a design
  imageOnTop: (
    <>
      {before('M8 14.2 2 11l6-3.2 6 3.2Z')}
      <path d="M8 8.5 2 5.3 8 2l6 3.3Z" />
    </>
  ),
  imageSettings: (
    <>
      <path d="M8 13.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5h8A1.5 1.5 0 0 1 13.5 4v3M2.8 10.5 6 7.2l2 2" />
      {dot(10.2, 5.6)}
      <path d="M9.5 11.5h1M13.5 11.5h1M12 10a1.5 1.5 0 1 1 0 3 1.5 1.5 0 0 1 0-3Z" />
    </>
  ),
  picture: (
    <>
      <path d={BOX} />
      <path d="M2.8 11.5 6.5 7.5l3 3.2 1.6-1.5 2.2 2.2" />
      {dot(10.5, 5.6)}
    </>
  ),
}
