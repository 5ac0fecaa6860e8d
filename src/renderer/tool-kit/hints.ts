import type { Shape } from '../../shared/document/shape'
import { type TextValues, t } from '../localisation'
import type { Draft } from './draft'

/** What the hints of a tool go by. */
export interface HintSituation {
  readonly draft: Draft | null
  /** Why the last click did nothing, or what came of the last work: goes before everything else. */
  readonly note: string | null
  /** How many objects are selected. */
  readonly selected: number
  /** The object that the draft is about. */
  readonly shape: Shape | null
  /** Tells what a right click goes over to. */
  readonly swap: string | null
}

/** What the tool asks for next, and the keys that it understands. A line that doesn't apply is left out. */
export type Hints = (situation: HintSituation) => readonly (string | false | null)[]

export const hint = (key: string, values?: TextValues): string => t(`dockHints.${key}`, values)

export const toolHints = (hints: Hints | null | undefined, situation: HintSituation): string[] =>
  (hints?.(situation) ?? []).filter((line): line is string => !!line)
