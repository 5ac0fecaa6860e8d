import { useState } from 'react'
import { isBorderObject, type Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { pinnedThread } from '../../../shared/document/thread-info'
import { sameHex } from '../../../shared/threads/colour'
import { colourObjects } from '../../document/edit-objects'
import { useTranslation } from '../../localisation'
import { ThreadPicker } from '../../threads/ThreadPicker'
import { useDesignChartId } from '../../threads/thread-charts'
import { AttrGroup, Button, ColourInput, Row } from '../../ui'
import { useColourPicking } from '../controls/use-colour-picking'
import styles from './ThreadGroup.module.css'

/** The thread of one object. */
export function ThreadGroup({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  const label = isBorderObject(shape)
    ? t('app.sewAttributePanel.borderColour')
    : isRegionShape(shape.type)
      ? t('app.sewAttributePanel.fillColour')
      : t('app.multiSewAttributePanel.colour')
  return (
    <AttrGroup title={t('app.sewAttributePanel.thread')}>
      <ThreadColourRow shapes={[shape]} label={label} tip={t('app.sewAttributePanel.objectSThreadColour')} />
    </AttrGroup>
  )
}

interface ColourRowProps {
  shapes: readonly Shape[]
  label: string
  tip: string
}

/** Any colour, or a thread of the design's chart. */
export function ThreadColourRow({ shapes, label, tip }: ColourRowProps) {
  const { t } = useTranslation()
  const chartId = useDesignChartId()
  const [anchor, setAnchor] = useState<Element | null>(null)
  const shapeIds = shapes.map(({ id }) => id)
  const colours = shapes.map(({ color }) => color)
  const picking = useColourPicking(shapeIds, colours)
  const [{ thread: first, color }] = shapes
  const isShared = shapes.every(
    ({ thread }) => thread?.chart === first?.chart && thread?.code === first?.code,
  )
  const thread = isShared && first && sameHex(first.rgb, color) ? first : null
  return (
    <Row stacked label={label}>
      <ColourInput
        ref={picking.ref}
        label={label}
        tip={tip}
        value={picking.color}
        colours={picking.color === color ? colours : undefined}
        onPick={picking.pick}
      />
      <Button
        wide
        opens
        className={styles.thread}
        aria-label={[
          ...(thread ? [t('app.nextThreadPicker.codeName', thread)] : []),
          t('app.nextThreadPicker.findThreadCodeName'),
        ].join(', ')}
        tip={thread ? t('app.sewAttributePanel.nameCode', thread) : undefined}
        onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}
      >
        {thread ? (
          <>
            <b>{thread.code}</b> {thread.name !== thread.code && thread.name}
          </>
        ) : (
          '—'
        )}
      </Button>
      {anchor && (
        <ThreadPicker
          label={label}
          anchor={anchor}
          chartId={chartId}
          current={thread}
          onClose={() => setAnchor(null)}
          onPick={(picked) => {
            setAnchor(null)
            void colourObjects(shapes, { color: picked.hex, thread: pinnedThread(picked) })
          }}
        />
      )}
    </Row>
  )
}
