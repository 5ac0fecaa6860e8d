import { useState } from 'react'
import type { SewEnds } from '../../../shared/connectors/sewn-block'
import type { Shape } from '../../../shared/document/shape'
import { pointDistance } from '../../../shared/geometry/point'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { useSewnEnds } from '../../canvas/sewing-marks/sewn-ends'
import { edit } from '../../document/edits'
import { useTranslation } from '../../localisation'
import { AttrGroup, IconButton, Row } from '../../ui'
import { Note } from '../controls/Note'
import styles from './SewingPathGroup.module.css'

/** Where sewing enters and leaves an object. */
export function SewingPathGroup({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const chooser = shape.textGroupId ? 'chosenWithLettering' : 'chosenPathToolsAutoPath'
  const refusal = isSewnAsLaid(shape) ? 'sewnInOwnOrder' : !shape.closed && 'setClosedObjectsLineSews'
  return (
    <AttrGroup
      title={t('app.sewAttributePanel.sewingPath')}
      unavailable={refusal ? t(`app.sewAttributePanel.${refusal}`) : undefined}
    >
      <EndRow shape={shape} end="entryPointIndex" />
      <EndRow shape={shape} end="exitPointIndex" />
      <Note>
        {`${t('app.sewAttributePanel.threadEntersLeaves')}${
          shape.autoEnds ? ` ${t(`app.sewAttributePanel.${chooser}`)}` : ''
        }`}
      </Note>
    </AttrGroup>
  )
}

const ENDS = {
  entryPointIndex: { label: 'entry', reset: 'resetEntryFirstVertex' },
  exitPointIndex: { label: 'exit', reset: 'resetExitLastVertex' },
} as const

/** The vertex that the user chose, else the one nearest to where the needle really comes or leaves. */
function shownVertex(shape: Shape, end: keyof typeof ENDS, sewn?: SewEnds): number {
  const { points, [end]: own } = shape
  if (own !== undefined && own < points.length) return own
  if (!sewn) return end === 'entryPointIndex' ? 0 : points.length - 1
  const distances = points.map((point) => pointDistance(point, sewn[ENDS[end].label]))
  return distances.indexOf(Math.min(...distances))
}

function EndRow({ shape, end }: { shape: Shape; end: keyof typeof ENDS }) {
  const { t } = useTranslation()
  const { length } = shape.points
  const own = shape[end]
  const shown = shownVertex(shape, end, useSewnEnds()(shape))
  /** Its vertex is read aloud while it is stepped through, and not whenever another object is selected. */
  const [steppedId, setSteppedId] = useState<string | null>(null)
  const set = (index: number | null) => {
    setSteppedId(shape.id)
    return edit({ type: 'SetEntryExit', payload: { shapeId: shape.id, [end]: index } })
  }
  return (
    <Row isGroup label={t(`app.sewAttributePanel.${ENDS[end].label}`)}>
      <IconButton
        icon="chevronLeft"
        size="small"
        label={t('app.sewAttributePanel.previousVertex')}
        onClick={() => set((shown - 1 + length) % length)}
      />
      <span className={styles.vertex} aria-live={steppedId === shape.id ? 'polite' : 'off'}>
        {t('app.sewAttributePanel.nodeNumber', { number: shown + 1 })}
        {own === undefined && <small> {t('app.sewAttributePanel.auto2')}</small>}
      </span>
      <IconButton
        icon="chevronRight"
        size="small"
        label={t('app.sewAttributePanel.nextVertex')}
        onClick={() => set((shown + 1) % length)}
      />
      <IconButton
        icon="again"
        size="small"
        disabled={own === undefined}
        label={t(`app.sewAttributePanel.${ENDS[end].reset}`)}
        onClick={() => set(null)}
      />
    </Row>
  )
}
