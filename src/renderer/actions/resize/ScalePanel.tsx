import { useState } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { openScreen } from '../../open-screens'
import { shapesBox } from '../../stage/objects/boxes'
import { Button, NumberField, Row } from '../../ui'
import { formatSizeCompact } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { scaleSelection } from '../arrange/arrange'
import { ActionPanel, type PanelProps, Summary } from '../panel/ActionPanel'
import { resizeDesign } from './resize-design'
import styles from './ScalePanel.module.css'

/** The percentage stays while the panel is closed, until it is applied. */
const percentage = createStore<{ percent: number }>(() => ({ percent: 100 }))
const setPercent = (percent: number) => percentage.setState({ percent })

/** Scales the selected objects, or the whole design, by a percentage. */
export function ScalePanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const { percent } = useStore(percentage)
  /** The field holds something else than a percentage, such as a length. */
  const [isUnread, setUnread] = useState(false)
  const selection = useSelection()
  const shapes = useDesign((design) => design.shapes)
  const scope = selection.length ? shapesNamed(shapes, selection) : shapes
  const box = shapesBox(scope)

  const apply = () => {
    if (selection.length) scaleSelection(percent / 100)
    else resizeDesign(percent / 100)
    setPercent(100)
  }
  const summary = () => {
    if (isUnread) return t('app.resizeDialog.enterPercentage')
    if (!box) return t('app.ribbonValuePanel.nothingScaleDesignEmpty')
    const size = (factor: number) =>
      formatSizeCompact(
        (boxWidth(box) * factor) / UNITS_PER_MM,
        (boxHeight(box) * factor) / UNITS_PER_MM,
        unit,
      )
    const sizes = { now: size(1), percent, scaled: size(percent / 100) }
    return selection.length
      ? t('app.ribbonValuePanel.selectionSize', { count: objectCount(scope), ...sizes })
      : t('app.ribbonValuePanel.designSize', sizes)
  }
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.ribbonValuePanel.scaleResize')}
      blurb={t('app.ribbonValuePanel.scaleBlurb')}
    >
      <div className={styles.scale}>
        <Row label={t('app.ribbonValuePanel.scaleTo')}>
          <NumberField
            live
            label={t('app.ribbonValuePanel.scaleTo')}
            unit="%"
            value={isUnread ? null : percent}
            invalid={isUnread}
            min={1}
            max={10_000}
            decimals={0}
            onCommit={(percent) => {
              setUnread(false)
              setPercent(percent)
            }}
            onUnread={() => setUnread(true)}
          />
          <Button type="submit" look="primary" disabled={isUnread || percent === 100 || !box} onClick={apply}>
            {t('app.ribbonValuePanel.apply')}
          </Button>
        </Row>
      </div>
      <Summary>{summary()}</Summary>
      <Button
        wide
        icon="resize"
        className={styles.exact}
        disabled={!box}
        onClick={() => {
          onClose()
          openScreen('resize', selection.length ? { shapeIds: selection } : {})
        }}
      >
        {t(`app.ribbonValuePanel.resizeExactly.${unit}`)}
      </Button>
    </ActionPanel>
  )
}
