import { useState } from 'react'
import { withShadows } from '../../../shared/document/edits/shadows'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { frameCentre } from '../../../shared/multi-hoop/design-frame'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { Notice, Row, Segments, Select, Toggle } from '../../ui'
import { formatSize, plainLen, UNIT_SUFFIX } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { ActionPanel, ApplyRow, LengthRow, NumberRow, type PanelProps, Summary } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import styles from './ArrayPanel.module.css'
import { type ArraySettings, copiesPlanned, createArray, DEFAULT_ARRAY } from './create-array'
import { gridArrayOffsets, gridCopiesMeet } from './placements'

export function ArrayPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const [settings, setSettings] = useState(DEFAULT_ARRAY)
  const set = (change: Partial<ArraySettings>) => setSettings({ ...settings, ...change })
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.uiToolCopy.arrayTitle')}
      blurb={t('app.uiToolCopy.arrayBlurb')}
    >
      <Segments
        wide
        label={t('app.sewAttributePanel.pattern')}
        options={[
          { value: 'circular', label: t('app.uiToolPanel.circularWreath') },
          { value: 'grid', label: t('app.uiToolPanel.gridStepRepeat') },
        ]}
        value={settings.mode}
        onChange={(mode) => set({ mode })}
      />
      {settings.mode === 'circular' ? (
        <CircleRows settings={settings} set={set} />
      ) : (
        <GridRows settings={settings} set={set} />
      )}
      {settings.mode === 'grid' && <CopiesMeet settings={settings} />}
      <Summary>
        <Plan settings={settings} />
      </Summary>
      <ApplyRow
        cancels
        label={t('app.uiToolCopy.arrayApply')}
        busyLabel={t('app.uiToolPanel.working')}
        isBusy={useIsRunning('layout')}
        disabled={!useSelection().length}
        run={() => createArray(settings)}
        onClose={onClose}
      />
    </ActionPanel>
  )
}

interface RowsProps {
  settings: ArraySettings
  set: (change: Partial<ArraySettings>) => void
}

function CircleRows({ settings, set }: RowsProps) {
  const { t } = useTranslation()
  const { x, y } = frameCentre(useDesign((design) => design))
  const unit = useUnitSystem()
  const [left, top] = [x, y].map((way) => plainLen(way / UNITS_PER_MM, unit))
  const hoopMiddle = t('app.uiToolPanel.hoopCentre', { at: `${left} / ${top} ${UNIT_SUFFIX[unit]}` })
  return (
    <>
      <NumberRow
        label={t('app.uiToolPanel.copiesIncludingOriginal')}
        value={settings.count}
        range={[2, 64, 1]}
        onChange={(count) => set({ count })}
      />
      <NumberRow
        label={t('app.uiToolPanel.totalAngle')}
        unit="°"
        tip={t('app.uiToolPanel.full360SpacesCopiesEvenly')}
        value={settings.spanDeg}
        range={[15, 360, 15]}
        onChange={(spanDeg) => set({ spanDeg })}
      />
      <Row
        stacked
        label={t('app.uiToolPanel.rotateAround')}
        tip={t('app.uiToolPanel.wreathNeedsCentreOutsideMotif')}
      >
        <Select
          wide
          label={t('app.uiToolPanel.rotateAround')}
          options={[
            { value: 'hoop', label: hoopMiddle },
            { value: 'selection', label: t('app.uiToolPanel.selectionCentre') },
          ]}
          value={settings.pivot}
          onChange={(pivot) => set({ pivot })}
        />
      </Row>
      <Toggle
        row
        label={t('app.uiToolPanel.keepCopiesUprightDoNot')}
        checked={settings.keepUpright}
        onChange={(keepUpright) => set({ keepUpright })}
      />
    </>
  )
}

function GridRows({ settings, set }: RowsProps) {
  const { t } = useTranslation()
  return (
    <>
      <NumberRow
        label={t('app.uiToolPanel.rows')}
        value={settings.rows}
        range={[1, 20, 1]}
        onChange={(rows) => set({ rows })}
      />
      <NumberRow
        label={t('app.uiToolPanel.columns')}
        value={settings.columns}
        range={[1, 20, 1]}
        onChange={(columns) => set({ columns })}
      />
      <LengthRow
        label={t('app.uiToolPanel.horizontalSpacing')}
        tip={t('app.uiToolPanel.distanceBetweenLeftEdges')}
        value={settings.spacingXMm}
        range={[1, 400, 1]}
        onChange={(spacingXMm) => set({ spacingXMm })}
      />
      <LengthRow
        label={t('app.uiToolPanel.verticalSpacing')}
        tip={t('app.uiToolPanel.distanceBetweenTopEdges')}
        value={settings.spacingYMm}
        range={[1, 400, 1]}
        onChange={(spacingYMm) => set({ spacingYMm })}
      />
    </>
  )
}

/** How many objects there will be. */
function Plan({ settings }: { settings: ArraySettings }) {
  const { t } = useTranslation()
  const selection = useSelection()
  const selectionCount = useDesign(({ shapes }) => objectCount(shapes, withShadows(shapes, selection)))
  if (!selectionCount) return t('app.uiToolPanel.selectObjectSRepeatFirst')
  const planned = copiesPlanned(settings)
  const copies = t('app.uiToolPanel.newCopies', { count: planned })
  return `${copies} ${t('app.uiToolPanel.newShapes', { count: planned * selectionCount })}`
}

/** Warns of copies that would be sewn on each other, and tells the size that they need room for. */
function CopiesMeet({ settings }: { settings: ArraySettings }) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const selection = useSelection()
  const shapes = useDesign((design) => design.shapes)
  const motif = shapesBox(shapesNamed(shapes, selection))
  const { rows, columns, spacingXMm, spacingYMm } = settings
  if (!motif || !gridCopiesMeet(gridArrayOffsets(rows, columns, spacingXMm, spacingYMm), motif)) return null
  const size = formatSize(boxWidth(motif) / UNITS_PER_MM, boxHeight(motif) / UNITS_PER_MM, unit)
  return (
    <Notice kind="warning" className={styles.warning}>
      {t('app.uiToolCopy.copiesMeet', { size })}
    </Notice>
  )
}
