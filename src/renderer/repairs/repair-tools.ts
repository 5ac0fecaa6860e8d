// Every repair of the panel: its icon, what it acts on, when it can be of use, and where its answer comes from.
import type { RepairMeasure } from '../../bridge/repairs'
import { type Shape, sewsSomething } from '../../shared/document/shape'
import { isBlockType, isRegionShape } from '../../shared/document/shape-types'
import { inLetteringSet } from '../../shared/repairs/lettering-sets'
import type { RepairToolId, WindowRepairId } from '../../shared/repairs/tool-ids'
import { isEditableLine } from '../../shared/sewing/body-kind'
import type { IconName } from '../icons'
import { matchSiblings } from './density-siblings'
import type { OwnRepair } from './own-repair'
import { capFrameCenterer } from './tools/cap-frame'
import { densityMatcher } from './tools/density-matcher'
import { dustAndSpeckPurge } from './tools/dust-and-specks'
import {
  knitStabilizer,
  leatherPerforationShield,
  sheerFabricLightener,
  softenBulletproofFills,
} from './tools/fabric'
import { flattenOverlaps } from './tools/flatten-overlaps'
import { invisibleConnector } from './tools/invisible-connector'
import { outlineLeveler } from './tools/outline-leveler'
import { refillShape } from './tools/refill-shape'
import { relaxStitchTension } from './tools/relax-tension'
import { textBaselineSnap } from './tools/text-baseline'
import { threadColourConsolidator } from './tools/thread-colours'
import { tieOffGuard } from './tools/tie-off'
import { trimThreadTails } from './tools/trim-tails'

interface RepairButton {
  readonly icon: IconName
  /** "sweep" acts on the selection, or on the whole design without one. Absent is the selection alone. */
  readonly scope?: 'sweep' | 'design'
  /** Whether it has anything to act on. */
  suits(targets: readonly Shape[], all: readonly Shape[]): boolean
}

/** The engine works out the answer. */
interface EngineTool extends RepairButton {
  /** What is measured of the targets first. */
  readonly measure?: RepairMeasure
  readonly answer?: undefined
}

interface WindowTool extends RepairButton {
  /** Whose stitches are measured first: those of the targets, or those of the whole design. */
  readonly measure?: 'stitches' | 'designStitches'
  readonly answer: OwnRepair
}

export type RepairTool = EngineTool | WindowTool

type Test = (shape: Shape) => boolean

const isRegion: Test = ({ type }) => isRegionShape(type)
const isBlock: Test = ({ type }) => isBlockType(type)
const isColumn: Test = ({ type }) => type === 'satinColumn'
const isOwn: Test = ({ manualStitches }) => !manualStitches
const isOwnRegion: Test = (shape) => isRegion(shape) && isOwn(shape)
const isOwnBlock: Test = (shape) => isBlock(shape) && isOwn(shape)
const isSewn: Test = ({ sewAttributes }) => sewAttributes.sewType !== 'notSewn'
const isFill: Test = ({ sewAttributes }) => sewAttributes.sewType === 'fill'
const isSatin: Test = ({ sewAttributes }) => sewAttributes.sewType === 'satin'
const hasBorder: Test = ({ borderAttributes }) => borderAttributes?.enabled === true
const sewsThread: Test = (shape) => shape.closed && sewsSomething(shape)
const isRound: Test = ({ sewAttributes }) =>
  ['radial', 'spiral', 'concentricCircle'].includes(sewAttributes.sewType)

const one =
  (test: Test) =>
  (targets: readonly Shape[]): boolean =>
    targets.some(test)
const several =
  (least: number, test: Test) =>
  (targets: readonly Shape[]): boolean =>
    targets.filter(test).length >= least
const always = () => true
const closedInDesign = (least: number) => (_: readonly Shape[], all: readonly Shape[]) =>
  several(least, ({ closed }) => closed)(all)

/** An outline of fewer nodes has none to spare. */
const MIN_SIMPLIFIABLE_NODES = 8

export const REPAIR_TOOLS: {
  readonly [Id in RepairToolId]: Id extends WindowRepairId ? WindowTool : EngineTool
} = {
  mergeSplitFills: { icon: 'fixMergeSplit', suits: several(2, (shape) => isRegion(shape) && isSewn(shape)) },
  borderSnap: { icon: 'fixBorderSnap', suits: one((shape) => !isRegion(shape) || !isSewn(shape)) },
  bridgeGaps: { icon: 'fixBridgeGaps', suits: one(isBlock) },
  sealMicroHoles: {
    icon: 'fixSealHoles',
    suits: one((shape) => isRegion(shape) && (shape.holes?.length ?? 0) > 0),
  },
  refillShape: { icon: 'fixRefill', suits: one(isOwnBlock), answer: refillShape },
  edgeExtender: { icon: 'fixExtend', suits: one(isEditableLine) },
  satinJoinExtender: { icon: 'fixJoinExtend', suits: one(isColumn) },
  seamTrap: { icon: 'fixSeamTrap', suits: several(2, (shape) => isOwnBlock(shape) && isSewn(shape)) },

  dustAndSpeckPurge: { icon: 'fixSpecks', scope: 'sweep', suits: always, answer: dustAndSpeckPurge },
  flattenOverlaps: { icon: 'fixFlatten', scope: 'sweep', suits: always, answer: flattenOverlaps },
  nodeSimplifier: { icon: 'fixNodes', suits: one(({ points }) => points.length >= MIN_SIMPLIFIABLE_NODES) },
  eraseStrayStitches: { icon: 'fixStrays', scope: 'sweep', suits: always, measure: 'stitchCounts' },
  invisibleConnector: {
    icon: 'fixConnector',
    suits: (targets, all) =>
      targets.length === 1 && all.length > 1 && !isColumn(targets[0]) && isOwn(targets[0]),
    answer: invisibleConnector,
  },
  untangleCrossings: { icon: 'fixUntangle', suits: one((shape) => !isColumn(shape) && isOwn(shape)) },

  ironOutLines: { icon: 'fixIron', suits: one(isEditableLine) },
  parallelStitchAligner: {
    icon: 'fixParallel',
    suits: one((shape) => isRegion(shape) && (isFill(shape) || isSatin(shape))),
  },
  cornerSharpener: { icon: 'fixCorner', suits: one(isRegion) },
  perfectShapeSnap: { icon: 'fixShapeSnap', suits: one(isOwnBlock) },
  curveHarmoniser: {
    icon: 'fixCurve',
    suits: one(
      (shape) =>
        shape.type === 'curvedBlock' || isColumn(shape) || (isEditableLine(shape) && shape.curved === true),
    ),
  },
  outlineLeveler: {
    icon: 'fixOutlineLevel',
    scope: 'sweep',
    suits: several(2, (shape) => isEditableLine(shape) || hasBorder(shape)),
    answer: outlineLeveler,
  },
  stitchDirectionTuner: { icon: 'fixDirection', suits: one(isOwnRegion) },
  followShapeGrain: { icon: 'fixGrain', suits: one(isOwnRegion) },

  smoothJaggedEdges: { icon: 'fixJagged', suits: one(isBlock) },
  autoReshape: { icon: 'fixReshape', suits: one(isBlock) },
  symmetryMirror: { icon: 'fixSymmetry', suits: one(isOwnBlock) },
  satinLeveler: {
    icon: 'fixSatinLevel',
    suits: one((shape) => isColumn(shape) || (isOwnRegion(shape) && isSatin(shape))),
  },
  autoBluntTips: { icon: 'fixBluntTips', suits: one(isOwnRegion) },
  thinFillToSatin: { icon: 'fixThinToSatin', suits: one((shape) => isOwnBlock(shape) && isFill(shape)) },

  smartEdgeTrim: {
    icon: 'fixEdgeTrim',
    suits: one((shape) => isOwnBlock(shape) && (isFill(shape) || isSatin(shape))),
  },
  unBunchEdges: {
    icon: 'fixUnbunch',
    suits: one((shape) => isColumn(shape) || (isOwnRegion(shape) && isSatin(shape))),
    measure: 'stitches',
  },
  softenBulletproofFills: { icon: 'fixSoften', suits: one(isOwnRegion), answer: softenBulletproofFills },
  deCrowdCenters: {
    icon: 'fixDecrowd',
    suits: (targets) =>
      several(3, (shape) => isEditableLine(shape) || isColumn(shape))(targets) ||
      targets.some((shape) => isRegion(shape) && isRound(shape)),
    measure: 'stitches',
  },
  densityMatcher: {
    icon: 'fixDensityMatch',
    suits: (targets) => matchSiblings(targets).some(({ members }) => members.length > 1),
    answer: densityMatcher,
  },

  lengthenMicroStitches: { icon: 'fixLengthen', suits: always, measure: 'stitches' },
  relaxStitchTension: {
    icon: 'fixRelax',
    suits: one(isOwnRegion),
    measure: 'stitches',
    answer: relaxStitchTension,
  },

  trimThreadTails: {
    icon: 'fixTrimTails',
    scope: 'sweep',
    suits: closedInDesign(2),
    measure: 'designStitches',
    answer: trimThreadTails,
  },
  tieOffGuard: { icon: 'fixTieOff', suits: always, measure: 'designStitches', answer: tieOffGuard },
  capFrameCenterer: {
    icon: 'fixCapCentre',
    scope: 'design',
    suits: closedInDesign(3),
    answer: capFrameCenterer,
  },
  threadColourConsolidator: {
    icon: 'fixColourMerge',
    scope: 'sweep',
    suits: several(2, sewsThread),
    answer: threadColourConsolidator,
  },

  underlayAnchor: { icon: 'fixUnderlay', suits: one(isOwnRegion) },
  fleeceMeshCover: { icon: 'fixFleece', suits: one(({ knockdown }) => !knockdown) },
  knitStabilizer: { icon: 'fixKnit', suits: one(isOwnRegion), answer: knitStabilizer },
  leatherPerforationShield: { icon: 'fixLeather', suits: always, answer: leatherPerforationShield },
  sheerFabricLightener: { icon: 'fixSheer', suits: one(isOwnRegion), answer: sheerFabricLightener },
  puffyFoamLoft: { icon: 'fixPuff', suits: one(isOwnRegion) },
  autoApplique: {
    icon: 'fixApplique',
    suits: one((shape) => isOwnBlock(shape) && (isFill(shape) || isSatin(shape))),
    measure: 'stitches',
  },

  openLetterLoops: { icon: 'fixLetterLoop', suits: one(inLetteringSet) },
  textBaselineSnap: {
    icon: 'fixBaseline',
    scope: 'sweep',
    suits: one(inLetteringSet),
    answer: textBaselineSnap,
  },
  fontWeightMatcher: { icon: 'fixWeight', suits: one(inLetteringSet) },
}
