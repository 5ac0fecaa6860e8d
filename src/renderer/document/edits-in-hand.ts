// What the user is still typing, and the design doesn't have yet. It belongs to the design as soon as that is saved,
// exported or closed, or an edit is to be undone.

type HandIn = () => Promise<unknown>

const inHand = new Set<HandIn>()

/** `handIn` sends what there is, or has it take its turn, and resolves when the design has it. Answers the function that ends the asking. */
export function holdEdits(handIn: HandIn): () => void {
  const own = () => handIn()
  inHand.add(own)
  return () => inHand.delete(own)
}

/** Whoever has a turn can't wait for this: what is handed in has a later one. */
export const handInEdits = (): Promise<unknown> => Promise.allSettled([...inHand].map((handIn) => handIn()))
