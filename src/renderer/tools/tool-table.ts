// Every tool of the canvas. The dock, the keys, the hints, the menus and the names of the tools are made from this table.
import type { IconName } from '../icons'

/** A straight tool and a curved one that draw the same kind of object: Z and X, or a right click, go from one to the other. */
export type DrawFamily = 'closed' | 'open' | 'punch'

/** The object that a tool draws node by node. */
export interface DrawnObject {
  readonly type: 'straightBlock' | 'curvedBlock' | 'runningPattern' | 'feedPattern'
  readonly curved?: true
}

interface ToolFacts {
  /** The keys of its name and of the tip on its button. */
  readonly name: string
  readonly tip?: string
  readonly icon?: IconName
  /** The letter that takes it up, by its place on the keyboard. Z and X stand for the tools of a family. */
  readonly key?: string
  /** Its letter never puts it away; that of the others does when the tool is in the hand already. */
  readonly keyHolds?: true
  readonly draws?: DrawnObject
  readonly family?: DrawFamily
  /** Gathers clicks before it makes anything: there Shift+Enter is Enter. */
  readonly gathers?: true
  /** Has a use of its own for Alt+click; with the other tools it selects an object and leaves the tool in the hand. */
  readonly usesAlt?: true
  /** Works on the selection: only such a tool gets it back when a design's tab comes to the front. */
  readonly usesSelection?: true
  /** Stays in the hand when another design comes to the front; the others give way to Select. */
  readonly staysAcrossDesigns?: true
  /** It can't do its work yet: it has no button, and its key does nothing. */
  readonly isComing?: true
}

const tools = {
  select: {
    name: 'app.toolLabel.select',
    tip: 'app.dockTips.select',
    icon: 'select',
    key: 'S',
    usesAlt: true,
    usesSelection: true,
    staysAcrossDesigns: true,
  },
  reshape: {
    name: 'app.toolLabel.editNodes',
    tip: 'app.dockTips.reshape',
    icon: 'editNodes',
    key: 'N',
    usesAlt: true,
    usesSelection: true,
    staysAcrossDesigns: true,
  },
  measure: {
    name: 'app.toolLabel.measure',
    icon: 'measure',
    key: 'M',
    staysAcrossDesigns: true,
  },
  straightBlock: {
    name: 'app.toolLabel.closedStraightLine',
    tip: 'app.dockTips.straightBlock',
    icon: 'straightBlock',
    family: 'closed',
    draws: { type: 'straightBlock' },
    staysAcrossDesigns: true,
  },
  curvedBlock: {
    name: 'app.toolLabel.closedCurve',
    tip: 'app.dockTips.curvedBlock',
    icon: 'curvedBlock',
    family: 'closed',
    draws: { type: 'curvedBlock' },
    staysAcrossDesigns: true,
  },
  runningPattern: {
    name: 'app.toolLabel.runningPattern',
    tip: 'app.dockTips.runningPattern',
    icon: 'runningPattern',
    key: 'V',
    draws: { type: 'runningPattern' },
    staysAcrossDesigns: true,
  },
  feedPattern: {
    name: 'app.toolLabel.feedPattern',
    tip: 'app.dockTips.feedPattern',
    icon: 'feedPattern',
    key: 'B',
    draws: { type: 'feedPattern' },
    staysAcrossDesigns: true,
  },
  curvedLine: {
    name: 'app.toolLabel.openCurve',
    tip: 'app.dockTips.curvedLine',
    icon: 'curvedLine',
    key: 'U',
    family: 'open',
    draws: { type: 'runningPattern', curved: true },
    staysAcrossDesigns: true,
  },
  openLine: {
    name: 'app.toolLabel.openStraightLine',
    tip: 'app.dockTips.openLine',
    icon: 'openStraightLine',
    family: 'open',
    draws: { type: 'runningPattern' },
  },
  freehandShape: {
    name: 'app.toolLabel.sketchShape',
    tip: 'app.dockTips.freehandShape',
    icon: 'sketchShape',
    key: 'D',
    staysAcrossDesigns: true,
  },
  freehandLine: {
    name: 'app.toolLabel.sketchLine',
    tip: 'app.dockTips.freehandLine',
    icon: 'sketchLine',
    key: 'P',
    staysAcrossDesigns: true,
  },
  satinColumn: {
    name: 'app.toolLabel.satinColumn',
    tip: 'app.dockTips.satinColumn',
    icon: 'satinColumnTool',
    key: 'C',
    gathers: true,
    staysAcrossDesigns: true,
  },
  applique: {
    name: 'app.sewAttributePanel.appliqu',
    tip: 'app.canvasDock.appliqueToolTip',
    icon: 'applique',
    key: 'A',
    gathers: true,
    staysAcrossDesigns: true,
  },
  hole: { name: 'app.toolLabel.drawHole', gathers: true, usesSelection: true },
  angleGuide: { name: 'app.toolLabel.angleGuide', gathers: true, usesSelection: true },
  punchStraight: {
    name: 'app.toolLabel.straightBlock',
    tip: 'app.dockTips.punchStraight',
    icon: 'punchStraightBlock',
    family: 'punch',
    gathers: true,
  },
  punchCurved: {
    name: 'app.toolLabel.curvedBlock',
    tip: 'app.dockTips.punchCurved',
    icon: 'punchCurvedBlock',
    family: 'punch',
    gathers: true,
  },
  stitchDirection: {
    name: 'app.toolLabel.stitchDirection',
    tip: 'app.dockTips.stitchDirection',
    icon: 'stitchDirection',
    key: 'L',
    usesAlt: true,
    keyHolds: true,
    usesSelection: true,
  },
  slice: {
    name: 'app.toolLabel.slice',
    tip: 'app.dockTips.slice',
    icon: 'slice',
    key: 'K',
    keyHolds: true,
    gathers: true,
    usesSelection: true,
  },
  corners: {
    name: 'app.cornersControl.corners',
    tip: 'app.dockTips.corners',
    icon: 'corners',
    key: 'R',
    keyHolds: true,
    usesSelection: true,
  },
  clickObject: {
    name: 'app.dockToolName.clickToObject',
    isComing: true,
    tip: 'app.dockTips.clickObject',
    icon: 'clickObject',
    key: 'W',
    usesAlt: true,
    staysAcrossDesigns: true,
  },
  textPlace: {
    name: 'app.dockToolName.text',
    isComing: true,
    key: 'T',
    keyHolds: true,
    tip: 'app.dockTips.textPlace',
    icon: 'textPlace',
    staysAcrossDesigns: true,
  },
  stylePainter: { name: '', usesSelection: true },
  presetShape: { name: 'app.dockToolName.placeAShape' },
} as const satisfies Readonly<Record<string, ToolFacts>>

export type ToolId = keyof typeof tools

export const TOOLS: Readonly<Record<ToolId, ToolFacts>> = tools
export const TOOL_IDS = Object.keys(tools) as ToolId[]

/** The straight tool of each family, then the curved one. */
export const DRAW_FAMILIES: Readonly<Record<DrawFamily, readonly [ToolId, ToolId]>> = {
  closed: ['straightBlock', 'curvedBlock'],
  open: ['openLine', 'curvedLine'],
  punch: ['punchStraight', 'punchCurved'],
}

const SKETCH_TOOLS: readonly [ToolId, ToolId] = ['freehandShape', 'freehandLine']

export const isCurvedTool = (tool: ToolId): boolean => {
  const { family } = TOOLS[tool]
  return !!family && DRAW_FAMILIES[family][1] === tool
}

/** Whether it can follow the edges of a picture under the design. */
export const snapsToEdges = (tool: ToolId): boolean => TOOLS[tool].family === 'closed'

/** The tool that a right click goes over to. */
export function twinOf(tool: ToolId): ToolId | null {
  const { family } = TOOLS[tool]
  const pair = family ? DRAW_FAMILIES[family] : SKETCH_TOOLS.includes(tool) ? SKETCH_TOOLS : null
  return pair && (pair[0] === tool ? pair[1] : pair[0])
}
