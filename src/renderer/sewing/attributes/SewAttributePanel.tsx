// How one object is sewn: its thread, its body and border, its corners and holes, and where sewing enters and leaves it.
import { memo } from 'react'
import type { Immutable } from '../../../shared/document/immutable'
import { defaultSewAttributes, type SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType, isRegionShape } from '../../../shared/document/shape-types'
import { isSewnAsLaid } from '../../../shared/sewing/body-kind'
import { editObject } from '../../document/edit-objects'
import { useTranslation } from '../../localisation'
import { AfterStart } from '../../ui'
import { Note } from '../controls/Note'
import { useSettings } from '../controls/use-settings'
import { AppliqueGroup } from './AppliqueGroup'
import { BorderGroup } from './BorderGroup'
import styles from './SewAttributePanel.module.css'
import { SewingPathGroup } from './SewingPathGroup'
import { ShapeGroup } from './ShapeGroup'
import { StitchingGroup } from './StitchingGroup'
import { ThreadGroup } from './ThreadGroup'
import { UnderlayGroup } from './UnderlayGroup'

interface SewAttributePanelProps {
  shape: Shape
  /** The halves of a fill and its border that are two objects. */
  mode?: 'full' | 'body' | 'border'
  /** The border's type is chosen above the panel. */
  hideBorderSewType?: boolean
  /** Brings the corners into view whenever it changes. */
  cornersReveal?: number
}

/** Draw it with the object's id as its key: what is just being changed belongs to that object. */
export function SewAttributePanel({
  shape,
  mode = 'full',
  hideBorderSewType,
  cornersReveal,
}: SewAttributePanelProps) {
  const body = useSettings<Immutable<SewAttributes>>(shape.sewAttributes, (_, change) =>
    editObject(shape, ({ id: shapeId, sewAttributes }) => ({
      type: 'SetSewAttributes',
      payload: { shapeId, sewAttributes: { ...sewAttributes, ...change } },
    })),
  )
  const hasBody = mode !== 'border'
  const hasSettings = !isSewnAsLaid(shape)
  const underlay = hasBody && <UnderlayGroup shape={shape} body={body} />
  const border = mode !== 'body' && <BorderGroup shape={shape} hideType={hideBorderSewType} />
  const applique = hasBody && <AppliqueGroup shape={shape} />
  const isArea = isBlockType(shape.type)
  const hasUnderlay = isRegionShape(shape.type) && shape.sewAttributes.sewType !== 'notSewn'
  return (
    <div className={styles.panel}>
      <ThreadGroup shape={shape} />
      {hasUnderlay && underlay}
      {hasBody && hasSettings && <StitchingGroup shape={shape} body={body} />}
      <AfterStart>
        {isArea && border}
        <ShapeGroup shape={shape} cornersReveal={cornersReveal} />
        {isArea && applique}
        {hasSettings && <SewingPathGroup shape={shape} />}
        {/* What doesn't apply to the object comes last, and says why. */}
        {!hasUnderlay && underlay}
        {!isArea && border}
        {!isArea && applique}
      </AfterStart>
    </div>
  )
}

interface SplitPairAttributePanelProps {
  fill: Shape
  border: Shape
  cornersReveal?: number
}

/** An area and its border that are two objects of one group. */
export function SplitPairAttributePanel({ fill, border, cornersReveal }: SplitPairAttributePanelProps) {
  const { t } = useTranslation()
  return (
    <>
      <Note>{t('app.splitPairAttributePanel.fillBorderTwoLinkedObjects')}</Note>
      <SewAttributePanel key={fill.id} shape={fill} mode="body" cornersReveal={cornersReveal} />
      <SewAttributePanel
        key={border.id}
        shape={border}
        mode="border"
        hideBorderSewType
        cornersReveal={cornersReveal}
      />
    </>
  )
}

/** What the panel shows, greyed, while nothing is selected. */
const NO_SELECTION_SHAPE: Shape = {
  id: '__no-selection__',
  type: 'straightBlock',
  points: [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 100 },
    { x: 0, y: 100 },
  ],
  closed: true,
  color: '#9ca3af',
  sewAttributes: defaultSewAttributes('straightBlock'),
  borderAttributes: null,
  provenance: 'user',
}

/** Nothing in the design changes it. */
export const SewAttributePanelInactive = memo(function SewAttributePanelInactive() {
  const { t } = useTranslation()
  return (
    <>
      <div inert data-unavailable>
        <SewAttributePanel shape={NO_SELECTION_SHAPE} hideBorderSewType />
      </div>
      <Note>{t('app.sewAttributePanel.selectObject')}</Note>
    </>
  )
})
