// What full-window screens have round their work: a line in the head, the settings at the right, figures in the foot.
import type { ReactNode } from 'react'
import { classes } from '../classes'
import { ScrollArea } from '../ScrollArea'
import { tipAttributes } from '../tip'
import styles from './ScreenParts.module.css'

/** What the screen is about just now, in one line of its head. */
export const ScreenSubtitle = ({ tip, children }: { tip?: string; children: ReactNode }) => (
  <span className={styles.subtitle} {...tipAttributes({ tip })}>
    {children}
  </span>
)

interface ScreenRailProps {
  /** As its accessible name. */
  label?: string
  className?: string
  /** Groups of settings, which scroll when there are many. */
  children: ReactNode
}

export const ScreenRail = ({ label, className, children }: ScreenRailProps) => (
  <section className={classes(styles.rail, className)} aria-label={label}>
    <ScrollArea>
      <div className={styles.groups}>{children}</div>
    </ScrollArea>
  </section>
)

export interface ScreenFigure {
  readonly value: ReactNode
  readonly unit: string
  readonly tip?: string
  readonly tone?: 'warning' | 'danger'
}

/** What the work comes to. */
export const ScreenFigures = ({ figures }: { figures: readonly ScreenFigure[] }) => (
  <span className={styles.figures}>
    {figures.map(({ value, unit, tip, tone }) => (
      <span key={unit} data-tone={tone} {...tipAttributes({ tip })}>
        <strong>{value}</strong> {unit}
      </span>
    ))}
  </span>
)

/** A few words over a canvas. They stand beside its stage, not in it, so that they grow with the interface. */
export const Readout = ({
  at,
  children,
}: {
  at: 'topLeft' | 'bottomLeft' | 'bottomRight'
  children: ReactNode
}) => <span className={classes(styles.readout, styles[at])}>{children}</span>
