import { unlessLong } from '../document/in-turn'

/** The engine is at other work, for nobody knows how long. */
export class LettersLate extends Error {}

/** For a command that other commands wait behind. One word is built in a fraction of a second. */
export async function unlessLate<T>(letters: Promise<T>): Promise<T> {
  const built = await unlessLong(letters.then((value) => ({ value })))
  if (!built) throw new LettersLate()
  return built.value
}
