// The repairs that the engine works out, by the names that callers use.
import type { RepairToolId } from '../../src/shared/repairs/tool-ids'
import { autoApplique } from './auto-applique'
import { autoBluntTips } from './auto-blunt-tips'
import { autoReshape } from './auto-reshape'
import { borderSnap } from './border-snap'
import { cornerSharpener } from './corner-sharpener'
import { curveHarmoniser } from './curve-harmoniser'
import { deCrowdCenters } from './de-crowd-centres'
import { edgeExtender } from './edge-extender'
import { eraseStrayStitches } from './erase-stray-stitches'
import { fleeceMeshCover } from './fleece-mesh-cover'
import { followShapeGrain } from './follow-shape-grain'
import { fontWeightMatcher } from './font-weight-matcher'
import { ironOutLines } from './iron-out-lines'
import { lengthenMicroStitches } from './lengthen-micro-stitches'
import { mergeSplitFills } from './merge-split-fills'
import { nodeSimplifier } from './node-simplifier'
import { openLetterLoops } from './open-letter-loops'
import { perfectShapeSnap } from './perfect-shape-snap'
import { puffyFoamLoft } from './puffy-foam-loft'
import type { Repair } from './repair'
import { resolveNarrowSatin } from './resolve-narrow-satin'
import { satinJoinExtender } from './satin-join-extender'
import { satinLeveler } from './satin-leveler'
import { sealMicroHoles } from './seal-micro-holes'
import { bridgeGaps, seamTrap } from './seams'
import { smartEdgeTrim } from './smart-edge-trim'
import { smoothJaggedEdges } from './smooth-jagged-edges'
import { parallelStitchAligner, stitchDirectionTuner } from './stitch-direction'
import { symmetryMirror } from './symmetry-mirror'
import { thinFillToSatin } from './thin-fill-to-satin'
import { unBunchEdges } from './un-bunch-edges'
import { underlayAnchor } from './underlay-anchor'
import { untangleCrossings } from './untangle-crossings'

const CHOSEN_BY_USERS = {
  autoApplique,
  autoBluntTips,
  autoReshape,
  borderSnap,
  bridgeGaps,
  cornerSharpener,
  curveHarmoniser,
  deCrowdCenters,
  edgeExtender,
  eraseStrayStitches,
  fleeceMeshCover,
  followShapeGrain,
  fontWeightMatcher,
  ironOutLines,
  lengthenMicroStitches,
  mergeSplitFills,
  nodeSimplifier,
  openLetterLoops,
  parallelStitchAligner,
  perfectShapeSnap,
  puffyFoamLoft,
  satinJoinExtender,
  satinLeveler,
  sealMicroHoles,
  seamTrap,
  smartEdgeTrim,
  smoothJaggedEdges,
  stitchDirectionTuner,
  symmetryMirror,
  thinFillToSatin,
  unBunchEdges,
  underlayAnchor,
  untangleCrossings,
} satisfies Partial<Record<RepairToolId, Repair>>

export const REPAIRS: Readonly<Record<string, Repair>> = { ...CHOSEN_BY_USERS, resolveNarrowSatin }
