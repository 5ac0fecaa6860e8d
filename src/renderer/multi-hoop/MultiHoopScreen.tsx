/*
 * Shows how a design is split over several hoopings and puts the layout into the design or takes
 * it off. The input design and the hoop give a layout, the layout and the design give a split, and
 * the split feeds the tabs, canvas, strip, problems and figures. Which hooping is looked at, which
 * parts are drawn and the last refusal are held here. Applying waits until laying out and
 * splitting are both done.
 */
import { useMemo, useState } from 'react'
import type { PreviewPart } from '../../bridge/multi-hoop'
import { boxUnion } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { layoutSummary } from '../../shared/multi-hoop/summary'
import { useDesignsHold } from '../document/designs-hold'
import { useDesign } from '../document/open-designs'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation, withDecimals } from '../localisation'
import type { ScreenProps } from '../open-screens'
import { Button, Notice, Readout, Screen } from '../ui'
import { useOnceReady } from '../ui/use-once-ready'
import { Figures } from './Figures'
import { HoopingTabs } from './HoopingTabs'
import { useLayingOut } from './laying-out/use-laying-out'
import styles from './MultiHoopScreen.module.css'
import { PartsStrip } from './PartsStrip'
import { Problems } from './Problems'
import { noRoomText, outsideText } from './problem-lines'
import { putLayoutIn, takeLayoutOff } from './put-in'
import { Summary } from './Summary'
import { LayoutSettings } from './settings/LayoutSettings'
import { SplitCanvas } from './split-canvas/SplitCanvas'
import { useDesignInput } from './use-design-input'
import { useSplit } from './use-split'

type MultiHoopScreenProps = ScreenProps['multiHoop'] & { onClose: () => void }

/**
 * One shared list, because parts are compared by reference below; a new empty list at each render
 * would never equal the one before.
 */
const NO_PARTS: readonly PreviewPart[] = []

/** Lays a design that is larger than the hoop out over several hoopings. */
export function MultiHoopScreen({ hoop, onClose }: MultiHoopScreenProps) {
  const { t } = useTranslation()
  useHelpContext('multiHoop')
  useDesignsHold('app.app.multiHoopScreen')
  // The whole open design, used for the frame of the hoop and to tell whether it already has a
  // layout. The design that is split comes from useDesignInput instead.
  const shown = useDesign((design) => design)
  const { design, error: unread } = useDesignInput()
  const laying = useLayingOut(hoop, design)
  const { layout } = laying
  const split = useSplit(layout, design)
  const [refusal, setRefusal] = useState<string | null>(null)
  const [chosen, setFocus] = useState<number | null>(null)

  // The tabs, the strip and the figures read the last split, while the canvas is also given the
  // current one, which can be missing.
  const parts = split.last?.parts ?? NO_PARTS
  const [drawn, setDrawn] = useState(NO_PARTS)
  // The canvas reports through onDrawn, which stores the very list it was given. A new split
  // brings another list, so the status says that it is splitting until that one is drawn too. With
  // no parts there is nothing to wait for.
  const isDrawn = drawn === parts || !parts.length
  // A new layout can lose the chosen hooping, and then all are shown. The choice itself is kept,
  // so it holds again if a part with that index comes back.
  const focus = parts.some(({ index }) => index === chosen) ? chosen : null
  const sewnBox = useMemo(() => design && flatPointsBox([design.points]), [design])
  // The places of the hoopings that have a number: if the second of three has none, this is [0,
  // 2]. It stays undefined while there is no box of stitches, which is different from an empty
  // list.
  const sewn = sewnBox
    ? layout?.hoopings.flatMap((_, index) => (split.numberOf(index) ? [index] : []))
    : undefined
  // One message at a time: a refusal comes before a design that couldn't be read, and that before
  // a failed split.
  const error = refusal ?? unread ?? split.error

  // The work answers null when it went through and a text when it was refused. A refusal keeps the
  // screen open with its reason; null also clears an earlier one before closing.
  const finish = async (work: Promise<string | null>) => {
    const refused = await work
    setRefusal(refused)
    if (refused === null) onClose()
  }
  const apply = () => layout && finish(putLayoutIn(layout, sewn, outsideText(split.current?.parts ?? [])))
  // What was set last goes into the design, however soon the button is pressed, and with a word about what it can't sew.
  const isReady = laying.isLaidOut && !split.isBusy
  // Serves a press that comes before the layout and split are ready. When its turn comes, a layout
  // that is too small stops it before apply.
  const onceReady = useOnceReady(isReady, () => laying.tooSmall || apply())

  // The button that removes a layout is there only if the open design has one. It closes the
  // screen through finish, just as applying does, whereas cancelling closes it at once.
  return (
    <Screen
      title={t('multiHoop.title')}
      icon="hoopings"
      onClose={onClose}
      tools={
        <>
          <Summary
            isRead={!!design}
            sewnBox={sewnBox}
            layout={layout && layoutSummary(layout, sewn?.length)}
          />
          <LearnLink id="multiHoop" />
          <span role="status" className={styles.state}>
            {split.isBusy || !isDrawn
              ? t('multiHoop.splitting')
              : split.last && t('multiHoop.ready', { s: withDecimals(split.last.ms / 1000, 1) })}
          </span>
        </>
      }
      aside={split.last && <Figures preview={split.last} />}
      actions={
        <>
          {shown.multiHoop && (
            <Button size="large" tip={t('multiHoop.removeTitle')} onClick={() => finish(takeLayoutOff())}>
              {t('multiHoop.remove')}
            </Button>
          )}
          <Button size="large" tip={t('multiHoop.cancelTitle')} onClick={onClose}>
            {t('multiHoop.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            tip={t('multiHoop.applyTitle')}
            disabled={!layout || !design}
            onClick={() => (isReady ? apply() : onceReady.ask())}
          >
            {t('multiHoop.apply')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <div className={styles.middle}>
          {error && <Notice kind="error">{error}</Notice>}
          <HoopingTabs parts={parts} focus={focus} onFocus={setFocus} />
          <div className={styles.canvas}>
            {layout && (
              <SplitCanvas
                layout={layout}
                parts={parts}
                split={split.current}
                numberOf={split.numberOf}
                focus={focus}
                box={boxUnion([hoopBox({ ...shown, multiHoop: layout }), sewnBox])!}
                onJoinMoved={laying.moveJoin}
                onDrawn={() => setDrawn(parts)}
              />
            )}
            {!layout && !error && (
              <p className={styles.waiting}>{noRoomText(laying) ?? t('multiHoop.reading')}</p>
            )}
            {layout && split.isBusy && <Readout at="topLeft">{t('multiHoop.splittingDesign')}</Readout>}
          </div>
          <PartsStrip
            parts={parts}
            focus={focus}
            onFocus={setFocus}
            nothing={split.last && t(sewnBox ? 'multiHoop.emptyParts' : 'multiHoop.emptyPartsDigitize')}
          />
          <Problems laying={laying} preview={split.last} isEmpty={!!design && !sewnBox} />
        </div>
        <LayoutSettings laying={laying} />
      </div>
    </Screen>
  )
}
