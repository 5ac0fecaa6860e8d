// The letters of a word that is being typed. While one preview is made, only the newest of those that wait is of use.
import type { PreviewShape, TextPreview, TextRefusal } from '../../bridge/lettering'
import type { NewText } from '../../shared/lettering/text-request'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import { newestOnly } from '../../shared/newest-only'
import type { CommandBus } from '../document/command-bus'
import { buildWord } from './build-word'
import { newWordId } from './edit-word'

interface Wish {
  text: NewText
  bus: CommandBus
  answer(preview: TextPreview | TextRefusal): void
}

/**
 * An error while building becomes an ordinary refusal, so the promise of `previewWord` resolves
 * instead of rejecting. The second function settles a wish that is passed over, as its caller
 * would otherwise wait forever.
 */
const ask = newestOnly<Wish>(
  async ({ text, bus, answer }) =>
    answer(await preview(bus, text).catch((error) => ({ ok: false, error: String(error) }))),
  ({ answer }) => answer({ ok: false, error: '' }),
)

export const previewWord = (bus: CommandBus, text: NewText): Promise<TextPreview | TextRefusal> =>
  new Promise((answer) => ask({ text, bus, answer }))

async function preview(bus: CommandBus, { centerInHoop, provenance, ...settings }: NewText) {
  // `provenance` is taken out above and doesn't reach the word's settings. The frame's centre is
  // read when the preview is made, not when it was asked for.
  const built = await buildWord(newWordId(), settings, centerInHoop ? frameCentre(bus.getState()) : undefined)
  if (!built.ok) return built
  // `holes` and `open` are left out where they don't apply, rather than sent as undefined or
  // false.
  const shapes = built.shapes.map(
    ({ points, holes, type }): PreviewShape => ({
      points,
      ...(holes && { holes }),
      ...(type === 'runningPattern' && { open: true }),
    }),
  )
  return { ok: true as const, shapes, carets: built.carets }
}
