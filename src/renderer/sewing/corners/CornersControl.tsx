import { useEffect, useRef, useState } from 'react'
import {
  CORNER_RADIUS_MAX_MM,
  CORNER_RADIUS_MIN_MM,
  CORNER_SHAPES,
  CORNER_STYLES,
  type CornerSettings,
  type CornerShape,
} from '../../../shared/document/settings/corner-settings'
import type { Shape } from '../../../shared/document/shape'
import { columnCornersNote, cornersNote, cornersRefusal } from '../../../shared/outlines/corners/corner-texts'
import { autoHasBand, DEFAULT_CORNER_RADIUS_MM } from '../../../shared/outlines/corners/corners-in-force'
import { stitchGeomKey } from '../../../shared/stitches/stitch-key'
import { useTranslation, withDecimals } from '../../localisation'
import { usePickedCorners } from '../../tools/corners/picking-corners'
import { Button, Row, Segments } from '../../ui'
import { AutoButton } from '../controls/AutoButton'
import { Measure } from '../controls/Measure'
import { Note } from '../controls/Note'
import { useVerdict } from '../controls/use-verdict'
import { CORNER_SHAPE_GLYPHS, CORNER_STYLE_GLYPHS } from './corner-glyphs'
import { autoRadiusMm, type CornerTarget, changeCorners, cornerTarget } from './corner-target'

/** Picked corners add lines to the control: it comes far enough into view for them. */
const ROOM_FOR_NOTES = 100

interface CornersControlProps {
  shapes: readonly Shape[]
  /** Brings the control into view whenever it changes. */
  revealSignal?: number
}

/** How the corners of objects are shaped, and how a band turns them. */
export function CornersControl({ shapes, revealSignal }: CornersControlProps) {
  const eligible = shapes.filter((shape) => !cornersRefusal(shape))
  const picked = usePickedCorners()
  if (!shapes.length) return null
  if (!eligible.length) return <Note>{cornersRefusal(shapes[0])}</Note>
  return <CornerRows target={cornerTarget(eligible, picked)} revealSignal={revealSignal} />
}

function CornerRows({ target, revealSignal }: { target: CornerTarget; revealSignal?: number }) {
  const { t } = useTranslation()
  const [dragged, setDragged] = useState<number | null>(null)
  const { shapes, picked, current, hasBand, isMixed, refusal } = target
  const verdict = useCornerVerdict(shapes)
  const auto = autoRadiusMm(target, verdict.columnHalfMm)
  const place = useRevealed(revealSignal)

  const set = (change: Partial<CornerSettings> | null) => {
    setDragged(null)
    void changeCorners(target, change, t('app.cornersControl.corners'))
  }
  const chooseShape = (shape: CornerShape) => {
    if (shape === current.shape && !isMixed) return
    const followsNothing = shape !== 'sharp' && current.radiusMm === null && !hasBand
    set({ shape, ...(followsNothing && { radiusMm: DEFAULT_CORNER_RADIUS_MM }) })
  }

  const isSharp = current.shape === 'sharp'
  const isAuto = current.radiusMm === null && !isSharp && !isMixed
  const hasBandToTurn = shapes.some(
    ({ type, borderAttributes, appliqueAttributes }) =>
      type === 'satinColumn' || borderAttributes?.enabled || appliqueAttributes?.enabled,
  )
  return (
    <div ref={place} style={{ scrollMarginBottom: ROOM_FOR_NOTES }}>
      {picked.length > 0 && <PickedCorners target={target} onGiveBack={() => set(null)} />}
      <Row label={t('app.cornersControl.cornersOfShape')}>
        <Segments
          wide
          label={t('app.cornersControl.cornerShape')}
          value={isMixed ? null : current.shape}
          onChange={chooseShape}
          options={CORNER_SHAPES.map((value) => ({
            value,
            label: t(`app.cornerShapes.${value}`),
            tip: t(`app.cornerShapes.${value}Tip`),
            picture: CORNER_SHAPE_GLYPHS[value],
            iconOnly: true,
          }))}
        />
      </Row>
      <Measure
        name={t('app.cornersControl.radius')}
        of="mm"
        label={t('app.cornersControl.cornerRadius')}
        title={
          isSharp
            ? t('app.cornersControl.sharpCornerHasNoRadius')
            : t('app.cornersControl.cornerRadiusOutlineBorderFollows')
        }
        value={dragged ?? current.radiusMm ?? auto}
        blank={isMixed && dragged === null}
        min={CORNER_RADIUS_MIN_MM}
        max={CORNER_RADIUS_MAX_MM}
        step={0.1}
        decimals={1}
        disabled={isSharp}
        onPreview={setDragged}
        onCommit={(mm) => set({ radiusMm: Math.round(mm * 10) / 10 })}
        unit={
          <AutoButton
            isOn={isAuto}
            disabled={isSharp || (!hasBand && !isAuto)}
            tip={autoTip(target, auto, t)}
            onChange={(on) => set({ radiusMm: on ? null : auto })}
          />
        }
      />
      <Row
        label={t('app.cornersControl.style')}
        tip={refusal ?? t('app.cornersControl.howSatinZigzagBandBorder')}
      >
        <Segments
          wide
          label={t('app.cornersControl.cornerStyle')}
          value={target.isStyleMixed || refusal ? null : target.style}
          onChange={(style) => (style !== target.style || target.isStyleMixed) && set({ style })}
          options={CORNER_STYLES.map((value) => ({
            value,
            label: t(`app.cornerStyles.${value}`),
            tip: refusal ?? t(`app.cornerStyles.${value}Tip`),
            picture: CORNER_STYLE_GLYPHS[value],
            iconOnly: true,
            disabled: refusal !== null,
          }))}
        />
      </Row>
      {refusal && hasBandToTurn && <Note>{refusal}</Note>}
      <Note>{cornerNote(target, verdict.columnCorners, t)}</Note>
      {verdict.cornerReducedMm !== undefined && (
        <Note kind="warning">
          {t('app.cornersControl.heldTo', { mm: withDecimals(verdict.cornerReducedMm, 1) })}
        </Note>
      )}
    </div>
  )
}

type Translate = ReturnType<typeof useTranslation>['t']

function autoTip({ current, hasBand, shapes }: CornerTarget, auto: number, t: Translate): string {
  if (current.shape === 'sharp') return t('app.cornersControl.sharpCornerHasNoRadius')
  if (!hasBand) {
    const hasSome = shapes.some(autoHasBand)
    return t(`app.cornersControl.${hasSome ? 'autoNeedsBorders' : 'autoFollowsSatinZigzagBorder'}`)
  }
  const isColumn = shapes.every(({ type }) => type === 'satinColumn')
  if (current.radiusMm !== null) return t(`app.cornersControl.${isColumn ? 'backToColumn' : 'backToBorder'}`)
  return t(`app.cornersControl.${isColumn ? 'autoOfColumn' : 'autoOfBorder'}`, { mm: withDecimals(auto, 1) })
}

function cornerNote(
  { shapes, picked, current, isMixed, style }: CornerTarget,
  verdict: string | undefined,
  t: Translate,
): string | null {
  if (isMixed) {
    return picked.length
      ? t('app.cornersControl.pickedCornersDifferChangeSets')
      : t('app.cornersControl.selectedObjectsCornersDifferChange')
  }
  // Corners that can be shaped need a word only until they have a style.
  const isSettled = verdict === 'corners' && style !== null
  const isOne = shapes.length === 1
  return (isOne && !isSettled && columnCornersNote(verdict)) || cornersNote(shapes[0], current)
}

/** Tells whether the picked corners have settings of their own, and takes them away again. */
function PickedCorners({
  target: { picked, own },
  onGiveBack,
}: {
  target: CornerTarget
  onGiveBack: () => void
}) {
  const { t } = useTranslation()
  const { length } = picked
  const text =
    length === 1
      ? own
        ? t('app.cornersControl.cornerHasOwnSetting')
        : t('app.cornersControl.cornerSewsObjectSSetting')
      : own === length
        ? t('app.cornersControl.lengthCornersPickedTheirOwn', { length })
        : t('app.cornersControl.lengthCornersPickedChangeGives', { length })
  return (
    <Note
      action={
        own > 0 && (
          <Button size="small" tip={t('app.cornersControl.givePickedCornersBackObject')} onClick={onGiveBack}>
            {t('app.cornersControl.useObjectS')}
          </Button>
        )
      }
    >
      {text}
    </Note>
  )
}

/** The engine is asked only where its answer says something: for a column, and for a radius that was set. */
function useCornerVerdict(shapes: readonly Shape[]) {
  const [shape] = shapes
  const { corners } = shape
  const hasRadius = corners && corners.shape !== 'sharp' && corners.radiusMm !== null
  const isAsked = shapes.length === 1 && (shape.type === 'satinColumn' || hasRadius)
  const verdict = useVerdict(isAsked ? shape : null)
  // The width stays the same until the column's outline changes: no need to lose it with every other setting.
  const width = useRef<{ outline: string; halfMm: number | undefined }>({ outline: '', halfMm: undefined })
  const outline = stitchGeomKey(shape) + shape.id
  if (verdict) width.current = { outline, halfMm: verdict.columnHalfMm }
  const columnHalfMm = width.current.outline === outline ? width.current.halfMm : undefined
  return { ...verdict, columnHalfMm: isAsked ? columnHalfMm : undefined }
}

function useRevealed(signal: number | undefined) {
  const place = useRef<HTMLDivElement>(null)
  const seen = useRef(signal)
  useEffect(() => {
    if (seen.current === signal) return
    seen.current = signal
    const frame = requestAnimationFrame(() =>
      place.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' }),
    )
    return () => cancelAnimationFrame(frame)
  }, [signal])
  return place
}
