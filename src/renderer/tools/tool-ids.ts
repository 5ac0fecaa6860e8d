// The tools of the canvas, and which of them have to do with the selection or with one design only.

export const TOOL_IDS = [
  'select',
  'reshape',
  'measure',
  'straightBlock',
  'curvedBlock',
  'runningPattern',
  'feedPattern',
  'curvedLine',
  'openLine',
  'freehandShape',
  'freehandLine',
  'satinColumn',
  'applique',
  'hole',
  'angleGuide',
  'punchStraight',
  'punchCurved',
  'stitchDirection',
  'slice',
  'corners',
  'clickObject',
  'textPlace',
  'stylePainter',
  'presetShape',
] as const

export type ToolId = (typeof TOOL_IDS)[number]

/** They work on the selection: only they get a design's selection back when its tab comes to the front. */
export const SELECTION_AWARE_TOOLS: ReadonlySet<ToolId> = new Set([
  'select',
  'reshape',
  'angleGuide',
  'hole',
  'stylePainter',
  'stitchDirection',
  'slice',
  'corners',
])

/** They stay in the hand when another design comes to the front; every other tool gives way to Select. */
export const TOOLS_KEPT_ACROSS_DESIGNS: ReadonlySet<ToolId> = new Set([
  'select',
  'reshape',
  'measure',
  'straightBlock',
  'curvedBlock',
  'runningPattern',
  'feedPattern',
  'satinColumn',
  'applique',
  'textPlace',
  'curvedLine',
  'freehandShape',
  'freehandLine',
  'clickObject',
])
