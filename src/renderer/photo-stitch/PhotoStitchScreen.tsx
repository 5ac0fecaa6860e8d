/*
 * Shows the screen on which a photo is turned into stitches and placed in the design. The outer
 * component waits for the picture; the inner one holds the choices, from which a request, a sewn
 * result and then a joined result with border and figures are derived in turn. Each changed choice
 * goes through one function, which also drops what was asked or refused for the earlier choices.
 * Placing waits until sewing and joining are over, and the screen closes once it succeeds.
 */
import { useMemo, useState } from 'react'
import type { ChosenPicture } from '../../bridge/pictures'
import type { PhotoStitchRecord } from '../../shared/document/placed-records'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { AwaitingScreen, useAwaitedPicture } from '../artwork/awaited-picture'
import { pictureFileName } from '../artwork/trace-svg'
import { useDesignsHold } from '../document/designs-hold'
import { useDesign } from '../document/open-designs'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import type { IconName } from '../icons'
import { useTranslation, withDecimals } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import type { ScreenProps } from '../open-screens'
import { useDesignChartId, useThreadCharts } from '../threads/thread-charts'
import { Button, Notice, Screen, ScreenSubtitle } from '../ui'
import { useOnceReady } from '../ui/use-once-ready'
import type { PhotoChoices } from './choices'
import { Figures } from './Figures'
import { firstChoices } from './first-choices'
import { readPhoto } from './opening'
import styles from './PhotoStitchScreen.module.css'
import { photoRequest } from './photo-request'
import { placePhoto } from './placing/place-photo'
import { PhotoSettings } from './settings/PhotoSettings'
import { ThreadChips } from './threads/ThreadChips'
import { useJoinedPhoto } from './use-joined-photo'
import { useSewnPhoto } from './use-sewn-photo'
import { PhotoViews } from './views/PhotoViews'

type PhotoStitchScreenProps = ScreenProps['photoStitch'] & { onClose: () => void }

/** Sews a photo in rows of thread, or opens a placed one again. */
export function PhotoStitchScreen({ photo, isNewDesign, onClose }: PhotoStitchScreenProps) {
  const { t } = useTranslation()
  useDesignsHold('app.app.photoStitchScreen')
  useHelpContext('photoStitch')
  const picture = useAwaitedPicture(() => readPhoto(photo), onClose)
  // A string is the path of a new photo, and a record is a placed one. From here on, a defined
  // edit is what tells the two apart.
  const edit = typeof photo === 'string' ? undefined : photo
  const fileName = typeof photo === 'string' ? pictureFileName(photo) : photo.imageName
  const screen = { title: t('photoStitch.title'), icon: 'photoStitch', fileName, onClose } as const
  // The inner component mounts once the picture is there. Its first choices are worked out from
  // the picture's size, so it couldn't begin without one.
  if (!picture) return <AwaitingScreen {...screen} />
  return <OpenPhoto {...screen} photo={picture} edit={edit} isNewDesign={isNewDesign} />
}

interface OpenPhotoProps {
  title: string
  icon: IconName
  fileName: string
  photo: ChosenPicture
  /**
   * When set, the first choices come from this record, it is handed on to the placing, and the
   * buttons speak of replacing.
   */
  edit?: PhotoStitchRecord
  /**
   * Here it changes no more than the tip of the main button, and an edit goes before it.
   */
  isNewDesign?: boolean
  onClose: () => void
}

function OpenPhoto({ title, icon, fileName, photo, edit, isNewDesign, onClose }: OpenPhotoProps) {
  const { t } = useTranslation()
  const hoop = designFrame(useDesign((design) => design))
  const charts = useThreadCharts()
  const designChartId = useDesignChartId()
  // The function runs at mounting alone, so a later change of the design's chart doesn't overwrite
  // what the user has chosen.
  const [choices, setChoices] = useState(() => firstChoices(photo, designChartId, edit))
  // A wish to place belongs to the choices it was made for. If it weren't forgotten, the photo
  // could be placed with settings that the user was still changing. onceSewn is declared further
  // down, which works because this function is called from events, after the render has finished.
  const change = (next: PhotoChoices) => {
    onceSewn.forget()
    setRefusal(null)
    setChoices(next)
  }
  const [refusal, setRefusal] = useState<string | null>(null)
  const [isPlacing, setIsPlacing] = useState(false)

  // The chosen chart may be gone from the list while the screen is open; the first one then stands
  // in.
  const chart = charts.find(({ id }) => id === choices.chartId) ?? charts[0]
  // The request is kept between renders until the choices, the photo or the chart change. Without
  // the memo, a mere change of refusal or isPlacing would hand a new request object to the sewing
  // hook.
  const {
    result,
    request,
    isBusy: isSewing,
    error,
    tryAgain,
  } = useSewnPhoto(useMemo(() => photoRequest(choices, photo.copyPath, chart), [choices, photo, chart]))
  const { joined, isJoining } = useJoinedPhoto(result, choices)
  // After an error, joining no longer counts as busy, so the notice can offer another try.
  const isBusy = isSewing || (isJoining && !error)
  // A result without blocks has nothing to place. The button may be pressed earlier than this
  // allows: while a former result is being sewn anew, the wish is taken and place looks at
  // canPlace again when its turn comes.
  const canPlace = !!result?.blocks.length && !error
  const place = async () => {
    if (!canPlace || isPlacing) return
    setIsPlacing(true)
    // Both a refusal and a thrown error end up as text for the notice; null means that the photo
    // was placed.
    const refused = await placePhoto(photo, result, choices, edit).catch(plainMessage)
    setIsPlacing(false)
    setRefusal(refused)
    // After a refusal the screen stays open with the choices as they were, and the next change
    // clears the message.
    if (refused === null) onClose()
  }
  const onceSewn = useOnceReady(!isBusy, place)
  return (
    <Screen
      follows
      title={title}
      icon={icon}
      closeTip={t(edit ? 'photoStitch.cancelEditTitle' : 'photoStitch.cancelTitle')}
      onClose={onClose}
      tools={
        <>
          <ScreenSubtitle tip={photo.imagePath}>{fileName}</ScreenSubtitle>
          <LearnLink id="photoStitch" />
          <span role="status" className={styles.state} data-busy={isBusy || undefined}>
            {isBusy
              ? t('photoStitch.stitching')
              : result && t('photoStitch.ready', { s: withDecimals(result.timing_ms.total_ms / 1000, 1) })}
          </span>
        </>
      }
      aside={joined && <Figures result={joined.result} joined={joined.figures} />}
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
            disabled={!(canPlace || (result && isBusy)) || onceSewn.isWanted || isPlacing}
            onClick={onceSewn.ask}
          >
            {t(edit ? 'photoStitch.replace' : 'photoStitch.createDesign')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <div className={styles.middle}>
          {(error || refusal) && (
            <Notice
              kind="error"
              actions={
                !isBusy && tryAgain && <Button onClick={tryAgain}>{t('app.loadedLater.tryAgain')}</Button>
              }
            >
              {error ?? refusal}
            </Notice>
          )}
          <PhotoViews
            photo={photo}
            choices={choices}
            result={result}
            border={isJoining ? null : (joined?.border ?? null)}
            isComing={!error}
            onChange={change}
          />
          {result && request && (
            <ThreadChips
              result={result}
              style={request.style}
              chart={chart}
              choices={choices}
              onChange={change}
            />
          )}
        </div>
        <PhotoSettings photo={photo} choices={choices} result={result} hoop={hoop} onChange={change} />
      </div>
    </Screen>
  )
}
