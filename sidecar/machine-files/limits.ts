import { EngineError } from '../protocol/engine-error'

type Limit = `tooMany${'Stitches' | 'ColourBlocks' | 'ThreadColours'}`

/** Refuses a design that has more of something than a format can hold. */
export function atMost(has: number, most: number, limit: Limit, format: string) {
  if (has > most) throw new EngineError(limit, { has, most, format })
}
