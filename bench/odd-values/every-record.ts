// A design with every kind of record that a file can hold, and every field of each.
import type { DesignDocument } from '../../src/shared/document/design-document'
import { sampleShape, sampleText, square } from '../../src/shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../src/shared/document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../../src/shared/document/settings/border-attributes'
import { defaultConnectorSettings } from '../../src/shared/document/settings/connector-settings'
import { defaultOverlapSettings } from '../../src/shared/document/settings/overlap-settings'
import { defaultPuffAttributes } from '../../src/shared/document/settings/puff-attributes'
import { defaultSewAttributes } from '../../src/shared/document/settings/sew-attributes'

const picture = 'data:image/png;base64,AAAA'
const round = { shape: 'round', radiusMm: 2 } as const

const block = sampleShape({
  id: 'block',
  type: 'curvedBlock',
  name: 'Leaf',
  holes: [square(20, 10, 10), square(20, 50, 50)],
  cornersExplicit: true,
  cornerNodes: [0, 2],
  holeCornerNodes: [[1], [0, 3]],
  corners: round,
  cornersAt: [{ node: 1, ...round }],
  groupId: 'photo',
  branch: true,
  rotationDeg: 30,
  directionLines: [{ a: { x: 0, y: 0 }, b: { x: 9, y: 9 } }],
  angleGuides: [square().slice(0, 2)],
  entryPointIndex: 1,
  exitPointIndex: 3,
  autoEnds: true,
  knockdown: true,
  lockOnStitch: true,
  stitchLeadKind: 'trim',
  multiHoopPosition: 0,
  thread: { chart: 'janomeJef', code: '002', name: 'Black', rgb: '#000000', deltaE: 0 },
  appliqueAttributes: {
    ...defaultAppliqueAttributes(),
    trimStop: true,
    traceHoles: true,
    fabricColor: '#aabbcc',
  },
  puffAttributes: defaultPuffAttributes(),
  borderAttributes: {
    ...defaultBorderSewAttributes(),
    holeBorders: true,
    bandLock: true,
    jaggedSides: 'both',
    jaggedDepthMm: 1,
  },
  sewAttributes: {
    ...defaultSewAttributes('curvedBlock'),
    gradation: true,
    featheredEdge: true,
    patternId: 'waves',
    maxStitchLengthMm: 7,
    shortStitches: true,
    fillStitchLengthMm: 4,
    gradientStart: 90,
    gradientEnd: 20,
    jaggedSides: 'side1',
    jaggedDepthMm: 1,
    widthMm: 3,
  },
})

const letter = sampleShape({
  id: 'letter',
  type: 'satinColumn',
  railSplit: 2,
  railsPaired: true,
  buttEnds: [true, false],
  textGroupId: 'text-1',
  glyphIndex: 0,
})

const stitches = sampleShape({
  id: 'stitches',
  manualStitches: true,
  stitchBreaks: [{ index: 2, kind: 'trim' }],
  nodesBeneath: [1],
  stitchBodyEnd: 3,
  importedStitchLenMm: 2.5,
  uncutThread: { from: { x: 0, y: 0 }, to: { x: 5, y: 5 } },
})

const line = sampleShape({
  id: 'line',
  type: 'runningPattern',
  curved: true,
  needlePoints: true,
  punchBlock: true,
})

export const everyRecord = (): DesignDocument => ({
  name: 'Everything',
  items: [{ id: 'item-1', label: 'Item' }],
  shapes: [block, letter, stitches, line],
  sourceImage: picture,
  hoopSize: { width: 100, height: 130, shape: 'oval', name: 'Frame' },
  textObjects: [
    sampleText({
      fontStyle: 'Bold',
      lineSpacingPct: 120,
      alignment: 'center',
      rotateDeg: 10,
      mirrored: true,
      transform: { kind: 'wave', intensity: 50 },
      direction: 'horizontal',
      missingChars: ['ß'],
      envelopeTouches: ['AV'],
      wordSpacingMm: 1,
      widthPct: 100,
      arc: { centerX: 0, centerY: 0, radiusMm: 40, startDeg: 0, endDeg: 90, side: 'outside' },
      path: {
        ...{ points: square(), curved: true, cornerNodes: [1], cornersExplicit: true },
        ...{ side: 'on', align: 'start' },
      },
    }),
  ],
  photoStitches: [
    {
      ...{ groupId: 'photo', image: picture, imageName: 'cat.png', settings: { colours: 4 } },
      ...{ chartId: 'janomeJef', fabric: '#ffffff', excluded: ['002'] },
      ...{ offset: { x: 1, y: 1 }, offsets: { block: { x: 1, y: 1 } } },
    },
  ],
  monograms: [{ groupId: 'photo', settings: { initials: 'AB' } }],
  multiHoop: {
    kind: 'multiPosition',
    hoop: { width: 100, height: 100, name: 'Frame' },
    turned: false,
    rows: 2,
    cols: 1,
    hoopings: [
      { x: 0, y: 0, row: 0, col: 0, position: 0 },
      { x: 0, y: 900, row: 1, col: 0, position: 1, rotated180: true },
    ],
    joinX: [],
    joinY: [950],
    minOverlapMm: 15,
    marginMm: 3,
    pieceOverlapMm: 1,
    marks: true,
    markSizeMm: 8,
    basting: true,
    routeJoins: true,
    frameId: 'frame',
    positions: {
      ...{ field: { width: 100, height: 100 }, count: 2, axis: 'vertical', stepMm: 90 },
      ...{ rotating: true, inferred: true },
    },
    corrections: [{ dx: 0.1, dy: 0.1 }],
    previousFrame: { width: 100, height: 100, shape: 'rect', name: 'Old' },
  },
  connectorSettings: defaultConnectorSettings(),
  overlapSettings: defaultOverlapSettings(),
  threadChart: { chartId: 'janomeJef', autoMatch: true },
  guideImage: { x: 0, y: 0, width: 50, height: 50, opacity: 0.5, visible: true, locked: true, onTop: true },
  notes: { text: 'Use stabiliser', inPdf: true },
  laterRecords: [
    { list: 'shapes', formatVersion: 3, after: 'block', record: { id: 'knot', type: 'knot', loops: 3 } },
  ],
})
