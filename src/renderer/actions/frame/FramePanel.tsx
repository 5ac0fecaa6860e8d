import { useState } from 'react'
import { HOOP_SHAPES, type HoopShape, type HoopSize } from '../../../shared/document/hoop-size'
import { FRAME_SIDE_MAX_MM, FRAME_SIDE_MIN_MM } from '../../../shared/preferences/new-design-frame'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Button, LengthField, Row, Segments, TextField } from '../../ui'
import { ActionPanel, type PanelProps } from '../panel/ActionPanel'
import { chooseFrame } from './choose-frame'
import styles from './FramePanel.module.css'

const KINDS: Readonly<Record<HoopShape, string>> = { rect: 'rectangle', circle: 'round', oval: 'oval' }

/** The outline and the size of the hoop that the design is sewn in. */
export function FramePanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const hoop = useDesign(({ hoopSize }) => hoopSize)
  const [frame, setFrame] = useState<HoopSize>(hoop)
  const { width, height, shape = 'rect', name = '' } = frame
  const isCircle = shape === 'circle'
  const side = { showLabel: true, minMm: FRAME_SIDE_MIN_MM, maxMm: FRAME_SIDE_MAX_MM }

  /** A frame of another size isn't the one that its name says. */
  const resize = (next: Partial<HoopSize>) => setFrame({ width, height, shape, ...next })
  const choose = () => {
    chooseFrame({ width, height, shape, ...(name.trim() && { name: name.trim() }) })
    onClose()
  }
  return (
    <ActionPanel anchor={anchor} onClose={onClose} title={t('framePicker.title')}>
      <Segments
        wide
        label={t('framePicker.customOutline')}
        options={HOOP_SHAPES.map((value) => ({
          value,
          label: t(`framePicker.kind.${KINDS[value]}`),
        }))}
        value={shape}
        onChange={(next) => resize({ shape: next, height: next === 'circle' ? width : height })}
      />
      <div className={styles.size}>
        <LengthField
          {...side}
          label={t(isCircle ? 'framePicker.diameter' : 'framePicker.width')}
          valueMm={width}
          onCommit={(mm) => resize({ width: mm, ...(isCircle && { height: mm }) })}
        />
        {!isCircle && (
          <LengthField
            {...side}
            label={t('framePicker.height')}
            valueMm={height}
            onCommit={(mm) => resize({ height: mm })}
          />
        )}
      </div>
      <Row label={t('framePicker.name')}>
        <TextField
          label={t('framePicker.name')}
          placeholder={t('framePicker.optional')}
          maxLength={60}
          value={name}
          onChange={(typed) => setFrame({ ...frame, name: typed })}
        />
      </Row>
      <footer className={styles.foot}>
        {!isCircle && width !== height && (
          <Button
            icon="rotateR"
            tip={t('framePicker.rotate90')}
            onClick={() => setFrame({ ...frame, width: height, height: width })}
          >
            90°
          </Button>
        )}
        <Button look="primary" onClick={choose}>
          {t('framePicker.use')}
        </Button>
      </footer>
    </ActionPanel>
  )
}
