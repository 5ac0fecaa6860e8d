/*
 * Switches between the photo with its crop, the sewn stitches and the map of threads. The photo
 * can be cropped without any result; the other two show a line of text until one exists, which
 * stays empty if none is coming. A new crop goes through withFraming with the photo, because the
 * sewn size depends on it, and reaches the owner as new choices.
 */
import { useState } from 'react'
import type { ChosenPicture } from '../../../bridge/pictures'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { useTranslation } from '../../localisation'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { Tabs } from '../../ui'
import { type PhotoChoices, withFraming } from '../choices'
import { PhotoCrop } from './PhotoCrop'
import { StitchView } from './StitchView'
import styles from './views.module.css'

interface PhotoViewsProps {
  photo: ChosenPicture
  choices: PhotoChoices
  result: PhotoStitchResult | null
  border: SewnObject | null
  /** There will be a result. */
  isComing: boolean
  onChange: (choices: PhotoChoices) => void
}

/**
 * These ids also form the keys of the tab texts, so a new view needs a text under
 * photoStitch.tabs.
 */
const VIEWS = ['photo', 'stitches', 'map'] as const

/** The photo and what is used of it, its stitches, or which thread sews each spot. */
export function PhotoViews({ photo, choices, result, border, isComing, onChange }: PhotoViewsProps) {
  const { t } = useTranslation()
  const [view, setView] = useState<(typeof VIEWS)[number]>('stitches')
  const { crop, shape } = choices.settings
  // A result can come without a map. The map tab then shows the text about the mono style in place
  // of an image.
  const map = result?.previews?.map
  return (
    <Tabs
      label={t('photoStitch.title')}
      tabs={VIEWS.map((id) => ({ id, label: t(`photoStitch.tabs.${id}`) }))}
      value={view}
      onChange={setView}
    >
      {view === 'photo' && (
        <PhotoCrop
          photo={photo}
          crop={crop}
          isSquare={shape === 'circle'}
          onCrop={(crop) => onChange(withFraming(choices, photo, { crop }))}
        />
      )}
      {view !== 'photo' && !result && (
        <p className={styles.waiting}>{isComing && t('photoStitch.stitchingPhoto')}</p>
      )}
      {view === 'stitches' && result && (
        <StitchView result={result} fabric={choices.fabric} border={border} />
      )}
      {view === 'map' && map && <img className={styles.map} src={map} alt={t('photoStitch.mapAlt')} />}
      {view === 'map' && result && !map && (
        <p className={styles.waiting}>{t('photoStitch.styles.monoBlurb')}</p>
      )}
    </Tabs>
  )
}
