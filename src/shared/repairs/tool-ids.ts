// The repairs that a user can choose, in the order of the panel. A new one is a word here; the compiler then names what it
// lacks: its function, its button and its words in every language.

export const REPAIR_GROUPS = {
  holes: [
    'mergeSplitFills',
    'borderSnap',
    'bridgeGaps',
    'sealMicroHoles',
    'refillShape',
    'edgeExtender',
    'satinJoinExtender',
    'seamTrap',
  ],
  cleanup: [
    'dustAndSpeckPurge',
    'flattenOverlaps',
    'nodeSimplifier',
    'eraseStrayStitches',
    'invisibleConnector',
    'untangleCrossings',
  ],
  straighten: [
    'ironOutLines',
    'parallelStitchAligner',
    'cornerSharpener',
    'perfectShapeSnap',
    'curveHarmoniser',
    'outlineLeveler',
    'stitchDirectionTuner',
    'followShapeGrain',
  ],
  reshape: [
    'smoothJaggedEdges',
    'autoReshape',
    'symmetryMirror',
    'satinLeveler',
    'autoBluntTips',
    'thinFillToSatin',
  ],
  debulk: ['smartEdgeTrim', 'unBunchEdges', 'softenBulletproofFills', 'deCrowdCenters', 'densityMatcher'],
  safety: ['lengthenMicroStitches', 'relaxStitchTension'],
  connect: ['trimThreadTails', 'tieOffGuard', 'capFrameCenterer', 'threadColourConsolidator'],
  fabric: [
    'underlayAnchor',
    'fleeceMeshCover',
    'knitStabilizer',
    'leatherPerforationShield',
    'sheerFabricLightener',
    'puffyFoamLoft',
    'autoApplique',
  ],
  text: ['openLetterLoops', 'textBaselineSnap', 'fontWeightMatcher'],
} as const

export type RepairGroup = keyof typeof REPAIR_GROUPS
export type RepairToolId = (typeof REPAIR_GROUPS)[RepairGroup][number]

/** The window works these out, most of them from settings alone. */
export type WindowRepairId =
  | 'refillShape'
  | 'dustAndSpeckPurge'
  | 'flattenOverlaps'
  | 'invisibleConnector'
  | 'outlineLeveler'
  | 'softenBulletproofFills'
  | 'densityMatcher'
  | 'relaxStitchTension'
  | 'trimThreadTails'
  | 'tieOffGuard'
  | 'capFrameCenterer'
  | 'threadColourConsolidator'
  | 'knitStabilizer'
  | 'leatherPerforationShield'
  | 'sheerFabricLightener'
  | 'textBaselineSnap'

/** The stitch engine works out all others, and one that only Resolve asks for. */
export type EngineRepairId = Exclude<RepairToolId, WindowRepairId> | 'resolveNarrowSatin'
