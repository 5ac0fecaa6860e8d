// Letters by the engine's own functions, in this process.
import { getTextPlan } from '../../sidecar/lettering/get-text-plan'
import { letterShapes } from '../../sidecar/lettering/letter-shapes'
import type { LetterSource } from '../../src/main/monogram/builder'
import { textLayout } from '../../src/shared/lettering/text-layout'

const context = { resourcesFolder: 'resources' }

export const ownLetters: LetterSource = {
  async word(id, settings) {
    const { text, fontPath, faceIndex, heightMm, color } = settings
    const font = { font_path: fontPath, face_index: faceIndex }
    const plan = await getTextPlan({ ...font, text, height_mm: heightMm }, context)
    const { shapes } = textLayout(settings, [plan])
    if (!shapes.length)
      return { ok: false, error: `${fontPath} can't sew "${text}"`, missingChars: [...text] }
    return {
      ok: true,
      word: { ...settings, id },
      shapes: shapes.map((shape, i) => ({ ...shape, id: `${id}-g${i}`, color })),
      carets: [],
      belowMinHeight: false,
    }
  },
  boldLetter: async (request) => letterShapes(request, context),
}
