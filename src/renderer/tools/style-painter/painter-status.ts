import { useStore } from 'zustand'
import { objectNames } from '../../../shared/document/edits/object-names'
import { useDesign } from '../../document/open-designs'
import { useTextMemo, useTranslation } from '../../localisation'
import { useTool } from '../../tool-kit/armed-tool'
import { stylePainter } from './paint-style'

interface PainterStatus {
  readonly text: string
  /** The last click painted nothing. */
  readonly isError: boolean
}

/** Whose style is being painted, or what to click for it, or why the last click painted nothing. */
export function usePainterStatus(): PainterStatus | null {
  const { t } = useTranslation()
  const isPainting = useTool() === 'stylePainter'
  const { sourceId, error } = useStore(stylePainter)
  const shapes = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const source = useTextMemo(
    () => sourceId && objectNames(shapes, textObjects).get(sourceId),
    [sourceId, shapes, textObjects],
  )
  if (!isPainting) return null
  const text = error ?? (source ? t('app.ribbon.styleOf', { name: source }) : t('app.ribbon.pickStyle'))
  return { text, isError: error !== null }
}
