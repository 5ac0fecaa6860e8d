import type { ComponentType } from 'react'
import type { GuideId } from '../help/guides'
import type { IconName } from '../icons'
import type { Hints } from './hints'
import type { ToolId } from './tool-id'
import type { ToolState } from './tool-state'

/** The families of the dock; their names stand in the catalogue under app.dockFamilies. */
export type DockFamily =
  'selectAndEdit' | 'closedOutlines' | 'openLines' | 'manualPunch' | 'columns' | 'lettering'

/** A row of the tool table. What it names lies in the tool's folder. */
export interface Tool {
  /** The keys of its name and of the tip on its button. */
  readonly name: string
  readonly tip?: string
  readonly icon?: IconName
  /** Where its button is; the tools of a family stand in the order of the table. */
  readonly dock?: DockFamily
  /** Its button is in the ribbon. */
  readonly isInRibbon?: true
  /** The letters that take it up. */
  readonly keys?: readonly string[]
  /** Its letters never put it away; those of the others do when the tool is in the hand already. */
  readonly keyHolds?: true
  /** Neither its letters nor its button put it away: another tool does. */
  readonly holds?: true
  /** The learning guide that helps with it. */
  readonly guide: GuideId

  /** What the user does with it first: that state leads to all others, and to the drags. */
  readonly start?: () => ToolState
  readonly hints?: Hints
  /** What it draws on the canvas, over the objects. */
  readonly Marks?: ComponentType
  /** What lies over the canvas, such as a label or a field. */
  readonly Overlay?: ComponentType
  /** The pointer's shape over the canvas, a cross-hair unless told. A state tells it for what can be taken there. */
  readonly cursor?: string
  /** Letters that it has a use of its own for. */
  readonly letters?: Readonly<Record<string, () => void>>

  /** A right click goes from one to the other. */
  readonly twin?: ToolId
  /** Of two twins; `BEND_KEYS` take them up. */
  readonly bend?: 'straight' | 'curved'
  /** Gathers clicks before it makes anything: there Shift+Enter is Enter. */
  readonly gathers?: true
  /** Has a use of its own for Alt+click; with the other tools it selects an object and leaves the tool in the hand. */
  readonly usesAlt?: true
  /** Drags objects and their nodes, with Alt too; with the other tools no drag begins on an object with Alt. */
  readonly dragsObjects?: true
  /** Works on the selection: only such a tool gets it back when a design's tab comes to the front. */
  readonly usesSelection?: true
  /** How many selected objects have their properties beside the canvas; none unless told. */
  readonly properties?: 'one' | 'several'
  /** Settings in the properties that open when it is taken up. */
  readonly opens?: 'corners'
  /** Stays in the hand when another design comes to the front; the others give way to Select. */
  readonly staysAcrossDesigns?: true
}
