// What the user is still typing, and the design doesn't have yet. It belongs to the design as soon as that is saved,
// exported or closed, or an edit is to be undone.

import { unlessLate } from './late-letters'

type HandIn = () => Promise<unknown>

const inHand = new Set<HandIn>()

/** `handIn` sends what there is, and resolves when the design has it. Answers the function that ends the asking. */
export function holdEdits(handIn: HandIn): () => void {
  const own = () => handIn()
  inHand.add(own)
  return () => inHand.delete(own)
}

/** Lettering that the engine keeps waiting comes to the design later. */
export const handInEdits = (): Promise<unknown> =>
  Promise.all([...inHand].map((handIn) => unlessLate(handIn())))
