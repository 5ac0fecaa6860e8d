import { useEffect, useState } from 'react'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Size } from '../../../shared/geometry/size'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { onTabSwitch, useDesign } from '../../document/open-designs'
import { RichText, useTranslation, withDecimals } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { Button, Dialog, TextField, Toggle } from '../../ui'
import { numberText, readNumber, roundTo } from '../../ui/fields/number-text'
import {
  formatSize,
  fromMm,
  inchText,
  toMm,
  UNIT_DECIMALS,
  UNIT_STEP,
  UNIT_SUFFIX,
} from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import styles from './ResizeDialog.module.css'
import { resizeTo } from './resize-design'
import { scaleTo, withSide } from './sizes'

/** A scale this near to 1 changes nothing. */
const NONE = 1e-4

interface ResizeDialogProps {
  /** Without ids, the whole design is resized. */
  shapeIds?: readonly string[]
  onClose: () => void
}

/** Gives objects, or the whole design, an exact size. */
export function ResizeDialog({ shapeIds, onClose }: ResizeDialogProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  useEffect(() => onTabSwitch(onClose), [onClose])

  const targets = shapeIds ? shapesNamed(shapes, shapeIds) : shapes
  const box = shapesBox(targets)
  const count = objectCount(targets)
  const title = !shapeIds
    ? t('app.resizeDialog.resizeDesign')
    : count === 1
      ? t('app.resizeDialog.resizeObject')
      : t('app.resizeDialog.resizeLengthObjects', { length: count })
  if (box) {
    const current = { width: boxWidth(box) / UNITS_PER_MM, height: boxHeight(box) / UNITS_PER_MM }
    const hasImported = targets.some(({ manualStitches }) => manualStitches)
    return <SizeDialog {...{ title, current, hasImported, shapeIds, onClose }} />
  }
  return (
    <Dialog
      closesOnPressOutside
      icon="resize"
      title={title}
      width={400}
      onClose={onClose}
      actions={
        <Button size="large" onClick={onClose}>
          {t('app.uiToolPanel.cancel')}
        </Button>
      }
    >
      {shapeIds
        ? t('app.resizeDialog.nothingResizeSelectionEmpty')
        : t('app.resizeDialog.nothingResizeDesignEmpty')}
    </Dialog>
  )
}

interface SizeDialogProps extends ResizeDialogProps {
  title: string
  /** In millimetres. */
  current: Size
  /** Stitches of a machine file, which are never made anew. */
  hasImported: boolean
}

function SizeDialog({ title, current, hasImported, shapeIds, onClose }: SizeDialogProps) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const rounded = (length: number) => roundTo(length, UNIT_DECIMALS[unit])
  const inUnit = (mm: number) => rounded(fromMm(mm, unit))
  const shown: Size = { width: inUnit(current.width), height: inUnit(current.height) }
  const [size, setSize] = useState(shown)
  const [isLocked, setLocked] = useState(true)
  const isFree = !!shapeIds && !isLocked

  // The fields show rounded lengths: as long as they are left alone, nothing is scaled.
  const isAsShown = size.width === shown.width && size.height === shown.height
  const wanted = { width: toMm(size.width, unit), height: toMm(size.height, unit) }
  const scale = scaleTo(current, isAsShown ? current : wanted, isFree)
  const isWhole = size.width > 0 && size.height > 0
  const changes = Math.abs(scale.x - 1) > NONE || Math.abs(scale.y - 1) > NONE
  const canApply = isWhole && changes
  const apply = () => {
    if (!canApply) return
    resizeTo(wanted, isFree, shapeIds)
    onClose()
  }

  const field = (side: keyof Size, label: string) => (
    <SideField
      label={label}
      value={size[side]}
      isFirst={side === 'width'}
      onEnter={apply}
      onChange={(typed) =>
        setSize(typed > 0 ? withSide(size, side, typed, current, isFree, rounded) : { ...size, [side]: 0 })
      }
    />
  )
  const percent = (factor: number) => withDecimals(factor * 100, 1)
  const hints = [
    !shapeIds && t('app.resizeDialog.aspectRatioLocked'),
    isFree
      ? t('app.resizeDialog.newScaleRoundRound2', { round: percent(scale.x), round2: percent(scale.y) })
      : t('app.resizeDialog.newScaleRound', { round: percent(scale.x) }),
    t(`app.resizeDialog.${hasImported ? 'densityOfImported' : 'densityPreserved'}`),
  ]
  return (
    <Dialog
      closesOnPressOutside
      icon="resize"
      title={title}
      width={400}
      onClose={onClose}
      actions={
        <>
          <Button size="large" onClick={onClose}>
            {t('app.uiToolPanel.cancel')}
          </Button>
          <Button size="large" look="primary" disabled={!canApply} onClick={apply}>
            {t('app.resizeDialog.apply')}
          </Button>
        </>
      }
    >
      <p>
        <RichText
          textKey="app.resizeDialog.currentSize"
          values={{ size: formatSize(current.width, current.height, unit) }}
          components={[<b key="size" />]}
        />
        {unit !== 'in' && ` (${inchText(Math.max(current.width, current.height))})`}
      </p>
      <div className={styles.size}>
        {field('width', t('app.textTab.width'))}
        <span>×</span>
        {field('height', t('app.resizeDialog.height'))}
        <span>{UNIT_SUFFIX[unit]}</span>
      </div>
      {shapeIds && (
        <Toggle
          label={t('app.transformPanelInactive.lockAspectRatio')}
          tip={t('app.transformPanelInactive.wHScaleTogether')}
          checked={isLocked}
          onChange={setLocked}
        />
      )}
      <p className={styles.hint}>{hints.filter(Boolean).join(' ')}</p>
    </Dialog>
  )
}

interface SideFieldProps {
  label: string
  /** In the user's unit; 0 is shown as nothing. */
  value: number
  onChange: (value: number) => void
  onEnter: () => void
  /** Has the focus when the dialog opens. */
  isFirst: boolean
}

/** A length that counts with every key, so that the other side and the scale can be watched while it is typed. */
function SideField({ label, value, onChange, onEnter, isFirst }: SideFieldProps) {
  const unit = useUnitSystem()
  const [edit, setEdit] = useState<string | null>(null)
  const step = (direction: number) => {
    setEdit(null)
    onChange(Math.max(UNIT_STEP[unit], value + direction * UNIT_STEP[unit]))
  }
  return (
    <TextField
      data-first-focus={isFirst || undefined}
      label={label}
      inputMode="decimal"
      value={edit ?? (value > 0 ? numberText(value, UNIT_DECIMALS[unit]) : '')}
      onChange={(text) => {
        setEdit(text)
        onChange(readNumber(text, undefined, unit) ?? 0)
      }}
      onFocus={(event) => event.target.select()}
      onBlur={() => setEdit(null)}
      onKeyDown={(event) => {
        if (event.key === 'Enter') onEnter()
        if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return
        event.preventDefault()
        step(event.key === 'ArrowUp' ? 1 : -1)
      }}
    />
  )
}
