// Lettering that is being made. Its letters come from the engine, which may be at other work for minutes: nobody has to wait
// that long to undo what was typed, and a file that is written meanwhile is known to lack it.
import type { TextAnswer } from '../../bridge/lettering'
import type { DesignDocument } from '../../shared/document/design-document'
import type { CommandBus } from '../document/command-bus'
import { inTurn } from '../document/in-turn'

interface WordToCome {
  /** Null for a new one. */
  readonly textId: string | null
  /** Undefined when something else about the word changes. */
  readonly wording: string | undefined
  /** As it was when the user had typed, with all that was typed before. */
  design: DesignDocument
  /** Why the design couldn't take it, once that is known. */
  refusal?: string
  takeBack(): void
}

const toCome = new WeakMap<CommandBus, readonly WordToCome[]>()

export const wordsToCome = (bus: CommandBus): readonly WordToCome[] => toCome.get(bus) ?? []

/** Takes back the last one of these, unless it is there already or the design has a newer step. Answers whether it did. */
export function takeBackWord(bus: CommandBus, words: readonly WordToCome[]): boolean {
  const left = wordsToCome(bus)
  const last = words.findLast((word) => left.includes(word) && word.design === bus.getState())
  last?.takeBack()
  return last !== undefined
}

/**
 * `make` puts the word into the design, unless `isWanted` answers false by then. For the window, a word that was taken back is one
 * that is done.
 */
export async function wordInTurn(
  bus: CommandBus,
  turn: string,
  { textId, wording }: Pick<WordToCome, 'textId' | 'wording'>,
  make: (isWanted: () => boolean, put: CommandBus['dispatch']) => Promise<TextAnswer>,
): Promise<TextAnswer> {
  let isWanted = true
  let tell = (_: TextAnswer) => {}
  const takenBack = new Promise<TextAnswer>((resolve) => {
    tell = resolve
  })
  const end = () =>
    toCome.set(
      bus,
      wordsToCome(bus).filter((other) => other !== word),
    )
  const word: WordToCome = {
    textId,
    wording,
    design: bus.getState(),
    takeBack() {
      isWanted = false
      end()
      tell({ ok: true, textId: textId ?? '', belowMinHeight: false, missingChars: [] })
    },
  }
  const put = (command: unknown) => {
    const before = bus.getState()
    const result = bus.dispatch(command)
    // What was typed after it is still the newest.
    const words = wordsToCome(bus)
    for (const later of words.slice(words.indexOf(word) + 1))
      if (later.design === before) later.design = bus.getState()
    return result
  }
  toCome.set(bus, [...wordsToCome(bus), word])
  try {
    const answer = await inTurn(bus, turn, () =>
      Promise.race([takenBack, isWanted ? make(() => isWanted, put) : takenBack]),
    )
    if (!answer.ok) word.refusal = answer.error
    return answer
  } finally {
    end()
  }
}
