import type { CommandPayload } from '../shared/document/commands'
import type { MonogramSettings } from '../shared/monogram/settings'
import type { GeneratedStitches } from '../shared/stitches/object-stitches'
import { request } from './operation'

export interface BuiltMonogram {
  readonly ok: true
  /** Puts it into the design as it is. */
  readonly payload: CommandPayload<'PlaceMonogram'>
  /** What is sewn of each of its objects by itself; null for one that can't be sewn. */
  readonly stitches: readonly (GeneratedStitches | null)[]
  readonly widthMm: number
  readonly heightMm: number
  /** Sentences about what had to be left out or made smaller. */
  readonly notes: readonly string[]
}

export type MonogramAnswer = BuiltMonogram | { readonly ok: false; readonly error: string }

export interface ReplacedMonogram {
  readonly groupId: string
  /** Where it was scaled in the design, the new one is as large, not as its settings say. */
  readonly keepsSize: boolean
}

export const monogramOperations = {
  /**
   * Makes the objects of a monogram, and sews them; the design stays as it is. The monogram lies in the middle of the hoop
   * of that design, or where the group lies that it is to replace.
   */
  buildMonogram:
    request<
      (settings: MonogramSettings, tabId: string | null, replaces?: ReplacedMonogram) => MonogramAnswer
    >(),
}
