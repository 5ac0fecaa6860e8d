import type { ButtonHTMLAttributes, MouseEvent, ReactNode, Ref } from 'react'
import { Icon, type IconName } from '../icons'
import styles from './Button.module.css'
import { classes } from './classes'
import { type TipProps, tipAttributes } from './tip'

type NativeProps = Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'disabled' | 'title'>

interface PressProps extends NativeProps, TipProps {
  ref?: Ref<HTMLButtonElement>
  disabled?: boolean
  /** A press by mouse leaves the keyboard focus where it is, so that keys keep reaching the canvas. */
  keepFocus?: boolean
}

interface ButtonProps extends PressProps {
  /** One primary button a dialog or panel; danger for what can't be taken back. */
  look?: 'plain' | 'primary' | 'quiet' | 'danger'
  /** 24, 28 or 32 pixels high: in rows, in panels, in dialogs. */
  size?: 'small' | 'medium' | 'large'
  icon?: IconName
  /** Shows that the button opens a menu or a popover. */
  opens?: boolean
  /** As wide as the place it stands in. */
  wide?: boolean
  children: ReactNode
}

/** A button with words: `<Button look="primary" icon="disk" onClick={save}>Save</Button>`. */
export function Button({
  look = 'plain',
  size = 'medium',
  icon,
  opens,
  wide,
  children,
  ...press
}: ButtonProps) {
  return (
    <Press
      {...press}
      className={classes(styles.button, styles[look], styles[size], wide && styles.wide, press.className)}
    >
      {icon && <Icon name={icon} />}
      <span className={styles.label}>{children}</span>
      {opens && <Icon name="chevronDown" size={12} />}
    </Press>
  )
}

interface IconButtonProps extends PressProps {
  icon: IconName
  /** A drawing of the caller's in place of the icon. */
  picture?: ReactNode
  /** What the button does: its accessible name, and its tip unless `tip` says more. */
  label: string
  size?: 'small' | 'medium' | 'large'
  /** Given for a button that stays down; announced as pressed or not. */
  pressed?: boolean
}

/** A square button with an icon: `<IconButton icon="close" label="Close" keys="Escape" onClick={close} />`. */
export function IconButton({ icon, picture, label, size = 'medium', pressed, ...press }: IconButtonProps) {
  return (
    <Press
      tip={label}
      {...press}
      className={classes(styles.icon, styles[size], pressed && styles.pressed, press.className)}
      aria-label={label}
      aria-pressed={pressed}
    >
      {picture ?? <Icon name={icon} />}
    </Press>
  )
}

/** A disabled button can still be hovered, so that its tip can say why it is disabled. */
function Press({ disabled, keepFocus, onClick, onMouseDown, tip, keys, reason, ...native }: PressProps) {
  return (
    <button
      type="button"
      {...native}
      {...tipAttributes({ tip, keys, reason: disabled ? reason : undefined })}
      aria-disabled={disabled || undefined}
      onMouseDown={(event) => {
        if (keepFocus) event.preventDefault()
        onMouseDown?.(event)
      }}
      onClick={(event: MouseEvent<HTMLButtonElement>) => {
        if (disabled) event.preventDefault()
        else onClick?.(event)
      }}
    />
  )
}
