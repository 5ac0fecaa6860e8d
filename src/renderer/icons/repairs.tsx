// Icons of the repair tools: what was wrong is faint, what it becomes is drawn in full.
import { BOX, before, cloth, dot, node, ring, stitches } from './parts'

/**
 * SVG paints in the order written, so a cloth placed after an outline tints it and one placed
 * before lies under it. The helpers take only a path, so a faint line that also needs its own
 * width or dashes, as in fixOutlineLevel and fixLengthen, sets opacity 0.45 itself; a new opacity
 * in before would not reach such lines. ring returns path text, not an element, and therefore fits
 * into a path, before or cloth: ring(8, 8, 1.5) starts at 9.5, 8 and goes round in two half
 * circles, each 3 wide. In fixSeamTrap the cloth from x 6.5 to 9.5 marks a strip that ends exactly
 * where the two pieces meet.
 */
export const REPAIR_ICONS = {
  // Gaps and joins
  fixMergeSplit: (
    <>
      <path d="M6.5 3.5h-4v9h4M9.5 3.5h4v9h-4" />
      <path d="M4.7 8h2.6M6 6.5 7.5 8 6 9.5M11.3 8H8.7M10 6.5 8.5 8 10 9.5" strokeWidth="1.1" />
    </>
  ),
  fixBorderSnap: (
    <>
      {cloth('M5.5 5.5h8v8h-8Z')}
      {before('M2.5 11v-8.5h8.5')}
      <path d="M5.5 5.5h8v8h-8Z" />
    </>
  ),
  fixBridgeGaps: (
    <>
      {cloth('M2 3.5h5v9H2Z')}
      <path d="M13.5 2.5v11" />
      <path d="M4.5 8h6M8.3 5.7 10.6 8l-2.3 2.3" />
    </>
  ),
  fixSealHoles: (
    <>
      {cloth(BOX)}
      <path d={BOX} />
      <circle cx="8" cy="8" r="2.3" strokeDasharray="1.6 2" />
      {dot(8, 8)}
    </>
  ),
  fixRefill: (
    <>
      {cloth(BOX)}
      <path d={BOX} />
      <path d="M2.5 6h11M2.5 10h11" />
    </>
  ),
  fixExtend: (
    <>
      <path d="M13.5 2.5v11M2.5 8h4.5" />
      {before('M7.5 8h5.5')}
      {node(7.2, 8)}
    </>
  ),
  fixJoinExtend: (
    <>
      <path d="M2 5.5h6.5M2 10.5h6.5" />
      <path d="M4 5.5v5M6.5 5.5v5" opacity="0.45" />
      {cloth('M8.5 2.5h5v11h-5Z')}
      <path d="M8.5 2.5h5v11h-5Z" />
    </>
  ),
  fixSeamTrap: (
    <>
      <path d="M2.5 3.5h7v9h-7Z" />
      {before('M9.5 3.5h4v9h-4')}
      {cloth('M6.5 3.5h3v9h-3Z')}
      {stitches('M6.5 4v8')}
    </>
  ),

  // Cleaning up
  fixSpecks: (
    <>
      <path d="M13.5 2 8.5 7M6.6 6.2l3.2 3.2c-.6 2.6-2.3 4-5.3 4.4L2.2 11.5c.4-3 1.8-4.7 4.4-5.3Z" />
      {dot(12, 12.8)}
      {dot(13.3, 9.8)}
    </>
  ),
  fixFlatten: (
    <>
      {cloth('M6 6.5h7.5v7H6Z')}
      <path d="M6 6.5h7.5v7H6ZM6 10.5H2.5v-8H10v4" />
    </>
  ),
  fixNodes: (
    <>
      <path d="M3 11.5C3 7 6 4 11.5 4" />
      {node(3, 12.3)}
      {node(12.3, 4)}
      <path d="M8.5 11.5h5" />
    </>
  ),
  fixStrays: (
    <>
      <path d="M2.5 7.5h6v6h-6Z" />
      {cloth('M2.5 7.5h6v6h-6Z')}
      <path d="M10 2.5l3.5 3.5M13.5 2.5 10 6" />
    </>
  ),
  fixConnector: (
    <>
      <path d="M5 4.5h6v7H5Z" />
      {cloth('M5 4.5h6v7H5Z')}
      <path d="M1.5 8H5M11 8h3.5" />
      <path d="M5.8 8h4.5" strokeDasharray="1 1.8" />
    </>
  ),
  fixUntangle: <path d="M1.8 12.5C8 12.5 11.5 9 11.5 6a3.5 3.5 0 0 0-7 0c0 3 3.5 6.5 9.7 6.5" />,

  // Lines and directions
  fixIron: <path d="M2 12h12c0-4-2-6.5-6-6.5H6M2 12c.3-2.5 2-4 4.5-4h6M6 5.5V3.5h4.5" />,
  fixParallel: (
    <>
      <path d="M2.5 9.5l7-7M4.5 12l7.5-7.5M7 13.5 13.5 7" />
      {before('M9.5 8.5l4 4.5')}
    </>
  ),
  fixCorner: (
    <>
      <path d="M2.5 12.5 8 2.8l5.5 9.7" />
      {before('M5.2 12.5 6.7 8.8a1.4 1.4 0 0 1 2.6 0l1.5 3.7')}
    </>
  ),
  fixShapeSnap: (
    <>
      <path d={ring(8, 8, 4.3)} />
      {before(
        'M8 1.8c2.5-.4 3 1 4.4 1.8s1.7 2.3 1.5 4.4c-.1 2 .3 3.3-1.3 4.4S10.4 14.4 8 14c-2-.3-3.5.3-4.6-1.4S1.9 10.1 2 8c.1-2.3-.2-3.4 1.4-4.5S5.7 2.2 8 1.8Z',
      )}
    </>
  ),
  fixCurve: (
    <>
      <path d="M2.5 13C3.5 7 7.5 3.8 13.5 3.5" />
      {before('M2.2 8.5c2.2.3 1.3-2.5 3-3s1.2-2.8 3-2.3S10 1.5 11.5 1.8')}
    </>
  ),
  fixOutlineLevel: (
    <>
      <path d="M2.5 4h11" strokeWidth="2.6" opacity="0.45" />
      <path d="M2.5 8h11" strokeWidth="0.8" opacity="0.45" />
      <path d="M2.5 12.3h11" />
    </>
  ),
  fixDirection: (
    <>
      <path d="M2 13.5 5.5 8M5.5 13.5 9 8M9 13.5 12.5 8" />
      <path d="M4 4.8c2.2-2.4 6-2.6 8.5-.3M12.8 1.8v3h-3" />
    </>
  ),
  fixGrain: (
    <path d="M1.8 12.5C2.5 6 7 2.5 13.5 2.5M5 13C5.4 8.6 8.5 5.8 13.5 5.6M8.3 13.2c.2-2.6 2-4.4 5.2-4.6" />
  ),

  // Outlines and shapes
  fixJagged: (
    <>
      {before('M2.5 11.5v-3h3v-3h3v-3h3')}
      <path d="M4.5 13.5l9-9" />
    </>
  ),
  fixReshape: (
    <>
      <path d="M13.5 8.5a5 5 0 1 1-5-5" />
      {before('M8.5 3.5c.5-2.5 5.5-1 5 2 0 1.5-1.5 1.5 0 3')}
      <path d="M12.5 3.5 9.5 6.5M9.3 4.2v2.5h2.5" strokeWidth="1.1" />
    </>
  ),
  fixSymmetry: (
    <>
      <path d="M8 3.5C5.5 3.5 4 5 4.5 7s-2 2-2 4 2.5 2.5 5.5 2.5" />
      {before('M8 3.5c2.5 0 4 1.5 3.5 3.5s2 2 2 4-2.5 2.5-5.5 2.5')}
      <path d="M8 1.5v13" strokeDasharray="1.4 1.9" />
    </>
  ),
  fixSatinLevel: (
    <>
      <path d="M2 5.5h12M2 10.5h12" />
      {before('M2 3.5C5 1.5 6 4 8 3.7S11.5 1.2 14 3M2 12.8c3-.8 4 1.7 6 1s3.5-1.5 6-.3')}
    </>
  ),
  fixBluntTips: (
    <>
      <path d="M2.5 13.5 6.5 6h3l4 7.5" />
      {before('M6.8 5 8 2l1.2 3')}
    </>
  ),
  fixThinToSatin: (
    <>
      {before('M2 5h12M2 11h12')}
      <path d="M2.5 11 5.2 5 8 11l2.8-6 2.7 6" />
    </>
  ),

  // Less thread in one place
  fixEdgeTrim: (
    <>
      <path d="M9.5 2v12M2.5 4.5h7M2.5 8h7M2.5 11.5h7" />
      {before('M10.5 4.5h3M10.5 8H14M10.5 11.5h2.5')}
    </>
  ),
  fixUnbunch: (
    <>
      <path d="M2 13A11 11 0 0 1 13 2M8 13a5 5 0 0 1 5-5" />
      <path d="M2.9 9 8.3 11.4M5.2 5.2l4.3 4.3M9 2.9l2.4 5.4" strokeWidth="1.1" />
    </>
  ),
  fixSoften: (
    <>
      {before('M2.5 2.5v11M4.3 2.5v11M6.1 2.5v11')}
      <path d="M8.5 2.5v11M11 2.5v11M13.5 2.5v11" />
    </>
  ),
  fixDecrowd: (
    <>
      <path d="M8 1.8v3M8 11.2v3M1.8 8h3M11.2 8h3M3.6 3.6l2.1 2.1M10.3 10.3l2.1 2.1M12.4 3.6l-2.1 2.1M5.7 10.3l-2.1 2.1" />
      {before(ring(8, 8, 1.5))}
    </>
  ),
  fixDensityMatch: (
    <>
      <path d="M2 4.5h5M2 8h5M2 11.5h5M9 4.5h5M9 8h5M9 11.5h5" />
    </>
  ),

  // Needle and thread
  fixLengthen: (
    <>
      <path d="M2.5 5h11" strokeDasharray="0.2 2" opacity="0.45" />
      <path d="M2.5 10.5h4.5M9.5 10.5h4" />
    </>
  ),
  fixRelax: (
    <>
      <path d="M2.3 11.5a5.8 5.8 0 1 1 11.4 0" />
      <path d="M8 10.5 5 7.2" />
      {dot(8, 10.7)}
    </>
  ),

  // Connections and sewing order
  fixTrimTails: (
    <path d="M5.2 10.2 12.5 2.5M10.8 10.2 3.5 2.5M6.2 11.8a2 2 0 1 1-4 0 2 2 0 0 1 4 0ZM13.8 11.8a2 2 0 1 1-4 0 2 2 0 0 1 4 0Z" />
  ),
  fixTieOff: (
    <>
      <path d="M1.5 8h3c2 0 2.5-3.5 4.5-3.5a2 2 0 0 1 0 4c-2 0-1.5-1.7-3-1.7S4 12 7 12s2.5-4 4.5-4h3" />
    </>
  ),
  fixCapCentre: (
    <>
      <path d="M2.5 10.5V9a5 5 0 0 1 10 0v1.5M1.5 12.5c3-2.4 9-2.4 13 0" />
      <path d="M7.5 4v5.5" strokeDasharray="1.4 1.8" />
    </>
  ),
  fixColourMerge: (
    <>
      {before(
        'M2 4.2a1.9 1.9 0 1 0 3.8 0 1.9 1.9 0 1 0-3.8 0ZM2 11.8a1.9 1.9 0 1 0 3.8 0 1.9 1.9 0 1 0-3.8 0Z',
      )}
      {cloth(ring(11.2, 8, 2.8))}
      <path d={ring(11.2, 8, 2.8)} />
      <path d="M5.8 6.2 7 7.2M5.8 9.8 7 8.8" strokeWidth="1.1" />
    </>
  ),

  // Fabric
  fixUnderlay: (
    <>
      <path d="M8 8.2 2 5.2l6-3 6 3Z" />
      <path d="M2 8.5l6 3 6-3" strokeDasharray="1.6 2" />
      <path d="M2 11.5l6 3 6-3" opacity="0.45" />
    </>
  ),
  fixFleece: (
    <>
      <path d="M2.5 4.5h11M2.5 7h11" strokeDasharray="1.6 2.1" />
      <path d="M2 13.5v-2a1.5 1.5 0 0 1 3 0v2-2a1.5 1.5 0 0 1 3 0v2-2a1.5 1.5 0 0 1 3 0v2-2a1.5 1.5 0 0 1 3 0v2" />
    </>
  ),
  fixKnit: (
    <path d="M2.5 3 5.2 6 8 3l2.8 3L13.5 3M2.5 6.8l2.7 3L8 6.8l2.8 3 2.7-3M2.5 10.6l2.7 3 2.8-3 2.8 3 2.7-3" />
  ),
  fixLeather: (
    <>
      <path d="M8 1.8 13 3.5V8c0 3-2 5-5 6.3C5 13 3 11 3 8V3.5Z" />
      {dot(8, 5)}
      {dot(8, 8)}
      {dot(8, 11)}
    </>
  ),
  fixSheer: <path d="M2.5 13.5 10 6M5 11V7.5C6.5 4 9.5 2.3 13.7 2.3c0 4.2-1.7 7.2-5.2 8.7ZM7.8 8.2h3.8" />,
  fixPuff: (
    <>
      <path d="M3 9.5a5 5 0 0 1 10 0" />
      <path d="M5.5 9.5c0-2 .8-4 2.5-5M8 9.5v-5M10.5 9.5c0-2-.8-4-2.5-5" strokeWidth="1.1" />
      {cloth('M2 9.5h12v4H2Z')}
      <path d="M2 9.5h12v4H2Z" />
    </>
  ),
  fixApplique: (
    <>
      {cloth('M8 4.2 11.8 8 8 11.8 4.2 8Z')}
      <path d="M8 4.2 11.8 8 8 11.8 4.2 8Z" />
      <path d="M8 1.2 14.8 8 8 14.8 1.2 8Z" strokeDasharray="1.6 2" />
    </>
  ),

  // Lettering
  fixLetterLoop: <path d="M3.8 8.3h8.4A4.3 4.5 0 1 0 10.8 11.6" />,
  fixBaseline: (
    <>
      <path d="M4.5 10.5 8 2.5l3.5 8M5.8 7.8h4.4" />
      {stitches('M2 13.5h12')}
    </>
  ),
  fixWeight: (
    <path d="M4.5 2.5h4a2.6 2.6 0 0 1 0 5.2h-4ZM4.5 7.7h4.8a2.9 2.9 0 0 1 0 5.8H4.5Z" strokeWidth="2" />
  ),
}
