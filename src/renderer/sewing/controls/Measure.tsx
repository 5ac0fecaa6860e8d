import type { ComponentProps, ReactNode } from 'react'
import { Row, RowUnit, SliderField } from '../../ui'
import styles from './Measure.module.css'

interface MeasureProps extends Omit<ComponentProps<typeof SliderField>, 'after'> {
  /** The visible label; the accessible one stays `label`. */
  name?: string
  /** In quieter type behind the label, for a unit that is longer than the room behind the number. */
  of?: string
  /** Behind the number: its unit, what it comes to, or a button. */
  unit?: ReactNode
  /** In the unit's place, for a value with a meaning of its own. */
  meaning?: string
}

/** A row with a slider. The numbers of all such rows stand under one another, whatever follows them. */
export const Measure = ({ name, of, unit, meaning, ...slider }: MeasureProps) => (
  <Row
    label={name ?? slider.label}
    unit={of?.replaceAll(' ', '\u00a0')}
    tip={slider.title}
    isGroup={typeof unit === 'object'}
  >
    <RowUnit value={of ?? (typeof unit === 'string' ? unit : undefined)}>
      <SliderField {...slider} after={<span className={styles.unit}>{meaning ?? unit}</span>} />
    </RowUnit>
  </Row>
)
