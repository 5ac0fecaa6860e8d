import { useEffect, useState } from 'react'
import { type GuideImage, traceBackdropPlacement } from '../../../shared/document/guide-image'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { designFrame, frameCentre } from '../../../shared/multi-hoop/design-frame'
import { edit } from '../../document/edits'
import { getDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Button, LengthField, Popover, Toggle } from '../../ui'
import { moveGuidePicture, useGuideMove } from '../../view/guide-move'
import type { PanelProps } from '../panel/ActionPanel'
import styles from './GuidePicturePlace.module.css'
import { withHeight, withWidth } from './placement'

const LEAST_MM = 1

/** The size and place of the picture, typed or dragged. */
export function GuidePicturePlace({ guide, anchor, onClose }: PanelProps & { guide: GuideImage }) {
  const { t } = useTranslation()
  const { isOn: isMoving } = useGuideMove()
  const [keepsAspect, setKeepsAspect] = useState(true)
  const { x, y, width, height, locked = false } = guide

  useEffect(() => () => moveGuidePicture(false), [])
  useEffect(() => {
    if (locked) moveGuidePicture(false)
  }, [locked])

  const place = (guideImage: Partial<GuideImage>) =>
    void edit({ type: 'SetGuideImage', payload: { guideImage } })
  const centre = () => {
    const middle = frameCentre(getDesign())
    place({ x: middle.x - width / 2, y: middle.y - height / 2 })
  }
  const field = (
    label: string,
    tip: string,
    units: number,
    onUnits: (units: number) => void,
    minMm?: number,
  ) => (
    <LengthField
      showLabel
      label={label}
      tip={tip}
      valueMm={units / UNITS_PER_MM}
      minMm={minMm}
      disabled={locked}
      onCommit={(mm) => onUnits(mm * UNITS_PER_MM)}
    />
  )
  return (
    <Popover
      anchor={anchor}
      side="above"
      gap={10}
      label={t('app.backdropPopover.imageSizePlace')}
      stays={isMoving}
      className={styles.popover}
      onClose={onClose}
    >
      <h2>{t('app.backdropPopover.imageSizePlaceCanvas')}</h2>
      <div className={styles.fields}>
        {field('X', t('app.backdropPopover.leftEdgeBackdropFrameS'), x, (to) => place({ x: to }))}
        {field('Y', t('app.backdropPopover.topEdgeBackdropFrameS'), y, (to) => place({ y: to }))}
        {field(
          t('app.transformPanelInactive.widthLetter'),
          t('app.backdropPopover.widthPlacedImage'),
          width,
          (to) => place(withWidth(guide, to, keepsAspect)),
          LEAST_MM,
        )}
        {field(
          t('app.transformPanelInactive.heightLetter'),
          t('app.backdropPopover.heightPlacedImage'),
          height,
          (to) => place(withHeight(guide, to, keepsAspect)),
          LEAST_MM,
        )}
      </div>
      <Toggle
        label={t('app.transformPanelInactive.lockAspectRatio')}
        tip={t('app.backdropPopover.wHChangeTogether')}
        checked={keepsAspect}
        disabled={locked}
        onChange={setKeepsAspect}
      />
      <div className={styles.buttons}>
        <Button
          size="small"
          disabled={locked}
          tip={t('app.backdropPopover.asLargeAsFitsFrame')}
          onClick={() =>
            place(
              traceBackdropPlacement({ width, height }, designFrame(getDesign()), frameCentre(getDesign())),
            )
          }
        >
          {t('app.backdropPopover.fitToFrame')}
        </Button>
        <Button
          size="small"
          disabled={locked}
          tip={t('app.backdropPopover.centreFrameSizeUnchanged')}
          onClick={centre}
        >
          {t('app.backdropPopover.centre')}
        </Button>
        <Button
          size="small"
          look={isMoving ? 'primary' : 'plain'}
          aria-pressed={isMoving}
          disabled={locked}
          tip={t(
            isMoving
              ? 'app.backdropPopover.stopMovingImage'
              : 'app.backdropPopover.dragImageCanvasNothingElse',
          )}
          onClick={() => moveGuidePicture(!isMoving)}
        >
          {t(isMoving ? 'app.backdropPopover.doneMoving' : 'app.backdropPopover.moveOnCanvas')}
        </Button>
      </div>
      <Toggle
        label={t('app.backdropPopover.lockImage')}
        tip={t('app.backdropPopover.lockPositionSizeUntilUnlocked')}
        checked={locked}
        onChange={(on) => place({ locked: on })}
      />
      <p>{t('app.backdropPopover.typeFinishedSize')}</p>
    </Popover>
  )
}
