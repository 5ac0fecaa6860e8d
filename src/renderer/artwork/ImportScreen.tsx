import { useMemo, useRef, useState } from 'react'
import type { ChosenPicture } from '../../bridge/pictures'
import type { ColorStyle } from '../../shared/tracing/traced/colour-styles'
import { droppedPath, droppedPaths } from '../../shared/tracing/traced/dropped-paths'
import { tracedShapesBox } from '../../shared/tracing/traced/placement'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'
import { appBridge } from '../bridge'
import { useDesignsHold } from '../document/designs-hold'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import { Button, Notice, Screen, ScreenSubtitle } from '../ui'
import { AwaitingScreen, useAwaitedPicture } from './awaited-picture'
import { ColourRail } from './colours/ColourRail'
import { digitizePicture, placePicture } from './digitize-picture'
import styles from './ImportScreen.module.css'
import {
  beginSession,
  changeSession,
  changeStyle,
  endSession,
  type ImportSession,
  isAsChosen,
  pictureBox,
  useSession,
} from './import-session'
import { SettingsRail } from './settings/SettingsRail'
import { traceFigures } from './trace-figures'
import { pictureFileName } from './trace-svg'
import { useSizeFollowsPaths } from './use-size-follows-paths'
import { useTrace } from './use-trace'
import { type ImportNotice, useVectorExport } from './use-vector-export'
import { VersionsPanel } from './versions/VersionsPanel'
import { versionsObstacle } from './versions/versions-obstacle'
import { generateVersions, useVersionsRun } from './versions/versions-run'
import { PicturePane } from './views/PicturePane'

const HEAD = { icon: 'magicWand', framed: true } as const

/** Makes objects of a picture's colours. */
export function ImportScreen({ imagePath, onClose }: { imagePath: string; onClose: () => void }) {
  const { t } = useTranslation()
  useDesignsHold('app.app.theImportScreen')
  useHelpContext('import')
  const picture = useAwaitedPicture(() => appBridge.readChosenPicture(imagePath, 'digitize'), onClose)
  if (picture) return <ReadPicture picture={picture} onClose={onClose} />
  const fileName = pictureFileName(imagePath)
  return (
    <AwaitingScreen
      {...HEAD}
      title={t('app.importScreen.vectorizeImage')}
      fileName={fileName}
      onClose={onClose}
    />
  )
}

function ReadPicture({ picture, onClose }: { picture: ChosenPicture; onClose: () => void }) {
  // Before anything is drawn, so that no other picture is seen.
  useState(() => beginSession(picture))
  const session = useSession()
  return session && <OpenSession session={session} onClose={onClose} />
}

const NO_PATHS: readonly TracedRegion[] = []

function OpenSession({ session, onClose }: { session: ImportSession; onClose: () => void }) {
  const { t } = useTranslation()
  const { picture, segmentation, colorStyles, droppedPaths: marks } = session
  const [isDigitizing, setIsDigitizing] = useState(false)
  const [isStopping, setIsStopping] = useState(false)
  const room = useRef<HTMLDivElement>(null)
  const work = useRef({ stop: new AbortController(), ended: Promise.resolve() })
  const [failed, setFailed] = useState<{ text: string; session: ImportSession } | null>(null)
  // What is set up otherwise by now may succeed.
  const failure = failed && isAsChosen(session, failed.session) ? failed.text : null
  const versions = useVersionsRun()
  const isGenerating = versions !== null && versions.phase !== 'done'
  const isBusy = isDigitizing || session.isSegmenting || isGenerating
  const trace = useTrace(session)
  const dropped = useMemo(() => droppedPaths(trace.paths ?? [], marks), [trace.paths, marks])
  const sewn = useMemo(
    () => trace.paths?.filter((path) => !dropped.has(path)) ?? NO_PATHS,
    [trace.paths, dropped],
  )
  const sewnBox = useMemo(() => tracedShapesBox(sewn), [sewn])
  const figures = useMemo(() => traceFigures(sewn, colorStyles), [sewn, colorStyles])
  const box = sewnBox ?? pictureBox(session)
  useSizeFollowsPaths(session, sewnBox, isBusy)
  const excluded = useMemo(
    () => new Set(Object.keys(colorStyles).filter((hex) => colorStyles[hex] === 'ignore')),
    [colorStyles],
  )
  const exported = useVectorExport(session, sewn, box)

  /** How each colour was sewn before it was left out. */
  const before = useRef(new Map<string, ColorStyle>())
  const toggleColour = (hex: string) => {
    if (isBusy) return
    if (excluded.has(hex)) return changeStyle(hex, before.current.get(hex) ?? 'fill')
    before.current.set(hex, colorStyles[hex] ?? 'fill')
    changeStyle(hex, 'ignore')
  }
  const togglePath = (path: TracedRegion) => {
    if (isBusy) return
    const others = marks.filter((mark) => !droppedPaths(trace.paths ?? [], [mark]).has(path))
    changeSession({ droppedPaths: dropped.has(path) ? others : [...marks, droppedPath(path)] })
  }

  const leaveBy = (change: (session: ImportSession, signal: AbortSignal) => Promise<void>) => {
    const stop = new AbortController()
    const run = async () => {
      try {
        await change(session, stop.signal)
        if (stop.signal.aborted) return
        endSession()
        onClose()
      } catch (error) {
        if (stop.signal.aborted) return
        console.error('[AutoDigitize] failed:', error)
        setFailed({ text: plainMessage(error), session })
        setIsDigitizing(false)
      }
    }
    setFailed(null)
    setIsDigitizing(true)
    work.current = { stop, ended: run() }
  }
  const digitize = () => {
    const unread = room.current?.querySelector<HTMLInputElement>('[aria-invalid]')
    if (!unread) return leaveBy(digitizePicture)
    unread.focus()
    setFailed({ text: t('app.actionPanel.enterNumber'), session })
  }
  /** Whatever it is at is stopped first. */
  const leave = async () => {
    if (isGenerating || isStopping) return
    setIsStopping(true)
    work.current.stop.abort()
    await work.current.ended
    onClose()
  }
  const cancel = async () => {
    await leave()
    endSession()
  }
  const obstacle = versionsObstacle(session, trace.isTracing, isBusy)
  const notices: readonly ImportNotice[] = [
    ...(trace.error
      ? [{ kind: 'error' as const, text: t('app.importScreen.tracePreviewFailed', { reason: trace.error }) }]
      : []),
    ...(failure && failure !== trace.error ? [{ kind: 'error' as const, text: failure }] : []),
    ...(exported.note ? [exported.note] : []),
  ]
  return (
    <Screen
      {...HEAD}
      follows
      title={t('app.importScreen.vectorizeImage')}
      closeTip={t('app.importScreen.closeScreenKeepSessionLater')}
      onClose={leave}
      tools={
        <>
          <ScreenSubtitle tip={picture.imagePath}>
            {segmentation &&
              t('app.importScreen.imgwImgHPx', {
                imgW: segmentation.image_width,
                imgH: segmentation.image_height,
              })}{' '}
            {pictureFileName(picture.imagePath)}
          </ScreenSubtitle>
          <LearnLink id="import" />
        </>
      }
      actions={
        <>
          <Button
            size="large"
            tip={t('app.importScreen.saveTracedPathsAsSVG')}
            disabled={isBusy || !sewn.length}
            onClick={exported.save}
          >
            {t('app.importScreen.exportVector')}
          </Button>
          <Button
            size="large"
            tip={t('app.importScreen.donTTraceAnythingPlaces')}
            disabled={isBusy}
            onClick={() => leaveBy(placePicture)}
          >
            {t('app.importScreen.skipVectorizing')}
          </Button>
          <Button
            size="large"
            tip={t(obstacle ?? 'app.importScreen.digitizeSeveralVariationsImageBackground')}
            disabled={obstacle !== null}
            onClick={generateVersions}
          >
            {t(isGenerating ? 'app.importScreen.generating' : 'app.autoTunePanel.generateVersions')}
          </Button>
          <Button size="large" disabled={isGenerating || isStopping} onClick={cancel}>
            {t(isStopping ? 'app.batchScreen.stopping' : 'app.uiToolPanel.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            tip={t('app.importScreen.createEmbroideryObjectsPathsShown')}
            disabled={isBusy || !segmentation?.colors.length}
            onClick={digitize}
          >
            {t(isDigitizing ? 'app.importScreen.digitizing' : 'app.importScreen.autoDigitize')}
          </Button>
        </>
      }
    >
      <div ref={room} className={styles.room}>
        <SettingsRail
          session={session}
          box={box}
          paths={sewn}
          figures={figures}
          leftOut={trace.leftOut.length}
          isTooFine={trace.isTooFine}
          dropped={dropped.size}
          isTracing={trace.isTracing}
          isBusy={isBusy}
        />
        <PicturePane
          session={session}
          trace={trace}
          dropped={dropped}
          excluded={excluded}
          isDigitizing={isDigitizing}
          onColour={toggleColour}
          onPath={togglePath}
        />
        <ColourRail
          session={session}
          paths={sewn}
          enclosed={[...trace.enclosed].flatMap(([path, hex]) => (dropped.has(path) ? [] : hex))}
          isTracing={trace.isTracing}
          isBusy={isBusy}
          onToggle={toggleColour}
        />
        <div className={styles.notices}>
          {notices.map(({ kind, text }) => (
            <Notice key={text} floating kind={kind}>
              {text}
            </Notice>
          ))}
        </div>
      </div>
      {versions && <VersionsPanel run={versions} onPlaced={onClose} />}
    </Screen>
  )
}
