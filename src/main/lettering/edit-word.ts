// Puts lettering into a design, and rebuilds what is there.
import type { TextAnswer } from '../../bridge/lettering'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { TextObject } from '../../shared/document/text-object'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import type { NewText, TextChanges, TextSettings } from '../../shared/lettering/text-request'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import type { CommandBus } from '../document/command-bus'
import { queued } from '../document/queued-work'
import { type BuiltWord, buildWord } from './build-word'
import { withLetterColours } from './letter-colours'
import { placeKept } from './place-kept'
import { failure } from './plan-lines'
import { sizeOf } from './scaled-size'

export const wordOf = (bus: CommandBus, id: string): TextObject | undefined =>
  bus.getState().textObjects.find((word) => word.id === id)

let lastTime = 0

/** "text-" and the time in milliseconds; words that are made within one stay apart. */
export function newWordId(): string {
  lastTime = Math.max(lastTime + 1, Date.now())
  return `text-${lastTime}`
}

export const addWord = (bus: CommandBus, text: NewText, undoGroup?: string): Promise<TextAnswer> =>
  queued(bus, 'words', async () => {
    const { centerInHoop, provenance, ...settings } = text
    const centre = centerInHoop ? frameCentre(bus.getState()) : undefined
    const built = await buildWord(newWordId(), settings, centre)
    if (!built.ok) return built
    const payload = { ...built.word, shapes: built.shapes, provenance }
    const result = bus.dispatch({ type: 'AddText', payload, undoGroup })
    return result.ok ? builtAnswer(built) : result
  })

/** Builds the lettering with the changes, as often as its record changes meanwhile: a word that was moved stays there. */
export const editWord = (
  bus: CommandBus,
  id: string,
  changes: TextChanges,
  undoGroup?: string,
): Promise<TextAnswer> =>
  queued(bus, 'words', async () => {
    for (;;) {
      const word = wordOf(bus, id)
      if (!word) return failure('wordGone')
      const letters = bus.getState().shapes.filter(({ textGroupId }) => textGroupId === id)
      const rebuilt = await buildWord(id, wordChanged(word, changes))
      const built = rebuilt.ok ? await placeKept(rebuilt, { word, letters }) : rebuilt
      if (!sameRecord(wordOf(bus, id), word)) continue
      if (!built.ok) return built
      const shapes =
        changes.color === undefined ? withLetterColours(built, word, bus.getState().shapes) : built.shapes
      const result = bus.dispatch({ type: 'EditText', payload: { ...built.word, shapes }, undoGroup })
      return result.ok ? builtAnswer(built) : result
    }
  })

/**
 * Lettering that is taken off its line stands where the line begins. Another font brings its own style. With a height of its own,
 * a word that was scaled has its proportions back.
 */
function wordChanged(word: TextObject, changes: TextChanges): TextSettings {
  const start = changes.path === null && word.path?.points[0]
  return {
    ...word,
    ...(changes.fontPath !== undefined && { fontStyle: undefined }),
    ...((changes.heightMm !== undefined || changes.widthPct !== undefined) && {
      widthPct: word.scaledFrom ? sizeOf(word.scaledFrom).widthPct : word.widthPct,
      scaledFrom: undefined,
    }),
    ...(start && { position: { x: start.x * UNITS_PER_MM, y: start.y * UNITS_PER_MM } }),
    ...(Object.fromEntries(
      Object.entries(changes).map(([field, value]) => [field, value ?? undefined]),
    ) as Partial<TextSettings>),
  }
}

export const builtAnswer = ({
  word,
  belowMinHeight,
  arcOverrunDeg,
  pathOverrunMm,
}: BuiltWord): TextAnswer => ({
  ok: true,
  textId: word.id,
  belowMinHeight,
  missingChars: word.missingChars ?? [],
  arcOverrunDeg,
  pathOverrunMm,
})
