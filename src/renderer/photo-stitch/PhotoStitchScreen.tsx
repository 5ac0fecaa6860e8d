import { useMemo, useState } from 'react'
import type { ChosenPicture } from '../../bridge/pictures'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { PHOTO_STITCH_DEFAULTS } from '../../shared/photo-stitch/settings'
import { pictureFileName } from '../artwork/trace-svg'
import { useDesignsHold } from '../document/designs-hold'
import { getDesign, useDesign } from '../document/open-designs'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import type { ScreenProps } from '../open-screens'
import { getPreferences } from '../preferences/preferences'
import { useDesignChartId, useThreadCharts } from '../threads/thread-charts'
import { Button, Notice, Screen, Tabs, tipAttributes } from '../ui'
import type { PhotoChoices } from './choices'
import { withFraming } from './choices'
import { Figures } from './Figures'
import styles from './PhotoStitchScreen.module.css'
import { photoRequest } from './photo-request'
import { placePhoto } from './placing/place-photo'
import { PhotoSettings } from './settings/PhotoSettings'
import { sizeInHoop } from './sewn-size'
import { settingsFromRecord } from './stored-settings'
import { ThreadChips } from './threads/ThreadChips'
import { useSewnBorder } from './use-sewn-border'
import { useSewnPhoto } from './use-sewn-photo'
import { PhotoCrop } from './views/PhotoCrop'
import { StitchView } from './views/StitchView'
import viewStyles from './views/views.module.css'

type PhotoStitchScreenProps = ScreenProps['photoStitch'] & { onClose: () => void }

const VIEWS = ['photo', 'stitches', 'map'] as const

/** Sews a photo in rows of thread, or opens a placed one again. */
export function PhotoStitchScreen({ photo, edit, isNewDesign, onClose }: PhotoStitchScreenProps) {
  const { t } = useTranslation()
  useDesignsHold('app.app.photoStitchScreen')
  useHelpContext('photoStitch')
  const hoop = designFrame(useDesign((design) => design))
  const charts = useThreadCharts()
  const designChartId = useDesignChartId()
  const [choices, setChoices] = useState(() => firstChoices(photo, edit, designChartId))
  const [view, setView] = useState<(typeof VIEWS)[number]>('stitches')
  const [refusal, setRefusal] = useState<string | null>(null)
  const [isPlacing, setIsPlacing] = useState(false)

  const chart =
    charts.find(({ id }) => id === choices.chartId) ??
    charts.find(({ id }) => id === designChartId) ??
    charts[0]
  const { result, request, isBusy, error } = useSewnPhoto(
    useMemo(() => photoRequest(choices, photo.imagePath, chart), [choices, photo, chart]),
  )
  const border = useSewnBorder(result, choices)
  const { crop, shape } = choices.settings

  const place = async () => {
    if (!result) return
    setIsPlacing(true)
    const refused = await placePhoto(photo, result, { ...choices, chartId: chart.id }, edit)
    setIsPlacing(false)
    setRefusal(refused)
    if (refused === null) onClose()
  }
  const waiting = !result && !error && t('photoStitch.stitchingPhoto')
  return (
    <Screen
      title={t('photoStitch.title')}
      icon="photoStitch"
      closeTip={t(edit ? 'photoStitch.cancelEditTitle' : 'photoStitch.cancelTitle')}
      onClose={onClose}
      tools={
        <>
          <span className={styles.file} {...tipAttributes({ tip: photo.imagePath })}>
            {edit?.imageName ?? pictureFileName(photo.imagePath)}
          </span>
          <LearnLink id="photoStitch" />
          <span role="status" className={styles.state} data-busy={isBusy || undefined}>
            {isBusy
              ? t('photoStitch.stitching')
              : result && t('photoStitch.ready', { s: (result.timing_ms.total_ms / 1000).toFixed(1) })}
          </span>
        </>
      }
      aside={result && <Figures result={result} />}
      actions={
        <>
          <Button
            size="large"
            tip={t(edit ? 'photoStitch.cancelEditTitle' : 'photoStitch.cancelTitle')}
            onClick={onClose}
          >
            {t('photoStitch.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            tip={t(
              edit
                ? 'photoStitch.createEditTitle'
                : isNewDesign
                  ? 'photoStitch.createNewTitle'
                  : 'photoStitch.createTitle',
            )}
            disabled={!result?.blocks.length || isBusy || !!error || isPlacing}
            onClick={place}
          >
            {t(edit ? 'photoStitch.replace' : 'photoStitch.createDesign')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <div className={styles.middle}>
          {(error || refusal) && <Notice kind="error">{error ?? refusal}</Notice>}
          <Tabs
            label={t('photoStitch.title')}
            tabs={VIEWS.map((id) => ({ id, label: t(`photoStitch.tabs.${id}`) }))}
            value={view}
            onChange={setView}
          >
            {view === 'photo' ? (
              <PhotoCrop
                photo={photo}
                crop={crop}
                isSquare={shape === 'circle'}
                onCrop={(crop) => setChoices(withFraming(choices, photo, { crop }))}
              />
            ) : !result ? (
              <p className={viewStyles.waiting}>{waiting}</p>
            ) : view === 'stitches' ? (
              <StitchView result={result} fabric={choices.fabric} border={border} />
            ) : (
              result.previews?.map && (
                <img className={viewStyles.map} src={result.previews.map} alt={t('photoStitch.mapAlt')} />
              )
            )}
          </Tabs>
          {result && request && (
            <ThreadChips
              result={result}
              style={request.style}
              chart={chart}
              choices={choices}
              onChange={setChoices}
            />
          )}
        </div>
        <PhotoSettings photo={photo} choices={choices} result={result} hoop={hoop} onChange={setChoices} />
      </div>
    </Screen>
  )
}

/** A new photo fills the hoop; one that is opened again is as it was left. */
function firstChoices(
  photo: ChosenPicture,
  edit: ScreenProps['photoStitch']['edit'],
  designChartId: string,
): PhotoChoices {
  if (edit) {
    const { chartId, fabric, excluded } = edit
    return { settings: settingsFromRecord(edit), chartId, fabric, excluded }
  }
  const settings = {
    ...PHOTO_STITCH_DEFAULTS,
    ...sizeInHoop(photo, PHOTO_STITCH_DEFAULTS, designFrame(getDesign())),
  }
  return { settings, chartId: designChartId, fabric: getPreferences().fabricColor, excluded: [] }
}
