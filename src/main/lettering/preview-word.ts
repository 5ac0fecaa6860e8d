// The letters of a word that is being typed. While one preview is made, only the newest of those that wait is of use.
import type { PreviewShape, TextPreview, TextRefusal } from '../../bridge/lettering'
import type { NewText } from '../../shared/lettering/text-request'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import type { CommandBus } from '../document/command-bus'
import { buildWord } from './build-word'
import { newWordId } from './edit-word'

interface Waiting {
  text: NewText
  bus: CommandBus
  answer(preview: TextPreview | TextRefusal): void
}

let waiting: Waiting | null = null
let isBusy = false

export const previewWord = (bus: CommandBus, text: NewText): Promise<TextPreview | TextRefusal> =>
  new Promise((answer) => {
    waiting?.answer({ ok: false, error: '' })
    waiting = { text, bus, answer }
    if (!isBusy) void work()
  })

async function work() {
  isBusy = true
  while (waiting) {
    const { text, bus, answer } = waiting
    waiting = null
    answer(await preview(bus, text).catch((error) => ({ ok: false, error: String(error) })))
  }
  isBusy = false
}

async function preview(bus: CommandBus, { centerInHoop, provenance, ...settings }: NewText) {
  const built = await buildWord(newWordId(), settings, centerInHoop ? frameCentre(bus.getState()) : undefined)
  if (!built.ok) return built
  const shapes = built.shapes.map(
    ({ points, holes, type }): PreviewShape => ({
      points,
      ...(holes && { holes }),
      ...(type === 'runningPattern' && { open: true }),
    }),
  )
  return { ok: true as const, shapes, carets: built.carets }
}
