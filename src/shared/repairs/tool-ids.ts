// The repairs that a user can choose, in the order of the panel.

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
