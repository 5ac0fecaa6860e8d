// What lettering is made of, and what is to be changed about one that is there.
import type { Provenance } from '../document/shape'
import type { TextObject } from '../document/text-object'

/** Everything about a lettering that the user chooses. What its letters come to is found when they are built. */
export type TextSettings = Omit<TextObject, 'id' | 'missingChars' | 'envelopeTouches'>

export interface NewText extends TextSettings {
  /** Moves straight lettering so that its letters stand in the middle of the hoop. */
  readonly centerInHoop?: boolean
  readonly provenance?: Exclude<Provenance, 'auto'>
}

type OptionalKey = {
  [K in keyof TextSettings]-?: undefined extends TextSettings[K] ? K : never
}[keyof TextSettings]

/** Only what is to change. Null takes an optional setting away, such as the arc or the transform. */
export type TextChanges = {
  readonly [K in keyof TextSettings]?: K extends OptionalKey ? TextSettings[K] | null : TextSettings[K]
}
