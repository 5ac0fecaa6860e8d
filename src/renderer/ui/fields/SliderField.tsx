import { type ReactNode, use, useRef, useState } from 'react'
import { useTranslation } from '../../localisation'
import { classes } from '../classes'
import { RowUnit } from '../Group'
import { leaveField } from '../layers/lost-focus'
import { tipAttributes, withReason } from '../tip'
import { fitNumber, numberText, readNumber, roundTo } from './number-text'
import { meantValue } from './round-values'
import { Slider } from './Slider'
import styles from './SliderField.module.css'
import { usePressElsewhere } from './use-press-elsewhere'

interface SliderFieldProps {
  /** The accessible name; the visible label stands in the row around the field. */
  label: string
  value: number
  min: number
  max: number
  step: number
  decimals?: number
  /** The value at which a full turn starts again, such as 360. */
  wrapAt?: number
  /** Every movement: show it, don't store it. */
  onPreview: (value: number) => void
  /** Once, when the slider is let go, a typed value is taken or an arrow key comes up: store it. */
  onCommit: (value: number) => void
  onDragStart?: () => void
  title?: string
  /** A warning look of the value, with the reason in `title`. */
  tone?: 'warning' | 'danger'
  /** Stands after the number box. */
  after?: ReactNode
  disabled?: boolean
  /** Several things with different values: the box is empty, and any value that is set counts. */
  blank?: boolean
}

const THUMB_PX = 14

/** A slider with a box for the exact value. `value` has to follow `onPreview`. */
export function SliderField(props: SliderFieldProps) {
  const { label, value, min, max, step, decimals = 2, disabled, blank, title, tone } = props
  const { t } = useTranslation()
  const rowUnit = use(RowUnit)
  const unit = rowUnit ?? (typeof props.after === 'string' ? props.after : undefined)
  const withUnit = (text: string) => (unit ? `${text} ${unit}` : text)
  const [edit, setEdit] = useState<string | null>(null)
  const [unread, setUnread] = useState<string | null>(null)
  const dragging = useRef(false)
  const hasMoved = useRef(false)
  const pending = useRef<number | null>(null)
  const leaving = useRef(false)
  const box = useRef<HTMLInputElement>(null)
  /** How far the slider can be dragged, in pixels. */
  const track = useRef(0)

  const valuesDiffer = blank && !disabled
  const shown = blank ? '' : numberText(value, decimals)
  const tip = valuesDiffer ? withReason(title ?? label, t('app.sliderField.valuesDiffer')) : title

  const fitted = (typed: number) => fitNumber(typed, props)
  const meant = (dragged: number) => fitted(roundTo(meantValue(dragged, max - min, step, track.current), 6))

  const moveByKey = (moved: number) => {
    props.onPreview(moved)
    pending.current = moved
  }
  const commitPending = () => {
    const moved = pending.current
    pending.current = null
    if (moved !== null) props.onCommit(moved)
  }

  const commitEdit = () => {
    const typed = edit === null ? null : readNumber(edit, decimals, unit)
    // It stays to be mended: the form would be done with the old value.
    if (edit !== null && typed === null && box.current?.form) return setUnread(edit)
    setEdit(null)
    if (typed === null) return
    const next = fitted(typed)
    if (!blank && Math.abs(next - value) <= 1e-9) return
    pending.current = null
    props.onPreview(next)
    props.onCommit(next)
  }

  /** Answers whether the focus stays. It does in a form: the panel is done or closed by the same press. */
  const leave = (key: string): boolean => {
    if (box.current!.form) return true
    leaving.current = true
    const stays = leaveField(box.current!, key)
    leaving.current = false
    return stays
  }
  const takeTyped = () => {
    commitEdit()
    commitPending()
  }
  usePressElsewhere(box, edit !== null, takeTyped)

  const stepBox = (direction: number) => {
    const from = readNumber(edit ?? '', decimals, unit) ?? value
    const next = fitted(roundTo(from + direction * step, 6))
    setEdit(null)
    moveByKey(next)
  }

  return (
    <div className={classes(styles.field, tone && styles[tone])} data-slider-field>
      <Slider
        label={label}
        tip={tip}
        min={min}
        max={max}
        step={step}
        value={value}
        blank={blank}
        disabled={disabled}
        valueText={valuesDiffer ? t('app.sliderField.valuesDiffer') : withUnit(numberText(value, decimals))}
        onMove={(moved) => {
          hasMoved.current = true
          if (dragging.current) props.onPreview(meant(moved))
          else moveByKey(moved)
        }}
        onPointerDown={(event) => {
          event.currentTarget.setPointerCapture(event.pointerId)
          track.current = event.currentTarget.clientWidth - THUMB_PX
          dragging.current = true
          hasMoved.current = false
          pending.current = null
          props.onDragStart?.()
        }}
        onLostPointerCapture={(event) => {
          dragging.current = false
          // The slider itself holds the nearest of its steps.
          props.onCommit(hasMoved.current ? meant(event.currentTarget.valueAsNumber) : value)
        }}
        onKeyUp={commitPending}
        onBlur={commitPending}
      />
      <span
        className={styles.box}
        {...tipAttributes({
          tip: disabled
            ? title
            : tip
              ? t('app.sliderField.titleTypeValueEnterApplies', { title: tip.replace(/\.$/, '') })
              : t('app.sliderField.typeValueEnterApplies'),
        })}
      >
        <input
          ref={box}
          type="text"
          inputMode="decimal"
          aria-label={t('app.sliderField.labelValue', { label })}
          aria-description={unit}
          aria-invalid={(edit !== null && edit === unread) || undefined}
          disabled={disabled}
          placeholder={valuesDiffer ? '—' : undefined}
          value={edit ?? shown}
          data-unedited={edit === null || undefined}
          onFocus={(event) => event.target.select()}
          onChange={({ target }) => setEdit(target.value === shown ? null : target.value)}
          onKeyDown={(event) => {
            if (event.key === 'Enter') {
              commitEdit()
              leave(event.key)
            } else if (event.key === 'Escape') {
              // The next one is for what lies around the field.
              if (!leave(event.key) || edit !== null) event.stopPropagation()
              pending.current = null
              setEdit(null)
            } else if (event.key === 'ArrowUp' || event.key === 'ArrowDown') {
              event.preventDefault()
              stepBox(event.key === 'ArrowUp' ? 1 : -1)
            }
          }}
          onKeyUp={(event) => event.key.startsWith('Arrow') && commitPending()}
          onBlur={() => leaving.current || takeTyped()}
        />
      </span>
      {props.after}
    </div>
  )
}
