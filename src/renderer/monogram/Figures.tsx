import type { MonogramAnswer } from '../../bridge/monogram'
import { objectCount } from '../../shared/document/edits/words'
import type { ResolvedMonogram } from '../../shared/monogram/resolved-monogram'
import { LAYOUT_LETTERS } from '../../shared/monogram/template'
import { formatNumber, useTranslation } from '../localisation'
import { ScreenSubtitle } from '../ui'
import { templateLabel } from './gallery/tiles'
import styles from './MonogramScreen.module.css'
import { sewnMonogram } from './sewn-monogram'

interface FiguresProps {
  answer: MonogramAnswer | null
  resolved: ResolvedMonogram
}

function useFigures({ answer }: FiguresProps) {
  const { t } = useTranslation()
  if (!answer?.ok) return null
  const { widthMm, heightMm, payload } = answer
  const stitches = sewnMonogram(answer)!.stitchCount
  const colours = new Set(payload.shapes.map(({ color }) => color.toLowerCase())).size
  return {
    size: `${Math.round(widthMm)} × ${Math.round(heightMm)} mm`,
    objects: t('monogram.objects', { count: objectCount(payload.shapes) }),
    stitches: t('monogram.stitches', { count: stitches, n: formatNumber(stitches) }),
    colours: t('monogram.colours', { count: colours }),
  }
}

/** The monogram in one line. */
export function Summary(props: FiguresProps) {
  const { t } = useTranslation()
  const figures = useFigures(props)
  const { template, initials, letters } = props.resolved
  const sewn = LAYOUT_LETTERS[letters.layout]
    ? t('monogram.letters', { count: initials.length })
    : t('monogram.aName')
  const parts = figures ? [sewn, figures.size, figures.stitches, figures.colours] : []
  return <ScreenSubtitle>{[templateLabel(template.id), ...parts].join(' · ')}</ScreenSubtitle>
}

export function Figures(props: FiguresProps) {
  const figures = useFigures(props)
  return (
    <span className={styles.figures}>
      <strong>{templateLabel(props.resolved.template.id)}</strong>
      <span>{figures?.size ?? '–'}</span>
      <span>{figures?.objects ?? '–'}</span>
      <span>{figures?.stitches ?? '–'}</span>
      <span>{figures?.colours ?? '–'}</span>
    </span>
  )
}
