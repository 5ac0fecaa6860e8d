/** A text for when something could not be drawn: the lookup itself may be what failed, so that English stands ready. */
export function inAnyCase(say: () => string, english: string): string {
  try {
    return say()
  } catch {
    return english
  }
}
