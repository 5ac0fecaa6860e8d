/*
 * Shows the sewn size, outline and edge of a photo and turns each change into new choices for
 * onChange. The width and the outline go through withFraming together with the photo, since the
 * height depends on both. Fitting to the hoop takes a finished width and height from sizeInHoop,
 * and the edge has no bearing on the size, so these two go through withSettings. The warning is
 * worked out from the current settings at each render, so it needs no state.
 */
import { PHOTO_EDGES, PHOTO_SHAPES, PHOTO_STITCH_RANGES } from '../../../shared/photo-stitch/settings'
import { useTranslation } from '../../localisation'
import { Button, NumberField, Segments } from '../../ui'
import { withFraming, withSettings } from '../choices'
import { isLargerThanHoop, sizeInHoop } from '../sewn-size'
import type { PhotoSettingsProps } from './PhotoSettings'
import styles from './PhotoSettings.module.css'

/**
 * Looked up by the values of PHOTO_EDGES, so an edge that is added there needs its texts here.
 */
const EDGES = {
  straight: { label: 'edgeStraight' },
  feathered: { label: 'edgeFeathered', tip: 'edgeFeatheredTitle' },
}

/** How large the photo is sewn, and within what outline. */
export function SizeRows({ photo, choices, hoop, onChange }: PhotoSettingsProps) {
  const { t } = useTranslation()
  const { settings } = choices
  // The handlers below have parameters of the same names, which hide these: withFraming gets the
  // width just entered, not the one shown so far.
  const { widthMm, heightMm, shape, edge } = settings
  return (
    <>
      <div className={styles.size}>
        <NumberField
          showLabel
          label={t('photoStitch.widthLetter')}
          unit="mm"
          value={widthMm}
          {...PHOTO_STITCH_RANGES.sizeMm}
          step={0.5}
          decimals={1}
          onCommit={(widthMm) => onChange(withFraming(choices, photo, { widthMm }))}
        />
        ×
        <NumberField
          showLabel
          disabled
          label={t('photoStitch.heightLetter')}
          tip={t('photoStitch.heightFollows')}
          unit="mm"
          value={heightMm}
          decimals={1}
          onCommit={() => {}}
        />
        <Button
          tip={t('photoStitch.fitHoopTitle')}
          onClick={() => onChange(withSettings(choices, sizeInHoop(photo, settings, hoop)))}
        >
          {t('photoStitch.fitHoop')}
        </Button>
      </div>
      {isLargerThanHoop(settings, hoop) && (
        <p className={styles.warning}>{t('photoStitch.largerThanHoop', { w: hoop.width, h: hoop.height })}</p>
      )}
      <Segments
        wide
        label={t('photoStitch.shape')}
        options={PHOTO_SHAPES.map((value) => ({ value, label: t(`photoStitch.shapes.${value}`) }))}
        value={shape}
        onChange={(shape) => onChange(withFraming(choices, photo, { shape }))}
      />
      <Segments
        wide
        label={t('photoStitch.edge')}
        options={PHOTO_EDGES.map((value) => {
          // The annotation gives both entries an optional tip. For a straight edge it is
          // undefined, and no text is looked up.
          const { label, tip }: { label: string; tip?: string } = EDGES[value]
          return { value, label: t(`photoStitch.${label}`), tip: tip && t(`photoStitch.${tip}`) }
        })}
        value={edge}
        onChange={(edge) => onChange(withSettings(choices, { edge }))}
      />
    </>
  )
}
