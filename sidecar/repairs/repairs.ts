// The repairs that the engine works out, by the names that callers use.
import type { EngineRepairId } from '../../src/shared/repairs/tool-ids'
import { eraseStrayStitches } from './cleanup/erase-stray-stitches'
import { nodeSimplifier } from './cleanup/node-simplifier'
import { untangleCrossings } from './cleanup/untangle-crossings'
import { deCrowdCenters } from './debulk/de-crowd-centres'
import { smartEdgeTrim } from './debulk/smart-edge-trim'
import { unBunchEdges } from './debulk/un-bunch-edges'
import { autoApplique } from './fabric/auto-applique'
import { fleeceMeshCover } from './fabric/fleece-mesh-cover'
import { puffyFoamLoft } from './fabric/puffy-foam-loft'
import { underlayAnchor } from './fabric/underlay-anchor'
import { borderSnap } from './holes/border-snap'
import { edgeExtender } from './holes/edge-extender'
import { mergeSplitFills } from './holes/merge-split-fills'
import { satinJoinExtender } from './holes/satin-join-extender'
import { sealMicroHoles } from './holes/seal-micro-holes'
import { bridgeGaps, seamTrap } from './holes/seams'
import type { Repair } from './repair'
import { autoBluntTips } from './reshape/auto-blunt-tips'
import { autoReshape } from './reshape/auto-reshape'
import { satinLeveler } from './reshape/satin-leveler'
import { smoothJaggedEdges } from './reshape/smooth-jagged-edges'
import { symmetryMirror } from './reshape/symmetry-mirror'
import { thinFillToSatin } from './reshape/thin-fill-to-satin'
import { resolveNarrowSatin } from './resolve-narrow-satin'
import { lengthenMicroStitches } from './safety/lengthen-micro-stitches'
import { cornerSharpener } from './straighten/corner-sharpener'
import { curveHarmoniser } from './straighten/curve-harmoniser'
import { followShapeGrain } from './straighten/follow-shape-grain'
import { ironOutLines } from './straighten/iron-out-lines'
import { perfectShapeSnap } from './straighten/perfect-shape-snap'
import { parallelStitchAligner, stitchDirectionTuner } from './straighten/stitch-direction'
import { fontWeightMatcher } from './text/font-weight-matcher'
import { openLetterLoops } from './text/open-letter-loops'

export const REPAIRS: Readonly<Record<EngineRepairId, Repair>> = {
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
  resolveNarrowSatin,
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
}
