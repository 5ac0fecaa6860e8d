import { type ComponentType, useState } from 'react'
import type { PanelProps } from '../actions/panel/ActionPanel'
import { closePanel, openPanel, usePanelOpener } from '../actions/panel/open-panel'
import type { IconName } from '../icons'
import { Button, classes } from '../ui'
import styles from './Ribbon.module.css'

interface RibbonButtonProps {
  icon: IconName
  /** A word or two, shown where there is room. */
  name: string
  tip: string
  disabled?: boolean
  /** Why it is disabled. */
  reason?: string
  /** Given for a button that stays down. */
  pressed?: boolean
  onClick: () => void
}

/** An action of the ribbon. The keyboard focus stays where it is, so that keys keep reaching the canvas. */
export const RibbonButton = ({ name, pressed, ...press }: RibbonButtonProps) => (
  <Button
    {...press}
    keepFocus
    look="quiet"
    className={classes(styles.button, pressed && styles.pressed)}
    aria-label={name}
    aria-pressed={pressed}
  >
    {name}
  </Button>
)

interface PanelButtonProps extends Omit<RibbonButtonProps, 'pressed' | 'onClick'> {
  panel: ComponentType<PanelProps>
  /** The name is shown however little room there is. */
  isNameKept?: boolean
}

/** Opens the settings of an action below itself, and closes them. */
export function PanelButton({ panel: Panel, isNameKept, name, ...press }: PanelButtonProps) {
  const [button, setButton] = useState<Element | null>(null)
  const isOpen = usePanelOpener() === button && button !== null
  return (
    <>
      <Button
        {...press}
        ref={setButton}
        keepFocus
        look="quiet"
        opens={isNameKept}
        className={classes(isNameKept ? styles.named : styles.button, isOpen && styles.pressed)}
        aria-label={name}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => openPanel(isOpen ? null : button)}
      >
        {name}
      </Button>
      {isOpen && <Panel anchor={button} onClose={() => closePanel(button)} />}
    </>
  )
}
