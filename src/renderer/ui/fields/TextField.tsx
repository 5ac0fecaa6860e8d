/*
 * Wraps the native input and textarea so that callers get the text itself instead of an event.
 * Both are controlled: what is typed goes out through onChange and shows once it comes back as
 * value.
 */
import type { InputHTMLAttributes, ReactNode, Ref, TextareaHTMLAttributes } from 'react'
import { Icon, type IconName } from '../../icons'
import { IconButton } from '../Button'
import { classes } from '../classes'
import { type TipProps, tipAttributes } from '../tip'
import styles from './TextField.module.css'

/**
 * These are left out because the field gives them its own types: size is a name here, not a number
 * of characters.
 */
type NativeProps = Omit<InputHTMLAttributes<HTMLInputElement>, 'onChange' | 'size' | 'title' | 'value'>

interface TextFieldProps extends NativeProps, TipProps {
  /** The accessible name. */
  label: string
  value: string
  onChange: (value: string) => void
  icon?: IconName
  size?: 'small' | 'medium' | 'large'
  /** Shown after the text, such as a unit or a file's extension. */
  after?: ReactNode
  /**
   * Changes the look and aria-invalid only; the text is still reported.
   */
  invalid?: boolean
  /** Offers to empty the field, under this name. */
  clearLabel?: string
  ref?: Ref<HTMLInputElement>
}

/** One line of text. Its keys stay its own, Escape excepted. */
export function TextField({
  label,
  value,
  onChange,
  icon,
  size = 'medium',
  after,
  invalid,
  clearLabel,
  tip,
  keys,
  reason,
  className,
  ...native
}: TextFieldProps) {
  // The native props come after type, spellCheck and autoComplete, so a caller can override those,
  // but before value and onChange, which stay the field's own. The clear button needs both a
  // clearLabel and some text, so it goes away once it has emptied the field.
  return (
    <span
      className={classes(styles.field, styles[size], invalid && styles.invalid, className)}
      {...tipAttributes({ tip, keys, reason: native.disabled ? reason : undefined })}
    >
      {icon && <Icon name={icon} />}
      <input
        type="text"
        spellCheck={false}
        autoComplete="off"
        {...native}
        aria-label={label}
        aria-invalid={invalid || undefined}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      />
      {after && <span className={styles.after}>{after}</span>}
      {clearLabel && value && (
        <IconButton icon="close" size="small" label={clearLabel} keepFocus onClick={() => onChange('')} />
      )}
    </span>
  )
}

type NativeAreaProps = Omit<TextareaHTMLAttributes<HTMLTextAreaElement>, 'onChange' | 'value'>

interface TextAreaProps extends NativeAreaProps {
  label: string
  value: string
  onChange: (value: string) => void
  ref?: Ref<HTMLTextAreaElement>
}

/** Several lines of text. */
export function TextArea({ label, onChange, className, ...native }: TextAreaProps) {
  // The value arrives among the native props; rows is a default they can override.
  return (
    <textarea
      rows={3}
      {...native}
      aria-label={label}
      className={classes(styles.area, className)}
      onChange={(event) => onChange(event.target.value)}
    />
  )
}
