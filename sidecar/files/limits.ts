import { EngineError } from '../protocol/engine-error'

/** Refuses a design that has more of something than a format can hold. */
export function atMost(count: number, most: number, things: string, format: string) {
  if (count <= most) return
  const [has, holds] = [count, most].map((value) => value.toLocaleString('en'))
  throw new EngineError(`This design has ${has} ${things}; a ${format} file holds at most ${holds}.`)
}
