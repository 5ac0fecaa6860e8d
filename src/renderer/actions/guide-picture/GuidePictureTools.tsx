import { useState } from 'react'
import { useStore } from 'zustand'
import type { GuideImage } from '../../../shared/document/guide-image'
import { edit } from '../../document/edits'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { getUiZoom } from '../../theme/ui-zoom'
import { Button, IconButton, loadedLater, SliderField, tipAttributes } from '../../ui'
import { canvasInsets } from '../../view/canvas-view'
import styles from './GuidePictureTools.module.css'
import { useOpacity } from './opacity'

const GuidePicturePlace = loadedLater(() => import('./GuidePicturePlace'), 'GuidePicturePlace')

const change = (guideImage: Partial<GuideImage>) =>
  void edit({ type: 'SetGuideImage', payload: { guideImage } })

const remove = () => void edit({ type: 'SetSourceImage', payload: { imageData: null } })

/** What is done with the picture that the user draws after. */
export function GuidePictureTools({ guide }: { guide: GuideImage }) {
  const { t } = useTranslation()
  const insets = useStore(canvasInsets)
  const opacity = useOpacity(guide)
  const [anchor, setAnchor] = useState<Element | null>(null)
  const { visible, onTop = false, locked = false } = guide

  /** Beside the rulers and whatever else lies along the edge. */
  const clearOf = (inset: number, least: number) => Math.max(least, inset / getUiZoom() + 8)
  return (
    <div className={styles.canvas}>
      <div
        className={styles.bar}
        style={{ left: clearOf(insets.left, 32), bottom: clearOf(insets.bottom, 12) }}
        role="toolbar"
        aria-label={t('app.backdropBar.imageCanvas')}
        data-popup-side="above"
      >
        <span
          className={styles.name}
          {...tipAttributes({ tip: t('app.backdropBar.imageCanvasDigitizeOverHand') })}
        >
          <Icon name="picture" />
          <span>{t('app.backdropBar.image')}</span>
        </span>
        <IconButton
          icon={visible ? 'eye' : 'eyeClosed'}
          label={t(visible ? 'app.backdropBar.hideTheImage' : 'app.backdropBar.showTheImage')}
          pressed={visible}
          onClick={() => change({ visible: !visible })}
        />
        {/* biome-ignore lint/a11y/noStaticElementInteractions: it only hears of what is done with the slider */}
        <div
          className={styles.opacity}
          onPointerDownCapture={opacity.begin}
          onFocus={opacity.begin}
          onBlur={opacity.end}
        >
          <span {...tipAttributes({ tip: t('app.backdropBar.imageOpacity') })}>
            {t('app.backdropBar.opacity')}
          </span>
          <SliderField
            label={t('app.backdropBar.imageOpacity')}
            value={opacity.percent}
            min={5}
            max={100}
            step={1}
            decimals={0}
            onPreview={opacity.set}
            onCommit={opacity.set}
            after="%"
          />
        </div>
        <Button
          icon="imageOnTop"
          look="quiet"
          aria-pressed={onTop}
          className={onTop ? styles.on : undefined}
          tip={t(onTop ? 'app.backdropBar.imageTopDrawnOverYour' : 'app.backdropBar.imageTopOFFImageUnder')}
          onClick={() => change(onTop ? { onTop: false } : { onTop: true, visible: true })}
        >
          {t('app.backdropBar.onTop')}
        </Button>
        <IconButton
          icon="imageSettings"
          label={t('app.backdropBar.sizePlace')}
          tip={t(
            locked
              ? 'app.backdropBar.sizePlaceLockedFinishedSize'
              : 'app.backdropBar.sizePlaceTypeFinishedSize',
          )}
          className={anchor ? styles.on : undefined}
          aria-haspopup="dialog"
          aria-expanded={!!anchor}
          onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}
        />
        <IconButton
          icon="close"
          label={t('app.backdropBar.removeImageDesign')}
          tip={t('app.backdropBar.removeImageDesignUndoBrings')}
          onClick={remove}
        />
        {anchor && <GuidePicturePlace guide={guide} anchor={anchor} onClose={() => setAnchor(null)} />}
      </div>
    </div>
  )
}
