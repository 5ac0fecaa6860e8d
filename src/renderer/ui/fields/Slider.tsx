/*
 * Wraps a native range input, hands each movement to the caller as a number and gives the style
 * sheet the filled share of the track.
 */
import type { CSSProperties, InputHTMLAttributes } from 'react'
import { tipAttributes } from '../tip'
import styles from './Slider.module.css'

type NativeProps = Omit<
  InputHTMLAttributes<HTMLInputElement>,
  'value' | 'min' | 'max' | 'type' | 'onChange' | 'style' | 'className'
>

interface SliderProps extends NativeProps {
  label: string
  value: number
  min: number
  max: number
  /** Every movement. */
  onMove: (value: number) => void
  tip?: string
  /** What the value means, for who listens. */
  valueText?: string
  /** Shows no value. */
  blank?: boolean
}

/** A slider alone; SliderField adds a box for the exact value. */
export function Slider({ label, value, min, max, onMove, tip, valueText, blank, ...native }: SliderProps) {
  // From 0 to 1: a value of 20 between 10 and 50 gives 10 / 40 = 0.25, and 60 is held at 1. Equal
  // limits give 0 instead of a division by zero.
  const share = max > min && !blank ? (Math.min(max, Math.max(min, value)) - min) / (max - min) : 0
  return (
    <span className={styles.slider} {...tipAttributes({ tip })}>
      <input
        {...native}
        type="range"
        aria-label={label}
        aria-valuetext={valueText}
        min={min}
        max={max}
        value={value}
        data-blank={blank || undefined}
        style={{ '--share': share } as CSSProperties}
        onChange={(event) => onMove(event.target.valueAsNumber)}
      />
    </span>
  )
}
