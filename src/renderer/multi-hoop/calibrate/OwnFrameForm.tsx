import { useState } from 'react'
import type { MultiPositionSpec } from '../../../shared/document/multi-hoop-layout'
import { OWN_FRAME_NAME_MAX_CHARS } from '../../frames/frame-library'
import { positionsProblem } from '../../frames/positions-frames'
import { useTranslation } from '../../localisation'
import { Button, Notice, NumberField, Row, Select, TextField, Toggle } from '../../ui'
import styles from './calibrate.module.css'

/** Three positions of 100 × 100 mm in a frame of 100 × 172 mm. */
const FIRST_WISH: MultiPositionSpec = {
  field: { width: 100, height: 100 },
  count: 3,
  axis: 'vertical',
  stepMm: 36,
}

interface OwnFrameFormProps {
  onSave: (name: string, positions: MultiPositionSpec) => void
  onClose: () => void
}

/** A frame with several positions that no list has. */
export function OwnFrameForm({ onSave, onClose }: OwnFrameFormProps) {
  const { t } = useTranslation()
  const [name, setName] = useState('')
  const [wish, setWish] = useState(FIRST_WISH)
  const change = (changes: Partial<MultiPositionSpec>) => setWish({ ...wish, ...changes })
  const problem = positionsProblem(wish)

  const number = (
    field: 'width' | 'height' | 'positions' | 'step',
    value: number,
    onCommit: (value: number) => void,
  ) => (
    <Row label={t(`multiHoop.own.${field}`)} tip={t(`multiHoop.own.${field}Title`)}>
      <NumberField
        live
        label={t(`multiHoop.own.${field}`)}
        tip={t(`multiHoop.own.${field}Title`)}
        min={0}
        step={field === 'step' ? 0.5 : 1}
        decimals={field === 'positions' ? 0 : 1}
        unit={field === 'positions' ? undefined : 'mm'}
        value={value || null}
        onCommit={onCommit}
        // What can't be read counts as none, and is told like any other wrong size.
        onUnread={() => onCommit(0)}
      />
    </Row>
  )
  return (
    <fieldset className={styles.form} aria-label={t('multiHoop.ownFrameLabel')}>
      <Row label={t('multiHoop.name')}>
        <TextField
          data-first-focus
          label={t('multiHoop.name')}
          placeholder={t('multiHoop.optional')}
          maxLength={OWN_FRAME_NAME_MAX_CHARS}
          value={name}
          onChange={setName}
        />
      </Row>
      {number('width', wish.field.width, (width) => change({ field: { ...wish.field, width } }))}
      {number('height', wish.field.height, (height) => change({ field: { ...wish.field, height } }))}
      {number('positions', wish.count, (count) => change({ count }))}
      {number('step', wish.stepMm, (stepMm) => change({ stepMm }))}
      <Row label={t('multiHoop.positionsGo')}>
        <Select
          wide
          label={t('multiHoop.positionsGo')}
          options={[
            { value: 'vertical' as const, label: t('multiHoop.topToBottom') },
            { value: 'horizontal' as const, label: t('multiHoop.leftToRight') },
          ]}
          value={wish.axis}
          onChange={(axis) => change({ axis })}
        />
      </Row>
      <Toggle
        row
        label={t('multiHoop.rotatingCheck')}
        tip={t('multiHoop.rotatingCheckTitle')}
        checked={!!wish.rotating}
        onChange={(rotating) => change({ rotating: rotating || undefined })}
      />
      {problem && <Notice kind="warning">{problem}</Notice>}
      <div className={styles.buttons}>
        <Button onClick={onClose}>{t('multiHoop.cancel')}</Button>
        <Button
          look="primary"
          tip={t('multiHoop.saveOwnTitle')}
          disabled={!!problem}
          onClick={() => onSave(name, wish)}
        >
          {t('multiHoop.saveOwn')}
        </Button>
      </div>
    </fieldset>
  )
}
